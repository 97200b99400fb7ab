namespace Playhouse.Games.Boats;

/// <summary>Fades the line on its object while the kite that hangs on it leaves the picture.</summary>
internal sealed class KiteThread : Component
{
    internal required Transform _kite;

    // Pixels from the picture's edge to the middle of the kite.
    private const float FadesFrom = -90;
    private const float GoneAt = 60;

    private LineRenderer _line = null!;

    protected override void OnWake() => _line = Get<LineRenderer>()!;

    protected override void OnLateFrame()
    {
        if (Camera.Main?.ToScreen(_kite.Position) is not var (x, y))
            return;
        var outside = MathF.Max(y - Screen.Height, MathF.Max(-x, x - Screen.Width));
        _line.Color = _line.Color.WithAlpha(1 - Calc.InverseLerp(FadesFrom, GoneAt, outside));
    }
}
