/*
 * Yields 3n + 1 points for n cubic pieces. Points that already hold handles only have their count
 * checked. For the smooth kind, repeated stops are dropped first, then each stop gets its handles
 * from its two neighbours.
 */
namespace Stage;

/// <summary>Brings the points of any kind of way into one form: a start, then for each piece two handles and its end.</summary>
internal static class BezierSegments
{
    public static Vector3[] From(ReadOnlySpan<Vector3> points, PathKind kind, bool isClosed)
    {
        if (kind == PathKind.Smooth)
            return Smooth(points, isClosed);
        // Closing adds the start as the last end: 6 points, two stops with two handles each,
        // become 7, and 7 % 3 is 1.
        Vector3[] path = isClosed ? [.. points, points[0]] : [.. points];
        if (path.Length % 3 != 1)
            throw new ArgumentException($"A Bezier way has two handles between each two points: {points.Length} points don't fit");
        return path;
    }

    private static Vector3[] Smooth(ReadOnlySpan<Vector3> points, bool isClosed)
    {
        var stops = WithoutRepeats(points, isClosed);
        if (stops.Count < 2)
            return [.. stops];
        var pieces = isClosed ? stops.Count : stops.Count - 1;
        var path = new Vector3[pieces * 3 + 1];
        for (var i = 0; i <= pieces; i++)
        {
            var at = stops[i % stops.Count];
            var before = i > 0 || isClosed ? stops[(i + stops.Count - 1) % stops.Count] : (Vector3?)null;
            var behind = i < pieces || isClosed ? stops[(i + 1) % stops.Count] : (Vector3?)null;
            // An open end lacks a neighbour, so the other one is mirrored: at 0 with 3 behind, -3
            // counts as before.
            var (arriving, leaving) = Around(at, before ?? at * 2 - behind!.Value, behind ?? at * 2 - before!.Value);
            path[i * 3] = at;
            if (i > 0)
                path[i * 3 - 1] = arriving;
            if (i < pieces)
                path[i * 3 + 1] = leaving;
        }
        return path;
    }

    /// <summary>
    /// The handles follow the roots of the distances, so that a short piece next to a long one makes neither loop nor bulge.
    /// </summary>
    private static (Vector3 Arriving, Vector3 Leaving) Around(Vector3 at, Vector3 before, Vector3 behind)
    {
        var toBefore = MathF.Sqrt(Vector3.Distance(before, at));
        var toBehind = MathF.Sqrt(Vector3.Distance(at, behind));
        // Needs neighbours apart from the stop, or a root of zero would divide. For 0, 4 and 8
        // both roots are 2, the speed is 2 - 2 + 2 = 2, and the handles lie near 2.67 and 5.33.
        var speed = (at - before) / toBefore - (behind - before) / (toBefore + toBehind) + (behind - at) / toBehind;
        return (at - speed * (toBefore / 3), at + speed * (toBehind / 3));
    }

    private static List<Vector3> WithoutRepeats(ReadOnlySpan<Vector3> points, bool isClosed)
    {
        var stops = new List<Vector3>(points.Length);
        foreach (var point in points)
            if (stops.Count == 0 || !IsSame(stops[^1], point))
                stops.Add(point);
        // A closed way leads from the last stop to the first, so these two must differ as well.
        while (isClosed && stops.Count > 1 && IsSame(stops[0], stops[^1]))
            stops.RemoveAt(stops.Count - 1);
        return stops;
    }

    private static bool IsSame(Vector3 a, Vector3 b) => Vector3.Distance(a, b) < 1e-4f;
}
