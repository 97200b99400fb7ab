namespace Stage;

/// <summary>
/// A file that keeps up with what is in memory, and holds no frame: a worker writes it. However often it is saved, it is written once a
/// frame at most, and never before the last write is done. The app closes only when the file holds the last state.
/// </summary>
public sealed class SavedFile(string path)
{
    private Func<Func<byte[]?>>? _takeState;
    private Task<bool>? _writing;

    /// <summary>It was saved since the last write began.</summary>
    private bool _isDue;

    /// <summary>
    /// The last state didn't reach the disk, which the log explains. The next save tries again, and so does the app when it is minimized or
    /// ends.
    /// </summary>
    public bool HasFailed => _writing is { IsCompleted: true, Result: false };

    internal string Path => path;

    internal bool IsPending => _isDue || _writing is { IsCompleted: false };

    /// <param name="takeState">
    /// Runs in the game's thread, and does no more than copy what may change until the file is written. A worker then calls what it
    /// returns: that makes the content, or null when there is a reason to leave the file alone.
    /// </param>
    public void Save(Func<Func<byte[]?>> takeState)
    {
        (_takeState, _isDue) = (takeState, true);
        Host.Current.FileQueue.Expect(this);
    }

    /// <summary>Behind the state that is being written, if there is one.</summary>
    internal void WriteIfDue()
    {
        if (_isDue)
            Write();
    }

    /// <summary>Leaves a slow disk the time for the state before.</summary>
    internal void WriteIfDueAndReady()
    {
        if (_writing is not { IsCompleted: false })
            WriteIfDue();
    }

    internal void WriteIfDueOrFailed()
    {
        if (_isDue || HasFailed)
            Write();
    }

    /// <summary>False while there is a state to write, or to write again.</summary>
    internal bool TryRest()
    {
        if (IsPending || HasFailed)
            return false;
        _takeState = null;
        return true;
    }

    private void Write()
    {
        _isDue = false;
        var makeContent = _takeState!();
        _writing = SafeFile.MayReplace(path) ? Host.Current.FileQueue.Start(() => Write(makeContent)) : Task.FromResult(false);
    }

    private bool Write(Func<byte[]?> makeContent)
    {
        try
        {
            return makeContent() is { } content && SafeFile.Write(path, content);
        }
        catch (Exception error)
        {
            // As a text alone: the log's listeners may save errors themselves, and so fail for ever.
            Log.Error($"{path} is not saved: {error}");
            return false;
        }
    }
}
