namespace Playhouse.Gameplay;

/// <summary>
/// Lets a <see cref="UiScrollBase"/> rest with an item at its pivot. A flick goes one item on; anything slower or wilder glides until it
/// is slow, and takes the item that is there.
/// </summary>
public class UiSnapScroll : Component, IPointerWheel
{
    internal Ease _typeEase = Ease.InOutSine;
    internal float _minThresholdVelocity = 1000;
    internal float _maxThresholdVelocity = 5000;
    internal float _tweenDuration = 0.4f;
    internal bool _autoCorrectOnInit;

    private const float AutoCorrectDelay = 0.2f;

    private UiScrollBase? _uiScrollBase;
    private Coroutine? _onEndDrag;
    private Tween? _tweenContent;
    private float _snapSpeed;
    private float _snapGoal;
    private WheelNotches _notches;

    /// <summary>Along the axis, in pixels a second, whether a finger, inertia or a snap moves it.</summary>
    protected float Speed => _tweenContent is { IsRunning: true } ? _snapSpeed : OnAxis(Row.ScrollRect.Velocity);

    protected UiScrollBase Row => _uiScrollBase!;

    private float WayToCurrent => -Row.PositionOf(Row.Items[Row.CurrentId]);

    protected override void OnDisable()
    {
        // The wait ends with its object, a tween doesn't: a hidden row is in place when it comes back.
        if (_onEndDrag != null)
            GoPage(Row.CurrentId);
    }

    /// <summary>A notch is an item, counted from the one that it is on its way to.</summary>
    public void OnPointerWheel(PointerEvent pointer)
    {
        var notches = _notches.Add(pointer.WheelForward);
        if (notches == 0 || _uiScrollBase is not { Items.Count: > 0, Offset: > 0 })
            return;
        StopWaiting();
        Row.Configure();
        var wayLeft = _tweenContent is { IsRunning: true } ? _snapGoal - OnAxis(Row.ScrollRect.Content!.AnchoredPosition) : 0;
        var ahead = (int)MathF.Round((WayToCurrent - wayLeft) / (Row.Direction * Row.Offset));
        var forward = Row.ScrollType == ScrollType.Horizontal ? Row.Direction : -Row.Direction;
        Move(WayBy(ahead + notches * forward));
    }

    /// <summary>Called by <see cref="UiScrollBase.Init"/>.</summary>
    public void InitScroll()
    {
        if (_uiScrollBase == null)
        {
            _uiScrollBase = Get<UiScrollBase>()!;
            _uiScrollBase.BeginDrag += OnBeginDrag;
            _uiScrollBase.EndDrag += OnEndDrag;
            _uiScrollBase.ScrollRect.WheelStep = 0;
        }
        if (_autoCorrectOnInit)
            Tweens.Call(AutoCorrectDelay, () => GoPage(0)).InRealTime().BoundTo(this);
    }

    /// <summary>Brings an item to the pivot, as far as the view's edges allow. A finger that drags the row keeps it.</summary>
    public void GoPage(int to)
    {
        StopWaiting();
        if (_uiScrollBase is not { Items.Count: > 0, IsDragged: false })
            return;
        Row.ScrollRect.Content!.RebuildLayout();
        var step = to - Row.CurrentId;
        Move(Math.Abs(step) == 1 ? WayBy(step) : WayTo(to));
    }

    protected virtual void OnBeginDrag(PointerEvent pointer)
    {
        _tweenContent?.Kill();
        StopWaiting();
    }

    protected virtual void OnEndDrag(PointerEvent pointer)
    {
        var speed = MathF.Abs(Speed);
        if (speed > _minThresholdVelocity && speed < _maxThresholdVelocity)
            GoPage(Row.CurrentId - MathF.Sign(Speed) * Row.Direction);
        else
            StartWaiting();
    }

    /// <summary>Lets it glide, and goes to the current item when it is slow.</summary>
    protected void StartWaiting()
    {
        StopWaiting();
        if (SceneObject.ActiveInTree)
            _onEndDrag = StartCoroutine(WaitUntilSlow());
        else
            GoPage(Row.CurrentId);
    }

    protected void StopWaiting()
    {
        _onEndDrag?.Stop();
        _onEndDrag = null;
    }

    private IEnumerator<Wait> WaitUntilSlow()
    {
        float speed;
        do
        {
            speed = MathF.Abs(Speed);
            yield return Wait.EndOfFrame;
        }
        while (speed > _minThresholdVelocity);
        GoPage(Row.CurrentId);
    }

    private void Move(float wanted)
    {
        var view = Row.ScrollRect;
        var from = view.Content!.AnchoredPosition;
        var way = OnAxis(view.WithinEdges(from + Along(wanted)) - from);
        _snapGoal = OnAxis(from) + way;
        _snapSpeed = Speed;
        var curve = new SnapCurve(way, _snapSpeed, _tweenDuration, _typeEase);
        view.StopMovement();
        _tweenContent?.Kill();
        // In real time, like the view's own movements.
        _tweenContent = Tweens.Between(0, 1, _tweenDuration, share => Lead(from + Along(curve.At(share)))).Ease(Ease.Linear).InRealTime()
            .BoundTo(this);
    }

    private float WayTo(int to) => -Row.PositionOf(Row.Items[Row.GetId(to)]);

    /// <summary>In an endless row the item so many steps on may still stand on the other side.</summary>
    private float WayBy(int steps)
    {
        var way = WayTo(Row.CurrentId + steps);
        var straight = WayToCurrent - steps * Row.Direction * Row.Offset;
        return way - Row.RoundsIn(way - straight);
    }

    private void Lead(Vector2 position)
    {
        _snapSpeed = OnAxis(position - Row.ScrollRect.Content!.AnchoredPosition) / Clock.UnscaledFrameTime;
        Row.ScrollRect.MoveContentTo(position);
    }

    private float OnAxis(Vector2 vector) => PositionsAxis.GetAxisProp(ref vector, Row.ScrollType);

    private Vector2 Along(float way) => Row.ScrollType == ScrollType.Horizontal ? (way, 0) : (0, way);
}
