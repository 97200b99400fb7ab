namespace Playhouse.Books;

/// <summary>
/// A game in a scene that opens over a page. It fills its board before the scene is seen, and clears it as the scene goes.
/// </summary>
public abstract class BasePopup : Component
{
    /// <summary>The band of the one order of drawing in which everything in such scenes lies.</summary>
    public const int POPUP_RENDER_ORDER = 6;

    /// <summary>More cells than any game has. Only damaged records ask for them.</summary>
    private const int MaxCells = 10_000;

    internal Scene scene = null!;

    private bool _isFaultTold;
    private (Node From, Node To)? _marks;
    private int _told;

    /// <summary>The child has won, and the feast may still go on.</summary>
    internal virtual bool IsWon => false;

    /// <summary>
    /// Where a finger would come down next, and where it would lift or come down again. It stays the same until the board changes; null
    /// while there is nothing to do.
    /// </summary>
    internal virtual (Vector3 From, Vector3 To)? NextStep => null;

    /// <summary>How much is done: pieces in their places, upright tiles, cards that were found.</summary>
    internal virtual int Done => 0;

    /// <summary>Whether a board can be divided like this.</summary>
    internal static bool IsGrid(int columns, int rows) => columns > 0 && rows > 0 && (long)columns * rows <= MaxCells;

    /// <summary>Once, as the book opens: the time to register for pictures and sounds.</summary>
    public virtual void Initialize() { }

    public virtual void Reset() { }

    /// <summary>Fills the board, once everything is loaded and before anything is seen.</summary>
    public virtual void PreparePlaying() { }

    /// <summary>Starts the game in its open scene. From now on the two nodes that its record names mark the next step.</summary>
    public virtual void StartPlaying()
    {
        _told = 0;
        if (scene.data.GetArray<int>("next_step") is [var from, var to]
            && scene.project.Find<Node>(from) is { } first && scene.project.Find<Node>(to) is { } last)
            _marks = (first, last);
    }

    /// <summary>Clears the board after the scene has gone.</summary>
    public virtual void StopPlaying() { }

    /// <param name="sortingOrder">The new one of its scene.</param>
    public virtual void UpdateRenderOrder(int sortingOrder) { }

    /// <summary>Ends a game that was won. The scene closes, unless a <see cref="CustomCompleteAction"/> takes over.</summary>
    public virtual void PopupComplete()
    {
        // It closes already.
        if (scene.player.loading)
            return;
        if (scene.allSceneActions.OfType<CustomCompleteAction>().FirstOrDefault(action => action.isActive) is { } action)
            action.Complete();
        else
            scene.player.HidePopup(null, complete: true);
    }

    protected override void OnLateFrame()
    {
        if (_marks is not var (from, to))
            return;
        var step = NextStep;
        from.Visible = to.Visible = step != null;
        if (step is { } next)
            (from.Transform.Position, to.Transform.Position) = next;
        TellProgress();
    }

    /// <summary>Calls the dispatcher that the record of its scene names.</summary>
    private void TellProgress()
    {
        var done = Done;
        if (done <= _told)
            return;
        _told = done;
        scene.project.Find<DispatcherAction>(scene.data.GetInt("progress", -1))?.Dispatch();
    }

    /// <summary>Fills the board. Damaged records are logged once, and leave a board that the child can close.</summary>
    private protected bool Lay(Action board)
    {
        try
        {
            board();
            return true;
        }
        catch (Exception error)
        {
            if (!_isFaultTold)
                Log.Error($"The game \"{scene.SceneObject.Name}\" is damaged: {error.Message}", error);
            _isFaultTold = true;
            return false;
        }
    }

    /// <summary>Keeps a picture or sound of the book for as long as the scene is open.</summary>
    private protected void Register<T>(object? key, Action<T?> take) where T : class =>
        scene.player.assetsManager.Register(scene, key as string, take);

    /// <param name="value">As <see cref="GetAudioKey"/> reads it.</param>
    private protected void RegisterSound(object? value, Action<SoundClip?> take) => Register(GetAudioKey(value), take);

    /// <summary>The key of a sound, also out of a record with one for each language.</summary>
    public string? GetAudioKey(object? value) => value switch
    {
        string key => key,
        Table keys when keys.Get(scene.player.locale, "") is { Length: > 0 } key => key,
        Table keys => keys["default"] as string,
        _ => null,
    };
}
