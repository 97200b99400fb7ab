namespace Playhouse.Books;

/// <summary>
/// A smooth line through points, along which things move. A place on it is told by an index from 0 to 1, that goes evenly from sample to
/// sample, or by the length of the way there.
/// </summary>
public sealed class SplineComponent : BaseComponent
{
    /// <summary>Samples of the line, in the node's own space.</summary>
    internal Vector3[] points = [];

    /// <summary>The distance from each sample to the next.</summary>
    internal float[] length = [];

    internal float totalLength;
    internal bool closed;

    public override void Initialize(Table data)
    {
        closed = data.Get("closed", false);
        if (data.GetArray<Vector3>("points") is not { Length: > 0 } controls)
            return;
        var count = Math.Clamp(data.Get("smooth", 1), 1, 50) * controls.Length;
        points = new Vector3[count + 1];
        for (var i = 0; i <= count; i++)
            points[i] = GetInterpolatedPoint(controls, (float)i / count, closed);
        length = new float[count + 1];
        for (var i = 0; i < count; i++)
            length[i] = Vector3.Distance(points[i], points[i + 1]);
        totalLength = length.Sum();
    }

    /// <summary>The point of the world at an index.</summary>
    public Vector3 GetPointAt(float index)
    {
        if (points.Length == 0)
            return Vector3.Zero;
        var at = SampleAt(index, out var share);
        return Transform.ToWorld(at == points.Length - 1 ? points[at] : Calc.Lerp(points[at], points[at + 1], share));
    }

    /// <summary>The turn, in the node's own space, that leads from a direction into that of the line.</summary>
    public Quaternion GetRotationAt(float index, Vector3 reference)
    {
        if (points.Length < 2)
            return Quaternion.Identity;
        var from = Math.Min(SampleAt(index, out _), points.Length - 2);
        var way = points[from + 1] - points[from];
        var axis = Vector3.Cross(reference, way);
        var angle = MathF.Atan2(axis.Length, Vector3.Dot(reference, way)) * Calc.ToDegrees;
        return Quaternion.About(axis == Vector3.Zero ? Vector3.Forward : axis.Normalized, angle);
    }

    /// <summary>The place on the line that is nearest to a point, both in the world.</summary>
    /// <param name="index">-1 when there is no line.</param>
    /// <param name="length">The length of the line up to there.</param>
    /// <param name="distance">Between the two, in the node's own units.</param>
    public Vector3 GetClosestPoint(Vector3 point, out float index, out float length, out float distance) =>
        GetClosestPoint(point, 0, totalLength, out index, out length, out distance);

    /// <inheritdoc cref="GetClosestPoint(Vector3, out float, out float, out float)"/>
    /// <param name="from">Only the stretch between these two lengths counts.</param>
    public Vector3 GetClosestPoint(Vector3 point, float from, float to, out float index, out float length, out float distance)
    {
        point = Transform.ToLocal(point);
        index = -1;
        length = 0;
        distance = float.MaxValue;
        var (best, before) = (Vector3.Zero, 0f);
        for (var i = 0; i < points.Length - 1; before += this.length[i++])
        {
            var (step, way) = (points[i + 1] - points[i], this.length[i]);
            if (before > to || before + way < from)
                continue;
            var share = step == Vector3.Zero ? 0 : Calc.Clamp01(Vector3.Dot(point - points[i], step) / step.LengthSquared);
            if (way > 0)
                share = Calc.Clamp(share, (from - before) / way, (to - before) / way);
            var place = points[i] + step * share;
            if (Vector3.Distance(point, place) is var away && away >= distance)
                continue;
            best = place;
            index = (i + share) / points.Length;
            length = before + way * share;
            distance = away;
        }
        return Transform.ToWorld(best);
    }

    public float LengthToIndex(float length)
    {
        for (var i = 0; i < points.Length - 1; i++)
        {
            if (length <= this.length[i])
                return (i + (this.length[i] == 0 ? 0 : length / this.length[i])) / points.Length;
            length -= this.length[i];
        }
        return 1;
    }

    public float IndexToLength(float index)
    {
        if (index >= 1 || points.Length == 0)
            return totalLength;
        var at = SampleAt(index, out var share);
        return length.Take(at).Sum() + length[at] * share;
    }

    /// <summary>Goes through all points, from the first (0) to the last or, when it is closed, back to the first (1).</summary>
    public static Vector3 GetInterpolatedPoint(Vector3[] points, float t, bool closed)
    {
        var place = t * (closed ? points.Length : points.Length - 1);
        var at = (int)MathF.Floor(place);
        return Interpolate(Point(at - 1), Point(at), Point(at + 1), Point(at + 2), place - at);

        Vector3 Point(int number) => points[closed ? Calc.Wrap(number, points.Length) : Math.Clamp(number, 0, points.Length - 1)];
    }

    /// <summary>A point on the smooth curve from the second point to the third.</summary>
    public static Vector3 Interpolate(Vector3 p0, Vector3 p1, Vector3 p2, Vector3 p3, float t)
    {
        var (from, to) = ((p2 - p0) / 2, (p3 - p1) / 2);
        return p1 + from * t + (3 * (p2 - p1) - 2 * from - to) * (t * t) + (2 * (p1 - p2) + from + to) * (t * t * t);
    }

    /// <summary>The sample before a place. An open line ends at its last one, and a closed one begins anew.</summary>
    private int SampleAt(float index, out float share)
    {
        var place = Calc.Clamp01(index) * points.Length;
        var at = (int)place;
        share = place - at;
        return closed ? at % points.Length : Math.Min(at, points.Length - 1);
    }
}
