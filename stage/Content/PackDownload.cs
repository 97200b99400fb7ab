using System.Security.Cryptography;

namespace Stage;

/// <summary>A pack on its way to this device.</summary>
public sealed class PackDownload : Loading<PackDownload>
{
    private WebRequest? _request;

    internal PackDownload(PackStore store, string pack) => Run(store, pack);

    /// <summary>0 to 1.</summary>
    public float Progress => Done && Error == null ? 1 : _request?.Progress ?? 0;

    /// <summary>Null when it is there. Holds "Failed to receive data" or "Unable to write data".</summary>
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
        Error = await Fetch(store, pack);
        if (Error != null && Valid)
            Log.Error($"Pack \"{pack}\" is not downloaded: {Error}");
        Complete();
    }

    private async Task<string?> Fetch(PackStore store, string pack)
    {
        if (store.IsShipped(pack))
            return null;
        var (catalogue, fault) = await store.Offer();
        if (catalogue?.Find(pack) is not { } entry)
            return $"Failed to receive data: {fault ?? "its location doesn't have it"}";
        if (!Valid || store.Fetched.Find(pack)?.Sum == entry.Sum)
            return null;

        var path = store.Fetched.PathOf(entry);
        _request = new WebRequest(store.AddressOf(entry.FileName)) { File = path + ".coming" };
        await _request.Send();
        if (_request.Error is { } error)
            return error.StartsWith("Unable", StringComparison.Ordinal) ? error : $"Failed to receive data: {error}";
        if (await Task.Run(() => Check(path + ".coming", entry)) is { } damage)
            return damage;
        store.Fetched.Keep(entry);
        return null;
    }

    /// <summary>Only what is exactly as listed takes the place of what was there.</summary>
    private static string? Check(string path, CatalogueEntry entry)
    {
        try
        {
            using (var file = File.OpenRead(path))
                if (file.Length != entry.Size || Convert.ToHexStringLower(SHA256.HashData(file)) != entry.Sum)
                    return "Failed to receive data: it is not what the catalogue lists";
            File.Move(path, path[..^".coming".Length], overwrite: true);
            return null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return $"Unable to write data: {error.Message}";
        }
        finally
        {
            File.Delete(path);
        }
    }
}
