namespace Stage;

/// <summary>What one finger does from touching to lifting. Every listener on its way gets the same object.</summary>
public sealed class Gesture
{
    private static readonly SwipeDirection[] _eighths =
    [
        SwipeDirection.Right, SwipeDirection.UpRight, SwipeDirection.Up, SwipeDirection.UpLeft,
        SwipeDirection.Left, SwipeDirection.DownLeft, SwipeDirection.Down, SwipeDirection.DownRight,
    ];

    private readonly GestureTracker _tracker;
    private readonly Camera? _camera;
    private readonly double _began = Host.Current.Clock.PlayTime;

    internal Gesture(GestureTracker tracker, in Touch touch)
    {
        _tracker = tracker;
        Finger = touch.Finger;
        StartPosition = Position = touch.Position;
        var hit = tracker.Pick(Position);
        Picked = hit?.Object;
        _camera = hit is { } picked ? picked.Camera : Camera.Main;
    }

    /// <summary>As in <see cref="Touches"/>: the mouse or the first finger is 0.</summary>
    public int Finger { get; }

    /// <summary>In pixels of the 1920 x 1080 picture, from its lower left.</summary>
    public Vector2 StartPosition { get; }

    public Vector2 Position { get; internal set; }

    /// <summary>Since the touch began, whatever the game's time does.</summary>
    public float Seconds => (float)(Host.Current.Clock.PlayTime - _began);

    /// <summary>Where the finger went since the last frame.</summary>
    public SwipeDirection Direction { get; private set; }

    /// <summary>
    /// The object whose collider lay topmost under the finger when it came down. Listeners may put another one in its place, or none.
    /// </summary>
    public SceneObject? Picked { get; set; }

    /// <summary>The object that it would pick now.</summary>
    public SceneObject? Under => _tracker.Pick(Position)?.Object;

    /// <summary>The interface element under the finger now; none while <see cref="Gestures.UiBlocksGestures"/> is off.</summary>
    public SceneObject? Element => _tracker.ElementAt(Position);

    public bool IsOverUi => Element != null;

    /// <summary>
    /// At the end of a drag: the finger only slipped a little, and the tap follows. Whoever carries things takes them back then, as they
    /// were neither dropped nor missed their place.
    /// </summary>
    public bool IsTap { get; internal set; }

    /// <summary>The farthest that the finger was from where it came down, in pixels.</summary>
    internal float Reach { get; private set; }

    /// <summary>Gone far enough to be no tap any more.</summary>
    internal bool IsDragging { get; set; }

    /// <summary>The point under the finger now at this z, as the camera sees it that saw the picked object.</summary>
    public Vector3 PointAt(float z = 0) => Screen.RayThrough(Position, _camera).AtDepth(z);

    internal void Move(Vector2 position)
    {
        var way = position - Position;
        Position = position;
        Reach = MathF.Max(Reach, Vector2.Distance(StartPosition, position));
        Direction = way == Vector2.Zero ? SwipeDirection.None : _eighths[(int)MathF.Round(MathF.Atan2(way.Y, way.X) / (MathF.PI / 4)) & 7];
    }
}
