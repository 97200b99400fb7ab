namespace Stage;

/// <summary>A straight piece of a collider's outline, in the world. A circle's outline is a single point with a radius around.</summary>
internal readonly struct OutlineSegment(Vector2 from, Vector2 to, bool startsPath = false)
{
    public Vector2 From => from;
    public Vector2 To => to;

    /// <summary>The first of a closed or open line.</summary>
    public bool StartsPath => startsPath;

    public Vector2 ClosestPoint(Vector2 point)
    {
        var way = to - from;
        var length = way.LengthSquared;
        return length == 0 ? from : from + way * Calc.Clamp01(Vector2.Dot(point - from, way) / length);
    }

    public float DistanceSquared(Vector2 point) => (ClosestPoint(point) - point).LengthSquared;

    /// <summary>0 where they cross or touch.</summary>
    public float DistanceSquared(in OutlineSegment other)
    {
        if (Crosses(other))
            return 0;
        return MathF.Min(
            MathF.Min(DistanceSquared(other.From), DistanceSquared(other.To)),
            MathF.Min(other.DistanceSquared(from), other.DistanceSquared(to)));
    }

    /// <summary>True when a line from the point to the right meets it; an odd number of such sides means inside.</summary>
    public bool IsRightOf(Vector2 point) =>
        from.Y > point.Y != to.Y > point.Y
        && point.X < from.X + (point.Y - from.Y) / (to.Y - from.Y) * (to.X - from.X);

    /// <summary>Where a ray meets it, or infinity.</summary>
    public float Hit(Vector2 origin, Vector2 direction)
    {
        var way = to - from;
        var slant = Vector2.Cross(direction, way);
        if (slant == 0)
            return float.PositiveInfinity;
        var start = from - origin;
        var distance = Vector2.Cross(start, way) / slant;
        var share = Vector2.Cross(start, direction) / slant;
        return distance >= 0 && share is >= 0 and <= 1 ? distance : float.PositiveInfinity;
    }

    private bool Crosses(in OutlineSegment other)
    {
        Vector2 own = to - from, way = other.To - other.From;
        return Vector2.Cross(own, other.From - from) > 0 != Vector2.Cross(own, other.To - from) > 0
            && Vector2.Cross(way, from - other.From) > 0 != Vector2.Cross(way, to - other.From) > 0;
    }
}
