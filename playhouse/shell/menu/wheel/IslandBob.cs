/*
 * Each frame overwrites the local position with a slow sine minus a fading swing, which Dip and
 * Hop restart with opposite signs.
 */
namespace Playhouse.Shell;

/// <summary>An island floats up and down, dips like a boat when it is tapped, and can hop.</summary>
internal sealed class IslandBob : Component
{
    private const float Height = 0.07f;
    private const float Seconds = 5;
    private const float DipDepth = 0.35f;
    private const float HopHeight = 0.55f;

    private readonly float _phase = Chance.Range(0, MathF.Tau);
    private float _depth;
    private float _sinceDip = float.PositiveInfinity;

    protected override void OnFrame()
    {
        _sinceDip += Clock.FrameTime;
        // The limit also guards the start: the sine of infinity is NaN. By 2 seconds the swing has
        // faded to e^-8, about 0.0003 of its depth.
        var dip = _sinceDip < 2 ? _depth * MathF.Exp(-4 * _sinceDip) * MathF.Sin(13 * _sinceDip) : 0;
        Transform.LocalPosition = (0, Height * MathF.Sin(Clock.Time * MathF.Tau / Seconds + _phase) - dip);
    }

    public void Dip() => Rock(DipDepth);

    public void Hop() => Rock(-HopHeight);

    private void Rock(float depth)
    {
        _depth = depth;
        _sinceDip = 0;
    }
}
