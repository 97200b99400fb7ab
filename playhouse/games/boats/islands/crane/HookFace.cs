namespace Playhouse.Games.Boats;

/// <summary>The hook's picture: it swings as the hook moves, and its magnet glows while it carries a block.</summary>
public sealed class HookFace : Component
{
    internal Hook _hook = null!;
    internal SceneObject _glow = null!;

    /// <summary>Degrees for each unit a second.</summary>
    internal float _lean = 1.8f;
    internal float _maxLean = 16;

    // The spring that draws it to its lean.
    private const float Stiffness = 60;
    private const float Drag = 9;

    private float _x;
    private float _angle;
    private float _speed;

    protected override void OnEnable()
    {
        _x = Transform.Position.X;
        _angle = _speed = 0;
    }

    protected override void OnLateFrame()
    {
        var seconds = Clock.FrameTime;
        if (seconds <= 0)
            return;
        var x = Transform.Position.X;
        var goal = Calc.Clamp((_x - x) / seconds * _lean, -_maxLean, _maxLean);
        _x = x;
        _speed += ((goal - _angle) * Stiffness - _speed * Drag) * seconds;
        _angle += _speed * seconds;
        Transform.Angle = _angle;
        _glow.Active = _hook.hasBlock;
    }
}
