/*
 * Lets boats meet the whale, the bubble, the gulls and the snacks, and checks what each does and
 * that the boat sails on afterwards. Most tests build a SeaRig, place one such thing ahead and
 * sail or set the boat onto it. The others open the sea scene and wait until BoatDrag.instance can
 * be touched before they do anything. Being given back means that the boat is touchable, that its
 * joint is off and, for the whale, that the drag is the old one.
 */
using Director;
using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>Who lives at the water line, and that each of them gives the boat back.</summary>
public sealed class SurfaceTests : GameTests
{
    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [MemberData(nameof(Boats))]
    public void A_whale_carries_a_boat_throws_it_up_and_lets_a_finger_sail_on(string boat)
    {
        using var sea = new SeaRig(boat);
        // Kept from before the meeting, so that the last assertion can tell whether the whale left
        // its mark on the body.
        var drag = sea.Body.Drag;
        var whale = SeaRig.Place(Whale.AsTemplate(), sea.Body.Position.X + 12);
        sea.Push();
        sea.PlayUntil(() => sea.Body.Position.X > whale.X - 3);
        sea.Release();
        // The boat arrives at sailing speed. Slowed to 1 unit a second and let go, it has to come
        // to rest on the whale within 6 seconds.
        sea.Body.Velocity = (1, 0);
        sea.Play(6);
        Assert.InRange(sea.Body.Position.X, whale.X - 3, whale.X + 3);
        var rest = sea.Body.Position.Y;

        // Blown by hand, so the throw starts at a known moment and is measured from the resting
        // height: a boat resting at 1 has to rise to between 2.5 and 10.
        whale.Object.GetBelow<WhaleSpout>()!.Blow();
        var highest = rest;
        for (var i = 0; i < 120; i++)
        {
            sea.Frame();
            highest = MathF.Max(highest, sea.Body.Position.Y);
        }
        Assert.InRange(highest - rest, 1.5f, 9);

        sea.Push();
        sea.PlayUntil(() => sea.Body.Position.X > whale.X + 15);
        Assert.Equal((drag, false, true), (sea.Body.Drag, sea.Boat.joint.Enabled, sea.Boat.isTouchable));
    }

    /// <summary>
    /// Push is called once and never released. The finger has no say inside the bubble, yet must
    /// steer again by itself once the bubble bursts.
    /// </summary>
    [Theory]
    [MemberData(nameof(Boats))]
    public void A_bubble_carries_a_boat_into_the_sky_and_the_finger_that_steered_sails_on(string boat)
    {
        using var sea = new SeaRig(boat);
        var crater = SeaRig.Place(BubbleCrater.AsTemplate(), sea.Body.Position.X + 25);
        sea.Push();
        sea.PlayUntil(() => sea.Boat.boatAnimation!.isInBubble);
        Assert.False(sea.Boat.isTouchable);
        sea.PlayUntil(() => !sea.Boat.boatAnimation!.isInBubble, seconds: 4);
        // Read as soon as the bubble is gone, so this is the height at which it let the boat go.
        Assert.InRange(sea.Body.Position.Y, 7, 13);
        Assert.Equal((true, false, true), (sea.Boat.isTouchable, sea.Boat.joint.Enabled, sea.Boat.bubbles!.SceneObject.Active));

        sea.PlayUntil(() => sea.Body.Position.X > crater.X + 20);
        // Twenty units past the crater the boat must not have been caught again.
        Assert.False(sea.Boat.boatAnimation!.isInBubble);
    }

    /// <summary>
    /// The first bubble ends after 1 second, the second must still hold after 2.8. Time left over
    /// from the first would burst the second too soon.
    /// </summary>
    [Fact]
    public void A_tap_bursts_the_bubble_early_and_the_next_one_lasts_its_time()
    {
        using var sea = new SeaRig();
        var crater = SeaRig.Place(BubbleCrater.AsTemplate(), sea.Body.Position.X + 25);
        var bubble = crater.Object.GetBelow<Bubble>()!;
        SailIn();
        sea.Play(1);
        bubble.Tap();
        // No frame is played after the tap, so the boat has to be free at once.
        Assert.Equal((true, false), (sea.Boat.isTouchable, sea.Boat.boatAnimation!.isInBubble));

        sea.Body.Position = (crater.X - 25, sea.Boat.yPosition);
        sea.Play(0.6f);
        SailIn();
        sea.Play(2.8f);
        Assert.True(sea.Boat.boatAnimation.isInBubble);

        void SailIn()
        {
            sea.Push();
            sea.PlayUntil(() => sea.Boat.boatAnimation!.isInBubble);
            sea.Release();
        }
    }

    [Fact]
    public void Leaving_inside_the_bubble_leaves_nothing_and_the_next_trip_has_a_free_boat()
    {
        // The scene is left right after SailIntoBubble, with the boat still in the air.
        AssertLeavesNothing(BoatScenes.Sea, SailIntoBubble);
        Open(BoatScenes.Sea);
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        Assert.False(BoatDrag.instance!.boatAnimation!.isInBubble);
    }

    [Fact]
    public void A_gull_rests_on_the_boat_while_the_child_does()
    {
        Open(BoatScenes.Sea);
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        var gull = Scenes.Find<BirdFlying>()!;
        Running.Play(14);
        // A local position of zero puts the gull exactly on the place it is attached to.
        Assert.Equal(Vector3.Zero, gull.Transform.LocalPosition);
        Running.Press((1500, 300));
        Running.Play(3);
        Assert.True(gull.Transform.LocalPosition.Y > 5);
        Running.Play(12);
        // The finger has been down the whole time, and 12 more seconds must not bring the gull
        // back.
        Assert.True(gull.Transform.LocalPosition.Y > 5);
        Running.Release();
    }

    /// <summary>
    /// Two visits in a row, as the second shows that a gull chased away by a touch is ready to come
    /// again.
    /// </summary>
    [Fact]
    public void A_gull_comes_to_its_buoy_flies_off_at_a_touch_and_comes_back_another_time()
    {
        using var sea = new SeaRig();
        var buoys = Enumerable.Range(0, 12).Select(i => SeaBuoys.AddRed(Scenes.Active.Root, sea.Body.Position.X + 60 + i)).ToArray();
        SeaGulls.AddToBuoys(Scenes.Active.Root, buoys);
        sea.Play(1);
        var gull = Scenes.FindAll<BirdSit>()[0];
        Assert.DoesNotContain(gull.Transform.Parent, buoys);
        for (var visit = 0; visit < 2; visit++)
        {
            SailTo(-8, seconds: 3.8f);
            // A brief jump away and back in the middle of the wait must not keep the gull from its
            // buoy.
            SailTo(-35, seconds: 0.1f);
            SailTo(-8, seconds: 1.2f);
            Assert.Contains(gull.Transform.Parent, buoys);
            Assert.Equal(0, gull.Transform.LocalPosition.Length, 0.01f);
            SailTo(-80, seconds: 2);
            Assert.False(gull.SceneObject.ActiveInTree);
            SailTo(-8, seconds: 2);
            Assert.True(gull._animator.IsIn("Gull_Idle"));
            gull.BirdClick();
            sea.Play(7);
            Assert.True(gull.Transform.Position.Y > 5);
            SailTo(-80, seconds: 1);
        }

        // Sets the boat down at a distance from the first buoy. With that buoy at 60, -8 means 52
        // and -80 means -20.
        void SailTo(float x, float seconds)
        {
            sea.Body.Position = (buoys[0].Position.X + x, sea.Boat.yPosition);
            sea.Play(seconds);
        }
    }

    /// <summary>
    /// There are three snacks and four passes. After pass 3 the count is 3 and the feeder is still
    /// active; pass 4 leaves the count at 3 and switches it off.
    /// </summary>
    [Fact]
    public void Snacks_are_eaten_one_by_one_until_none_is_left()
    {
        using var sea = new SeaRig();
        var ring = SeaRig.Place(SnackRing.AsTemplate(), sea.Body.Position.X + 8);
        var feeds = ring.Object.GetBelow<PlayHeroAnimation>()!;
        for (var pass = 1; pass <= 4; pass++)
        {
            sea.Body.Position = (ring.X, sea.Boat.yPosition);
            sea.Play(0.6f);
            // The boat has to leave the ring, or the next pass would not count as a new arrival.
            sea.Body.Position = (ring.X - 8, sea.Boat.yPosition);
            sea.Play(0.6f);
            Assert.Equal((Math.Min(pass, 3), pass < 4), (feeds.count, feeds.SceneObject.Active));
            Assert.Equal(Math.Min(pass, 3), ring.Object.GetBelow<Snacks>()!._snacks.Count(snack => !snack.Active));
        }
    }

    /// <summary>
    /// Starts 14 units before the crater to shorten the way, and returns after 1 second inside with
    /// the finger lifted.
    /// </summary>
    private void SailIntoBubble()
    {
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        var boat = BoatDrag.instance!;
        var crater = Scenes.Find<Bubble>(Search.All)!.Transform.Parent!.Position.X;
        boat.Transform.SetPositionXY(crater - 14, boat.yPosition);
        Running.Press((1800, 500));
        PlayUntil(() => boat.boatAnimation!.isInBubble);
        Running.Play(1);
        Running.Release();
    }
}
