/*
 * Describes the car game to the shell as one module: its island, asset packs, scenes and
 * templates. The scene list is put together by three helpers, for plain scenes, garages and races,
 * which turn short scene names into paths. Some scenes also carry a PrepareStandalone step that
 * chooses a default car.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Games.Cars;

/// <summary>A car is chosen in the street, dressed in its garage, and raced to a place on the map.</summary>
internal static class CarsGame
{
    /// <summary>
    /// The island and the pack list both use this constant, so they name the same pack.
    /// </summary>
    public const string Pack = "cars";

    /// <summary>
    /// Each read builds a new module.
    /// </summary>
    public static GameModule Module => new()
    {
        Islands =
        [
            new(GamesType.CarsGame, ConstantsCars.GetScenePathByName("OutDoorHD"), Pack)
            {
                PlainScene = ConstantsCars.GetScenePathByName("OutDoorSD"),
            },
        ],
        Packs = [Pack, "cars_winter", "cars_night", "garage"],
        Scenes =
        [
            SceneOf<StreetScene>("OutDoorHD"),
            SceneOf<StreetScene>("OutDoorSD"),
            .. CarWorld.All.Where(world => world.Cars.Any()).Select(GarageOf),
            SceneOf<PlacesScene>(ConstantsCars.MapScene) with { PrepareStandalone = () => DefaultCar.Choose() },
            RaceOf(RaceKind.Day, place: "Town"),
            RaceOf(RaceKind.Snow, place: "Winter"),
            RaceOf(RaceKind.Night, place: "Night"),
        ],
        Templates =
        [
            .. CarTemplates.AsTemplates, .. DriverTemplates.AsTemplates, .. WheelTemplates.AsTemplates, .. SkiTemplates.AsTemplates,
            .. UpgradeTemplates.AsTemplates,
            .. RacePlaces.All.SelectMany(place => place.AsTemplates),
        ],
    };

    /// <summary>
    /// Needs a world with at least one car, since First throws on an empty sequence. The scene list
    /// filters out worlds without cars before it calls this.
    /// </summary>
    private static GameScene GarageOf(CarWorld world)
    {
        // The name is derived from the world's type, so a scene must exist under the prefix
        // followed by exactly that type.
        var name = ConstantsCars.GarageScenePrefix + world.Type;
        return new(ConstantsCars.GetScenePathByName(name), () => new GarageScene(world))
        {
            Name = name,
            PrepareStandalone = () => DefaultCar.Choose(world.Cars.First().Name),
        };
    }

    /// <summary>
    /// The race's kind supplies the scene and its name; the place matters only to the default
    /// choice in PrepareStandalone.
    /// </summary>
    private static GameScene RaceOf(RaceKind race, string place) =>
        new(ConstantsCars.GetScenePathByName(race.Scene), () => new RaceScene(race))
        {
            Name = race.Scene,
            PrepareStandalone = () => DefaultCar.Choose(place: place),
        };

    /// <summary>
    /// The short name is set on top of what Of returns, while the path is used to create the scene.
    /// </summary>
    private static GameScene SceneOf<T>(string name) where T : SceneDefinition, new() =>
        GameScene.Of<T>(ConstantsCars.GetScenePathByName(name)) with { Name = name };
}
