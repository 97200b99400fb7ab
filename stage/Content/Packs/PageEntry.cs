namespace Stage;

/// <summary>A texture page, packed by <see cref="PagePixels"/>.</summary>
internal sealed record PageEntry(int Width, int Height, int Offset, int Length)
{
    public void Write(BinaryWriter writer)
    {
        writer.Write(Width);
        writer.Write(Height);
        writer.Write(Offset);
        writer.Write(Length);
    }

    public static PageEntry Read(BinaryReader reader) =>
        new(reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32());
}
