/*
 * Dispatches the signal behind each wand in an opened hall and checks what appears under the
 * "Magic" object: where it is seen, how it answers touches and how it goes. Tests call OpenHall
 * first, then Swing, which looks a wand up by name and dispatches its signal; End sends the signal
 * that stops the magic. Time passes in Running.Play, Watch and PlayUntil, so an assertion straight
 * after a call sees only what happened at once. Look sets the camera directly, without the hall's
 * own scrolling.
 */
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

/// <summary>What the wands fill the school's hall with.</summary>
public sealed class HallMagicTests : HallTests
{
    /// <summary>
    /// Maps the name a theory receives to a getter for the signal, not to the signal itself, so
    /// Swing fetches it when the test runs. The keys also feed All, so a wand added here joins the
    /// theories that use All and the leaving test, but not those that list their wands in
    /// InlineData.
    /// </summary>
    private static readonly Dictionary<string, Func<ASignal>> _wands = new()
    {
        ["Fireworks"] = Signals.Get<MagicWandEnableFireworksSignal>,
        ["Butterflies"] = Signals.Get<MagicWandEnableButterfliesSignal>,
        ["Lines"] = Signals.Get<MagicWandEnableMagicLinesSignal>,
        ["Frogs"] = Signals.Get<MagicWandEnableFrogsSignal>,
        ["Bubbles"] = Signals.Get<MagicWandEnableBubblesSignal>,
        ["Whirlwind"] = Signals.Get<MagicWandEnableHurricaneSignal>,
        ["Ghosts"] = Signals.Get<MagicWandEnableGhostsSignal>,
        ["Balloons"] = Signals.Get<MagicWandEnableBalloonsSignal>,
    };

    public static TheoryData<string> All => [.. _wands.Keys];

    private static SceneObject Magic => Scenes.Find("Magic")!;

    private static bool IsAnythingSeen => Magic.GetAllBelow<Renderer>().Exists(static picture => picture.IsVisible);

    /// <summary>
    /// Plays the magic three times in one visit, at the left end, the right end and the middle, so
    /// each round also shows that the last one left nothing that stops a new start.
    /// </summary>
    [Theory]
    [MemberData(nameof(All))]
    public void Wherever_the_hall_is_seen_it_fills_the_picture_and_then_goes(string wand)
    {
        OpenHall();
        foreach (var x in (float[])[-16, 16, 0])
        {
            Look(x);
            Swing(wand);
            // Left, middle and right.
            var seen = new bool[3];
            Watch(seconds: 12, () =>
            {
                AssertCornerIsFree();
                // The pattern lets through only places from 0 up to but not including 1, which
                // keeps the index within 0 to 2. A picture at 0.5 gives (int)1.5 = 1, the middle
                // third; one at -0.1 is outside the picture and is skipped.
                foreach (var picture in Magic.GetAllBelow<Renderer>().Where(static picture => picture.IsVisible))
                    if (PlaceOf(picture) is >= 0 and < 1 and var place)
                        seen[(int)(place * 3)] = true;
            });
            Assert.DoesNotContain(false, seen);

            End();

            // The magic may take 2.5 seconds to fade after its end signal; after that no renderer
            // below "Magic" may still be visible.
            Running.Play(2.5f);
            Assert.False(IsAnythingSeen);
        }
        AssertNothingFailed();
    }

    /// <summary>
    /// The magic starts at the left end and the camera then travels to the right end, so things
    /// left behind have to come back near the new place.
    /// </summary>
    [Theory]
    [InlineData("Frogs")]
    [InlineData("Butterflies")]
    [InlineData("Balloons")]
    [InlineData("Bubbles")]
    [InlineData("Ghosts")]
    [InlineData("Whirlwind")]
    public void What_is_panned_out_of_the_picture_comes_anew_in_it(string wand)
    {
        OpenHall();
        Look(-16);
        Swing(wand);
        Running.Play(2);

        // Seventeen steps of 2 units, each held for 0.1 seconds, make a pan of about 1.7 seconds
        // rather than one jump.
        for (var x = -16; x <= 16; x += 2)
        {
            Look(x);
            Running.Play(0.1f);
        }
        Running.Play(1);

        // With the camera at 16, each thing must be between 1 and 31. Assert.All also passes on an
        // empty list, so the next assertion is what proves that something is there and visible.
        Assert.All(Magic.GetAllBelow<TouchReaction>(), thing => Assert.InRange(thing.Transform.Position.X, 16 - 15, 16 + 15));
        Assert.Contains(Magic.GetAllBelow<TouchReaction>(), static thing => thing.SceneObject.GetBelow<Renderer>()!.IsVisible);
    }

    [Theory]
    [MemberData(nameof(All))]
    public void It_makes_no_garbage_while_it_only_moves(string wand)
    {
        OpenHall();
        Swing(wand);
        Running.Play(1);

        // Swing and the second before this let the magic start, so what it creates at its
        // beginning isn't counted.
        AssertNoSteadyGarbage(seconds: 10);
    }

    [Theory]
    [InlineData("Frogs")]
    [InlineData("Butterflies")]
    [InlineData("Balloons")]
    [InlineData("Bubbles")]
    [InlineData("Ghosts")]
    public void A_touched_thing_answers_at_once_and_comes_anew_until_the_magic_ends(string wand)
    {
        OpenHall();
        Swing(wand);
        Running.Play(2);
        // Takes a thing that is in the picture with nothing blocking it, because the press below
        // goes through the screen and would otherwise reach whatever lies on top.
        var thing = Magic.GetAllBelow<MenuTouchableObject>().Find(static thing => IsFree(thing._collider))!;
        var answers = 0;
        thing._tapped.Add(() => answers++);

        // Only a press, with the release after the assertions, so the answer and the disabled
        // collider must come from the touch going down.
        Running.Press(At(thing._collider.WorldBounds.Center));

        Assert.Equal(1, answers);
        Assert.False(thing._collider.Enabled);
        Running.Release();
        PlayUntil(() => thing._collider.Enabled, seconds: 4);

        // Calls the tap directly and ends the magic before any time passes. The thing had up to 4
        // seconds to return before, so being inactive after 4 more shows that it no longer comes
        // anew.
        thing.OnTapAction();
        End();
        Running.Play(4);
        Assert.False(thing.SceneObject.Active);
    }

    [Fact]
    public void A_balloon_that_nobody_touches_bursts_once_at_the_top()
    {
        OpenHall();
        Swing("Balloons");
        var balloon = Magic.GetBelow<MenuTouchableBalloon>()!;
        // A delay longer than the 12 seconds played keeps the balloon from returning and bursting
        // a second time, which would break Assert.Single.
        balloon._respawnDelay = 20;
        var tops = new List<float>();
        balloon._tapped.Add(() => tops.Add(balloon.Transform.Position.Y));

        Running.Play(12);

        Assert.InRange(Assert.Single(tops), 4, 5);
    }

    [Fact]
    public void A_frog_hops_once_on_the_spot_at_each_end_of_its_path_and_turns_back()
    {
        OpenHall();
        Swing("Frogs");
        var frog = Magic.GetBelow<MenuTouchableFrog>()!;
        // Leaves the frog one path and initialises it again so that it takes up the shortened
        // list. With its animator off, the hops that count are those the loop starts.
        frog._pathLines = [frog._pathLines[0]];
        frog.InitObject();
        frog._animator.Enabled = false;
        var path = frog._pathLines[0].PointsInWorld();

        var stops = new List<int>();
        for (var hop = 0; hop < 12; hop++)
        {
            frog.StartAnimation();
            Running.Play(1.1f);
            // FindIndex gives -1 when no point of the path is within 0.01 of the frog, so a hop
            // that ends between two points shows up as a wrong stop.
            stops.Add(Array.FindIndex(path, place => Vector3.Distance(place, frog._frog.Transform.Position) < 0.01f));
        }

        // The path runs from point 0 to point 4. The fourth hop reaches 4, the fifth stays there,
        // the sixth goes back to 3, and the same happens at 0.
        Assert.Equal([1, 2, 3, 4, 4, 3, 2, 1, 0, 0, 1, 2], stops);
    }

    [Fact]
    public void A_frog_that_leaps_at_the_end_of_its_path_hops_on_when_it_is_asked_to()
    {
        OpenHall();
        Swing("Frogs");
        var frog = Magic.GetBelow<MenuTouchableFrog>()!;
        // No time is played between these calls, so hops are asked for while earlier ones are
        // unfinished. The test checks only that no error results, not where the frog ends up.
        for (var hop = 0; hop < 4; hop++)
            frog.StartAnimation();

        frog.JumpOnTap();
        frog.JumpOnTap();
        frog.StartAnimation();

        AssertNothingFailed();
    }

    /// <summary>
    /// The back edge, -1, gives the first value of each pair and the front edge, -5, the second,
    /// with a straight line between. At -3, halfway, that is 1 + 0.5 * 0.5 = 1.25 and 50 + 0.5 * 50
    /// = 75. Beyond either edge the edge's value holds, as -9 and 2 show.
    /// </summary>
    [Theory]
    [InlineData(-9, 1.5f, 100)]
    [InlineData(-5, 1.5f, 100)]
    [InlineData(-3, 1.25f, 75)]
    [InlineData(-1, 1, 50)]
    [InlineData(2, 1, 50)]
    public void What_is_nearer_on_the_floor_is_larger_and_in_front(float y, float size, int order)
    {
        var floor = new FloorDepth(Front: -5, Back: -1);

        Assert.Equal(size, floor.ValueAt(y, (1, 1.5f)), 0.001f);
        Assert.Equal(order, floor.OrderAt(y, (50, 100)));
    }

    [Theory]
    [InlineData(0.15f, 1)]
    [InlineData(0.5f, 0)]
    public void A_tap_makes_a_firework_and_a_long_press_none(float seconds, int fireworks)
    {
        OpenHall();
        Swing("Fireworks");
        var touch = Magic.GetBelow<MenuFireworkOnTouch>()!;
        var places = new List<Vector3>();
        touch.StartFireWorks.Add(() => places.Add(touch.Transform.Position));

        Running.Press((1400, 300));
        Running.Play(seconds);
        Running.Release();

        Assert.Equal(fireworks, places.Count);
        // For the long press the list is empty and this passes by itself; for the tap it ties the
        // firework to the world point under the finger.
        Assert.All(places, place => Assert.Equal(Camera.Main!.ToWorld((1400, 300)), place));
    }

    [Fact]
    public void Fireworks_that_are_on_their_way_when_the_magic_ends_still_come()
    {
        OpenHall();
        Swing("Fireworks");
        var bursts = 0;
        var fireworks = Magic.GetBelow<MenuFireworks>()!;
        fireworks.FireWorksPlay.Add(() => bursts++);
        // Ends the magic in the same moment it began, so the bursts counted below happen after the
        // end signal.
        End();

        Running.Play(16);

        Assert.Equal(fireworks._effectEnabledNumber, bursts);
        Assert.False(IsAnythingSeen);
    }

    [Fact]
    public void A_ghost_is_found_again_somewhere_else()
    {
        OpenHall();
        Swing("Ghosts");
        Running.Play(1);
        var ghost = Magic.GetBelow<MenuTouchableGhost>()!;
        var before = ghost.Transform.Position;

        ghost.OnTapAction();
        // Body and face must vanish within the call, before a frame has run; the face's return
        // marks the moment when the new place can be compared.
        Assert.False(ghost._ghostBody.Enabled || ghost._ghostFace.Active);
        PlayUntil(() => ghost._ghostFace.Active);

        Assert.NotEqual(before, ghost.Transform.Position);
    }

    [Fact]
    public void Ghosts_that_were_found_are_seen_wherever_the_hall_is_panned()
    {
        OpenHall();
        Swing("Ghosts");
        Running.Play(1);
        var ghosts = Magic.GetAllBelow<MenuTouchableGhost>();
        ghosts.ForEach(static ghost => ghost.OnTapAction());

        // The ghosts were all tapped at the starting view. At each of the two views they get 4
        // seconds to come back, and their world scale must then be close to full size.
        foreach (var x in (float[])[-11.6f, 13.2f])
        {
            Look(x);
            Running.Play(4);
            Assert.All(ghosts, static ghost => Assert.InRange(ghost._ghostBody.Transform.WorldScale.X, 0.9f, 1.2f));
        }
    }

    /// <summary>
    /// Builds one scenario per wand, each of which stops 1.5 seconds into the magic, without End,
    /// so that the hall is left while things are still moving.
    /// </summary>
    [Fact]
    public void Leaving_in_the_middle_of_any_magic_leaves_nothing() =>
        AssertLeavesNothing(School, [.. _wands.Keys.Select(wand => (Action)(() =>
        {
            Running.Play(2);
            Swing(wand);
            Running.Play(1.5f);
            Running.BeginStorm(30);
        }))]);

    private static void Swing(string wand) => _wands[wand]().Dispatch();

    private static void End() => Signals.Get<HeroAnimationEndSignal>().Dispatch();

    private static void Look(float x) => MSMainCamera.instance!.cameraTransform.Position = (x, 0, -10);

    /// <summary>From 0 at the picture's left edge to 1 at its right one.</summary>
    private static float PlaceOf(Renderer picture)
    {
        var middle = picture.WorldBounds.Center;
        // Bounds below a Canvas are already in pixels and are divided by the screen's width, so
        // 480 of 1920 gives 0.25. Other bounds are in the world and go through the camera.
        return picture.SceneObject.GetAbove<Canvas>() == null ? Camera.Main!.ToViewport(middle).X : middle.X / Screen.Width;
    }

    /// <summary>In the picture, and nothing lies over its middle.</summary>
    private static bool IsFree(Collider collider)
    {
        var middle = Camera.Main!.ToScreen(collider.WorldBounds.Center);
        var hits = new List<PointerHit>();
        Pointers.FindAll(middle, hits);
        return Screen.All.Contains(middle) && hits.Find(static hit => hit.Blocks).Object == collider.SceneObject;
    }
}
