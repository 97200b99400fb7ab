using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.ColoringBook;

/// <summary>A page to choose, as the child left it: the lines lie over the last painting.</summary>
internal sealed class IconButtonController : Component
{
    internal PageConfig Page = null!;

    /// <summary>Whether to show the lines of a page that has any.</summary>
    internal bool canAddIcon = true;
    internal SoundClip? tapSound;

    /// <summary>What the page has to say.</summary>
    internal SpeechDataContainer _speechDataContainer = null!;

    /// <summary>
    /// For the lines, and switched off until they are there. The painting is shown by the image on the icon's own object.
    /// </summary>
    internal Image _image = null!;

    /// <summary>Shows the stickers of the painting over its lines. Switched off until they are there.</summary>
    internal Image _stickers = null!;

    /// <summary>Raised when its page is about to open.</summary>
    internal readonly SceneEvent _chosen = new();

    private string? _sceneForLoading;
    private readonly List<Texture> _painting = [];

    public bool CanTap { get; set; }

    /// <summary>Whether it shows a painting.</summary>
    public bool IsPainted => _painting.Count > 0;

    protected override void OnStart()
    {
        Get<Button>()!.Clicked.Add(OnButtonClick);
        ShowPainting(Get<Image>()!, Paintings.ReadIcon(Page)).Forget();
        ShowPainting(_stickers, Paintings.ReadIconStickers(Page)).Forget();
        if (canAddIcon && Page is ColoringPageConfig page)
            ShowLines(page.IconAddress).Forget();
    }

    protected override void OnDestroy() => _painting.ForEach(static texture => texture.Dispose());

    /// <param name="scene">The key of the one in which pages are painted.</param>
    public void SetLoadingScene(string? scene) => _sceneForLoading = scene;

    public void OnButtonClick()
    {
        if (!CanTap || GlobalSceneManager.IsChangingScenes)
            return;
        SoundController.instance?.PlaySound(tapSound, 1);
        VoiceOverSpeechPreferences.SetCurrentSpeechData(_speechDataContainer.CurrentSpeechDataKey);
        PageCanvas.SelectedPage = Page;
        AppTrackQ7.Current?.NameOfObject = SceneObject.Name;
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.IndoorTapOnMiniGame);
        _chosen.Raise();
        ChangeScene();
    }

    /// <summary>Opens the page's scene, which hides the loading screen itself once the page is there.</summary>
    public void ChangeScene()
    {
        MainMenuManager.IsFromColoring = true;
        MainMenuManager.OpenedPage = Page;
        GlobalSceneManager.Instance.LoadScene(_sceneForLoading.GetRuntimeKey(), canHideLoadingScreen: false);
    }

    private async Task ShowPainting(Image image, Task<Texture?> reading)
    {
        if (await reading is not { } texture)
            return;
        if (IsGone)
        {
            texture.Dispose();
            return;
        }
        _painting.Add(texture);
        image.Sprite = new Sprite(texture);
        image.Enabled = true;
    }

    private async Task ShowLines(string address)
    {
        var load = Content.Load(address).BoundTo(SceneObject);
        await load;
        if (IsGone)
            return;
        if (load.Failed)
            Log.Error($"The sheet \"{Page.Name}\" isn't drawn: its section's folder \"pages\" needs {Page.Name}.svg");
        _image.Sprite = Content.Art(address);
        _image.Enabled = true;
    }
}
