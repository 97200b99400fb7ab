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

    /// <summary>Shares of the way out that it makes in a second.</summary>
    private const float Speed = 5;

    private Line _line = null!;
    private float _reach;

    protected override void OnWake() => _line = Get<Line>()!;

    protected override void OnFrame()
    {
        _reach = Calc.Clamp01(_reach + (_manager.departMoving ? Speed : -Speed) * Clock.FrameTime);
        _line.Points[0] = _line.Points[0] with { X = Calc.Lerp(_shedLeft, _left, _reach) };
        _line.Points[1] = _line.Points[1] with { X = Calc.Lerp(_shedRight, _right, _reach) };
    }
}
