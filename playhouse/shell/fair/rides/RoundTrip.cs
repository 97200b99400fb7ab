namespace Playhouse.Shell;

/// <summary>
/// The way round a ride: before it to the right, then smaller and behind it to the left. Shares of it are counted from the left end.
/// </summary>
internal sealed record RoundTrip
{
    private const int Steps = 96;
    private const float FarScale = 0.8f;

    /// <summary>Degrees by which a trolley rocks, and how often on its way.</summary>
    private const float Rocking = 1.5f;
    private const int Rocks = 11;

    /// <summary>The ends of the way, where what looks ahead turns round from one frame to the next.</summary>
    private static readonly float[] _bends = [0, 0.5f];

    /// <summary>The time between the keys before and after a turn.</summary>
    private const float Instant = 2e-5f;

    /// <summary>The share of its width that is left just before it turns.</summary>
    private const float Narrowest = 0.62f;

    /// <summary>It hops as it turns, for so much of the way round before and after the turn.</summary>
    private const float HopLength = 0.032f;
    private const float HopHeight = 0.42f;

    public required Vector2 Radius { get; init; }

    public float Middle { get; init; }

    /// <summary>The height of each of the three hills on the near side.</summary>
    public float Hill { get; init; }

    /// <summary>What goes round looks at the child, and not where it goes.</summary>
    public bool FacesChild { get; init; }

    public Vector2 At(float share)
    {
        var (sin, cos) = MathF.SinCos(share * MathF.Tau);
        return (-Radius.X * cos, Middle - Radius.Y * sin + HillAt(share) + HopAt(share));
    }

    /// <summary>What looks ahead is mirrored on the way back, and narrower where it turns.</summary>
    public Vector2 ScaleAt(float share)
    {
        var nearness = MathF.Sin(share * MathF.Tau);
        var size = Calc.Lerp(FarScale, 1, (nearness + 1) / 2);
        var width = FacesChild ? 1 : MathF.CopySign(Calc.Clamp(MathF.Abs(nearness) * 5, Narrowest, 1), nearness);
        return (size * width, size);
    }

    /// <summary>Moves a part once round in a second.</summary>
    /// <param name="start">Where it rests, which is at neither end.</param>
    public IEnumerable<ClipItem> Move(string part, float start)
    {
        var (from, size) = (At(start), ScaleAt(start));
        return
        [
            Clip.Move(part, Keys(start, share => At(start + share) - from)),
            Clip.Scale(part, Keys(start, share => (ScaleAt(start + share).X / size.X, ScaleAt(start + share).Y / size.Y))),
            Clip.Turn(part, Keys(start, share => (SlopeAt(start + share) + Rocking * MathF.Sin(share * Rocks * MathF.Tau)) * Vector2.One)),
        ];
    }

    private static Key[] Keys(float start, Func<float, Vector2> value) =>
    [
        .. Enumerable.Range(0, Steps + 1).Select(i => (float)i / Steps)
            .Concat(_bends.SelectMany(bend => new[] { bend - Instant / 2, bend + Instant / 2 })
                .Select(share => Calc.Repeat(share - start, 1)))
            .Order()
            .Select(share => new Key(share, value(share).X, value(share).Y, Interpolation.Linear)),
    ];

    private float HillAt(float share)
    {
        var climb = MathF.Sin(3 * share * MathF.Tau);
        return Calc.Repeat(share, 1) < 0.5f ? Hill * climb * climb : 0;
    }

    private float HopAt(float share)
    {
        var fromBend = (Calc.Repeat(share + 0.25f, 0.5f) - 0.25f) / HopLength;
        return FacesChild ? 0 : HopHeight * MathF.Max(1 - fromBend * fromBend, 0);
    }

    private float SlopeAt(float share)
    {
        const float Near = 0.01f;
        return MathF.Atan2(HillAt(share + Near) - HillAt(share - Near), 2 * Near * MathF.Tau * Radius.X) * Calc.ToDegrees;
    }
}
