using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What goes along with the raccoon: sky, camera, movements and hints.</summary>
public sealed class FlightHelpersTests : FlightTests
{
    private static HintHand Hand => Part<FlightTutorial>()._hand;

    [Fact]
    public void The_hand_comes_to_a_child_that_rests_and_on_request_and_goes_with_a_touch()
    {
        TakeOff();
        Running.Play(5.4f);
        Assert.False(Hand.Alpha > 0);
        Running.Play(0.5f);
        Assert.True(Hand.Alpha > 0);

        Running.Press((500, 500));
        Running.Play(0.5f);
        Assert.False(Hand.Alpha > 0);
        Running.Play(6);
        Running.Release();
        Running.Play(5.4f);
        Assert.False(Hand.Alpha > 0);
        Signals.Get<ShowTutorialSignal>().Dispatch();
        Running.Play(1.2f);
        var start = Hand.Position;
        Running.Play(1);
        Assert.InRange(Hand.Position.Y - start.Y, 300, 500);
    }

    [Fact]
    public void A_finger_on_a_button_does_not_steer()
    {
        TakeOff();
        var presses = 0;
        RoomParts.AddHintButton(Scenes.Active.Root, () => presses++).Show();
        Running.Play(1.2f);
        Running.Press((1815, 975));
        Running.Play(0.3f);
        Running.Release();
        Assert.Equal((1, 0.4f, -6.8f), (presses, Hero.Position.Y, Hero.Position.X));
    }

    [Fact]
    public void The_sky_blends_from_what_is_seen_and_returns_for_the_next_flight()
    {
        TakeOff();
        var sky = Part<SkyColor>();
        var first = sky.GetCurrentColors();
        var red = new SkyColorGradient(Color.White, Color.Black, Color.White, Color.Parse("#ff0000"));
        sky.SceneObject.Add("Border", new CircleCollider(), new TrackPieceSkyColor { _colorGradient = red })
            .Get<TrackPieceSkyColor>()!.OnTriggerEnter(Hero.SceneObject.Get<Collider>()!);
        Running.Play(1);
        Assert.Equal(0.5f, sky.GetCurrentColors().colorBot.G, 0.02f);
        Running.Play(1.1f);
        Assert.Equal(red, sky.GetCurrentColors());

        Flight.ResetGame.Raise();
        Running.Play(2.1f);
        Assert.Equal(first, sky.GetCurrentColors());
    }

    [Fact]
    public void The_raccoon_moves_as_fast_as_it_flies_and_snaps_once_at_a_time()
    {
        TakeOff();
        var controller = Part<HeroAnimatorController>();
        var snaps = 0;
        controller.CollectFood.Add(() => snaps++);
        Assert.Equal((true, 1), (controller._animator.Enabled, Speed()));
        Flight.ChangeAcceleratingObjectsSpeed.Raise(0.5f);
        Assert.Equal(1.25f, Speed());

        Flight.CollectItem.Raise();
        Flight.CollectItem.Raise();
        Assert.Equal(1, snaps);
        controller.EnableCollectItemAnimation();
        Flight.CollectItem.Raise();
        Assert.Equal(2, snaps);

        Flight.HitObstacle.Raise();
        Assert.Equal(0, Speed());
        Flight.CollectItem.Raise();
        Assert.Equal(3, snaps);
        Flight.ResetGame.Raise();
        Assert.Equal((false, 1), (controller._animator.Enabled, Speed()));

        float Speed() => controller._animator.GetFloat("AnimatorSpeed");
    }

    [Fact]
    public void After_a_shake_the_camera_stands_straight_and_the_panel_sparkles_as_before()
    {
        OpenFlight();
        Signals.Get<AddElementCountDataSignal>().Dispatch("FoodPizza", 1);
        ChooseCake();
        PlayUntil(() => Flight.IsFlying);
        var camera = MSMainCamera.instance!.cameraTransform;
        HitCloud();
        Running.Play(0.2f);
        Assert.False(Panel.Active);
        Assert.NotEqual((0, 0), (camera.Position.X, camera.Angle));
        Running.Play(1);
        Assert.Equal((true, 0, 0), (Panel.Active, camera.Position.X, camera.Angle));
        Assert.True(ElementOf("FoodPizza").particles.IsPlaying);
        Assert.False(ElementOf("FoodCake").particles.IsPlaying);
    }
}
