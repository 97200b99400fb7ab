namespace Playhouse.Books;

/// <summary>Hears one quick, long stroke across the screen, and tells its direction. For the next one it must be started again.</summary>
public sealed class SwipeAction : BaseAction
{
    /// <summary>The exits bear these names.</summary>
    public enum Direction
    {
        Up,
        Down,
        Left,
        Right,
    }

    /// <summary>Pixels; a stroke is longer.</summary>
    private const int ShortestStroke = Screen.Width / 6;

    /// <summary>Seconds; a stroke is over before.</summary>
    private const float LongestStroke = 1;

    /// <summary>Where the finger came down, in pixels of the picture.</summary>
    internal Vector2 initialPosition;

    /// <summary>Where it was last.</summary>
    internal Vector2 position;

    /// <summary>Pixels in a frame. It has run out when the finger rests before it lifts.</summary>
    internal Vector2 speed;

    internal float pressTime;

    /// <summary>A finger that may become a stroke is down.</summary>
    internal bool pressed;

    public bool IsActive { get; set; }

    private bool IsListening =>
        IsActive && !player.loading && Pointers.Enabled && Touches.Count < 2
            && (scene != player.GetCurrentPage() || player.GetCurrentPopup() == null);

    /// <summary>Takes the place of another one on the page.</summary>
    public override void Start()
    {
        player.GetCurrentPage()?.allSceneActions.OfType<SwipeAction>().FirstOrDefault(other => other != this)?.StopPlaying();
        IsActive = true;
        pressed = false;
    }

    public override void StopPlaying() => IsActive = false;

    public override void Update()
    {
        if (scene.IsPaused)
            return;
        if (!IsListening)
            pressed = false;
        else if (Touches.WentDown)
            Press();
        else if (Touches.IsDown)
            Follow();
        else if (pressed && Touches.WentUp)
            Release(Touches.All[0]);
    }

    /// <summary>Something else has taken the finger.</summary>
    public void StopSwipe() => pressed = false;

    public void Swipe(Direction direction)
    {
        var exit = direction.ToString();
        if (scene.IsPaused || !HasRelation(exit))
            return;
        StopPlaying();
        InvokeRelations(exit);
    }

    private void Press()
    {
        initialPosition = position = Touches.Position;
        speed = Vector2.Zero;
        pressTime = Clock.UnscaledTime;
        pressed = !IsTaken(position);
    }

    private void Follow()
    {
        var way = Touches.Position - position;
        speed = Calc.Lerp(way, speed, Clock.FrameTime * 0.15f);
        position = Touches.Position;
    }

    private void Release(in Touch touch)
    {
        // On a slow computer, a finger may go all of its way between two frames.
        if (position == initialPosition)
            Follow();
        pressed = false;
        var way = touch.Position - initialPosition;
        if (touch.Phase == TouchPhase.Ended && way.Length > ShortestStroke && Clock.UnscaledTime - pressTime < LongestStroke
            && speed != Vector2.Zero)
            Swipe(DirectionOf(way));
    }

    /// <summary>Something there has work for the finger: a toy, a thing to carry, a button.</summary>
    private bool IsTaken(Vector2 point)
    {
        var hits = new List<PointerHit>();
        Pointers.FindAll(point, hits);
        var taker = hits.Find(static hit => hit.Blocks).Object is { } top ? Pointers.FindHandler<IPointerHandler>(top) : null;
        return taker != null && !WaitsForClick(taker);
    }

    /// <summary>It answers when the finger lifts on it, and not at all after a stroke.</summary>
    private bool WaitsForClick(SceneObject thing)
    {
        var taps = scene.allSceneActions.OfType<TapAction>().Where(tap => tap.eventAssigned && tap.targetNodes.Contains(thing.Get<Node>()));
        return Pointers.FindHandler<IDrag>(thing) == null && taps.Any() && !taps.Any(static tap => tap.HasRelation("MouseDown"));
    }

    private static Direction DirectionOf(Vector2 way)
    {
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
            return way.X < 0 ? Direction.Left : Direction.Right;
        return way.Y < 0 ? Direction.Down : Direction.Up;
    }
}
