namespace Stage;

/// <summary>
/// Cuts the area inside of closed lines into triangles between their points. Where lines lie in each other, every second
/// area is a hole.
/// </summary>
internal sealed class Triangulation
{
    private readonly List<Vector2> _points = [];
    private readonly List<List<int>> _lines = [];
    private readonly List<(int A, int B, int C)> _triangles = [];

    /// <summary>The points are numbered through all lines.</summary>
    public Triangulation(IEnumerable<IReadOnlyCollection<Vector2>> paths)
    {
        foreach (var path in paths)
        {
            if (path.Count > 2)
                _lines.Add([.. Enumerable.Range(_points.Count, path.Count)]);
            _points.AddRange(path);
        }
        Cut();
    }

    /// <summary>Each runs around to the left, but where lines cross.</summary>
    public IReadOnlyList<(int A, int B, int C)> Triangles => _triangles;

    private void Cut()
    {
        var around = _lines.ConvertAll(line => _lines.FindAll(other => other != line && Contains(other, _points[line[0]])));
        for (var i = 0; i < _lines.Count; i++)
        {
            if (around[i].Count % 2 != 0)
                continue;
            var outline = Turned(_lines[i], toLeft: true);
            var holes = _lines.Where((_, other) => around[other].Count == around[i].Count + 1 && around[other].Contains(_lines[i]));
            // From right to left, a hole never lies in the way of the next one's bridge.
            foreach (var hole in holes.Select(hole => Turned(hole, toLeft: false)).OrderByDescending(hole => hole.Max(p => _points[p].X)))
                Join(outline, hole);
            Cut(outline);
        }
    }

    /// <summary>Makes the hole a part of the outline, with a bridge that runs there and back.</summary>
    private void Join(List<int> outline, List<int> hole)
    {
        var from = hole.IndexOf(hole.MaxBy(p => _points[p].X));
        var to = FindSeen(outline, _points[hole[from]]);
        outline.InsertRange(to + 1, [.. hole[from..], .. hole[..(from + 1)], outline[to]]);
    }

    /// <summary>A corner of the outline to which a straight line from this point, to the right, crosses nothing.</summary>
    private int FindSeen(List<int> outline, Vector2 point)
    {
        var (corner, wall) = (0, new Vector2(float.PositiveInfinity, point.Y));
        for (var i = 0; i < outline.Count; i++)
        {
            Vector2 low = At(outline, i), high = At(outline, i + 1);
            // The area lies to the left of its sides, so those to its right run upwards.
            if (low.Y > point.Y || high.Y < point.Y || low.Y == high.Y)
                continue;
            var x = low.X + (point.Y - low.Y) / (high.Y - low.Y) * (high.X - low.X);
            if (x >= point.X && x < wall.X)
                (corner, wall.X) = (low.X > high.X ? i : (i + 1) % outline.Count, x);
        }

        // Corners between here and there hide it; of those the one nearest to the straight way is seen.
        var end = At(outline, corner);
        var least = (Slope: float.PositiveInfinity, Distance: 0f);
        for (var i = 0; i < outline.Count; i++)
        {
            var way = At(outline, i) - point;
            var place = (MathF.Abs(way.Y) / way.X, way.X);
            if (way.X > 0 && place.CompareTo(least) < 0 && IsInside(At(outline, i), point, wall, end) && Opens(outline, i, point))
                (corner, least) = (i, place);
        }
        return corner;
    }

    /// <summary>Takes corner after corner off, as long as nothing else lies in its triangle.</summary>
    private void Cut(List<int> outline)
    {
        var at = 0;
        for (var tries = 0; outline.Count > 2; at++, tries++)
        {
            at %= outline.Count;
            var turn = TurnAt(outline, at);
            // Lines that cross leave no free corner at last; then any will do.
            if (turn != 0 && tries < outline.Count && (turn < 0 || !IsFree(outline, at)))
                continue;
            if (turn != 0)
                _triangles.Add((outline[(at + outline.Count - 1) % outline.Count], outline[at], outline[(at + 1) % outline.Count]));
            outline.RemoveAt(at);
            tries = -1;
        }
    }

    private bool IsFree(List<int> outline, int corner)
    {
        Vector2 a = At(outline, corner - 1), b = At(outline, corner), c = At(outline, corner + 1);
        foreach (var other in outline)
            if (_points[other] is var point && point != a && point != b && point != c && IsInside(point, a, b, c))
                return false;
        return true;
    }

    /// <summary>Whether the area at a corner, which may have two with one point, opens towards a point.</summary>
    private bool Opens(List<int> outline, int corner, Vector2 to)
    {
        Vector2 a = At(outline, corner - 1), b = At(outline, corner), c = At(outline, corner + 1);
        bool isLeftOfFirst = Turn(a, b, to) >= 0, isLeftOfSecond = Turn(b, c, to) >= 0;
        return Turn(a, b, c) >= 0 ? isLeftOfFirst && isLeftOfSecond : isLeftOfFirst || isLeftOfSecond;
    }

    private bool Contains(List<int> line, Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < line.Count; i++)
            isInside ^= new OutlineSegment(At(line, i), At(line, i + 1), startsPath: false).IsRightOf(point);
        return isInside;
    }

    private List<int> Turned(List<int> line, bool toLeft)
    {
        var area = 0f;
        for (var i = 0; i < line.Count; i++)
            area += Vector2.Cross(At(line, i), At(line, i + 1));
        return area > 0 == toLeft ? [.. line] : [.. Enumerable.Reverse(line)];
    }

    private float TurnAt(List<int> line, int corner) => Turn(At(line, corner - 1), At(line, corner), At(line, corner + 1));

    private Vector2 At(List<int> line, int corner) => _points[line[(corner + line.Count) % line.Count]];

    private static bool IsInside(Vector2 point, Vector2 a, Vector2 b, Vector2 c)
    {
        float ab = Turn(a, b, point), bc = Turn(b, c, point), ca = Turn(c, a, point);
        return (ab >= 0 && bc >= 0 && ca >= 0) || (ab <= 0 && bc <= 0 && ca <= 0);
    }

    /// <summary>Positive when the way from a over b to c turns left.</summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => Vector2.Cross(b - a, c - b);
}
