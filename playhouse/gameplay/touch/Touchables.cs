namespace Playhouse.Gameplay;

/// <summary>Makes things of the world answer fingers. Without a collider they feel all of their picture, 120 px at least.</summary>
public static class Touchables
{
    /// <summary>Calls the action as soon as a finger lands on it, with the point of the world.</summary>
    public static SceneObject OnTap(this SceneObject thing, Action<Vector2> tapped, IFilterBehaviour? filter = null)
    {
        var gate = thing.Add(new PointerDown { _filter = filter, _valueTransferer = thing.AddTouch() });
        gate._pointingDown.Add(tapped);
        thing.Add(new PointerDownProxy())._pointerDown.Add(gate.PointingDown);
        return thing;
    }

    /// <summary>
    /// Calls the action when a finger is lifted that made no drag, with the point of the world: for what can be dragged too, or lies
    /// on something that can.
    /// </summary>
    public static SceneObject OnClick(this SceneObject thing, Action<Vector2> clicked, IFilterBehaviour? filter = null)
    {
        var gate = thing.Add(new PointerClick { _filter = filter, _valueTransferer = thing.AddTouch() });
        gate._onClickedOnPosition.Add(clicked);
        thing.Add(new PointerClickProxy())._onPointerClick.Add(gate.ClickedOnPosition);
        return thing;
    }

    /// <summary>Calls the action with each point of the world to which a finger is drawn that came down on it, also beside it.</summary>
    public static SceneObject OnDrag(this SceneObject thing, Action<Vector2> dragged)
    {
        thing.AddTouchArea();
        thing.OnDrag(static _ => { }, dragged);
        return thing;
    }

    /// <summary>Answers a quick swipe that begins on it. A tap counts as one down.</summary>
    /// <param name="seconds">From touching to lifting, at most.</param>
    public static SceneObject OnSwipe(this SceneObject thing, Action<MoveDirection> swiped, float seconds = 0.5f)
    {
        thing.AddTouchArea();
        var filter = thing.Add(new SwipeFilterByDuration { _swipeData = new SwipeFilterData { _maxSwipeDuration = seconds } });
        var detector = thing.Add(new SwipeDetector { _filter = filter });
        var definer = thing.Add(new SwipeDirectionDefiner());
        definer._swipeDirectionDefined.Add(swiped);
        detector._swiped.Add(definer.DefineSwipeDirection);
        thing.Add(new PointerDownProxy())._pointerDown.Add(detector.BeginSwipe);
        thing.Add(new PointerUpProxy())._pointerUp.Add(detector.EndSwipe);
        // A swipe isn't to drag what the thing lies on.
        thing.Add<DragProxy>();
        return thing;
    }

    /// <summary>Lets a finger carry it, and brings it home again.</summary>
    public static Draggable Draggable(this SceneObject thing, IFilterBehaviour? filter = null)
    {
        var bothWays = new ScrollableData { _isHorizontal = true, _isVertical = true, _dragMultiplier = -1 };
        var draggable = new Draggable
        {
            _grip = thing.Add(new ScrollableObject { _scrollableData = bothWays }),
            _toFinger = thing.Add(new SmoothDisplacement { _speed = 0.06f }),
            _toHome = thing.Add(new SmoothDisplacement { _speed = 0.5f }),
            _sorting = thing.Add(new TopmostSorting()),
        };
        draggable._grip._onScroll.Add(draggable._toFinger.SetPosition);
        thing.AddTouchArea();
        draggable._drag = thing.OnDrag(draggable.PickUp, draggable.DragTo, filter);
        // At once: the click of a finger that only slipped finds the thing free.
        thing.Add(new EndDragProxy())._dragEnded.Add(_ => draggable.Release());
        return thing.Add(draggable);
    }

    /// <summary>
    /// A finger that drags a background larger than the picture, or anything on it, leads the camera across it, and so does the
    /// mouse wheel. Fingers need a collider to feel.
    /// </summary>
    /// <param name="size">Of the background, around its position.</param>
    public static ScrolledCamera Scrollable(this SceneObject background, Camera camera, Vector2 size)
    {
        var lens = camera.SceneObject;
        var bothWays = new ScrollableData { _isHorizontal = true, _isVertical = true, _dragMultiplier = 1 };
        var scrolled = new ScrolledCamera
        {
            _background = background.Add(new ScreenPositionClamper { _boundSize = new Bounds(Vector3.Zero, size) }),
            _grip = lens.Add(new ScrollableObject { _scrollableData = bothWays }),
            _glide = lens.Add(new ScrollDirectionMovement { _scrollableData = bothWays, _moveMultiplier = 20 }),
        };
        scrolled._glide._valueGetter = scrolled;
        scrolled._grip._onScroll.Add(scrolled.GoTo);
        background.OnDrag(scrolled.TakeHold, scrolled.Scroll);
        background.Add(new PointerWheelProxy())._wheelTurned.Add(scrolled.Turn);
        return lens.Add(scrolled);
    }

    private static Drag OnDrag(this SceneObject thing, Action<Vector2> begun, Action<Vector2> dragged, IFilterBehaviour? filter = null)
    {
        var toWorld = thing.AddPointOfWorld();
        var begin = thing.Add(new BeginDrag { _filter = filter, _valueTransferer = toWorld });
        var drag = thing.Add(new Drag { _valueTransferer = toWorld });
        begin._dragBegin.Add(begun);
        drag._dragging.Add(dragged);
        thing.Add(new BeginDragProxy())._dragBegin.Add(begin.Begin);
        thing.Add(new DragProxy())._dragging.Add(drag.Dragging);
        return drag;
    }

    private static void AddTouchArea(this SceneObject thing)
    {
        if (thing.Get<TouchArea>() == null)
            thing.Add<TouchArea>();
    }

    private static ScreenToWorldPointTransferer AddTouch(this SceneObject thing)
    {
        thing.AddTouchArea();
        return thing.AddPointOfWorld();
    }

    private static ScreenToWorldPointTransferer AddPointOfWorld(this SceneObject thing) =>
        thing.Get<ScreenToWorldPointTransferer>() ?? thing.Add<ScreenToWorldPointTransferer>();
}
