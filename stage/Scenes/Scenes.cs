namespace Stage;

/// <summary>The app's scenes: registered once at its start, then loaded one after the other.</summary>
public static class Scenes
{
    private static SceneKeeper Keeper => Host.Current.Scenes;

    public static Scene Active => Keeper.Active;

    /// <summary>Holds what survives scene changes.</summary>
    public static Scene Permanent => Keeper.Permanent;

    public static IReadOnlyList<SceneEntry> Registered => Keeper.Entries;

    /// <summary>A new scene stands and has started.</summary>
    public static event Action<Scene>? Loaded
    {
        add => Keeper.Loaded.Add(value!);
        remove => Keeper.Loaded.Remove(value!);
    }

    /// <summary>A scene is gone, and the next one not yet built.</summary>
    public static event Action<Scene>? Unloaded
    {
        add => Keeper.Unloaded.Add(value!);
        remove => Keeper.Unloaded.Remove(value!);
    }

    public static void Register<T>(string key, string? name = null, string? path = null) where T : SceneDefinition, new() =>
        Register(key, () => new T(), name, path);

    /// <summary>For scenes that differ only in what their definition is given.</summary>
    public static void Register(string key, Func<SceneDefinition> make, string? name = null, string? path = null) =>
        Keeper.Register(new SceneEntry(key, name ?? key, path ?? name ?? key, make));

    /// <summary>
    /// Until everything is there, the present scene goes on. Asked for again meanwhile, a scene still comes once. An unknown
    /// key is logged and changes nothing.
    /// </summary>
    public static SceneLoad Load(string key) => Keeper.Load(key);

    /// <summary>The first component of this kind in any scene that lives, on active objects.</summary>
    public static T? Find<T>(Search search = Search.Active) where T : class
    {
        foreach (var scene in Keeper.All)
            if (scene.Root.GetBelow<T>(search) is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(Search search = Search.Active) where T : class
    {
        var found = new List<T>();
        foreach (var scene in Keeper.All)
            scene.Root.CollectBelow(found, search);
        return found;
    }

    public static SceneObject? Find(string name) => First(o => o.Name == name);

    public static SceneObject? FindTagged(string tag) => First(o => o.Tag == tag);

    private static SceneObject? First(Predicate<SceneObject> wanted)
    {
        foreach (var scene in Keeper.All)
            if (First(scene.Root, wanted) is { } found)
                return found;
        return null;
    }

    private static SceneObject? First(SceneObject at, Predicate<SceneObject> wanted)
    {
        foreach (var child in at.Transform.Children)
        {
            if (!child.SceneObject.Active)
                continue;
            if (wanted(child.SceneObject))
                return child.SceneObject;
            if (First(child.SceneObject, wanted) is { } found)
                return found;
        }
        return null;
    }
}
