using Packer;

namespace Bookmaker;

/// <summary>
/// Makes the triangles in which a thing feels fingers. They are those of small children: they reach a little past its edge, hit the gap
/// between stem and leaf, and never have less than 120 pixels to aim at.
/// </summary>
internal static class TouchMesh
{
    /// <summary>Pixels of the drawing that count as one here.</summary>
    private const int Coarse = 4;

    /// <summary>Whatever can be touched is at least so wide and high, in pixels of the page.</summary>
    private const float SmallestTarget = 120;
    private const float Margin = 20;

    /// <param name="scale">Of the thing on the page.</param>
    public static Mesh Of(Shape shape, float scale)
    {
        var cell = Coarse / shape.Picture.Scale;
        var gap = Math.Max(1, (int)MathF.Round(SmallestTarget / 2 / scale / cell));
        var margin = Math.Min(gap, (int)MathF.Round(Margin / scale / cell));
        var (cells, width) = Cells(shape.Picture, gap + 1);
        cells = Shrink(Widen(cells, width, gap), width, gap - margin);

        var outline = OutlineTracer.Trace(PictureOf(cells, width))
            .Select(line => Array.ConvertAll(line, point => new Vector2(point.X - gap - 1, point.Y - gap - 1) * Coarse))
            .ToArray();
        // Rows were filled up to whole cells, at the lower edge.
        var rest = shape.Picture.Height - (shape.Picture.Height + Coarse - 1) / Coarse * Coarse;
        Vector2[] places = [.. outline.SelectMany(line => line).Select(point => point + (0, rest))];
        var triangles = new Triangulation(outline).Triangles;
        return Enlarge(Mesh.Of(shape, places, [.. triangles.SelectMany(t => (int[])[t.A, t.B, t.C])]), SmallestTarget / scale);
    }

    /// <summary>A box around all drawings that stand in a place.</summary>
    public static Mesh Around(Thing place)
    {
        var drawings = place.Parts().Where(part => part.Figure is not { Part: > 0 });
        var corners = drawings.SelectMany(drawing => drawing.CornersOnPage).Select(corner => place.FromPage(corner) * 100).ToArray();
        if (corners.Length == 0)
            throw place.Page.Fault($"\"{place.Name}\" can't be held: there is no drawing in it");
        var (low, high) = (corners.Aggregate(Vector2.Min), corners.Aggregate(Vector2.Max));
        return Box(low, high);
    }

    /// <summary>A box instead of what is smaller.</summary>
    private static Mesh Enlarge(Mesh mesh, float least)
    {
        var (low, high) = mesh.Bounds;
        if (high.X - low.X >= least && high.Y - low.Y >= least)
            return mesh;
        var middle = (low + high) / 2;
        var half = Vector2.Max(high - low, (least, least)) / 2;
        return Box(middle - half, middle + half);
    }

    private static Mesh Box(Vector2 low, Vector2 high) => new([low, (high.X, low.Y), high, (low.X, high.Y)], [], [0, 1, 2, 0, 2, 3]);

    private static (bool[] Cells, int Width) Cells(Picture picture, int around)
    {
        var width = (picture.Width + Coarse - 1) / Coarse + 2 * around;
        var cells = new bool[width * ((picture.Height + Coarse - 1) / Coarse + 2 * around)];
        for (var y = 0; y < picture.Height; y++)
            for (var x = 0; x < picture.Width; x++)
                if (picture.Pixels[(y * picture.Width + x) * 4 + 3] >= 128)
                    cells[(y / Coarse + around) * width + x / Coarse + around] = true;
        return (cells, width);
    }

    private static bool[] Shrink(bool[] cells, int width, int by) =>
        Array.ConvertAll(Widen(Array.ConvertAll(cells, cell => !cell), width, by), cell => !cell);

    /// <summary>Everything within so many cells, sideways and then up and down.</summary>
    private static bool[] Widen(bool[] cells, int width, int by) =>
        Widen(Widen(cells, 1, width, by), width, cells.Length / width, by);

    private static bool[] Widen(bool[] cells, int step, int length, int by)
    {
        var wide = new bool[cells.Length];
        for (var i = 0; i < cells.Length; i++)
        {
            if (!cells[i])
                continue;
            var place = i / step % length;
            for (var way = -Math.Min(by, place); way <= Math.Min(by, length - 1 - place); way++)
                wide[i + way * step] = true;
        }
        return wide;
    }

    private static Picture PictureOf(bool[] cells, int width)
    {
        var picture = new Picture(width, cells.Length / width, new byte[cells.Length * 4]);
        for (var i = 0; i < cells.Length; i++)
            picture.Pixels[i * 4 + 3] = cells[i] ? byte.MaxValue : (byte)0;
        return picture;
    }
}
