namespace Stage;

/// <summary>Follows one finger, or the mouse, from frame to frame, and tells the handlers of what it does.</summary>
internal sealed class PointerTracker(PointerDispatcher dispatcher)
{
    private SceneObject? _entered;
    private SceneObject? _toLeave;
    private SceneObject? _toRelease;
    private SceneObject? _toClick;
    private SceneObject? _toHold;

    public PointerEvent Event { get; } = new();

    /// <summary>
    /// It has pressed something in a view, and scrolled that by less than anybody means to, however long it took. Whatever else can be
    /// dragged may have its place as near.
    /// </summary>
    private bool HasOnlyTrembled => _toClick != null && Find<IPointerWheel>(Event.DragTarget) == Event.DragTarget
        && dispatcher.IsSlippedTap(Event.Reach, seconds: 0);

    public void Begin(in Touch touch, float seriesBegan)
    {
        Event.Begin();
        // The mouse has another one with each press, if fingers are down.
        Event.Finger = touch.Finger;
        Event.SeriesBegan = seriesBegan;
        Event.Position = touch.Position;
        var hit = Look();
        Event.PressPosition = touch.Position;
        Event.PressCamera = hit?.Camera;

        // Settled before the first call, so that handlers can choose another drag target, or none.
        var pressed = Find<IPointerDown>(Event.Hit);
        _toRelease = Find<IPointerUp>(Event.Hit);
        _toClick = Find<IPointerClick>(Event.Hit);
        _toHold = Find<IPointerHold>(Event.Hit);
        Event.Pressed = pressed ?? _toClick;
        var filter = Find<IClickFilter>(_toClick)?.Get<IClickFilter>();
        if (filter?.AllowsClick(Event) == false)
            _toClick = null;
        Event.DragTarget = Find<IDrag>(Event.Hit);
        Tell<IPointerDown>(pressed, static (handler, pointer) => handler.OnPointerDown(pointer));
        Tell<IBeforeDrag>(Event.DragTarget, static (handler, pointer) => handler.OnBeforeDrag(pointer));
    }

    /// <summary>Down or not: looks anew at what lies under it, as that may move too.</summary>
    public void Move(Vector2 position)
    {
        Event.Delta = position - Event.Position;
        Event.Position = position;
        Event.Reach = MathF.Max(Event.Reach, Vector2.Distance(Event.PressPosition, position));
        Look();
    }

    public void Hold()
    {
        if (_toHold != null && Find<IPointerHold>(Event.Hit) == _toHold)
            Tell<IPointerHold>(_toHold, static (handler, pointer) => handler.OnPointerHold(pointer));
    }

    public void Drag()
    {
        if (Event.Delta == Vector2.Zero)
            return;
        if (!Event.Dragging)
        {
            if (Event.DragTarget.Alive() == null || Vector2.Distance(Event.PressPosition, Event.Position) < dispatcher.DragThreshold)
                return;
            Event.Dragging = true;
            var position = Event.Position;
            Event.Position = dispatcher.DragStart(Event.PressPosition, position);
            Tell<IBeginDrag>(Event.DragTarget, static (handler, pointer) => handler.OnBeginDrag(pointer));
            Event.Position = position;
        }
        Tell<IDrag>(Event.DragTarget, static (handler, pointer) => handler.OnDrag(pointer));
        if (Event.Finger == 0)
            dispatcher.Dragged = Event.DragTarget.Alive();
    }

    public void End()
    {
        var isOverPressed = _toClick != null && Find<IPointerClick>(Event.Hit) == _toClick;
        // Code that has ended the drag has made something of it.
        Event.IsTap = Event is { Dragging: true, DragTarget: not null } && (_toClick == null || isOverPressed)
            && (Event.IsShort || HasOnlyTrembled);
        var place = Event is { Dragging: true, IsTap: false } ? dispatcher.FindBelow(Event.DragTarget, Event.Position)?.Object : Event.Hit;
        Tell<IPointerReleasedOver>(Find<IPointerReleasedOver>(place), static (handler, pointer) => handler.OnPointerReleasedOver(pointer));
        Release();
        if (isOverPressed && (!Event.Dragging || Event.IsTap))
        {
            dispatcher.LastClicked = _toClick;
            Tell<IPointerClick>(_toClick, static (handler, pointer) => handler.OnPointerClick(pointer));
        }
        Event.End();
    }

    public void Cancel()
    {
        Event.IsCancelled = true;
        Release();
        Event.End();
    }

    public void Turn(Vector2 wheel)
    {
        Event.Wheel = wheel;
        Tell<IPointerWheel>(Find<IPointerWheel>(Event.Hit), static (handler, pointer) => handler.OnPointerWheel(pointer));
        Event.Wheel = Vector2.Zero;
    }

    /// <summary>The finger is gone from the screen.</summary>
    public void Leave() => Enter(null);

    /// <summary>The mouse goes on without a button.</summary>
    public PointerTracker ToHover()
    {
        var hover = new PointerTracker(dispatcher) { _entered = _entered, _toLeave = _toLeave };
        hover.Event.Position = Event.Position;
        return hover;
    }

    private void Release()
    {
        if (Event.Dragging)
            Tell<IEndDrag>(Event.DragTarget, static (handler, pointer) => handler.OnEndDrag(pointer));
        Tell<IPointerUp>(_toRelease, static (handler, pointer) => handler.OnPointerUp(pointer));
    }

    private PointerHit? Look()
    {
        var hit = dispatcher.FindTop(Event.Position);
        Event.Hit = hit?.Object;
        Event.WorldPoint = hit?.WorldPoint ?? Vector3.Zero;
        Enter(Event.Hit);
        return hit;
    }

    private void Enter(SceneObject? hit)
    {
        var (left, toLeave) = (_toLeave, Find<IPointerExit>(hit));
        _toLeave = toLeave;
        if (left != toLeave)
            Tell<IPointerExit>(left, static (handler, pointer) => handler.OnPointerExit(pointer));

        var (before, entered) = (_entered, Find<IPointerEnter>(hit));
        _entered = entered;
        if (before != entered)
            Tell<IPointerEnter>(entered, static (handler, pointer) => handler.OnPointerEnter(pointer));
    }

    private static SceneObject? Find<THandler>(SceneObject? from) where THandler : class => PointerDispatcher.FindHandler<THandler>(from);

    private void Tell<THandler>(SceneObject? whom, Action<THandler, PointerEvent> call) where THandler : class =>
        dispatcher.Tell(whom, Event, call);
}
