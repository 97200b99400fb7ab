using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>Leads from one scene of the game to the next without a loading screen, and answers the back key.</summary>
public sealed class SceneLoader : Component
{
    private TapGuard _guard = null!;

    /// <summary>Hears of the back key while no popup is open.</summary>
    public Form? currentForm { get; set; }

    /// <summary>The name of the scene that stands; while the next one is on its way, still the old one's.</summary>
    public string SceneName { get; private set; } = "";

    /// <summary>The new scene stands: the moment to let go of what belonged to the old one.</summary>
    public EventHandlers<SceneLoader> LoadBeginEvent { get; } = new();

    /// <summary>Right after <see cref="LoadBeginEvent"/>: the moment to set up what the new scene needs.</summary>
    public EventHandlers<SceneLoader> LoadEndEvent { get; } = new();

    protected override void OnWake() => _guard = SceneObject.Add(new TapGuard());

    protected override void OnFrame()
    {
        // While a popup slides or a scene is on its way, nobody else is to hear of the key either.
        if (Touches.TakeBack() && Pointers.Enabled && !GlobalSceneManager.IsChangingScenes && _guard.AllowsBackKey)
            GoBack();
    }

    /// <param name="scene">The key of the scene.</param>
    /// <param name="sceneName">What <see cref="SceneName"/> becomes.</param>
    /// <param name="loadEndAction">Runs last of all.</param>
    public bool SwitchToScene(string? scene, string sceneName, Action? loadEndAction = null)
    {
        GlobalSceneManager.Instance.LoadScene(
            scene.GetRuntimeKey(), onLoadCompleted: () => OnLoadCompleted(sceneName, loadEndAction), canShowLoadingScreen: false);
        // The old scene is still seen, but nothing in it may begin any more. The new one switches them on.
        Pointers.Enabled = false;
        return true;
    }

    /// <summary>The scene of this name stands, whoever loaded it.</summary>
    internal void OnLoadCompleted(string sceneName, Action? loadEndAction = null)
    {
        SceneName = sceneName;
        LoadBeginEvent.Raise(this);
        LoadEndEvent.Raise(this);
        loadEndAction?.Invoke();
    }

    private void GoBack()
    {
        _guard.Restart();
        PopupStyle.Click();
        if (PopupsContainer.HideActive())
            return;
        if (SceneName.Contains(ShapesScenes.MainMenu))
            BackToMenu.instance?.ToMenu();
        else
            currentForm.Alive()?.BackButton();
    }
}
