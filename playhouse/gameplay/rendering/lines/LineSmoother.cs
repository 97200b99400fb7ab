namespace Playhouse.Gameplay;

public static class LineSmoother
{
    /// <summary>
    /// Adds a smooth way through all points to a line. Where two of them lie further apart than two segments, it has more points
    /// between.
    /// </summary>
    public static void SmoothLine(ReadOnlySpan<Vector3> inputPoints, float segmentSize, List<Vector3> line)
    {
        for (var i = 0; i < inputPoints.Length; i++)
        {
            line.Add(inputPoints[i]);
            if (i + 1 == inputPoints.Length || segmentSize <= 0)
                continue;
            var (from, to) = (inputPoints[i], inputPoints[i + 1]);
            var (start, end) = (SlopeAt(i, inputPoints), SlopeAt(i + 1, inputPoints));
            var count = (int)(Vector3.Distance(from, to) / segmentSize);
            for (var step = 1; step < count; step++)
                line.Add(Between(from, start, to, end, step / (float)count));
        }
    }

    /// <summary>The mean of the ways from the point before and to the point behind.</summary>
    private static Vector3 SlopeAt(int index, ReadOnlySpan<Vector3> points)
    {
        var (before, behind) = (Math.Max(index - 1, 0), Math.Min(index + 1, points.Length - 1));
        return (points[behind] - points[before]) / (behind - before);
    }

    private static Vector3 Between(Vector3 from, Vector3 start, Vector3 to, Vector3 end, float share)
    {
        var rest = 1 - share;
        return (from * (1 + 2 * share) + start * share) * (rest * rest) + (to * (1 + 2 * rest) - end * rest) * (share * share);
    }
}
