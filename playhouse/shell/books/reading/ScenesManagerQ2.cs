namespace Playhouse.Shell;

/// <summary>
/// Leads from the shelves to a book, and remembers from where. Every load by <see cref="GlobalSceneManager"/> makes it forget.
/// </summary>
public sealed class ScenesManagerQ2 : Component
{
    /// <summary>Does without the usual end of a load: whoever opens the book takes the loading screen away.</summary>
    public const string PlayerScene = "Q1A_Player";

    /// <summary>The fair.</summary>
    public const string MenuScene = "Q2A_Menu";

    private static readonly PerRun<ScenesManagerQ2?> _instance = new();

    private readonly Stack<string> _scenesStack = new();
    private bool _loadingScene;

    public enum LoadingMode
    {
        LoadNext,
        ReloadCurrent,
        LoadPrevious,
    }

    /// <summary>A load begins: of the next scene, or away from the present one.</summary>
    public event Action<string?>? OnStratLoadingScene;

    /// <summary>It has ended; carries the scene that stands now, which is the old one after a failure.</summary>
    public event Action<string?>? OnDoneLoadingScene;

    public static ScenesManagerQ2 Instance => _instance.Value!;

    public bool IsLoadingScene
    {
        get => _loadingScene;
        private set
        {
            if (_loadingScene == value)
                return;
            _loadingScene = value;
            Log.Info($"{(value ? "Start" : "Finish")} loading scene {CurrentScene}");
            if (value || CurrentScene != PlayerScene)
                Signals.Get<ToggleLoadingScreenSignal>().Dispatch(value);
            (value ? OnStratLoadingScene : OnDoneLoadingScene)?.Invoke(CurrentScene);
        }
    }

    /// <summary>Null until the first scene stands.</summary>
    public string? CurrentScene { get; private set; }

    /// <summary>The scenes to go back to, the newest first.</summary>
    public IReadOnlyCollection<string> ScenesBackStack => _scenesStack;

    protected override void OnWake() => _instance.Value = this;

    protected override void OnEnable()
    {
        ListenUntilDisabled(GlobalSceneManager.Instance.AnySceneLoadStarted, Forget);
        ListenUntilDisabled(Scenes.Loaded, FollowShell);
    }

    public void SetCurrentScene(string name) => CurrentScene = name;

    public bool CanLoadScene()
    {
        if (PopupManager.GetBakStackSize() > 0)
            Log.Warn("Can't load scene before all popups not hide!");
        else if (IsLoadingScene)
            Log.Warn("Can't load scene because it is already loading!");
        else
            return true;
        return false;
    }

    public void LoadNextScene(string nextScene, LoadSceneMode loadSceneMode = LoadSceneMode.Single)
    {
        if (!CanLoadScene())
            return;
        var left = CurrentScene;
        CurrentScene = nextScene;
        Load(nextScene, left, LoadingMode.LoadNext, loadSceneMode);
    }

    /// <summary>Goes back by one scene. There must be one.</summary>
    public void LoadPreviousScene(LoadSceneMode loadSceneMode = LoadSceneMode.Single)
    {
        if (CanLoadScene())
            Load(_scenesStack.Peek(), CurrentScene, LoadingMode.LoadPrevious, loadSceneMode);
    }

    /// <summary>Loads the present scene anew. Unlike other loads, popups don't prevent this one.</summary>
    public void ReloadCurrentScene()
    {
        if (IsLoadingScene)
        {
            Log.Warn("Can't reload scene because it is already loading!");
            return;
        }
        if (CurrentScene is not { } current)
            return;
        PopupManager.Hide();
        Load(current, current, LoadingMode.ReloadCurrent, LoadSceneMode.Single);
    }

    /// <summary>Reloads the fair, if the child is there.</summary>
    public void ReloadMainMenu()
    {
        if (CurrentScene != MenuScene)
            return;
        PopupManager.HideAll();
        ReloadCurrentScene();
    }

    /// <param name="left">What stands again after a failure.</param>
    private void Load(string scene, string? left, LoadingMode mode, LoadSceneMode loadSceneMode)
    {
        IsLoadingScene = true;
        var load = loadSceneMode == LoadSceneMode.Single ? Scenes.Load(scene) : Scenes.LoadAdditive(scene);
        load.Completed += done =>
        {
            // Somebody went elsewhere meanwhile.
            if (!IsLoadingScene)
                return;
            if (done.Failed)
                CurrentScene = left;
            else
                Note(scene, left, mode);
            IsLoadingScene = false;
            if (done.IsBroken)
                GlobalSceneManager.Instance.LoadScene(left ?? GlobalSceneManager.Menu);
        };
    }

    private void Note(string scene, string? left, LoadingMode mode)
    {
        if (mode == LoadingMode.LoadPrevious)
            _scenesStack.Pop();
        else if (mode == LoadingMode.LoadNext && left != null)
            _scenesStack.Push(left);
        CurrentScene = scene;
    }

    private void Forget()
    {
        _scenesStack.Clear();
        _loadingScene = false;
    }

    private void FollowShell(Scene scene)
    {
        if (!IsLoadingScene && scene == Scenes.Active)
            SetCurrentScene(scene.Name);
    }
}
