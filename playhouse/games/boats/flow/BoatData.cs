using Playhouse.Games.Vehicles;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>Keeps the chosen boat from its garage to the sea and back.</summary>
public sealed class BoatData : VehicleData<BoatData>
{
    /// <summary>Real seconds that the garage has to settle before the loading screen goes.</summary>
    public const float SceneSwitchDuration = 0.5f;

    private SceneObject? _boatInMemory;

    public BoatDrag? CurrentBoatDrag { get => field.Alive(); set; }

    public BoatView? CurrentBoatView { get => field.Alive(); set; }

    /// <summary>The islands of the last trip, and where they lie.</summary>
    public Dictionary<IslandGenerationParameters, Vector3> islandDictionary { get; internal set; } = [];

    /// <summary>The height in which the boat lies in the water.</summary>
    public float OnScenePositionY { get; set; }

    /// <summary>The boat comes back from a game of an island.</summary>
    public bool FromMiniGame { get; set; }

    /// <summary>A boat is on its way: others can't be chosen.</summary>
    public bool IsClick { get; set; }

    /// <summary>Made the hero, who is released with the boat.</summary>
    internal TemplateInstance? HeroOperation { get; set; }

    protected override string SelectionScene => ConstantsBoat.GetScenePathByName(ConstantsBoat.SelectionScene);

    protected override string RaceScene => ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene);

    /// <summary>Its body takes part again, and it is seen.</summary>
    public void SetBoatActive()
    {
        CurrentBoatDrag?.Get<Body>()!.Kind = BodyKind.Dynamic;
        ShowBoat();
    }

    public void ShowBoat() => _boatInMemory.Alive()?.Active = true;

    public void HideBoat() => _boatInMemory.Alive()?.Active = false;

    /// <summary>Puts it on the water.</summary>
    public void BoatInit()
    {
        if (CurrentBoatDrag is not { } drag)
        {
            Log.Warn("Boat in memory is null");
            return;
        }
        drag.Enabled = true;
        drag.BoatInitialize(CurrentBoatView!.boatScenePosition);
    }

    public void UnloadHero()
    {
        HeroOperation?.Release();
        HeroOperation = null;
    }

    /// <summary>Makes it the chosen boat, in place of the one before. It is hidden until a scene shows it.</summary>
    internal void Keep(SceneObject boat)
    {
        _boatInMemory.Alive()?.Destroy();
        boat.MakePermanent();
        _boatInMemory = boat;
        CurrentBoatDrag = boat.Get<BoatDrag>();
        CurrentBoatView = boat.Get<BoatView>();
        HideBoat();
    }

    protected override void OnEnabled() => ListenUntilDisabled(Signals.Get<PaintingSceneEnterSignal>(), HideBoat);

    protected override void OnDisabled()
    {
        UnloadHero();
        _boatInMemory.Alive()?.Destroy();
    }

    protected override void OnSetInMemoryCompleted(TemplateInstance handle)
    {
        IsClick = false;
        if (handle.Result is not { } boat)
            return;
        ReportChoice(boat.Name.Replace("(copy)", ""));
        Keep(boat);
        // The child may have gone home meanwhile.
        if (!GlobalSceneManager.IsChangingScenes)
            GlobalSceneManager.Instance.LoadSceneWithSceneTransition(
                ConstantsBoat.GetScenePathByName(ConstantsBoat.GarageScene),
                delayToHideLoadingScreen: SceneSwitchDuration,
                canHideLoadingScreen: false);
    }

    protected override void OnVehicleUnload()
    {
        UnloadHero();
        CurrentBoatDrag = null;
        CurrentBoatView = null;
        _boatInMemory = null;
    }

    private static void ReportChoice(string boat)
    {
        if (AppTrackQ7.Current is not { } track)
            return;
        track.CurrentMiniGameType = track.NameOfObject = boat;
        track.SendEventWithTwoParams(ConstantsAnalyticsQ7.IndoorTapOnSubGame);
    }
}
