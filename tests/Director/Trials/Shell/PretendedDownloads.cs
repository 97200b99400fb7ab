using Playhouse.Core;
using Playhouse.Shell;
using Stage;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Director.Trials;

/// <summary>Stands in for the app's downloads in one scene: takes its time, reports in jumps, and fetches nothing.</summary>
internal sealed class PretendedDownloads : Component
{
    private const float LookSeconds = 0.8f;
    private const float Seconds = 8;
    private const int Reports = 12;

    /// <summary>Games that are on their way as the scene opens.</summary>
    internal DownloadableGame[] _requested = [];

    private bool _refuses;

    private static ContentPackDownloader Downloader => ContentPackDownloader.Instance!;

    protected internal override void OnWake()
    {
        Downloader.Enabled = false;
        foreach (var game in _requested)
            Downloader._downloadQueue.Enqueue(game);
        DeveloperOverlay.AddAction("Refuse", () => _refuses = !_refuses);
    }

    protected internal override void OnEnable() => Signals.Get<TryDownloadStartSignal>().AddListener(Look);

    protected internal override void OnStart() => StartCoroutine(Fetch());

    protected internal override void OnDisable() => Signals.Get<TryDownloadStartSignal>().RemoveListener(Look);

    protected internal override void OnDestroy()
    {
        DeveloperOverlay.RemoveAction("Refuse");
        Downloader._downloadQueue.Clear();
        Downloader.Enabled = true;
    }

    private void Look(DownloadableGame game) => Delay(() => Answer(game), LookSeconds);

    private void Answer(DownloadableGame game)
    {
        if (ContentPackDownloader.IsInQueue(Downloader._downloadQueue, game.Key))
            return;
        if (!_refuses)
            Downloader._downloadQueue.Enqueue(game);
        Send(game, _refuses ? GameState.CanDownload : GameState.Processing);
    }

    private IEnumerator<Wait> Fetch()
    {
        while (true)
        {
            yield return Wait.Until(() => Downloader._downloadQueue.Count > 0);
            var game = Downloader._downloadQueue.Peek();
            Send(game, GameState.IsLoading);
            for (var report = 1; report <= Reports; report++)
            {
                yield return Wait.Seconds(Seconds / Reports);
                Signals.Get<UpdateDownloadSignal>().Dispatch(game.Key, report / (float)Reports);
            }
            Downloader._downloadQueue.Dequeue();
            ContentPacks.Label(game.Key, ["shared"]);
            UserPreferences.Instance.SetStatusOfContentPack(game.Key, true);
            Send(game, GameState.Complete);
        }
    }

    private static void Send(DownloadableGame game, GameState state) => Signals.Get<DownloadStateChangedSignal>().Dispatch(game.Key, state);
}
