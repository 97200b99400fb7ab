using Stage;

namespace Director.Trials;

/// <summary>Keeps a moving thing in the picture, looking ahead of it.</summary>
internal sealed class Follows : Component
{
    internal Body _target = null!;
    internal Vector3 _offset = (2, 1.2f);
    internal float _time = 0.35f;

    private Vector3 _speed;

    protected internal override void OnLateFrame()
    {
        Vector3 ahead = (_target.Velocity.X * 0.25f, 0);
        var goal = _target.Transform.Position + _offset + ahead;
        Transform.Position = Calc.Damp(Transform.Position, goal, ref _speed, _time, Clock.FrameTime).WithZ(Transform.Position.Z);
    }
}
