namespace Stage;

/// <summary>A pack on its way to this device.</summary>
public sealed class PackDownload : Loading<PackDownload>
{
    private const string NotReceived = "Failed to receive data";
    private const string NotWritten = "Unable to write data";

    private WebRequest? _request;

    internal PackDownload(PackStore store, string pack) => Run(store, pack);

    /// <summary>0 to 1.</summary>
    public float Progress => Done && Error == null ? 1 : _request?.Progress ?? 0;

    /// <summary>Null when it is there. Begins with "Failed to receive data" or "Unable to write data".</summary>
    public string? Error { get; private set; }

    /// <summary>False once it was released.</summary>
    public bool Valid { get; private set; } = true;

    /// <summary>Nobody asks for it any more: what is still on its way is given up, what has arrived stays.</summary>
    public void Release()
    {
        Valid = false;
        _request?.Abort();
    }

    private async void Run(PackStore store, string pack)
    {
        await Soon;
        try
        {
            Error = await Fetch(store, pack);
        }
        catch (Exception error)
        {
            // The game's own redirection can fail too.
            Error = error.Message;
        }
        if (Error != null && !Error.StartsWith(NotReceived, StringComparison.Ordinal) && !Error.StartsWith(NotWritten, StringComparison.Ordinal))
            Error = $"{NotReceived}: {Error}";
        if (Error != null && Valid)
            Log.Error($"Pack \"{pack}\" is not downloaded: {Error}");
        Complete();
    }

    /// <summary>Returns what went wrong, or null.</summary>
    private async Task<string?> Fetch(PackStore store, string pack)
    {
        if (store.IsShipped(pack))
            return null;
        var (entry, fault) = await store.Offer(pack);
        var fetched = store.Fetched.Find(pack);
        if (entry == null)
            return fetched != null ? null : fault;
        if (fetched?.Sum == entry.Sum)
            return null;
        if (!Valid)
            return "it was released";

        _request = store.Request(entry.FileName, store.Fetched.PathOf(entry), file => entry.Fits(file) ? null : "it is not what the catalogue lists");
        await _request;
        if (_request.Error == null)
            return store.Fetched.Keep(entry) ? null : $"{NotWritten}: the list of packs is not saved";
        // The location may have another version by now.
        store.ForgetOffer();
        return _request.Error;
    }
}
