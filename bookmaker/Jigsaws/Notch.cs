using SkiaSharp;

namespace Bookmaker;

/// <summary>The line between two neighbors, with the knob of one that fits into the other.</summary>
internal readonly record struct Notch(SKPoint From, SKPoint To, float KnobSize, float Side, float Shift)
{
    // From the middle of the line, in shares of the knob's size: along the line, and out of it.
    private static readonly (float Along, float Out)[] _knob =
    [
        (-0.32f, -0.035f), (-0.15f, -0.02f), (-0.085f, 0.045f), (-0.125f, 0.115f), (-0.13f, 0.185f), (-0.08f, 0.245f), (0, 0.265f),
        (0.08f, 0.245f), (0.13f, 0.185f), (0.125f, 0.115f), (0.085f, 0.045f), (0.15f, -0.02f), (0.32f, -0.035f),
    ];

    /// <summary>A straight line, as at the edge of the picture.</summary>
    public static Notch Straight(SKPoint from, SKPoint to) => new(from, to, 0, 0, 0);

    /// <summary>Draws it on from its beginning, or from its end.</summary>
    public void AddTo(SKPathBuilder path, bool isBackward)
    {
        SKPoint[] points = Side == 0 ? [From, To] : [From, .. KnobPoints(), To];
        if (isBackward)
            Array.Reverse(points);
        for (var i = 0; i + 1 < points.Length; i++)
        {
            // Smooth through all points, and straight into the corners.
            var (before, from, to, after) =
                (points[Math.Max(i - 1, 0)], points[i], points[i + 1], points[Math.Min(i + 2, points.Length - 1)]);
            path.CubicTo(from + Sixth(to - before), to - Sixth(after - from), to);
        }
    }

    private IEnumerable<SKPoint> KnobPoints()
    {
        var (from, size, side) = (From, KnobSize, Side);
        var way = To - From;
        var along = new SKPoint(way.X / way.Length, way.Y / way.Length);
        var middle = way.Length * (0.5f + Shift);
        return _knob.Select(point =>
        {
            var (forward, outward) = (middle + point.Along * size, point.Out * size * side);
            return from + new SKPoint(along.X * forward + along.Y * outward, along.Y * forward - along.X * outward);
        });
    }

    private static SKPoint Sixth(SKPoint way) => new(way.X / 6, way.Y / 6);
}
