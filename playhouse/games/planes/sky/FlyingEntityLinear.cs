using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Flies straight where it is told to go.</summary>
public sealed class FlyingEntityLinear : ResettableComponent
{
    /// <summary>How fast its speed changes, as a share a second.</summary>
    internal float _accelerationFactor = 0.5f;

    /// <summary>How fast it turns, as a share a second.</summary>
    internal float _angularVelocityFactor = 2;

    // Units a second.
    internal float _velocity = 5;
    internal float _velocityTarget = 5;

    /// <summary>From where it wants to be; it has arrived.</summary>
    private const float Near = 0.1f;

    private FlyMode _mode;
    private float _zAngle;

    public bool IsStopped { get; private set; } = true;

    /// <summary>Where it flies. When it flies away, the longer the faster.</summary>
    public Vector2 Direction { get; private set; }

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
        if (_mode == FlyMode.None)
            return;
        Direction = DirectionTarget;
        if (_mode == FlyMode.FlyAway)
        {
            Turn(Angle(Direction));
            Move(Direction);
        }
        else if (_mode == FlyMode.FlyHome)
        {
            Turn(0);
            Move(Direction.Length > Near ? Direction.Normalized : Vector2.Zero);
        }
    }

    public void SetMode(FlyMode mode) => _mode = mode;

    public static bool isNearlyEqual(float a, float b, float eps) => a >= b - eps && a <= b + eps;

    /// <summary>Of a way, in degrees to the right: 0 is up.</summary>
    public static float Angle(Vector2 v) => Calc.Angle360(MathF.Atan2(v.X, v.Y) * Calc.ToDegrees);

    /// <summary>Upright and at rest, at once.</summary>
    internal void Rest()
    {
        _mode = FlyMode.None;
        _zAngle = 0;
        IsStopped = true;
        Transform.LocalRotation = Quaternion.Identity;
    }

    private void Turn(float angle)
    {
        _zAngle = Calc.LerpAngle(_zAngle, angle, _angularVelocityFactor * Clock.FrameTime);
        Transform.LocalRotation = Quaternion.AboutZ(-_zAngle);
    }

    private void Move(Vector2 way)
    {
        _velocity = Calc.Lerp(_velocity, _velocityTarget, _accelerationFactor * Clock.FrameTime);
        IsStopped = way == Vector2.Zero || _velocity == 0;
        Transform.Position += (Vector3)(way * (_velocity * Clock.FrameTime));
    }
}
