/*
 * Places palms, catapults and springboards near a boat, plays a finger, and checks where the boat
 * goes and that it can be steered afterwards. Tests of a single sling build a SeaRig, press and
 * move through it, and read the flight with Watch; tests that need islands, ports or the hint hand
 * sail out into the sea scene and play through Running and Boat. HangIn and HangUp do the same
 * gesture for these two setups: press the boat, move to the palm, wait for Tied. Both return with
 * the finger still down, so the caller decides when the boat flies. Positions are set directly on
 * the body to save sailing time, often followed by a short stretch of play before the next touch.
 */
using Director;
using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What flings boats at sea, played by a finger, and that each sling gives the boat back.</summary>
public sealed class SlingsTests : SailingTests
{
    /// <summary>Units a second up or down that frighten the hero.</summary>
    private const float Frightening = 11;

    /// <summary>
    /// MemberData looks the name up on the test class itself, so the rig's list is offered again
    /// here.
    /// </summary>
    public static TheoryData<string> Boats => SeaRig.Boats;

    /// <summary>
    /// The whole round of one palm: hang in, draw back, fly, and hang in again. The bounds are wide
    /// because the same numbers have to hold for every boat in the list.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void A_boat_that_is_lifted_into_the_palm_is_drawn_back_and_flies_far(string boat)
    {
        using var sea = new SeaRig(boat);
        var palm = SeaRig.Place(SlingPalm.AsTemplate(), sea.Body.Position.X + 5);
        var controller = palm.Object.GetBelow<CatapultPalmController>()!;
        HangIn(sea, controller);
        sea.Move(sea.OnBoat - (700, 100));
        sea.Play(1);
        // A positive number means the boat hangs behind the palm. With the palm at 20, the boat
        // has to be between 17.5 and 19.5.
        AssertMassSuits("units drawn back", palm.X - sea.Body.Position.X, 0.5f, 2.5f);

        sea.Release();
        // Watching starts with the release, so the drawing back does not count towards the
        // greatest speed.
        var (farthest, fastest) = Watch(sea, 3);
        AssertMassSuits("units ahead", farthest.X - palm.X, 22, 60);
        AssertMassSuits("units up", farthest.Y, 0.3f, 9);
        AssertMassSuits("units a second up or down", fastest, 1, Frightening);
        // The boat is given back when it can be touched again and its joint no longer holds it.
        Assert.Equal((true, false), (sea.Boat.isTouchable, sea.Boat.joint.Enabled));

        // Back at the starting distance of 5 units, the same palm must reach Tied a second time,
        // which shows that the first flight did not use it up.
        sea.Body.Position = (palm.X - 5, sea.Boat.yPosition);
        sea.Play(1);
        HangIn(sea, controller);

        // Both bounds are allowed values. The message names the mass because that is the number to
        // look at when a boat flies too far or too short.
        static void AssertMassSuits(string what, float value, float least, float most) => Assert.True(value >= least && value <= most,
            $"The palm: {value:0.0} {what}, not {least} to {most}. See {nameof(BoatModel)}.{nameof(BoatModel.Mass)}");
    }

    /// <summary>
    /// The side is the sign of boat minus palm after the flight: 1 is ahead of the palm, -1 behind
    /// it. A finger 60 pixels ahead still sends the boat forward, one 250 pixels ahead sends it
    /// back.
    /// </summary>
    [Theory]
    [InlineData(0, 1)]
    [InlineData(60, 1)]
    [InlineData(250, -1)]
    public void Only_a_boat_that_is_clearly_drawn_ahead_flies_back(float pixelsAhead, int side)
    {
        // The direction must not depend on how long the finger waits before it lets go. A new rig
        // for each wait keeps one flight from influencing the next.
        foreach (var waiting in (ReadOnlySpan<float>)[0.1f, 0.5f, 1.5f, 4])
        {
            using var sea = new SeaRig("Tug");
            var palm = SeaRig.Place(SlingPalm.AsTemplate(), sea.Body.Position.X + 5);
            var caught = HangIn(sea, palm.Object.GetBelow<CatapultPalmController>()!);
            // Measured from the pixel at which the boat was caught, so 0 stands for a finger that
            // does not move on at all.
            sea.Move(caught + (pixelsAhead, 0), seconds: 0.3f);
            sea.Play(waiting);
            sea.Release();
            sea.Play(2);
            Assert.Equal(side, MathF.Sign(sea.Body.Position.X - palm.X));
        }
    }

    /// <summary>
    /// Three releases at one catapult: from just behind it, after a mere tap, and after being drawn
    /// through to the front and back again. The boat stays the same, so each part also shows that
    /// the one before set it free.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void The_catapult_throws_a_boat_a_little_back_or_far_ahead_and_leaves_one_that_is_only_tapped(string boat)
    {
        using var sea = new SeaRig(boat);
        var catapult = SeaRig.Place(ElasticCatapult.AsTemplate(), sea.Body.Position.X + 6);
        sea.Press(sea.OnBoat);
        Lead(catapult.X - 1);
        Assert.InRange(sea.Body.Position.X, catapult.X - 2, catapult.X);
        sea.Release();
        var (_, fastest) = Watch(sea, 3);
        // Let go about 1 unit behind the catapult, the boat is thrown backwards, ending 6 to 18
        // units behind it.
        Assert.InRange(sea.Body.Position.X, catapult.X - 18, catapult.X - 6);
        Assert.InRange(fastest, 5, Frightening);

        // The earlier throw left the boat far away and perhaps moving, so place and speed are both
        // reset before the tap.
        sea.Body.Position = (catapult.X - 1.5f, sea.Boat.yPosition);
        sea.Body.Velocity = Vector2.Zero;
        sea.Play(0.5f);
        sea.Tap(sea.OnBoat);
        sea.Play(2);
        // A tap may let the boat drift a little, but a throw would carry it out of this range on
        // either side.
        Assert.InRange(sea.Body.Position.X, catapult.X - 4, catapult.X + 1);

        sea.Press(sea.OnBoat);
        // First 3.6 units ahead, then back to 0.6. Letting go there throws the boat far ahead,
        // unlike the release from 1 unit behind.
        Lead(catapult.X + 3.6f);
        Assert.InRange(sea.Body.Position.X, catapult.X + 2, catapult.X + 5);
        Lead(catapult.X + 0.6f);
        sea.Release();
        (_, fastest) = Watch(sea, 3);
        Assert.InRange(sea.Body.Position.X, catapult.X + 22, catapult.X + 60);
        Assert.InRange(fastest, 5, Frightening);

        // The camera goes along with the boat.
        void Lead(float x)
        {
            // Eight steps of 0.1 seconds. The pixel for the same x is worked out anew in each
            // step, since one taken at the start would point elsewhere once the camera has moved.
            for (var i = 0; i < 8; i++)
            {
                sea.Move(Camera.Main!.ToScreen((x, sea.Boat.yPosition)));
                sea.Play(0.1f);
            }
        }
    }

    /// <summary>
    /// The finger stays down from start to end, so the palm at 15 and the catapult at 25 have to
    /// let a boat pass that is merely sailing by.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void Whoever_sails_to_the_right_hops_off_the_springboard_and_passes_the_other_slings(string boat)
    {
        using var sea = new SeaRig(boat);
        var start = sea.Body.Position.X;
        SeaRig.Place(SlingPalm.AsTemplate(), start + 15);
        SeaRig.Place(ElasticCatapult.AsTemplate(), start + 25);
        var board = SeaRig.Place(Springboard.AsTemplate(), start + 40);
        sea.Push();
        sea.PlayUntil(() => sea.Body.Position.X > board.X - 6, seconds: 10);
        // Starts 6 units before the board, so the highest point belongs to this hop and not to
        // anything earlier.
        var (farthest, fastest) = Watch(sea, 3);
        Assert.True(farthest.X > board.X + 12, $"{farthest}");
        Assert.InRange(farthest.Y, 0.2f, 4);
        Assert.InRange(fastest, 1, Frightening);
    }

    /// <summary>
    /// Guards against a spot on the board where a boat gets stuck.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void A_boat_that_rests_anywhere_on_the_springboard_sails_on(string boat)
    {
        using var sea = new SeaRig(boat);
        var board = SeaRig.Place(Springboard.AsTemplate(), sea.Body.Position.X + 20);
        // Steps of 0.75 from -6 to 6 give 17 resting places. The boat is stopped at each one, so
        // it has to get away by the push alone.
        for (var x = -6f; x <= 6; x += 0.75f)
        {
            sea.Body.Position = (board.X + x, sea.Boat.yPosition);
            sea.Body.Velocity = Vector2.Zero;
            sea.Play(0.5f);
            sea.Push();
            sea.PlayUntil(() => sea.Body.Position.X > board.X + 8, seconds: 8);
            sea.Release();
        }
    }

    /// <summary>
    /// The pause comes while the finger still holds the boat in the palm. Letting go afterwards
    /// must not fling it: it stays low and within 3 units of the palm.
    /// </summary>
    [Fact]
    public void A_pause_frees_the_boat_from_the_palm_and_it_can_be_hung_up_again()
    {
        using var sea = new SeaRig();
        var palm = SeaRig.Place(SlingPalm.AsTemplate(), sea.Body.Position.X + 5).Object.GetBelow<CatapultPalmController>()!;
        for (var i = 0; i < 2; i++)
        {
            HangIn(sea, palm);
            sea.Minimise(true);
            sea.Minimise(false);
            sea.Release();
            sea.Play(2);
            Assert.InRange(sea.Height, 0, 1);
            Assert.InRange(sea.Body.Position.X, palm.Transform.Position.X - 3, palm.Transform.Position.X + 3);
            // Takes the boat away from the palm, so that the second round begins with a fresh
            // approach.
            sea.Body.Position -= (7, 0);
            sea.Play(1);
        }
    }

    /// <summary>
    /// The friend disappears at the end of the visit, so what happened on the way is gathered frame
    /// by frame.
    /// </summary>
    [Fact]
    public void A_friend_comes_from_behind_greets_while_the_boat_sails_and_goes_on()
    {
        using var sea = new SeaRig();
        sea.Push();
        sea.Play(2);
        var friend = CallFriend();
        var (greets, beside) = (false, 0f);
        // The check runs as the sea plays and does the counting too. Alive gives null once the
        // friend is gone, hence the tests for null before its position is read.
        sea.PlayUntil(() =>
        {
            greets |= friend.Alive()?._heroAnimation.IsIn("Greet") == true;
            // One sixtieth of a second is added for a check that finds the friend 4 to 9 units
            // ahead; 900 such checks make 15 seconds.
            if (friend.Alive() != null && friend.Transform.Position.X - sea.Body.Position.X is > 4 and < 9)
                beside += 1 / 60f;
            return friend.Alive() == null;
        }, seconds: 30);
        Assert.True(greets);
        Assert.InRange(beside, 12, 17);
    }

    [Fact]
    public void A_friend_keeps_apart_from_a_barrel_beside_a_boat_that_rests()
    {
        using var sea = new SeaRig();
        sea.Play(1);
        var friend = CallFriend();
        // The barrel goes to the friend's own offset from the boat, so the friend has to stop
        // farther on, 2.4 to 4 units beyond the barrel.
        var barrel = Scenes.Active.Root.Add(Anchored.Make("Barrel", width: 1.6f),
            at: (sea.Body.Position.X + friend._offSetX, SeaScene.WaterLine));
        sea.PlayUntil(() => friend._heroAnimation.IsIn("Greet"));
        sea.Play(2);
        Assert.InRange(friend.Transform.Position.X - barrel.Transform.Position.X, 2.4f, 4);
    }

    [Fact]
    public void A_friend_whose_turn_comes_at_an_open_island_waits_until_it_is_closed()
    {
        SailOut("Tug");
        Scenes.FindAll<Island>(Search.All).First(one => one.SceneObject.ActiveInTree).Open();
        Running.Play(1);
        var turn = Scenes.Find<GenerateBoat>()!;
        // It moves on as long as another island lies ahead.
        for (var i = 0; i < 10 && turn.Get<Collider>()!.Enabled; i++)
        {
            Boat.rigid.Position = turn.Transform.Position;
            Running.Play(0.3f);
        }
        Assert.False(turn.Get<Collider>()!.Enabled);
        Running.Play(1);
        // The turn has been taken, yet no friend may exist while the island is open.
        Assert.Null(Scenes.Find<CharacterOnBoat>());
        Island.CloseIsland();
        PlayUntil(() => Scenes.Find<CharacterOnBoat>() is { _heroAnimation: var moves } && moves.IsIn("Greet"));
        AssertNothingFailed();
    }

    /// <summary>
    /// Throws the boat at both ends of the sea, faster and higher than a finger sails, and samples
    /// its height every quarter of a second.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void Ports_and_ceiling_hold_a_boat_that_is_thrown_at_the_ends_of_the_sea(string boat)
    {
        SailOut(boat);
        Throw(from: 22, speed: -30);
        Assert.InRange(Boat.Transform.Position.X, -3, 40);
        Throw(from: SeaScene.Length - 60, speed: 30);
        PlayUntil(() => Finish.isFinish);
        // Three more seconds after the finish show that the boat stays within the sea and does not
        // leave it late.
        Running.Play(3);
        Assert.InRange(Boat.Transform.Position.X, SeaScene.Length - 60, SeaScene.Length);

        void Throw(float from, float speed)
        {
            Boat.rigid.Position = (from, 4);
            Boat.rigid.Velocity = (speed, 20);
            for (var i = 0; i < 12; i++)
            {
                Running.Play(0.25f);
                Assert.InRange(Boat.Transform.Position.Y, SeaScene.Floor, SeaScene.Ceiling);
            }
        }
    }

    /// <summary>
    /// The finger repeats what the hand shows: press the boat, move to the palm, hold, let go.
    /// </summary>
    [Fact]
    public void The_hand_shows_a_child_who_rests_beside_the_palm_how_to_fly_and_the_finger_does_it()
    {
        SailOut("Tug");
        Running.Press((1800, 500));
        Running.Play(2);
        Running.Release();
        var place = Scenes.FindAll<CatapultPalmController>(Search.All).Single().Transform;
        Boat.rigid.Position = (place.Position.X - 5, Boat.yPosition);
        Boat.rigid.Velocity = Vector2.Zero;
        var hand = Scenes.Find<Playhouse.Gameplay.HintHand>()!;
        // The finger waits until the hand is more than half visible, so the hint is seen before
        // the boat is touched.
        PlayUntil(() => hand.Alpha > 0.5f);
        Running.Press(Camera.Main!.ToScreen(Boat.Transform.Position));
        Running.Move(Camera.Main!.ToScreen(place.Position));
        Running.Play(1.5f);
        Running.Release();
        PlayUntil(() => Boat.Transform.Position.X > place.Position.X + 10);
        AssertNothingFailed();
    }

    /// <summary>
    /// HangUp leaves the finger down, so the sea is left with the boat still tied.
    /// </summary>
    [Fact]
    public void Leaving_while_the_boat_hangs_from_the_palm_leaves_nothing_and_the_next_trip_has_a_free_boat()
    {
        AssertLeavesNothing(BoatScenes.Sea, () => HangUp());
        Open(BoatScenes.Sea);
        WaitForBoat();
        AssertSails();
    }

    /// <summary>
    /// The first finger still holds the boat when the island opens. The island must win: the boat
    /// ends within 1 unit of its berth, and the palm is no longer Tied after closing.
    /// </summary>
    [Fact]
    public void An_island_that_a_second_finger_opens_takes_the_boat_from_the_palm()
    {
        SailOut("Tug");
        var palm = HangUp();
        var island = Scenes.FindAll<Island>(Search.All).First(one => one.SceneObject.ActiveInTree);
        island.Open();
        Running.Play(2);
        Assert.Same(island, Island.opened);
        Assert.InRange(Vector2.Distance(Boat.rigid.Position, island._boatPosition.Position), 0, 1);
        Running.ReleaseAll();
        Island.CloseIsland();
        Running.Play(2);
        Assert.NotEqual(CatapultPalmController.CatapultStates.Tied, palm.CurrentState);
        AssertSails();
        AssertNothingFailed();
    }

    /// <summary>
    /// Measures three steady states in turn: hanging in the palm, drawing the catapult, and sailing
    /// with a friend. Fingers are lifted in between so that one state does not run into the next.
    /// </summary>
    [Fact]
    public void Hanging_pushing_and_company_make_no_steady_garbage()
    {
        SailOut("Tug");
        HangUp();
        AssertNoSteadyGarbage(1.5f);
        Running.ReleaseAll();
        Running.Play(1);

        var catapult = BringTo<Catapult>();
        // BringTo leaves the boat 5 units left of the catapult, so adding 10 puts it about 5 to
        // the right. The finger then draws it 4.5 back, to roughly 0.5 ahead.
        Boat.rigid.Position += (10, 0);
        Running.Play(1);
        Running.Press(Camera.Main!.ToScreen(Boat.Transform.Position));
        Running.Move(Camera.Main!.ToScreen(Boat.Transform.Position - (4.5f, 0)));
        PlayUntil(() => catapult.anim.GetBool("Draw"));
        AssertNoSteadyGarbage(1);
        Running.ReleaseAll();
        Running.Play(1);

        PlayUntil(() => MathF.Abs(Boat.rigid.Velocity.X) < 0.2f);
        Scenes.Find<GenerateBoat>()!.Generate();
        AssertNoSteadyGarbage(3);
        // Without this the measurement could pass with no friend there at all.
        Assert.NotNull(Scenes.Find<CharacterOnBoat>());
        AssertNothingFailed();
    }

    /// <summary>
    /// Takes a turn of its own with a single template, so the friend comes at once and is known. He
    /// is looked up right after Generate, without a frame between.
    /// </summary>
    private static CharacterOnBoat CallFriend()
    {
        var calls = Scenes.Active.Root.Add("Friend's turn", new GenerateBoat { _templates = [TubFriend.AsTemplate()] });
        calls.Get<GenerateBoat>()!.Generate();
        return calls.GetBelow<CharacterOnBoat>()!;
    }

    /// <summary>
    /// Returns with the finger down and the boat tied. Whoever calls it has to release.
    /// </summary>
    private CatapultPalmController HangUp()
    {
        WaitForBoat();
        var palm = BringTo<CatapultPalmController>();
        Running.Press(Camera.Main!.ToScreen(Boat.Transform.Position));
        Running.Move(Camera.Main!.ToScreen(palm.Transform.Position));
        PlayUntil(() => palm.CurrentState == CatapultPalmController.CatapultStates.Tied);
        return palm;
    }

    /// <summary>The boat rests to the left of the sling.</summary>
    private T BringTo<T>() where T : Component
    {
        // Single fails unless the scene holds exactly one such sling, so a second one cannot be
        // picked by chance.
        var sling = Scenes.FindAll<T>(Search.All).Single();
        Boat.rigid.Position = (sling.Transform.Position.X - 5, Boat.yPosition);
        Boat.rigid.Velocity = Vector2.Zero;
        Running.Play(0.5f);
        return sling;
    }

    /// <summary>
    /// Holds a finger far to the right for 3 seconds and leaves it there. A boat that is still held
    /// by something would not reach a speed of 3.
    /// </summary>
    private void AssertSails()
    {
        Running.Press((1800, 500));
        Running.Play(3);
        Assert.True(Boat.rigid.Velocity.X > 3, $"{Boat.rigid.Velocity}");
    }

    /// <returns>The pixel at which the finger is.</returns>
    private static Vector2 HangIn(SeaRig sea, CatapultPalmController palm)
    {
        // The finger is not lifted here; releasing is left to the caller.
        sea.Press(sea.OnBoat);
        var finger = Camera.Main!.ToScreen(palm.Transform.Position);
        sea.Move(finger);
        sea.PlayUntil(() => palm.CurrentState == CatapultPalmController.CatapultStates.Tied);
        return finger;
    }

    /// <returns>How far and high the boat flies, and its greatest speed up or down.</returns>
    private static (Vector2 Farthest, float Fastest) Watch(SeaRig sea, float seconds)
    {
        var (farthest, fastest) = (sea.Body.Position, 0f);
        for (var i = 0; i < seconds * 60; i++)
        {
            sea.Frame();
            // Max works on X and Y separately, so the farthest and the highest point may come from
            // different frames.
            farthest = Vector2.Max(farthest, sea.Body.Position);
            fastest = MathF.Max(fastest, MathF.Abs(sea.Body.Velocity.Y));
        }
        return (farthest, fastest);
    }
}
