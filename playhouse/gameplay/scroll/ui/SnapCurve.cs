namespace Playhouse.Gameplay;

/// <summary>An eased way that sets out with the speed which the content has, so that the eye sees no seam.</summary>
internal readonly struct SnapCurve
{
    // The steepest start, in ways a duration, that still comes to rest without going too far.
    private const float SteepestStart = 3;

    // Pixels a second beyond that: they make a small swing past the end, which is softer than a dead stop.
    private const float Swing = 1000;

    private const float FirstShare = 0.01f;

    private readonly float _way;
    private readonly Ease _ease;
    private readonly float _momentum;

    public SnapCurve(float way, float speed, float seconds, Ease ease)
    {
        (_way, _ease) = (way, ease);
        var most = SteepestStart * MathF.Abs(way) + Swing * seconds;
        var coasting = Calc.Clamp(speed * seconds, -most, most);
        // An ease that starts quickly brings some of the speed by itself, or all of it.
        var eased = way * Eases.At(ease, FirstShare) / FirstShare;
        _momentum = Calc.Clamp(coasting - eased, MathF.Min(0, coasting), MathF.Max(0, coasting));
    }

    /// <summary>How far it has come after a share of the time.</summary>
    public float At(float share) => _way * Eases.At(_ease, share) + _momentum * share * (1 - share) * (1 - share);
}
