using Stage;

namespace Director.Trials;

/// <summary>Wanders evenly to one side, gently up and down, and comes in again from the other.</summary>
internal sealed class Drift : Component
{
    internal float _speed = 0.1f;
    internal float _sway;
    internal float _swayTime = 5;
    internal float _from = -12;
    internal float _to = 12;

    private float _height;

    protected internal override void OnWake() => _height = Transform.Position.Y;

    protected internal override void OnFrame()
    {
        var x = Transform.Position.X + _speed * Clock.FrameTime;
        if (x > _to)
            x = _from;
        else if (x < _from)
            x = _to;
        Transform.Position = (x, _height + _sway * MathF.Sin(Clock.Time / _swayTime * MathF.Tau));
    }
}
