using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

public sealed class GameModuleTests : GameTests
{
    private static readonly ScreenInternalID _choice = new(900, "Choice");

    private readonly List<string?> _raced = [];

    public GameModuleTests() => Running.Games =
    [
        new GameModule
        {
            Islands = [new(GamesType.CarsGame, Scene: "Race", Pack: "transition")],
            Packs = ["transition"],
            Scenes = [new("Race", () => new Race(_raced)) { PrepareStandalone = () => Choose("taxi") }],
            StoredTypes = [BinMsg.Register<Car>],
            Configurations = [("Rules", () => new Rules())],
            ScreenSets = [() => new ScreenSet { Name = "Race", _screenDatas = [new(_choice, MakeScreen)] }],
        },
    ];

    [Fact]
    public void Only_a_scene_that_is_opened_alone_is_prepared_and_stored_objects_outlive_the_run()
    {
        Enter(GamesType.CarsGame);
        Open("Race");
        Choose("truck");
        Enter(GamesType.CarsGame);

        Assert.Equal([null, "taxi", "truck"], _raced);
        AssertNothingFailed();
    }

    [Fact]
    public void Its_scenes_find_its_configurations_and_its_screens()
    {
        Open("Race");

        Scenes.Find<ScreenController>()!.SetScreenSetName("Race");

        Assert.Contains(Scenes.FindAll<DummyScreen>(Search.All), screen => screen.SceneObject.Name.StartsWith(_choice.Name));
        Assert.NotNull(Configurations.Get<Rules>("Rules"));
    }

    private static void Choose(string car)
    {
        var store = Prefs.Load("garage");
        store.Set("car", new Car { Name = car });
        store.Save();
    }

    private static SceneObject MakeScreen() => new(_choice.Name, new DummyScreen()) { Active = false };

    private sealed class Car
    {
        public string Name = "";
    }

    private sealed class Rules : Configuration;

    private sealed class Race(List<string?> raced) : SceneDefinition
    {
        protected override void Build(SceneObject root)
        {
            raced.Add(Prefs.Load("garage").Get<Car?>("car", null)?.Name);
            root.Add(GameFrame.Make());
        }
    }
}
