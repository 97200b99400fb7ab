using Playhouse.Services;

namespace Playhouse.Shell;

/// <summary>Leads from any game back to its island.</summary>
public sealed class HomeButton : Button
{
    public HomeButton() => Clicked.Add(GoHome);

    private static void GoHome()
    {
        UIController.PlayClickSound();
        UserPreferences.Instance.IsFromMainMenu = false;
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu, delayToHideLoadingScreen: LoadingFade.Rest);
    }
}
