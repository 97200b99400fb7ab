namespace Stage;

/// <summary>
/// Cuts a shape with hollows and holes into few convex pieces: holes are joined to the outline around them, ears are clipped
/// off one by one, and triangles that fit together become one piece. Lines that cross themselves give some shape, not an error.
/// </summary>
internal static class ConvexPieces
{
    public const int MostCorners = 8;

    /// <param name="lines">Closed ones; where they lie in each other, every second area is a hole.</param>
    public static List<List<Vector2>> Of(List<List<Vector2>> lines)
    {
        var pieces = new List<List<Vector2>>();
        foreach (var line in lines)
        {
            if (Depth(line, lines) % 2 != 0)
                continue;
            var outline = Wound(line, isLeft: true);
            foreach (var hole in lines)
                if (hole != line && Depth(hole, lines) == Depth(line, lines) + 1 && Contains(line, hole[0]))
                    Join(outline, Wound(hole, isLeft: false));
            ClipEars(outline, pieces);
        }
        Merge(pieces);
        return pieces;
    }

    /// <summary>Turning to the left all the way round, with few enough corners for one piece.</summary>
    public static bool IsConvex(List<Vector2> line)
    {
        if (line.Count is < 3 or > MostCorners)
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

    public static List<Vector2> Wound(List<Vector2> line, bool isLeft)
    {
        List<Vector2> wound = [.. line];
        if (Area(line) > 0 != isLeft)
            wound.Reverse();
        return wound;
    }

    private static int Depth(List<Vector2> line, List<List<Vector2>> lines) => lines.Count(l => l != line && Contains(l, line[0]));

    private static bool Contains(List<Vector2> line, Vector2 point)
    {
        var isInside = false;
        for (var i = 0; i < line.Count; i++)
            isInside ^= new Side(line[i], line[(i + 1) % line.Count], false).IsRightOf(point);
        return isInside;
    }

    /// <summary>Takes the hole in by the shortest cut that crosses nothing.</summary>
    private static void Join(List<Vector2> outline, List<Vector2> hole)
    {
        var (from, to, shortest) = (0, 0, float.PositiveInfinity);
        for (var i = 0; i < outline.Count; i++)
        {
            for (var k = 0; k < hole.Count; k++)
            {
                var length = (outline[i] - hole[k]).LengthSquared;
                if (length < shortest && !Crosses(outline, outline[i], hole[k]) && !Crosses(hole, outline[i], hole[k]))
                    (from, to, shortest) = (i, k, length);
            }
        }
        outline.InsertRange(from + 1, [.. hole[to..], .. hole[..(to + 1)], outline[from]]);
    }

    private static bool Crosses(List<Vector2> line, Vector2 from, Vector2 to)
    {
        for (var i = 0; i < line.Count; i++)
        {
            Vector2 a = line[i], b = line[(i + 1) % line.Count];
            if (Turn(from, to, a) * Turn(from, to, b) < 0 && Turn(a, b, from) * Turn(a, b, to) < 0)
                return true;
        }
        return false;
    }

    private static void ClipEars(List<Vector2> line, List<List<Vector2>> pieces)
    {
        while (line.Count > 2)
        {
            var ear = FindEar(line);
            Vector2 a = Before(line, ear), b = line[ear], c = After(line, ear);
            if (Turn(a, b, c) > 0)
                pieces.Add([a, b, c]);
            line.RemoveAt(ear);
        }
    }

    /// <summary>A corner that can go without taking anything else along. Among crossing lines there may be none: then any.</summary>
    private static int FindEar(List<Vector2> line)
    {
        for (var i = 0; i < line.Count; i++)
        {
            Vector2 a = Before(line, i), b = line[i], c = After(line, i);
            if (Turn(a, b, c) >= 0 && !line.Exists(p => p != a && p != b && p != c && IsIn(p, a, b, c)))
                return i;
        }
        return 0;
    }

    private static bool IsIn(Vector2 point, Vector2 a, Vector2 b, Vector2 c) =>
        Turn(a, b, point) >= 0 && Turn(b, c, point) >= 0 && Turn(c, a, point) >= 0;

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
            if (at < 0 || After(other, at) != piece[i])
                continue;
            List<Vector2> merged = [.. piece[next..], .. piece[..next]];
            for (var k = 2; k < other.Count; k++)
                merged.Add(other[(at + k) % other.Count]);
            return IsConvex(merged) ? merged : null;
        }
        return null;
    }

    private static Vector2 Before(List<Vector2> line, int index) => line[(index + line.Count - 1) % line.Count];

    private static Vector2 After(List<Vector2> line, int index) => line[(index + 1) % line.Count];

    /// <summary>Twice the area of the triangle; negative when it turns to the right.</summary>
    private static float Turn(Vector2 a, Vector2 b, Vector2 c) => Vector2.Cross(b - a, c - a);
}
