namespace Playhouse.Games.MagicSchool;

/// <summary>Goes as fast as the flight does: faster the further forward the raccoon is, and not at all while it is stunned.</summary>
public abstract class AcceleratingObject : Component
{
    /// <summary>Units a second with the raccoon at the left edge.</summary>
    internal float _defaultSpeed = 0.1f;

    /// <summary>Units a second with the raccoon as far forward as it may go.</summary>
    internal float _acceleratedSpeed = 0.2f;

    /// <summary>Seconds of a change that isn't sudden.</summary>
    internal float _duration = 1;

    private bool _isMovementEnabled = true;
    private Tween? _speedTweener;

    /// <summary>Units a second at this moment.</summary>
    internal float _currentSpeed { get; private set; }

    private protected FlightEvents _flightEvents { get; private set; } = null!;

    protected override void OnStart()
    {
        _flightEvents = FlightEvents.instance!;
        Subscribe();
        SetInitialSpeed();
    }

    protected override void OnDisable()
    {
        if (_flightEvents != null)
            Unsubscribe();
    }

    public void EnableMovement()
    {
        _isMovementEnabled = true;
        SetDefaultSpeed();
    }

    public virtual void DisableMovement() => StopAt(0);

    public void SetDefaultSpeed() => SetSpeedTo(_defaultSpeed, _duration, isForced: false);

    public void SetAcceleratedSpeed() => SetSpeedTo(_acceleratedSpeed, _duration, isForced: false);

    /// <summary>Takes the speed that it has before a flight and after it.</summary>
    public virtual void SetInitialSpeed() => SetDefaultSpeed();

    /// <param name="speed01">How far forward the raccoon is, from 0 to 1.</param>
    public void ChangeSpeed(float speed01) => SetSpeedTo(Calc.Lerp(_defaultSpeed, _acceleratedSpeed, speed01), 0, isForced: true);

    /// <param name="isForced">At once, and also while the raccoon is stunned.</param>
    public virtual void SetSpeedTo(float updatedSpeed, float duration, bool isForced)
    {
        _speedTweener?.Kill();
        if (isForced)
            _currentSpeed = updatedSpeed;
        else if (_isMovementEnabled)
            _speedTweener = Tweens.To(this, static o => o._currentSpeed, static (o, v) => o._currentSpeed = v, updatedSpeed, duration);
    }

    protected virtual void Subscribe()
    {
        _flightEvents.GameInitialized.Add(EnableMovement);
        _flightEvents.ChangeAcceleratingObjectsSpeed.Add(ChangeSpeed);
        _flightEvents.AreaTouchUp.Add(SetDefaultSpeed);
        _flightEvents.HitObstacle.Add(DisableMovement);
        _flightEvents.HitObstacleCompleted.Add(EnableMovement);
        _flightEvents.BarFilled.Add(SetInitialSpeed);
    }

    protected virtual void Unsubscribe()
    {
        _flightEvents.GameInitialized.Remove(EnableMovement);
        _flightEvents.ChangeAcceleratingObjectsSpeed.Remove(ChangeSpeed);
        _flightEvents.AreaTouchUp.Remove(SetDefaultSpeed);
        _flightEvents.HitObstacle.Remove(DisableMovement);
        _flightEvents.HitObstacleCompleted.Remove(EnableMovement);
        _flightEvents.BarFilled.Remove(SetInitialSpeed);
    }

    /// <summary>Keeps this speed until the raccoon has recovered.</summary>
    private protected void StopAt(float speed)
    {
        _isMovementEnabled = false;
        SetSpeedTo(speed, 0, isForced: true);
    }

    /// <summary>Moves something to the left by the way of this frame.</summary>
    private protected void Scroll(Transform thing) => thing.Position -= new Vector3(_currentSpeed * Clock.FrameTime, 0);
}
