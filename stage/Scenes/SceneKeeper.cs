/*
 * Changing scenes takes two steps. Load makes the scene's definition, starts loading its packs and
 * queues the request; Change later takes the oldest request, once its content is ready and it may
 * activate, and swaps the active scene for a newly built one. The permanent scene stands beside it
 * through each change and goes only with the parameterless Close.
 */
namespace Stage;

/// <summary>Knows all scenes, and changes from one to the next between two frames.</summary>
internal sealed class SceneKeeper
{
    private readonly Host _host;
    private readonly List<SceneEntry> _entries = [];
    private readonly Queue<SceneLoad> _loads = new();

    public SceneKeeper(Host host)
    {
        _host = host;
        Permanent = Open("Permanent");
        Active = Open("Empty");
        // Permanent comes first: TreeOrder numbers the list from its end, so the first scene gets
        // the highest numbers.
        All = [Permanent, Active];
    }

    public IReadOnlyList<SceneEntry> Entries => _entries;

    /// <summary>Holds what survives scene changes.</summary>
    public Scene Permanent { get; }

    public Scene Active { get; private set; }

    public IReadOnlyList<Scene> All { get; private set; }

    public SceneEvent<Scene> Loaded { get; } = new();
    public SceneEvent<Scene> Unloaded { get; } = new();

    public void Register(SceneEntry entry)
    {
        if (Find(entry.Key) != null)
            throw new ArgumentException($"Two scenes have the key \"{entry.Key}\"");
        _entries.Add(entry with { Index = _entries.Count });
    }

    public SceneEntry? Find(string key) => _entries.Find(e => e.Key == key);

    /// <summary>
    /// Only the newest waiting load is compared: with A and B queued, another B returns the same
    /// load, but another A is queued again.
    /// </summary>
    public SceneLoad Load(string key)
    {
        // Small fingers tap a button twice before its scene is there.
        if (_loads.LastOrDefault() is { } coming && coming.Key == key)
            return coming;
        var load = new SceneLoad(key, Find(key));
        if (load.Entry == null)
        {
            Log.Error($"No scene has the key \"{key}\": register it at the app's start");
            // This load never enters the queue, so Change can't complete it.
            Refuse(load);
            return load;
        }
        load.Definition = load.Entry.Make();
        load.Content = _host.Content.Load([.. load.Definition.Packs]);
        _loads.Enqueue(load);
        return load;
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
        // Only the front of the queue is looked at; a later load that is ready still waits its
        // turn.
        if (!_loads.TryPeek(out var load) || !load.Content!.IsReady || !load.MayActivate)
            return;
        _loads.Dequeue();

        Close(Active);
        Active = new Scene(load.Entry!) { Content = load.Content };
        _host.Content.Names.ScenePack = load.Definition!.Pack;
        All = [Permanent, Active];
        Build(Active, load.Definition);
        Active.Wake();
        _host.Lifecycle.StartWaiting();
        Loaded.Raise(Active);
        load.Complete();
    }

    public void Close()
    {
        Close(Active);
        Close(Permanent);
    }

    private void Close(Scene scene)
    {
        scene.Root.Active = false;
        scene.Root.DestroyNow();
        // Released only after the objects are destroyed. Scenes made by Open have no content.
        scene.Content?.Release();
        Unloaded.Raise(scene);
    }

    private void Build(Scene scene, SceneDefinition definition)
    {
        try
        {
            definition.Build(scene.Root);
        }
        catch (Exception error)
        {
            // What was built before the error stays, and Change still wakes the scene and
            // completes the load.
            _host.Log.Failed(scene, "its building", error);
        }
    }

    private Scene Open(string name)
    {
        var scene = new Scene(new SceneEntry("", name, "", () => throw new InvalidOperationException()));
        scene.Wake();
        return scene;
    }
}
