namespace Stage;

/// <summary>The packs of a label on their way to this device, one after the other.</summary>
public sealed class PackDownload : AsyncOperation<PackDownload>
{
    public const string NotReceived = WebTransfer.NotReceived;
    public const string NotWritten = WebTransfer.NotWritten;

    private readonly PackStore _store;
    private WebRequest? _request;
    private long _size;
    private long _arrived;

    internal PackDownload(PackStore store, string label)
    {
        _store = store;
        Run(label);
    }

    /// <summary>The share of the missing bytes that has arrived.</summary>
    public float Progress
    {
        get
        {
            if (Done && Error == null)
                return 1;
            return _size == 0 ? 0 : Math.Min(1, (float)((double)(_arrived + (_request?.Received ?? 0)) / _size));
        }
    }

    /// <summary>Null when all is there. Begins with <see cref="NotReceived"/> or <see cref="NotWritten"/>.</summary>
    public string? Error { get; private set; }

    /// <summary>False once it was released.</summary>
    public bool Valid { get; private set; } = true;

    /// <summary>Call it when nobody asks for the pack any more: what is still on its way is given up, what has arrived stays.</summary>
    public void Release()
    {
        Valid = false;
        _request?.Abort();
    }

    private async void Run(string label)
    {
        await Soon;
        try
        {
            Error = await Fetch([.. _store.PacksOf(label).Where(pack => !_store.Has(pack)).Select(_store.Describe)]);
        }
        catch (Exception error)
        {
            // The game's own redirection can fail too.
            Error = error.Message;
        }
        if (Error != null && !Begins(NotReceived) && !Begins(NotWritten))
            Error = $"{NotReceived}: {Error}";
        if (Error != null && Valid)
            Log.Error($"\"{label}\" is not downloaded: {Error}");
        Complete();
    }

    private bool Begins(string text) => Error!.StartsWith(text, StringComparison.Ordinal);

    /// <summary>Returns what went wrong, or null.</summary>
    private async Task<string?> Fetch(CatalogueEntry[] missing)
    {
        _size = missing.Sum(pack => pack.Size);
        foreach (var pack in missing)
        {
            if (!Valid)
                return "it was released";
            _request = _store.Request(pack);
            await _request;
            if (_request.Error != null)
                return _request.Error;
            if (!await _store.Fetched.Keep(pack))
                return $"{NotWritten}: the list of packs is not saved";
            (_arrived, _request) = (_arrived + pack.Size, null);
        }
        return null;
    }
}
