namespace Playhouse.Games.Boats;

/// <summary>A rail that stays in its shed, and reaches out at both ends while the conveyor needs it.</summary>
public sealed class ReachingRail : Component
{
    internal ConstuctorManager _manager = null!;

    // The ends of its line: in the shed, and out of the picture.
    internal float _shedLeft;
    internal float _shedRight;
    internal float _left;
    internal float _right;

    private const float ReachSeconds = 0.2f;

    private Line _line = null!;

    /// <summary>From 0, in the shed, to 1.</summary>
    private float _reach;

    protected override void OnWake() => _line = Get<Line>()!;

    protected override void OnFrame()
    {
        var step = Clock.FrameTime / ReachSeconds;
        _reach = Calc.Clamp01(_reach + (_manager.departMoving ? step : -step));
        _line.Points[0] = _line.Points[0] with { X = Calc.Lerp(_shedLeft, _left, _reach) };
        _line.Points[1] = _line.Points[1] with { X = Calc.Lerp(_shedRight, _right, _reach) };
    }
}
