/*
 * Builds the module that registers the boats game: one island that points to the selection scene,
 * two packs, four scenes and the templates, with each scene's path looked up from its short name.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat is chosen in the harbor, painted in its boathouse, and sailed to a port on the map.</summary>
internal static class BoatsGame
{
    public const string Pack = "boats";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.ZazazAdiv, ConstantsBoat.GetScenePathByName(ConstantsBoat.SelectionScene), Pack)],
        Packs = [Pack, "garage"],
        Scenes =
        [
            SceneOf<HarborScene>(ConstantsBoat.SelectionScene),
            SceneWithBoat<BoathouseScene>(ConstantsBoat.GarageScene) with { Hold = GarageController.HeroSettleSeconds },
            SceneWithBoat<SeaMapScene>(ConstantsBoat.MapScene),
            SceneWithBoat<SeaScene>(ConstantsBoat.BoatsScene),
        ],
        Templates = [.. BoatTemplates.AsTemplates, .. HeroTemplates.AsTemplates, .. Ports.AsTemplates],
    };

    /// <summary>
    /// The harbor does without this, as the boat is chosen there; the other scenes, started on
    /// their own, would have none, so a default one is chosen first.
    /// </summary>
    private static GameScene SceneWithBoat<T>(string name) where T : SceneDefinition, new() =>
        SceneOf<T>(name) with { PrepareStandalone = () => DefaultBoat.Choose() };

    private static GameScene SceneOf<T>(string name) where T : SceneDefinition, new() =>
        GameScene.Of<T>(ConstantsBoat.GetScenePathByName(name)) with { Name = name };
}
