namespace Stage;

/// <summary>Adds up how much of some shapes lies below a straight surface, and where.</summary>
internal ref struct Submersion(float height, float slope)
{
    private const int RoundSides = 12;

    private float _area;
    private float _wetArea;
    private Vector2 _moment;

    /// <summary>0 to 1.</summary>
    public readonly float Share => _area > 0 ? Calc.Clamp01(_wetArea / _area) : 0;

    /// <summary>The middle of what is under water.</summary>
    public readonly Vector2 Center => _moment / _wetArea;

    public void Add(Outline shape)
    {
        float area = 0, wet = 0;
        var moment = Vector2.Zero;
        if (shape.Radius > 0)
        {
            var center = shape.Segments[0].From;
            for (var i = 0; i < RoundSides; i++)
                Add(OnCircle(center, shape.Radius, i), OnCircle(center, shape.Radius, i + 1), ref area, ref wet, ref moment);
        }
        else
        {
            foreach (ref readonly var segment in shape.Segments)
                Add(segment.From, segment.To, ref area, ref wet, ref moment);
        }
        // Lines run either way round.
        var way = MathF.Sign(area);
        _area += area * way;
        _wetArea += wet * way;
        _moment += moment * way;
    }

    private static Vector2 OnCircle(Vector2 center, float radius, int side)
    {
        var (sin, cos) = MathF.SinCos(side * MathF.Tau / RoundSides);
        return center + new Vector2(cos, sin) * radius;
    }

    /// <summary>The part of the shape between a side and the surface; over all sides these add up to what the shape holds.</summary>
    private readonly void Add(Vector2 from, Vector2 to, ref float area, ref float wet, ref Vector2 moment)
    {
        // From here on, y counts from the surface.
        from.Y -= height + slope * from.X;
        to.Y -= height + slope * to.X;
        area -= (from.Y + to.Y) / 2 * (to.X - from.X);
        if (from.Y >= 0 && to.Y >= 0)
            return;
        if (from.Y > 0)
            from = Surface(from, to);
        else if (to.Y > 0)
            to = Surface(from, to);

        var width = to.X - from.X;
        wet -= (from.Y + to.Y) / 2 * width;
        var across = width / 6 * (from.X * (2 * from.Y + to.Y) + to.X * (from.Y + 2 * to.Y));
        var down = width / 6 * (from.Y * from.Y + from.Y * to.Y + to.Y * to.Y);
        moment -= new Vector2(across, down + height * (from.Y + to.Y) / 2 * width + slope * across);
    }

    private static Vector2 Surface(Vector2 a, Vector2 b) => new(a.X + (b.X - a.X) * a.Y / (a.Y - b.Y), 0);
}
