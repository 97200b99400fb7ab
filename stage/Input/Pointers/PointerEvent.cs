namespace Stage;

/// <summary>One press of one finger, from touching to lifting; every handler on its way gets the same object.</summary>
public sealed class PointerEvent
{
    private int _firstFrame;
    private int _lastFrame;
    private double _began;

    internal PointerEvent() { }

    /// <summary>For code that calls handlers itself: a finger that rests at a point of the picture.</summary>
    public PointerEvent(Vector2 position, int finger = 0)
    {
        Finger = finger;
        Position = PressPosition = position;
    }

    /// <summary>As in <see cref="Touches"/>: the mouse or the first finger is 0.</summary>
    public int Finger { get; internal set; }

    /// <summary>In pixels of the 1920 x 1080 picture, from its lower left.</summary>
    public Vector2 Position { get; internal set; }

    public Vector2 PressPosition { get; internal set; }

    /// <summary>Way since the last frame.</summary>
    public Vector2 Delta { get; internal set; }

    /// <summary>Notches since the last frame, up and to the right positive. A touchpad tells fractions.</summary>
    public Vector2 Wheel { get; internal set; }

    /// <summary>For what scrolls along one line: <see cref="Wheel"/> the way that it turns more, down or to the right positive.</summary>
    public float WheelForward => MathF.Abs(Wheel.X) > MathF.Abs(Wheel.Y) ? Wheel.X : -Wheel.Y;

    /// <summary>The camera through which the pressed thing was seen; null for what lies over everything.</summary>
    public Camera? PressCamera { get; internal set; }

    /// <summary>The topmost thing under the finger now.</summary>
    public SceneObject? Hit { get; internal set; }

    /// <summary>Where the finger meets <see cref="Hit"/> in the world.</summary>
    public Vector3 WorldPoint { get; internal set; }

    /// <summary>The object that was told of the press, or else the one that waits for a click.</summary>
    public SceneObject? Pressed { get; internal set; }

    /// <summary>
    /// The object that is or would be dragged. Another one can be put in its place, from the press on; null ends the drag
    /// without further calls.
    /// </summary>
    public SceneObject? DragTarget { get; set; }

    /// <summary>The press has become a drag; stays true until after the release.</summary>
    public bool Dragging { get; internal set; }

    /// <summary>
    /// At the end of a drag: the finger only slipped a little, and the click follows. Whoever carries things takes them back then, as they
    /// were neither dropped nor missed their place.
    /// </summary>
    public bool IsTap { get; internal set; }

    /// <summary>
    /// At its end: the finger has chosen nothing. The system took it away, or it was lifted while <see cref="Pointers.Enabled"/> was off.
    /// </summary>
    public bool IsCancelled { get; internal set; }

    /// <summary>Whether it is as short, in time and way, as a tap that slips may be: see <see cref="Pointers.TapSlip"/>.</summary>
    public bool IsShort => Host.Current.Pointers.IsSlippedTap(Reach, Seconds);

    /// <summary>
    /// The <see cref="Clock.UnscaledTime"/> of the press or, when a child taps on and on in one place, of the first of these presses.
    /// </summary>
    public float SeriesBegan { get; internal set; }

    /// <summary>True from the press until after the calls that tell of its end.</summary>
    public bool IsDown { get; private set; }

    /// <summary>For handlers that agree among themselves who answered; false again at each new call.</summary>
    public bool Used { get; set; }

    /// <summary>The farthest that the finger was from where it came down, in pixels.</summary>
    internal float Reach { get; set; }

    /// <summary>Since the press, whatever the game's time does.</summary>
    internal float Seconds => (float)(Host.Current.Clock.PlayTime - _began);

    /// <summary>What lies under the finger, near or far, as the press camera sees it.</summary>
    internal Ray Ray => Screen.RayThrough(Position, PressCamera);

    /// <summary>
    /// The point at this z under the finger now, in the world or, for what lies over everything, in the picture's pixels.
    /// For what follows the finger: unlike <see cref="WorldPoint"/> it needs nothing to hit.
    /// </summary>
    public Vector3 PointAt(float z = 0) => Ray.AtDepth(z);

    /// <summary>Whether both fingers were down together, however briefly.</summary>
    public bool WasDownWith(PointerEvent other) => _firstFrame < other._lastFrame && other._firstFrame < _lastFrame;

    internal void Begin()
    {
        IsDown = true;
        IsTap = IsCancelled = false;
        Reach = 0;
        _began = Host.Current.Clock.PlayTime;
        _firstFrame = Clock.FrameCount;
        _lastFrame = int.MaxValue;
    }

    internal void End()
    {
        IsDown = false;
        _lastFrame = Clock.FrameCount;
        DragTarget = null;
    }
}
