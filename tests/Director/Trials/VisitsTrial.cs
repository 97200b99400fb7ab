using Playhouse.Games.Boats;
using Stage;

namespace Director.Trials;

/// <summary>
/// The way to a port. "run VisitIsland" brings the boat to the port's own island and opens it; each further time, to the next one.
/// </summary>
internal sealed class VisitsTrial(Port port) : SceneDefinition
{
    private readonly SceneDefinition _sea = new SeaScene();

    protected internal override string Pack => _sea.Pack;

    protected internal override IReadOnlyList<string> Packs => _sea.Packs;

    protected internal override IReadOnlyList<string> ArtFolders => _sea.ArtFolders;

    public static void Register()
    {
        foreach (var port in Ports.All)
            Scenes.Register($"{port.Name}Trial", () => ComingTo(port), name: ConstantsBoat.BoatsScene);
    }

    protected internal override void Build(SceneObject root)
    {
        _sea.Build(root);
        root.Add("Visits", new IslandVisits { _first = $"island-{port.Drawings}" });
    }

    private static VisitsTrial ComingTo(Port port)
    {
        ReadyBoat.Choose(port: port.World);
        return new VisitsTrial(port);
    }
}
