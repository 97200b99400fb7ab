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
        var menu = Kernel.Singleton?.Menu ?? GlobalSceneManager.Menu;
        Kernel.Singleton?.Leave();
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        UserPreferences.Instance.IsFromMainMenu = false;
        GlobalSceneManager.Instance.LoadScene(menu.GetRuntimeKey(), delayToHideLoadingScreen: LoadingCurtain.Rest);
    }
}
