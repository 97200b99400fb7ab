using Director;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;

namespace Playhouse.Tests.Games.MagicSchool;

public sealed class CrystalsRoomTests : RoomTests
{
    private const string Room = "Crystals";

    private static readonly Vector2 _plate = (1, -1.5f);

    private static int Earned => CrystalPotions.All.Sum(potion => CountOf(potion.Color));

    private static IEnumerable<DragObject> Chest => Scenes.FindAll<DragObject>().Where(crystal => crystal.IsInChest);

    /// <summary>What the scroll asks for, of the crystals in the chest.</summary>
    private static DragObject[] Asked => [.. Scenes.FindAll<CrystalsScrollPart>().SelectMany(term =>
    {
        var color = term._crystals.Single(crystal => crystal.SceneObject.Active).color;
        var amount = Array.FindIndex(term._numbers, number => number.SceneObject.Active) + 1;
        return Chest.Where(crystal => crystal.color == color).Take(amount);
    })];

    [Fact]
    public void Three_rounds_in_a_row_are_played_from_the_wheel_and_back()
    {
        EnterRoom("Arrow right", "hall-door-crystals");

        Pick(PotionColor.Orange);
        TapAll();
        Pick(PotionColor.Blue);
        Running.Tap(At(Asked[0].Transform.Position));
        Running.Play(0.3f);
        Running.Tap("Ready");
        Pick(PotionColor.MixColor);
        foreach (var crystal in Asked)
            Running.Drag(At(crystal.Transform.Position), At(_plate));
        Running.Play(0.6f);
        Running.Tap("Ready");
        Running.Play(3);
        Assert.Equal(["crystals-mix-color"], SeenPrizes(GameType.Crystals));
        Pick(PotionColor.Orange);

        Assert.Equal((1, 0, 1), (CountOf(PotionColor.Orange), CountOf(PotionColor.Blue), CountOf(PotionColor.MixColor)));
        GoHome();
        AssertNothingFailed();
    }

    [Fact]
    public void After_a_round_one_hand_leads_on_to_another_potion()
    {
        Open(Room);
        Pick(PotionColor.Orange);
        // It lands only when the plate is judged already.
        Running.Drag(At(Chest.First().Transform.Position), At(_plate));
        Running.Tap("Ready");
        PlayUntil(() => Scenes.Find<RoundPotionsScreen>(Search.All) is { SceneObject.ActiveInTree: true });

        Running.Play(8);

        var hand = Assert.Single(ShownHand.FindAll());
        Assert.InRange(Vector2.Distance(((Place)FileNames.Of(GameType.Crystals, PotionColor.Orange)).OnScreen(), hand.Tip), 100, 2000);
    }

    [Fact]
    public void Crystals_that_are_all_let_go_over_the_near_edge_fill_the_whole_plate()
    {
        Open(Room);
        Pick(PotionColor.Green);

        foreach (var crystal in Chest.Take(18).ToArray())
        {
            Running.Drag(At(crystal.Transform.Position), At(_plate - (3.2f, 0)), seconds: 0.6f);
            Running.Play(0.1f);
            Assert.True(crystal.IsOnPlate, crystal.SceneObject.Name);
        }
    }

    [Fact]
    public void A_crystal_that_is_only_nudged_on_the_plate_stays_in_its_place()
    {
        Open(Room);
        Pick(PotionColor.Green);
        var crystal = Chest.First();
        Running.Tap(At(crystal.Transform.Position));
        Running.Play(0.3f);
        var place = crystal.currentDropPosition;

        Running.Drag(At(crystal.Transform.Position), At(crystal.Transform.Position + (0.4f, 0, 0)), seconds: 0.7f);

        Assert.Equal(place, crystal.currentDropPosition);
    }

    [Fact]
    public void A_right_plate_is_not_judged_while_a_finger_still_holds_a_crystal()
    {
        Open(Room);
        Pick(PotionColor.Green);
        var asked = Asked;
        foreach (var crystal in asked[..^1])
            Running.Tap(At(crystal.Transform.Position));
        Running.Drag(At(asked[^1].Transform.Position), At(_plate));
        Running.Carry(At(Chest.First().Transform.Position), At(_plate));
        Running.Play(3);
        Assert.NotNull(Scenes.Find("Ready"));

        Running.Release();
        Running.Tap(At(Scenes.FindAll<DragObject>().Last(crystal => crystal.IsOnPlate && !asked.Contains(crystal)).Transform.Position));
        PlayUntil(() => Earned == 1, seconds: 3);
    }

    [Fact]
    public void Whoever_keeps_pulling_at_a_right_plate_sees_the_hand_on_the_button_which_presses_itself_in_a_rest()
    {
        Open(Room);
        Pick(PotionColor.Green);
        TapAll();
        var crystal = Scenes.FindAll<DragObject>().First(crystal => crystal.IsOnPlate).Transform;

        for (var pull = 0; pull < 5; pull++)
        {
            Running.Drag(At(crystal.Position), At(crystal.Position + (0.4f, 0, 0)), seconds: 0.7f);
            Running.Play(0.8f);
        }

        var hand = Scenes.FindAll<HintHand>().Single(hand => hand.Alpha == 1);
        Assert.Equal(0, Vector2.Distance(hand.Position, Place.Of(Scenes.Find("Ready")!)!.Value), tolerance: 30f);
        PlayUntil(() => Scenes.Find("Ready") == null, seconds: 3);
    }

    [Fact]
    public void Dots_of_the_formula_are_covered_one_by_one_and_uncovered_again()
    {
        Open(Room);
        Pick(PotionColor.Green);
        var asked = Asked;
        Assert.Equal(0, Covered);

        TapAll();
        Running.Play(0.3f);
        Assert.Equal(asked.Length, Covered);

        Running.Tap(At(asked[0].Transform.Position));
        Running.Play(0.5f);
        Assert.Equal(asked.Length - 1, Covered);
        AssertNothingFailed();
    }

    [Fact]
    public void Who_only_follows_the_hand_earns_a_potion()
    {
        Open(Room);

        FollowHand(until: () => Earned > 0);

        Assert.Equal(1, Earned);
        AssertNothingFailed();
    }

    [Fact]
    public void Whoever_goes_back_to_the_hall_finds_a_fresh_round_and_each_potion_counted_once()
    {
        Open(Room);
        Pick(PotionColor.Red, seconds: 1.5f);
        ComeAgain();
        Pick(PotionColor.Red);
        Running.Tap(At(Asked[0].Transform.Position));
        Running.Carry(At(Asked[1].Transform.Position), At(_plate));
        ComeAgain();
        Pick(PotionColor.Red);
        Running.Tap("Ready");
        Running.Play(2.5f);
        ComeAgain();
        Assert.Equal(0, Earned);

        // In the swirl, before the potion, as it drops into the panel, as it is counted, and as the choice comes back.
        float[] moments = [0.9f, 3, 4, 4.6f, 5.3f];
        foreach (var moment in moments)
        {
            Pick(PotionColor.Red);
            TapAll();
            Running.Tap("Ready");
            Running.Play(moment);
            ComeAgain();
        }

        Assert.Equal(moments.Length, Earned);
        Pick(PotionColor.Red);
        Assert.Equal(25, Chest.Count(crystal => crystal.Transform.Position == crystal.StartDropPosition!.Transform.Position));
        AssertNothingFailed();
    }

    [Fact]
    public void Neither_rest_nor_a_carried_crystal_nor_the_endings_make_garbage()
    {
        Open(Room);
        Pick(PotionColor.Green);
        AssertNoSteadyGarbage(seconds: 9);
        Running.Carry(At(Asked[0].Transform.Position), At(_plate));
        AssertNoSteadyGarbage(seconds: 1);
        Running.Release();
        Running.Tap("Ready");
        AssertNoSteadyGarbage(seconds: 5);
        Pick(PotionColor.Green);
        TapAll();
        AssertNoSteadyGarbage(seconds: 7);
    }

    [Fact]
    public void Leaving_a_round_or_an_ending_leaves_nothing() => AssertLeavesNothing(Room,
        () =>
        {
            Pick(PotionColor.Green);
            Running.Tap(At(Asked[0].Transform.Position));
            Running.Carry(At(Asked[1].Transform.Position), At(_plate));
        },
        () =>
        {
            Pick(PotionColor.MixColor);
            TapAll();
            Running.Tap("Ready");
            Running.Play(3.5f);
        },
        () =>
        {
            Pick(PotionColor.Pink);
            Running.Tap("Ready");
            Running.Play(3);
        });

    private static int Covered => Scenes.FindAll<CountedDots>()
        .Sum(dots => dots.Transform.Children.Count(crystal => crystal.Scale.X > 0.01f));

    private static int CountOf(PotionColor color) => CountOf($"Crystals{color}");

    /// <param name="seconds">Until the crystals can be moved, if it isn't less.</param>
    private void Pick(PotionColor color, float seconds = 4.6f)
    {
        Pick(FileNames.Of(GameType.Crystals, color));
        Running.Play(seconds);
    }

    private void TapAll()
    {
        foreach (var crystal in Asked)
            Running.Tap(At(crystal.Transform.Position));
        Running.Play(0.3f);
    }
}
