using Director.Trials.Flight;
using Playhouse.Games.Planes;
using Stage;

namespace Director.Trials;

/// <summary>
/// The flight over a world. "run GoHigher" lifts the plane from the road to the clouds, into space and to the stars; "run GoOn" takes it
/// half a block farther, "run GoBack" twenty blocks back.
/// </summary>
internal sealed class WorldTrial : SceneDefinition
{
    private readonly SceneDefinition _flight = new FlightScene();

    protected internal override string Pack => _flight.Pack;

    protected internal override IReadOnlyList<string> Packs => _flight.Packs;

    protected internal override IReadOnlyList<string> ArtFolders => _flight.ArtFolders;

    public static void Register()
    {
        foreach (var plane in PlaneTemplates.All)
            Scenes.Register($"{plane.Name}WorldTrial", () =>
            {
                ReadyPlane.Choose(plane.Name);
                return new WorldTrial();
            }, name: ConstantsPlanes.planesScene);
    }

    protected internal override void Build(SceneObject root)
    {
        _flight.Build(root);
        root.Add("Lift", new SkyLift());
    }
}
