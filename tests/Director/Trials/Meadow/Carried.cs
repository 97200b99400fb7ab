using Stage;

namespace Director.Trials;

/// <summary>Can be lifted with a finger, dangles from it, and falls back to the grass.</summary>
internal sealed class Carried : Component, IBeginDrag, IDrag, IEndDrag
{
    internal float _ground;
    internal float _ceiling = 2.9f;
    internal float _edge = 8.2f;
    internal float _gravity = 26;
    internal float _bounce = 0.32f;
    internal readonly SceneEvent _lifted = new();
    internal readonly SceneEvent<float> _landed = new();

    // Slower than this it stays on the ground instead of hopping once more.
    private const float LastHop = 2;

    private Vector2 _grip;
    private Vector2 _goal;
    private Vector3 _speed;
    private bool _isHeld;

    /// <summary>Units above the grass.</summary>
    public float Height => Transform.Position.Y - _ground;

    public void OnBeginDrag(PointerEvent pointer)
    {
        // One finger carries; a second one has nothing to hold on to.
        if (_isHeld)
        {
            pointer.DragTarget = null;
            return;
        }
        _isHeld = true;
        _grip = Transform.Position - pointer.PointAt();
        _lifted.Raise();
    }

    public void OnDrag(PointerEvent pointer) => _goal = Inside((Vector2)pointer.PointAt() + _grip);

    public void OnEndDrag(PointerEvent pointer)
    {
        _isHeld = false;
        _speed = Calc.ClampLength(_speed, 12);
    }

    protected internal override void OnFrame()
    {
        if (_isHeld)
            Transform.Position = Calc.Damp(Transform.Position, _goal, ref _speed, 0.08f, Clock.FrameTime);
        else if (Height > 0 || _speed != Vector3.Zero)
            Fall(Clock.FrameTime);
        Transform.Angle = Calc.LerpAngle(Transform.Angle, Calc.Clamp(-_speed.X * 2.5f, -25, 25), 0.15f);
    }

    private void Fall(float seconds)
    {
        _speed.Y -= _gravity * seconds;
        var position = Inside(Transform.Position + _speed * seconds);
        if (position.Y == _ground)
            Land(-_speed.Y);
        Transform.Position = position;
    }

    private void Land(float speed)
    {
        _speed = speed > LastHop ? (_speed.X * 0.5f, speed * _bounce) : Vector3.Zero;
        if (speed > LastHop)
            _landed.Raise(speed);
    }

    private Vector2 Inside(Vector2 place) => (Calc.Clamp(place.X, -_edge, _edge), Calc.Clamp(place.Y, _ground, _ceiling));
}
