using Playhouse.Games.Boats;
using GlobalSceneManager = Playhouse.Shell.GlobalSceneManager;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The raccoon's jetty, in the whole sea.</summary>
public sealed class FishingTests : SailingTests
{
    private static readonly NameId _giggles = "Giggles";

    /// <summary>Between the jetty and the boat, in pixels: what swims there can be tapped and reached.</summary>
    private static readonly Vector2 _reach = (500, 1500);

    private static FishingAreaController Water => Scenes.Find<FishingAreaController>(Search.All)!;

    private static FishingDraggableHook Hook => Water.fishingHook;

    private static DropToBoat Hold => DropToBoat.Instance!;

    private static Stringer Line => Scenes.Find<Stringer>(Search.All)!;

    private static bool IsFishing => Island.opened != null && Water.SceneObject.ActiveInTree;

    private static IEnumerable<FishingObject> Swimming => Water.slots.Select(slot => slot.fishingObject).OfType<FishingObject>();

    [Fact]
    public void A_child_opens_the_island_fishes_by_tap_and_by_drag_and_sails_on_with_what_it_has_caught()
    {
        SailToIsland();
        Running.Tap("button-visit");
        PlayUntil(() => IsFishing);
        Running.Play(1);
        Assert.Equal(180, Boat.Transform.Angles.Y, 1f);
        Assert.Single(Raccoons());

        BringOnBoard();
        PlayUntil(() => Hook is { canCatch: true, hasCaught: false });

        Running.Press(Seen(Hook, below: 0.5f));
        LeadToPrize();
        Running.Release();
        PlayUntil(() => Hook is { canCatch: true, hasCaught: false });
        Running.Play(1);

        Running.Tap("button-sail-on");
        PlayUntil(() => Island.opened == null);
        Running.Play(1);
        AssertIsAsBefore();
        PlayUntil(() => Scenes.Find("button-visit") is { ActiveInTree: true });
        Assert.NotNull(Hold.GetDropped());
        // It is a loose thing like any other.
        Assert.Null(Hold.GetDropped()!.Get<FishingObject>());
        Running.Press((1800, 500));
        Running.Play(2);
        Assert.True(Boat.rigid.Velocity.X > 2);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tap_brings_what_was_tapped_and_junk_falls_back_and_makes_the_raccoon_giggle()
    {
        GoFishing();
        var junk = Await(isJunk: true);
        Running.Tap(Seen(junk));
        PlayUntil(() => Water.fishingHero.heroAnimator!.IsIn(_giggles));
        Assert.True(junk.wasCaught);
        Assert.Null(Hold.GetDropped());
        PlayUntil(() => junk.Alive() == null);

        for (var count = 0; count < 6; count++)
        {
            var thing = Await(isJunk: false);
            Running.Tap(Seen(thing));
            PlayUntil(() => Hook.hasCaught, seconds: 3);
            Assert.True(thing.wasCaught, $"Tap {count} brought something else");
            PlayUntil(() => Hook.canCatch);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_thumb_that_rests_in_the_water_leaves_the_fishing_to_the_other_hand()
    {
        GoFishing();
        Running.Press((100, 250), finger: 5);
        Running.Tap(Seen(Await(isJunk: false)), finger: 2);
        PlayUntil(() => Hook.hasCaught, seconds: 3);
    }

    [Fact]
    public void Five_catches_fill_the_line_and_after_the_feast_a_new_round_begins()
    {
        GoFishing();
        var feasts = 0;
        Line._onCelebration.Add(() => feasts++);
        for (var count = 1; count <= 5; count++)
        {
            BringOnBoard();
            PlayUntil(() => Hook.canCatch);
            Assert.Equal(count, Line.Count);
            Assert.Equal(Hold.GetDropped()!.Get<Figure>()!.Data, Line._pegs[count - 1].Children.Single().Get<Figure>()!.Data);
        }
        var first = Line._pegs[0].Children.Single();
        Running.Tap(Seen(first));
        Assert.True(first.Get<Animator>()!.IsIn(FishingObject.Giggles));
        Assert.True(Hook.canCatch);
        PlayUntil(() => feasts == 1);
        // So soon that the feast isn't over.
        BringOnBoard();
        PlayUntil(() => Hook.canCatch);
        Running.Play(2);
        Assert.Equal(1, Line.Count);
        Assert.Equal([1, 0, 0, 0, 0], Line._pegs.Select(static peg => peg.Children.Count()));
        Assert.Equal(1, feasts);
        AssertNothingFailed();
    }

    [Fact]
    public void Ten_things_swim_of_which_two_at_most_are_junk_and_a_gap_is_filled_beyond_the_picture()
    {
        GoFishing();
        for (var round = 0; round < 12; round++)
        {
            if (Hook.canCatch)
                Running.Tap(Seen(Await(isJunk: round % 3 == 0)));
            var before = Swimming.ToHashSet();
            Running.Play(4);
            Assert.InRange(Swimming.Count(thing => thing._canPenalize), 0, 2);
            Assert.Equal(Swimming.Count(thing => thing._canPenalize), Water.penalizingObjectsCount);
            Assert.Equal(Swimming.Count(thing => !thing._canPenalize), Water.collectingObjectsCount);
            Assert.Equal(Swimming.Count(), Water.movementLines.Sum(line => line.activeObjectsCount));
            // Within four seconds it swims four units.
            Assert.All(Swimming.Except(before), static thing => Assert.False(Seen(thing).X is > 450 and < 1470));
        }
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_swims_nearest_giggles_at_an_empty_hook()
    {
        GoFishing();
        // Some throws catch what crosses their way.
        for (var throws = 0; throws < 8 && !IsAnyoneGiggling(); throws++)
        {
            PlayUntil(() => Hook.canCatch && FindGap() != null, seconds: 60);
            Running.Tap(Camera.Main!.ToScreen(FindGap()!.Value));
            PlayUntil(() => IsAnyoneGiggling() || Hook.canCatch);
        }
        Assert.True(IsAnyoneGiggling());
        AssertNothingFailed();

        static bool IsAnyoneGiggling() => Swimming.Any(static thing => thing.Get<Animator>()!.IsIn(FishingObject.Giggles));

        static Vector2? FindGap()
        {
            for (var x = 4f; x < 9; x += 0.5f)
                if ((Vector2)Island.opened!.Transform.Position + (x, -2.5f) is var place && Water.FindNear(place, reach: 2) == null)
                    return place;
            return null;
        }
    }

    [Fact]
    public void A_finger_that_rests_on_the_water_throws_the_hook_as_it_leaves()
    {
        GoFishing();
        Running.Press((1000, 300));
        Running.Play(2);
        Assert.True(Hook.canCatch);
        Running.Release();
        Running.Frame();
        Assert.False(Hook.canCatch);
    }

    [Fact]
    public void A_toy_that_floats_before_a_fish_leaves_it_the_finger_until_the_island_closes()
    {
        SailToIsland();
        var toy = LooseThings.Toys[0].Make(BoatSceneController.instance!.bouyContainer.SceneObject).Get<ObjectDrag>()!;
        toy.Transform.Position = Boat.Transform.Position + (0, 4, 0);
        OpenIsland();
        var prize = Await(isJunk: false);
        toy.rigid!.Position = prize.Transform.Position;
        Running.Tap(Seen(prize));
        PlayUntil(() => prize.wasCaught, seconds: 3);

        CloseIsland();
        Running.Press(Seen(toy));
        Assert.True(toy.IsTouching);
    }

    [Fact]
    public void Taken_again_on_its_way_home_the_hook_still_catches()
    {
        GoFishing();
        Running.Drag(Seen(Hook, below: 0.5f), new Vector2(1000, 800), seconds: 0.6f);
        Running.Play(0.1f);
        Running.Press(Seen(Hook, below: 0.5f));
        // Longer than its way home would have taken.
        Running.Move(new Vector2(1000, 800), seconds: 0.8f);
        LeadToPrize();
        Assert.True(Hook.hasCaught);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tap_of_a_second_finger_leaves_the_hook_to_the_first()
    {
        GoFishing();
        Running.Press(Seen(Hook, below: 0.5f));
        Running.Move(new Vector2(1000, 800), seconds: 0.6f);
        Running.Tap(new Vector2(700, 300), finger: 1);
        // Longer than a throw.
        Running.Play(2);
        LeadToPrize();
        Assert.True(Hook.hasCaught);
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_pause_the_boat_is_still_held_upright()
    {
        GoFishing();
        Running.Host.Host.Pause(true);
        Running.Host.Host.Pause(false);
        Running.Play(0.5f);
        Assert.True(Boat.IsRotationFrozen);
        Assert.Equal(180, Boat.Transform.Angles.Y, 1f);
    }

    /// <summary>Seconds after a tap on a prize: the hook flies out, the prize is pulled up, swings over, falls, and lies there.</summary>
    [Theory]
    [InlineData(0.2f)]
    [InlineData(0.9f)]
    [InlineData(1.6f)]
    [InlineData(1.95f)]
    [InlineData(2.3f)]
    [InlineData(2.6f)]
    // Junk falls back.
    [InlineData(1.7f, true)]
    public void Closed_at_any_moment_all_is_as_before_and_the_game_plays_again(float seconds, bool isJunk = false)
    {
        GoFishing();
        Running.Tap(Seen(Await(isJunk)));
        Running.Play(seconds);
        CloseIsland();
        Running.Play(1);
        AssertIsAsBefore();

        OpenIsland();
        BringOnBoard();
        AssertNothingFailed();
    }

    [Fact]
    public void What_a_busy_hold_refuses_is_offered_again()
    {
        GoFishing();
        BringOnBoard();
        PlayUntil(() => Hook.canCatch);
        var second = Await(isJunk: false).Get<ObjectDrag>()!;
        Running.Tap(Seen(second));
        // The first one is thrown out just as the second one comes.
        PlayUntil(() => !Hold.canDropInOrDropOut);
        Running.Play(0.35f);
        Hold.canDropInOrDropOut = true;
        Hold.DropOut((-10, 30));
        PlayUntil(() => Hold.GetDropped() == second);
        PlayUntil(() => Hook.canCatch);
        AssertNothingFailed();
    }

    [Fact]
    public void Brought_to_the_boathouse_while_the_raccoon_fishes_the_boat_has_him_on_board()
    {
        GoFishing();
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Boathouse);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(1);
        Assert.Equal(1, BoatData.instance!.CurrentBoatDrag!.Transform.Right.X, 0.1f);
        Assert.Single(Raccoons());
        AssertNothingFailed();
    }

    [Fact]
    public void Leaving_the_sea_while_a_prize_hangs_in_the_air_leaves_nothing() => AssertLeavesNothing(BoatScenes.Sea, CatchOne, CatchOne);

    [Fact]
    public void While_the_child_rests_the_open_island_makes_no_garbage()
    {
        GoFishing();
        Running.Play(3);
        AssertNoSteadyGarbage(seconds: 12);
    }

    private void CatchOne()
    {
        WaitForBoat();
        OpenIsland();
        Running.Tap(Seen(Await(isJunk: false)));
        PlayUntil(() => Hook.hasCaught);
    }

    private void GoFishing()
    {
        SailToIsland();
        OpenIsland();
    }

    private void OpenIsland()
    {
        Scenes.Find("Island fishing(copy)")!.Get<Island>()!.Open();
        PlayUntil(() => IsFishing);
        Running.Play(0.6f);
    }

    private void CloseIsland()
    {
        Running.Back();
        PlayUntil(() => Island.opened == null && !Island.IsChanging);
    }

    /// <summary>By a tap on a prize.</summary>
    private void BringOnBoard()
    {
        var prize = Await(isJunk: false).Get<ObjectDrag>()!;
        Running.Tap(Seen(prize));
        PlayUntil(() => Hold.GetDropped() == prize);
    }

    /// <summary>With the finger that has the hook.</summary>
    private void LeadToPrize()
    {
        var prize = Await(isJunk: false).SceneObject;
        for (var i = 0; i < 40 && !Hook.hasCaught; i++)
            Running.Move(Seen(prize.Transform), seconds: 0.05f);
    }

    private void SailToIsland()
    {
        SailOut("Sailboat", IslandLists.PortWith("fishing").World);
        ComeNear("fishing", aside: -2);
    }

    private FishingObject Await(bool isJunk)
    {
        FishingObject? found = null;
        PlayUntil(() => Hook.canCatch && (found = Swimming.FirstOrDefault(thing =>
            thing._canPenalize == isJunk && Seen(thing).X > _reach.X && Seen(thing).X < _reach.Y)) != null, seconds: 60);
        return found!;
    }

    private static Vector2 Seen(Component thing, float below = 0) => Camera.Main!.ToScreen(thing.Transform.Position - (0, below, 0));

    private static Vector2 Seen(Transform thing) => Camera.Main!.ToScreen(thing.Position);

    /// <summary>All that are seen.</summary>
    private static IEnumerable<Figure> Raccoons() =>
        Scenes.FindAll<Figure>().Where(static one => one.Data?.Name.EndsWith("raccoon") == true);

    private static void AssertIsAsBefore()
    {
        Assert.Equal(Vector3.Right.X, Boat.Transform.Right.X, 0.1f);
        Assert.True(Hero.instance!.SceneObject.ActiveInTree);
        Assert.Single(Raccoons());
        Assert.True(Hold.canDropInOrDropOut);
        Assert.True(BoatFloat.instance!.Enabled);
        Assert.False(Boat.IsRotationFrozen);
        Assert.All(Line._pegs, static peg => Assert.Empty(peg.Children));
        Assert.True(RandomSandGenerator.instance!.SceneObject.Active);
        Assert.DoesNotContain(Scenes.FindAll<FishingObject>(Search.All), static thing => thing.wasCaught);
    }
}
