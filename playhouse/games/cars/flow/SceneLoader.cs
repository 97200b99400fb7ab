using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Games.Cars;

/// <summary>Loads scenes for the buttons that lead from one of the cars' scenes to another.</summary>
public sealed class SceneLoader : Component
{
    /// <summary>The child is on the way out of this scene.</summary>
    internal bool isButtonClicked;

    public void LoadScene(string name) => GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsCars.GetScenePathByName(name));

    /// <summary>Loads a scene that has a plainer twin for devices with little memory.</summary>
    public void LoadSceneHomeButton(string name)
    {
        if (TryLeave())
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsCars.GetSceneWithQualityPathByName(name));
    }

    /// <summary>Back to the garage of the chosen car's world.</summary>
    public void LoadPreviousScene()
    {
        if (TryLeave())
            ScenesManager.instance!.SwitchScene(ConstantsCars.GetGaragePath(UserPreferences.Instance.GarageName));
    }

    public void SendEventTapOnMainMenu() => AppTrackQ7.Current?.SendEventTapOnHomeInMiniGame();

    public void SendEventBackToGameMenu() => AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);

    public void TapSpray(string name) => AppTrackQ7.Current?.SendEventVehicle(ConstantsAnalyticsQ7.VehiclesTapOnSprayButton, name);

    private bool TryLeave()
    {
        if (isButtonClicked)
            return false;
        CarWheel.instance?.onCarInLoop.Raise();
        isButtonClicked = true;
        return true;
    }
}
