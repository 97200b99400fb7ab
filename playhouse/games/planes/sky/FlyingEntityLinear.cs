namespace Playhouse.Games.Planes;

/// <summary>Flies straight where it is told to go.</summary>
public sealed class FlyingEntityLinear : FlyingEntityBase
{
    /// <summary>The distance to its goal at which it has arrived.</summary>
    private const float Near = 0.1f;

    private FlyMode _mode;
    private float _zAngle;

    public bool IsStopped { get; private set; } = true;

    protected override void OnFrame()
    {
        if (_mode == FlyMode.None)
            return;
        Direction = DirectionTarget;
        if (_mode == FlyMode.FlyAway)
        {
            Turn(Angle(Direction));
            Fly(Direction);
        }
        else if (_mode == FlyMode.FlyHome)
        {
            Turn(0);
            Fly(Direction.Length > Near ? Direction.Normalized : Vector2.Zero);
        }
    }

    public void SetMode(FlyMode mode) => _mode = mode;

    public static bool isNearlyEqual(float a, float b, float eps) => a >= b - eps && a <= b + eps;

    /// <summary>The angle of a direction, in degrees to the right: 0 is up.</summary>
    public static float Angle(Vector2 v) => Calc.Angle360(MathF.Atan2(v.X, v.Y) * Calc.ToDegrees);

    /// <summary>Sets it upright and at rest at once.</summary>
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

    private void Fly(Vector2 way)
    {
        Move(way);
        IsStopped = way == Vector2.Zero || _velocity == 0;
    }
}
