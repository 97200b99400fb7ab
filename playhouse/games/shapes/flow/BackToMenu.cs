using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Shapes;

/// <summary>Leaves the game for the app's menu. The newest one counts.</summary>
public sealed class BackToMenu : SoleComponent<BackToMenu>
{
    protected override void OnWake() => Publish();

    public void ToMenu()
    {
        // Several fingers and the back key may ask for it in one frame.
        if (Kernel.Singleton is not { } kernel)
            return;
        kernel.Leave();
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        UserPreferences.Instance.IsFromMainMenu = false;
        GlobalSceneManager.Instance.LoadScene(kernel.Menu.GetRuntimeKey(), delayToHideLoadingScreen: LoadingFade.Rest);
    }
}
