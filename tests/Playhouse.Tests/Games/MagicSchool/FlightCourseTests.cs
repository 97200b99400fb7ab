using Playhouse.Games.MagicSchool;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>Whole flights, and the moments at which one could get stuck.</summary>
public sealed class FlightCourseTests : FlightTests
{
    /// <summary>In pixels, far forward.</summary>
    private static readonly Vector2 _belowAllFood = (1200, 100);

    private static bool IsChoosing => Scenes.Find<FoodScreen>(Search.All) is { IsOpen: true };

    [Fact]
    public void A_flight_that_nobody_steers_ends_too_and_another_one_can_follow()
    {
        OpenFlight();
        for (var round = 1; round <= 2; round++)
        {
            PlayUntil(() => IsChoosing);
            Running.Play(0.5f);
            ChooseCake();
            PlayUntil(() => Flight.IsFlying);
            PlayUntil(() => Flight.IsGameCompleted, seconds: 60);
            PlayUntil(() => Stored == round, seconds: 6);
            Assert.Equal(round - 1, Shown);

            var isCounted = false;
            Part<FlightFinalAnimation>()._counted.Add(() => isCounted = true);
            PlayUntil(() => Shown == round, seconds: 6.2f);
            Assert.InRange(Camera.Main!.ToScreen(ElementOf("FoodCake").Transform.Position).Y, 50, 250);
            PlayUntil(() => isCounted, seconds: 0.6f);
            Part<ResetGameInvoke>().ResetGame();
        }
        Running.Play(1);
        Assert.True(ScrollMenuDragManager.instance!.isAtDownPosition);
        AssertNothingFailed();
    }

    [Fact]
    public void A_finger_that_is_held_from_before_the_start_and_through_a_stun_steers_at_once()
    {
        OpenFlight();
        ChooseCake();
        Running.Play(1);
        Running.Press((1200, 800));
        PlayUntil(() => Flight.IsFlying);
        AssertFollowsFinger();

        HitCloud();
        Assert.Equal(0, TrackSpeed);
        Running.Play(1.9f);
        Assert.Equal((0, -7), (TrackSpeed, MathF.Round(Hero.Position.X)));
        Running.Play(0.15f);
        AssertFollowsFinger();

        Running.Host.Host.Focus(false);
        Running.Play(1.1f);
        Assert.Equal(-6.8f, Hero.Position.X, 0.01f);
        Assert.Equal(8, TrackSpeed, 0.01f);

        void AssertFollowsFinger()
        {
            Running.Play(0.5f);
            Assert.Equal(800, Camera.Main!.ToScreen(Hero.Position).Y, 20f);
            Assert.InRange(TrackSpeed, 14, 16);
        }
    }

    [Fact]
    public void A_mere_tap_leads_the_raccoon_to_its_height()
    {
        TakeOff();
        foreach (var height in (float[])[2.5f, -2])
        {
            Running.Tap(At((5, height)));
            Running.Play(1.1f);
            Assert.Equal(-6.8f, Hero.Position.X, 0.01f);
            Assert.Equal(height, Hero.Position.Y, 0.2f);
        }
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Neither_a_held_finger_nor_a_late_recovery_keeps_the_raccoon_from_flying_off(bool isHit)
    {
        TakeOff();
        Running.Press(_belowAllFood);
        Flight.UpdateScore(9);
        Flight.ShowNumber.Raise(1);
        Running.Play(2.4f);
        if (isHit)
            HitCloud();
        PlayUntil(() => !Flight.IsFlying, seconds: 2);
        Running.Release();
        Running.Press(_belowAllFood);

        PlayUntil(() => Stored == 1, seconds: 2.1f);
        Assert.Equal(0, TrackSpeed);
        AssertNothingFailed();
    }

    [Fact]
    public void A_flight_can_be_left_at_any_moment_and_the_next_one_begins_afresh()
    {
        var earned = 0;
        OpenFlight();
        (string Moment, Action Play)[] moments =
        [
            ("choice", () => { }),
            ("bar", () => Choose(2)),
            ("stun", () =>
            {
                Fly();
                HitCloud();
                Running.Play(0.5f);
            }),
            ("shake behind the curtain", () =>
            {
                Fly();
                Running.Back();
                Running.Play(0.3f);
                HitCloud();
            }),
            ("number", () =>
            {
                Fly();
                Catch(3);
                Running.Play(1);
            }),
            ("flying off", () => End(-2)),
            .. Enumerable.Range(0, 8).Select(second => ($"ending {second}", (Action)(() => End(second)))),
        ];
        foreach (var (moment, play) in moments)
        {
            play();
            Running.Back();
            PlayUntil(() => MSScenesManager.instance is { IsLoading: false, CurrentSceneName: SceneName.Menu });
            Assert.Equal((moment, true, true, true), (moment, Gestures.Enabled, Gestures.UiBlocksGestures, Panel.Active));
            Assert.Equal((moment, earned, earned), (moment, Stored, Shown));
            EnterFlight();
            Assert.Equal((moment, 0, true, -14), (moment, Flight.currentScore, IsChoosing, Hero.Position.X));
        }
        AssertNothingFailed();

        void Choose(float seconds)
        {
            ChooseCake();
            Running.Play(seconds);
        }

        void Fly()
        {
            ChooseCake();
            PlayUntil(() => Flight.IsFlying);
        }

        void End(int second)
        {
            Fly();
            Flight.UpdateScore(10);
            Flight.ShowNumber.Raise(1);
            PlayUntil(() => !Flight.IsFlying);
            Running.Play(2.1f + second);
            earned += second < 0 ? 0 : 1;
        }
    }

    [Fact]
    public void A_flight_leaves_nothing_behind() => AssertLeavesNothing("School", Enter, () =>
    {
        Enter();
        ChooseCake();
        PlayUntil(() => Flight.IsFlying);
        Catch(3);
        HitCloud();
        Running.Play(0.3f);
    });

    [Fact]
    public void A_steered_flight_makes_no_garbage()
    {
        TakeOff();
        Running.Press((1200, 900));
        AssertNoSteadyGarbage(4);
    }

    private void Enter()
    {
        PlayUntil(() => !Running.IsCovered);
        EnterFlight();
    }
}
