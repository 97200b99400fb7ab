namespace Stage;

/// <summary>Knows all scenes, and changes from one to the next between two frames.</summary>
internal sealed class SceneManager
{
    private readonly Host _host;
    private readonly List<SceneEntry> _entries = [];
    private readonly Queue<SceneLoad> _loads = new();
    private readonly List<Scene> _present;
    private readonly List<Scene> _leaving = [];
    private Scene _active;
    private Scene? _opening;

    public SceneManager(Host host)
    {
        _host = host;
        Permanent = Open("Permanent");
        _active = Open("Empty");
        _present = [_active];
        All = [Permanent, _active];
    }

    public IReadOnlyList<SceneEntry> Entries => _entries;

    /// <summary>Holds what survives scene changes.</summary>
    public Scene Permanent { get; }

    /// <summary>While a scene is built, wakes and starts, it is the active one: what it makes without a parent comes into it.</summary>
    public Scene Active
    {
        get => _opening ?? _active;
        set
        {
            if (!_present.Contains(value))
                throw new ArgumentException($"Scene \"{value}\" can't be the active one: it isn't loaded");
            _active = value;
            Arrange();
        }
    }

    /// <summary>The newest first.</summary>
    public IReadOnlyList<Scene> Present => _present;

    /// <summary>The permanent one, then the present ones.</summary>
    public IReadOnlyList<Scene> All { get; private set; }

    /// <summary>A scene is being built, wakes or starts.</summary>
    public bool IsOpening => _opening != null;

    /// <inheritdoc cref="Scenes.AreHidden"/>
    public bool AreHidden { get; set; }

    /// <summary>The present scenes run on unseen, and have given up their drawings for the one that comes.</summary>
    public bool HaveMadeRoom => AreHidden && _loads.TryPeek(out var next) && next.HasRoom;

    /// <summary>The last frame ended with another scene in place of all others, of which nothing was seen yet.</summary>
    public bool HaveJustChanged { get; set; }

    public SceneEvent<Scene> Loaded { get; } = new();
    public SceneEvent<Scene> Unloaded { get; } = new();

    public void Register(SceneEntry entry)
    {
        if (Find(entry.Key) != null)
            throw new ArgumentException($"Two scenes have the key \"{entry.Key}\"");
        _entries.Add(entry with { Index = _entries.Count });
    }

    public SceneEntry? Find(string key) => _entries.Find(e => e.Key == key);

    public SceneLoad Load(string key, bool isAdditive = false)
    {
        // Small fingers tap a button twice before its scene is there.
        if (_loads.LastOrDefault() is { } coming && coming.Key == key && coming.IsAdditive == isAdditive)
            return coming;
        var load = new SceneLoad(key, Find(key)) { IsAdditive = isAdditive };
        if (TryBegin(load))
            _loads.Enqueue(load);
        else
            Refuse(load);
        return load;
    }

    public Wait Unload(Scene scene)
    {
        if (_present.Contains(scene) && !_leaving.Contains(scene))
        {
            if (_present.Except(_leaving).Count() == 1)
            {
                Log.Error($"Scene \"{scene}\" stays, since no other one is loaded: load the next one, and it takes its place");
                return Wait.NextFrame;
            }
            _leaving.Add(scene);
        }
        return Wait.Until(() => scene.Root.IsGone);
    }

    private bool TryBegin(SceneLoad load)
    {
        if (load.Entry == null)
        {
            Log.Error($"No scene has the key \"{load.Key}\": register it at the app's start");
            return false;
        }
        try
        {
            load.Definition = load.Entry.Make();
            load.Content = _host.Content.Load(load.Definition.Packs, load.Definition.ArtFolders);
            return true;
        }
        catch (Exception error)
        {
            _host.Log.Failed(load.Key, "naming its packs and folders", error);
            return false;
        }
    }

    /// <summary>Whoever waits behind a loading screen hears of it as of any other end.</summary>
    private static async void Refuse(SceneLoad load)
    {
        await Wait.Soon;
        load.Complete();
    }

    /// <summary>The whole change in one block, so that no frame shows anything between the scenes.</summary>
    public void Change()
    {
        if (AreHidden && _loads.TryPeek(out var next) && next is { IsAdditive: false, HasRoom: false })
            MakeRoom(next);
        var load = TakeReady();
        if (load is { IsAdditive: false })
        {
            _leaving.AddRange(_present.Except(_leaving));
            HaveJustChanged = true;
        }
        if (_leaving.Count > 0)
            CloseLeaving();
        if (load != null)
            Open(load);
    }

    public void Close()
    {
        while (_present.Count > 0)
            Close(_present[0]);
        Close(Permanent);
    }

    /// <summary>So that the graphics card never holds two scenes at once.</summary>
    private void MakeRoom(SceneLoad next)
    {
        next.HasRoom = true;
        foreach (var scene in _present)
            scene.Folders.MakeRoom();
        foreach (var load in _host.Content.Bound)
            if (load.Owner!.Scene is { } scene && scene != Permanent)
                load.Folders.MakeRoom();
    }

    private SceneLoad? TakeReady() =>
        _loads.TryPeek(out var load) && load.Content!.IsReady && (load.MayActivate || _loads.Count > 1) ? _loads.Dequeue() : null;

    private void CloseLeaving()
    {
        // The end of one may ask for that of another.
        for (var i = 0; i < _leaving.Count; i++)
            Close(_leaving[i]);
        _leaving.Clear();
        if (_present.Count > 0 && _active.Root.IsGone)
            Active = _present[0];
    }

    private void Close(Scene scene)
    {
        scene.Root.Active = false;
        scene.Root.DestroyNow();
        scene.Content?.Release();
        scene.Folders.Clear();
        _present.Remove(scene);
        Arrange();
        Unloaded.Raise(scene);
    }

    private void Open(SceneLoad load)
    {
        var scene = load.Scene = _opening = new Scene(load.Entry!) { Content = load.Content, Pack = load.Definition!.Pack };
        load.Content!.BoundTo(scene.Root);
        _present.Insert(0, scene);
        if (!load.IsAdditive)
        {
            _active = scene;
            Chance.BeginVisit(load.Key);
        }
        Arrange();
        load.IsBroken = !TryBuild(scene, load.Definition) || load.Content.IsBroken;
        scene.Wake();
        _host.Lifecycle.StartWaiting();
        _opening = null;
        Arrange();
        Loaded.Raise(scene);
        load.Complete();
    }

    private void Arrange()
    {
        All = [Permanent, .. _present];
        // What stands beside the active scene never changes what that one finds by name.
        _host.Content.Names.Packs = [.. _present.Select(s => s.Pack).Prepend(ContentLookup.Shared).Prepend(Active.Pack).Distinct()];
    }

    private bool TryBuild(Scene scene, SceneDefinition definition)
    {
        try
        {
            definition.Build(scene.Root);
            return true;
        }
        catch (Exception error)
        {
            _host.Log.Failed(scene, "its building", error);
            return false;
        }
    }

    private Scene Open(string name)
    {
        var scene = new Scene(new SceneEntry("", name, "", () => throw new InvalidOperationException()));
        scene.Wake();
        return scene;
    }
}
