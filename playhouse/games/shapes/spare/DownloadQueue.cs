/*
 * Download starts the first file, and from then on each finished file starts the next through
 * OnDone, so no loop waits anywhere. Files are added before that, since the share of each is
 * worked out from their number at the start. DoneEvent is raised after the last file as well as
 * after a failure, so its handlers must look at IsFail.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Files that are fetched one after another, with one progress. The first that fails ends it.</summary>
public sealed class DownloadQueue(DownloadManager? downloadManager) : IResettable
{
    private readonly List<DownloadQueueItem> _queue = [];
    private int _index;
    private float _progressAddend;
    private float _progressFactor = 1;
    /// <summary>
    /// Set only while a file is under way, which is how Download knows that it runs already.
    /// </summary>
    private DownLoader? _downLoader;

    /// <summary>0 to 1, each file for an equal share.</summary>
    public float Progress { get; private set; }

    public bool IsFail { get; private set; }

    public EventHandlers<DownloadQueue> ProgressEvent { get; } = new();
    public EventHandlers<DownloadQueue> DoneEvent { get; } = new();

    public void Add(string fileUrl, string filePath) => _queue.Add(new DownloadQueueItem(fileUrl, filePath));

    public void Clear() => _queue.Clear();

    /// <summary>Fetches all files anew. False while it runs already, and when there is nothing to ask for.</summary>
    public bool Download()
    {
        if (_downLoader != null || downloadManager == null || _queue.Count == 0)
            return false;
        // Must come before the factor is set, since it puts that back to 1.
        Expose();
        _progressFactor = 1f / _queue.Count;
        return DownloadNext();
    }

    public void Abort() => _downLoader?.Abort();

    public void Expose()
    {
        _index = 0;
        _progressAddend = 0;
        _progressFactor = 1;
        Progress = 0;
        IsFail = false;
    }

    public void Dispose()
    {
        Clear();
        ProgressEvent.Clear();
        DoneEvent.Clear();
    }

    private bool DownloadNext()
    {
        var item = _queue[_index];
        // An older file at this path goes first, so that it can't pass for the new one.
        SafeFile.Delete(item.FilePath);
        _downLoader = downloadManager!.Download(item.FileUrl, item.FilePath);
        _downLoader?.ProgressEvent.Add(OnProgress);
        _downLoader?.DoneEvent.Add(OnDone);
        return _downLoader != null;
    }

    private void OnProgress(DownLoader downLoader)
    {
        // With four files and the third half loaded, this is 0.5 + 0.5 * 0.25 = 0.625.
        Progress = _progressAddend + downLoader.Progress * _progressFactor;
        ProgressEvent.Raise(this);
    }

    private void OnDone(DownLoader downLoader)
    {
        // Freed before any event is raised, so that a handler of DoneEvent can call Download
        // again.
        _downLoader = null;
        if (downLoader.IsFail)
        {
            SafeFile.Delete(downLoader.FilePath);
            Fail(downLoader.Url);
        }
        else if (++_index >= _queue.Count)
            DoneEvent.Raise(this);
        else
        {
            _progressAddend = (float)_index / _queue.Count;
            if (!DownloadNext())
                Fail(_queue[_index].FileUrl);
        }
    }

    private void Fail(string url)
    {
        IsFail = true;
        Log.Warn($"Url={url} Fail={IsFail}");
        DoneEvent.Raise(this);
    }
}
