namespace Stage;

/// <summary>The app's scenes: registered once at its start, then loaded one after the other, or one beside another.</summary>
public static class Scenes
{
    private static SceneManager Manager => Host.Current.Scenes;

    /// <summary>The scene that gets what is made without a parent. Its pictures are found by name before those of the others.</summary>
    public static Scene Active
    {
        get => Manager.Active;
        set => Manager.Active = value;
    }

    /// <summary>The loaded scenes, the newest first.</summary>
    public static IReadOnlyList<Scene> Present => Manager.Present;

    /// <summary>The scene that holds what survives scene changes.</summary>
    public static Scene Permanent => Manager.Permanent;

    public static IReadOnlyList<SceneEntry> Registered => Manager.Entries;

    /// <summary>
    /// Set by a loading screen while it hides all scenes. Meanwhile their drawings may come and go without a stall, and a scene
    /// that is about to be replaced gives up its own before those of the next one come.
    /// </summary>
    public static bool AreHidden
    {
        get => Manager.AreHidden;
        set => Manager.AreHidden = value;
    }

    /// <summary>Raised when a new scene stands and has started.</summary>
    public static IEventSource<Action<Scene>> Loaded => Manager.Loaded;

    /// <summary>Raised when a scene is gone; the one that takes its place is not built yet.</summary>
    public static IEventSource<Action<Scene>> Unloaded => Manager.Unloaded;

    public static void Register<T>(string key, string? name = null, string? path = null) where T : SceneDefinition, new() =>
        Register(key, () => new T(), name, path);

    /// <summary>Registers a scene by a function, for scenes that differ only in what their definition is given.</summary>
    public static void Register(string key, Func<SceneDefinition> make, string? name = null, string? path = null) =>
        Manager.Register(new SceneEntry(key, name ?? key, path ?? name ?? key, make));

    /// <summary>
    /// Takes the place of all present scenes. Until everything is there, those go on. Asked for again meanwhile, a scene still
    /// comes once. An unknown key is logged and changes nothing.
    /// </summary>
    public static SceneLoad Load(string key) => Manager.Load(key);

    /// <summary>Loads a scene beside the present ones. They stay, and so does the active one.</summary>
    public static SceneLoad LoadAdditive(string key) => Manager.Load(key, isAdditive: true);

    /// <summary>The scene goes after this frame; the wait lasts until then. The last one stays until another takes its place.</summary>
    public static Wait Unload(Scene scene) => Manager.Unload(scene);

    /// <summary>The first component of this kind in any scene that lives, on active objects.</summary>
    public static T? Find<T>(Search search = Search.Active) where T : class
    {
        foreach (var scene in Manager.All)
            if (scene.Root.GetBelow<T>(search) is { } found)
                return found;
        return null;
    }

    public static List<T> FindAll<T>(Search search = Search.Active) where T : class
    {
        var found = new List<T>();
        foreach (var scene in Manager.All)
            scene.Root.CollectBelow(found, search);
        return found;
    }

    public static SceneObject? Find(string name) => First(o => o.Name == name);

    public static SceneObject? FindTagged(string tag) => First(o => o.Tag == tag);

    private static SceneObject? First(Predicate<SceneObject> wanted)
    {
        foreach (var scene in Manager.All)
            if (First(scene.Root, wanted) is { } found)
                return found;
        return null;
    }

    private static SceneObject? First(SceneObject at, Predicate<SceneObject> wanted)
    {
        foreach (var child in at.Transform.ChildList)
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
