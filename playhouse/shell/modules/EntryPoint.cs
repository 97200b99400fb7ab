namespace Playhouse.Shell;

/// <summary>A place where the app can begin: a scene, with the template that it plays if it needs one.</summary>
internal sealed record EntryPoint(string Scene, string? Template = null)
{
    /// <summary>The name by which scripts open it.</summary>
    public string Key => Template ?? Scene;

    /// <summary>Runs when the services are awake, before the scene is loaded.</summary>
    public Action? Prepare { get; init; }

    /// <summary>Goes there from wherever the app is, without the way that a child would take.</summary>
    /// <param name="rest">Seconds for which the loading screen stays over the scene; one that plays a template decides by itself.</param>
    public void Load(float rest = 0)
    {
        Prepare?.Invoke();
        if (Template == null)
            GlobalSceneManager.Instance.LoadScene(Scene, delayToHideLoadingScreen: rest);
        else
            GlobalSceneManager.Instance.LoadSceneWithLoadableAsset(Scene, Templates.Find(Template), canHideLoadingScreen: false);
    }
}
