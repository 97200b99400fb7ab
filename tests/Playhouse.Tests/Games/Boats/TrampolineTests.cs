/*
 * Visits the trampoline's island in the sea scene and plays with the jumper: taps, pulls, carries
 * and lets go, then reads heights, states and stars. GoAshore opens the sea and calls Visit, which
 * sails near, taps the visit button and waits in Rest until the jumper is still. Tests begin with
 * it or reach Visit through a helper, because the properties find nothing useful before the scene
 * is open. Heights are compared as Feet against Cloth, and HighestWithin plays the frames while it
 * measures. Stars are woken by real jumps, or by HitAll where only the round of stars matters.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Shell;
using Island = Playhouse.Games.Boats.Island;
using States = Playhouse.Games.Boats.TrampolineController.TrampolineStates;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The raccoon on the trampoline, on the way to a port.</summary>
public sealed class TrampolineTests : SailingTests
{
    /// <summary>
    /// Looked up anew on each use, so it stays right after a test opens the scene again. The search
    /// takes in inactive objects too.
    /// </summary>
    private static TrampolineController Trampoline => Scenes.Find<TrampolineController>(Search.All)!;

    private static Body Jumper => Trampoline._heroController.heroRiggidBody!;

    private static StarChoir Stars => Scenes.Find<StarChoir>(Search.All)!;

    /// <summary>
    /// The body's position lies above the feet by the hero's offset, which is taken off here so
    /// that it can be compared with the cloth.
    /// </summary>
    private static float Feet => Jumper.Position.Y - Trampoline._heroOffsetY;

    private static float Cloth => Trampoline._trampolineMiddlePoint.Position.Y;

    /// <summary>Of the picture.</summary>
    private static float Top => Camera.Main!.Transform.Position.Y + Camera.Main.Size;

    /// <summary>
    /// The raccoon exists twice, in the boat and on the trampoline, and just one may be seen. A sum
    /// of 2 means he is doubled, 0 that he is lost.
    /// </summary>
    private static int Raccoons => (Hero.instance!.SceneObject.ActiveInTree ? 1 : 0) + (Jumper.SceneObject.ActiveInTree ? 1 : 0);

    /// <summary>
    /// Plays a whole visit with nothing but taps, from the first star to the feast and back to sea.
    /// </summary>
    [Fact]
    public void Taps_alone_wake_all_stars_and_the_boat_sails_on_with_its_raccoon()
    {
        GoAshore();
        Assert.Equal(1, Raccoons);
        Assert.Empty(Scenes.FindAll<OpenSkyObject>());
        var feasts = 0;
        Stars._onCelebration.Add(() => feasts++);
        var sounds = LogSounds();
        // Runs until the celebration is raised. The range check inside also ends a loop that would
        // never get there: taps 0 to 25 are allowed, the next one fails.
        for (var taps = 0; feasts == 0; taps++)
        {
            Assert.InRange(taps, 0, 25);
            // No star is asleep once the last one has been woken, and then only time passes.
            if (Stars.NextAsleep is { } star)
                Running.Tap(At(star.Transform.Position));
            Running.Play(1.5f);
            // The face shown has to agree with the star's state after every jump, not just at the
            // end.
            Assert.All(Stars._stars, static star =>
                Assert.Equal(star.IsAwake ? "face.awake" : "face.asleep", star.SceneObject.GetBelow<Figure>()!.Shown("face")));
        }
        Assert.Contains("trampoline-star", sounds.Heard);
        Running.Play(4);
        // Four seconds after the feast a star sleeps again, so a new round has begun.
        Assert.NotNull(Stars.NextAsleep);

        Running.Tap("button-sail-on");
        Running.Play(1);
        Assert.Equal((null, 1), (Island.opened, Raccoons));
        Assert.True(Hero.instance!.SceneObject.ActiveInTree);
        Assert.NotEmpty(Scenes.FindAll<OpenSkyObject>());
        var start = Boat.Transform.Position.X;
        Running.Press((1800, 300));
        Running.Play(4);
        Assert.True(Boat.Transform.Position.X > start + 5);
        AssertNothingFailed();
    }

    /// <summary>
    /// Pulls him down by three depths and compares the heights of the flights that follow.
    /// </summary>
    [Fact]
    public void The_deeper_he_is_pulled_the_higher_he_flies_up_to_the_top_of_the_picture()
    {
        GoAshore();
        var heights = new List<float>();
        var poses = new HashSet<string>();
        foreach (var depth in (float[])[0.3f, 0.6f, 2])
        {
            var grip = Jumper.Position;
            Running.Press(At(grip));
            // Small steps of 0.05 units in 0.05 seconds, so that each pose on the way down is on
            // show long enough to be noted. At a depth of 0.6 that is about 12 steps.
            for (var way = 0f; way < depth; way += 0.05f)
            {
                Running.Move(At(grip - (0, way)), seconds: 0.05f);
                poses.Add(Jumper.SceneObject.GetBelow<Animator>()!.Current.StateName);
            }
            Running.Play(0.5f);
            Assert.True(Feet < Cloth - 0.2f);
            Running.Release();
            heights.Add(HighestWithin(0.8f));
            Rest();
        }
        // The list must equal its sorted self, so no deeper pull may lead to a lower flight.
        Assert.Equal(heights.Order(), heights);
        // Twice the offset above the feet is a point as far above the body as the feet are below
        // it. With an offset of 1 and feet at 5 that is 7, and it has to end close to the top
        // edge.
        Assert.InRange(heights[^1] + 2 * Trampoline._heroOffsetY, Top - 1, Top + 0.5f);
        // The set drops repeats, so this asks that all five poses were seen and no other pulled
        // one.
        Assert.Equal(["Pulled-0", "Pulled-1", "Pulled-2", "Pulled-3", "Pulled-4"], poses.Where(pose => pose.StartsWith("Pulled")).Order());
    }

    [Fact]
    public void He_wakes_one_star_as_he_comes_and_pulled_straight_down_the_one_above_him()
    {
        GoAshore();
        Assert.Single(Stars._stars, static star => star.IsAwake);
        // Chosen before the pull, so that waking some other star does not pass.
        var above = Stars.NextAsleep!;
        Running.Press(At(Jumper.Position));
        Running.Move(At(Jumper.Position - (0, 1.2f)), seconds: 0.5f);
        Running.Release();
        PlayUntil(() => above.IsAwake, seconds: 1);
    }

    /// <summary>
    /// The finger goes down where he is not yet, and has to take hold of him when he arrives.
    /// </summary>
    [Fact]
    public void A_finger_that_waits_on_the_cloth_catches_him_as_he_lands_and_draws_him_down()
    {
        GoAshore();
        Running.Tap(At(Stars.NextAsleep!.Transform.Position));
        Running.Play(0.2f);
        var place = new Vector2(Trampoline.Transform.Position.X + 0.3f, Cloth + 0.5f);
        Running.Press(At(place));
        // From 0.5 above the cloth to 0.4 below it, all while he is still in the air.
        Running.Move(At(place - (0, 0.9f)));
        PlayUntil(() => Trampoline.currentState == States.Dragging, seconds: 2);
        Running.Play(0.5f);
        Assert.InRange(Feet, Cloth - 1.2f, Cloth - 0.3f);
        Running.Release();
        Assert.True(HighestWithin(0.8f) > Cloth + 3);
    }

    /// <summary>
    /// Hits between two places must not count, and must not spoil the star for later either.
    /// </summary>
    [Fact]
    public void A_star_that_is_hit_on_its_way_to_its_next_place_sleeps_on_and_can_be_woken_there()
    {
        GoAshore();
        var (feasts, rounds) = (0, 0);
        Stars._onCelebration.Add(() => feasts++);
        Stars._onNextRound.Add(() => rounds++);
        HitAll();
        PlayUntil(() => rounds == 1);
        // The next round has just been announced, so 0.3 seconds later the stars are still on
        // their way.
        Running.Play(0.3f);
        HitAll();
        Assert.All(Stars._stars, static star => Assert.False(star.IsAwake));
        Running.Play(1);
        HitAll();
        // The second feast can only come from the hits made after the stars had arrived.
        PlayUntil(() => feasts == 2);
    }

    [Fact]
    public void One_tap_makes_him_leave_the_cloth_at_once_and_many_make_him_no_higher_than_the_picture()
    {
        GoAshore();
        var above = At(new Vector2(Trampoline.Transform.Position.X, Cloth + 4));
        Running.Tap(above);
        // A quarter of a second is enough to see him off the cloth, but one tap must not lift him
        // more than 1.5 units in that time.
        Assert.InRange(HighestWithin(0.25f), Cloth + 0.2f, Cloth + 1.5f);
        // Twenty quick taps try to pile up power. It must stay between 0 and 11, and his upper end
        // within half a unit of the picture's top.
        for (var tap = 0; tap < 20; tap++)
        {
            Running.Tap(above);
            Assert.InRange(Trampoline._currentJumpPower, 0, 11);
            Assert.InRange(HighestWithin(0.2f) + 2 * Trampoline._heroOffsetY, 0, Top + 0.5f);
        }
        // All of his power is spent, one jump after the other.
        Rest(seconds: 20);
        Assert.Equal(Cloth, Feet, 0.3f);
    }

    /// <summary>
    /// Twelve taps, 0.3 seconds apart, aimed at wherever he is at that moment.
    /// </summary>
    [Fact]
    public void The_more_often_he_is_tapped_the_higher_he_jumps()
    {
        GoAshore();
        for (var tap = 0; tap < 12; tap++)
        {
            Running.Tap(At(Jumper.Position));
            Running.Play(0.3f);
        }
        Assert.True(HighestWithin(3) > Cloth + 4);
    }

    [Fact]
    public void Let_go_as_he_sinks_slowly_he_bounces_on_as_high_as_he_was()
    {
        GoAshore();
        Running.Press(At(Jumper.Position));
        Running.Move(At((Trampoline.Transform.Position.X, Cloth + 6)), seconds: 0.4f);
        Running.Play(1);
        // One unit down in half a second: he is sinking at about 2 units a second when the finger
        // lets go, and that must not cost him his bounce.
        Running.Move(At(Jumper.Position - (0, 1)), seconds: 0.5f);
        Running.Release();
        PlayUntil(() => Trampoline.currentState == States.Landed);
        Assert.True(HighestWithin(2) > Cloth + 2);
    }

    /// <summary>
    /// Lets him go up to 9 units to either side, well off the cloth, and expects him to land within
    /// 1.3 units of its middle.
    /// </summary>
    [Fact]
    public void Carried_into_the_air_and_let_go_anywhere_he_comes_down_on_the_cloth()
    {
        GoAshore();
        foreach (var x in (float[])[-9, -2, 2.5f, 9])
        {
            var middle = Trampoline.Transform.Position.X;
            Running.Press(At(Jumper.Position));
            Running.Move(At((middle + x, Cloth + 5)), seconds: 0.4f);
            Running.Play(0.4f);
            Assert.True(Feet > Cloth + 2);
            // Another finger neither takes nor frees him.
            Running.Tap(At(Jumper.Position), finger: 1);
            Running.Play(0.1f);
            Assert.Equal(States.Dragging, Trampoline.currentState);
            Running.Release();
            PlayUntil(() => Trampoline.currentState == States.Landed);
            Assert.InRange(Jumper.Position.X - middle, -1.3f, 1.3f);
            // The next round takes him by his position, so he has to be still before it begins.
            Rest(seconds: 20);
        }
    }

    [Fact]
    public void A_ball_bounces_on_the_cloth_and_rolls_off_so_that_the_jumper_can_be_touched()
    {
        GoAshore();
        var (ball, middle) = (Island.opened!.objects.Children[0], Trampoline.Transform.Position.X);
        Running.Press(At(ball.Position));
        // Dropped 0.4 to the right of the middle, so that it has a side to roll off to.
        Running.Move(At((middle + 0.4f, Cloth + 3.5f)), seconds: 0.6f);
        Running.Play(1);
        Running.Release();
        PlayUntil(() => ball.Position.Y < Cloth + 1);
        // First below 1 unit above the cloth, then above 1.8 within a second: only a bounce does
        // that.
        PlayUntil(() => ball.Position.Y > Cloth + 1.8f, seconds: 1);
        Running.Play(10);
        Assert.True(MathF.Abs(ball.Position.X - middle) > 1.5f);
    }

    /// <summary>
    /// Leaves the island in four awkward moments, then checks that nothing goes on moving and that
    /// a second visit works.
    /// </summary>
    [Theory]
    [InlineData("in the air")]
    [InlineData("held")]
    [InlineData("in the feast")]
    [InlineData("as the stars fly")]
    public void Closed_at_any_moment_it_plays_again(string moment)
    {
        GoAshore();
        switch (moment)
        {
            case "in the air":
                Running.Tap(At(Stars.NextAsleep!.Transform.Position));
                Running.Play(0.15f);
                break;
            case "held":
                Running.Press(At(Jumper.Position));
                Running.Move(At(Jumper.Position - (0, 0.8f)));
                break;
            case "in the feast":
                HitAll();
                Running.Play(0.8f);
                break;
            default:
                HitAll();
                // The first star falling asleep again after the feast marks the change to the next
                // round.
                PlayUntil(() => !Stars._stars[0].IsAwake);
                break;
        }
        // In the case "held" the first finger is still on him, so the button is tapped with
        // another one.
        Running.Tap("button-sail-on", finger: 1);
        Running.Play(0.5f);
        Running.ReleaseAll();
        // ToArray matters: without it the positions would be read only at the comparison, and
        // stars that still move would go unnoticed.
        var places = Stars._stars.Select(static star => star.Transform.LocalPosition).ToArray();
        Running.Play(1);
        Assert.Equal(places, Stars._stars.Select(static star => star.Transform.LocalPosition));
        Assert.Equal((null, States.Disabled, 1), (Island.opened, Trampoline.currentState, Raccoons));
        Assert.All(Stars._stars, static star => Assert.False(star.IsAwake));

        Running.Tap("button-visit");
        Rest();
        Assert.Equal(Cloth, Feet, 0.3f);
        Running.Tap(At(Stars.NextAsleep!.Transform.Position));
        // A star can be woken again, so the closing left the jumper and the stars fit for play.
        PlayUntil(() => Array.Exists(Stars._stars, static star => star.IsAwake));
        AssertNothingFailed();
    }

    /// <summary>
    /// The order counts: the hand has to be fully visible at a star first, and only then at the
    /// jumper.
    /// </summary>
    [Fact]
    public void The_hand_shows_a_star_and_then_how_to_pull_him_down()
    {
        GoAshore();
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha == 1 && IsAt(Stars.NextAsleep!.Transform));
        PlayUntil(() => hand.Alpha == 1 && IsAt(Jumper.Transform), seconds: 20);

        // Compared in pixels, as the hand's position is one. Sixty pixels leave room for its
        // movement.
        bool IsAt(Transform thing) => Vector2.Distance(Camera.Main!.ToScreen(thing.Position), hand.Position) < 60;
    }

    [Fact]
    public void Whoever_pulls_him_down_again_and_again_needs_no_hand()
    {
        GoAshore();
        var hint = Scenes.Find<IslandHint>()!;
        hint._newcomerPause = hint._pause = float.MaxValue;
        for (var pull = 0; pull < 5; pull++)
        {
            // Each pull starts from rest, so that the place pressed is where he really is.
            Rest();
            var place = Camera.Main!.ToScreen(Jumper.Transform.Position);
            Running.Drag(place, place - (0, 250), seconds: 0.5f);
        }
        Rest();
        Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha);
    }

    [Fact]
    public void Leaving_the_sea_while_he_jumps_leaves_nothing_and_he_sits_in_his_boat_again()
    {
        AssertLeavesNothing(BoatScenes.Sea, Jump, Jump);
        GoAshore();
        Jump();
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Boathouse);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        // The search takes in inactive heroes as well, so a second one left behind by the
        // trampoline would be found.
        Assert.True(Assert.Single(Scenes.FindAll<Hero>(Search.All)).SceneObject.ActiveInTree);

        // Goes ashore only if no island is open, so it serves both right after the sea is opened
        // and after GoAshore.
        void Jump()
        {
            if (Island.opened == null)
                Visit();
            Running.Tap(At(Stars.NextAsleep!.Transform.Position));
            Running.Play(0.3f);
        }
    }

    [Fact]
    public void Nothing_makes_steady_garbage_while_he_jumps()
    {
        GoAshore();
        Running.Tap(At(Stars.NextAsleep!.Transform.Position));
        AssertNoSteadyGarbage(seconds: 5);
    }

    /// <summary>
    /// Raises the hit on the stars directly, without him flying there, so a whole round is over in
    /// one moment.
    /// </summary>
    private static void HitAll()
    {
        foreach (var star in Stars._stars)
            star._onHit.Raise();
    }

    /// <summary>
    /// Plays the frames itself, so time passes while it measures and the next line of a test starts
    /// that much later. For 0 seconds no frame is played and the result is float.MinValue.
    /// </summary>
    private float HighestWithin(float seconds)
    {
        var highest = float.MinValue;
        for (var time = 0f; time < seconds; time += HostClock.SteadyFrame)
        {
            Running.Frame();
            highest = MathF.Max(highest, Feet);
        }
        return highest;
    }

    private void GoAshore()
    {
        Open(BoatScenes.Sea);
        Visit();
    }

    private void Visit()
    {
        ComeNear("trampoline", aside: 3);
        Running.Tap("button-visit");
        Rest();
    }

    /// <summary>
    /// The seconds are a limit for coming to rest, not a fixed wait. The 0.6 seconds after it are
    /// played in any case.
    /// </summary>
    private void Rest(float seconds = 15)
    {
        PlayUntil(() => Trampoline.IsAtRest, seconds);
        Running.Play(0.6f);
    }
}
