using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.ColoringBook;

/// <summary>Switches between the row of sections and the pages of one of them.</summary>
internal sealed class MainMenuManager : Component
{
    /// <summary>Its object and that of the pages start inactive; from then on exactly one of them is active.</summary>
    internal ColoringMainScroll _coloringMainScroll = null!;
    internal SelectionPagesController _selectionPagesController = null!;
    internal ColoringControll? _coloringUi;
    internal Color _mainMenuColor;
    internal string? _mainMenuScene = GlobalSceneManager.Menu;

    private static readonly PerRun<bool> _isFromColoring = new();
    private static readonly PerRun<PageConfig?> _openedPage = new();

    private Camera _camera = null!;

    /// <summary>Whether a page was opened: the menu's next start shows the pages beside it.</summary>
    public static bool IsFromColoring
    {
        get => _isFromColoring.Value;
        set => _isFromColoring.Value = value;
    }

    /// <summary>The page that was opened last.</summary>
    public static PageConfig? OpenedPage
    {
        get => _openedPage.Value;
        set => _openedPage.Value = value;
    }

    protected override void OnStart()
    {
        _camera = Camera.Main!;
        if (IsFromColoring)
            ReturnToSelectionPages();
        else
            SwitchToMainMenu();
    }

    public void SwitchToSelectionPages()
    {
        IsFromColoring = false;
        _selectionPagesController.SceneObject.Active = true;
        _selectionPagesController.Init();
        _selectionPagesController.ShowSections(UserPreferences.ColoringMenuScrollCurrentId);
        _coloringMainScroll.SceneObject.Active = false;
        _coloringUi?.SetActiveUi(false);
    }

    public void SwitchToMainMenu()
    {
        _coloringMainScroll.SceneObject.Active = true;
        _coloringMainScroll.Init();
        _camera.Background = _mainMenuColor;
        _selectionPagesController.ResetBackButton();
        _selectionPagesController.SceneObject.Active = false;
        _coloringUi?.SetActiveUi(true);
        GlobalSceneManager.Instance.SceneLoadCompleted();
    }

    /// <summary>Leads back to the app's menu.</summary>
    public void LoadMainScene()
    {
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        UserPreferences.Instance.IsFromMainMenu = false;
        GlobalSceneManager.Instance.LoadScene(_mainMenuScene.GetRuntimeKey(), delayToHideLoadingScreen: LoadingFade.Rest);
    }

    /// <summary>Shows the pages at once, since the child left them a moment ago and never saw the row in between.</summary>
    private void ReturnToSelectionPages()
    {
        SwitchToSelectionPages();
        _selectionPagesController.SkipEntrance();
    }
}
