namespace Playhouse.Shell;

// Small files of the catalogue, such as covers: from the cache, else those that ship with the app, else from the server.
public sealed partial class AssetsManager
{
    /// <summary>How many files are fetched at the same time; one more waits for its turn.</summary>
    private const int MaxRemoteLoads = 6;

    private const int MaxBytes = 8 << 20;

    /// <summary>Seconds without anything new after which a load has failed.</summary>
    private const float IdleTimeout = 20;

    private int activeLoadingCount;

    /// <param name="file">Its name on this device.</param>
    /// <param name="version">A copy in the cache counts only with the same one.</param>
    /// <param name="onComplete">Gets null when the file is nowhere.</param>
    public void Load(string? serverURl, string file, string version, Action<WebRequest?> onComplete,
        bool forceReload = false, bool ignoreStreamingPath = false, Action? onFail = null)
    {
        Run().Forget();

        async Task Run()
        {
            var request = await Find(serverURl ?? "", file, version, forceReload, ignoreStreamingPath);
            if (request == null)
                onFail?.Invoke();
            onComplete(request);
        }
    }

    /// <summary>Loads a picture in the same way. When there is none, only <paramref name="onFail"/> runs.</summary>
    public void Load(string? url, string path, string version, Action<Texture> action,
        bool forceReload = false, bool ignoreStreamingPath = false, Action? onFail = null) =>
        Load(url, path, version, request => Unpack(request, path, action, onFail).Forget(), forceReload, ignoreStreamingPath, onFail: null);

    /// <summary>The path of a file on this device. Null when at most the server has it.</summary>
    public string? FindHere(string file, string version, bool ignoreStreamingPath = false)
    {
        if (Folders.Below(cachePath, file) is not { } cached)
            return null;
        if (prefs.Get(file, "") == version && File.Exists(cached))
            return cached;
        var shipped = Path.Combine(streamingPath, file);
        return !ignoreStreamingPath && File.Exists(shipped) ? shipped : null;
    }

    /// <summary>Whether an address is safe. Without a connectivity check none is asked, not even one that a server once told.</summary>
    internal static bool CanAsk(string address) => AppSettings.ConnectivityCheck != "" && TrustedLocations.IsSecure(address);

    /// <param name="path">A web address, or the full path of a file.</param>
    /// <param name="onComplete">For a file, whether it could be read or not.</param>
    public void LoadRemote(string path, Action<WebRequest> onComplete, Action? onFail)
    {
        Run().Forget();

        async Task Run()
        {
            var request = await Send(path);
            if (request.Error == null || Path.IsPathRooted(path))
                onComplete(request);
            else
                onFail?.Invoke();
        }
    }

    /// <summary>Keeps what comes from the server. Null when there is nothing.</summary>
    private async Task<WebRequest?> Find(string address, string file, string version, bool forceReload, bool ignoreStreamingPath)
    {
        if (Folders.Below(cachePath, file) is not { } cached)
            return null;
        var here = forceReload ? null : FindHere(file, version, ignoreStreamingPath);
        // A book that only ships with the app has no address.
        if (here == null && !CanAsk(address))
            return null;
        var request = await Send(here ?? address);
        if (request.Error != null)
            return null;
        if (here == null && request.Bytes.Length > 0 && await SafeFile.InBackground(() => SafeFile.Write(cached, request.Bytes)))
            prefs.Set(file, version);
        return request;
    }

    private async Task<WebRequest> Send(string path)
    {
        var isLocal = Path.IsPathRooted(path);
        var request = new WebRequest(isLocal ? "file://" + path : path) { IdleTimeout = IdleTimeout, SizeLimit = MaxBytes };
        if (isLocal)
        {
            await request.Send();
            return request;
        }
        while (activeLoadingCount >= MaxRemoteLoads)
            await Wait.NextFrame;
        activeLoadingCount++;
        await request.Send();
        activeLoadingCount--;
        if (request.Error != null)
            Log.Info($"Load data: {path} \terror: {request.Error}");
        return request;
    }

    private static async Task Unpack(WebRequest? request, string name, Action<Texture> action, Action? onFail)
    {
        var reading = Task.Run(() => request is { Error: null } ? Read(name, request.Bytes) : null);
        if (Host.Current.Options.WaitForContent)
            Task.WaitAny(reading);
        if (await reading is { } picture)
            action(picture);
        else
            onFail?.Invoke();
    }

    private static Texture? Read(string name, byte[] file)
    {
        try
        {
            return PictureFile.ReadTexture(name, file);
        }
        catch (InvalidDataException)
        {
            return null;
        }
    }
}
