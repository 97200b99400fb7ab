namespace Playhouse.Games.Boats;

/// <summary>What hangs from a rail swings as the rail's trolleys set off and stop.</summary>
public sealed class HookSway : Component
{
    internal float _stiffness = 60;
    internal float _drag = 3.2f;

    /// <summary>Degrees a second that it gains when the trolley's speed changes by a unit a second.</summary>
    internal float _push = 5;

    /// <summary>In degrees.</summary>
    internal float _maxAngle = 14;

    /// <summary>Degrees a second.</summary>
    private const float TouchSpin = 70;

    private float _x;
    private float _speed;
    private float _angle;
    private float _spin;

    protected override void OnEnable()
    {
        _x = Transform.Position.X;
        _speed = _angle = _spin = 0;
    }

    protected override void OnFrame()
    {
        var time = Clock.FrameTime;
        if (time <= 0)
            return;
        var speed = (Transform.Position.X - _x) / time;
        _spin -= (speed - _speed) * _push + (_stiffness * _angle + _drag * _spin) * time;
        (_x, _speed) = (Transform.Position.X, speed);
        _angle = Calc.Clamp(_angle + _spin * time, -_maxAngle, _maxAngle);
        if (MathF.Abs(_angle) == _maxAngle)
            _spin = 0;
        Transform.Angle = _angle;
    }

    /// <summary>A finger has touched what hangs there.</summary>
    public void Push() => _spin += TouchSpin;
}
