using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Turns smoothly to where it is told to go, flies that way, and never flies upside down.</summary>
public sealed class FlyingEntity : ResettableComponent
{
    /// <summary>How fast its speed changes, as a share a second.</summary>
    internal float _accelerationFactor = 0.5f;

    /// <summary>How fast it turns, as a share a second.</summary>
    internal float _angularVelocityFactor = 2;

    // Units a second.
    internal float _velocity = 5;
    internal float _velocityTarget = 5;

    private BirdMode _mode;

    /// <summary>Where it heads.</summary>
    public Vector2 Direction { get; private set; } = Vector2.Right;

    /// <summary>Where it turns.</summary>
    public Vector2 DirectionTarget { get; set; }

    /// <summary>Set, it has this speed at once and keeps it.</summary>
    public float Velocity
    {
        get => _velocity;
        set => _velocity = _velocityTarget = value;
    }

    /// <summary>The speed that it approaches.</summary>
    public float VelocityTarget { get => _velocityTarget; set => _velocityTarget = value; }

    protected override void OnFrame()
    {
        if (_mode == BirdMode.None)
            return;
        Turn();
        if (_mode == BirdMode.Fly)
            Move();
    }

    public void SetMode(BirdMode mode) => _mode = mode;

    private void Turn()
    {
        if (DirectionTarget != Vector2.Zero)
        {
            var share = Calc.Clamp01(Clock.FrameTime * _angularVelocityFactor);
            Transform.LocalRotation = Quaternion.Slerp(Transform.LocalRotation, PlaneBehaviour.RotationOf(DirectionTarget), share);
        }
        Direction = (Vector2)(Transform.LocalRotation * Vector3.Right);
        Transform.Scale = (1, Direction.X > 0 ? 1 : -1, 1);
    }

    private void Move()
    {
        _velocity += (_velocityTarget - _velocity) * Calc.Clamp01(Clock.FrameTime * _accelerationFactor);
        Transform.Position += (Vector3)(Direction * (_velocity * Clock.FrameTime));
    }
}
