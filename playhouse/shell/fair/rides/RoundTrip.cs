namespace Playhouse.Shell;

/// <summary>The way round a ride: before it to the right, then smaller and behind it to the left. Shares of it are counted from the left end.</summary>
internal sealed record RoundTrip
{
    private const int Steps = 48;
    private const float FarScale = 0.8f;

    /// <summary>Degrees by which a trolley rocks, and how often on its way.</summary>
    private const float Rocking = 1.5f;
    private const int Rocks = 11;

    public required Vector2 Radius { get; init; }

    public float Middle { get; init; }

    /// <summary>The height of each of the three hills on the near side.</summary>
    public float Hill { get; init; }

    /// <summary>What goes round looks at the child, and not where it goes.</summary>
    public bool FacesChild { get; init; }

    public Vector2 At(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return (-Radius.X * cos, Middle - Radius.Y * sin + HillAt(share));
    }

    /// <summary>What looks ahead is mirrored on the way back, and narrow where it turns.</summary>
    public Vector2 ScaleAt(float share)
    {
        var nearness = MathF.Sin(share * MathF.Tau);
        var size = Calc.Lerp(FarScale, 1, (nearness + 1) / 2);
        return (FacesChild ? size : size * Calc.Clamp(nearness * 7, -1, 1), size);
    }

    /// <summary>Moves a part once round in a second.</summary>
    /// <param name="start">Where it rests, which is at neither end.</param>
    public IEnumerable<ClipItem> Move(string part, float start)
    {
        var (from, size) = (At(start), ScaleAt(start));
        return
        [
            Clip.Move(part, Keys(share => At(start + share) - from)),
            Clip.Scale(part, Keys(share => (ScaleAt(start + share).X / size.X, ScaleAt(start + share).Y / size.Y))),
            Clip.Turn(part, Keys(share => (SlopeAt(start + share) + Rocking * MathF.Sin(share * Rocks * MathF.Tau)) * Vector2.One)),
        ];
    }

    private static Key[] Keys(Func<float, Vector2> value) =>
    [
        .. Enumerable.Range(0, Steps + 1).Select(i => (float)i / Steps)
            .Select(share => new Key(share, value(share).X, value(share).Y, Glide.Linear)),
    ];

    private float HillAt(float share)
    {
        var climb = MathF.Sin(3 * share * MathF.Tau);
        return Calc.Repeat(share, 1) < 0.5f ? Hill * climb * climb : 0;
    }

    private float SlopeAt(float share)
    {
        const float Near = 0.01f;
        return MathF.Atan2(HillAt(share + Near) - HillAt(share - Near), 2 * Near * MathF.Tau * Radius.X) * Calc.ToDegrees;
    }
}
