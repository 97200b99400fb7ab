using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The raccoon flies up to the clouds, and is back in his boat afterwards.</summary>
public sealed class HelicopterTests : SailingTests
{
    private const string Helicopter = "Helicopter";

    /// <summary>Of the picture, in pixels. The pad is below it.</summary>
    private const float Middle = 960;

    private static HelicopterDrag Drag => Scenes.Find<HelicopterDrag>(Search.All)!;

    private static float Height => Drag.Transform.Position.Y;

    [Fact]
    public void It_is_carried_up_to_the_clouds_and_set_down_on_its_pad_and_can_fly_again()
    {
        var before = SailToAirfield();
        var starts = new List<Vector3>();
        for (var flight = 0; flight < 2; flight++)
        {
            Visit();
            starts.Add(Scenes.Find("sky-kite")!.Transform.Position);
            Assert.False(Hero.instance!.SceneObject.Active);
            Assert.True(Drag.SceneObject.GetBelow<HelicopterHero>()!.hero!.Active);

            Running.Press(Helicopter);
            Running.Move((Middle, 950));
            PlayUntil(() => Height > 12, seconds: 6);
            AssertInPicture();
            Running.Tap("button-zoom-out", finger: 1);
            Running.Play(1);
            Assert.Equal(7, Camera.Main!.Size, 0.01f);
            AssertInPicture();

            Running.Move((Middle, 300));
            PlayUntil(() => Height < 1.5f);
            Running.Play(2);
            Assert.NotNull(Island.opened);
            Running.Release();
            PlayUntil(() => Island.opened == null || Scenes.Find<HintHand>()!.Alpha > 0);
            Assert.Null(Island.opened);
            Running.Play(1.5f);
            Assert.Equal(before, Sea.Now);
        }
        Assert.True(Vector3.Distance(starts[0], starts[1]) > 0.1f);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Left_zoomed_out_and_high_up_with_a_finger_on_it_the_sea_is_as_before(bool byCorner)
    {
        var before = SailToAirfield();
        Visit();
        Running.Press(Helicopter);
        Running.Move((Middle, 1000));
        Running.Tap("button-zoom-out", finger: 1);
        Running.Play(3);
        if (byCorner)
            Running.Tap(Corner.Button, finger: 1);
        else
            Running.Tap("button-sail-on", finger: 1);
        Running.Play(2);
        Running.Release();
        Running.Play(1);
        Assert.Equal(before, Sea.Now);
        AssertNothingFailed();
    }

    [Fact]
    public void A_boat_that_a_second_finger_takes_along_into_the_sky_is_at_its_berth_again_and_sails()
    {
        SailToAirfield();
        Visit();
        var berth = Boat.Transform.Position;
        Running.Press("Sailboat(copy)", finger: 1);
        Running.Move((1700, 900), finger: 1);
        Running.Press(Helicopter);
        Running.Move((Middle, 900));
        PlayUntil(() => Boat.Transform.Position.Y > SeaScene.Ceiling + 2);
        Running.Back();
        Running.Play(2);
        Running.ReleaseAll();
        Assert.True(Vector3.Distance(berth, Boat.Transform.Position) < 0.5f);

        // In the sky, where no toy and no whirl takes the finger.
        Running.Press((1500, 860));
        PlayUntil(() => Boat.Transform.Position.X > berth.X + 10);
        Running.Release();
        AssertNothingFailed();
    }

    [Fact]
    public void Hovering_high_up_makes_no_garbage()
    {
        SailToAirfield();
        Visit();
        Running.Drag(Helicopter, (Middle, 1000), seconds: 4);
        Running.Play(4);
        AssertNoSteadyGarbage(seconds: 5);
    }

    [Fact]
    public void Taps_alone_lift_it_and_one_finger_at_a_time_has_it()
    {
        SailToAirfield();
        Running.Tap("button-visit");
        PlayUntil(() => Island.opened != null && !Island.IsChanging);
        Running.Play(0.4f);
        var ground = Height;
        for (var tap = 0; tap < 8; tap++)
        {
            Running.Tap(Helicopter);
            Running.Play(0.4f);
        }
        Assert.InRange(Height - ground, 4, 14);

        Running.Press(Helicopter);
        Running.Press(Helicopter, finger: 1);
        Running.Move((400, 500), finger: 1);
        var x = Drag.Transform.Position.X;
        Running.Play(1);
        Assert.Equal(x, Drag.Transform.Position.X, 1f);
        Running.Release();
        Running.Move((100, 500), finger: 1);
        Running.Play(1);
        Assert.InRange(x - Drag.Transform.Position.X, 2, 5);
        Running.Release(1);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tap_on_the_sky_sends_it_there_and_one_on_the_pad_lands_it()
    {
        SailToAirfield();
        Visit();
        Running.Play(7);
        Assert.InRange(Camera.Main!.ToScreen(Scenes.Find("HelicopterExit")!.Transform.Position).Y, 60, 400);

        var place = (Vector2)Camera.Main!.ToWorld((1300, 490));
        Running.Tap((1300, 490));
        Running.Play(2);
        Assert.True(Vector2.Distance(place, Drag.Transform.Position) < 1.5f);
        Running.Tap("HelicopterExit");
        PlayUntil(() => Island.opened == null);
        AssertNothingFailed();
    }

    [Fact]
    public void Neither_a_toy_before_it_nor_one_on_its_pad_keeps_it_from_landing()
    {
        SailToAirfield();
        Visit();
        Vector2 pad = Scenes.Find("HelicopterExit")!.Transform.Position;
        foreach (var (x, y) in (Vector2[])[pad + (-0.4f, 1), Drag.Transform.Position])
            LooseThings.Toys[0].Make(Island.opened!.objects.SceneObject).Transform.Position = (x, y, ObjectDrag.OnIslandZ);
        PlayUntil(static () => Scenes.Find<HintHand>()!.Alpha == 1);
        Running.Carry(Helicopter, At(pad + (0, 5)));
        Running.Play(2);
        Running.Move(At(pad));
        Running.Play(2);
        Running.Release();
        PlayUntil(() => Island.opened == null);
    }

    [Fact]
    public void The_hand_that_stays_while_it_comes_down_leads_to_the_pad_once_that_is_in_sight()
    {
        SailToAirfield();
        Visit();
        var (pad, hand) = (Scenes.Find("HelicopterExit")!.Transform, Scenes.Find<HintHand>()!);
        Running.Drag(Helicopter, (Middle, 1000), seconds: 4);
        PlayUntil(() => PadOnScreen().Y < -200);
        for (var tap = 0; tap < 5; tap++)
        {
            Running.Tap((800, 250));
            Running.Play(1);
        }
        PlayUntil(() => Vector2.Distance(hand.Position, PadOnScreen()) < 40, seconds: 2);

        Vector2 PadOnScreen() => Camera.Main!.ToScreen(pad.Position);
    }

    [Fact]
    public void Let_go_in_a_quick_drag_it_flies_on_to_where_the_finger_was()
    {
        SailToAirfield();
        Visit();
        var x = Drag.Transform.Position.X;
        var (left, y) = Camera.Main!.ToScreen(Drag.Transform.Position);
        Running.Drag(Helicopter, (left + 400, y), seconds: 0.1f);
        Running.Play(1.3f);
        Assert.InRange(Drag.Transform.Position.X - x, 3.3f, 4.5f);
    }

    [Fact]
    public void Only_half_a_second_on_the_pad_ends_the_flight()
    {
        SailToAirfield();
        Visit();
        var pad = Scenes.Find("HelicopterExit")!.Get<Collider>()!;
        var touch = new Contact(pad, default, Normal: (0, 1));
        Stand(0.4f);
        Stand(0.4f);
        Assert.NotNull(Island.opened);
        Stand(0.6f, leaning: (1, 0));
        Assert.NotNull(Island.opened);

        // The feast may go on in the air.
        Stand(0.6f);
        Running.Play(0.3f);
        Running.Tap(Helicopter);
        Running.Play(2);
        Assert.NotNull(Island.opened);
        Assert.True(Drag._isTouchable);
        Stand(0.6f);
        Running.Play(3);
        Assert.NotNull(Island.opened);
        PlayUntil(() => Island.opened == null, seconds: 2);

        void Stand(float seconds, Vector2? leaning = null)
        {
            var contact = touch with { Normal = leaning ?? touch.Normal };
            Drag.OnContactEnter(contact);
            for (var time = 0f; time < seconds; time += Clock.FrameTime)
                Drag.OnContactStay(contact);
        }
    }

    private static void AssertInPicture()
    {
        var (x, y) = Camera.Main!.ToScreen(Drag.Transform.Position);
        Assert.InRange(x, 150, Screen.Width - 150);
        Assert.InRange(y, 120, Screen.Height - 120);
    }

    private Sea SailToAirfield()
    {
        SailOut("Sailboat", IslandType.BoatIndustrial);
        Boat.Transform.Position = (Scenes.Find("Island helicopter(copy)")!.Transform.Position.X, Boat.yPosition);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Running.Play(2);
        return Sea.Now;
    }

    /// <summary>Until it has taken off.</summary>
    private void Visit()
    {
        Running.Tap("button-visit");
        PlayUntil(() => Drag._isTouchable);
        Running.Play(0.5f);
    }
}
