using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Opens one island after the other, and lets night fall for good.</summary>
internal sealed class IslandVisits : Component
{
    internal string _first = "";

    private const float Arrival = 1;

    private int _visits;

    protected internal override void OnEnable()
    {
        DeveloperOverlay.AddAction(nameof(VisitIsland), VisitIsland);
        DeveloperOverlay.AddAction(nameof(FallNight), FallNight);
    }

    protected internal override void OnDisable()
    {
        DeveloperOverlay.RemoveAction(nameof(VisitIsland));
        DeveloperOverlay.RemoveAction(nameof(FallNight));
    }

    /// <summary>From one island to the next the time of the day stays as it is.</summary>
    protected internal override void OnStart() => Remove<SkyFadeBoatDetection>();

    /// <summary>Skies of another colour belong to the day.</summary>
    public static void FallNight()
    {
        Remove<ChangeSkyFade>();
        DayNightController.instance!.ApplyDayCondition(DayConditions.Night);
    }

    public void VisitIsland()
    {
        CancelDelays();
        Island.CloseIsland();
        Delay(GoOn, Arrival);
    }

    private void GoOn()
    {
        Island[] islands = [.. Scenes.FindAll<Island>(Search.All).OrderBy(island => !island.SceneObject.Name.Contains(_first))];
        var island = islands[_visits++ % islands.Length];
        BoatDrag.instance!.Transform.Position = (island.Transform.Position.X, BoatDrag.instance.yPosition);
        Delay(island.Open, Arrival);
    }

    private static void Remove<T>() where T : BoatDetection
    {
        foreach (var zone in Scenes.FindAll<T>(Search.All))
            zone.SceneObject.Destroy();
    }
}
