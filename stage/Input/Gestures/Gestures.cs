namespace Stage;

/// <summary>
/// Tells the whole game what fingers do, wherever they are. Listeners look at <see cref="Gesture.Picked"/> for what concerns
/// them. Pointer handlers get the same touches on their own way.
/// </summary>
public static class Gestures
{
    private static GestureTracker Tracker => Host.Current.Gestures;

    public static SceneEvent<Gesture> TouchStart => Tracker.TouchStart;

    /// <summary>Raised in each frame from the first one on until the finger is lifted.</summary>
    public static SceneEvent<Gesture> TouchDown => Tracker.TouchDown;

    /// <summary>Raised at the end of every touch, also of a canceled one.</summary>
    public static SceneEvent<Gesture> TouchUp => Tracker.TouchUp;

    /// <summary>The finger has gone as far as <see cref="Pointers.DragThreshold"/>.</summary>
    public static SceneEvent<Gesture> DragStart => Tracker.DragStart;

    /// <summary>Raised in each frame of a drag, also while the finger rests.</summary>
    public static SceneEvent<Gesture> Drag => Tracker.Drag;

    public static SceneEvent<Gesture> DragEnd => Tracker.DragEnd;

    /// <summary>
    /// Touched and soon let go, on what scrolls also later, without a drag or with a slip, as <see cref="Pointers.TapSlip"/> allows.
    /// </summary>
    public static SceneEvent<Gesture> SimpleTap => Tracker.SimpleTap;

    /// <summary>Instead of the end of a drag or a tap: the window lost its focus, or gestures were switched off.</summary>
    public static SceneEvent<Gesture> Cancel => Tracker.Cancel;

    /// <summary>Switched off, touches begin no gestures, and those under way are canceled. Every scene change switches it on.</summary>
    public static bool Enabled
    {
        get => Tracker.Enabled;
        set => Tracker.Enabled = value;
    }

    /// <summary>
    /// Gives a gesture to each finger that is down without one, as after gestures were switched off. It begins with the next frame, as
    /// if the finger had just come down.
    /// </summary>
    public static void ResumeHeldTouches() => Tracker.ResumeHeldTouches();

    /// <summary>
    /// Interface elements hide what they lie on from being picked. Switched off, fingers reach through them. Every scene change switches it
    /// on.
    /// </summary>
    public static bool UiBlocksGestures
    {
        get => Tracker.UiBlocksGestures;
        set => Tracker.UiBlocksGestures = value;
    }

    /// <summary>The object layers that can be picked, as a mask.</summary>
    public static int Layers
    {
        get => Tracker.Layers;
        set => Tracker.Layers = value;
    }
}
