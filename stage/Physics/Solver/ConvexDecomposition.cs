namespace Stage;

/// <summary>
/// Cuts a shape with hollows and holes into few convex pieces: triangles that fit together become one. Lines that cross
/// themselves give some shape, not an error.
/// </summary>
internal static class ConvexDecomposition
{
    public const int MaxCorners = 8;

    /// <param name="lines">Closed ones; where they lie in each other, every second area is a hole.</param>
    public static List<List<Vector2>> Of(List<List<Vector2>> lines)
    {
        List<Vector2> points = [.. lines.SelectMany(static l => l)];
        List<List<Vector2>> pieces = [];
        foreach (var (a, b, c) in new Triangulation(lines).Triangles)
            if (Turn(points[a], points[b], points[c]) > 0)
                pieces.Add([points[a], points[b], points[c]]);
        Merge(pieces);
        return pieces;
    }

    /// <summary>Turning to the left all the way round, with few enough corners for one piece.</summary>
    public static bool IsConvex(List<Vector2> line)
    {
        if (line.Count is < 3 or > MaxCorners)
            return false;
        for (var i = 0; i < line.Count; i++)
            if (Turn(line[i], line[(i + 1) % line.Count], line[(i + 2) % line.Count]) < 0)
                return false;
        return true;
    }

    /// <summary>Positive for lines that run around to the left.</summary>
    public static float Area(List<Vector2> line)
    {
        var sum = 0f;
        for (var i = 1; i < line.Count - 1; i++)
            sum += Turn(line[0], line[i], line[i + 1]);
        return sum / 2;
    }

    private static void Merge(List<List<Vector2>> pieces)
    {
        for (var i = 0; i < pieces.Count; i++)
        {
            for (var k = i + 1; k < pieces.Count; k++)
            {
                if (Merged(pieces[i], pieces[k]) is not { } merged)
                    continue;
                pieces[i] = merged;
                pieces.RemoveAt(k);
                // The larger piece may now fit to one that was passed over.
                k = i;
            }
        }
    }

    /// <summary>Null when they share no side, or would no longer be convex.</summary>
    private static List<Vector2>? Merged(List<Vector2> piece, List<Vector2> other)
    {
        for (var i = 0; i < piece.Count; i++)
        {
            var next = (i + 1) % piece.Count;
            var at = other.IndexOf(piece[next]);
            if (at < 0 || other[(at + 1) % other.Count] != piece[i])
                continue;
            List<Vector2> merged = [.. piece[next..], .. piece[..next]];
            for (var k = 2; k < other.Count; k++)
                merged.Add(other[(at + k) % other.Count]);
            return IsConvex(merged) ? merged : null;
        }
        return null;
    }

    /// <summary>Twice the area of the triangle; negative when it turns to the right.</summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => Vector2.Cross(b - a, c - a);
}
