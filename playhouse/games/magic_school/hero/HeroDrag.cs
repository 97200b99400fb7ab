namespace Playhouse.Games.MagicSchool;

/// <summary>
/// Lets one finger carry the raccoon through the hall. A wiggle only tickles it. However the finger lets go, the raccoon comes down
/// on the floor; while magic makes it fly, it does so when the magic ends.
/// </summary>
public sealed partial class HeroDrag : Component, IDrag
{
    /// <summary>Shares of the picture's width from its sides, within which a carried raccoon pans the hall.</summary>
    private const float Edge = 0.2f;
    private const float SpeedUpTime = 0.25f;
    private const float SlowDownTime = 1;

    internal readonly SceneEvent HeroDragStart = new();

    /// <summary>The raccoon feels fingers only while it is switched on.</summary>
    internal Collider _collider = null!;

    /// <summary>From the finger's grip to where the raccoon is held.</summary>
    internal Vector3 _touchOffset = (0, 1, 0);

    /// <summary>Units that the finger must go before it lifts the raccoon.</summary>
    internal float _minDragDistance = 3;

    /// <summary>How much of the way to the finger is made up for, in shares a second.</summary>
    internal float _dragSpeedCoefficient = 10;

    private MSScenesManager _scenesManager = null!;
    private MenuEvents _menuEvents = null!;
    private int _fingerIndex;
    private Vector3 _initialTouchPosition;
    private Vector3 _touchPosition;

    /// <summary>From the raccoon to the finger that grips it.</summary>
    private Vector3 _deltaPosition;
    private float _currentDragSpeed;
    private Tween? _changeDragSpeedTween;
    private HeroDragDirection _currentHeroDragDirection;
    private bool _canDrag = true;
    private bool _isTouching;
    private bool _isDragging;

    protected override void OnWake()
    {
        _rotationConstraintsTweeners = new Tween?[_rotationConstraints.Length];
        RestOnLayer();
    }

    protected override void OnStart()
    {
        _scenesManager = MSScenesManager.instance!;
        _menuEvents = MenuEvents.instance!;
        ListenUntilDestroyed(Gestures.DragStart, OnDragStart);
        ListenUntilDestroyed(Gestures.Drag, OnDrag);
        ListenUntilDestroyed(Gestures.DragEnd, OnDragEnd);
        ListenUntilDestroyed(Gestures.SimpleTap, OnSimpleTap);
        ListenUntilDestroyed(Gestures.Cancel, OnCancel);
        ListenUntilDestroyed(Signals.Get<HeroToggleDragAreaSignal>(), ToggleDragArea);
        ListenUntilDestroyed(Signals.Get<HeroToggleCanDragStateSignal>(), ToggleHeroCanDragState);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), HandleDropAfterAnimationEnd);
        ListenUntilDestroyed(Signals.Get<HeroDropAfterAnimationEndSignal>(), EnableHeroDropAfterAnimationEndState);
        ListenUntilDestroyed(Signals.Get<HeroResetDragSignal>(), ResetDrag);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationStartSignal>(), ChangeSortingLayerToDragging);
        ListenUntilDestroyed(Signals.Get<StartSceneAnimationEndSignal>(), ChangeSortingLayerToDefault);
        ListenUntilDestroyed(Signals.Get<HeroEnableMagicParticlesSignal>(), OnRaccoonFly);
        ListenUntilDestroyed(Signals.Get<HeroAnimationEndSignal>(), OnRaccoonFlyEnd);
        TryEnableDrag();
    }

    protected override void OnPause(bool paused)
    {
        if (!paused)
            HandleDragEnd();
    }

    protected override void OnQuit() => GameDataPrefs.HeroPosition = _dropPosition;

    public void OnDragStart(Gesture gesture)
    {
        if (!_canDrag || _isTouching || !IsOnHero(gesture))
            return;
        HeroDragStart.Raise();
        _fingerIndex = gesture.Finger;
        _initialTouchPosition = _touchPosition = gesture.PointAt(Transform.Position.Z);
        _deltaPosition = _touchPosition - Transform.Position;
        _isTouching = true;
        _menuEvents.HeroDragStart.Raise();
    }

    public void OnDrag(Gesture gesture)
    {
        if (!IsHeldBy(gesture))
            return;
        _touchPosition = gesture.PointAt(Transform.Position.Z);
        if (_isDragging || Vector3.Distance(_initialTouchPosition, _touchPosition) >= _minDragDistance)
            Carry(gesture);
        else
            _menuEvents.HeroDragLaughStart.Raise();
    }

    /// <summary>Does nothing, but makes the raccoon take the finger's swipe, which would pan the hall.</summary>
    void IDrag.OnDrag(PointerEvent pointer) { }

    public void OnDragEnd(Gesture gesture)
    {
        if (IsHeldBy(gesture))
            HandleDragEnd();
    }

    public void OnCancel(Gesture gesture) => OnDragEnd(gesture);

    public void OnSimpleTap(Gesture gesture)
    {
        if (IsOnHero(gesture))
            _menuEvents.HeroSimpleTap.Raise();
    }

    public void ToggleDragArea(bool newState) => _collider.Enabled = newState;

    /// <summary>Switched off while a finger holds the raccoon, it ends the drag, or the raccoon would stay in the air.</summary>
    public void ToggleHeroCanDragState(bool newState)
    {
        _canDrag = newState;
        if (!_canDrag && _isTouching)
            HandleDragEnd();
    }

    public void EnableHeroCanDragState() => ToggleHeroCanDragState(true);

    public void DisableHeroCanDragState() => ToggleHeroCanDragState(false);

    /// <summary>Lets fingers carry the raccoon, if it is in the hall.</summary>
    public void TryEnableDrag()
    {
        _collider.Enabled = _canDrag = _scenesManager.CurrentSceneName == SceneName.Menu;
        if (_canDrag && Ground.instance is { } ground)
            SaveMinMaxGroundPositions(ground.Collider.WorldBounds);
    }

    /// <summary>For another room, or for the hall anew: nothing goes on from before.</summary>
    public void ResetDrag()
    {
        _isTouching = _isDragging = _isFlying = _shouldDropAfterAnimationEnd = false;
        TryEnableDrag();
        _positionTween?.Kill();
        ResetRotationConstraints(0);
        RestOnLayer();
    }

    public void HandleDragEnd()
    {
        var wasDragging = _isDragging;
        _isTouching = _isDragging = false;
        // Not lifted, it stays on its layer: it may be arriving, or fly.
        if (wasDragging)
            LetGo();
        else
            _menuEvents.HeroDragLaughEnd.Raise();
        _menuEvents.HeroDragEnd.Raise();
    }

    public void DetectCurrentDragDirection(Gesture gesture) => _currentHeroDragDirection = gesture.Direction switch
    {
        SwipeDirection.Left or SwipeDirection.UpLeft or SwipeDirection.DownLeft => HeroDragDirection.Left,
        SwipeDirection.Right or SwipeDirection.UpRight or SwipeDirection.DownRight => HeroDragDirection.Right,
        _ => HeroDragDirection.Other,
    };

    /// <summary>At the picture's sides the hall is panned along, as far as it goes.</summary>
    public void ScrollOnEdges()
    {
        var x = MSMainCamera.instance!.camera.ToViewport(_touchPosition).X;
        if (x > Edge && x < 1 - Edge)
            return;
        var isRight = x > 0.5f;
        var hall = MenuPannedScroll.instance!;
        if (isRight ? hall.HasReachedRightBoundBorder() : hall.HasReachedLeftBoundBorder())
        {
            _currentHeroDragDirection = HeroDragDirection.Other;
            return;
        }
        _currentHeroDragDirection = isRight ? HeroDragDirection.Right : HeroDragDirection.Left;
        _menuEvents.Scroll.Raise();
        _menuEvents.ScrollInDirection.Raise(isRight);
    }

    public void UpdatePositionOnTouch()
    {
        _positionTween?.Kill();
        var target = _touchPosition - _deltaPosition + _touchOffset;
        target.Y = MathF.Min(target.Y, HighestBelow(MSMainCamera.instance!.camera.Size));
        Transform.Position = Calc.Lerp(Transform.Position, target, Clock.FrameTime * _currentDragSpeed);
    }

    public void ChangeDragSpeedByTween(float newValue, float duration)
    {
        _changeDragSpeedTween?.Kill();
        _changeDragSpeedTween = Tweens.To(this, static hero => hero._currentDragSpeed,
            static (hero, speed) => hero._currentDragSpeed = speed, newValue, duration).Ease(Ease.InOutSine);
    }

    private bool IsOnHero(Gesture gesture) => _collider.Enabled && gesture.Picked == _collider.SceneObject;

    private bool IsHeldBy(Gesture gesture) =>
        _isTouching && gesture.Finger == _fingerIndex && gesture.Picked == _collider.SceneObject;

    private void Carry(Gesture gesture)
    {
        _menuEvents.HeroDragLaughEnd.Raise();
        ChangeSortingLayerToDragging();
        if (!_isDragging)
        {
            ChangeDragSpeedByTween(_dragSpeedCoefficient, SpeedUpTime);
            ToggleRotationConstraints(true);
        }
        _isDragging = true;
        DetectCurrentDragDirection(gesture);
        ScrollOnEdges();
        UpdatePositionOnTouch();
        UpdateHeroOrderAndScale();
        UpdateRotation(_updateRotationSpeed);
    }

    private void LetGo()
    {
        ChangeDragSpeedByTween(0, SlowDownTime);
        if (_shouldDropAfterAnimationEnd)
            StayInAir();
        else
            HandleDrop();
        if (!_isFlying)
            return;
        ResetRotationConstraints(_resetDurationOnFlying);
        ChangeSortingLayerToDragging();
    }
}
