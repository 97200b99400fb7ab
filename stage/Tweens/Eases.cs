namespace Stage;

/// <summary>The formulas of the eases.</summary>
public static class Eases
{
    private const float DefaultPeriod = 0.3f;

    private enum Kind
    {
        Sine,
        Quad,
        Cubic,
        Quart,
        Quint,
        Expo,
        Circ,
        Back,
        Elastic,
        Bounce,
        Flash,
    }

    /// <summary>How much of the way is done after a share of the time; exactly 0 and 1 at the ends.</summary>
    /// <param name="amount">Overshoot, amplitude or number of swings; null for the usual one.</param>
    /// <param name="period">Of one elastic swing, as a share of the time; 0 for the usual one.</param>
    public static float At(Ease ease, float share, float? amount = null, float period = 0) =>
        Evaluate(ease, share, amount ?? UsualAmount(ease), period);

    internal static float UsualAmount(Ease ease) => KindOf(ease) switch
    {
        Kind.Back => 1.70158f,
        Kind.Elastic => 1,
        _ => 0,
    };

    internal static float Evaluate(Ease ease, float share, float amount, float period)
    {
        if (share <= 0)
            return 0;
        if (share >= 1)
            return 1;
        if (ease == Ease.Linear)
            return share;
        // Either half has only half of the way for it.
        if (ease == Ease.InOutBack)
            amount *= 1.525f;
        var kind = KindOf(ease);
        var form = ((int)ease - 1) % 3;
        if (kind == Kind.Flash)
            return Swing(Shape(Kind.Quad, form, share, 0, 0), amount);
        return Shape(kind, form, share, amount, period);
    }

    private static Kind KindOf(Ease ease) => (Kind)(((int)ease - 1) / 3);

    private static float Shape(Kind kind, int form, float t, float amount, float period) => form switch
    {
        0 => In(kind, t, amount, period),
        1 => 1 - In(kind, 1 - t, amount, period),
        _ when t < 0.5f => In(kind, 2 * t, amount, period) / 2,
        _ => 1 - In(kind, 2 - 2 * t, amount, period) / 2,
    };

    private static float In(Kind kind, float t, float amount, float period) => kind switch
    {
        Kind.Sine => 1 - MathF.Cos(t * MathF.PI / 2),
        Kind.Quad => t * t,
        Kind.Cubic => t * t * t,
        Kind.Quart => t * t * t * t,
        Kind.Quint => t * t * t * t * t,
        Kind.Expo => MathF.Pow(2, 10 * (t - 1)),
        Kind.Circ => 1 - MathF.Sqrt(1 - t * t),
        Kind.Back => t * t * ((amount + 1) * t - amount),
        Kind.Elastic => Spring(t - 1, amount, period > 0 ? period : DefaultPeriod),
        _ => 1 - Bounce(1 - t),
    };

    private static float Spring(float t, float amplitude, float period)
    {
        var lag = amplitude <= 1 ? period / 4 : period / MathF.Tau * MathF.Asin(1 / amplitude);
        return -MathF.Max(1, amplitude) * MathF.Pow(2, 10 * t) * MathF.Sin((t - lag) * MathF.Tau / period);
    }

    /// <summary>Four hops, each a part of the same parabola.</summary>
    private static float Bounce(float t)
    {
        const float steepness = 7.5625f;
        const float hop = 2.75f;
        var (middle, floor) = (t * hop) switch
        {
            < 1 => (0f, 0f),
            < 2 => (1.5f, 0.75f),
            < 2.5f => (2.25f, 0.9375f),
            _ => (2.625f, 0.984375f),
        };
        t -= middle / hop;
        return steepness * t * t + floor;
    }

    private static float Swing(float t, float swings) => 1 - (1 - t) * MathF.Cos(MathF.PI * swings * t);
}
