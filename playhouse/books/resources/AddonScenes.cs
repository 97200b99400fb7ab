namespace Playhouse.Books;

/// <summary>The scenes of the app that some pages ask for beside them.</summary>
/// <param name="addons">What is awake in these scenes, and goes first.</param>
internal sealed class AddonScenes(HashSet<BaseAddon> addons)
{
    private const string Ending = "-addon";

    private readonly List<SceneLoad> _loads = [];

    public bool AreLoading => _loads.Exists(static load => !load.Done);

    /// <summary>
    /// Loads those of a page in place of the present ones. A book opens only scenes that the app has registered as add-ons.
    /// </summary>
    public void Load(Scene page)
    {
        Unload();
        foreach (var name in page.data.GetArray<string>("addons") ?? [])
            if (Scenes.Registered.Any(known => known.Key == name + Ending))
                _loads.Add(Scenes.LoadAdditive(name + Ending));
            else
                Log.Warn($"{page} asks for \"{name}\", which is no add-on of this app");
    }

    /// <summary>One that still loads goes as soon as it is there.</summary>
    public void Unload()
    {
        foreach (var addon in addons)
            addon.SceneObject.Destroy();
        addons.Clear();
        foreach (var load in _loads)
            if (load.Done)
                Unload(load);
            else
                load.Completed += Unload;
        _loads.Clear();
    }

    private static void Unload(SceneLoad load)
    {
        if (load.Scene is { } scene)
            Scenes.Unload(scene);
    }
}
