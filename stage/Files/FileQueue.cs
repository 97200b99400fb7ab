namespace Stage;

/// <summary>Reads and writes files on worker threads, one job after the other. The run ends only when all are done.</summary>
internal sealed class FileQueue(Host host)
{
    private readonly Queue<(Task Work, Action Answer)> _running = [];
    private Task _last = Task.CompletedTask;

    /// <summary>How many files the game's own thread has written, waiting for the disk each time; for measuring.</summary>
    public int BlockingWrites { get; set; }

    public Task<T> Add<T>(Func<T> work)
    {
        var log = host.Log;
        var task = _last.ContinueWith(
            _ => log.Capture(work), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
        _last = task;
        var answer = new TaskCompletionSource<T>();
        _running.Enqueue((task, () => answer.SetFromTask(task)));
        return answer.Task;
    }

    /// <summary>Completes the tasks of finished jobs, in the game's own thread.</summary>
    public void Advance()
    {
        if (host.Options.WaitForContent)
            Finish();
        while (_running.TryPeek(out var first) && first.Work.IsCompleted)
            _running.Dequeue().Answer();
    }

    /// <summary>Waits until all is done, whether it failed or not.</summary>
    public void Finish()
    {
        if (!_last.IsCompleted)
            Task.WaitAny(_last);
    }
}
