namespace Packer;

/// <summary>Finds the lines around what is opaque in a picture, holes included, with no more corners than the eye needs.</summary>
internal sealed class OutlineTracer
{
    /// <summary>How far, in logical pixels, a line may stray from the picture's edge.</summary>
    private const float Tolerance = 2;

    /// <summary>Lines around less than this share of the largest are specks.</summary>
    private const float Speck = 0.01f;

    /// <summary>In a zone, only lines around less, in logical pixels, are specks: nobody can mean them.</summary>
    private const float ZoneSpeck = 300;

    private const int Opaque = 128;

    // Right, down, left, up, as rows run from the top.
    private static readonly (int X, int Y)[] _ways = [(1, 0), (0, 1), (-1, 0), (0, -1)];

    private readonly Picture _picture;
    private readonly bool[] _seen;

    private OutlineTracer(Picture picture)
    {
        _picture = picture;
        _seen = new bool[picture.Width * picture.Height];
    }

    /// <summary>In the picture's pixels from its lower left corner.</summary>
    /// <param name="speck">Lines around no more pixels than that are left out; what this is by itself depends on the picture.</param>
    public static (ushort X, ushort Y)[][] Trace(Picture picture, float? speck = null)
    {
        var tracer = new OutlineTracer(picture);
        var lines = tracer.FindLines().Select(l => (Line: l, Area: MathF.Abs(AreaOf(l)))).ToList();
        speck ??= picture.IsZone ? ZoneSpeck * picture.Scale * picture.Scale : lines.Select(l => l.Area).DefaultIfEmpty().Max() * Speck;
        return [.. lines
            .Where(l => l.Area > speck)
            .Select(l => Simplify(l.Line, Tolerance * picture.Scale))
            .Where(l => l.Count > 2)
            .Select(l => l.Select(p => ((ushort)p.X, (ushort)(picture.Height - p.Y))).ToArray())];
    }

    /// <summary>Every line has an upper edge somewhere, where it runs to the right.</summary>
    private IEnumerable<List<(int X, int Y)>> FindLines()
    {
        for (var y = 0; y < _picture.Height; y++)
            for (var x = 0; x < _picture.Width; x++)
                if (!_seen[y * _picture.Width + x] && IsOpaque(x, y) && !IsOpaque(x, y - 1))
                    yield return Follow(x, y);
    }

    /// <summary>Walks with the picture at its right hand; pixels that touch only at a corner are apart.</summary>
    private List<(int X, int Y)> Follow(int startX, int startY)
    {
        var line = new List<(int X, int Y)>();
        var (x, y, way) = (startX, startY, 0);
        do
        {
            if (way == 0)
                _seen[y * _picture.Width + x] = true;
            (x, y) = (x + _ways[way].X, y + _ways[way].Y);
            var turn = !IsOpaqueAhead(x, y, way, right: true) ? 1 : IsOpaqueAhead(x, y, way, right: false) ? 3 : 0;
            if (turn == 0)
                continue;
            line.Add((x, y));
            way = (way + turn) % 4;
        }
        while ((x, y, way) != (startX, startY, 0));
        return line;
    }

    /// <summary>The pixels beyond a corner point, to either side of the way.</summary>
    private bool IsOpaqueAhead(int x, int y, int way, bool right) => (way, right) switch
    {
        (0, true) or (1, false) => IsOpaque(x, y),
        (1, true) or (2, false) => IsOpaque(x - 1, y),
        (2, true) or (3, false) => IsOpaque(x - 1, y - 1),
        _ => IsOpaque(x, y - 1),
    };

    private bool IsOpaque(int x, int y) =>
        x >= 0 && y >= 0 && x < _picture.Width && y < _picture.Height && _picture.Pixels[(y * _picture.Width + x) * 4 + 3] >= Opaque;

    private static float AreaOf(List<(int X, int Y)> line)
    {
        var area = 0f;
        for (var i = 0; i < line.Count; i++)
        {
            var (from, to) = (line[i], line[(i + 1) % line.Count]);
            area += (float)from.X * to.Y - (float)to.X * from.Y;
        }
        return area / 2;
    }

    private static List<(int X, int Y)> Simplify(List<(int X, int Y)> line, float tolerance)
    {
        // The two points farthest apart from the first stay for certain, and part the ring into two lines.
        var middle = Farthest(line, 0, line.Count, line[0], line[0]).Index;
        var kept = new bool[line.Count + 1];
        kept[0] = kept[middle] = true;
        List<(int X, int Y)> ring = [.. line, line[0]];
        Keep(ring, 0, middle, tolerance, kept);
        Keep(ring, middle, line.Count, tolerance, kept);
        return [.. line.Where((_, i) => kept[i])];
    }

    private static void Keep(List<(int X, int Y)> line, int from, int to, float tolerance, bool[] kept)
    {
        var (index, distance) = Farthest(line, from + 1, to, line[from], line[to]);
        if (distance <= tolerance)
            return;
        kept[index] = true;
        Keep(line, from, index, tolerance, kept);
        Keep(line, index, to, tolerance, kept);
    }

    private static (int Index, float Distance) Farthest(List<(int X, int Y)> line, int from, int to, (int X, int Y) a, (int X, int Y) b)
    {
        var farthest = (Index: from, Distance: 0f);
        for (var i = from; i < to; i++)
            if (Distance(line[i], a, b) is var distance && distance > farthest.Distance)
                farthest = (i, distance);
        return farthest;
    }

    private static float Distance((int X, int Y) point, (int X, int Y) a, (int X, int Y) b)
    {
        float wayX = b.X - a.X, wayY = b.Y - a.Y, x = point.X - a.X, y = point.Y - a.Y;
        var length = wayX * wayX + wayY * wayY;
        var share = length == 0 ? 0 : Math.Clamp((x * wayX + y * wayY) / length, 0, 1);
        return MathF.Sqrt((x - wayX * share) * (x - wayX * share) + (y - wayY * share) * (y - wayY * share));
    }
}
