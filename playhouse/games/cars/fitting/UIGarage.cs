/*
 * Leaves the garage by one of two scene loads that share a flag, so the first accepted tap shuts
 * out both ways.
 */
using Playhouse.Games.Garage;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>The arrows of the cars' garage, and its ways out: back to the street, and on to the map.</summary>
public sealed class UIGarage : GarageNavigation
{
    private const float MapSettles = 1.5f;

    /// <summary>
    /// Goes false with the first accepted tap and stays so, which keeps a second tap from starting
    /// another load.
    /// </summary>
    private bool _canClickButton = true;

    public int GetCurrentDepartmentIndex() => CurrentDepartmentIndex;

    public void GoOutDoor()
    {
        if (!_canClickButton)
            return;
        _canClickButton = false;
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(ConstantsCars.GetSceneWithQualityPathByName(ConstantsCars.OutDoorScene));
    }

    public override void GoMap()
    {
        // A tap refused for canGoMapScene leaves the flag alone, so the street can still be
        // chosen.
        if (!_canClickButton || !canGoMapScene)
            return;
        _canClickButton = false;
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(
            ConstantsCars.GetScenePathByName(ConstantsCars.MapScene), delayToHideLoadingScreen: MapSettles);
    }
}
