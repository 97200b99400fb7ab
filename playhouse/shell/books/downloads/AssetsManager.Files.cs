namespace Playhouse.Shell;

// Small files of the catalogue, such as covers: from the cache, else those that ship with the app, else from the server.
public sealed partial class AssetsManager
{
    /// <summary>One more waits for its turn.</summary>
    private const int MostRemoteLoads = 6;

    private const int MostBytes = 8 << 20;
    private const float Patience = 20;

    private int activeLoadingCount;

    /// <param name="file">Its name on this device.</param>
    /// <param name="version">A copy in the cache counts only with the same one.</param>
    /// <param name="onComplete">Gets null when the file is nowhere.</param>
    public void Load(string? serverURl, string file, string version, Action<WebRequest?> onComplete,
        bool forceReload = false, bool ignoreStreamingPath = false, Action? onFail = null) =>
        Find(serverURl ?? "", file, version, onComplete, forceReload, ignoreStreamingPath, onFail).Forget();

    /// <summary>The same for a picture. When there is none, only <paramref name="onFail"/> runs.</summary>
    public void Load(string? url, string path, string version, Action<Texture?> action,
        bool forceReload = false, bool ignoreStreamingPath = false, Action? onFail = null) =>
        Load(url, path, version, request => Unpack(request, path, action, onFail).Forget(), forceReload, ignoreStreamingPath, onFail: null);

    /// <param name="path">A web address, or the full path of a file.</param>
    /// <param name="onComplete">For a file, whether it could be read or not.</param>
    public void LoadRemote(string path, Action<WebRequest> onComplete, Action? onFail) => Request(path, onComplete, onFail).Forget();

    private async Task Find(string address, string file, string version, Action<WebRequest?> onComplete,
        bool forceReload, bool ignoreStreamingPath, Action? onFail)
    {
        if (Folders.Below(cachePath, file) is not { } cached)
        {
            onFail?.Invoke();
            onComplete(null);
            return;
        }
        var shipped = Path.Combine(streamingPath, file);
        if (!forceReload && prefs.Get(file, "") == version && File.Exists(cached))
            await Request(cached, onComplete, onFail);
        else if (!forceReload && !ignoreStreamingPath && File.Exists(shipped))
            await Request(shipped, onComplete, onFail);
        else
            await Fetch(address, file, cached, version, onComplete, onFail);
    }

    /// <summary>Keeps what comes.</summary>
    private async Task Fetch(string address, string file, string cached, string version, Action<WebRequest?> onComplete, Action? onFail)
    {
        var hasCome = false;
        // A book that only ships with the app has no address.
        if (Places.IsSecure(address))
            await Request(address, request =>
            {
                hasCome = true;
                if (request.Bytes.Length > 0 && SafeFile.Write(cached, request.Bytes))
                    prefs.Set(file, version);
                onComplete(request);
            }, onFail);
        else
            onFail?.Invoke();
        if (!hasCome)
            onComplete(null);
    }

    private async Task Request(string path, Action<WebRequest> onComplete, Action? onFail)
    {
        var isLocal = Path.IsPathRooted(path);
        while (!isLocal && activeLoadingCount >= MostRemoteLoads)
            await Wait.NextFrame;
        var request = new WebRequest(isLocal ? "file://" + path : path) { IdleTimeOut = Patience, SizeLimit = MostBytes };
        if (isLocal)
        {
            await request.Send();
            onComplete(request);
            return;
        }
        activeLoadingCount++;
        await request.Send();
        activeLoadingCount--;
        if (request.Error == null)
        {
            onComplete(request);
            return;
        }
        onFail?.Invoke();
        Log.Info($"Load data: {path} \terror: {request.Error}");
    }

    private static async Task Unpack(WebRequest? request, string name, Action<Texture?> action, Action? onFail)
    {
        if (request is { Error: null } && await Task.Run(() => Read(name, request.Bytes)) is { } picture)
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
