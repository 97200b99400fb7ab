using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Leads the raccoon on its broom: in, after the finger, back to the left edge, and off once it has enough. The object with its collider
/// has the tag "Player".
/// </summary>
public sealed class HeroMovementController : SoleComponent<HeroMovementController>
{
    private const float ArrivalSeconds = 1;
    private const float LeavingSeconds = 2;
    private const float HintDelay = 5;

    /// <summary>In units: the broom points at what is so far ahead, at the finger's height.</summary>
    private const float LookAhead = 5;

    /// <summary>Where it waits, out of the picture. It flies in at this height.</summary>
    internal Vector2 _initialHiddenPosition = (-14, 0.4f);

    /// <summary>
    /// Where it flies in the end, out of the picture. From there it is put back at once to where it waits: at another height, the camera
    /// would jump with it.
    /// </summary>
    internal Vector2 _finalHiddenPosition = (15, 0.4f);

    /// <summary>How far above the finger it flies.</summary>
    internal float _touchOffsetY;

    /// <summary>The share of the way to the finger that it covers in a second, if it kept its speed.</summary>
    internal float _speedMultiplier = 7;

    /// <summary>Seconds of the way back to the left edge.</summary>
    internal float _resetMovementDuration = 1;
    internal float _resetRotationDuration = 1;

    /// <summary>Where its middle may be, for each shape of the picture. It waits for food at the left edge.</summary>
    internal ViewBounds _bounds4x3 = new(-5, -4.2f, 0, 3.6f);
    internal ViewBounds _bounds16x9 = new(-6.8f, -4.2f, 0.5f, 3.6f);
    internal ViewBounds _bounds19_5x9 = new(-9, -4.2f, 0.5f, 3.6f);

    /// <summary>It has flown in, and can be steered.</summary>
    internal readonly SceneEvent StartMovement = new();
    internal readonly SceneEvent HitObstacle = new();

    private FlightEvents _flightEvents = null!;
    private ViewBounds _currentBounds;
    private Vector2 _touchPosition;
    private Tween? _positionTweener;
    private Tween? _rotationTweener;

    /// <summary>It flies by itself, such as to the height that a finger has shown.</summary>
    public bool IsOnItsWay => _positionTweener is { IsRunning: true };

    protected override void OnWake() => Publish();

    protected override void OnStart()
    {
        SetFlightBounds();
        SetInitialPosition();
        _flightEvents = FlightEvents.instance!;
        ListenUntilDisabled(_flightEvents.AreaTouchStart, MoveStart);
        ListenUntilDisabled(_flightEvents.AreaTouchDown, Move);
        ListenUntilDisabled(_flightEvents.AreaTouchUp, MoveEnd);
        ListenUntilDisabled(_flightEvents.HitObstacle, OnHitObstacle);
        ListenUntilDisabled(_flightEvents.BarAnimationCompleted, InitializeHeroMovement);
        ListenUntilDisabled(_flightEvents.BarFilled, CompleteHeroMovement);
    }

    public void MoveStart() => _touchPosition = FlightControlArea.instance!.touchPosition;

    public void Move()
    {
        MoveStart();
        UpdatePositionOnTouch();
        UpdateRotationOnTouch();
    }

    /// <summary>It flies on to the height that the finger has shown: small children tap where others hold.</summary>
    public void MoveEnd()
    {
        var tilt = FindTilt();
        UpdatePosition((_currentBounds.minXY.X, CalculateDestinationPosition().Y), _resetMovementDuration);
        _rotationTweener?.Kill();
        _rotationTweener = new Sequence()
            .Append(Transform.TurnTo(tilt.Angles, _resetRotationDuration * 0.3f).Ease(Ease.OutQuad))
            .Append(Transform.TurnTo(Quaternion.Identity.Angles, _resetRotationDuration * 0.7f).Ease(Ease.InOutQuad));
    }

    public void OnHitObstacle()
    {
        HitObstacle.Raise();
        ResetPositionX();
        ResetRotation();
    }

    public void InitializeHeroMovement() => UpdatePosition((_currentBounds.minXY.X, Transform.Position.Y), ArrivalSeconds, () =>
    {
        _flightEvents.GameInitialized.Raise();
        Signals.Get<ShowTutorialButtonSignal>().Dispatch();
        Signals.Get<ShowDelayedTutorialSignal>().Dispatch(HintDelay);
        StartMovement.Raise();
    });

    public void CompleteHeroMovement()
    {
        ResetRotation();
        UpdatePosition(_finalHiddenPosition, LeavingSeconds, () =>
        {
            _flightEvents.GameCompleted.Raise();
            SetInitialPosition();
        });
    }

    public void UpdatePositionOnTouch()
    {
        _positionTweener?.Kill();
        Vector3 destination = CalculateDestinationPosition();
        var position = Transform.Position;
        Transform.Position = Calc.Lerp(position, destination.WithZ(position.Z), Clock.FrameTime * _speedMultiplier);
        CalculateAcceleratingObjectsSpeed(Transform.Position.X);
    }

    public void UpdateRotationOnTouch()
    {
        _rotationTweener?.Kill();
        Transform.Rotation = Quaternion.Slerp(Transform.Rotation, FindTilt(), Clock.FrameTime * _speedMultiplier);
    }

    /// <summary>A finger in the left tenth of the picture leads to the left edge, one in its right half all the way forward.</summary>
    public Vector2 CalculateDestinationPosition()
    {
        var (min, max) = (_currentBounds.minXY, _currentBounds.maxXY);
        var forward = (MSMainCamera.instance!.camera.ToViewport(_touchPosition).X * 10 - 1) * 0.25f;
        return (Calc.Lerp(min.X, max.X, forward), Calc.Clamp(_touchPosition.Y + _touchOffsetY, min.Y, max.Y));
    }

    public void CalculateAcceleratingObjectsSpeed(float heroPositionX) => _flightEvents.ChangeAcceleratingObjectsSpeed.Raise(
        Calc.InverseLerp(_currentBounds.minXY.X, _currentBounds.maxXY.X, heroPositionX));

    public void ResetPositionX() => UpdatePosition((_currentBounds.minXY.X, Transform.Position.Y), _resetMovementDuration);

    public void ResetRotation() => UpdateRotation(Quaternion.Identity, _resetRotationDuration);

    public void UpdatePosition(Vector2 updatedPosition, float duration, Action? onComplete = null)
    {
        _positionTweener?.Kill();
        _positionTweener = Transform.MoveTo(updatedPosition, duration).Ease(Ease.InOutSine).OnDone(onComplete);
    }

    public void UpdateRotation(Quaternion updatedRotation, float duration)
    {
        _rotationTweener?.Kill();
        _rotationTweener = Transform.TurnTo(updatedRotation.Angles, duration).Ease(Ease.InOutQuad);
    }

    public void SetFlightBounds() => _currentBounds = ScreenTypeDefiner.instance!.screenType switch
    {
        ScreenType.Type16x9 => _bounds16x9,
        ScreenType.Type19_5x9 => _bounds19_5x9,
        _ => _bounds4x3,
    };

    public void SetInitialPosition() => Transform.Position = ((Vector3)_initialHiddenPosition).WithZ(Transform.Position.Z);

    private Quaternion FindTilt() =>
        Quaternion.AboutZ(MathF.Atan2(CalculateDestinationPosition().Y - Transform.Position.Y, LookAhead) * Calc.ToDegrees);
}
