namespace Playhouse.Games.Cars;

/// <summary>Drives a sleigh by the first finger: the half of the picture ahead of it speeds it up, the other one brakes it.</summary>
public sealed class SleighMovement : Component
{
    internal bool isAccelerate;
    internal bool isBreak;
    internal float _maxForce = 20;
    internal float _maxSpeed = 10;

    /// <summary>The steepest lean, in degrees.</summary>
    internal float _maxAngle = 60;

    /// <summary>The torque that sets it upright again when it leans too far.</summary>
    internal float _backwardTorqueForce = 1;

    // The share of its lean that it loses in a second of flight.
    private const float Leveling = 2;

    private Body _body = null!;
    private ConstantForce _push = null!;
    private SleighDirection _direction = null!;
    private SleighOnGround _ground = null!;

    private int Way => _direction.Direction == MovementDirrection.forward ? 1 : -1;

    protected override void OnWake()
    {
        _body = Get<Body>()!;
        _push = Get<ConstantForce>()!;
        _direction = Get<SleighDirection>()!;
        _ground = Get<SleighOnGround>()!;
    }

    // A press may come and go between two physics steps.
    protected override void OnFrame()
    {
        if (Touches.WentDown)
        {
            var isAhead = Touches.Position.X > Screen.Width / 2 == Way > 0;
            (isAccelerate, isBreak) = (isAhead, !isAhead);
        }
        if (Touches.WentUp)
            isAccelerate = isBreak = false;
        SleighDirection.canUpdateDirection = !isBreak;
    }

    protected override void OnStep()
    {
        _push.Force = (FindForce(), 0);
        LimitLean();
    }

    /// <summary>What carries it needs no push.</summary>
    protected override void OnDisable()
    {
        isAccelerate = isBreak = false;
        _push.Force = Vector2.Zero;
        SleighDirection.canUpdateDirection = true;
    }

    private float FindForce()
    {
        var (force, speed) = (_push.Force.X, MathF.Abs(_body.Velocity.X));
        if (!isAccelerate && !isBreak)
            return Calc.Lerp(force, 0, Clock.FrameTime);
        if (isAccelerate ? speed >= _maxSpeed : speed < SleighDirection.Stands)
            return 0;
        return Calc.Lerp(MathF.Abs(force), _maxForce, Clock.FrameTime) * (isAccelerate ? Way : -Way);
    }

    private void LimitLean()
    {
        if (MathF.Abs(_body.Angle) > _maxAngle)
        {
            var side = MathF.Sign(_body.Angle);
            (_body.Angle, _body.AngularVelocity) = (side * _maxAngle, 0);
            _body.AddTorqueImpulse(-side * _backwardTorqueForce);
        }
        if (!_ground.IsOnGround())
            _body.Angle = Calc.Lerp(_body.Angle, 0, Leveling * Clock.FrameTime);
    }
}
