namespace Playhouse.Games.Planes;

/// <summary>Lets one finger steer the plane, and turns it round at a quick tap behind it.</summary>
public sealed class PlaneManualModeController : Component
{
    /// <summary>A tap that is as short as this, in seconds, turns the plane round.</summary>
    private const float TapSeconds = 0.2f;

    // From the plane to the finger, in units: up to the first it flies straight on, from the second its nose follows at once.
    private const float Near = 1;
    private const float Far = 2.6f;

    private PlaneBehaviour _planeBehaviour = null!;
    private Vector3 _targetPosition;
    private float _manualModeTime;
    private bool _isTouchOnPlane;
    private Gesture? _currentGesture;

    /// <summary>Whether fingers steer the plane. Otherwise they are only followed.</summary>
    public bool CanControl { get; set; }

    private bool IsTap => _manualModeTime < TapSeconds;

    /// <summary>Whether the plane is boosted: taps don't stop it then, but a finger that stays steers.</summary>
    private bool IsFlung => _planeBehaviour.Mode == PlaneMode.Turbo;

    protected override void OnWake() => _planeBehaviour = Get<PlaneBehaviour>()!;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Gestures.TouchStart, BeginTouch);
        ListenUntilDisabled(Gestures.TouchDown, Steer);
        ListenUntilDisabled(Gestures.TouchUp, EndTouch);
        ListenUntilDisabled(Gestures.SimpleTap, AnswerTap);
    }

    /// <summary>Forgets the finger, which may be lifted unnoticed meanwhile.</summary>
    protected override void OnDisable() => Forget();

    protected override void OnPause(bool paused)
    {
        if (!paused && _currentGesture is { } gesture)
            EndTouch(gesture);
    }

    public void SetModeAutopilot()
    {
        Forget();
        Release();
    }

    private static bool IsPlane(SceneObject? thing) => thing?.Tag == ConstantsPlanes.player;

    private void BeginTouch(Gesture gesture)
    {
        if (_currentGesture != null || !IsPlane(gesture.Picked) && gesture.Picked?.Tag != ConstantsPlanes.farRaycastPlane)
            return;
        _currentGesture = gesture;
        _manualModeTime = 0;
        _isTouchOnPlane = IsPlane(gesture.Picked);
        HeroPlanes.instance?.StartHoldCycle();
        TakeOver();
    }

    private void Steer(Gesture gesture)
    {
        // One that was down before the plane could be steered, or that waited behind another.
        BeginTouch(gesture);
        if (gesture != _currentGesture || !CanControl)
            return;
        TakeOver();
        _manualModeTime += Clock.FrameTime;
        _targetPosition = gesture.PointAt(_planeBehaviour.Transform.Position.Z);
        if (IsFlung && IsTap)
            return;
        _isTouchOnPlane = _isTouchOnPlane && IsPlane(gesture.Under);
        if (_isTouchOnPlane)
            _planeBehaviour.DirectionTarget = (MathF.CopySign(1, _planeBehaviour.Direction.X), 0);
        else
            PointNoseAt(_targetPosition);
    }

    /// <summary>
    /// A finger that rests points where it will once the camera has caught up: else the plane would overtake it and turn back, over and
    /// over. The nearer it is, the less the nose turns, for the smallest way would point anywhere.
    /// </summary>
    private void PointNoseAt(Vector2 place)
    {
        var lag = PlaneCamera.instance?.Lag ?? Vector2.Zero;
        var way = place + lag - (Vector2)_planeBehaviour.Transform.Position;
        var turn = Calc.SignedAngle(_planeBehaviour.Direction, way) * Calc.InverseLerp(Near, Far, way.Length);
        _planeBehaviour.DirectionTarget = (Vector2)(Quaternion.AboutZ(turn) * (Vector3)_planeBehaviour.Direction);
    }

    private void EndTouch(Gesture gesture)
    {
        if (gesture != _currentGesture)
            return;
        Forget();
        if (!CanControl)
            return;
        if (IsTap && !IsFlung && !IsPlane(gesture.Picked) && IsBehindPlane(_targetPosition))
            _planeBehaviour.SetMode(PlaneMode.Turn);
        else
            Release();
    }

    private void TakeOver()
    {
        if (_planeBehaviour.Mode == PlaneMode.Autopilot)
            _planeBehaviour.SetMode(PlaneMode.Manual);
    }

    private void Release()
    {
        if (_planeBehaviour.Mode == PlaneMode.Manual)
            _planeBehaviour.SetMode(PlaneMode.Autopilot);
    }

    private void Forget()
    {
        if (_currentGesture != null)
            HeroPlanes.instance?.ExitHoldCycle();
        _currentGesture = null;
        _isTouchOnPlane = false;
    }

    private bool IsBehindPlane(Vector3 place) =>
        (place.X - _planeBehaviour.Transform.Position.X) * _planeBehaviour.GetPlaneDirection() < 0;

    private static void AnswerTap(Gesture gesture) => HeroPlanes.instance?.PlayTapAnimation();
}
