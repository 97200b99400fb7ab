using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A car is chosen in the street, dressed in its garage, and raced to a place on the map.</summary>
internal static class CarsGame
{
    public const string Pack = "cars";

    public static GameModule Module => new()
    {
        Islands =
        [
            new(GamesType.CarsGame, ConstantsCars.GetScenePathByName("OutDoorHD"), Pack)
            {
                PlainScene = ConstantsCars.GetScenePathByName("OutDoorSD"),
            },
        ],
        Packs = [Pack, "garage"],
        Scenes =
        [
            SceneOf<StreetScene>("OutDoorHD"),
            SceneOf<StreetScene>("OutDoorSD"),
            SceneOf<PlacesScene>(ConstantsCars.MapScene) with { PrepareAlone = ReadyCar.Choose },
        ],
        Templates = [.. CarTemplates.AsTemplates, .. DriverTemplates.AsTemplates, .. WheelTemplates.AsTemplates, .. UpgradeTemplates.AsTemplates],
    };

    private static GameScene SceneOf<T>(string name) where T : SceneDefinition, new() =>
        GameScene.Of<T>(ConstantsCars.GetScenePathByName(name)) with { Name = name };
}
