/*
 * Takes the boat from island to island, one for each call. VisitIsland closes the open island,
 * GoOn moves the boat to the next one after a pause, and that island opens after another pause.
 */
using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>Opens one island after the other: "run VisitIsland".</summary>
internal sealed class IslandVisits : Component
{
    internal string _first = "";

    private const float Arrival = 1;

    private int _visits;

    protected internal override void OnEnable() => DeveloperOverlay.AddAction(nameof(VisitIsland), VisitIsland);

    protected internal override void OnDisable() => DeveloperOverlay.RemoveAction(nameof(VisitIsland));

    public void VisitIsland()
    {
        // Drops the steps of a visit still under way, so that a quick second call doesn't open two
        // islands.
        CancelDelays();
        Island.CloseIsland();
        Delay(GoOn, Arrival);
    }

    private void GoOn()
    {
        // False sorts before true, so islands whose name contains _first lead; the sort is stable
        // and the rest keep their order.
        Island[] islands = [.. Scenes.FindAll<Island>(Search.All).OrderBy(island => !island.SceneObject.Name.Contains(_first))];
        var island = islands[_visits++ % islands.Length];
        BoatDrag.instance!.Transform.Position = (island.Transform.Position.X, BoatDrag.instance.yPosition);
        Delay(island.Open, Arrival);
    }
}
