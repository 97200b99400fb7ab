using Playhouse.Games.Garage;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Vehicles;

/// <summary>The arrows of a vehicle's garage, and its ways out: back to the choice, and on to the map.</summary>
public sealed class UIGarage : GarageNavigation
{
    /// <summary>The key of the scene to which the race button leads.</summary>
    internal string _mapScene = "";

    private const float MapSettles = 0.5f;

    /// <summary>False while the vehicle is washed.</summary>
    public bool CanGoRace { get => canGoMapScene; set => canGoMapScene = value; }

    protected override void OnStart()
    {
        base.OnStart();
        Signals.Get<PaintingSceneEnterSignal>().Dispatch();
    }

    public override void GoMap()
    {
        if (CanGoRace && !GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(_mapScene, delayToHideLoadingScreen: MapSettles);
    }

    public void GoVehicleSelectionScene()
    {
        AppTrackQ7.Current?.SendEventWithThreeParams(ConstantsAnalyticsQ7.TapOnBackInGame);
        Signals.Get<SelectionSceneLoadSignal>().Dispatch();
    }
}
