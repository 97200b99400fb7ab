using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>
/// Knows which games are on this device, and fetches the packs of others: one game after the other, whatever is played meanwhile.
/// When one fails, those that wait behind it are given up too.
/// </summary>
public sealed class ContentPackDownloader : SceneSingleton<ContentPackDownloader>
{
    /// <summary>MiB that a download leaves free on the disk.</summary>
    private const float Reserve = 10;

    internal DownloadProgressUpdater _updater = null!;
    internal DownloadSizeGetter _sizeGetter = null!;
    internal DownloadErrorHandler _errorHandler = null!;

    /// <summary>The first one is being fetched.</summary>
    internal readonly Queue<DownloadableGame> _downloadQueue = [];

    /// <summary>The keys of games that were asked for, while it is unknown whether they can come.</summary>
    private readonly HashSet<string> _requested = [];

    /// <summary>The game that is being measured or fetched; null between downloads.</summary>
    private DownloadableGame? _currentGame;
    private PackDownload? _downloadOperation;

    /// <summary>Makes the downloader with all that it needs, for an object that outlives the scenes.</summary>
    public static SceneObject Make()
    {
        var downloader = new ContentPackDownloader { _updater = new(), _sizeGetter = new(), _errorHandler = new() };
        return new SceneObject("Downloads", downloader._updater, downloader._sizeGetter, downloader._errorHandler, downloader);
    }

    /// <summary>Null when the settings name none.</summary>
    private static KelvoUserIdentification? Server => Scenes.Find<KelvoUserIdentification>();

    private static bool KnowsPlace => !string.IsNullOrEmpty(KelvoServerPrefs.ContentAssetsStoragePath);

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<TryDownloadStartSignal>(), TryDownloadStart);
        ListenUntilDisabled(Signals.Get<SizeGetSignal>(), GetSize);
    }

    protected override void OnDestroyed() => _downloadOperation?.Release();

    public GameState GetItemState(string key)
    {
        if (IsAssetDownloaded(key))
            return GameState.Complete;
        if (!IsInQueue(_downloadQueue, key))
            return _requested.Contains(key) ? GameState.Processing : GameState.CanDownload;
        return _downloadQueue.Peek().Key == key ? GameState.IsLoading : GameState.Processing;
    }

    public bool IsAssetDownloaded(string key)
    {
        if (!UserPreferences.Instance.GetStatusOfContentPack(key))
            return false;
        if (ContentPacks.AreHere(key))
            return true;
        // The system has cleaned the cache, or an update needs other packs.
        UserPreferences.Instance.SetStatusOfContentPack(key, false);
        return false;
    }

    public static bool IsInQueue(Queue<DownloadableGame> queue, string key) => queue.Any(game => game.Key == key);

    /// <summary>Lets another download begin.</summary>
    public void ResetCurrentGame() => _currentGame = null;

    private void GetSize(string? reference) => _sizeGetter.GetSize(reference);

    private void TryDownloadStart(DownloadableGame game)
    {
        if (!KnowsPlace && Server is not { CanAsk: true })
            Refuse(game);
        else if (_requested.Add(game.Key))
            InternetChecker.Instance?.CheckConnection(isConnected => StartCoroutine(Answer(game, isConnected)));
    }

    private IEnumerator<Wait> Answer(DownloadableGame game, bool isConnected)
    {
        if (isConnected && !KnowsPlace && Server?.AskForPacks() is { } answer)
            yield return Wait.Until(() => KnowsPlace || answer.IsCompleted);
        _requested.Remove(game.Key);
        Enqueue(game, isConnected && KnowsPlace);
    }

    private void Enqueue(DownloadableGame game, bool isConnected)
    {
        if (IsInQueue(_downloadQueue, game.Key))
            return;
        if (ContentPacks.AreHere(game.Key))
        {
            // It came while the internet was looked for, or other games have brought all that it needs.
            MarkAsDownloaded(game);
            return;
        }
        if (!isConnected)
        {
            Refuse(game);
            return;
        }
        _downloadQueue.Enqueue(game);
        Signals.Get<UpdateDownloadSignal>().Dispatch(game.Key, _updater._minimumPercent);
        SendState(game, GameState.Processing);
        if (_downloadQueue.Peek().Key == game.Key)
            TryInitializeDownload(game);
    }

    private void Refuse(DownloadableGame game)
    {
        _errorHandler.OnConnectionError();
        SendState(game, GameState.CanDownload);
    }

    private void TryInitializeDownload(DownloadableGame game)
    {
        if (_currentGame == null)
            StartCoroutine(PrepareAndDownload(game));
    }

    private IEnumerator<Wait> PrepareAndDownload(DownloadableGame game)
    {
        _currentGame = game;
        yield return _sizeGetter.CacheSize(game.LabelReference);
        var size = UserPreferences.Instance.GetCachedSizeOfContentPack(game.Key);
        NDebug.Log($"[Asset Download] Download {game.Key} {size} {ThisDevice.FreeDiskMiB}");
        if (size + Reserve > ThisDevice.FreeDiskMiB)
        {
            _errorHandler.OnSpaceError();
            ResetQueue();
            yield break;
        }

        Signals.Get<DownloadStartedSignal>().Dispatch(game);
        _downloadOperation = ContentPacks.Download(game.Key);
        _updater.StartUpdateRoutine(_downloadOperation, game.Key);
        SendState(game, GameState.IsLoading);
        yield return _downloadOperation;
        OnDownloadCompleted(game, _downloadOperation);
    }

    private void OnDownloadCompleted(DownloadableGame game, PackDownload operation)
    {
        NDebug.Log($"[Asset Download] OnDownloadCompleted {game.Key}");
        _updater.StopUpdateRoutine();
        if (operation.Error != null)
        {
            _errorHandler.Handle(operation, game.Key);
            ResetQueue();
            return;
        }

        MarkAsDownloaded(game);
        Signals.Get<DownloadSucceededSignal>().Dispatch(game);
        ResetCurrentGame();
        _downloadQueue.Dequeue();
        if (_downloadQueue.TryPeek(out var next))
            TryInitializeDownload(next);
    }

    private static void MarkAsDownloaded(DownloadableGame game)
    {
        UserPreferences.Instance.SetStatusOfContentPack(game.Key, true);
        SendState(game, GameState.Complete);
    }

    private void ResetQueue()
    {
        foreach (var game in _downloadQueue)
            SendState(game, GameState.CanDownload);
        ResetCurrentGame();
        _downloadQueue.Clear();
    }

    private static void SendState(DownloadableGame game, GameState state) =>
        Signals.Get<DownloadStateChangedSignal>().Dispatch(game.Key, state);
}
