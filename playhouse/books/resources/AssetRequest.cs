namespace Playhouse.Books;

/// <summary>
/// Reads a file of a book and makes something of it, on a worker. The files of a folder are read side by side and are there in the next
/// frame, which waits for them: books load behind a still picture.
/// </summary>
internal sealed class AssetRequest : IResourceLoader
{
    /// <summary>
    /// The most bytes that a file of a book may have, unpacked. None comes near it, but without a limit some KB could fill the memory.
    /// </summary>
    public const int MaxBytes = 32 << 20;

    private readonly string _path;
    private readonly Func<byte[], object?> _decode;
    private readonly Download? _download;
    private Task<object?>? _work;

    /// <param name="path">Of a file, or its web address.</param>
    public AssetRequest(string path, Func<byte[], object?> decode)
    {
        (_path, _decode) = (path, decode);
        if (IsWebAddress(path))
            _download = new Download(path);
        else
            _work = Task.Run(() => decode(File.ReadAllBytes(path)));
    }

    /// <param name="read">Gives the bytes of a file that lies inside of another one.</param>
    public AssetRequest(string path, Func<byte[]> read, Func<byte[], object?> decode)
    {
        (_path, _decode) = (path, decode);
        _work = Task.Run(() => decode(read()));
    }

    /// <summary>
    /// For large files, and for pictures that come while a finger turns a page: no frame waits for them, except where tests and scripts ask
    /// for that.
    /// </summary>
    public bool TakesLong { get; init; }

    /// <summary>Keeps a second failure of the same file out of the log.</summary>
    public bool IsKnownToFail { get; init; }

    /// <summary>From 0 to 1.</summary>
    public float Progress => _download?.Progress ?? 1;

    /// <summary>Null when there is no such file, or it is damaged.</summary>
    public object? Value { get; private set; }

    /// <summary>Why there is no value.</summary>
    public string? Error { get; private set; }

    public static bool IsWebAddress(string path) => path.StartsWith("http", StringComparison.OrdinalIgnoreCase) && path.Contains("://");

    public bool IsReady()
    {
        if (_work == null)
        {
            if (_download!.IsOver())
                _work = Decode(_download);
            return false;
        }
        if (TakesLong && !_work.IsCompleted && !Host.Current.Options.WaitForContent)
            return false;
        Take(_work);
        return true;
    }

    public void Unload()
    {
        _download?.Abort();
        (Value as IDisposable)?.Dispose();
        Value = null;
    }

    object? IResourceLoader.Take()
    {
        if (Error != null && !IsKnownToFail)
            Log.Error(Error);
        return Value;
    }

    private Task<object?> Decode(Download download)
    {
        if (download.Error is { } error)
            return Task.FromException<object?>(new IOException(error));
        var file = download.Bytes;
        return Task.Run(() => _decode(file));
    }

    private void Take(Task<object?> work)
    {
        try
        {
            Value = work.GetAwaiter().GetResult();
        }
        catch (Exception error)
        {
            // Whatever is in the file costs only those who want it.
            Error = $"{_path} can't be read: {error.Message}";
        }
    }
}
