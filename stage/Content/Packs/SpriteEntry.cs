namespace Stage;

/// <summary>A picture on a page, in the page's pixels, y up: its rectangle, pivot, and the sides that keep their size.</summary>
internal sealed record SpriteEntry(
    int Page, int X, int Y, int Width, int Height,
    float PivotX, float PivotY,
    float Left, float Bottom, float Right, float Top,
    float PixelsPerUnit)
{
    public void Write(BinaryWriter writer)
    {
        foreach (var number in (ReadOnlySpan<int>)[Page, X, Y, Width, Height])
            writer.Write(number);
        foreach (var number in (ReadOnlySpan<float>)[PivotX, PivotY, Left, Bottom, Right, Top, PixelsPerUnit])
            writer.Write(number);
    }

    public static SpriteEntry Read(BinaryReader reader) => new(
        reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(),
        reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadSingle());

    public static void WriteOptional(BinaryWriter writer, SpriteEntry? sprite)
    {
        writer.Write(sprite != null);
        sprite?.Write(writer);
    }

    public static SpriteEntry? ReadOptional(BinaryReader reader) => reader.ReadBoolean() ? Read(reader) : null;
}
