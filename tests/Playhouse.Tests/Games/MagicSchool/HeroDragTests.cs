/*
 * Lifts the school's raccoon with a simulated finger and checks where it hangs, where it lands and
 * what the hall does meanwhile. Running.Carry keeps the finger down, so its tests look at the
 * raccoon in the air; a release or Running.Drag lets it fall, and the played time after that
 * covers the fall. Landing places are compared with Floor, whose upper edge is the back of the
 * room. Several tests send signals that allow or forbid dragging, or that make the raccoon fly.
 */
using Playhouse.Core;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class HeroDragTests : HeroTests
{
    [Fact]
    public void A_wiggle_tickles_it_and_a_longer_way_lifts_it()
    {
        OpenSchool();
        var (home, laughs) = (Hero.Position, new List<bool>());
        MenuEvents.instance!.HeroDragLaughStart.Add(() => laughs.Add(true));
        MenuEvents.instance.HeroDragLaughEnd.Add(() => laughs.Add(false));

        Running.Drag(Belly, Belly + (60, 0));
        Running.Play(0.5f);
        Assert.Equal(home, Hero.Position);
        // Distinct keeps first appearances in order, so start and end may repeat, but a start has
        // to come first.
        Assert.Equal([true, false], laughs.Distinct());

        Running.Carry(Belly, Belly + (0, 300));
        Running.Play(0.5f);
        // 300 pixels at 90 to a unit are 3.33 units, and a carried raccoon hangs one unit higher,
        // which makes about 4.33 above home.
        Assert.Equal(home.Y + 300 / 90f + 1, Hero.Position.Y, 0.4f);
        Assert.False(laughs[^1]);
    }

    [Theory]
    [InlineData(960, 1000, "back")]
    [InlineData(960, 10, "front")]
    [InlineData(700, 250, "between")]
    [InlineData(1919, 700, "back")]
    [InlineData(0, 0, "front")]
    public void Wherever_it_is_let_go_it_stands_on_the_floor(int x, int y, string where)
    {
        OpenSchool();
        Running.Carry(Belly, (x, y));
        // At the picture's sides the hall comes along, to its ends.
        Running.Play(5);

        Running.Release();
        Running.Play(1.5f);

        // Names the place by the floor's edges with a margin of 0.001 for rounding: at the upper
        // edge "back", at the lower "front".
        Assert.Equal(where, Hero.Position.Y > Floor.Max.Y - 0.001f ? "back" : Hero.Position.Y < Floor.Min.Y + 0.001f ? "front" : "between");
        Assert.InRange(Hero.Position.Y, Floor.Min.Y - 0.001f, Floor.Max.Y + 0.001f);
        // Sideways it must stay a whole unit inside the floor's ends, even when let go at the
        // screen's very edge.
        Assert.InRange(Hero.Position.X, Floor.Min.X + 1, Floor.Max.X - 1);
        Assert.Equal((Vector2)Hero.Position, GameDataPrefs.HeroPosition);
        Assert.Equal((Vector2)Hero.Scale, GameDataPrefs.HeroScale);
        // The swing of leg and body from the carry must have died away by the time it stands.
        var leg = Assert.Single(Drag._rotationConstraints, limb => limb.SceneObject.Name == "leg-left");
        Assert.Equal(0, leg.Transform.LocalRotation.Angles.Z, 0.01f);
        Assert.Equal(0, Drag._heroBody.Angles.Z, 0.01f);
    }

    [Fact]
    public void The_nearer_it_stands_the_larger_it_is_and_the_more_it_hides()
    {
        OpenSchool();
        var places = new List<(float Size, int Order)>();
        // 900 is above the floor, so it lands at the back edge with the smallest size and order;
        // 10 lies before the front edge and gives the largest; 280 is on the floor and falls
        // between.
        foreach (var y in (int[])[900, 280, 10])
        {
            Running.Drag(Belly, (960, y), seconds: 1);
            Running.Play(1.5f);
            places.Add((Hero.Scale.Y, Drag._sortingGroup.Order));
        }

        Assert.Equal((0.7f, 50), places[0]);
        Assert.InRange(places[1].Size, 0.71f, 0.99f);
        Assert.InRange(places[1].Order, 51, 99);
        Assert.Equal((1, 100), places[2]);
    }

    [Theory]
    [InlineData("release")]
    [InlineData("lost focus")]
    [InlineData("pause")]
    [InlineData("no more drags")]
    public void However_a_carry_ends_it_comes_down_and_can_be_lifted_again(string end)
    {
        OpenSchool();
        // Follows the start and end events as a listener would. If a way of ending the carry
        // raised no end event, this would stay false.
        var isPanning = true;
        MenuEvents.instance!.HeroDragStart.Add(() => isPanning = false);
        MenuEvents.instance.HeroDragEnd.Add(() => isPanning = true);
        Running.Carry(Belly, (960, 900));
        Running.Play(0.5f);

        switch (end)
        {
            case "release":
                Running.Release();
                break;
            case "lost focus":
                Running.Host.Host.Focus(false);
                Running.Host.Host.Focus(true);
                break;
            case "pause":
                Running.Host.Host.Pause(true);
                Running.Host.Host.Pause(false);
                break;
            default:
                Signals.Get<HeroToggleCanDragStateSignal>().Dispatch(false);
                Signals.Get<HeroToggleCanDragStateSignal>().Dispatch(true);
                break;
        }
        // In the cases other than "release" the finger is still down here, and moving it must not
        // pick the raccoon up again.
        Running.Move((700, 900));
        Running.Play(1.5f);

        Assert.True(isPanning);
        Assert.Equal(Floor.Max.Y, Hero.Position.Y, 0.001f);
        // Lifts the finger left over from the interrupted carry, so that the next one begins with
        // a fresh press.
        Running.ReleaseAll();
        Running.Carry(Belly, (960, 900));
        Running.Play(0.5f);
        Assert.True(Hero.Position.Y > Floor.Max.Y);
    }

    [Fact]
    public void A_second_finger_changes_nothing()
    {
        OpenSchool();
        // Without this the second finger might not get through, and the test would prove nothing.
        Touches.MultiTouch = true;
        Running.Carry(Belly, (960, 700));
        Running.Play(1);
        var place = Hero.Position;

        Running.Drag(Belly, (300, 300), finger: 1);
        Running.Play(0.5f);

        Assert.Equal(place.X, Hero.Position.X, 0.01f);
        Assert.Equal(place.Y, Hero.Position.Y, 0.01f);
    }

    [Fact]
    public void A_swipe_on_it_never_pans_the_hall_but_at_the_pictures_sides_the_hall_comes_along()
    {
        OpenSchool();
        var camera = Camera.Main!.Transform;
        var start = camera.Position.X;
        Running.Carry(Belly, (1200, 500));
        Running.Play(0.5f);
        Running.Release();
        Running.Play(1.5f);
        // With the drag area off, a swipe on the raccoon must still not pan the hall. The camera
        // is compared exactly with its start.
        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(false);
        Running.Drag(Belly, (600, 500));
        Running.Play(0.5f);
        Assert.Equal(start, camera.Position.X);

        Signals.Get<HeroToggleDragAreaSignal>().Dispatch(true);
        // 1800 is near the right side, so the hall moves while the finger rests. The raccoon stays
        // under the finger, 840 pixels or about 9 units right of the middle, hence well over 5.
        Running.Carry(Belly, (1800, 500));
        Running.Play(0.5f);

        Assert.True(camera.Position.X > start + 1);
        Assert.True(Hero.Position.X > camera.Position.X + 5);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Flying_it_stays_in_the_air_until_the_magic_ends(bool isHeldAtTheEnd)
    {
        OpenSchool();
        // These two signals together put it into the flying state, in which letting go no longer
        // brings it down.
        Signals.Get<HeroEnableMagicParticlesSignal>().Dispatch();
        Signals.Get<HeroDropAfterAnimationEndSignal>().Dispatch();
        Running.Drag(Belly, (200, 1000), seconds: 1);
        Running.Play(2);
        Assert.True(Hero.Position.Y > Floor.Max.Y + 1);
        AssertCornerIsFree();
        // A short wiggle in the air must not put it back on the floor's sorting layer.
        Running.Drag(Belly, Belly + (60, 0));
        Assert.Equal(Drag._draggingSortingLayer, Drag._sortingGroup.SortingLayerId);
        if (isHeldAtTheEnd)
            Running.Carry(Belly, (900, 700));

        Signals.Get<HeroAnimationEndSignal>().Dispatch();
        Running.Play(1.5f);
        // When the magic ends a free raccoon falls, but one held by a finger stays up until the
        // release below.
        Assert.Equal(isHeldAtTheEnd, Hero.Position.Y > Floor.Max.Y + 0.1f);
        Running.ReleaseAll();
        Running.Play(1.5f);
        Assert.Equal(Floor.Max.Y, Hero.Position.Y, 0.001f);
    }

    /// <summary>
    /// 960 is the carry alone; at 1800 the hall scrolls along, so its work is measured too.
    /// </summary>
    [Theory]
    [InlineData(960)]
    [InlineData(1800)]
    public void Carrying_it_makes_no_garbage(int x)
    {
        OpenSchool();
        Running.Carry(Belly, (x, 700));
        Running.Play(0.4f);

        AssertNoSteadyGarbage(seconds: 1);
    }

    [Fact]
    public void Leaving_while_it_is_carried_or_falls_leaves_nothing()
    {
        Running.Start("Room A");
        GameDataPrefs.HasShownStartScene = true;

        // The first scenario leaves with the finger still down, the second right after the
        // release, before time has passed for the fall.
        AssertLeavesNothing("MagicSchool",
            () =>
            {
                Running.Play(2);
                Running.Carry(Belly, (960, 900));
            },
            () =>
            {
                Running.Play(2);
                Running.Drag(Belly, (960, 900), seconds: 0.5f);
            });
    }
}
