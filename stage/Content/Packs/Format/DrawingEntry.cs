namespace Stage;

/// <summary>A drawing: its size in logical pixels, itself as one picture, and its parts, parents before their children.</summary>
internal sealed record DrawingEntry(string Name, float Width, float Height, SpriteEntry? Whole, IReadOnlyList<PartEntry> Parts)
{
    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Width);
        writer.Write(Height);
        SpriteEntry.WriteOptional(writer, Whole);
        PackIndex.WriteAll(writer, Parts, (w, part) => part.Write(w));
    }

    public static DrawingEntry Read(BinaryReader reader) => new(
        reader.ReadString(), reader.ReadSingle(), reader.ReadSingle(),
        SpriteEntry.ReadOptional(reader),
        PackIndex.ReadAll(reader, PartEntry.Read));
}
