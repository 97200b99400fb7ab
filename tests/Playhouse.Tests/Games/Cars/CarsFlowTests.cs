using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cars;
using Playhouse.Services;
using Playhouse.Shell;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Games.Cars;

public sealed class CarsFlowTests : CarsGameTests
{
    private static SceneObject? KeptCar => CarManager.instance?._carInMemory.Alive();

    [Fact]
    public void A_chosen_car_is_named_and_comes_along_to_its_garage_and_the_street_opens_where_it_was_chosen()
    {
        Running.Start().TurnWheelTo(GamesType.CarsGame);
        var badge = Scenes.Find($"{GamesType.CarsGame}")!.Get<NewContentGamePlatform>()!;
        Assert.True(badge.IsNew);
        Enter(GamesType.CarsGame);
        Assert.False(badge.IsNew);
        var sounds = LogSounds();
        Running.Wheel((960, 500), notches: -1);
        Running.Play(1);
        Assert.Contains("say-fire-engine.en", sounds.Heard);
        ChooseCar("FireEngine", _garage);
        Assert.Equal(("FireEngine(copy)", true), (KeptCar?.Name, KeptCar?.ActiveInTree));
        Assert.DoesNotContain(Census.OfEverything().Counts.Keys, thing => thing.Contains($"destroyed {nameof(OutDoorManager)}"));

        StepBack();

        PlayUntil(() => Running.IsIn(_street));
        Running.Play(0.5f);
        Assert.Null(KeptCar);
        Assert.Equal(960, Middle("FireEngine"), 1f);
        ChooseCar("FireEngine", _garage);
        AssertNothingFailed();
    }

    [Fact]
    public void A_swipe_rocks_the_cars_and_the_chosen_one_hops()
    {
        Enter(GamesType.CarsGame);
        Running.Play(1);
        var car = Scenes.Find("FireEngine")!.GetBelow<CarView>()!.Transform;
        var floor = car.LocalPosition.Y;

        Running.Drag((1300, 300), (700, 300), seconds: 0.25f);
        Assert.InRange(Calc.AngleBetween(0, car.Angle), -15, -3);
        Running.Play(2);
        Assert.Equal(0, Calc.AngleBetween(0, car.Angle), 1f);
        Assert.Equal(floor, car.LocalPosition.Y, 0.05f);

        Running.Press("FireEngine");
        Running.Play(0.1f);
        Running.Release();
        Running.Play(0.2f);
        Assert.InRange(car.LocalPosition.Y - floor, 0.4f, 1);
    }

    [Theory]
    [InlineData("lamp", 1560, 600)]
    [InlineData("flower-tub", 1650, 120)]
    [InlineData("Sun", 1061, 910)]
    public void The_street_answers_a_touch_chooses_no_car_and_lets_itself_be_swiped(string name, float x, float y)
    {
        Enter(GamesType.CarsGame);
        Running.Play(1);

        Running.Tap((x, y));
        var answering = Scenes.FindAll<TouchReaction>().Where(thing => thing.Voice.IsPlaying);
        Assert.Contains(name, Assert.Single(answering).SceneObject.Path);
        Running.Play(1);
        Assert.False(OutDoorManager.instance!.isClicked);

        Running.Drag((x, y), (x - 600, y));
        Running.Play(1.5f);
        Assert.Equal(960, Middle("FireEngine"), 1f);
    }

    [Fact]
    public void No_two_places_on_the_map_look_alike()
    {
        Open(_map);
        Assert.Distinct(Scenes.FindAll<MapPieceButton>().Select(static place => Look.Of(place.SceneObject)));
    }

    [Fact]
    public void Quick_taps_on_the_corner_lead_one_step_back()
    {
        Open(_garage);
        StepBack();
        PlayUntil(() => Running.IsIn(_street));

        for (var i = 0; i < 3; i++)
        {
            Running.Tap(Corner.Button);
            Running.Play(0.1f);
        }

        Running.Play(1);
        Assert.True(Running.IsIn(_street));
    }

    [Fact]
    public void While_a_car_is_on_its_way_the_others_do_not_listen()
    {
        Enter(GamesType.CarsGame);

        Running.Tap("Taxi");
        Running.Tap((1900, 500));
        Running.Tap((20, 500));

        PlayUntil(() => Running.IsIn(_garage));
        Running.Play(2);
        Assert.Equal("Taxi(copy)", KeptCar?.Name);
        Assert.Single(Scenes.FindAll<CarView>(Search.All));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("Cars/Nobody")]
    [InlineData("Broken")]
    public void A_car_that_can_not_be_made_leaves_the_street_open_for_the_others(string car)
    {
        Enter(GamesType.CarsGame);
        Templates.Register("Broken", () => throw new InvalidOperationException("It has no wheels"));
        var taxi = Scenes.Find("Taxi")!.GetBelow<CarListItem>()!;
        taxi.car = car;

        Running.Tap("Taxi");
        Running.Play(2);

        Assert.True(Running.IsIn(_street));
        Assert.Contains(Running.Host.Entries, entry => entry.Level == LogLevel.Error && entry.Text.Contains(car));
        taxi.car = "Cars/Taxi";
        ChooseCar("Taxi", _garage);
    }

    [Fact]
    public void Where_a_garage_or_a_race_is_missing_the_child_comes_home_without_the_car()
    {
        Enter(GamesType.CarsGame);
        Scenes.Find("Taxi")!.GetBelow<CarListItem>()!.sceneName = "Nowhere";
        Running.Tap("Taxi");
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        AssertNoCars();

        Open(_map);
        Scenes.Find("Town")!.Get<MapPieceButton>()!.referenceLoadScene = null;
        Running.Tap("Town");
        PlayUntil(() => Running.IsIn(GlobalSceneManager.Menu));
        AssertNoCars();

        static void AssertNoCars() => Assert.Equal((0, null), (Scenes.FindAll<CarView>(Search.All).Count, CarManager.instance));
    }

    [Fact]
    public void A_car_that_arrives_on_the_way_home_opens_no_garage()
    {
        Enter(GamesType.CarsGame);

        Running.Tap("Taxi");
        Running.Play(0.3f);
        GoHome();
        Running.Play(3);

        Assert.True(Running.IsIn(GlobalSceneManager.Menu));
        AssertNothingFailed();
    }

    [Fact]
    public void From_the_map_to_the_race_and_back_the_car_stays_as_the_child_left_it()
    {
        Open(_garage);
        var car = KeptCar!;
        Assert.Equal(-1, car.Get<SortingGroup>()!.Order);
        Running.Play(1);
        var height = car.Transform.Position.Y;
        car.Transform.Position = (1, 2);

        Running.JumpTo(_map);
        Assert.False(car.Active);
        Running.Play(1);
        var speaker = Scenes.Find<VoiceOverSpeechSpeaker>()!;
        var spoke = new List<bool> { speaker.IsBusy };
        Scenes.Find("Town")!.Get<MapPieceButton>()!._chosen.Add(() => spoke.Add(speaker.IsBusy));
        Running.Tap("Town");
        Assert.Equal([true, false], spoke);
        PlayUntil(() => Running.IsIn(_race));
        Assert.True(car.ActiveInTree);
        Assert.Equal("Town", UserPreferences.Instance.currentGameLocationKey);
        car.Transform.Position = (70, 5);
        var restored = 0f;
        ScenesManager.OnGarageLoad.Add(() => restored = car.Transform.Position.X);
        StepBack();

        PlayUntil(() => Running.IsIn(_garage));
        Assert.Equal(1, restored, 0.01f);
        Running.Play(1);
        Assert.Equal(height, car.Transform.Position.Y, 0.05f);
        AssertNothingFailed();
    }

    [Fact]
    public void What_came_off_the_car_in_a_race_does_not_outlive_it()
    {
        Open(_race);
        var (car, driver) = (KeptCar!, HeroAnimation.instance!.SceneObject.Parent!);
        var place = driver.Transform.LocalPosition;
        TakeApart();
        Running.Frame();

        StepBack();

        PlayUntil(() => Running.IsIn(_garage));
        Assert.Equal((car, place), (driver.Parent?.Parent, driver.Transform.LocalPosition));
        Assert.Null(Scenes.Find("Rocket"));

        Running.JumpTo(_race);
        TakeApart();
        GoHome();

        Running.Play(0.1f);
        Assert.Null(Scenes.Find<HeroAnimation>(Search.All));
        Assert.Null(Scenes.Find("Rocket"));
        AssertNothingFailed();

        void TakeApart()
        {
            driver.SetParent(null);
            driver.Transform.Position = (3, 4);
            car.Add("Rocket", new DragableUpgrade()).SetParent(null);
        }
    }

    [Fact]
    public void A_race_that_ends_while_the_child_goes_home_leads_nowhere_else()
    {
        Open(_race);

        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        ScenesManager.instance!.SwitchScene(_garage);
        Running.Play(3);

        Assert.True(Running.IsIn(GlobalSceneManager.Menu));
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(IslandType.Monstertrucks, "Garage_Monstertrucks")]
    [InlineData(IslandType.Bonus, "Garage_Standart")]
    [InlineData(IslandType.None, "Garage_Standart")]
    [InlineData((IslandType)99, "Garage_Standart")]
    public void A_world_without_a_garage_leads_to_the_first_one(IslandType world, string garage)
    {
        Open(_race);
        UserPreferences.Instance.GarageName = world;
        Running.Frame();

        StepBack();

        PlayUntil(() => Running.IsIn(ConstantsCars.GetScenePathByName(garage)));
        AssertNothingFailed();
    }

    [Fact]
    public void Ten_visits_leave_nothing_behind() => AssertLeavesNothing(_street,
    [
        .. Enumerable.Repeat(() => ChooseCar("Taxi", _garage), 4),
        () => Running.Tap("Taxi"),
        () => ChooseCar("TigerTruck", _arena),
        () => Running.BeginStorm(100, seed: 3),
        .. Enumerable.Repeat(Race, 4),
    ]);

    private static float Middle(string car) => Camera.Main!.ToScreen(Scenes.Find(car)!.Transform.Position).X;

    private void ChooseCar(string name, string garage)
    {
        while (MathF.Abs(Middle(name) - Screen.Width / 2) > 100)
        {
            Running.Wheel((960, 500), notches: Middle(name) > Screen.Width / 2 ? -1 : 1);
            Running.Play(1);
        }
        Running.Tap(name);
        PlayUntil(() => Running.IsIn(garage));
    }

    private void Race()
    {
        ChooseCar("Taxi", _garage);
        Running.JumpTo(_map);
        Running.Tap("Country");
        PlayUntil(() => Running.IsIn(_race));
    }
}
