using System.Runtime.InteropServices;

namespace Playhouse.Games.ColoringBook;

/// <summary>Tells what color a fingertip means, which may lie on a droplet of spray or on a soft edge.</summary>
internal static class DominantColor
{
    /// <summary>How far it looks to each side, in pixels.</summary>
    private const int Reach = 6;

    /// <summary>The pixel of the most frequent color around a point that lies nearest to it. Stickers don't count.</summary>
    public static (int X, int Y) Find(Bitmap paint, int x, int y)
    {
        int left = Math.Max(0, x - Reach), right = Math.Min(paint.Width - 1, x + Reach);
        int bottom = Math.Max(0, y - Reach), top = Math.Min(paint.Height - 1, y + Reach);
        Span<uint> colors = stackalloc uint[(2 * Reach + 1) * (2 * Reach + 1)];
        var count = 0;
        for (var row = bottom; row <= top; row++)
            for (var column = left; column <= right; column++)
                if (!StickerPaint.IsAt(paint, column, row))
                    colors[count++] = ColorAt(paint, column, row);
        if (count == 0)
            return (x, y);
        var color = MostFrequent(colors[..count]);

        var (nearest, distance) = ((X: x, Y: y), int.MaxValue);
        for (var row = bottom; row <= top; row++)
            for (var column = left; column <= right; column++)
            {
                var square = (column - x) * (column - x) + (row - y) * (row - y);
                if (square < distance && ColorAt(paint, column, row) == color)
                    (nearest, distance) = ((column, row), square);
            }
        return nearest;
    }

    private static uint ColorAt(Bitmap paint, int x, int y) => MemoryMarshal.Cast<Color32, uint>(paint.Pixels)[y * paint.Width + x];

    private static uint MostFrequent(Span<uint> colors)
    {
        colors.Sort();
        var (best, longest) = (colors[0], 0);
        while (colors.Length > 0)
        {
            var run = colors.IndexOfAnyExcept(colors[0]);
            if (run < 0)
                run = colors.Length;
            if (run > longest)
                (best, longest) = (colors[0], run);
            colors = colors[run..];
        }
        return best;
    }
}
