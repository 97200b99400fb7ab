namespace Playhouse.Games.MagicSchool;

/// <summary>An arrow that pans the hall as long as a finger holds it, and a good way after a short tap.</summary>
public sealed class MenuScrollButton : Component
{
    internal bool _isRightDirection;
    internal float _pressedScaleMultiplier = 0.8f;

    /// <summary>Seconds of the way to its pressed size.</summary>
    internal float _duration = 1;
    internal bool _isTouchable = true;

    private const float ShortestPan = 0.5f;

    private Vector3 _initialScale;

    /// <summary>The touch that began here. Any other only passes by, with the hall or the raccoon on it.</summary>
    private Gesture? _press;
    private float _goesOnUntil;
    private MenuEvents _menuEvents = null!;
    private Tween? _scaleTweener;

    protected override void OnStart()
    {
        _initialScale = Transform.Scale;
        _menuEvents = MenuEvents.instance!;
        ListenUntilDestroyed(Gestures.TouchStart, OnTouchStart);
        ListenUntilDestroyed(Gestures.TouchDown, OnTouchDown);
        ListenUntilDestroyed(Gestures.TouchUp, OnTouchUp);
        ListenUntilDestroyed(Signals.Get<EnableScrollMenuDragSignal>(), OnPanelDragged);
        ListenUntilDestroyed(Signals.Get<ToggleMenuPannedScrollButtons>(), Toggle);
    }

    protected override void OnFrame()
    {
        if (_press == null && _isTouchable && Clock.Time < _goesOnUntil)
            Pan();
    }

    private void OnTouchStart(Gesture gesture)
    {
        _goesOnUntil = 0;
        if (!IsUnder(gesture))
            return;
        _press = gesture;
        _goesOnUntil = Clock.Time + ShortestPan;
        ScaleTo(_initialScale * _pressedScaleMultiplier);
    }

    private void OnTouchDown(Gesture gesture)
    {
        if (gesture == _press && IsUnder(gesture))
            Pan();
    }

    // Wherever the finger was lifted, and whatever is touchable now.
    private void OnTouchUp(Gesture gesture)
    {
        if (gesture == _press)
            _press = null;
        if (Transform.Scale != _initialScale)
            ScaleTo(_initialScale);
    }

    private void Pan()
    {
        _menuEvents.Scroll.Raise();
        _menuEvents.ScrollInDirection.Raise(_isRightDirection);
    }

    private bool IsUnder(Gesture gesture) => _isTouchable && gesture.Element == SceneObject;

    private void ScaleTo(Vector3 scale)
    {
        _scaleTweener?.Kill();
        _scaleTweener = Transform.ScaleTo(scale, _duration).Ease(Ease.InOutSine);
    }

    private void OnPanelDragged(bool isDragging) => Toggle(!isDragging);

    private void Toggle(bool isTouchable) => _isTouchable = isTouchable;
}
