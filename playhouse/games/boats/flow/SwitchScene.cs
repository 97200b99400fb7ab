using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Boats;

/// <summary>Loads scenes for the buttons that lead from one of the boats' scenes to another.</summary>
public sealed class SwitchScene : Component
{
    /// <param name="sceneName">The key of the menu.</param>
    public void LoadSceneTaponHome(string sceneName)
    {
        UserPreferences.Instance.IsFromMainMenu = false;
        AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();
        Load(sceneName, LoadingFade.Rest);
    }

    /// <param name="sceneName">The name of one of the boats' own, without its path.</param>
    public void LoadScene(string sceneName) => Load(ConstantsBoat.GetScenePathByName(sceneName));

    public void GoVehicleSelectionScene()
    {
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);
        Signals.Get<SelectionSceneLoadSignal>().Dispatch();
    }

    private static void Load(string key, float delayToHideLoadingScreen = 0)
    {
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(key, delayToHideLoadingScreen: delayToHideLoadingScreen);
    }
}
