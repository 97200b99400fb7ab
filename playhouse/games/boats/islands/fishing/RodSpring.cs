namespace Playhouse.Games.Boats;

/// <summary>The rod gives way to what pulls at its line, and springs back. Its reel turns as the line runs.</summary>
public sealed class RodSpring : Component
{
    internal FishingDraggableHook _hook = null!;
    internal Transform _tip = null!;
    internal Transform _reel = null!;

    // Degrees by which it bends towards the hook.
    private const float BendOfHook = 7;
    private const float BendOfCatch = 20;

    /// <summary>A line of this length bends it fully.</summary>
    private const float LongLine = 3;

    // The spring by which it swings back.
    private const float Stiffness = 160;
    private const float Damping = 9;

    /// <summary>Degrees of the reel for a unit of line.</summary>
    private const float ReelTurn = 150;

    private float _bend;
    private float _speed;
    private float _line;

    protected override void OnFrame()
    {
        var line = Vector2.Distance(_tip.Position, _hook.Transform.Position);
        var goal = _hook.hasCaught ? BendOfCatch : BendOfHook * Calc.Clamp01(line / LongLine);
        var seconds = MathF.Min(Clock.FrameTime, 1 / 30f);
        _speed += ((goal - _bend) * Stiffness - _speed * Damping) * seconds;
        _bend += _speed * seconds;
        Transform.Angle = -_bend;
        _reel.Angle += (line - _line) * ReelTurn;
        _line = line;
    }
}
