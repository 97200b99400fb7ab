namespace Stage;

/// <summary>The way of a point, or of a circle, in a straight line: finds where it first meets an outline.</summary>
/// <param name="direction">Of length 1, or 0 to look only at the start.</param>
internal readonly struct Sweep(Vector2 origin, Vector2 direction, float radius, float reach)
{
    /// <summary>Null when it passes by or ends before.</summary>
    public ColliderHit? Meet(Collider collider)
    {
        var outline = collider.Outline;
        if (outline.Segments.IsEmpty || !MayMeet(outline))
            return null;
        if (StartsIn(outline))
            return new ColliderHit(collider, outline.ClosestPoint(origin), -direction, 0);

        var distance = FirstHit(outline);
        if (!(distance <= reach) || float.IsInfinity(distance))
            return null;
        var center = origin + direction * distance;
        var point = outline.ClosestPoint(center);
        var normal = radius > 0 ? (center - point).Normalized : NormalAt(outline, center);
        return new ColliderHit(collider, point, normal == Vector2.Zero ? -direction : normal, distance);
    }

    private bool StartsIn(Outline outline) =>
        outline.Contains(origin) || (radius > 0 && (outline.ClosestPoint(origin) - origin).LengthSquared <= radius * radius);

    private float FirstHit(Outline outline)
    {
        var nearest = float.PositiveInfinity;
        var width = radius + outline.Radius;
        foreach (ref readonly var segment in outline.Segments)
        {
            if (width == 0)
            {
                nearest = MathF.Min(nearest, segment.Hit(origin, direction));
                continue;
            }
            // A circle meets a side where its center meets the side's edge at this distance, or a corner's arc.
            var apart = (segment.To - segment.From).Normalized.Perpendicular * width;
            nearest = MathF.Min(nearest, new OutlineSegment(segment.From + apart, segment.To + apart).Hit(origin, direction));
            nearest = MathF.Min(nearest, new OutlineSegment(segment.From - apart, segment.To - apart).Hit(origin, direction));
            nearest = MathF.Min(nearest, HitCircle(segment.From, width));
            nearest = MathF.Min(nearest, HitCircle(segment.To, width));
        }
        return nearest;
    }

    private float HitCircle(Vector2 center, float width)
    {
        var way = center - origin;
        var along = Vector2.Dot(way, direction);
        var inside = width * width - (way.LengthSquared - along * along);
        if (direction == Vector2.Zero || inside < 0)
            return float.PositiveInfinity;
        var distance = along - MathF.Sqrt(inside);
        return distance >= 0 ? distance : float.PositiveInfinity;
    }

    /// <summary>Away from the side that was met, towards where the ray came from.</summary>
    private Vector2 NormalAt(Outline outline, Vector2 point)
    {
        if (outline.Radius > 0)
            return (point - outline.Segments[0].From).Normalized;
        var (normal, least) = (Vector2.Zero, float.PositiveInfinity);
        foreach (ref readonly var segment in outline.Segments)
        {
            var distance = segment.DistanceSquared(point);
            if (distance < least)
                (normal, least) = ((segment.To - segment.From).Normalized.Perpendicular, distance);
        }
        return Vector2.Dot(normal, direction) > 0 ? -normal : normal;
    }

    private bool MayMeet(Outline outline) =>
        Crosses(origin.X, direction.X, outline.Min.X - radius, outline.Max.X + radius, out var enterX, out var leaveX)
        && Crosses(origin.Y, direction.Y, outline.Min.Y - radius, outline.Max.Y + radius, out var enterY, out var leaveY)
        && MathF.Max(enterX, enterY) <= MathF.Min(leaveX, leaveY);

    /// <summary>When it enters and leaves a strip across one axis.</summary>
    private bool Crosses(float start, float speed, float min, float max, out float enter, out float leave)
    {
        (enter, leave) = (0, reach);
        if (speed == 0)
            return start >= min && start <= max;
        var (first, second) = ((min - start) / speed, (max - start) / speed);
        enter = MathF.Max(0, MathF.Min(first, second));
        leave = MathF.Min(reach, MathF.Max(first, second));
        return enter <= leave;
    }
}
