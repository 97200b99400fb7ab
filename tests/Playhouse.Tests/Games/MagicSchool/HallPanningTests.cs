/*
 * Pans the hall by finger, arrow, wheel and signal and reads the result from the camera's X, which
 * comes to rest between its ends, 16 being the right one. Running.Carry leaves the finger down and
 * Running.Drag lifts it, so tests choose between them to look during a swipe or after it. Events
 * of MenuEvents and a few signals block or free the panning, and the later tests check which of
 * these wins over the finger.
 */
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HallPanningTests : HallTests
{
    /// <summary>In pixels, where nothing but the floor is.</summary>
    private static readonly Vector2 _floor = (500, 60);

    [Fact]
    public void The_hall_sticks_to_the_finger_and_gives_way_at_its_ends()
    {
        OpenHall();
        Running.Carry((1500, 60), (1400, 60));
        // Read after the first 100 pixels, so the distance a finger needs before a swipe begins
        // doesn't enter the sum.
        var start = CameraX;

        // From 1400 to 950 is 450 pixels, and at 90 pixels to a unit the camera moves 5 units.
        Running.Move((950, 60));
        Assert.Equal(start + 5, CameraX, tolerance: 0.01f);

        // Each swipe is worth nearly 19 units, more than enough to reach the end. The last is
        // still held after the loop, so the camera stands slightly beyond 16 and springs back only
        // on release.
        for (var swipes = 0; swipes < 3; swipes++)
        {
            Running.Release();
            Running.Carry((1800, 60), (100, 60));
        }
        Assert.InRange(CameraX, 16.1f, 16.9f);
        Running.Release();
        Running.Play(1);
        Assert.Equal(16, CameraX, tolerance: 0.01f);
    }

    [Theory]
    [InlineData("hall-door-flight")]
    [InlineData("hall-cupboard")]
    [InlineData("hall-ball")]
    public void A_swipe_that_begins_on_a_thing_pans_and_opens_nothing(string thing)
    {
        OpenHall();
        var opened = 0;
        Signals.Get<MoveScrollPanelUpSignal>().AddListener(() => opened++);
        foreach (var door in Scenes.FindAll<MainMenuDoorsInvoker>())
            door._locked.Add(() => opened++);
        var place = Camera.Main!.ToScreen(Scenes.Find(thing)!.Get<Collider>()!.WorldBounds.Center);

        // Swipes towards the middle so that the finger stays on the screen. 500 pixels are about
        // 5.6 units, so the camera must end more than 4 from 0.
        Running.Drag(place, place + new Vector2(place.X < 960 ? 500 : -500, 0));

        Assert.NotEqual(0, CameraX, tolerance: 4f);
        Assert.Equal(0, opened);
    }

    [Fact]
    public void Arrows_pan_while_they_are_held_and_hide_where_the_hall_ends()
    {
        OpenHall();
        var arrow = Scenes.Find("Arrow right")!;

        Running.Press("Arrow right");
        Running.Play(0.5f);
        var way = CameraX;
        Assert.InRange(way, 4, 9);
        // Moves the finger off the arrow before lifting it; the arrow must still let go and return
        // to its normal scale.
        Running.Move(_floor);
        Running.Release();
        Running.Play(0.5f);
        Assert.Equal(Vector3.One, arrow.Transform.Scale);

        // After true is dispatched, neither the arrow nor a swipe moves the hall by more than a
        // unit; after false the wheel pans it again.
        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(true);
        Running.Press("Arrow right");
        Running.Play(0.5f);
        Running.Release();
        Running.Drag(_floor, _floor + new Vector2(600, 0));
        Assert.Equal(way, CameraX, tolerance: 1f);

        Signals.Get<EnableScrollMenuDragSignal>().Dispatch(false);
        Running.Wheel(_floor, -20);
        Running.Play(1);
        Assert.Equal(16, CameraX, tolerance: 0.01f);
        Assert.False(arrow.Active);
    }

    [Fact]
    public void A_swipe_that_ends_on_an_arrow_leaves_the_hall_where_the_finger_has_pulled_it()
    {
        OpenHall();
        Running.Carry((700, 60), "Arrow left");
        var pulled = CameraX;

        Running.Play(0.5f);

        Assert.InRange(pulled, 5, 7);
        // Exact equality, because the finger still rests on the arrow and half a second of the
        // arrow's own panning would show.
        Assert.Equal(pulled, CameraX);
    }

    [Fact]
    public void What_pans_the_hall_itself_is_stronger_than_a_finger_and_may_leave_it_still()
    {
        OpenHall();
        Running.Carry(_floor, (900, 60));

        // The target of 40 lies beyond the hall and is cut to 16. The last argument, false, leaves
        // the hall closed to fingers when the move is done, so the drag below changes nothing
        // until HeroDragEnd is raised.
        Signals.Get<MoveMenuPannedScrollToPositionSignal>().Dispatch((40, 3), 0.5f, false);
        Running.Move((1700, 60), seconds: 0.4f);
        Running.Release();
        Running.Play(0.5f);
        Assert.Equal(16, CameraX, tolerance: 0.01f);
        Running.Drag(_floor, (1500, 60));
        Running.Play(0.5f);
        Assert.Equal(16, CameraX, tolerance: 0.01f);

        MenuEvents.instance!.HeroDragEnd.Raise();
        // 1000 pixels to the right are about 11 units, which takes the camera from 16 to roughly
        // 5.
        Running.Drag(_floor, (1500, 60));
        Assert.InRange(CameraX, 0, 12);
    }

    [Fact]
    public void The_hall_stands_while_the_raccoon_is_carried_but_for_the_pictures_sides()
    {
        OpenHall();
        var events = MenuEvents.instance!;
        events.HeroDragStart.Raise();
        Running.Drag(_floor, (1500, 60));
        Assert.Equal(0, CameraX);

        // Raises both events once a frame, as a carry at the picture's side would; false moves the
        // camera to the left although swipes are still blocked.
        for (var frames = 0; frames < 30; frames++)
        {
            events.Scroll.Raise();
            events.ScrollInDirection.Raise(false);
            Running.Frame();
        }

        Assert.InRange(CameraX, -9, -4);
    }
}
