using Packer;

namespace Bookmaker;

/// <summary>Makes the triangles that show a picture, along its outline.</summary>
internal static class MeshMaker
{
    /// <summary>How many pixels around what is drawn belong to its mesh, since outlines stray up to two and edges are soft.</summary>
    private const int Around = 3;

    /// <summary>Holes of fewer pixels are covered, as they would cost more than they save.</summary>
    private const float SmallestHole = 2500;

    /// <summary>Vertices in pixels of the drawing from the point that it stands on, y up.</summary>
    public static Mesh Outline(Shape shape)
    {
        var outline = OutlineTracer.Trace(Widen(shape.Picture), speck: 0)
            .Select(line => Array.ConvertAll(line, point => new Vector2(point.X - Around, point.Y - Around)))
            .Where(line => !IsSmallHole(line))
            .ToArray();
        var triangles = new Triangulation(outline).Triangles;
        return Mesh.Of(shape, [.. outline.SelectMany(line => line)], [.. triangles.SelectMany(t => (int[])[t.A, t.B, t.C])]);
    }

    /// <summary>A whole picture to its corners.</summary>
    public static Mesh Whole(Shape shape)
    {
        var (width, height) = (shape.Picture.Width, shape.Picture.Height);
        return Mesh.Of(shape, [(0, 0), (width, 0), (width, height), (0, height)], [0, 1, 2, 0, 2, 3]);
    }

    /// <summary>The tracer walks with the picture at its right hand, so lines around holes run to the left.</summary>
    private static bool IsSmallHole(Vector2[] line)
    {
        var area = 0f;
        for (var i = 0; i < line.Length; i++)
            area += Vector2.Cross(line[i], line[(i + 1) % line.Length]) / 2;
        return area is > 0 and < SmallestHole;
    }

    /// <summary>The picture's shape with some more pixels around whatever it draws.</summary>
    private static Picture Widen(Picture picture)
    {
        var (width, height) = (picture.Width + 2 * Around, picture.Height + 2 * Around);
        var rows = new bool[width * picture.Height];
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (picture.Pixels[(y * picture.Width + x) * 4 + 3] > 0)
                    rows.AsSpan(y * width + x, 2 * Around + 1).Fill(true);

        var wide = new Picture(width, height, new byte[width * height * 4]);
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < width; x++)
                if (rows[y * width + x])
                    for (var down = 0; down <= 2 * Around; down++)
                        wide.Pixels[((y + down) * width + x) * 4 + 3] = byte.MaxValue;
        return wide;
    }
}
