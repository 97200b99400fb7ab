namespace Stage;

/// <summary>
/// A part of a drawing: where its pivot stands from its parent's, in logical pixels, y up.
/// A further run is no part by itself, but shapes that its parent draws behind or between its children.
/// </summary>
internal sealed record PartEntry(string Name, int Parent, float X, float Y, bool Hidden, bool IsContinuation, SpriteEntry? Sprite)
{
    public void Write(BinaryWriter writer)
    {
        writer.Write(Name);
        writer.Write(Parent);
        writer.Write(X);
        writer.Write(Y);
        writer.Write(Hidden);
        writer.Write(IsContinuation);
        SpriteEntry.WriteOptional(writer, Sprite);
    }

    public static PartEntry Read(BinaryReader reader) => new(
        reader.ReadString(), reader.ReadInt32(), reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadBoolean(), reader.ReadBoolean(), SpriteEntry.ReadOptional(reader));
}
