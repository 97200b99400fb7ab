namespace Playhouse.Shell;

/// <summary>Loads the covers of a shelf, and keeps them as long as it stands.</summary>
public sealed class CoversData : Component
{
    /// <summary>A server that has no cover may send a tiny picture.</summary>
    private const int LargestStandIn = 10;

    private readonly Dictionary<string, Texture> _textures = [];
    private readonly Dictionary<string, List<Action<Texture>?>> _waiting = [];
    private readonly HashSet<string> _reading = [];
    private bool _isDestroyed;

    /// <summary>Covers that lie on this device are on their way. Those that only a server has don't count.</summary>
    public bool IsReading => _reading.Count > 0;

    protected override void OnDestroy()
    {
        _isDestroyed = true;
        Clear();
    }

    /// <summary>Hands over the cover, at once if it is here already.</summary>
    /// <param name="path">The name of its file on this device.</param>
    public void LoadImage(string? url, string? path, string version, Action<Texture>? callback)
    {
        if (string.IsNullOrEmpty(path))
            return;
        if (GetTexture2D(path) is { } known)
        {
            callback?.Invoke(known);
            return;
        }
        if (!_waiting.TryGetValue(path, out var waiting))
            _waiting.Add(path, waiting = []);
        waiting.Add(callback);
        LoadTexture(url, path, version, path, ignoreStreamingPath: false);
    }

    /// <param name="key">The key by which it is found afterwards.</param>
    public void LoadTexture(string? url, string path, string version, string key, bool ignoreStreamingPath)
    {
        if (AssetsManager.instance.FindHere(path, version, ignoreStreamingPath) != null)
            _reading.Add(key);
        AssetsManager.instance.Load(url, path, version, picture =>
        {
            Keep(key, picture);
            _reading.Remove(key);
        }, forceReload: false, ignoreStreamingPath, onFail: () => _reading.Remove(key));
    }

    /// <summary>Null until it has been loaded.</summary>
    public Texture? GetTexture2D(string path) => _textures.GetValueOrDefault(path);

    /// <summary>Finds a cover whose key tells its version too, as in "cover.png-2".</summary>
    public Texture? GetTexture2D(string path, int version) => GetTexture2D($"{path}-{version}");

    public void Clear()
    {
        foreach (var texture in _textures.Values)
            texture.Dispose();
        _textures.Clear();
    }

    /// <summary>Null when there is no such file, or no picture in it.</summary>
    public static Texture? LoadPNG(string filePath) => File.Exists(filePath) ? LoadTextureFromCache.GetTextureByPath(filePath) : null;

    private void Keep(string key, Texture picture)
    {
        // Of two loads for one cover, the later one isn't needed.
        if (_isDestroyed || picture.Width <= LargestStandIn || picture.Height <= LargestStandIn || !_textures.TryAdd(key, picture))
        {
            picture.Dispose();
            return;
        }
        if (_waiting.Remove(key, out var waiting))
            foreach (var callback in waiting)
                callback?.Invoke(picture);
    }
}
