using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The way from one port to the other.</summary>
public sealed class OpenSeaTests : SailingTests
{
    public static TheoryData<string> Boats => SeaRig.Boats;

    private static SceneObject Helm => StartButtonBoats.instance!.startButton;

    [Theory]
    [MemberData(nameof(Boats))]
    public void Dragged_to_the_ceiling_and_to_the_floor_the_whole_boat_stays_in_the_picture(string boat)
    {
        SailOut(boat);
        Running.Press((1800, 500));
        Running.Play(6);
        Running.Release();
        Running.Press(At(Boat.Transform.Position));
        foreach (var (y, least, most) in (ReadOnlySpan<(float, float, float)>)[(1060, 10, 14), (20, -9, -6)])
        {
            for (var i = 0; i < 40; i++)
            {
                Running.Move((900, y), seconds: 0.1f);
                AssertIsInPicture();
            }
            Assert.InRange(Boat.Transform.Position.Y, least, most);
        }
    }

    [Theory]
    [InlineData(IslandType.BoatStandart, "lighthouse")]
    [InlineData(IslandType.BoatIndustrial, "mountain")]
    [InlineData(IslandType.BoatMorphing, "volcano")]
    [InlineData(IslandType.BoatPirate, "landmark")]
    public void A_ports_landmark_greets_a_finger_and_its_lamp_goes_along(IslandType port, string name)
    {
        SailOut("Sailboat", port);
        var lamp = Scenes.FindAll<Lamp>().Single(lamp => lamp.SceneObject.Name == $"lights-{name}");
        var landmark = lamp.SceneObject.GetAbove<Figure>()!.Part(name).Transform;
        var (size, place) = (landmark.Scale, PlaceOnIt());
        Running.Tap(Place.Of(landmark.SceneObject)!.Value);
        for (var i = 0; i < 6; i++)
        {
            Running.Play(0.05f);
            Assert.NotEqual(size, landmark.Scale);
            Assert.True(Vector3.Distance(place, PlaceOnIt()) < 0.001f);
            Assert.All(lamp.SceneObject.GetAllBelow<SpriteRenderer>(), static light => Assert.True(light.Enabled));
        }

        Vector3 PlaceOnIt() => landmark.ToLocal(lamp.Transform.Position);
    }

    [Fact]
    public void The_helm_invites_at_first_fades_at_any_push_and_comes_back_after_seven_seconds_of_rest()
    {
        Open(BoatScenes.Sea);
        // Otherwise the helm waits while the hand shows something else, and stays while that presses it.
        (StartButtonBoats.instance!._hand, StartButtonBoats.instance._sailing) = (null, null);
        Assert.False(Helm.Active);
        PlayUntil(() => Helm.Active);
        Running.Play(9);
        Assert.True(Helm.Active);

        Running.Press(SailButton.Place);
        Running.Play(1);
        Assert.True(BoatFloat.instance!.Floating);
        Assert.False(Helm.Active);
        Running.Play(9);
        Running.Release();
        Running.Play(4);
        Running.Play(2.7f);
        Assert.False(Helm.Active);
        Running.Play(0.4f);
        Assert.True(Helm.Active);

        Running.Press(At(Boat.Transform.Position));
        Running.Play(1);
        Assert.False(Helm.Active);
    }

    [Fact]
    public void An_island_hides_the_helm_until_the_boat_rests_at_sea_again()
    {
        OpenCalmSea();
        PlayUntil(() => Helm.Active);
        Running.Play(1);
        Running.Tap(SailButton.Place);
        PlayUntil(() => !Helm.Active);
        PlayUntil(() => Helm.Active);
        Scenes.Find<Island>(Search.All)!.Open();
        Running.Play(8);
        Assert.False(Helm.Active);
        Island.CloseIsland();
        Running.Play(8);
        Assert.True(Helm.Active);
    }

    [Theory]
    [InlineData(1, 0.4f, 30, 60)]
    [InlineData(5, 0.4f, 35, 60)]
    [InlineData(5, 1.5f, 60, 90)]
    public void Taps_on_the_helm_send_the_boat_ahead_for_a_good_stretch(int taps, float pause, float least, float most)
    {
        OpenCalmSea();
        PlayUntil(() => Helm.Active);
        // It has grown, and the boat is not quite ready yet.
        Running.Play(0.3f);
        var start = Boat.Transform.Position.X;
        for (var i = 0; i < taps; i++)
        {
            Assert.True(Helm.Active);
            Running.Tap(SailButton.Place);
            Running.Play(pause);
        }
        Running.Play(6);
        Assert.False(Helm.Active);
        Assert.False(BoatFloat.instance!.Floating);
        Assert.InRange(Boat.Transform.Position.X - start, least, most);
    }

    [Fact]
    public void The_helm_stays_under_a_finger_that_taps_it_again_while_the_hand_shows_that()
    {
        OpenCalmSea();
        PlayUntil(static () => Scenes.Find<HintHand>()!.Alpha == 1);
        Running.Tap(SailButton.Place);
        Running.Play(4.5f);
        Running.Press(SailButton.Place);
        Running.Play(0.1f);
        Running.Release();
        Running.Play(1);
        Assert.True(Helm.Active);
    }

    [Fact]
    public void Taps_ahead_of_the_boat_bring_it_on_and_one_on_an_island_behind_the_helm_opens_nothing()
    {
        Open(BoatScenes.Sea);
        WaitForBoat();
        var start = Boat.Transform.Position.X;
        for (var tap = 0; tap < 20; tap++)
        {
            Running.Tap((1500, 820));
            Running.Play(0.9f);
        }
        Assert.InRange(Boat.Transform.Position.X - start, 60, 200);

        PlayUntil(() => Helm.Active, seconds: 20);
        Running.Play(1);
        var island = Scenes.FindAll<Island>(Search.All)[0];
        island.Transform.Position = Camera.Main!.ToWorld(SailButton.Place);
        Running.Tap(SailButton.Place);
        Running.Play(1);
        Assert.Null(Island.opened);
    }

    [Fact]
    public void Only_a_short_touch_presses_the_paint_button_and_a_longer_one_steers()
    {
        Open(BoatScenes.Sea);
        SailToPaintButton();
        Running.Press("button-paint-boat");
        PlayUntil(() => Boat.rigid.Velocity.X < -4);
        Running.Release();
        Running.Play(1);
        Assert.True(Running.IsIn(BoatScenes.Sea));
        Running.Press("button-paint-boat");
        Running.Play(0.7f);
        Running.Release();
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
    }

    [Fact]
    public void A_finger_steers_on_when_the_paint_button_goes_from_under_it_and_the_next_one_steers_at_once()
    {
        OpenCalmSea();
        var button = SailToPaintButton();
        Running.Press("button-paint-boat");
        PlayUntil(() => Boat.rigid.Velocity.X < -2);

        button.Active = false;
        Running.Move((1800, 500));
        PlayUntil(() => Boat.rigid.Velocity.X > 2, seconds: 3);
        Running.Release();
        Assert.False(BoatFloat.instance!.Floating);

        Running.Press((60, 500));
        PlayUntil(() => Boat.rigid.Velocity.X < -2);
        button.Active = true;
        Running.Play(2);
        Assert.InRange(Boat.rigid.Velocity.X, -9, -6);
    }

    [Fact]
    public void A_finger_on_the_paint_button_leaves_the_boat_at_an_island_that_opens()
    {
        OpenCalmSea();
        SailToPaintButton();
        Scenes.Find<Island>(Search.All)!.Open();
        Running.Play(0.2f);
        Running.Press("button-paint-boat");
        Running.Play(2);
        Assert.False(BoatFloat.instance!.Floating);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_finger_that_is_held_while_an_island_is_open_steers_on_afterwards(bool isOnButton)
    {
        OpenCalmSea();
        SailToPaintButton();
        Running.Press(isOnButton ? "button-paint-boat" : (60, 500));
        PlayUntil(() => Boat.rigid.Velocity.X < -2);

        Scenes.Find<Island>(Search.All)!.Open();
        Running.Play(3);
        Assert.False(BoatFloat.instance!.Floating);
        Island.CloseIsland();
        PlayUntil(() => Boat.rigid.Velocity.X < -2, seconds: 3);
        Running.Release();
        Running.Play(0.2f);
        Assert.False(BoatFloat.instance.Floating);
    }

    [Fact]
    public void The_hand_leaves_a_child_who_sails_back()
    {
        OpenCalmSea();
        WaitForBoat();
        var hand = Scenes.Find<HintHand>()!;
        Running.Press((1800, 500));
        Running.Play(20);
        Running.Release();
        PlayUntil(() => hand.Alpha == 1 && Vector2.Distance(hand.Position, SailButton.Place) < 1, seconds: 25);

        Running.Press((100, 500));
        PlayUntil(() => hand.Alpha == 0);
        Watch(12, () => Assert.Equal(0, hand.Alpha));
    }

    [Fact]
    public void Any_touch_ends_what_a_tap_on_the_helm_began()
    {
        OpenCalmSea();
        WaitForBoat();
        Running.Tap(SailButton.Place);
        Running.Play(2);
        Assert.InRange(Boat.rigid.Velocity.X, 6, 9);
        Running.Tap((300, 300));
        Running.Play(0.2f);
        Assert.False(BoatFloat.instance!.Floating);
        Assert.InRange(Boat.rigid.Velocity.X, -1, 2);
    }

    [Fact]
    public void The_hand_presses_the_helm_until_the_boat_sails_and_whenever_that_has_rested()
    {
        Open(BoatScenes.Sea);
        WaitForBoat();
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha > 0.9f, seconds: 4);
        Assert.Equal(0, Vector2.Distance(hand.Position, SailButton.Place), 1f);
        Running.Press((1500, 300));
        PlayUntil(() => Boat.rigid.Velocity.X > 5);
        Assert.True(Helm.Active);
        PlayUntil(() => hand.Alpha == 0);
        Running.Release();
        PlayUntil(() => hand.Alpha > 0.9f && Vector2.Distance(hand.Position, SailButton.Place) < 1, seconds: 25);
    }

    [Theory]
    [InlineData(0.1f)]
    [InlineData(4)]
    [InlineData(20)]
    public void To_whoever_keeps_touching_the_boat_the_hand_comes_and_never_without_the_helm(float seconds)
    {
        Open(BoatScenes.Sea);
        var hand = Scenes.Find<HintHand>()!;
        WaitForBoat();
        for (var played = 0f; played < 20; played += seconds + 1)
        {
            Running.Press(At(Boat.Transform.Position));
            Watch(seconds, () => Assert.True(hand.Alpha == 0 || Helm.Active));
            Running.Release();
            Watch(1, () => Assert.True(hand.Alpha == 0 || Helm.Active));
        }
        Assert.Equal(1, hand.Alpha);
        Assert.Equal(0, Vector2.Distance(hand.Position, SailButton.Place), 1f);
    }

    [Fact]
    public void Whoever_has_sailed_and_lifts_the_boat_for_fun_needs_no_hand()
    {
        SailOut("Sailboat");
        Running.Press((1800, 400));
        Running.Play(8);
        Running.Release();
        Running.Play(3);
        for (var lift = 0; lift < 8; lift++)
        {
            Running.Drag(At(Boat.Transform.Position), (960, 950));
            Watch(1.2f, static () => Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha));
        }
    }

    [Fact]
    public void A_finger_that_waits_on_the_water_steers_as_soon_as_it_can()
    {
        OpenCalmSea();
        Running.Press((1800, 500));
        WaitForBoat();
        Running.Play(2);
        Assert.InRange(Boat.rigid.Velocity.X, 6, 9);

        // The other way round, a second one takes over from the first.
        Running.Press((60, 500), finger: 1);
        Running.Play(0.5f);
        Running.Release();
        Running.Play(4);
        Assert.InRange(Boat.rigid.Velocity.X, -9, -6);
    }

    [Fact]
    public void A_finger_that_slides_off_a_button_does_not_steer()
    {
        Open(BoatScenes.Sea);
        WaitForBoat();
        Running.Press(Corner.Button);
        Running.Move((1800, 500), seconds: 0.5f);
        Running.Play(0.5f);
        Assert.False(BoatFloat.instance!.Floating);
        Running.Release();
        Running.Press((1800, 500));
        Running.Play(0.5f);
        Assert.True(BoatFloat.instance.Floating);
    }

    [Fact]
    public void Each_trip_passes_another_coast_and_only_what_is_near_is_awake()
    {
        var coasts = new HashSet<string>();
        for (var seed = 1; seed <= 3; seed++)
        {
            Running.Seed = seed;
            Open(BoatScenes.Sea);
            WaitForBoat();
            var rows = Scenes.FindAll<RandomGeneration>();
            coasts.Add(string.Join(' ', rows.SelectMany(row => row.Transform.Children).Select(thing => thing.SceneObject.Name)));
            var things = rows.SelectMany(row => row.Transform.Children).ToList();
            Assert.InRange(things.Count, 80, 250);
            Assert.InRange(things.Count(thing => thing.Children.Any(part => part.SceneObject.Active)), 2, 25);
        }
        Assert.Equal(3, coasts.Count);
    }

    [Fact]
    public void The_songs_are_those_of_the_port_and_the_corner_leads_back_to_the_harbor()
    {
        SailOut("Tug", IslandType.BoatPirate);
        var music = Scenes.Find<MusicPlayerByIslandType>()!;
        Assert.Equal(["sea-3", "sea-2", "sea-1"], music.musicSongs.Select(song => song.Name));
        Assert.True(music.Get<SoundSource>()!.IsPlaying);

        Running.Tap(Corner.Button);
        PlayUntil(() => Running.IsIn(BoatScenes.Harbor));
        AssertNothingFailed();
    }

    [Fact]
    public void Sailing_makes_no_garbage()
    {
        Open(BoatScenes.Sea);
        WaitForBoat();
        Running.Press((1800, 500));
        Running.Play(10);
        AssertNoSteadyGarbage(seconds: 20);
    }

    /// <summary>Nothing on the way flings the boat.</summary>
    private void OpenCalmSea()
    {
        Open(BoatScenes.Sea);
        foreach (var sling in Scenes.FindAll<Sling>(Search.All))
            sling.SceneObject.Destroy();
    }

    private SceneObject SailToPaintButton()
    {
        WaitForBoat();
        Running.Press((1700, 820));
        PlayUntil(() => Scenes.Find("button-paint-boat") != null, seconds: 30);
        Running.Release();
        Running.Play(1);
        return Scenes.Find("button-paint-boat")!;
    }

    private static void AssertIsInPicture()
    {
        var hull = Boat.boatAnimation!.boatsAnimator.SceneObject.GetAllBelow<SpriteRenderer>().Select(picture => picture.WorldBounds);
        var bounds = hull.Aggregate(static (all, part) => all.With(part));
        var (low, high) = (Camera.Main!.ToScreen(bounds.Min), Camera.Main.ToScreen(bounds.Max));
        Assert.True(low.Y > -10 && high.Y < Screen.Height + 10, $"From {low.Y:0} to {high.Y:0} px, at {Boat.Transform.Position.Y:0.0}");
    }
}
