namespace Playhouse.Books;

// How resources come and go. Whoever loads one takes a reference at once, and waits until it is there.
public sealed partial class AssetsManager
{
    private const int MaxDownloads = 5;

    internal readonly List<Resource> deferredResourcesToUnload = [];

    private readonly List<Resource> _arriving = [];
    private readonly List<(Resource[] Resources, Action? OnComplete)> _loads = [];

    /// <summary>Whether anything is being loaded.</summary>
    public bool Loading => _project != null || _loads.Count > 0;

    private void LoadResources(string[] keys, Action? onComplete, Func<string, string?, bool>? loads)
    {
        var wanted = keys.Select(GetResource).OfType<Resource>().Where(one => loads?.Invoke(one.key, one.tag) != false).ToArray();
        foreach (var resource in wanted)
            Hold(resource);
        if (IsThere(wanted))
            onComplete?.Invoke();
        else
            _loads.Add((wanted, onComplete));
    }

    private bool IsThere(Resource[] wanted) => !AreAddonsLoading && !Array.Exists(wanted, static one => one.loading);

    private void Hold(Resource resource)
    {
        resource.referenceCount++;
        if (resource.Loaded)
            resource.Deliver();
        else if (!resource.loading)
            Begin(resource);
    }

    private void Begin(Resource resource)
    {
        resource.loading = true;
        if (resource.bundle is { } bundle)
            Hold(bundle.resource);
        resource.loader = LoaderFor(resource);
        _arriving.Add(resource);
    }

    /// <summary>Null while it must wait: for its archive, or for other downloads. The files of a folder are all read at once.</summary>
    private IResourceLoader? LoaderFor(Resource resource)
    {
        if (resource.bundle is { } bundle)
            return bundle.resource.loading ? null : bundle.Ask(resource.filename, file => Decode(resource, file));
        var isFetched = AssetRequest.IsWebAddress(path!);
        if (isFetched && _arriving.Count(static one => one.loader != null) >= MaxDownloads)
            return null;
        var address = GetAssetPath(resource.filename);
        switch (resource.type)
        {
            case Type.ExternalImage:
                var picture = imageLoader.Get(resource.key, address);
                picture.Load();
                return picture;
            case Type.ExternalAudio when !isFetched:
                return new OpusAudioClip(address);
            default:
                return new AssetRequest(address, file => Decode(resource, file))
                {
                    TakesLong = resource.type == Type.Audio || resource.tag == PageTag,
                    IsKnownToFail = resource.hasFailed,
                };
        }
    }

    private void AdvanceLoads()
    {
        // Those who get something may ask for more.
        for (var i = 0; i < _arriving.Count;)
        {
            var resource = _arriving[i];
            if (HasArrived(resource))
                _arriving.Remove(resource);
            else
                i++;
        }
        foreach (var load in _loads.ToArray())
            if (IsThere(load.Resources) && _loads.Remove(load))
                load.OnComplete?.Invoke();
        if (!Loading)
            ReleaseDeferred();
    }

    private bool HasArrived(Resource resource)
    {
        if (resource.loader == null)
        {
            resource.loader = LoaderFor(resource);
            return false;
        }
        if (!resource.loader.IsReady())
            return false;
        resource.asset = resource.loader.Take();
        resource.loading = false;
        if (!resource.Loaded)
        {
            resource.hasFailed = true;
            resource.Unload();
            ReleaseArchive(resource);
        }
        resource.Deliver();
        return true;
    }

    /// <summary>Runs on a worker.</summary>
    private static object? Decode(Resource resource, byte[] file) => resource.type switch
    {
        Type.Image or Type.ExternalImage => PictureFile.ReadTexture(resource.key, file),
        Type.Audio or Type.ExternalAudio => SoundFile.Read(resource.key, file),
        Type.LZFCompressedData => BOR.Decode(Lzf.Decompress(file)) as Table,
        _ => file,
    };

    private void Unload(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            if (resources.TryGetValue(key, out var resource))
                Release(resource);
    }

    /// <summary>Gives one reference back. While something loads, the last one waits: it may be wanted again.</summary>
    private void Release(Resource resource)
    {
        if (resource.referenceCount == 1 && Loading)
        {
            deferredResourcesToUnload.Add(resource);
            return;
        }
        if (resource.referenceCount == 0 || --resource.referenceCount > 0)
            return;
        if (resource.Loaded)
            ReleaseArchive(resource);
        resource.Clear();
    }

    /// <summary>Gives back the reference that each file holds on its archive, from the beginning of its load on.</summary>
    private void ReleaseArchive(Resource resource)
    {
        if (resource.bundle is { } bundle)
            Release(bundle.resource);
    }

    private void ReleaseDeferred()
    {
        for (var i = deferredResourcesToUnload.Count - 1; i >= 0 && !Loading; i--)
        {
            var resource = deferredResourcesToUnload[i];
            deferredResourcesToUnload.RemoveAt(i);
            Release(resource);
        }
    }

    private void ForgetLoads()
    {
        foreach (var resource in _arriving)
            resource.Unload();
        _arriving.Clear();
        _loads.Clear();
        deferredResourcesToUnload.Clear();
    }
}
