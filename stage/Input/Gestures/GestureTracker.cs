namespace Stage;

/// <summary>Follows each touch and makes gestures of them.</summary>
internal sealed class GestureTracker(PointerDispatcher pointers)
{
    /// <summary>Seconds. A finger that rests longer was no tap.</summary>
    private const float LongestTap = 1;

    private readonly List<Gesture> _gestures = [];
    private readonly List<PointerHit> _hits = [];
    private bool _takesUpHeld;

    public SceneEvent<Gesture> TouchStart { get; } = new();
    public SceneEvent<Gesture> TouchDown { get; } = new();
    public SceneEvent<Gesture> TouchUp { get; } = new();
    public SceneEvent<Gesture> DragStart { get; } = new();
    public SceneEvent<Gesture> Drag { get; } = new();
    public SceneEvent<Gesture> DragEnd { get; } = new();
    public SceneEvent<Gesture> SimpleTap { get; } = new();
    public SceneEvent<Gesture> Cancel { get; } = new();

    public bool Enabled { get; set; } = true;
    public bool UiBlocksGestures { get; set; } = true;
    public int Layers { get; set; } = ObjectLayers.Everything;

    public void Advance()
    {
        while (!Enabled && _gestures is [.., var last])
            Break(last);
        for (var i = 0; i < pointers.Touches.All.Length; i++)
            Follow(pointers.Touches.All[i]);
        _takesUpHeld = false;
    }

    public void ResumeHeldTouches() => _takesUpHeld = true;

    /// <summary>A new scene begins with everything switched on, and with nothing of the old one remembered.</summary>
    public void Reset()
    {
        Enabled = UiBlocksGestures = true;
        _hits.Clear();
    }

    /// <summary>The topmost collider at a point of the picture, unless an interface element covers it.</summary>
    public PointerHit? Pick(Vector2 screen)
    {
        pointers.FindAll(screen, _hits);
        foreach (var hit in _hits)
        {
            if (hit.Collider == null && UiBlocksGestures)
                return null;
            if (hit.Collider != null && hit.Object.IsOnAny(Layers))
                return hit;
        }
        return null;
    }

    public SceneObject? ElementAt(Vector2 screen) =>
        UiBlocksGestures && pointers.FindTop(screen) is { Collider: null } hit ? hit.Object : null;

    private void Follow(in Touch touch)
    {
        if (touch.Phase == TouchPhase.Began)
        {
            if (Enabled)
                Begin(touch);
            return;
        }
        if (Find(touch.Finger) is not { } gesture)
        {
            if (_takesUpHeld && Enabled && !touch.HasEnded)
                Begin(touch);
            return;
        }
        gesture.Move(touch.Position);
        if (touch.Phase == TouchPhase.Cancelled)
            Break(gesture);
        else if (touch.Phase == TouchPhase.Ended)
            End(gesture);
        else
            Hold(gesture);
    }

    private Gesture? Find(int finger)
    {
        foreach (var gesture in _gestures)
            if (gesture.Finger == finger)
                return gesture;
        return null;
    }

    private void Begin(in Touch touch)
    {
        var gesture = new Gesture(this, touch);
        _gestures.Add(gesture);
        TouchStart.Raise(gesture);
        TouchDown.Raise(gesture);
    }

    private void Hold(Gesture gesture)
    {
        TouchDown.Raise(gesture);
        FollowDrag(gesture);
    }

    private void FollowDrag(Gesture gesture)
    {
        if (!gesture.IsDragging)
        {
            if (Vector2.Distance(gesture.StartPosition, gesture.Position) < pointers.DragThreshold)
                return;
            gesture.IsDragging = true;
            var position = gesture.Position;
            gesture.Position = pointers.DragStart(gesture.StartPosition, position);
            DragStart.Raise(gesture);
            gesture.Position = position;
        }
        Drag.Raise(gesture);
    }

    private void End(Gesture gesture)
    {
        _gestures.Remove(gesture);
        // On a slow computer much of its way, and all of a flick's, may lie in the frame in which the finger is lifted.
        if (gesture.Direction != SwipeDirection.None)
            FollowDrag(gesture);
        // On what scrolls, a finger that only trembled taps however long it took.
        var seconds = gesture.Picked.Alive()?.Get<IPointerWheel>() == null ? gesture.Seconds : 0;
        gesture.IsTap = gesture.IsDragging ? pointers.IsSlippedTap(gesture.Reach, seconds) : seconds <= LongestTap;
        if (gesture.IsDragging)
            DragEnd.Raise(gesture);
        TouchUp.Raise(gesture);
        if (gesture.IsTap)
            SimpleTap.Raise(gesture);
    }

    private void Break(Gesture gesture)
    {
        _gestures.Remove(gesture);
        Cancel.Raise(gesture);
        TouchUp.Raise(gesture);
    }
}
