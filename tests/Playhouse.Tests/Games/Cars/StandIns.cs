/*
 * Makes a cars module that keeps the scenes of the real one and adds a bare room for each of three
 * names the real one has no scene for. A room holds the managers, a camera, a loading screen and a
 * back button, and its Settles component sets up the car and then lifts the loading screen.
 */
using Playhouse.Games.Cars;
using Playhouse.Shell;
using SceneLoader = Playhouse.Games.Cars.SceneLoader;

namespace Playhouse.Tests.Games.Cars;

/// <summary>The cars game with bare rooms in place of its garages and its race.</summary>
internal static class StandIns
{
    public static GameModule CarsGame()
    {
        var game = Playhouse.Games.Cars.CarsGame.Module;
        return new GameModule
        {
            Islands = game.Islands,
            Packs = game.Packs,
            Templates = game.Templates,
            Scenes = [.. game.Scenes, .. Rooms(game, ConstantsCars.GarageStandardScene, "Garage_Monstertrucks", ConstantsCars.CityScene)],
        };
    }

    /// <summary>
    /// A name whose path already belongs to a scene of the game is left out, so no key occurs twice
    /// and the real scene wins.
    /// </summary>
    private static IEnumerable<GameScene> Rooms(GameModule game, params string[] names) =>
        from name in names
        let key = ConstantsCars.GetScenePathByName(name)
        where !game.Scenes.Any(scene => scene.Key == key)
        select new GameScene(key, () => new Room()) { Name = name, PrepareAlone = () => ReadyCar.Choose() };

    private sealed class Room : SceneDefinition
    {
        protected override void Build(SceneObject root)
        {
            root.AddManagers();
            root.Add("Camera", new Camera());
            root.Add("Loading", new LoadingScreen(), new Settles());
            var loader = new SceneLoader();
            // Chosen while the room is built, by the name of the scene active then: a race goes
            // back to the scene before it, a garage to the outdoor scene.
            var back = Scenes.Active.Name.StartsWith("City") ? loader.LoadPreviousScene : (Action)(() => loader.LoadSceneHomeButton(ConstantsCars.OutDoorScene));
            root.Add(GameFrame.MakeInner("Back", "button-back", new Button { Clicked = new SceneEvent(back) })).Add(loader);
        }
    }

    /// <summary>Shows the car, and unveils the room once it has settled.</summary>
    private sealed class Settles : Component
    {
        protected override void OnStart()
        {
            var isRace = ScenesManager.instance!.IsTrack;
            // Without a car in memory the room is still unveiled, only empty.
            if (CarManager.instance!._carInMemory is { } car)
            {
                CarData.instance!.SetCarActive();
                CarManager.instance.SetupCarComponents(car, enabled: isRace, isGarage: !isRace);
            }
            Delay(() => LoadingScreen.instance!.Hide(), 0.1f);
        }
    }
}
