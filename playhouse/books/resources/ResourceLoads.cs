using Resource = Playhouse.Books.AssetsManager.Resource;

namespace Playhouse.Books;

/// <summary>
/// Loads resources of a book, and lets go of them. Whoever loads one takes a reference at once, and waits until it is there; it goes with
/// the last reference.
/// </summary>
/// <param name="addons">No load ends before they are there too.</param>
/// <param name="read">Begins to read the file of a resource.</param>
internal sealed class ResourceLoads(AddonScenes addons, Func<Resource, IResourceLoader> read)
{
    private readonly List<Resource> _arriving = [];
    private readonly List<(Resource[] Resources, Action? OnComplete)> _loads = [];

    /// <summary>Of files. Those in an archive that is there don't count.</summary>
    public int MaxAtOnce { get; set; } = int.MaxValue;

    public bool AreRunning => _loads.Count > 0;

    /// <summary>Given back for the last time while something loaded.</summary>
    public List<Resource> Deferred { get; } = [];

    public void Load(Resource[] wanted, Action? onComplete)
    {
        foreach (var resource in wanted)
            Hold(resource);
        if (IsThere(wanted))
            onComplete?.Invoke();
        else
            _loads.Add((wanted, onComplete));
    }

    /// <summary>Gives one reference back. While something loads, the last one waits: it may be wanted again.</summary>
    public void Release(Resource resource)
    {
        if (resource.referenceCount == 1 && AreRunning)
        {
            Deferred.Add(resource);
            return;
        }
        if (resource.referenceCount == 0 || --resource.referenceCount > 0)
            return;
        if (resource.Loaded)
            ReleaseArchive(resource);
        resource.Clear();
    }

    /// <summary>To be called in each frame.</summary>
    public void Advance()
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
        for (var i = Deferred.Count - 1; i >= 0 && !AreRunning; i--)
        {
            var resource = Deferred[i];
            Deferred.RemoveAt(i);
            Release(resource);
        }
    }

    /// <summary>For a book that closes: ends all loads, and nobody hears of them any more.</summary>
    public void Forget()
    {
        foreach (var resource in _arriving)
            resource.Unload();
        _arriving.Clear();
        _loads.Clear();
        Deferred.Clear();
    }

    private bool IsThere(Resource[] wanted) => !addons.AreLoading && !Array.Exists(wanted, static one => one.loading);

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

    /// <summary>Null while it must wait: for its archive, or for other files.</summary>
    private IResourceLoader? LoaderFor(Resource resource)
    {
        var mustWait = resource.bundle is { } bundle
            ? bundle.resource.loading
            : _arriving.Count(static one => one.loader != null) >= MaxAtOnce;
        return mustWait ? null : read(resource);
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

    /// <summary>Gives back the reference that each file holds on its archive, from the beginning of its load on.</summary>
    private void ReleaseArchive(Resource resource)
    {
        if (resource.bundle is { } bundle)
            Release(bundle.resource);
    }
}
