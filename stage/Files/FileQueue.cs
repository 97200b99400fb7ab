namespace Stage;

/// <summary>Reads and writes files on worker threads, one job after the other. The run ends only when all are done.</summary>
internal sealed class FileQueue(Host host)
{
    private readonly Queue<(Task Work, Action Answer)> _running = [];

    /// <summary>Their last states are not on the disk yet.</summary>
    private readonly List<SavedFile> _behind = [];

    private Task _last = Task.CompletedTask;

    /// <summary>How often the game's own thread has waited for a file to be written; for measuring.</summary>
    public int BlockingWrites { get; set; }

    /// <summary>Files that <see cref="SafeFile.MayReplace"/> has to set aside before they are written.</summary>
    public HashSet<string> Unread { get; } = [];

    /// <summary>The answer comes in the game's own thread. The job finds all files as they were saved before.</summary>
    public Task<T> Add<T>(Func<T> work)
    {
        _behind.ForEach(static file => file.WriteIfDue());
        var task = Start(work);
        var answer = new TaskCompletionSource<T>();
        _running.Enqueue((task, () => answer.SetFromTask(task)));
        return answer.Task;
    }

    /// <summary>The task is done as soon as the worker is.</summary>
    public Task<T> Start<T>(Func<T> work)
    {
        var log = host.Log;
        var task = _last.ContinueWith(
            _ => log.Capture(work), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
        _last = task;
        return task;
    }

    /// <summary>The file is to be written with the next frame.</summary>
    public void Expect(SavedFile file)
    {
        if (!_behind.Contains(file))
            _behind.Add(file);
    }

    /// <summary>Begins to write what was saved since the last frame, and completes the tasks of finished jobs.</summary>
    public void Advance()
    {
        _behind.ForEach(static file => file.WriteIfDueAndReady());
        _behind.RemoveAll(static file => file.TryRest());
        if (host.Options.WaitForContent)
            Finish();
        while (_running.TryPeek(out var first) && first.Work.IsCompleted)
            _running.Dequeue().Answer();
    }

    /// <summary>Begins to write all that isn't on the disk, also what it has refused: the next frame may never come.</summary>
    public void WriteAll() => _behind.ForEach(static file => file.WriteIfDueOrFailed());

    /// <inheritdoc cref="SafeFile.IsSettled"/>
    public bool IsSettled(string path) => !_behind.Exists(file => file.Path == path && file.IsPending);

    /// <inheritdoc cref="SafeFile.Settle"/>
    public void Settle(string path)
    {
        if (!IsSettled(path))
        {
            BlockingWrites++;
            Finish();
        }
        // What failed doesn't come back later over what replaces it now.
        _behind.RemoveAll(file => file.Path == path);
    }

    /// <summary>Waits until all is done, whether it failed or not.</summary>
    public void Finish()
    {
        _behind.ForEach(static file => file.WriteIfDue());
        if (!_last.IsCompleted)
            Task.WaitAny(_last);
        _behind.RemoveAll(static file => file.TryRest());
    }
}
