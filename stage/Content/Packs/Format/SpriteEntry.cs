namespace Stage;

/// <summary>A picture on a page, in the page's pixels, y up: its rectangle, pivot, and the sides that keep their size.</summary>
/// <param name="Outline">Closed lines around what is opaque, from the picture's lower left.</param>
internal sealed record SpriteEntry(
    int Page, int X, int Y, int Width, int Height,
    float PivotX, float PivotY,
    float Left, float Bottom, float Right, float Top,
    float PixelsPerUnit,
    (ushort X, ushort Y)[][] Outline,
    SolidArea[] Solid)
{
    public void Write(BinaryWriter writer)
    {
        foreach (var number in (ReadOnlySpan<int>)[Page, X, Y, Width, Height])
            writer.Write(number);
        foreach (var number in (ReadOnlySpan<float>)[PivotX, PivotY, Left, Bottom, Right, Top, PixelsPerUnit])
            writer.Write(number);
        writer.Write((ushort)Outline.Length);
        foreach (var line in Outline)
        {
            writer.Write((ushort)line.Length);
            foreach (var (x, y) in line)
            {
                writer.Write(x);
                writer.Write(y);
            }
        }
        writer.Write((byte)Solid.Length);
        foreach (var area in Solid)
            foreach (var number in (ReadOnlySpan<ushort>)[area.X, area.Y, area.Width, area.Height])
                writer.Write(number);
    }

    public static SpriteEntry Read(BinaryReader reader) => new(
        reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(), reader.ReadInt32(),
        reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(), reader.ReadSingle(),
        reader.ReadSingle(),
        ReadOutline(reader), ReadSolid(reader));

    public static void WriteOptional(BinaryWriter writer, SpriteEntry? sprite)
    {
        writer.Write(sprite != null);
        sprite?.Write(writer);
    }

    public static SpriteEntry? ReadOptional(BinaryReader reader) => reader.ReadBoolean() ? Read(reader) : null;

    private static (ushort X, ushort Y)[][] ReadOutline(BinaryReader reader)
    {
        var lines = new (ushort, ushort)[reader.ReadUInt16()][];
        for (var i = 0; i < lines.Length; i++)
        {
            lines[i] = new (ushort, ushort)[reader.ReadUInt16()];
            for (var k = 0; k < lines[i].Length; k++)
                lines[i][k] = (reader.ReadUInt16(), reader.ReadUInt16());
        }
        return lines;
    }

    private static SolidArea[] ReadSolid(BinaryReader reader)
    {
        var areas = new SolidArea[reader.ReadByte()];
        for (var i = 0; i < areas.Length; i++)
            areas[i] = new SolidArea(reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16(), reader.ReadUInt16());
        return areas;
    }
}
