/*
 * Holds the options that a tween reads as it plays; this is a mutable struct, so change it through
 * the tween's Settings field, because changes to a copy are lost.
 */
namespace Stage;

/// <summary>What <see cref="TweenOptions"/> set on a tween.</summary>
internal struct TweenSettings()
{
    private Ease _ease = Stage.Ease.OutQuad;
    private float _amount;
    private float _period;
    private Curve? _curve;

    public float Delay;
    public int Loops = 1;
    public Loop Loop;
    public bool IsRelative;
    public bool IsRealTime;
    public bool IsInSteps;
    public string? Id;
    public Component? Owner;
    public CancellationToken Cancelling;

    public readonly bool IsEndless => Loops < 0;

    public void Ease(Ease ease, float? amount = null, float period = 0)
    {
        _ease = ease;
        _amount = amount ?? Eases.UsualAmount(ease);
        _period = period;
        // Eased prefers a curve, so one left here would hide the new ease.
        _curve = null;
    }

    public void Ease(Curve curve) => _curve = curve;

    public readonly float Eased(float share) => _curve?.At(share) ?? Eases.Evaluate(_ease, share, _amount, _period);
}
