using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Doors, cupboard, and what answers a touch.</summary>
public sealed class HallFixturesTests : HallTests
{
    public static TheoryData<string, SceneName> AllDoors =>
        [.. SchoolRoom.All.Where(static room => room.Door != null).Select(static room => (room.Door!.Name, room.Name))];

    [Theory]
    [MemberData(nameof(AllDoors))]
    public void Each_door_leads_to_its_room_and_back_to_the_same_place(string name, SceneName room)
    {
        OpenHall();
        var rooms = MSScenesManager.instance!;
        var x = Scenes.Find($"hall-door-{name}")!.Transform.Position.X;
        PanTo(x);
        // Small fingers slip as they tap, and pan the hall a little.
        var door = Camera.Main!.ToScreen(Scenes.Find($"hall-door-{name}")!.Transform.Position + (0, 2, 0));
        Running.Drag(door, door + (30, 10), seconds: 0.2f);
        PlayUntil(() => rooms.CurrentSceneName == room);
        Running.Play(2);
        Assert.Null(Scenes.Find<MenuPannedScroll>());
        Running.Back();
        PlayUntil(() => rooms.CurrentSceneName == SceneName.Menu && !rooms.IsLoading);
        Running.Play(0.1f);
        Assert.Equal(Calc.Clamp(x, -16, 16), CameraX, tolerance: 0.2f);
    }

    [Fact]
    public void Where_a_further_door_is_built_the_clock_makes_way()
    {
        OpenHall();
        var room = Scenes.Active.Root.Add("Another hall");

        HallDecor.AddTo(room, [new HallDoor("greenhouse", X: 8.8f, Bit: "hall-bit-heart", SparkDelay: 0)]);

        Assert.Equal("hall-clock", Assert.Single(room.Transform.Children, static thing => !thing.SceneObject.Active).SceneObject.Name);
    }

    [Fact]
    public void A_door_without_a_room_rattles()
    {
        OpenHall();
        MSScenesManager.instance!._sceneReferences = [];
        PanTo(-16);
        Running.Tap("hall-door-clothes");
        Running.Play(0.4f);
        Assert.True(Scenes.Find("hall-door-clothes")!.Get<Figure>()!.Part("light").ActiveInTree);
        Assert.False(MSScenesManager.instance!.IsLoading);
    }

    [Theory]
    [InlineData(0, false, false)]
    [InlineData(1, true, false)]
    [InlineData(4, true, false)]
    [InlineData(5, true, true)]
    public void The_cupboard_fills_with_the_kinds_of_elements(int kinds, bool second, bool third)
    {
        string[] all = ["FoodPizza", "FoodDonut", "FoodCake", "FoodPepper", "FoodBroccoli"];
        OpenHall(all[..kinds]);

        var shelves = Scenes.Find<Cupboard>()!.Get<Figure>()!;

        Assert.Equal((second, third), (shelves.Part("items-2").Active, shelves.Part("items-3").Active));
    }

    [Fact]
    public void The_cupboard_opens_the_panel_but_not_while_the_raccoon_eats()
    {
        OpenHall();
        var panel = ScrollMenuDragManager.instance!;

        Signals.Get<ToggleCupboardSignal>().Dispatch(false);
        Running.Tap((450, 700));
        Assert.True(panel.isAtDownPosition);

        Signals.Get<ToggleCupboardSignal>().Dispatch(true);
        Running.Tap((450, 700));
        Assert.False(panel.isAtDownPosition);
    }

    [Theory]
    [InlineData(3, true)]
    [InlineData(7, false)]
    [InlineData(19, false)]
    [InlineData(23, true)]
    public void A_spark_runs_around_a_door_for_four_seconds_of_twenty(float seconds, bool runs)
    {
        OpenHall();
        var spark = Scenes.Find("hall-door-flight")!.GetBelow<MenuDoorAnimation>()!;

        Running.Play(seconds);

        Assert.Equal(runs, spark._animator.Enabled && spark._trail.Emits);
    }
}
