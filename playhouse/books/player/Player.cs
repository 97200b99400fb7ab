using Playhouse.Books.FlipBook;

namespace Playhouse.Books;

/// <summary>
/// Plays one book at a time: <see cref="Load"/> opens a folder, the book's own buttons and actions turn its pages, and
/// <see cref="Unload"/> leaves nothing of it behind.
/// </summary>
public sealed partial class Player : SettingsBehaviour
{
    /// <summary>Of a reader who has chosen none, and of books without one.</summary>
    private const string UsualLocale = "default";

    private static readonly PerRun<Player?> _instance = new();

    /// <summary>Makes the nodes of a scene when it is first shown, so that books open sooner.</summary>
    internal bool postInitializeScenes;

    internal MaterialPool materialPool = null!;
    internal HUD hud = null!;
    internal HUD popupHud = null!;
    internal PopupCanvas popupCanvas = null!;
    internal SceneSwitch.Effect defaultSceneSwitchEffect;
    internal PlayerStoreBinding playerStoreBinding = null!;

    /// <summary>Something hides the player until the first scene of a book stands.</summary>
    internal bool opensUnseen;
    internal SoundClip? clickSound;

    /// <summary>For books that lie on a table.</summary>
    internal Template? flipBookTemplate;

    /// <summary>Holds the two groups below, and their parameters "sceneVolume" and "popupVolume".</summary>
    internal MixGroup audioMixer = null!;

    internal MixGroup sceneAudioGroup = null!;
    internal MixGroup popupAudioGroup = null!;

    /// <summary>Names of fonts, as books may ask for them.</summary>
    internal List<string> fonts = [];

    internal string? projectId;
    internal string? path;

    /// <summary>The language of the book, set before it is loaded.</summary>
    internal string locale = UsualLocale;

    internal readonly HashSet<BaseAddon> addons = [];
    internal SceneSwitch sceneSwitch = null!;
    internal AssetsManager assetsManager = null!;
    internal AudioManager audioManager = null!;
    internal RenderOrderManager renderOrderManager = null!;
    internal QualityManager qualityManager = null!;
    internal ScreenOrientationManager screenOrientationManager = null!;

    /// <summary>For popups and the buttons around them, so that the page below stays as it is.</summary>
    internal ScreenOrientationManager popupOrientationManager = null!;

    /// <summary>When the book was made.</summary>
    internal DateTime builtTime;

    /// <summary>Where the reader is: what a later <see cref="Load"/> takes up again.</summary>
    internal Table? state;

    /// <summary>The reader reads, and no narrator.</summary>
    internal bool readMyself;

    /// <summary>Augmented books play like others, with paintings of their own: a desktop has no camera that looks for sheets.</summary>
    internal bool arDefaultPainting = true;

    /// <summary>Null for books that fill the screen with their pages.</summary>
    internal Book? flipBook;

    /// <summary>A change of the scene is on its way.</summary>
    internal bool loading;

    /// <summary>The whole book is being loaded or unloaded.</summary>
    internal bool busy;

    private ScreenOrientationManager.ScreenOrientation _orientationBefore;
    private bool _isLoaded;
    private PageButtons _pageButtons = null!;
    private PlayerPopups _popups = null!;
    private LanguageChange _languageChange = null!;

    public static Player? instance => _instance.Value.Alive();

    /// <summary>A change of the scene begins.</summary>
    public event Action? OnStartSceneChange;

    /// <summary>It has ended.</summary>
    public event Action? OnDoneSceneChange;

    public Scene? CurrentScene { get; private set; }

    /// <summary>What lies open over it.</summary>
    public Scene? CurrentPopup => _popups.Current;

    public bool Loaded => project != null && _isLoaded;

    /// <summary>The scene changes, the whole book does, or a page turns under a finger: no other change can begin.</summary>
    internal bool IsChanging => loading || busy || flipBook?.processing == true;

    /// <summary>The reader has chosen one, and the next page brings it.</summary>
    internal bool ComesInOtherLanguage => ChangeLocaleAction.Locale is { } language && language != locale;

    /// <summary>Books can send these messages, as by a stroke of the finger.</summary>
    internal static void RegisterReceivers()
    {
        MessageReceivers.Register<Player>(nameof(NextPage), static (player, _) => player.NextPage());
        MessageReceivers.Register<Player>(nameof(PreviousPage), static (player, _) => player.PreviousPage());
    }

    protected override void OnWake()
    {
        _instance.Value = this;
        // A stroke across a page is no tap, however short.
        Pointers.TapSlip = 0;
        RegisterReceivers();
        sceneSwitch ??= SceneObject.Add(new SceneSwitch { player = this });
        renderOrderManager ??= SceneObject.Add<RenderOrderManager>();
        screenOrientationManager ??= SceneObject.Add<ScreenOrientationManager>();
        popupOrientationManager ??= SceneObject.Add<ScreenOrientationManager>();
        qualityManager ??= new QualityManager();
        _pageButtons = new PageButtons(this);
        _popups = new PlayerPopups(this, _pageButtons);
        _languageChange = new LanguageChange(this);
    }

    public override void Initialize()
    {
        _instance.Value = this;
        player = this;
        _isLoaded = false;
        CurrentScene = null;
        audioManager ??= SceneObject.Add(new AudioManager { player = this });
        audioManager.Initialize();
        assetsManager ??= SceneObject.Add(new AssetsManager { player = this });
    }

    protected override void OnFrame() => _popups.FollowEscape();

    public override void OnDestroyed() => StopTweens();

    /// <summary>
    /// Sets off the first receiver of this name that is switched on: of what lies open, or else of the HUD. False without one.
    /// </summary>
    public bool CallMethod(string name)
    {
        if (busy || loading || !Loaded)
            return false;
        var receiver = FindReceiver(CurrentPopup ?? CurrentScene, name) ?? FindReceiver(project.hudScene, name);
        receiver?.Run();
        return receiver != null;
    }

    /// <summary>Whose things fingers reach through the camera over the table.</summary>
    public void SetGlobalRaycasterScene(Scene? scene) => flipBook?.cameraControl.raycaster.scene = scene;

    /// <summary>False for taps that go on from closing a popup: the button that leaves the book stands in the same corner.</summary>
    internal bool AllowsExit(PointerEvent pointer) => _popups.AllowsExit(pointer);

    internal void PlayClick() => PlayEffect(clickSound);

    /// <summary>Unless the reader has switched effects off.</summary>
    internal void PlayEffect(SoundClip? sound)
    {
        if (audioManager.Get(AudioManager.Effects))
            this.PlaySound(sound, audioManager.VolumeByTag(AudioManager.Effects));
    }

    private static MessageReceiverAction? FindReceiver(Scene? scene, string name) =>
        scene?.allSceneActions.OfType<MessageReceiverAction>().FirstOrDefault(action => action.Active && action.Method == name);
}
