namespace Stage;

/// <summary>
/// A file that keeps up with what is in memory, and holds no frame: a worker writes it. However often it is saved, it is written once a
/// frame at most, and never before the last write is done. The app closes only when the file holds the last state.
/// </summary>
public sealed class SavedFile(string path)
{
    /// <summary>Null when nothing has been saved since the last write.</summary>
    private Func<Func<byte[]?>>? _takeState;
    private Task<bool>? _writing;

    /// <summary>The last state didn't reach the disk, which the log explains. The next save tries again.</summary>
    public bool HasFailed => _writing is { IsCompleted: true, Result: false };

    internal string Path => path;

    private bool IsBeingWritten => _writing is { IsCompleted: false };

    /// <param name="takeState">
    /// Runs in the game's thread, and does no more than copy what may change until the file is written. A worker then calls what it
    /// returns: that makes the content, or null when there is a reason to leave the file alone.
    /// </param>
    public void Save(Func<Func<byte[]?>> takeState)
    {
        _takeState = takeState;
        Host.Current.FileQueue.Expect(this);
    }

    /// <summary>True when nothing is left to do.</summary>
    internal bool Advance()
    {
        if (!IsBeingWritten)
            WriteIfDue();
        return _takeState == null && !IsBeingWritten;
    }

    /// <summary>Behind the state that is being written, if there is one.</summary>
    internal void WriteIfDue()
    {
        if (_takeState is not { } takeState)
            return;
        _takeState = null;
        var makeContent = takeState();
        _writing = Host.Current.FileQueue.Start(() => Write(makeContent));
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
