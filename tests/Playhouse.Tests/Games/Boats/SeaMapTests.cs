using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The map on which the child picks a port.</summary>
public sealed class SeaMapTests : GameTests
{
    public static TheoryData<string, IslandType> AllPorts => [.. Ports.All.Select(port => (port.Name, port.World))];

    private static Transform Boat => Scenes.Find<MapBoat>()!.Transform;

    [Theory]
    [MemberData(nameof(AllPorts))]
    public void The_boat_sets_out_for_the_first_port_that_is_tapped_and_the_sea_opens_there(string port, IslandType world)
    {
        Open(BoatScenes.Map);
        var (start, distance) = (Boat.Position, DistanceTo(port));
        Running.Tap(port);
        Running.Play(0.5f);
        Assert.True(DistanceTo(port) < distance - 0.3f, $"It went from {start} to {Boat.Position}");
        Assert.NotNull(Boat.SceneObject.GetBelow<SpriteRenderer>()!.Sprite);

        Running.Tap(port == "PortDino" ? "PortWizard" : "PortDino");
        PlayUntil(() => Running.IsIn(BoatScenes.Sea), seconds: 1);
        Assert.Equal((world, $"{port}(copy)"), (VehicleHolder.Current!.IslandType, BoatsManager.instance!.CurrentPort));
        AssertNothingFailed();

        static float DistanceTo(string port) => Vector3.Distance(Boat.Position, Scenes.Find(port)!.Transform.Position);
    }

    [Fact]
    public void On_the_next_trip_the_hand_points_at_a_port_that_is_new()
    {
        Open(BoatScenes.Map);
        Running.Tap("PortSeaport");
        PlayUntil(() => Running.IsIn(BoatScenes.Sea));
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Map);
        PlayUntil(() => Running.IsIn(BoatScenes.Map));
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha > 0.9f);
        var (x, y) = Camera.Main!.ToScreen(Scenes.Find("PortNorway")!.Transform.Position);
        Assert.True(Vector2.Distance(hand.Position, (x, y)) < 150, $"It points at {hand.Position}, and Norway is at {x}, {y}");
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Without_a_boat_the_map_tells_so_and_its_ways_are_open(bool goesOn)
    {
        Open(GlobalSceneManager.Menu);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Map);
        PlayUntil(() => Running.IsIn(BoatScenes.Map));
        Running.Play(1);
        Assert.Equal("No boat is kept: the map shows none", Running.Host.Entries.Single(entry => entry.Level >= LogLevel.Warning).Text);

        Running.Tap(goesOn ? "PortDino" : Corner.Button);
        PlayUntil(() => Running.IsIn(goesOn ? BoatScenes.Sea : BoatScenes.Boathouse));
    }

    [Fact]
    public void Who_turns_back_while_the_boat_sets_out_comes_to_the_boathouse_and_stays()
    {
        Open(BoatScenes.Map);
        Running.Play(1);
        Running.Tap("PortWizard");
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(2);
        Assert.True(Running.IsIn(BoatScenes.Boathouse));
        AssertNothingFailed();
    }
}
