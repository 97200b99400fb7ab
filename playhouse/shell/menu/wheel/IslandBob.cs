namespace Playhouse.Shell;

/// <summary>An island floats up and down, and dips like a boat when it is tapped.</summary>
internal sealed class IslandBob : Component
{
    private const float Height = 0.07f;
    private const float Seconds = 5;
    private const float DipDepth = 0.35f;

    private readonly float _phase = Chance.Range(0, MathF.Tau);
    private float _sinceDip = float.PositiveInfinity;

    protected override void OnFrame()
    {
        _sinceDip += Clock.FrameTime;
        var dip = _sinceDip < 2 ? DipDepth * MathF.Exp(-4 * _sinceDip) * MathF.Sin(13 * _sinceDip) : 0;
        Transform.LocalPosition = (0, Height * MathF.Sin(Clock.Time * MathF.Tau / Seconds + _phase) - dip);
    }

    public void Dip() => _sinceDip = 0;
}
