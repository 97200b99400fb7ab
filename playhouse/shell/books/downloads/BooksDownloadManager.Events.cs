namespace Playhouse.Shell;

// What happens to the queue. Anybody may listen, whether it stands already or not.
public sealed partial class BooksDownloadManager
{
    private static readonly PerRun<SceneEvent<BookData>> _downloaded = new(static () => new());
    private static readonly PerRun<SceneEvent<BookData>> _started = new(static () => new());
    private static readonly PerRun<Action<BookData, float>?> _progressed = new();
    private static readonly PerRun<SceneEvent> _updated = new(static () => new());
    private static readonly PerRun<SceneEvent> _canceled = new(static () => new());

    /// <summary>A book is here.</summary>
    public static IEventSource<Action<BookData>> OnBookDownloadedBook => _downloaded.Value;

    /// <summary>A book was queued or begun.</summary>
    public static IEventSource<Action<BookData>> OnStartDownloadBook => _started.Value;

    /// <summary>Raised with the progress, from 0 to 1, of the book that is being fetched.</summary>
    public static event Action<BookData, float>? OnProgressBook
    {
        add => _progressed.Value += value;
        remove => _progressed.Value -= value;
    }

    /// <summary>Buttons may have to look different now.</summary>
    public static IEventSource<Action> OnUpdateButtonsBook => _updated.Value;

    /// <summary>The book that came was stopped, or failed.</summary>
    public static IEventSource<Action> OnCanceledDownloadBook => _canceled.Value;
}
