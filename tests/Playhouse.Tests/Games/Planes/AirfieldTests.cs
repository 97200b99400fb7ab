using Director;
using Playhouse.Games.Garage;
using Playhouse.Games.Planes;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How a plane is chosen and painted, from the wheel to the flight.</summary>
public sealed class AirfieldTests : GameTests
{
    private const string Airfield = "planes/OutDoor";
    private const string Workshop = "planes/PaintingGarageIndoorPlanes";
    private const string Flight = "planes/Planes";

    private static string? OpenHangar => Scenes.FindAll<AirfieldHangar>().SingleOrDefault(hangar => hangar.IsOpen)?.SceneObject.Name;

    [Fact]
    public void A_child_chooses_paints_and_flies_a_plane_and_comes_back_to_its_open_hangar()
    {
        Enter(GamesType.PlanesGame);
        Running.Play(1);
        Assert.Null(OpenHangar);
        // The next hangar peeks into the picture, and comes to its middle.
        Running.Tap((1850, 500));
        Running.Play(2);
        Assert.Equal("Helicopter", OpenHangar);
        Assert.True(Scenes.Find("Helicopter")!.GetBelow<ParkedPlane>()!._pilot.IsIn("Hello"));
        Assert.Equal(960, Camera.Main!.ToScreen(Scenes.Find("Helicopter")!.Transform.Position).X, 1f);
        Choose();
        Assert.StartsWith("Helicopter", PlaneData.instance!.planeInMemory!.Name, StringComparison.Ordinal);

        var body = PlaneData.instance.currentPlaneView!.BodySprite;
        var before = body.Sprite;
        var middle = Camera.Main!.ToScreen(body.WorldBounds.Center);
        Running.Drag(middle - (100, 0), middle + (100, 0), seconds: 0.5f);
        Running.Tap("Next");
        Running.Play(2.5f);
        Running.Tap("Race");
        PlayUntil(() => Running.IsIn(Flight));
        Assert.NotSame(before, body.Sprite);
        // In the hangar it stands behind the tools.
        Assert.Equal(200, PlaneData.instance.planeInMemory.Get<SortingGroup>()!.Order);
        Running.Play(1);
        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(Airfield));
        Running.Play(1);
        Assert.Equal("Helicopter", OpenHangar);
        Assert.Equal(960, Camera.Main!.ToScreen(Scenes.Find("Helicopter")!.Transform.Position).X, 1f);
        Assert.Null(PlaneData.instance.planeInMemory);

        GoHome();
        Assert.Null(PlaneData.instance);
        AssertNothingFailed();
    }

    [Fact]
    public void A_gate_that_is_tapped_while_the_row_still_moves_opens_and_stays_in_the_picture()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Wheel((960, 400), -1);
        Running.Play(0.35f);
        Running.Tap((960, 400));
        Running.Play(2);
        Assert.Equal("Helicopter", OpenHangar);
        Assert.Equal(960, Camera.Main!.ToScreen(Scenes.Find("Helicopter")!.Transform.Position).X, 1f);
    }

    [Fact]
    public void Of_two_gates_under_two_fingers_one_stays_open_and_only_its_plane_comes()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Press((960, 400));
        Running.Press((1850, 500), finger: 1);
        Running.Release();
        Running.Release(finger: 1);
        Running.Play(2);
        var open = OpenHangar;
        Assert.NotNull(open);

        Running.Tap((960, 450));
        Running.Tap((960, 450));
        Running.Tap((1850, 500));
        PlayUntil(() => Running.IsIn(Workshop));
        Assert.StartsWith(open, PlaneData.instance!.planeInMemory!.Name, StringComparison.Ordinal);
        Assert.Single(Scenes.FindAll<PlaneView>(Search.All));
        AssertNothingFailed();
    }

    [Fact]
    public void A_second_gate_that_is_tapped_while_the_first_rises_opens_instead()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Tap((960, 400));
        Running.Play(0.15f);
        Running.Tap((1850, 500));
        Running.Play(3);
        Assert.Equal("Helicopter", OpenHangar);
        AssertNothingFailed();
    }

    [Fact]
    public void A_push_that_begins_on_the_plane_moves_the_row_and_chooses_nothing()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Tap((960, 400));
        Running.Play(2);
        Running.Drag((1100, 450), (500, 450), seconds: 0.4f);
        Running.Play(3);
        Assert.True(Running.IsIn(Airfield));
        Assert.Equal("Propeller", OpenHangar);
        Assert.Equal(960, Camera.Main!.ToScreen(Scenes.Find("Helicopter")!.Transform.Position).X, 1f);
    }

    [Fact]
    public void Whoever_works_between_the_hangars_answers_in_the_frame_of_the_touch()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Tap("tower-owl");
        Running.Frame();
        Assert.True(Scenes.Find("tower-owl")!.Get<Animator>()!.IsIn("answers"));
        Assert.True(Scenes.Find("tower-owl")!.Get<SoundSource>()!.IsPlaying);
    }

    [Fact]
    public void The_owl_in_its_tower_opens_the_hangar_in_the_middle_unless_it_is_only_pushed()
    {
        Open(Airfield);
        Running.Play(1);
        var owl = Camera.Main!.ToScreen(Scenes.Find("tower-owl")!.Transform.Position) + new Vector2(0, 150);
        Running.Drag(owl, owl - (60, 0), seconds: 0.4f);
        Running.Play(1);
        Assert.Null(OpenHangar);
        // The push has brought the next one there.
        Running.Tap("tower-owl");
        Running.Play(1);
        Assert.Equal("Helicopter", OpenHangar);
    }

    [Fact]
    public void A_plane_that_cannot_be_made_leaves_the_others_open()
    {
        Open(Airfield);
        Running.Play(1);
        Running.Tap((960, 400));
        Running.Play(2);
        PlaneData.instance!.IslandType = IslandType.Zoo;
        Running.Tap((960, 450));
        Running.Play(3);
        Assert.True(Running.IsIn(Airfield));

        Running.Tap((1850, 500));
        Running.Play(2);
        Choose();
        Assert.StartsWith("Helicopter", PlaneData.instance!.planeInMemory!.Name, StringComparison.Ordinal);
    }

    [Fact]
    public void Left_while_a_plane_is_fetched_nothing_stays() => AssertLeavesNothing(Airfield,
        () => Running.Tap((960, 400)),
        () =>
        {
            Running.Tap((960, 400));
            Running.Play(2);
            Running.Tap((960, 450));
            Running.Play(1.15f);
        },
        () =>
        {
            Running.Tap((960, 400));
            Running.Play(2);
            Running.Tap((960, 450));
            Running.Play(0.3f);
        });

    [Fact]
    public void Left_in_the_middle_of_a_wash_or_a_step_nothing_stays() => AssertLeavesNothing(Workshop,
        () =>
        {
            Running.Tap("sponge");
            Running.Press((760, 450));
            Running.Play(1.8f);
        },
        () =>
        {
            Running.Tap("Next");
            Running.Play(0.5f);
        });

    private void Choose()
    {
        Running.Tap((960, 450));
        PlayUntil(() => Running.IsIn(Workshop));
        Running.Play(1);
        Assert.NotNull(PaintDepartment.Instance!.paintCarMesh.GetAbove<PlaneView>());
    }
}
