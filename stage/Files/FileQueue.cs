using System.Collections.Concurrent;

namespace Stage;

/// <summary>Reads and writes files on worker threads, one job after the other. The run ends only when all are done.</summary>
internal sealed class FileQueue(Host host)
{
    private static readonly PathComparer _paths = new();

    /// <summary>The queue whose job this thread does.</summary>
    [ThreadStatic]
    private static FileQueue? _ofWorker;

    private readonly Queue<(Task Work, Action Answer)> _running = [];

    /// <summary>What was saved since the last write began.</summary>
    private readonly Dictionary<string, (Func<Func<byte[]?>> Take, string? After)> _due = new(_paths);

    /// <summary>The files that are written until <see cref="_saving"/> is done.</summary>
    private readonly HashSet<string> _inWork = new(_paths);

    /// <summary>The last states that the disk has refused. They change in the order of the jobs: none returns over a newer one.</summary>
    private readonly ConcurrentDictionary<string, (byte[] Content, string? After)> _refused = new(_paths);

    /// <summary>Those of them that were tried once more at the end.</summary>
    private readonly HashSet<string> _givenUp = new(_paths);

    private Task _last = Task.CompletedTask;
    private Task _saving = Task.CompletedTask;

    /// <summary>That of this thread's run, for workers too.</summary>
    public static FileQueue? CurrentOrNull => _ofWorker ?? Host.CurrentOrNull?.FileQueue;

    public Log Log => host.Log;

    public DriveRetry DriveRetry { get; } = new();

    /// <summary>How often the game's own thread has waited for a file to be written; for measuring.</summary>
    public int BlockingWrites { get; set; }

    /// <summary>Files that <see cref="SafeFile"/> has to set aside before they are written.</summary>
    public ConcurrentDictionary<string, bool> Unread { get; } = new(_paths);

    /// <summary>The answer comes in the game's own thread. The job finds all files as they were saved before.</summary>
    public Task<T> Add<T>(Func<T> work)
    {
        WriteDue();
        var task = Start(work);
        var answer = new TaskCompletionSource<T>();
        _running.Enqueue((task, () => answer.SetFromTask(task)));
        return answer.Task;
    }

    /// <inheritdoc cref="SafeFile.Save"/>
    public void Save(string path, Func<Func<byte[]?>> takeState, string? after) => _due[path] = (takeState, after);

    /// <summary>Begins to write what was saved since the last frame, and completes the tasks of finished jobs.</summary>
    public void Advance()
    {
        // A slow disk gets the time for the states before.
        if (_saving.IsCompleted)
            WriteDue();
        if (host.Options.WaitForContent)
            Finish();
        while (_running.TryPeek(out var first) && first.Work.IsCompleted)
            _running.Dequeue().Answer();
    }

    /// <summary>Begins to write all that isn't on the disk, also what it has refused: the next frame may never come.</summary>
    public void WriteAll()
    {
        if (_saving.IsCompleted)
            _inWork.Clear();
        if (_due.Count == 0 && _refused.IsEmpty)
            return;
        var states = _due.ToDictionary(static state => state.Key, static state => (Take(state.Value.Take), state.Value.After), _paths);
        _due.Clear();
        _inWork.UnionWith(states.Keys);
        _saving = Start(() => Write(states));
    }

    /// <inheritdoc cref="SafeFile.IsSettled"/>
    public bool IsSettled(string path) =>
        _ofWorker == this || (!_due.ContainsKey(path) && (_saving.IsCompleted || !_inWork.Contains(path)));

    /// <inheritdoc cref="SafeFile.IsRefused"/>
    public bool IsRefused(string path) => _refused.ContainsKey(path);

    /// <inheritdoc cref="SafeFile.Settle"/>
    public byte[]? Settle(string path)
    {
        if (!IsSettled(path))
        {
            BlockingWrites++;
            Finish();
        }
        return _refused.GetValueOrDefault(path).Content;
    }

    /// <summary>Whatever was saved to this file doesn't come back later over what happens to it now.</summary>
    public void Forget(string path)
    {
        if (Settle(path) == null)
            return;
        // A worker may be trying it again.
        if (_ofWorker != this)
            Finish();
        _refused.TryRemove(path, out _);
    }

    /// <summary>Waits until all is done, whether it failed or not.</summary>
    public void Finish()
    {
        WriteDue();
        if (!_last.IsCompleted)
            Task.WaitAny(_last);
    }

    /// <summary>At the end of the run: nobody writes later what was refused by a drive that is away, so it is waited for.</summary>
    public void Close()
    {
        Finish();
        if (_refused.Keys.All(_givenUp.Contains))
            return;
        foreach (var path in _refused.Keys)
            DriveRetry.Await(path);
        WriteAll();
        Finish();
        _givenUp.UnionWith(_refused.Keys);
    }

    private void WriteDue()
    {
        if (_due.Count > 0)
            WriteAll();
    }

    /// <summary>One that fails is told as its file is written: it must neither end the game nor hold up the others.</summary>
    private static Func<byte[]?> Take(Func<Func<byte[]?>> takeState)
    {
        try
        {
            return takeState();
        }
        catch (Exception error)
        {
            return () => throw new InvalidOperationException("its state can't be taken", error);
        }
    }

    private Task<T> Start<T>(Func<T> work)
    {
        var task = _last.ContinueWith(_ => Run(work), CancellationToken.None, TaskContinuationOptions.None, TaskScheduler.Default);
        _last = task;
        return task;
    }

    private T Run<T>(Func<T> work)
    {
        _ofWorker = this;
        try
        {
            return work();
        }
        finally
        {
            _ofWorker = null;
        }
    }

    /// <summary>Where there is room for something new, there may be some for what was refused: first for what others wait for.</summary>
    private bool Write(Dictionary<string, (Func<byte[]?> MakeContent, string? After)> states)
    {
        foreach (var (path, (makeContent, after)) in states)
            Write(path, makeContent, after);
        foreach (var (path, (content, after)) in _refused.OrderBy(static state => state.Value.After != null))
            if (!states.ContainsKey(path))
                Write(path, () => content, after);
        // The task keeps them until the next save, and a painting is large.
        states.Clear();
        return true;
    }

    private void Write(string path, Func<byte[]?> makeContent, string? after)
    {
        try
        {
            var waits = after != null && IsRefused(after);
            // On a full disk the same line would come again and again.
            if (makeContent() is not { } content || (!waits && SafeFile.Replace(path, content, tells: !IsRefused(path))))
                _refused.TryRemove(path, out _);
            else
                _refused[path] = (content, after);
        }
        catch (Exception error)
        {
            // As a text alone: the log's listeners may save errors themselves, and so fail for ever.
            Log.Error($"{path} is not saved: {error}");
        }
    }
}
