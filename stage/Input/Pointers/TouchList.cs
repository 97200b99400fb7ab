using System.Runtime.InteropServices;

namespace Stage;

/// <summary>
/// Turns the window's input into the touches of this frame. A touch takes at most one step of its life each frame, so that code which only
/// looks once a frame misses no quick tap: what comes too early waits.
/// </summary>
internal sealed class TouchList
{
    /// <summary>Pixels from the border of the picture. Whoever holds a tablet has a thumb there.</summary>
    private const float Edge = 80;

    /// <summary>Pixels. No thumb lies quite still, and it may slip as it comes down.</summary>
    private const float ThumbReach = 60;

    /// <summary>Seconds for which a finger has to lie there to be such a thumb.</summary>
    private const float ThumbSeconds = 2;

    /// <summary>Seconds, and pixels by which it may slip.</summary>
    private const float LongestTap = 1;
    private const float TapReach = 50;

    private readonly List<PointerInput> _waiting = [];
    private readonly List<Touch> _touches = [];
    private Vector2? _mouse;
    private bool _wasCancelled;

    public ReadOnlySpan<Touch> All => CollectionsMarshal.AsSpan(_touches);

    /// <inheritdoc cref="Touches.AreAtRest"/>
    public bool AreAtRest => _touches.TrueForAll(IsThumb);

    public bool MultiTouch { get; set; } = true;

    public bool MouseFromTouches { get; set; } = true;

    public bool BackWentDown { get; set; }

    /// <summary>Notches since the last frame.</summary>
    public Vector2 Wheel { get; private set; }

    /// <summary>Where the mouse is while no button is held; null without a mouse.</summary>
    public Vector2? Hovering => Find(PointerInput.Mouse) < 0 ? _mouse : null;

    /// <summary>Of the first touch, or else of the mouse.</summary>
    public Vector2 Position => _touches.Count > 0 ? _touches[0].Position : _mouse ?? Vector2.Zero;

    public void Enqueue(PointerInput input)
    {
        if (input.Kind == PointerInputKind.Down)
            MakeRoom(input.Source);
        _waiting.Add(input);
    }

    public void Advance()
    {
        BackWentDown = false;
        Wheel = Vector2.Zero;
        Settle();
        if (!MultiTouch)
            for (var i = 1; i < _touches.Count; i++)
                _touches[i] = _touches[i] with { Phase = TouchPhase.Cancelled };

        foreach (var touch in All)
            if (IsMoreThanTap(touch))
                EndThumbs(before: touch.Start.Time);

        var kept = 0;
        for (var i = 0; i < _waiting.Count; i++)
            if (!Take(_waiting[i]))
                _waiting[kept++] = _waiting[i];
        _waiting.RemoveRange(kept, _waiting.Count - kept);
    }

    /// <summary>Cancels all touches, between two frames; the next one still lists them.</summary>
    public void CancelAll()
    {
        _waiting.Clear();
        // A window that loses the focus is often minimized next; what the first call canceled has not been seen yet.
        if (!_wasCancelled)
            _touches.RemoveAll(static t => t.HasEnded);
        for (var i = 0; i < _touches.Count; i++)
            _touches[i] = _touches[i] with { Phase = TouchPhase.Cancelled };
        _wasCancelled = true;
    }

    /// <summary>
    /// Of each finger two taps may wait, and the next one takes the place of the second. Else whoever drums faster than a slow computer
    /// looks would be answered for seconds after, by whatever is there then.
    /// </summary>
    private void MakeRoom(int source)
    {
        var second = FindTap(FindTap(0) + 1);
        for (var i = _waiting.Count - 1; i >= second && second > 0; i--)
            if (_waiting[i].Source == source && _waiting[i].Kind is not (PointerInputKind.Wheel or PointerInputKind.Back))
                _waiting.RemoveAt(i);

        int FindTap(int from) => _waiting.FindIndex(from, input => input.Source == source && input.Kind == PointerInputKind.Down);
    }

    /// <summary>A thumb that holds the tablet gives way to a later finger: where only the first one is heard, that wouldn't be.</summary>
    private void EndThumbs(float before)
    {
        for (var i = 0; i < _touches.Count; i++)
            if (_touches[i].Start.Time < before && IsThumb(_touches[i]))
                _touches[i] = _touches[i] with { Phase = TouchPhase.Cancelled };
    }

    private static bool IsThumb(Touch touch) =>
        !touch.HasEnded && IsAtEdge(touch) && touch.Reach <= ThumbReach && Clock.UnscaledTime - touch.Start.Time > ThumbSeconds;

    /// <summary>Whoever steers with a finger at the edge goes on while somebody else only taps.</summary>
    private static bool IsMoreThanTap(Touch touch) => !touch.HasEnded && !IsAtEdge(touch)
        && (touch.Reach > TapReach || Clock.UnscaledTime - touch.Start.Time > LongestTap);

    private static bool IsAtEdge(Touch touch) =>
        !new Rect(Edge, Edge, Screen.Width - 2 * Edge, Screen.Height - 2 * Edge).Contains(touch.Position);

    private void Settle()
    {
        if (_wasCancelled)
        {
            _wasCancelled = false;
            return;
        }
        for (var i = _touches.Count - 1; i >= 0; i--)
        {
            if (_touches[i].HasEnded)
                _touches.RemoveAt(i);
            else
                _touches[i] = _touches[i] with { Phase = TouchPhase.Still };
        }
    }

    /// <summary>False when it must wait for the next frame.</summary>
    private bool Take(in PointerInput input)
    {
        if (input.Kind == PointerInputKind.Back)
        {
            BackWentDown = true;
            return true;
        }
        if (input.Kind == PointerInputKind.Wheel)
            Wheel += input.Wheel;

        var at = Find(input.Source);
        if (at < 0 && input.Kind == PointerInputKind.Down && !MultiTouch)
            EndThumbs(before: Clock.UnscaledTime);
        // A single finger is to be number 0, so the next one comes when the last one is forgotten.
        var isEarly = at >= 0
            ? _touches[at].Phase is not (TouchPhase.Still or TouchPhase.Moved)
            : !MultiTouch && _touches.Count > 0 && _touches.TrueForAll(static t => t.HasEnded);
        if (isEarly && input.Kind != PointerInputKind.Wheel)
            return false;
        if (input.Source == PointerInput.Mouse)
            _mouse = input.Position;
        if (at >= 0)
            Change(at, input);
        else if (input.Kind == PointerInputKind.Down && (MultiTouch || _touches.Count == 0))
            Begin(input);
        return true;
    }

    private void Begin(in PointerInput input)
    {
        // Sorted by number, so the lowest free one is where the numbers first skip.
        var finger = 0;
        while (finger < _touches.Count && _touches[finger].Finger == finger)
            finger++;
        _touches.Insert(finger, new Touch(finger, TouchPhase.Began, input.Position, input.Radius)
        {
            Source = input.Source,
            Start = (input.Position, Clock.UnscaledTime),
        });
    }

    private void Change(int at, in PointerInput input)
    {
        var touch = _touches[at];
        var phase = input.Kind switch
        {
            PointerInputKind.Up => TouchPhase.Ended,
            PointerInputKind.Cancel => TouchPhase.Cancelled,
            PointerInputKind.Move when input.Position != touch.Position => TouchPhase.Moved,
            _ => touch.Phase,
        };
        if (phase == touch.Phase && phase != TouchPhase.Moved)
            return;
        var reach = MathF.Max(touch.Reach, Vector2.Distance(touch.Start.Place, input.Position));
        _touches[at] = touch with { Phase = phase, Position = input.Position, Radius = input.Radius, Reach = reach };
    }

    private int Find(int source)
    {
        for (var i = 0; i < _touches.Count; i++)
            if (_touches[i].Source == source)
                return i;
        return -1;
    }
}
