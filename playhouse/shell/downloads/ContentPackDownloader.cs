namespace Playhouse.Shell;

/// <summary>Knows which packs are on this device, and which are on their way.</summary>
public sealed class ContentPackDownloader : SceneSingleton<ContentPackDownloader>
{
    /// <summary>The first one is being fetched.</summary>
    internal readonly Queue<DownloadableGame> _downloadQueue = [];

    public GameState GetItemState(string key)
    {
        if (IsAssetDownloaded(key))
            return GameState.Complete;
        if (!IsInQueue(_downloadQueue, key))
            return GameState.CanDownload;
        return _downloadQueue.Peek().Key == key ? GameState.IsLoading : GameState.Processing;
    }

    public bool IsAssetDownloaded(string key) => UserPreferences.Instance.GetStatusOfContentPack(key);

    public static bool IsInQueue(Queue<DownloadableGame> queue, string key) => queue.Any(game => game.Key == key);
}
