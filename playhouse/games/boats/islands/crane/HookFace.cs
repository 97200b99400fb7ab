namespace Playhouse.Games.Boats;

/// <summary>The hook's drawing: it swings behind the way that it is led, and shines while it carries.</summary>
public sealed class HookFace : Component
{
    internal Hook _hook = null!;

    /// <summary>Of its magnet.</summary>
    internal SceneObject _glow = null!;

    /// <summary>Degrees for each unit a second.</summary>
    internal float _lean = 1.8f;
    internal float _mostLean = 16;

    // Of its swinging: how hard it is drawn back, and what it loses.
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
        var goal = Calc.Clamp((_x - x) / seconds * _lean, -_mostLean, _mostLean);
        _x = x;
        _speed += ((goal - _angle) * Stiffness - _speed * Drag) * seconds;
        _angle += _speed * seconds;
        Transform.Angle = _angle;
        _glow.Active = _hook.hasBlock;
    }
}
