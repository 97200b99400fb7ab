using Packer;

namespace Bookmaker;

/// <summary>
/// Makes the triangles in which a thing feels fingers. They are those of small children: they reach a little past its edge, hit the gap
/// between stem and leaf, and have 120 pixels to aim at, but for what is seen there of a small neighbor.
/// </summary>
internal static class TouchMesh
{
    /// <summary>Pixels of the drawing that count as one here.</summary>
    private const int Coarse = 4;

    /// <summary>Whatever can be touched is at least so wide and high, in pixels of the page.</summary>
    private const float SmallestTarget = 120;
    private const float Margin = 20;

    /// <param name="scale">Of the thing on the page.</param>
    public static Mesh Of(Thing thing, float scale)
    {
        var shape = thing.Feels!;
        var picture = shape.Picture;
        var cell = Coarse / picture.Scale;
        var gap = Math.Max(1, (int)MathF.Round(SmallestTarget / 2 / scale / cell));
        var margin = Math.Min(gap, (int)MathF.Round(Margin / scale / cell));
        var (seen, width) = Cells(picture, picture, gap + 1);
        var cells = Shrink(Widen(seen, width, gap), width, gap - margin);
        Enlarge(cells, width, gap);
        foreach (var neighbor in SmallNeighbors(thing, scale))
        {
            var (taken, _) = Cells(neighbor, picture, gap + 1);
            for (var i = 0; i < cells.Length; i++)
                cells[i] &= seen[i] || !taken[i];
        }

        var outline = OutlineTracer.Trace(PictureOf(cells, width))
            .Select(line => Array.ConvertAll(line, point => new Vector2(point.X - gap - 1, point.Y - gap - 1) * Coarse))
            .ToArray();
        // Rows were filled up to whole cells, at the lower edge.
        var rest = picture.Height - (picture.Height + Coarse - 1) / Coarse * Coarse;
        Vector2[] places = [.. outline.SelectMany(line => line).Select(point => point + (0, rest))];
        var triangles = new Triangulation(outline).Triangles;
        return Mesh.Of(shape, places, [.. triangles.SelectMany(t => (int[])[t.A, t.B, t.C])]);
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

    /// <summary>Fills a box instead of what is smaller than a fingertip.</summary>
    private static void Enlarge(bool[] cells, int width, int halfFingertip)
    {
        int[] filled = [.. Enumerable.Range(0, cells.Length).Where(i => cells[i])];
        var (left, right) = (filled.Min(i => i % width), filled.Max(i => i % width));
        var (top, bottom) = (filled[0] / width, filled[^1] / width);
        if (Math.Min(right - left, bottom - top) >= 2 * halfFingertip)
            return;
        var (x, y) = ((left + right) / 2, (top + bottom) / 2);
        for (var row = Math.Min(top, y - halfFingertip); row <= Math.Max(bottom, y + halfFingertip); row++)
            for (var column = Math.Min(left, x - halfFingertip); column <= Math.Max(right, x + halfFingertip); column++)
                cells[row * width + column] = true;
    }

    /// <summary>The parts beside it in its drawing that can be touched too and are smaller than a fingertip.</summary>
    private static IEnumerable<Picture> SmallNeighbors(Thing thing, float scale) => thing.Figure is { Part: > 0 }
        ? thing.Parent!.Children.Where(other => other != thing && other.Figure is { Part: > 0 })
            .Select(other => other.Feels?.Picture).OfType<Picture>()
            .Where(picture => Math.Min(picture.Width, picture.Height) / picture.Scale * scale < SmallestTarget)
        : [];

    private static Mesh Box(Vector2 low, Vector2 high) => new([low, (high.X, low.Y), high, (low.X, high.Y)], [], [0, 1, 2, 0, 2, 3]);

    /// <summary>Where a picture is seen, on and around another one of its drawing.</summary>
    private static (bool[] Cells, int Width) Cells(Picture picture, Picture on, int around)
    {
        var width = (on.Width + Coarse - 1) / Coarse + 2 * around;
        var height = (on.Height + Coarse - 1) / Coarse + 2 * around;
        var left = (int)MathF.Round((picture.Corner.X - on.Corner.X) * on.Scale) + Coarse * around;
        var top = (int)MathF.Round((picture.Corner.Y - on.Corner.Y) * on.Scale) + Coarse * around;
        var cells = new bool[width * height];
        for (var y = Math.Max(0, -top); y < Math.Min(picture.Height, Coarse * height - top); y++)
            for (var x = Math.Max(0, -left); x < Math.Min(picture.Width, Coarse * width - left); x++)
                if (picture.Pixels[(y * picture.Width + x) * 4 + 3] >= 128)
                    cells[(y + top) / Coarse * width + (x + left) / Coarse] = true;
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
