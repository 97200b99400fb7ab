using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

// How it moves in each mode.
public sealed partial class PlaneBehaviour
{
    /// <summary>How fast the speed changes while something else steers.</summary>
    private const float SlaveFactor = 1.5f;

    /// <summary>How much slower than steered flight counts as calm, in units a second.</summary>
    private const float CalmMargin = 2;

    private float _changeDirectionTime;

    private Vector2 Facing => (GetPlaneDirection(), 0);

    /// <summary>The angle of the nose, in degrees: 0 to the right, 90 up.</summary>
    private float NoseAngle => Calc.Angle360(MathF.Atan2(_direction.Y, _direction.X) * Calc.ToDegrees);

    protected override void OnFrame()
    {
        switch (Mode)
        {
            case PlaneMode.Slave:
                Fly(SlaveFactor);
                if (_canSetNoneState)
                    SetFlyingState(AirVehicleFlyingState.None);
                break;
            case PlaneMode.Autopilot:
                DirectionTarget = Facing;
                Fly(_deaccelerationFactor);
                _canSetNoneState = true;
                SetFlyingState(AirVehicleFlyingState.CalmFlying);
                break;
            case PlaneMode.Manual:
                Fly(_accelerationFactor);
                _canSetNoneState = true;
                SetFlyingState(Classify());
                break;
            case PlaneMode.Turn:
                SteerNose();
                TurnAround();
                Move(SlaveFactor);
                SetFlyingState(Classify());
                break;
            case PlaneMode.Turbo:
                Fly(_accelerationFactor);
                SetFlyingState(AirVehicleFlyingState.Turbo);
                break;
        }
    }

    public static bool IsPlaneInclinedUp(float angle) => angle is > 25 and < 155;

    public static bool IsPlaneInclinedDown(float angle) => angle is > 210 and < 330;

    /// <summary>Whether it faces left and flies to the right, so upside down.</summary>
    public bool IsPlaneInLeftSegment(float angle) =>
        Orientation == PlaneOrientation.Left && (angle < _thresholdDirectionAngle || angle > 360 - _thresholdDirectionAngle);

    /// <summary>Whether it faces right and flies to the left, so upside down.</summary>
    public bool IsPlaneRightSegment(float angle) =>
        Orientation == PlaneOrientation.Right && angle > 180 - _thresholdDirectionAngle && angle < 180 + _thresholdDirectionAngle;

    /// <summary>The cross product of two directions: above 0 when b lies to the left of a.</summary>
    public static float Cross2dNorm(Vector2 a, Vector2 b) => Vector2.Cross(a, b);

    /// <summary>Makes it face to the other side; the nose stays where it is.</summary>
    internal void RollOver()
    {
        _changeDirectionTime = 0;
        SetOrientation(-GetPlaneDirection());
        if (animator == null)
            return;
        PlayingHeroAnimation.InvokeHeroAnimationReaction(HeroAnimationType.Flip);
        _trailController?.IsTrail = false;
        _trailController?.IsTrail = true;
        animator.Set(Orientation == PlaneOrientation.Right ? FlipRight : FlipLeft);
    }

    /// <summary>Turns it to one side and upright, for whoever steers it.</summary>
    /// <param name="side">1 for the right, -1 for the left.</param>
    internal void LevelOut(int side)
    {
        DirectionTarget = (side, 0);
        if (GetPlaneDirection() != side)
            RollOver();
    }

    internal static Quaternion RotationOf(Vector2 direction) =>
        Quaternion.AboutZ(MathF.Atan2(direction.Y, direction.X) * Calc.ToDegrees);

    private void Fly(float factor)
    {
        SteerNose();
        CheckFlip();
        LimitToBand();
        Move(factor);
    }

    private void SteerNose()
    {
        Transform.Rotation = Quaternion.Slerp(
            Transform.Rotation, RotationOf(DirectionTarget), Calc.Clamp01(Clock.FrameTime * _angularVelocityFactor));
        ReadDirection();
    }

    private void ReadDirection() => _direction = (Vector2)Transform.Right;

    /// <summary>Rolls it over after a while upside down.</summary>
    private void CheckFlip()
    {
        var angle = NoseAngle;
        if (!IsPlaneInLeftSegment(angle) && !IsPlaneRightSegment(angle))
        {
            _changeDirectionTime = 0;
            return;
        }
        _changeDirectionTime += Clock.FrameTime;
        if (_changeDirectionTime >= _changeDirectionDelay && _canFlip)
            RollOver();
    }

    /// <summary>The nearer to ground or ceiling, the flatter it may still fly towards them.</summary>
    private void LimitToBand()
    {
        var y = Transform.Position.Y;
        var top = _maxY - _thresholdDeltaY;
        var bottom = _minY + _thresholdDeltaY;
        if (y >= top && _direction.Y > 0 && LimitNose(Vector2.Up, (y - top) / _thresholdDeltaY))
            return;
        if (y <= bottom && _direction.Y < 0)
            LimitNose(Vector2.Down, (bottom - y) / _thresholdDeltaY);
    }

    /// <param name="steepest">Where the nose may point at the band's edge.</param>
    /// <param name="share">Of the way through the band.</param>
    private bool LimitNose(Vector2 steepest, float share)
    {
        var side = _direction.X > 0 ? 1 : -1;
        var limit = Calc.Lerp(steepest, (side, 0), Calc.Clamp01(share));
        if (Cross2dNorm(limit, _direction) * side * steepest.Y <= 0)
            return false;
        Transform.Rotation = RotationOf(limit);
        return true;
    }

    private void Move(float factor)
    {
        _velocity += (VelocityTarget - _velocity) * Calc.Clamp01(Clock.FrameTime * factor);
        ReadDirection();
        var place = Transform.Position + (Vector3)(_direction * (_velocity * Clock.FrameTime));
        Transform.Position = place with { Y = Calc.Clamp(place.Y, _minY, _maxY) };
    }

    /// <summary>The nose is on the other side at once. The animation shows how it comes there.</summary>
    private void TurnAround()
    {
        Transform.Rotation = Quaternion.AboutZ(Orientation == PlaneOrientation.Left ? 0 : 180);
        SetOrientation(-GetPlaneDirection());
        SetMode(PlaneMode.Autopilot);
    }

    private AirVehicleFlyingState Classify()
    {
        var angle = NoseAngle;
        if (_velocity < _manualModeVelocity - CalmMargin)
            return AirVehicleFlyingState.CalmFlying;
        if (IsPlaneInclinedDown(angle))
            return AirVehicleFlyingState.Falling;
        return IsPlaneInclinedUp(angle) ? AirVehicleFlyingState.Climbing : AirVehicleFlyingState.Manual;
    }

    private void ReactToMode(PlaneMode before)
    {
        var operating = _planeController?.cameraOperator;
        _trailController?.IsTrail = Mode is PlaneMode.Manual or PlaneMode.Turbo;
        switch (Mode)
        {
            case PlaneMode.Autopilot:
                VelocityTarget = _normalVelocity;
                break;
            case PlaneMode.Manual:
                _changeDirectionTime = 0;
                VelocityTarget = _manualModeVelocity;
                operating?.PlayForward();
                break;
            case PlaneMode.Turn:
                Velocity = _turnVelocity;
                animator?.Set(Orientation == PlaneOrientation.Left ? MoveRight : MoveLeft);
                break;
            case PlaneMode.Turbo:
                VelocityTarget = _turboModeVelocity;
                operating?.PlayTurbo();
                break;
        }
        if (before == PlaneMode.Manual && Mode != PlaneMode.Turbo)
            operating?.PlayBackward();
    }
}
