/*
 * Holds a collider's world shape as a flat list of sides plus a box around them, and answers
 * whether a point lies in it, which of its points is nearest and whether two shapes overlap. Clear
 * comes first, then the Add methods fill it, and only then do the questions make sense. A circle
 * is kept as one side of no length with Radius around it, so the same distance code serves circles
 * and straight sides. Overlap tests go from cheap to costly: boxes, then sides, then containment.
 */
namespace Stage;

/// <summary>The shape of a collider as it lies in the world now: straight sides, or a point with a radius.</summary>
internal sealed class Outline
{
    // Squared; things laid edge to edge touch in spite of rounding.
    private const float Touching = 1e-9f;

    private OutlineSegment[] _segments = [];
    private int _count;

    public Vector2 Min { get; private set; }
    public Vector2 Max { get; private set; }
    public float Radius { get; private set; }

    /// <summary>It has an inside.</summary>
    public bool IsSolid { get; private set; }

    /// <summary>Each of its closed lines counts for itself, instead of cutting holes.</summary>
    public bool MayOverlapItself { get; set; }

    /// <summary>
    /// A view into the reused array, good only until the next Clear or Add: refilling overwrites it
    /// and growing replaces the array.
    /// </summary>
    public ReadOnlySpan<OutlineSegment> Segments => _segments.AsSpan(0, _count);

    /// <summary>
    /// Keeps the array for the next filling. The inverted infinite box lets the first side set both
    /// ends, and an empty outline meets nothing in MayMeet.
    /// </summary>
    public void Clear()
    {
        _count = 0;
        IsSolid = MayOverlapItself = false;
        Radius = 0;
        Min = new Vector2(float.PositiveInfinity, float.PositiveInfinity);
        Max = new Vector2(float.NegativeInfinity, float.NegativeInfinity);
    }

    /// <summary>
    /// Must be the only shape in the outline, as Contains reads the first side alone once Radius is
    /// set. Center (2, 0) with radius 1 gives the box (1, -1) to (3, 1).
    /// </summary>
    public void AddCircle(Vector2 center, float radius)
    {
        IsSolid = true;
        Radius = radius;
        AddSide(center, center, startsPath: true);
        Min -= new Vector2(radius, radius);
        Max += new Vector2(radius, radius);
    }

    /// <summary>Where closed lines lie in each other, every second area is a hole.</summary>
    public void AddClosed(ReadOnlySpan<Vector2> points, in Matrix world, Vector2 offset)
    {
        if (points.Length < 3)
            return;
        IsSolid = true;
        AddOpen(points, world, offset);
        // Not a new start, so four points make four sides with only the first marked.
        AddSide(_segments[_count - 1].To, Place(points[0], world, offset), startsPath: false);
    }

    public void AddOpen(ReadOnlySpan<Vector2> points, in Matrix world, Vector2 offset)
    {
        for (var i = 1; i < points.Length; i++)
            AddSide(Place(points[i - 1], world, offset), Place(points[i], world, offset), startsPath: i == 1);
    }

    public void AddBox(Rect box, in Matrix world)
    {
        ReadOnlySpan<Vector2> corners = [box.Min, new(box.Right, box.Y), box.Max, new(box.X, box.Top)];
        AddClosed(corners, world, default);
    }

    public bool Contains(Vector2 point)
    {
        if (!IsSolid || point.X < Min.X || point.X > Max.X || point.Y < Min.Y || point.Y > Max.Y)
            return false;
        if (Radius > 0)
            return _segments[0].DistanceSquared(point) <= Radius * Radius;
        var isInside = false;
        foreach (ref readonly var segment in Segments)
        {
            // At the start of a path, isInside is the verdict on the one before. Without this, a
            // point in two overlapping triangles would flip twice and count as outside.
            if (isInside && MayOverlapItself && segment.StartsPath)
                return true;
            isInside ^= segment.IsRightOf(point);
        }
        return isInside;
    }

    /// <summary>The point itself when it lies inside.</summary>
    public Vector2 ClosestPoint(Vector2 point)
    {
        if (_count == 0 || Contains(point))
            return point;
        var (closest, least) = (point, float.PositiveInfinity);
        foreach (ref readonly var segment in Segments)
        {
            var candidate = segment.ClosestPoint(point);
            var distance = (candidate - point).LengthSquared;
            if (distance < least)
                (closest, least) = (candidate, distance);
        }
        // Moves from a circle's center to its rim: radius 2 around (0, 0) and point (5, 0) give
        // (2, 0). Straight sides have radius 0 and stay put.
        return closest + (point - closest).Normalized * Radius;
    }

    public bool MayMeet(Outline other) =>
        Min.X <= other.Max.X && other.Min.X <= Max.X && Min.Y <= other.Max.Y && other.Min.Y <= Max.Y;

    /// <summary>
    /// Containment is asked last because testing one point per path is enough only once no sides
    /// meet.
    /// </summary>
    public bool Overlaps(Outline other) =>
        MayMeet(other) && (SidesMeet(other) || ContainsPathOf(other) || other.ContainsPathOf(this));

    private bool SidesMeet(Outline other)
    {
        var reach = Radius + other.Radius;
        var least = reach * reach + Touching;
        foreach (ref readonly var segment in Segments)
        {
            // Skips a side that lies farther than reach from the other's box along either axis,
            // before comparing it with each side there.
            var min = Vector2.Min(segment.From, segment.To) - other.Max;
            var max = Vector2.Max(segment.From, segment.To) - other.Min;
            if (min.X > reach || min.Y > reach || max.X < -reach || max.Y < -reach)
                continue;
            foreach (ref readonly var otherSegment in other.Segments)
                if (segment.DistanceSquared(otherSegment) <= least)
                    return true;
        }
        return false;
    }

    /// <summary>As no sides meet, one point tells for its whole line.</summary>
    private bool ContainsPathOf(Outline other)
    {
        // Each path is tested, since one may lie inside while another lies apart.
        foreach (ref readonly var segment in other.Segments)
            if (segment.StartsPath && Contains(segment.From))
                return true;
        return false;
    }

    private static Vector2 Place(Vector2 point, in Matrix world, Vector2 offset) => world.Point(point.X + offset.X, point.Y + offset.Y);

    private void AddSide(Vector2 from, Vector2 to, bool startsPath)
    {
        if (_count == _segments.Length)
            Array.Resize(ref _segments, Math.Max(4, _count * 2));
        _segments[_count++] = new OutlineSegment(from, to, startsPath);
        Min = Vector2.Min(Min, Vector2.Min(from, to));
        Max = Vector2.Max(Max, Vector2.Max(from, to));
    }
}
