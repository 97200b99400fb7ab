using Playhouse.Gameplay;
using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>What Escape does among the books: it closes what lies on top, and else leads one step back.</summary>
public sealed class BackButton : Component
{
    /// <summary>A book is read in this scene.</summary>
    internal bool isPlayerScene;

    /// <summary>The way out leads to <see cref="sceneForLoading"/>.</summary>
    internal bool isGoToMenuQ5;
    internal string sceneForLoading = GlobalSceneManager.Menu;

    /// <summary>That of the button in the corner, which leads the same way.</summary>
    internal TapGuard? _guard;

    /// <summary>The shell's screens, which handle the back key by themselves.</summary>
    internal ScreenController? _screens;

    protected override void OnFrame()
    {
        if (_screens is { IsClear: false })
            return;
        // While a popup moves or the scene changes, nobody else is to hear of the key either.
        if (Touches.TakeBack() && Pointers.Enabled && !GlobalSceneManager.IsChangingScenes)
            Back();
    }

    public void Back()
    {
        if (ScenesManagerQ2.Instance.IsLoadingScene)
            return;
        if (PopupManager.GetBakStackSize() > 0)
        {
            Log.Info("Back button hide popup!");
            PopupManager.HideBack();
            _guard?.Restart();
        }
        else if (isGoToMenuQ5)
        {
            if (_guard?.AllowsBackKey != false)
                LeaveForMenu();
        }
        else if (isPlayerScene)
        {
            Log.Info("Back button unload scene!");
            Books.PlayerStoreBinding.instance?.SwitchBackToStore();
        }
        else if (ScenesManagerQ2.Instance.ScenesBackStack.Count == 0)
        {
            Log.Info("Back button quite!");
            ShowQuit();
        }
        else
        {
            Log.Info("Back button unload scene!");
            ScenesManagerQ2.Instance.LoadPreviousScene();
        }
    }

    /// <inheritdoc cref="GameWindow.ShowQuit"/>
    public void ShowQuit() => GameWindow.instance?.ShowQuit();

    private void LeaveForMenu()
    {
        UIController.PlayClickSound();
        PlayerManager.IsTales = false;
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        UserPreferences.Instance.IsFromMainMenu = false;
        GlobalSceneManager.Instance.LoadScene(sceneForLoading, delayToHideLoadingScreen: LoadingFade.Rest);
    }
}
