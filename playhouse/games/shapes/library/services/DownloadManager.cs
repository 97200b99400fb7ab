namespace Playhouse.Games.Shapes;

/// <summary>Starts downloads, polls those that run, and uses their downloaders again.</summary>
public class DownloadManager
{
    private readonly LinkedList<DownLoader> _items = [];
    private readonly List<DownLoader> _pool = [];

    /// <summary>Which of the free downloaders is used next. They are in the order in which they came back.</summary>
    protected virtual Index NextInPool => 0;

    /// <returns>Tells how it ended until the next download is started. Null when there is nothing to ask for.</returns>
    /// <inheritdoc cref="DownLoader.Create"/>
    public DownLoader? Download(string url, string filePath, DownloadLimits limits = default)
    {
        var downLoader = Take();
        downLoader.Create(url, filePath, limits);
        if (downLoader.SendRequest())
        {
            _items.AddLast(downLoader);
            return downLoader;
        }
        Release(downLoader);
        return null;
    }

    /// <summary>Polls the downloads that run. Call it once a frame.</summary>
    public void Update(float delta)
    {
        for (var node = _items.First; node != null;)
        {
            var (downLoader, next) = (node.Value, node.Next);
            downLoader.Update(delta);
            if (downLoader.IsDone)
            {
                _items.Remove(node);
                Release(downLoader);
            }
            node = next;
        }
    }

    /// <summary>Stops all downloads, which then end as failed.</summary>
    public void AbortAll()
    {
        foreach (var downLoader in _items)
            downLoader.Abort();
    }

    protected virtual DownLoader Make() => new();

    private DownLoader Take()
    {
        if (_pool.Count == 0)
            return Make();
        var downLoader = _pool[NextInPool];
        _pool.Remove(downLoader);
        downLoader.Expose();
        return downLoader;
    }

    private void Release(DownLoader downLoader)
    {
        _pool.Add(downLoader);
        downLoader.Dispose();
    }
}
