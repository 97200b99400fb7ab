namespace Stage;

/// <summary>Loads packs on worker threads, hands them to the game's thread, and has the folders that loads name unpacked.</summary>
internal sealed class ContentLoader(Host host)
{
    /// <summary>
    /// Bytes of pixels that a frame brings to the graphics card: a few milliseconds' worth, so that the old scene runs on.
    /// </summary>
    private const int UploadsAFrame = 4 << 20;

    /// <summary>Bytes of pixels that a frame brings to the graphics card while only a loading screen has to run on.</summary>
    private const int UploadsAHiddenFrame = 32 << 20;

    private readonly Dictionary<string, PackSlot> _packs = [];

    /// <summary>Let go of by all loads, but someone may still show their pictures.</summary>
    private readonly Dictionary<string, WeakReference<LoadedPack>> _released = [];

    private readonly List<PackSlot> _arriving = [];
    private readonly List<ContentLoad> _loads = [];

    public PackStore Store { get; } = new(host.Options);

    public ContentLookup Names => field ??= new ContentLookup(this);

    public PageStreamer Pages { get; } = new(host.Painter.Graphics);

    public StallDetector Stalls { get; } = new(host);

    /// <summary>The loads that end with an object.</summary>
    public List<ContentLoad> Bound { get; } = [];

    /// <summary>Whether a load has let go of its packs, so that some may have to be released.</summary>
    public bool HasUnused { get; set; }

    /// <summary>Whether the app speaks another language, so that other sounds have to be decoded ahead.</summary>
    public bool HasNewLanguage { get; set; }

    public bool Has(string pack) => Store.Has(pack);

    /// <param name="packs">Those that are only read.</param>
    /// <param name="names">The packs, folders and single things whose drawings come to the graphics card too.</param>
    public ContentLoad Load(IEnumerable<string> packs, IReadOnlyList<string> names)
    {
        var all = packs.Concat(names).Select(name => name.Split('/')[0]).Distinct();
        var load = new ContentLoad(this, [.. all.Select(SlotOf)], [.. names]);
        // At once, so that a folder stays which it shares with a load that is released in this frame.
        load.HoldFolders();
        _loads.Add(load);
        return load;
    }

    /// <summary>Before each frame: takes off the graphics card what the last one has let go of.</summary>
    public void ClearUp()
    {
        foreach (var load in Bound)
            if (load.Owner!.IsGone)
                load.Release();
        Bound.RemoveAll(static load => !load.Valid);
        if (!Pages.HasReleased)
            return;
        // What cameras have left to be drawn on demand may show these pages.
        host.Painter.FinishOffscreen();
        Pages.DropReleased();
    }

    /// <summary>Completes what the workers have finished.</summary>
    public void Advance()
    {
        host.Painter.Graphics.ReleaseQueue.Release();
        if (_arriving.Count > 0)
            TakeArrived();
        if (HasNewLanguage)
            DecodeOtherSounds();
        if (HasUnused)
            ReleaseUnused();
        host.Scenes.HaveJustChanged = false;
        foreach (var load in _loads)
            load.HoldFolders();
        SendPages();
        if (_loads.Count > 0)
            CompleteLoads();
    }

    /// <summary>A loaded pack; null until it is there.</summary>
    public LoadedPack? Pack(string name) => _packs.GetValueOrDefault(name)?.Pack;

    private PackSlot SlotOf(string name)
    {
        if (_packs.TryGetValue(name, out var slot))
            return slot;
        slot = new PackSlot(name, Read(name));
        _packs.Add(name, slot);
        _arriving.Add(slot);
        return slot;
    }

    private Task<LoadedPack> Read(string name) =>
        _released.Remove(name, out var released) && released.TryGetTarget(out var pack)
            ? Task.FromResult(pack)
            : Store.Read(name);

    private void TakeArrived()
    {
        for (var i = 0; i < _arriving.Count;)
        {
            var slot = _arriving[i];
            if (host.Options.WaitForContent)
                Task.WaitAny(slot.Reading);
            if (!slot.Reading.IsCompleted)
            {
                i++;
                continue;
            }
            _arriving.RemoveAt(i);
            if (slot.Take() is { } error)
                Refuse(slot.Name, error);
            else
                HasUnused |= slot.IsUnused;
            DecodeSounds(slot);
        }
    }

    private void DecodeOtherSounds()
    {
        HasNewLanguage = false;
        foreach (var slot in _packs.Values)
            DecodeSounds(slot);
    }

    private void DecodeSounds(PackSlot slot)
    {
        if (!host.Options.WaitForContent)
            slot.Pack?.DecodeSounds(Names.Language);
    }

    /// <summary>Logs why a pack can't be loaded and forgets it, so that the next request tries again.</summary>
    private void Refuse(string pack, Exception error)
    {
        Log.Error($"Pack \"{pack}\" can't be loaded: {error.Message}", PackFolder.IsDamage(error) ? null : error);
        if (error is InvalidDataException)
            Store.Fetched.Remove(pack);
        Names.MarkReported(pack);
        _packs.Remove(pack);
    }

    private void SendPages()
    {
        if (host.Options.WaitForContent)
            Pages.Finish();
        else
            Pages.Advance(host.Scenes.AreHidden ? UploadsAHiddenFrame : UploadsAFrame);
    }

    /// <summary>Lets go of packs that no load needs. Only the collector knows who still shows a picture or plays a sound of them.</summary>
    private void ReleaseUnused()
    {
        HasUnused = false;
        var before = _packs.Count;
        foreach (var (name, slot) in _packs)
        {
            if (!slot.IsUnused)
                continue;
            _released[name] = new WeakReference<LoadedPack>(slot.Pack!);
            _packs.Remove(name);
        }
        if (host.Scenes.HaveJustChanged && host.Painter.Graphics.TakesPixels)
            ReleaseOldScene();
        else if (_packs.Count < before)
            GarbageCollector.RunInBackground();
    }

    /// <summary>
    /// Frees the old scene's memory before the new one's first drawings come. Nothing moves yet, so nobody sees the wait.
    /// </summary>
    private void ReleaseOldScene()
    {
        // Otherwise the collector keeps what is free for later, up to half as much again as is in use.
        GarbageCollector.ReturnMemory();
        GC.WaitForPendingFinalizers();
        host.Painter.Graphics.ReleaseQueue.Release();
        host.Painter.Graphics.ForgetRemoved();
        NativeHeap.ReturnFreePages();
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
                load.Complete();
        }
    }
}
