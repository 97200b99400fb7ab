namespace Stage;

/// <summary>Loads packs on worker threads and hands them to the game's thread.</summary>
internal sealed class ContentLoader(Host host)
{
    /// <summary>Bytes of pixels that a frame brings to the graphics card: a few milliseconds' worth, so that the old scene runs on.</summary>
    private const int UploadsAFrame = 8 << 20;

    private readonly PackFolder _folder = new(host.Options.Packs);
    private readonly Dictionary<string, PackSlot> _packs = [];
    private readonly Dictionary<string, WeakReference<LoadedPack>> _left = [];
    private readonly List<PackSlot> _arriving = [];
    private readonly List<ContentLoad> _loads = [];
    private readonly TextureReturns _returns = new();
    private string? _catalogueFault;

    /// <summary>Read while the window opens; null after a failure, to be tried again.</summary>
    private Task<Catalogue>? _catalogue = Task.Run(new PackFolder(host.Options.Packs).ReadCatalogue);

    public ContentNames Names => field ??= new ContentNames(this, host.Log);

    /// <summary>Some load let go of its packs.</summary>
    public bool HasUnused { get; set; }

    public bool Has(string pack) => Find(pack) != null;

    public ContentLoad Load(params ReadOnlySpan<string> names)
    {
        var packs = new List<PackSlot>();
        foreach (var name in names)
            if (Slot(name.Split('/')[0]) is var slot && !packs.Contains(slot))
                packs.Add(slot);
        var load = new ContentLoad(this, [.. packs]);
        _loads.Add(load);
        return load;
    }

    /// <summary>Completes what the workers have finished.</summary>
    public void Advance()
    {
        _returns.Release();
        if (_arriving.Count > 0)
            TakeArrived();
        if (HasUnused)
            LeaveUnused();
        if (_loads.Count > 0)
            CompleteLoads();
    }

    /// <summary>Null while it is not there.</summary>
    public LoadedPack? Pack(string name) => _packs.GetValueOrDefault(name)?.Pack;

    private PackSlot Slot(string name)
    {
        if (_packs.TryGetValue(name, out var slot))
            return slot;
        slot = new PackSlot(name, Read(name));
        _packs.Add(name, slot);
        _arriving.Add(slot);
        return slot;
    }

    private Task<LoadedPack> Read(string name)
    {
        if (_left.Remove(name, out var left) && left.TryGetTarget(out var pack))
            return Task.FromResult(pack);
        return Find(name) is { } entry
            ? Task.Run(() => new PackReader(_folder.Read(entry), entry, _returns).Read())
            : Task.FromException<LoadedPack>(new FileNotFoundException($"the catalogue in {_folder} doesn't list it"));
    }

    private void TakeArrived()
    {
        // Before the first scene nothing is seen that could stand still.
        var isUnseen = host.Painter.Picture.Steps.IsEmpty;
        var uploads = host.Options.WaitForContent || isUnseen ? long.MaxValue : UploadsAFrame;
        for (var i = 0; i < _arriving.Count;)
        {
            var slot = _arriving[i];
            if (host.Options.WaitForContent)
                ((IAsyncResult)slot.Reading).AsyncWaitHandle.WaitOne();
            if (!slot.Reading.IsCompleted || (slot.Reading.IsCompletedSuccessfully && !Upload(slot.Reading.Result.Uploads, ref uploads)))
            {
                i++;
                continue;
            }
            _arriving.RemoveAt(i);
            if (slot.Take() is not { } error)
            {
                HasUnused |= slot.IsUnused;
                continue;
            }
            host.Log.Write(new(LogLevel.Error, $"Pack \"{slot.Name}\" can't be loaded: {error.Message}", IsDamage(error) ? null : error));
            Names.IsKnownToFail(slot.Name);
            _packs.Remove(slot.Name);
        }
    }

    /// <summary>False when the rest waits for the next frame.</summary>
    private bool Upload(Queue<Texture> pages, ref long left)
    {
        while (left > 0 && pages.TryDequeue(out var page))
        {
            left -= page.Width * page.Height * 4;
            host.Painter.Graphics.Upload(page);
        }
        return pages.Count == 0;
    }

    /// <summary>Only the collector knows who still shows a picture or plays a sound, so it is asked to look.</summary>
    private void LeaveUnused()
    {
        HasUnused = false;
        var before = _packs.Count;
        foreach (var (name, slot) in _packs)
        {
            if (!slot.IsUnused)
                continue;
            _left[name] = new WeakReference<LoadedPack>(slot.Pack!);
            _packs.Remove(name);
        }
        if (_packs.Count < before)
            GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false);
    }

    private void CompleteLoads()
    {
        // Loads that a callback begins wait for the next frame.
        for (int i = 0, left = _loads.Count; left > 0; left--)
        {
            var load = _loads[i];
            if (load.Valid && !load.IsReady)
            {
                i++;
                continue;
            }
            _loads.RemoveAt(i);
            if (load.Valid)
                Complete(load);
        }
    }

    private void Complete(ContentLoad load)
    {
        try
        {
            load.Complete();
        }
        catch (Exception error)
        {
            host.Log.Failed("A content load", "its callback", error);
        }
    }

    /// <summary>The message says it all; where in the code it was noticed would only bury it.</summary>
    private static bool IsDamage(Exception error) => error is IOException or InvalidDataException or UnauthorizedAccessException;

    private CatalogueEntry? Find(string pack)
    {
        try
        {
            _catalogue ??= Task.Run(_folder.ReadCatalogue);
            return _catalogue.GetAwaiter().GetResult().Find(pack);
        }
        catch (Exception error) when (IsDamage(error))
        {
            if (_catalogueFault != error.Message)
                host.Log.Write(new(LogLevel.Error, $"The catalogue in {_folder} can't be read: {error.Message}"));
            _catalogueFault = error.Message;
            _catalogue = null;
            return null;
        }
    }
}
