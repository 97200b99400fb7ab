using System.Globalization;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;
using Scene = Playhouse.Books.Scene;

namespace Director.Books;

/// <summary>
/// Opens books without the app around them: those that are shipped, the one that is being made, or one from a server in the network of
/// its developers. It answers for the app, and leads to any scene of the book.
/// </summary>
internal sealed class PlayerTest : Component
{
    private const float FadeSeconds = 0.5f;
    private const string LocalBook = "out";

    internal UiGroup fadeScreen = null!;
    internal Player player = null!;
    internal PlayerStoreBinding? playerStoreBinding;

    /// <summary>What is there while no book is open.</summary>
    internal SceneObject uiGo = null!;

    /// <summary>What lies over an open book.</summary>
    internal SceneObject uiBook = null!;

    internal InputField? inputField;
    internal BuildDate buildDate = null!;
    internal Toggle lowQuality = null!;
    internal Toggle multitouchToggle = null!;

    /// <summary>Augmented books show the paintings that come with them.</summary>
    internal Toggle defaultArPaintToggle = null!;

    internal SceneObject contents = null!;
    internal SceneObject contentsWrapper = null!;

    /// <summary>The pattern of all buttons in the contents; the wrapper's first child.</summary>
    internal Button contentsButton = null!;

    /// <summary>Address of the server that makes books for their developers.</summary>
    internal string buildServer = "";

    /// <summary>Opened at once, for scripts and tours: several fingers count, and only the book is seen.</summary>
    internal ShippedBook? first;

    internal string locale = "default";
    internal bool isRated;

    /// <summary>A scene of a book can be seen, and nothing is on its way.</summary>
    public bool IsOpen => player is { Loaded: true, loading: false, busy: false } && !fadeScreen.SceneObject.Active;

    protected internal override void OnEnable()
    {
        // To film pages as they turn.
        DeveloperOverlay.AddAction(nameof(Player.NextPage), player.NextPage);
        DeveloperOverlay.AddAction(nameof(Player.PreviousPage), player.PreviousPage);
    }

    protected internal override void OnDisable()
    {
        DeveloperOverlay.RemoveAction(nameof(Player.NextPage));
        DeveloperOverlay.RemoveAction(nameof(Player.PreviousPage));
    }

    protected internal override void OnStart()
    {
        Clock.TargetRate = 30;
        Touches.MultiTouch = false;
        contents.Active = uiBook.Active = false;
        uiGo.Active = fadeScreen.SceneObject.Active = true;
        player.locale = locale;
        multitouchToggle.SetQuietly(Touches.MultiTouch);
        defaultArPaintToggle.SetQuietly(player.arDefaultPainting);
        playerStoreBinding?.onScreenshot = path => Log.Info($"Screenshot {path}");
        if (first == null)
            return;
        SetLanguage(Languages.Code);
        multitouchToggle.IsOn = true;
        LoadShipped(first);
    }

    public void SetLanguage(string locale) => this.locale = player.locale = locale;

    public void ToggleDefaultArPaint() => player.arDefaultPainting = defaultArPaintToggle.IsOn;

    public void LoadDefault() => LoadLocal(LocalBook, Path.Combine(Folders.Shipped, LocalBook));

    public void LoadShipped(ShippedBook book) => LoadLocal(book.Id, book.Folder);

    /// <summary>The one whose id was typed, or the local one.</summary>
    public void LoadBook()
    {
        if (inputField?.Text is not { Length: > 0 } id)
        {
            LoadDefault();
            return;
        }
        uiGo.Active = false;
        Load(id, $"{buildServer}/builds/out/{id}", UnloadBook);
    }

    public void UnloadBook()
    {
        uiBook.Active = contents.Active = false;
        AnswerNoMore();
        Show(fadeScreen, 0);
        TweenUI.Value(FadeSeconds).OnUpdate(alpha => fadeScreen.Alpha = alpha)
            .OnComplete(() => player.Unload(() =>
            {
                UpdateContents();
                uiGo.Active = true;
                inputField?.Text = "";
            }))
            .Start(this);
    }

    public void ShowContents()
    {
        contents.Active = true;
        if (!player.Loaded)
            return;
        foreach (var (scene, button) in player.project.scenes.Zip(ContentsButtons()))
        {
            button.Get<Button>()!.Interactable = scene != player.CurrentScene && scene != player.CurrentPopup;
            var isOff = scene is { isEnabled: false, type: Scene.Type.Scene2D or Scene.Type.Scene3D };
            button.Child(1).Get<Label>()!.Text = isOff ? "disabled" : "";
        }
    }

    public void HideContents() => contents.Active = false;

    /// <summary>A button for each scene of the book.</summary>
    public void UpdateContents()
    {
        foreach (var button in ContentsButtons())
            button.Destroy();
        contentsButton.SceneObject.Active = false;
        if (!player.Loaded)
            return;
        foreach (var scene in player.project.scenes)
            AddToContents(scene);
    }

    protected internal override void OnDestroy()
    {
        TweenUI.Stop(this);
        Touches.MultiTouch = true;
    }

    private SceneObject[] ContentsButtons() =>
        [.. contentsWrapper.Transform.Children.Select(child => child.SceneObject)
            .Where(button => button != contentsButton.SceneObject && !button.IsGone)];

    private void AddToContents(Scene scene)
    {
        var button = contentsButton.SceneObject.Copy();
        button.Name = scene.id.ToString(CultureInfo.InvariantCulture);
        button.Active = true;
        var label = scene.SceneObject.Name;
        button.Child(0).Get<Label>()!.Text = scene.type switch
        {
            Scene.Type.HUD or Scene.Type.HUDPopup => $"<color=#ff0000>{label}</color>",
            Scene.Type.Popup => $"<color=#c0c000>{label}</color>",
            _ => label,
        };
        button.Get<Button>()!.Clicked.Add(() =>
        {
            HideContents();
            if (scene.type == Scene.Type.Popup)
                player.ShowPopup(scene);
            else
                player.SwitchToScene(scene);
        });
    }

    private void LoadLocal(string id, string folder)
    {
        contents.Active = uiBook.Active = uiGo.Active = false;
        player.locale = locale;
        Load(id, folder, () =>
        {
            UnloadBook();
            uiGo.Active = fadeScreen.SceneObject.Active = true;
        });
    }

    private void Load(string id, string folder, Action onFail)
    {
        if (lowQuality.IsOn)
            folder += "-lowres";
        Touches.MultiTouch = multitouchToggle.IsOn;
        isRated = false;
        Answer();
        player.OnStartSceneChange -= ShowTable;
        player.OnStartSceneChange += ShowTable;
        player.Load(id, folder, () => Show(id), _ => onFail(), Prefs.Get($"book-state-{id}") as Table);
    }

    private void Show(string id)
    {
        player.state?["id"] = id;
        UpdateContents();
        buildDate.Suffix = player.builtTime > default(DateTime)
            ? ", Book: " + player.builtTime.ToString("MMM dd HH:mm:ss yyyy", CultureInfo.InvariantCulture)
            : "";
        if (player.flipBook == null)
            Uncover();
    }

    /// <summary>A book on a table is seen before it opens.</summary>
    private void ShowTable()
    {
        player.OnStartSceneChange -= ShowTable;
        if (player.flipBook != null)
            Uncover();
    }

    private void Uncover() =>
        TweenUI.Value(FadeSeconds).From(1).To(0).OnUpdate(alpha => fadeScreen.Alpha = alpha)
            .OnComplete(() =>
            {
                fadeScreen.SceneObject.Active = false;
                uiBook.Active = first == null;
            })
            .Start(this);

    private static void Show(UiGroup group, float alpha)
    {
        group.SceneObject.Active = true;
        group.Alpha = alpha;
    }

    private void Answer()
    {
        if (playerStoreBinding is not { } host)
            return;
        host.isRated = () => isRated;
        host.onRate = onComplete =>
        {
            isRated = true;
            onComplete();
        };
        host.onOpenSocialPage = (url, onComplete) =>
        {
            Links.OpenPage(url.Trim());
            onComplete();
        };
        host.onOpenUrl = url => Links.OpenPage(url.Trim());
        host.onSwitchBackToStore = UnloadBook;
    }

    private void AnswerNoMore()
    {
        if (playerStoreBinding is not { } host)
            return;
        host.isRated = null;
        host.onRate = null;
        host.onOpenSocialPage = null;
        host.onOpenUrl = null;
        host.onSwitchBackToStore = null;
    }
}
