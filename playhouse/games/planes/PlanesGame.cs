/*
 * Describes the planes game as one module of island, packs, scenes and templates; the workshop and
 * flight scenes also carry a step that chooses a default plane.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Planes;

/// <summary>A plane is chosen at its hangar, painted, and flown from the road up to the stars.</summary>
internal static class PlanesGame
{
    public const string Pack = "planes";

    /// <summary>
    /// Built anew at each read, so keep the result where one shared instance matters.
    /// </summary>
    public static GameModule Module => new()
    {
        Islands = [new(GamesType.PlanesGame, ConstantsPlanes.KeyOf(ConstantsPlanes.outdoorScene), Pack)],
        Packs = [Pack, "garage"],
        Scenes =
        [
            SceneOf<AirfieldScene>(ConstantsPlanes.outdoorScene),
            SceneWithPlane<WorkshopScene>(ConstantsPlanes.planesGarageScene),
            SceneWithPlane<FlightScene>(ConstantsPlanes.planesScene),
        ],
        Templates = [.. PlaneTemplates.AsTemplates],
    };

    /// <summary>
    /// Choose runs when PrepareStandalone is invoked, not while the module is built.
    /// </summary>
    private static GameScene SceneWithPlane<T>(string name) where T : SceneDefinition, new() =>
        SceneOf<T>(name) with { PrepareStandalone = static () => DefaultPlane.Choose() };

    /// <summary>
    /// The name serves twice: turned into a key by KeyOf, and unchanged as Name.
    /// </summary>
    private static GameScene SceneOf<T>(string name) where T : SceneDefinition, new() =>
        GameScene.Of<T>(ConstantsPlanes.KeyOf(name)) with { Name = name };
}
