using System.Runtime.InteropServices;

namespace Playhouse.Games.ColoringBook;

/// <summary>Finds what has one color around a point, and the edges where that color is mixed with others.</summary>
internal sealed class FloodFill
{
    private const byte Full = 255;

    private readonly Stack<(int X, int Y)> _seeds = [];
    private readonly SoftEdges _edges = new();

    /// <param name="map">Is 0 everywhere; becomes the share of the color in each pixel, up to 255.</param>
    public void Find(Bitmap paint, int x, int y, byte[] map)
    {
        var pixels = MemoryMarshal.Cast<Color32, uint>(paint.Pixels);
        var width = paint.Width;
        var color = pixels[y * width + x];
        _seeds.Push((x, y));
        while (_seeds.TryPop(out var seed))
        {
            var start = seed.Y * width;
            if (map[start + seed.X] == Full)
                continue;
            var row = pixels.Slice(start, width);
            var left = row[..seed.X].LastIndexOfAnyExcept(color) + 1;
            var beyond = row[seed.X..].IndexOfAnyExcept(color);
            var end = beyond < 0 ? width : seed.X + beyond;
            map.AsSpan(start + left, end - left).Fill(Full);

            if (left > 0)
                _edges.Meet(map, start + left - 1);
            if (end < width)
                _edges.Meet(map, start + end);
            if (seed.Y > 0)
                LookBeside(pixels, map, width, seed.Y - 1, left, end, color);
            if (seed.Y < paint.Height - 1)
                LookBeside(pixels, map, width, seed.Y + 1, left, end, color);
        }
        _edges.Measure(paint, paint[x, y], map);
    }

    /// <summary>Finds where the color goes on in a neighboring row, and where it ends.</summary>
    private void LookBeside(ReadOnlySpan<uint> pixels, byte[] map, int width, int y, int left, int end, uint color)
    {
        var row = pixels.Slice(y * width, width);
        for (var x = left; x < end;)
        {
            if (row[x] != color)
            {
                _edges.Meet(map, y * width + x++);
                continue;
            }
            if (map[y * width + x] != Full)
                _seeds.Push((x, y));
            var run = row[x..end].IndexOfAnyExcept(color);
            x = run < 0 ? end : x + run;
        }
    }
}
