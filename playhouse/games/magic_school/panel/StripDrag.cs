namespace Playhouse.Games.MagicSchool;

/// <summary>Scrolls the strip of elements with a finger or the mouse wheel. A finger that goes up takes an element out instead.</summary>
internal sealed class StripDrag : Component, IPointerWheel
{
    /// <summary>Seconds.</summary>
    private const float QuickTouch = 0.5f;

    /// <summary>Seconds for which a thrown strip slides: so it sets out as fast as the finger was.</summary>
    private const float ThrowSeconds = 0.9f;
    private const float WheelSeconds = 0.3f;

    /// <summary>Pixels that a finger goes up to take an element out.</summary>
    internal float _distanceLimitToSelectElement = 50;

    private readonly StripInertia _inertia = new();

    /// <summary>From each element to the finger.</summary>
    private readonly List<float> _deltaPositionsList = [];
    private ScrollMenuDragManager _strip = null!;
    private Collider _area = null!;
    private Gesture? _drag;
    private WheelNotches _wheel;

    protected override void OnWake()
    {
        _strip = Get<ScrollMenuDragManager>()!;
        _area = Get<Collider>()!;
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Gestures.TouchStart, OnTouchStart);
        ListenUntilDisabled(Gestures.SimpleTap, _strip.SelectNearestItemOnTap);
        ListenUntilDisabled(Gestures.DragStart, OnDragStart);
        ListenUntilDisabled(Gestures.Drag, OnDrag);
        ListenUntilDisabled(Gestures.DragEnd, EndDrag);
        ListenUntilDisabled(Gestures.Cancel, OnCancel);
    }

    protected override void OnDisable() => LetGo();

    public void OnPointerWheel(PointerEvent pointer)
    {
        if (_strip.canDrag && _wheel.Add(pointer.WheelForward) is not 0 and var notches)
            Slide(-notches * Get<ScrollCentering>()!._xdifference, WheelSeconds);
    }

    /// <summary>Holds a strip that still slides, so that a tap gets what it is meant for.</summary>
    private void OnTouchStart(Gesture gesture)
    {
        if (gesture.Picked != SceneObject || !_strip.canDrag)
            return;
        foreach (var element in _strip.scrollElements)
            Tweens.Kill(element.Transform);
    }

    private void OnDragStart(Gesture gesture)
    {
        if (gesture.Picked != SceneObject || !_strip.canDrag)
            return;
        _drag = gesture;
        _inertia.Begin(gesture.StartPosition.X);
        _deltaPositionsList.Clear();
        foreach (var element in _strip.scrollElements)
            _deltaPositionsList.Add(XOf(gesture) - element.Transform.LocalPosition.X);
        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(true);
    }

    private void OnDrag(Gesture gesture)
    {
        if (gesture != _drag || !_strip.canDrag)
            return;
        if (!IsPull(gesture))
            UpdatePosition(gesture);
        else if (_strip.SelectNearestItem(gesture))
            _drag = null;
    }

    private void EndDrag(Gesture gesture)
    {
        // A finger that only slipped throws nothing: the tap takes an element.
        if (gesture == _drag && gesture.IsTap)
            LetGo();
        else
            OnCancel(gesture);
    }

    private void OnCancel(Gesture gesture)
    {
        if (gesture != _drag)
            return;
        LetGo();
        Slide(_inertia.Way, ThrowSeconds);
    }

    private void LetGo()
    {
        if (_drag == null)
            return;
        _drag = null;
        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(false);
    }

    private void UpdatePosition(Gesture gesture)
    {
        _inertia.Follow(gesture.Position.X, Clock.UnscaledFrameTime);
        var finger = XOf(gesture);
        for (var i = 0; i < _deltaPositionsList.Count; i++)
        {
            var element = _strip.scrollElements[i];
            element.Transform.LocalPosition = element.Transform.LocalPosition.WithX(finger - _deltaPositionsList[i]);
            _strip.CheckBorders(element);
        }
    }

    private void Slide(float way, float seconds)
    {
        if (way == 0)
            return;
        foreach (var element in _strip.scrollElements)
            element.DoExtraMove(way, seconds);
    }

    /// <summary>
    /// A finger that goes straight up means an element. So does one that leaves the strip on its way to a raccoon who stands aside; a
    /// child's level swipe is never quite level. A quick finger may go to the left as far as it likes.
    /// </summary>
    private bool IsPull(Gesture gesture)
    {
        var way = gesture.Position - gesture.StartPosition;
        var aside = gesture.Seconds < QuickTouch ? way.X : MathF.Abs(way.X);
        return way.Y > _distanceLimitToSelectElement
            && (aside < _distanceLimitToSelectElement || (HasLeftStrip(gesture) && way.Y > MathF.Abs(way.X) / 3));
    }

    private bool HasLeftStrip(Gesture gesture) => !_area.Contains(gesture.PointAt());

    private float XOf(Gesture gesture) => Transform.ToLocal(gesture.PointAt()).X;
}
