using Director;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
using Playhouse.Services;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Whole flights as a child makes them, by pointer alone.</summary>
public sealed class FlightRoomTests : RoomTests
{
    private const string Door = "hall-door-flight";

    /// <summary>In units: a finger far to the right, so that the raccoon hurries.</summary>
    private const float FingerX = 6;

    private static FlightEvents Flight => FlightEvents.instance!;

    private static float CameraY => MSMainCamera.instance!.cameraTransform.Position.Y;

    private static float RaccoonX => HeroMovementController.instance!.Transform.Position.X;

    private static int Stored => CountOf("FoodDonut");

    private static SceneObject Panel => ScrollMenuDragManager.instance!._movement.SceneObject;

    private static bool CanFlyAgain => Scenes.Find("Again") is { ActiveInTree: true };

    [Theory]
    [InlineData("HatPirate", "BodyCostumeDino")]
    [InlineData("Default", "Default")]
    public void The_raccoon_flies_in_what_it_wears(string hat, string costume)
    {
        Running.Start("Room A");
        (GameDataPrefs.CurrentHeroHat, GameDataPrefs.CurrentHeroBodyCostume) = (hat, costume);

        Running.JumpTo("FlightOnBroom");

        var raccoon = HeroMovementController.instance!.SceneObject;
        // They give way to clothes.
        Assert.Equal((hat == "Default", costume == "Default"), (raccoon.Find("tuft")!.Active, raccoon.Find("marks")!.Active));
    }

    [Fact]
    public void Steered_to_the_nearest_food_the_raccoon_has_enough_in_half_a_minute_three_times_in_a_row()
    {
        Running.Start();
        GameDataPrefs.HasShownStartScene = true;
        Enter(GamesType.MagicSchool);
        EnterFlight();
        for (var round = 1; round <= 3; round++)
        {
            TakeOff();
            Assert.All(Scenes.FindAll<CollectibleFood>(), static food => Assert.Equal("food-donut", food._objectMainRenderer.Sprite?.Name));
            Assert.Equal("food-donut", Scenes.Find<ProgressBar>()!.selectedItemImage.Sprite?.Name);
            var start = Clock.Time;
            Steer<CollectibleFoodGroup>(until: () => !Flight.IsFlying);
            Assert.InRange(Clock.Time - start, 10, 45);
            PlayUntil(() => CanFlyAgain);
            Assert.Equal(round, Stored);
            Assert.InRange(RaccoonX, -6, -4);
            Running.Play(0.5f);
            Running.Tap("Again");
        }
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_flight_that_nobody_steers_the_camera_does_not_jump_and_the_hand_shows_how_to_go_on()
    {
        OpenHall();
        EnterFlight();
        TakeOff();
        PlayUntil(() => !Flight.IsFlying, seconds: 150);
        var (height, step) = (CameraY, 0f);
        PlayUntil(() =>
        {
            (height, step) = (CameraY, MathF.Max(step, MathF.Abs(CameraY - height)));
            return CanFlyAgain;
        });
        Assert.InRange(step, 0, 0.05f);
        PlayUntil(() => Scenes.FindAll<HintHand>().Any(hand => hand.Alpha > 0), seconds: 6);
        Assert.Equal(1, Stored);
        AssertNothingFailed();
    }

    [Fact]
    public void What_has_bounced_off_the_raccoon_is_at_its_place_again_for_the_next_flight()
    {
        OpenHall();
        EnterFlight();
        TakeOff();
        var isHit = false;
        Flight.HitObstacle.Add(() => isHit = true);
        Steer<Obstacle>(until: () => isHit);
        Running.Play(1);
        Flight.ResetGame.Raise();
        Assert.All(Scenes.FindAll<ObstacleBounce>(), obstacle => Assert.Equal(Vector3.Zero, obstacle._animator.Transform.LocalPosition));
    }

    [Fact]
    public void Left_while_the_raccoon_reels_or_in_the_ending_the_next_flight_begins_afresh()
    {
        var earned = 0;
        OpenHall();
        EnterFlight();
        foreach (var seconds in (float[])[0.3f, 1.5f])
        {
            TakeOff();
            var isHit = false;
            Flight.HitObstacle.Add(() => isHit = true);
            Steer<Obstacle>(until: () => isHit);
            Leave(after: seconds);
        }
        foreach (var seconds in (float[])[0.2f, 4, 7.8f, 8.4f])
        {
            TakeOff();
            Steer<CollectibleFoodGroup>(until: () => !Flight.IsFlying);
            earned += seconds > 2 ? 1 : 0;
            Leave(after: seconds);
        }
        AssertNothingFailed();

        void Leave(float after)
        {
            Running.Play(after);
            Running.Tap(Corner.Button);
            PlayUntil(() => FlightEvents.instance == null);
            Assert.Equal((after, earned, true), (after, Stored, Panel.ActiveInTree));
            EnterFlight();
            Assert.Equal((after, 0, false), (after, Flight.currentScore, CanFlyAgain));
        }
    }

    [Fact]
    public void The_hand_shows_how_to_steer_in_the_middle_of_the_picture_and_stays_away_from_the_ending()
    {
        OpenHall();
        PanTo(Scenes.Find(Door)!.Transform.Position.X);
        EnterFlight();
        TakeOff();
        var hand = Scenes.Find<FlightTutorial>()!._hand;
        PlayUntil(() => hand.Alpha > 0);
        Assert.InRange(hand.Position.X, 900, 1300);

        Steer<CollectibleFoodGroup>(until: () => !Flight.IsFlying);
        Running.Tap("Hint");
        Running.Play(1.5f);
        Assert.Equal(0, hand.Alpha);
    }

    [Fact]
    public void The_hand_helps_until_the_child_itself_has_steered_to_food()
    {
        OpenHall();
        EnterFlight();
        TakeOff();
        var (caller, caught) = (Scenes.Find<HandCaller>()!, 0);
        caller.ReportFailure();
        PlayUntil(() => Scenes.Find<FlightTutorial>()!._hand.Alpha == 1);
        Running.Play(0.1f);
        Flight.CollectItem.Add(() => caught++);

        PlayUntil(() => caught == 1, seconds: 60);
        Assert.True(caller.IsHelping);

        Steer<CollectibleFoodGroup>(until: () => caught == 2);
        Assert.False(caller.IsHelping);
    }

    [Fact]
    public void Whoever_steers_by_long_pulls_needs_no_hand()
    {
        OpenHall();
        EnterFlight();
        TakeOff();
        for (var pull = 0; pull < 5; pull++)
            Running.Drag((900, 300), (900, 700), seconds: 0.4f);

        Assert.False(Scenes.Find<HandCaller>()!.IsHelping);
    }

    private void EnterFlight()
    {
        PlayUntil(() => !MSScenesManager.instance!.IsLoading && Scenes.Find(Door) != null);
        Running.Play(1);
        Running.Tap(Door);
        PlayUntil(() => FlightEvents.instance != null);
    }

    private void TakeOff()
    {
        Pick("food-donut");
        PlayUntil(() => Flight.IsFlying);
    }

    /// <summary>A held finger leads the raccoon to whatever of this kind comes next, and past all others.</summary>
    private void Steer<T>(Func<bool> until) where T : Component
    {
        Running.Press(At((FingerX, 0)));
        for (var end = Clock.Time + 60; !until() && Clock.Time < end;)
            Running.Move(At((FingerX, Next<T>() ?? -3.6f)), seconds: 0.05f);
        Running.Release();
    }

    private static float? Next<T>() where T : Component => Scenes.FindAll<T>()
        .Where(thing => thing.Get<Collider>()!.Enabled && thing.Transform.Position.X > RaccoonX - 1)
        .MinBy(thing => thing.Transform.Position.X)?.Transform.Position.Y;
}
