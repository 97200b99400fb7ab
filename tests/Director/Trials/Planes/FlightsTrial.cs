using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>
/// The flight, with any of the planes: "JetFlightTrial" and its kin. "run Paint" brings a rainbow into the trail, "run Hearts" other things
/// behind the plane, "run Boost" its highest speed, "run Drop" a drop of paint into its way, and "run Rise" leads up to the stars.
/// "run GoHigher" lifts it from one kind of sky to the next, "run GoOn" takes it half a block farther, "run GoBack" twenty blocks back.
/// "run meet-whale" and its kin put a friend into its way, whatever the world.
/// </summary>
internal sealed class FlightsTrial : SceneDefinition
{
    private readonly SceneDefinition _flight = new FlightScene();

    protected internal override string Pack => _flight.Pack;

    protected internal override IReadOnlyList<string> Packs => _flight.Packs;

    protected internal override IReadOnlyList<string> ArtFolders =>
        [.. _flight.ArtFolders.Union(Encounters.All.Select(static friend => friend.Folder))];

    public static void Register()
    {
        foreach (var model in PlaneTemplates.All)
            Scenes.Register($"{model.Name}FlightTrial", () =>
            {
                DefaultPlane.Choose(model.Name);
                return new FlightsTrial();
            }, name: ConstantsPlanes.planesScene);
    }

    protected internal override void Build(SceneObject root)
    {
        _flight.Build(root);
        root.Add("Flight help", new FlightHelp());
    }
}
