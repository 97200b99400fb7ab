/*
 * Keeps one kernel alive across the game's scenes and drives its services each frame. Waking
 * registers the services in the container, then gets the levels by restoring or downloading them,
 * after which the main menu is loaded unless only one scene is wanted. From then on the scene
 * loader's two events swap the camera and the form at each scene change. Leaving clears forms,
 * objects, singleton and container, in that order.
 */
using Playhouse.Shell;

namespace Playhouse.Games.Shapes;

/// <summary>
/// What the game keeps through all of its scenes: it makes the services, brings the levels, and puts up each scene's form. It goes when
/// the game is left, by whatever way.
/// </summary>
public sealed class Kernel : Component
{
    private static readonly PerRun<Kernel?> _singleton = new();

    internal string MainMenu = ShapesScenes.MainMenu;
    internal string MainGame = ShapesScenes.MainGame;
    internal string ExtraGame = ShapesScenes.ExtraGame;
    internal string Menu = GlobalSceneManager.Menu;
    internal Config mConfig = null!;
    internal FormSettings mFormSettings = null!;
    internal Template? mSfxManagerTemplate;
    internal Template? mVoiceManagerTemplate;
    internal Template? mMusicManagerTemplate;

    /// <summary>For a scene that is opened without the way that leads there: all is ready at once, and no other scene follows.</summary>
    internal bool _isForOneScene;

    private readonly BundleManager _bundleManager = new();
    private readonly RoutineManager _routineManager = new();
    private readonly DownloadManager _downloadManager = new();
    private readonly StatisticManager _statisticManager = new();
    private readonly List<SceneObject> _audioManagers = [];
    private SceneLoader? _sceneLoader;

    public static Kernel? Singleton => _singleton.Value.Alive();

    internal FormManager mFormManager => field ??= FormManager.GetInstance(mFormSettings);

    /// <summary>
    /// False for a second kernel and, once Leave has emptied the singleton, for this one too;
    /// frames and callbacks that come late use it to do nothing.
    /// </summary>
    private bool IsCurrent => Singleton == this;

    /// <summary>The child is in another part of the app, and no scene of this game is on its way.</summary>
    private static bool IsLeftBehind =>
        Scenes.Active.Entry.Key is { Length: > 0 } scene && !ShapesScenes.All.Contains(scene) && !GlobalSceneManager.Instance.IsLoading;

    protected override void OnWake()
    {
        Clock.TargetRate = 60;
        // A second kernel goes before it registers anything, so the first one's services and scene
        // events stay as they are.
        if (Singleton != null)
        {
            SceneObject.Destroy();
            return;
        }
        _singleton.Value = this;
        SceneObject.MakePermanent();

        _sceneLoader = Get<SceneLoader>();
        _sceneLoader?.LoadEndEvent.Add(OnSceneLoaded);
        _sceneLoader?.LoadBeginEvent.Add(OnSceneLoadBegin);
        // Must come before BringLevels: DownloadLevels resolves the LevelDownloader from the
        // container that is filled here.
        RegisterServices();
        BringLevels();
    }

    protected override void OnFrame()
    {
        if (!IsCurrent)
            return;
        _bundleManager.Update();
        _routineManager.Update(Clock.FrameTime);
        _downloadManager.Update(Clock.FrameTime);
        // Catches a way out that did not go through Leave, such as another part of the app loading
        // its own scene.
        if (IsLeftBehind)
            Leave();
    }

    protected override void OnDestroy()
    {
        _downloadManager.AbortAll();
        _bundleManager.UploadAll();
        // After Leave the singleton is already null, so this stops here; only a kernel destroyed
        // in another way takes itself out of the container.
        if (!IsCurrent)
            return;
        IoC.RemoveInstance(this);
        _singleton.Value = null;
    }

    /// <summary>Ends the game with all that it keeps. The next visit begins anew.</summary>
    internal void Leave()
    {
        mFormManager.ClearPool();
        mFormManager.DestroyAll();
        DestroyAll();
        _singleton.Value = null;
        // Has to be last, because DestroyAll finds the components to destroy by asking the
        // container.
        IoC.Init();
    }

    /// <summary>Destroys everything that outlives a scene, and itself.</summary>
    public void DestroyAll()
    {
        foreach (var component in IoC.Singleton.GetAllItem().OfType<Component>())
            component.Alive()?.SceneObject.Destroy();
        foreach (var manager in _audioManagers)
            manager.DestroyNow();
        SceneObject.Destroy();
    }

    private void RegisterServices()
    {
        var sfx = MakeAudioManager(mSfxManagerTemplate);
        var voice = MakeAudioManager(mVoiceManagerTemplate);
        var music = MakeAudioManager(mMusicManagerTemplate);

        IoC.AddInstance(this);
        IoC.AddInstance(mFormManager);
        IoC.AddInstance(_sceneLoader);
        IoC.AddInstance(sfx, AudioManager.Sfx);
        IoC.AddInstance(music, AudioManager.Music);
        IoC.AddInstance(voice, AudioManager.Voice);
        IoC.AddInstance(_statisticManager);
        IoC.AddInstance(_bundleManager);
        IoC.AddInstance(_routineManager);
        IoC.AddInstance(_downloadManager);
        IoC.AddInstance(mConfig);
        // Shares the statistics object registered above, so ratings and start counts work on the
        // same values.
        IoC.AddInstance(new RatingManager(_statisticManager, mConfig));
        IoC.AddInstance(new LevelDownloader(_routineManager, _downloadManager, mConfig));
        IoC.AddInstance(Prefs.Load("user", temporary: false));
    }

    private AudioManager? MakeAudioManager(Template? template)
    {
        if (template?.Make(Scenes.Permanent.Root) is not { } made)
            return null;
        // Noted even if the object turns out to have no AudioManager, so that DestroyAll removes
        // it all the same.
        _audioManagers.Add(made);
        return made.Get<AudioManager>();
    }

    /// <summary>
    /// Takes one of three ways. A lone scene gets files and statistics at once, without counting a
    /// start or opening the menu. With downloads allowed, accepted and a network there, the
    /// connection is checked first and DownloadLevels goes on with the answer. Otherwise the
    /// reserve is restored and the menu follows.
    /// </summary>
    private void BringLevels()
    {
        if (_isForOneScene)
        {
            LevelsRestorer.RestoreFiles();
            _statisticManager.Load();
        }
        else if (mConfig.DownloadLevels && ReadyToPlayScreen.IsAccepted
            && InternetChecker.Instance is { } internet && internet.IsInternetAvailable())
        {
            internet.CheckConnection(DownloadLevels);
        }
        else
        {
            Log.Info("Restore levels from reserve");
            LevelsRestorer.RestoreFiles();
            _routineManager.StartAction(LoadAndStart);
        }
    }

    private void DownloadLevels(bool isConnected)
    {
        // The child may have left meanwhile.
        if (!IsCurrent)
            return;
        if (!isConnected)
        {
            StartWithStoredLevels();
            return;
        }
        Log.Info("Download Levels Start");
        // Each download yields once before it can finish, so OnDone has stored its action before
        // the count of three reaches zero.
        IoC.Resolve<LevelDownloader>()!.DownloadFiles().OnDone(OnLevelsDownloaded);
    }

    private void OnLevelsDownloaded()
    {
        Log.Info("Download Levels Complete");
        StartWithStoredLevels();
    }

    /// <summary>
    /// Reached with no connection as well as after the downloads, whether these succeeded or
    /// failed, so the menu comes in each case.
    /// </summary>
    private void StartWithStoredLevels()
    {
        LevelsRestorer.TryRestoreFiles();
        _routineManager.StartAction(LoadAndStart);
    }

    private void LoadAndStart()
    {
        // Loaded before counting, so that the save builds on the stored values instead of
        // replacing them.
        _statisticManager.Load();
        _statisticManager.IncValue(StatisticKey.Start);
        _statisticManager.Save();
        RateUs.Instance?.EnterGame();
        _sceneLoader?.SwitchToScene(MainMenu, ShapesScenes.MainMenu);
    }

    /// <summary>
    /// The loader raises this just before OnSceneLoaded, so the old scene's camera is out of the
    /// container when the new one goes in.
    /// </summary>
    private void OnSceneLoadBegin(SceneLoader loader) => IoC.RemoveInstance(typeof(Camera));

    private void OnSceneLoaded(SceneLoader loader)
    {
        IoC.AddInstance(Camera.Main);
        mFormManager.ClearPool();
        // A scene without a form, such as the entry, stops here: the pool is cleared, but the
        // active forms are left alone.
        if (FormOf(loader.SceneName) is not { } form)
            return;
        // A scene that was opened alone has only now brought the pack.
        Languages.Load($"{ShapesGame.Pack}/shapes");
        // Before Activate, or the new form would be switched off along with the old ones.
        mFormManager.DeactivateAll();
        mFormManager.Activate(form);
    }

    private static string? FormOf(string scene) => scene switch
    {
        ShapesScenes.MainMenu => MainMenuForm.TypeName,
        ShapesScenes.MainGame => MainGameForm.TypeName,
        ShapesScenes.ExtraGame => ExtraGameForm.TypeName,
        _ => null,
    };
}
