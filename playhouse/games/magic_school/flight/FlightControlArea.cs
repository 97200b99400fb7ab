using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Where a finger steers the raccoon: a collider over the whole picture. A sorting group on its object lies above all that flies, or the
/// finger would pick that.
/// </summary>
public sealed class FlightControlArea : SoleComponent<FlightControlArea>
{
    /// <summary>Seconds from the end of a touch until the hand helps.</summary>
    internal const float HintDelay = 5;

    /// <summary>By default the one on its own object.</summary>
    internal Collider? _collider;
    internal float controlAreaPositionZ;

    private readonly List<PointerHit> _hits = [];
    private FlightEvents _flightEvents = null!;
    private int _fingerIndex;

    /// <summary>In the world.</summary>
    public Vector3 touchPosition { get; private set; }

    protected override void OnWake()
    {
        Publish();
        _collider ??= Get<Collider>();
        Transform.Position = Transform.Position.WithZ(controlAreaPositionZ);
    }

    protected override void OnStart()
    {
        ListenUntilDisabled(Gestures.TouchStart, TouchStart);
        ListenUntilDisabled(Gestures.TouchDown, TouchDown);
        ListenUntilDisabled(Gestures.TouchUp, TouchUp);
        _flightEvents = FlightEvents.instance!;
        ListenUntilDisabled(_flightEvents.GameInitialized, Open);
        ListenUntilDisabled(_flightEvents.HitObstacleCompleted, Open);
        ListenUntilDisabled(_flightEvents.HitObstacle, Close);
        ListenUntilDisabled(_flightEvents.BarFilled, Close);
        ListenUntilDisabled(_flightEvents.ResetGame, DisableControlArea);
        Close();
        DisableUIDetection();
    }

    protected override void OnDisable()
    {
        // Both hold for the whole app.
        Gestures.Enabled = Gestures.UiBlocksGestures = true;
    }

    public void TouchStart(Gesture gesture)
    {
        if (gesture.Picked != SceneObject)
            return;
        if (IsOnButton(gesture.Position))
        {
            gesture.Picked = null;
            return;
        }
        _fingerIndex = gesture.Finger;
        touchPosition = gesture.PointAt(Transform.Position.Z);
        _flightEvents.AreaTouchStart.Raise();
        Signals.Get<HideTutorialSignal>().Dispatch();
    }

    public void TouchDown(Gesture gesture)
    {
        if (gesture.Picked != SceneObject || gesture.Finger != _fingerIndex)
            return;
        touchPosition = gesture.PointAt(Transform.Position.Z);
        _flightEvents.AreaTouchDown.Raise();
    }

    public void TouchUp(Gesture gesture)
    {
        if (gesture.Picked != SceneObject)
            return;
        touchPosition = Vector3.Zero;
        // Switching gestures off lifts the finger too, when the raccoon is already on another way.
        if (_collider is { Enabled: true })
            _flightEvents.AreaTouchUp.Raise();
        if (_flightEvents.IsFlying)
            Signals.Get<ShowDelayedTutorialSignal>().Dispatch(HintDelay);
    }

    /// <summary>A finger that is down already steers at once.</summary>
    public void EnableTouch()
    {
        Gestures.Enabled = true;
        Gestures.ResumeHeldTouches();
    }

    public void DisableTouch() => Gestures.Enabled = false;

    public void EnableControlArea() => SwitchCollider(true);

    public void DisableControlArea() => SwitchCollider(false);

    public void EnableUIDetection() => Gestures.UiBlocksGestures = true;

    /// <summary>Fingers steer through the progress bar and all else that is only to be looked at.</summary>
    public void DisableUIDetection() => Gestures.UiBlocksGestures = false;

    private void Open()
    {
        EnableTouch();
        EnableControlArea();
    }

    private void Close()
    {
        DisableTouch();
        DisableControlArea();
    }

    private void SwitchCollider(bool isOn)
    {
        if (_collider != null)
            _collider.Enabled = isOn;
    }

    private bool IsOnButton(Vector2 position)
    {
        Pointers.FindAll(position, _hits);
        var isOnButton = Pointers.FindHandler<IPointerClick>(_hits[0].Object) != null;
        _hits.Clear();
        return isOnButton;
    }
}
