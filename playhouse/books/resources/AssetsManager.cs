using System.Runtime.InteropServices;

namespace Playhouse.Books;

/// <summary>
/// Holds the resources of a book. Components register for what they need; it is there from the load of their scene until no scene
/// uses it any more.
/// </summary>
public sealed partial class AssetsManager : Component
{
    /// <summary>The tag of page pictures in a book on a table, which stay until their page has turned away.</summary>
    internal const string PageTag = "page";

    internal Player player = null!;

    internal readonly Dictionary<string, Resource> resources = [];

    /// <summary>By the ids of scenes and of the project: the keys that their components want, and how many want each.</summary>
    internal readonly Dictionary<int, Dictionary<string, int>> scopeDependencies = [];

    internal readonly Dictionary<Component, List<BaseCallback>> componentDependencies = [];

    internal ImageLoader imageLoader = null!;

    private AddonScenes _addons = null!;
    private ResourceLoads _loads = null!;

    /// <summary>Whether anything is being loaded.</summary>
    public bool Loading => _project != null || _loads.AreRunning;

    /// <summary>They go once nothing is being loaded any more.</summary>
    internal List<Resource> deferredResourcesToUnload => _loads.Deferred;

    /// <summary>The callback gets the resource each time that it is loaded, and null when it is let go.</summary>
    /// <param name="owner">A component, scene or node of the book: tells with which scene the resource comes and goes.</param>
    /// <returns>Null when there is no such file.</returns>
    public BaseCallback? Register<T>(Component? owner, string? key, Action<T?> callback) where T : class
    {
        var scope = GetScope(owner);
        if (string.IsNullOrEmpty(key) || scope < 0 || GetResource(key) is not { } resource)
            return null;
        var registration = new Callback<T>(scope, resource, callback);
        resource.callbacks.Add(registration);
        var keys = In(scopeDependencies, scope);
        keys[key] = keys.GetValueOrDefault(key) + 1;
        In(componentDependencies, owner!).Add(registration);
        return registration;
    }

    public BaseCallback? Register<T, TData>(Component? owner, string? key, Action<T?, TData> callback, TData data) where T : class =>
        Register<T>(owner, key, value => callback(value, data));

    /// <summary>A resource that is loaded already. Null for any other.</summary>
    public T? GetAsset<T>(string? key) where T : class => key == null ? null : resources.GetValueOrDefault(key)?.asset as T;

    /// <summary>Ends a registration, and gives its reference to the resource back.</summary>
    /// <param name="registration">Or a component, to end all of its registrations.</param>
    public void UnRegister(object registration)
    {
        if (registration is BaseCallback callback)
            End(callback);
        else if (registration is Component component && componentDependencies.Remove(component, out var all))
            foreach (var one in all)
                End(one);
    }

    public void Load(Project project, Action? onComplete) => LoadResources(KeysOf(project), onComplete, null);

    public void Unload(Project project) => Unload(KeysOf(project));

    /// <param name="loads">Given a key and a tag, tells what takes part; null for all.</param>
    /// <param name="unloads">Likewise.</param>
    public void Load(
        Scene? scene, Action? onComplete, Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null) =>
        Change(null, scene, onComplete, loads, unloads);

    /// <inheritdoc cref="Load(Scene?, Action?, Func{string, string?, bool}?, Func{string, string?, bool}?)"/>
    public void Unload(
        Scene? scene, Action? onComplete, Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null) =>
        Change(scene, null, onComplete, loads, unloads);

    public void Load(IReadOnlySet<string> keys, Action? onComplete) => LoadResources([.. keys], onComplete, null);

    public void Unload(IReadOnlySet<string> keys) => Unload([.. keys]);

    /// <summary>The pictures of a page alone, to which a finger only begins to turn: what is shown plays on.</summary>
    internal void LoadPages(Scene scene, Action onComplete) => LoadResources(KeysOf(scene), onComplete, static (_, tag) => tag == PageTag);

    internal void UnloadPages(Scene scene) => Unload(KeysOf(scene).Where(key => resources[key].tag == PageTag));

    /// <summary>Unloads one scene and loads another. What both use stays loaded all the time.</summary>
    /// <inheritdoc cref="Load(Scene?, Action?, Func{string, string?, bool}?, Func{string, string?, bool}?)"/>
    public void SwitchScene(
        Scene? oldScene, Scene? newScene, Action? onComplete,
        Func<string, string?, bool>? loads = null, Func<string, string?, bool>? unloads = null)
    {
        var wanted = KeysOf(newScene);
        var leaving = KeysOf(oldScene).Where(key => unloads?.Invoke(key, resources[key].tag) != false).ToArray();
        Unload(leaving.Except(wanted));
        LoadSceneAddons(newScene);
        LoadResources(wanted, End, loads);

        void End()
        {
            Unload(leaving.Intersect(wanted));
            onComplete?.Invoke();
        }
    }

    /// <summary>Loads the add-ons of a page in place of the present ones.</summary>
    public void LoadSceneAddons(Scene? scene)
    {
        if (scene != null)
            _addons.Load(scene);
    }

    public void UnloadAllAddons() => _addons.Unload();

    /// <summary>Forgets the book.</summary>
    public void UnloadAll()
    {
        _loads.Forget();
        UnloadAllAddons();
        foreach (var resource in resources.Values)
            if (resource.Loaded)
                resource.Clear();
        imageLoader.ClearCache();
        resources.Clear();
        scopeDependencies.Clear();
        componentDependencies.Clear();
        ForgetProject();
    }

    /// <summary>Lets the collector free what the last scene has left behind.</summary>
    public void MemoryCleanup() => GarbageCollector.RunInBackground(GCCollectionMode.Optimized);

    protected override void OnWake()
    {
        imageLoader = SceneObject.Add<ImageLoader>();
        _addons = new AddonScenes(player.addons);
        _loads = new ResourceLoads(_addons, Read);
    }

    protected override void OnFrame()
    {
        AdvanceProject();
        _loads.Advance();
    }

    protected override void OnDestroy() => UnloadAll();

    private static TValue In<TKey, TValue>(Dictionary<TKey, TValue> all, TKey key) where TKey : notnull where TValue : new() =>
        CollectionsMarshal.GetValueRefOrAddDefault(all, key, out _) ??= new TValue();

    private static int GetScope(Component? owner) => owner switch
    {
        BaseComponent component => (component.node ?? component.Get<BaseBehaviour>())?.scene.id ?? -1,
        Project project => project.id,
        BaseBehaviour element => element.scene.id,
        _ => -1,
    };

    private string[] KeysOf(BaseBehaviour? scope) =>
        scope != null && scopeDependencies.TryGetValue(scope.id, out var keys) ? [.. keys.Keys] : [];

    private void Change(
        Scene? from, Scene? to, Action? onComplete, Func<string, string?, bool>? loads, Func<string, string?, bool>? unloads)
    {
        if (from == null && to == null)
        {
            onComplete?.Invoke();
            return;
        }
        player.audioManager.RemoveAll();
        SwitchScene(from, to, onComplete, loads, unloads);
    }

    private void LoadResources(string[] keys, Action? onComplete, Func<string, string?, bool>? loads) =>
        _loads.Load([.. keys.Select(GetResource).OfType<Resource>().Where(one => loads?.Invoke(one.key, one.tag) != false)], onComplete);

    private void Unload(IEnumerable<string> keys)
    {
        foreach (var key in keys)
            if (resources.TryGetValue(key, out var resource))
                _loads.Release(resource);
    }

    private void End(BaseCallback callback)
    {
        callback.resource.callbacks.Remove(callback);
        _loads.Release(callback.resource);
        if (!scopeDependencies.TryGetValue(callback.scope, out var keys) || !keys.TryGetValue(callback.resource.key, out var count))
            return;
        if (count > 1)
            keys[callback.resource.key] = count - 1;
        else
            keys.Remove(callback.resource.key);
    }
}
