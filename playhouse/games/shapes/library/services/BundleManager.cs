namespace Playhouse.Games.Shapes;

/// <summary>Loads content packs one at a time, and keeps them until they are let go of.</summary>
public sealed class BundleManager
{
    private readonly Dictionary<string, ContentLoad> _bundles = [];
    private ContentLoad? _request;
    private string _bundlePath = "";

    public bool IsLoad => _request != null;

    /// <summary>0 to 1; 1 while nothing loads.</summary>
    public float Progress => _request?.Progress ?? 1;

    /// <summary>Raised when a load has ended, also when the pack could not be loaded.</summary>
    public EventHandlers<BundleManager> LoadedEvent { get; } = new();

    /// <summary>False when this pack is there already, or any is on its way.</summary>
    /// <param name="path">A pack's name, or the path of a folder in it.</param>
    public bool Load(string path)
    {
        if (IsLoad || _bundles.ContainsKey(path))
            return false;
        _bundlePath = path;
        _request = Content.Load(path);
        return true;
    }

    public ContentLoad? Get(string path) => _bundles.GetValueOrDefault(path);

    /// <summary>Takes in a pack that has arrived. Call it once a frame.</summary>
    public void Update()
    {
        if (_request is not { Done: true } loaded)
            return;
        if (loaded.Failed)
            loaded.Release();
        else
            _bundles.Add(_bundlePath, loaded);
        LoadedEvent.Raise(this);
        _request = null;
        _bundlePath = "";
    }

    /// <summary>Lets go of a pack.</summary>
    public void Upload(string path)
    {
        if (_bundles.Remove(path, out var bundle))
            bundle.Release();
    }

    /// <summary>Lets go of all packs, also of one on its way.</summary>
    public void UploadAll()
    {
        foreach (var bundle in _bundles.Values)
            bundle.Release();
        _bundles.Clear();
        _request?.Release();
        _request = null;
    }
}
