namespace Stage;

/// <summary>How fingers and the mouse reach the components that handle them.</summary>
public static class Pointers
{
    private static PointerDispatcher Dispatcher => Host.Current.Pointers;

    /// <summary>
    /// Switched off, handlers on the interface or on colliders hear only the end of a press that they know; <see cref="Touches"/> go on.
    /// Every scene change switches it on.
    /// </summary>
    public static bool Enabled
    {
        get => Dispatcher.Enabled;
        set => Dispatcher.Enabled = value;
    }

    /// <summary>Way in pixels that makes a press a drag.</summary>
    public static float DragThreshold
    {
        get => Dispatcher.DragThreshold;
        set => Dispatcher.DragThreshold = value;
    }

    /// <summary>
    /// Way in pixels by which a short press may slip and still be a tap, though it has become a drag: small fingers slide. 0 leaves only
    /// presses that never became a drag. Every scene change sets it back.
    /// </summary>
    public static float TapSlip
    {
        get => Dispatcher.TapSlip;
        set => Dispatcher.TapSlip = value;
    }

    /// <summary>Asked for what lies under a pointer; add one for things that are neither colliders nor interface elements.</summary>
    public static IList<IPicker> Pickers => Dispatcher.Pickers;

    /// <summary>What a finger has tapped last, also while it answers; null once it is gone.</summary>
    public static SceneObject? LastClicked => Dispatcher.LastClicked.Alive();

    /// <summary>
    /// What the first finger drags, such as a thing that it carries or a view that it scrolls. It is known until a first finger comes down
    /// again.
    /// </summary>
    public static SceneObject? Dragged => Dispatcher.Dragged.Alive();

    /// <summary>Fills the list with everything at a point of the picture, the topmost first.</summary>
    public static void FindAll(Vector2 screen, List<PointerHit> hits) => Dispatcher.FindAll(screen, hits);

    /// <summary>The nearest object, from this one up, that has the handler switched on.</summary>
    public static SceneObject? FindHandler<THandler>(SceneObject? from) where THandler : class, IPointerHandler =>
        PointerDispatcher.FindHandler<THandler>(from);

    /// <summary>
    /// Plays a pointer: <c>Pointers.Tell&lt;IPointerClick&gt;(page, new PointerEvent(position), (h, p) => h.OnPointerClick(p))</c>.
    /// The nearest object with the handler gets it and is returned.
    /// </summary>
    public static SceneObject? Tell<THandler>(SceneObject? whom, PointerEvent pointer, Action<THandler, PointerEvent> call)
        where THandler : class, IPointerHandler
    {
        var handler = FindHandler<THandler>(whom);
        Dispatcher.Tell(handler, pointer, call);
        return handler;
    }
}
