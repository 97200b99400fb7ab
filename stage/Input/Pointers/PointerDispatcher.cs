namespace Stage;

/// <summary>Finds the topmost thing under each pointer and tells its handlers.</summary>
internal sealed class PointerDispatcher
{
    private const float UsualTapSlip = 50;

    /// <summary>Seconds after which a press that has become a drag is no tap any more, however near its end is.</summary>
    private const float LongestSlippedTap = 0.5f;

    private readonly Host _host;
    private readonly Dictionary<int, PointerTracker> _pointerTrackers = [];
    private readonly RecentPresses _recentPresses = new();
    private readonly RecentPresses _recentBackPresses = new();
    private readonly List<PointerHit> _hits = [];
    private readonly Comparison<PointerHit> _topmostFirst;
    private double _seenTime;
    private PointerTracker? _hover;

    public PointerDispatcher(Host host)
    {
        _host = host;
        _topmostFirst = (a, b) => CompareDrawing(b, a);
        Pickers = [new ColliderPicker(host), new UiPicker(host)];
    }

    /// <summary>Asked in turn for what lies under a pointer.</summary>
    public List<IPicker> Pickers { get; }

    public TouchList Touches { get; } = new();

    /// <inheritdoc cref="Pointers.Enabled"/>
    public bool Enabled { get; set; } = true;

    /// <inheritdoc cref="Touches.BackSeriesBegan"/>
    public float BackSeriesBegan { get; private set; }

    /// <summary>Way in pixels that makes a press a drag. Small fingers wobble.</summary>
    public float DragThreshold { get; set; } = 20;

    /// <summary>Way in pixels by which a short press may slip and still be a tap, though it has become a drag.</summary>
    public float TapSlip { get; set; } = UsualTapSlip;

    /// <summary>What a finger has tapped last in this scene.</summary>
    public SceneObject? LastClicked { get; set; }

    /// <summary>What the first finger drags, until it comes down again.</summary>
    public SceneObject? Dragged { get; set; }

    /// <summary>
    /// Where a finger has become a drag. Things are gripped by that, as a slow computer sees the finger only when it is much farther.
    /// </summary>
    public Vector2 DragStart(Vector2 press, Vector2 now) => press + Calc.ClampLength(now - press, DragThreshold);

    /// <summary>Whether a press that has become a drag is a tap all the same: it was short, and never went far.</summary>
    /// <param name="reach">The farthest that the finger was from where it came down, in pixels.</param>
    public bool IsSlippedTap(float reach, float seconds) => reach <= TapSlip && seconds <= LongestSlippedTap;

    /// <summary>The next scene hears all fingers again, and takes them as they mostly are taken.</summary>
    public void Reset()
    {
        Enabled = Touches.MultiTouch = true;
        TapSlip = UsualTapSlip;
        LastClicked = Dragged = null;
    }

    /// <summary>From the window or a script; answered in the next frame's pointer phase.</summary>
    public void Enqueue(PointerInput input) => Touches.Enqueue(input);

    public void Dispatch()
    {
        if (!_host.Scenes.AreHidden)
            _seenTime += _host.Clock.UnscaledFrameTime;
        if (Touches.BackWentDown)
            BackSeriesBegan = _recentBackPresses.Add(default, _seenTime, Clock.UnscaledTime);
        for (var i = 0; i < Touches.All.Length; i++)
            Follow(Touches.All[i]);
        Hover();
    }

    /// <summary>Ends all held touches: focus is lost or the window minimized.</summary>
    public void CancelAll()
    {
        Touches.CancelAll();
        foreach (var touch in Touches.All)
            Follow(touch);
    }

    /// <summary>Everything that pickers find at a point of the picture, the topmost first.</summary>
    public void FindAll(Vector2 screen, List<PointerHit> hits)
    {
        Pick(screen, hits);
        hits.Sort(_topmostFirst);
    }

    /// <summary>The thing that gets what happens at a point.</summary>
    public PointerHit? FindTop(Vector2 screen)
    {
        Pick(screen, _hits);
        return Topmost();
    }

    /// <summary>The thing on which something is dropped: below it, and below what other fingers hold over the same place.</summary>
    public PointerHit? FindBelow(SceneObject? dropped, Vector2 screen)
    {
        Pick(screen, _hits);
        _hits.RemoveAll(hit => IsPartOf(dropped, hit.Object) || IsHeldByOthers(hit.Object));
        return Topmost();
    }

    /// <summary>The nearest object, going up, with a handler that is switched on.</summary>
    public static SceneObject? FindHandler<THandler>(SceneObject? from) where THandler : class
    {
        for (var at = from.Alive(); at != null; at = at.Parent)
            if (at.ActiveInTree)
                foreach (var component in at.ComponentList)
                    if (component is THandler && component.Enabled)
                        return at;
        return null;
    }

    public void Tell<THandler>(SceneObject? whom, PointerEvent pointer, Action<THandler, PointerEvent> call) where THandler : class
    {
        pointer.Used = false;
        Handlers.Tell(_host, whom, pointer, call, Search.Active);
    }

    private void Pick(Vector2 screen, List<PointerHit> hits)
    {
        hits.Clear();
        foreach (var picker in Pickers)
            picker.Pick(screen, hits);
    }

    private PointerHit? Topmost()
    {
        PointerHit? top = null;
        foreach (var hit in _hits)
            if (hit.Blocks && (top is not { } other || CompareDrawing(hit, other) > 0))
                top = hit;
        // Until the next finger comes, they would keep a scene that has gone.
        _hits.Clear();
        return top;
    }

    private static bool IsPartOf(SceneObject? thing, SceneObject? part) => thing?.Transform.IsSelfOrAncestorOf(part?.Transform) == true;

    private bool IsHeldByOthers(SceneObject thing)
    {
        foreach (var pointerTracker in _pointerTrackers.Values)
            // A list that another finger scrolls still takes things.
            if (pointerTracker.Event.Dragging && IsPartOf(pointerTracker.Event.DragTarget, thing)
                && !IsPartOf(pointerTracker.Event.DragTarget, FindHandler<IPointerReleasedOver>(thing)))
                return true;
        return false;
    }

    private void Follow(Touch touch)
    {
        if (touch is { Phase: TouchPhase.Began, Finger: 0 })
            Dragged = null;
        var seriesBegan = touch.Phase == TouchPhase.Began ? _recentPresses.Add(touch.Position, _seenTime, Clock.UnscaledTime) : 0;
        if (touch.Phase == TouchPhase.Began && Enabled)
            _pointerTrackers[touch.Finger] = TakePress(touch);
        if (!_pointerTrackers.TryGetValue(touch.Finger, out var pointerTracker))
            return;
        if (touch.HasEnded)
            _pointerTrackers.Remove(touch.Finger);
        // Asked once for each finger, so that a handler that switches off still hears the rest of its own release.
        if (!Enabled)
        {
            if (touch.HasEnded)
                pointerTracker.Cancel();
            return;
        }

        if (touch.Phase == TouchPhase.Began)
        {
            pointerTracker.Begin(touch, seriesBegan);
            return;
        }
        pointerTracker.Move(touch.Position);
        pointerTracker.Drag();
        if (!touch.HasEnded)
        {
            pointerTracker.Hold();
            return;
        }
        if (touch.Phase == TouchPhase.Ended)
            pointerTracker.End();
        else
            pointerTracker.Cancel();
        if (touch.IsMouse)
            _hover = pointerTracker.ToHover();
        else
            pointerTracker.Leave();
    }

    /// <summary>The mouse is over something already when it is pressed.</summary>
    private PointerTracker TakePress(in Touch touch)
    {
        if (!touch.IsMouse || _hover == null)
            return new PointerTracker(this);
        var pointerTracker = _hover;
        _hover = null;
        return pointerTracker;
    }

    private void Hover()
    {
        if (!Enabled || Touches.Hovering is not { } position)
            return;
        _hover ??= new PointerTracker(this);
        _hover.Move(position);
        if (Touches.Wheel != Vector2.Zero && _pointerTrackers.Count == 0)
            _hover.Turn(Touches.Wheel);
    }

    /// <summary>
    /// Positive when the first lies over the second: what no camera sees lies over everything, then cameras count by depth, then what the
    /// pickers say.
    /// </summary>
    private int CompareDrawing(in PointerHit a, in PointerHit b)
    {
        if (a.Camera != b.Camera)
        {
            var byCamera = (a.Camera?.Depth ?? float.PositiveInfinity).CompareTo(b.Camera?.Depth ?? float.PositiveInfinity);
            if (byCamera != 0)
                return byCamera;
        }
        if (a.Order != b.Order)
            return a.Order.CompareTo(b.Order);
        var byDrawing = _host.Painter.CompareDrawing(a.Object, b.Object);
        return byDrawing != 0 ? byDrawing : b.Distance.CompareTo(a.Distance);
    }
}
