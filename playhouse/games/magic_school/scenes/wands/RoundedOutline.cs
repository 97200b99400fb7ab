namespace Playhouse.Games.MagicSchool;

/// <summary>A closed outline that is given by its corners, each of them rounded.</summary>
internal static class RoundedOutline
{
    /// <summary>An arc that turns farther has two pieces.</summary>
    private const float LongestArc = 1.6f;

    /// <param name="corners">Their places and radii. The arcs of neighbors need room beside each other.</param>
    /// <returns>For a closed <see cref="CurvedPath"/> of the kind <see cref="PathKind.Bezier"/>.</returns>
    public static Vector3[] Through(params ReadOnlySpan<(float X, float Y, float Radius)> corners)
    {
        var points = new List<Vector3>();
        for (var i = 0; i < corners.Length; i++)
        {
            var before = corners[(i + corners.Length - 1) % corners.Length];
            var behind = corners[(i + 1) % corners.Length];
            AddCorner(points, (before.X, before.Y), (corners[i].X, corners[i].Y), (behind.X, behind.Y), corners[i].Radius);
        }
        // What is missing is the straight way to the first arc.
        AddStraight(points, points[0]);
        return [.. points];
    }

    private static void AddCorner(List<Vector3> points, Vector2 before, Vector2 corner, Vector2 behind, float radius)
    {
        var way = (corner - before).Normalized;
        var turn = Calc.SignedAngle(way, behind - corner) * Calc.ToRadians;
        var start = corner - way * (radius * MathF.Tan(MathF.Abs(turn) / 2));
        if (points.Count > 0)
            AddStraight(points, start);

        var middle = start + way.Perpendicular * (radius * MathF.Sign(turn));
        var pieces = MathF.Abs(turn) > LongestArc ? 2 : 1;
        var handle = 4f / 3 * MathF.Tan(MathF.Abs(turn) / pieces / 4) * radius;
        for (var piece = 0; piece < pieces; piece++)
        {
            var nextWay = way.Turned(turn / pieces);
            var end = middle + (start - middle).Turned(turn / pieces);
            points.AddRange([start, start + way * handle, end - nextWay * handle]);
            (start, way) = (end, nextWay);
        }
        points.Add(start);
    }

    /// <summary>From the last point, with handles on the way.</summary>
    private static void AddStraight(List<Vector3> points, Vector3 end)
    {
        var start = points[^1];
        points.AddRange([Calc.Lerp(start, end, 1 / 3f), Calc.Lerp(start, end, 2 / 3f)]);
    }
}
