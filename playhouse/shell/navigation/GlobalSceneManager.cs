using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Leads from scene to scene behind the loading screen. A load that fails leads to the menu.</summary>
public sealed class GlobalSceneManager : Component
{
    /// <summary>Key and name of the scene with the wheel of games.</summary>
    public const string Menu = "Menu";

    private static readonly PerRun<GlobalSceneManager?> _instance = new();

    internal SceneObject _loadingScreen = null!;

    private SceneLoad? _operationHandle;
    private Action? _complete;
    private Scene? _selfInitializing;

    public SceneEvent AnySceneLoadStarted { get; } = new();
    public SceneEvent AnySceneLoadCompleted { get; } = new();
    public SceneEvent MainMenuLoadCompleted { get; } = new();

    public static GlobalSceneManager Instance => _instance.Value!;

    /// <summary>A load runs, or the loading screen still lies over the scene that it brought.</summary>
    public static bool IsChangingScenes => _instance.Value is { IsLoadingScreenHidden: false } or { _loadingScreen.Active: true };

    /// <summary>The template that the opening scene is to show.</summary>
    public Template? LoadableAsset { get; private set; }

    public string CurrentSceneName => Scenes.Active.Name;

    /// <summary>The scene that was active when the latest load began.</summary>
    public string? PreviousSceneName { get; private set; }

    /// <summary>False while a load runs.</summary>
    public bool IsLoadingScreenHidden { get; private set; } = true;

    /// <summary>
    /// Another scene is on its way. Unlike <see cref="IsChangingScenes"/>, not while the new one readies itself behind the loading screen.
    /// </summary>
    public bool IsLoading => _operationHandle is { Done: false };

    /// <summary>
    /// A scene sets it as it wakes, when it ends its load and hides the loading screen by itself. It says nothing of the next scene, so
    /// one that is only passed through has no say in how the newest load ends.
    /// </summary>
    public bool SelfInitializeScreen
    {
        get => _selfInitializing == Scenes.Active;
        set => _selfInitializing = value ? Scenes.Active : null;
    }

    protected override void OnWake()
    {
        _instance.Value = this;
        SceneObject.MakePermanent();
    }

    protected override void OnEnable()
    {
        ListenUntilDisabled(Signals.Get<ToggleLoadingScreenSignal>(), OnAsked);
        // Whoever taps on chooses nothing in the scene that comes under the finger.
        ListenUntilDisabled(Scenes.Loaded, static scene => scene.Root.Add(new TapGuard()));
    }

    /// <param name="sceneName">The scene's key.</param>
    /// <param name="delayToHideLoadingScreen">Real seconds that the new scene has to settle; the load itself never waits.</param>
    public void LoadScene(string sceneName, Action? onLoadStarted = null, Action? onLoadCompleted = null,
        float delayToHideLoadingScreen = 0, bool canShowLoadingScreen = true, bool canHideLoadingScreen = true)
    {
        SceneLoadStarted(onLoadStarted, canShowLoadingScreen);
        Load(sceneName, () => SceneLoadCompleted(onLoadCompleted, delayToHideLoadingScreen, canHideLoadingScreen));
    }

    /// <summary>As <see cref="LoadScene"/>, and <see cref="SceneTransition"/> tells of its begin and its end.</summary>
    public void LoadSceneWithSceneTransition(string sceneName, Action? onLoadStarted = null, Action? onLoadCompleted = null,
        float delayToHideLoadingScreen = 0, bool canShowLoadingScreen = true, bool canHideLoadingScreen = true)
    {
        SceneTransition.OnSceneLoadBegin(sceneName);
        SceneLoadStarted(onLoadStarted, canShowLoadingScreen);
        Load(sceneName, () =>
        {
            OnSceneLoadCompleted(onLoadCompleted, delayToHideLoadingScreen, canHideLoadingScreen);
            SceneTransition.OnSceneLoadEnd(sceneName);
        });
    }

    /// <summary>As <see cref="LoadScene"/>, for a scene that shows whichever <see cref="LoadableAsset"/> it is given.</summary>
    public void LoadSceneWithLoadableAsset(string sceneName, Template? assetReference,
        float delayToHideLoadingScreen = 0, bool canShowLoadingScreen = true, bool canHideLoadingScreen = true)
    {
        LoadableAsset = assetReference;
        LoadScene(sceneName, null, null, delayToHideLoadingScreen, canShowLoadingScreen, canHideLoadingScreen);
    }

    /// <summary>Ends the load that runs; does nothing when it has ended already.</summary>
    public void SceneLoadCompleted(Action? onLoadCompleted = null, float delayToHideLoadingScreen = 0, bool canHideLoadingScreen = true)
    {
        if (IsLoadingScreenHidden)
            return;
        IsLoadingScreenHidden = true;
        OnSceneLoadCompleted(onLoadCompleted, delayToHideLoadingScreen, canHideLoadingScreen);
    }

    private void SceneLoadStarted(Action? onLoadStarted, bool canShowLoadingScreen)
    {
        IsLoadingScreenHidden = SelfInitializeScreen = false;
        Tweens.KillAll();
        StopCoroutines();
        onLoadStarted?.Invoke();
        AnySceneLoadStarted.Raise();
        if (canShowLoadingScreen)
            ToggleLoadingScreen(true);
        PreviousSceneName = CurrentSceneName;
    }

    private void Load(string key, Action complete)
    {
        var load = Scenes.Load(key);
        // A scene that is asked for twice comes once.
        if (load != _operationHandle)
            load.Completed += OnLoaded;
        (_operationHandle, _complete) = (load, complete);
    }

    private void OnLoaded(SceneLoad load)
    {
        if (load != _operationHandle)
            return;
        // It knows its scene, and would keep it when another way leads on.
        _operationHandle = null;
        if (load.Failed || load.IsBroken)
            Recover(load.Key);
        else if (!SelfInitializeScreen)
            _complete!();
    }

    private void Recover(string failedKey)
    {
        if (failedKey == Menu)
        {
            Log.Error("The menu could not be loaded");
            Pointers.Enabled = true;
            ToggleLoadingScreen(false);
            return;
        }
        Log.Error($"Scene \"{failedKey}\" could not be loaded: back to the menu");
        UserPreferences.Instance.IsFromMainMenu = false;
        LoadScene(Menu);
    }

    private void OnSceneLoadCompleted(Action? onLoadCompleted, float delayToHideLoadingScreen, bool canHideLoadingScreen)
    {
        // First, so that a load which one of the listeners begins stops it.
        if (canHideLoadingScreen)
            StartCoroutine(HideLoadingScreen(delayToHideLoadingScreen));

        onLoadCompleted?.Invoke();
        AnySceneLoadCompleted.Raise();
        if (CurrentSceneName == Menu)
            MainMenuLoadCompleted.Raise();
    }

    // Not a tween: a scene that kills them all would stay covered for ever.
    private IEnumerator<Wait> HideLoadingScreen(float delay)
    {
        yield return Wait.RealSeconds(delay);
        if (!SelfInitializeScreen)
            ToggleLoadingScreen(false);
    }

    /// <summary>A scene that gets ready only after it was left must not uncover the next one, which is still on its way.</summary>
    private void OnAsked(bool state)
    {
        if (state || _operationHandle is not { Done: false, Scene: null })
            ToggleLoadingScreen(state);
    }

    private void ToggleLoadingScreen(bool state)
    {
        _loadingScreen.Active = state;
        IsLoadingScreenHidden = !state;
    }
}
