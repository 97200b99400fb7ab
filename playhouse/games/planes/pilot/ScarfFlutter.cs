namespace Playhouse.Games.Planes;

/// <summary>The ends of the pilot's scarf and the flaps of his cap: they stream in the wind, and hang when there is none.</summary>
internal sealed class ScarfFlutter : Component
{
    internal End[] _ends = [];

    /// <summary>Units a second at which they stream out straight.</summary>
    private const float FullWind = 10;
    private const float CalmPace = 3;
    private const float FullPace = 16;
    private const float Settles = 0.25f;

    private Vector3 _before;
    private float _wind;
    private float _windChange;
    private float _phase;

    protected override void OnEnable() => _before = Transform.Position;

    protected override void OnLateFrame()
    {
        if (Clock.FrameTime <= 0)
            return;
        var place = Transform.Position;
        var speed = (place - _before).Length / Clock.FrameTime;
        _before = place;
        _wind = Calc.Damp(_wind, Calc.Clamp01(speed / FullWind), ref _windChange, Settles, Clock.FrameTime);
        _phase = (_phase + Clock.FrameTime * Calc.Lerp(CalmPace, FullPace, _wind)) % MathF.Tau;
        foreach (var end in _ends)
            end.Part.LocalAngles = (0, 0, Calc.Lerp(end.Hangs, 0, _wind) + MathF.Sin(_phase - end.Lag) * end.Swing);
    }

    /// <param name="Hangs">Its angle without wind, in degrees to the left.</param>
    /// <param name="Swing">To each side, in degrees.</param>
    /// <param name="Lag">How far its wave is behind that of the first, in radians.</param>
    internal sealed record End(Transform Part, float Hangs, float Swing, float Lag);
}
