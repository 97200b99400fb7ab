using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>A boat is chosen in the harbour, painted in its boathouse, and sailed to a port on the map.</summary>
internal static class BoatsGame
{
    public const string Pack = "boats";

    public static GameModule Module => new()
    {
        Islands = [new(GamesType.ZazazAdiv, ConstantsBoat.GetScenePathByName(ConstantsBoat.SelectionScene), Pack)],
        Packs = [Pack, "garage"],
        Scenes =
        [
            SceneOf<HarbourScene>(ConstantsBoat.SelectionScene),
            SceneOf<BoathouseScene>(ConstantsBoat.GarageScene) with { PrepareAlone = () => ReadyBoat.Choose() },
            SceneOf<SeaMapScene>(ConstantsBoat.MapScene) with { PrepareAlone = () => ReadyBoat.Choose() },
            SceneOf<SeaScene>(ConstantsBoat.BoatsScene) with { PrepareAlone = () => ReadyBoat.Choose() },
        ],
        Templates = [.. BoatTemplates.AsTemplates, .. HeroTemplates.AsTemplates, .. Ports.AsTemplates],
    };

    private static GameScene SceneOf<T>(string name) where T : SceneDefinition, new() =>
        GameScene.Of<T>(ConstantsBoat.GetScenePathByName(name)) with { Name = name };
}
