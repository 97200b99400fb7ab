namespace Playhouse.Books;

/// <summary>The scenes of the app that some pages ask for beside them.</summary>
internal sealed class AddonScenes
{
    private const string Ending = "-addon";

    private readonly List<SceneLoad> _loads = [];

    public bool AreLoading => _loads.Exists(static load => !load.Done);

    /// <summary>In place of those that are there. A book opens only what the app has registered for that.</summary>
    public void Load(Scene? page, HashSet<BaseAddon> addons)
    {
        if (page == null)
            return;
        UnloadAll(addons);
        foreach (var name in page.data.GetArray<string>("addons") ?? [])
            if (Scenes.Registered.Any(scene => scene.Key == name + Ending))
                _loads.Add(Scenes.LoadBeside(name + Ending));
            else
                Log.Warn($"{page} asks for \"{name}\", which is no add-on of this app");
    }

    public void UnloadAll(HashSet<BaseAddon> addons)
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
