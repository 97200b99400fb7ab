using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>
/// The way to a port. "run VisitIsland" brings the boat to the port's own island and opens it; each further time, to the next one. Each
/// island with a game has a trial of its own, in which it is the first, and so has each boat.
/// </summary>
internal sealed class VisitsTrial(string firstIsland) : SceneDefinition
{
    private readonly SceneDefinition _sea = new SeaScene();

    protected internal override string Pack => _sea.Pack;

    protected internal override IReadOnlyList<string> Packs => _sea.Packs;

    protected internal override IReadOnlyList<string> ArtFolders => _sea.ArtFolders;

    public static void Register()
    {
        foreach (var port in Ports.All)
            Register($"{port.Name}Trial", port, port.ToyIslands[0]);
        foreach (var game in Islands.WithGame)
            Register($"{char.ToUpperInvariant(game[0])}{game[1..]}Trial", IslandLists.PortWith(game), game);
        foreach (var boat in BoatTemplates.All)
            Register($"{boat.Name}Trial", Ports.All[0], Ports.All[0].ToyIslands[0], boat.Name);
    }

    protected internal override void Build(SceneObject root)
    {
        _sea.Build(root);
        root.Add("Visits", new IslandVisits { _first = firstIsland }, new NightFall());
    }

    private static void Register(string trial, Port port, string firstIsland, string boat = "Sailboat") => Scenes.Register(trial, () =>
    {
        DefaultBoat.Choose(boat, port.World);
        return new VisitsTrial(firstIsland);
    }, name: ConstantsBoat.BoatsScene);
}
