namespace Playhouse.Books;

// The scenes of the app that some pages ask for beside them.
public sealed partial class AssetsManager
{
    private const string AddonEnding = "-addon";

    private readonly List<SceneLoad> _addonLoads = [];

    private bool AreAddonsLoading => _addonLoads.Exists(static load => !load.Done);

    /// <summary>
    /// Loads the add-ons of a page in place of the present ones. A book opens only scenes that the app has registered as add-ons.
    /// </summary>
    public void LoadSceneAddons(Scene? scene)
    {
        if (scene == null)
            return;
        UnloadAllAddons();
        foreach (var name in scene.data.GetArray<string>("addons") ?? [])
            if (Scenes.Registered.Any(known => known.Key == name + AddonEnding))
                _addonLoads.Add(Scenes.LoadAdditive(name + AddonEnding));
            else
                Log.Warn($"{scene} asks for \"{name}\", which is no add-on of this app");
    }

    public void UnloadAllAddons()
    {
        foreach (var addon in player.addons)
            addon.SceneObject.Destroy();
        player.addons.Clear();
        foreach (var load in _addonLoads)
            if (load.Done)
                UnloadAddon(load);
            else
                load.Completed += UnloadAddon;
        _addonLoads.Clear();
    }

    private static void UnloadAddon(SceneLoad load)
    {
        if (load.Scene is { } scene)
            Scenes.Unload(scene);
    }
}
