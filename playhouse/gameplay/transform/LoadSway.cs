namespace Playhouse.Gameplay;

/// <summary>Lets a load swing as its parent, which carries it, sets off and stops.</summary>
public sealed class LoadSway : Component
{
    internal float _stiffness = 60;
    internal float _drag = 3.2f;

    /// <summary>
    /// Degrees a second that it gains when the carrier's speed changes by a unit a second. Negative for a load that stands.
    /// </summary>
    internal float _push = 5;

    /// <summary>The greatest angle in degrees.</summary>
    internal float _maxAngle = 14;

    /// <summary>Degrees a second that a touch adds.</summary>
    private const float TouchSpin = 70;

    private float _x;
    private float _speed;
    private float _angle;
    private float _spin;

    protected override void OnEnable()
    {
        _x = Transform.Parent!.Position.X;
        _speed = _angle = _spin = 0;
    }

    protected override void OnLateFrame()
    {
        var time = Clock.FrameTime;
        if (time <= 0)
            return;
        var x = Transform.Parent!.Position.X;
        var speed = (x - _x) / time;
        _spin -= (speed - _speed) * _push + (_stiffness * _angle + _drag * _spin) * time;
        (_x, _speed) = (x, speed);
        _angle = Calc.Clamp(_angle + _spin * time, -_maxAngle, _maxAngle);
        if (MathF.Abs(_angle) == _maxAngle)
            _spin = 0;
        Transform.Angle = _angle;
    }

    /// <summary>A finger has touched it.</summary>
    public void Push() => _spin += TouchSpin;
}
