using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The pancake room by pointer alone.</summary>
public sealed class PancakeRoomTests : CafeRig
{
    private const string Trolley = "trolley-pancakes";

    private static readonly string[] _bottles = ["Chocolate", "Strawberry", "Honey", "Sprinkles"];

    public PancakeRoomTests()
    {
        OpenCafe();
        EnterRoom(Trolley);
    }

    private static Plate Plate => Scenes.Find<PlateStand>()!.Plate;

    private static int Pancakes => Plate._stack.GetObjectsStack().Count;

    private static IEnumerable<string> Toppings => Plate._identifier.Identifiers.Select(id => $"{(CafeId)id}").Intersect(_bottles);

    [Theory]
    [InlineData(1.2f)]
    [InlineData(0.1f)]
    public void Two_taps_make_and_serve_a_pancake_however_quick_they_are(float pause)
    {
        var guest = Wishes.Guest;
        Running.Tap("Stove");
        Running.Play(pause);
        Running.Tap("Plate");
        AwaitServed(1, seconds: 2);
        Assert.Equal(guest.Name, Served[0]);

        Running.Tap("Stove");
        PlayUntil(() => Pancakes == 1, seconds: 1);
        Assert.True(guest.Get<CommonCharacterAnimator>()!.IsBusy());
        AssertNothingFailed();
    }

    [Fact]
    public void A_plate_that_is_tapped_right_after_a_bottle_waits_for_its_sauce()
    {
        Fill(1);
        var plate = Plate;
        Running.Tap("Honey");
        Running.Tap("Plate");
        AwaitServed(1, seconds: 3);
        Assert.Contains((int)CafeId.Honey, plate._identifier.Identifiers);
        AssertNothingFailed();
    }

    [Fact]
    public void By_drags_a_bottle_squirts_over_the_pile_and_a_guest_gets_it_with_all_that_is_on_it()
    {
        Running.Drag("Stove", "Plate");
        PlayUntil(() => Pancakes == 1, seconds: 1);
        Running.Carry("Honey", At(Plate.Top + (0, 2)));
        PlayUntil(() => MarkOf(Plate._stack.GetLastObject(), "Honey")?.IsLastState() == true, seconds: 2);
        Running.Release();
        Running.Play(0.6f);
        Running.Drag("Plate", OnHippo);
        AwaitServed(1);
        Assert.Equal(["Hippo"], Served);
        Assert.Empty(Toppings);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1.4f)]
    public void A_bottle_that_is_dropped_at_the_pile_squirts_by_itself_and_goes_home(float height)
    {
        Fill(1);
        var home = Scenes.Find("Honey")!.Transform.Position;

        Running.Drag("Honey", At(Plate.Top + (0, height)));
        Running.Play(2.5f);

        Assert.Equal(["Honey"], Toppings);
        Assert.Equal(home, Scenes.Find("Honey")!.Transform.Position);
        AssertNothingFailed();
    }

    [Fact]
    public void The_pile_holds_eight_and_a_ninth_lands_back_in_the_pan()
    {
        Fill(8);
        Running.Tap("Stove");
        Running.Play(0.3f);
        Assert.Equal(2, LoosePancakes());
        Running.Play(2.5f);
        Assert.Equal((8, 1), (Pancakes, LoosePancakes()));
        AssertNothingFailed();

        static int LoosePancakes() => Scenes.Active.Root.GetAllBelow<Pancake>().Count - Pancakes;
    }

    [Theory]
    [InlineData(0)]
    [InlineData(1)]
    public void All_bottles_at_once_reach_the_topmost_pancake_or_the_empty_plate(int pancakes)
    {
        Fill(pancakes);
        for (var finger = 0; finger < _bottles.Length; finger++)
            Running.Press(_bottles[finger], finger);
        Running.ReleaseAll();
        Running.Play(3);
        Assert.Equal(_bottles.Order(), Toppings.Order());
        Assert.Distinct(_bottles.Select(static bottle => Look.Of(MarkOf(Plate._stack.GetLastObject(), bottle)!.SceneObject)));
        Assert.All(_bottles, bottle => Assert.Equal(0, Scenes.Find(bottle)!.Transform.Angle, 0.1f));
        AssertNothingFailed();
    }

    [Fact]
    public void Nothing_lands_on_a_plate_that_is_carried()
    {
        Fill(1);
        Running.Carry("Plate", At((0, 1)));
        Running.Tap("Stove", finger: 1);
        Running.Tap("Honey", finger: 1);
        Running.Play(2.5f);
        Assert.Equal(1, Pancakes);
        Assert.Empty(Toppings);

        Running.Release();
        Running.Play(1);
        Fill(1);
        Assert.Equal(2, Pancakes);
        AssertNothingFailed();
    }

    [Fact]
    public void An_empty_plate_stays_and_the_hand_shows_the_pan()
    {
        var place = Plate.Transform.Position;
        foreach (var way in (Action[])[() => Running.Tap("Plate"), () => Running.Drag("Plate", OnHippo)])
        {
            way();
            Running.Play(2);
            Assert.Equal(place, Plate.Transform.Position);
            Assert.True(IsHandSeen);
        }
        Assert.Empty(Served);
    }

    [Fact]
    public void No_hand_comes_over_bottles_that_are_carried_to_the_pile_however_long_they_squirt()
    {
        Fill(1);
        foreach (var bottle in _bottles)
        {
            Running.Carry(bottle, At(Plate.Top + (0, 2)));
            Running.Play(bottle == _bottles[^1] ? 12 : 1);
            Assert.False(IsHandSeen);
            Running.Release();
            Running.Play(0.6f);
        }
        Assert.Equal(_bottles.Order(), Toppings.Order());
    }

    [Fact]
    public void Leaving_in_the_middle_of_a_flip_a_squirt_or_a_meal_leaves_nothing() => AssertLeavesNothing(Opening, () =>
    {
        EnterRoom(Trolley);
        Running.Tap("Stove");
        Running.Play(0.4f);
    }, () =>
    {
        EnterRoom(Trolley);
        Fill(1);
        Running.Tap("Chocolate");
        Running.Carry("Sprinkles", At(Plate.Top + (0, 2)));
        Running.Play(0.2f);
    }, () =>
    {
        EnterRoom(Trolley);
        Fill(4);
        Running.Tap("Plate");
        PlayUntil(() => Pancakes == 0);
        Running.Tap("Honey");
    });

    [Fact]
    public void After_many_plates_no_more_is_alive_than_after_a_few()
    {
        Serve(3);
        var few = CountAll<Component>();
        Serve(9);
        Assert.Equal(few, CountAll<Component>());
    }

    [Fact]
    public void A_shaker_held_over_the_pile_makes_no_garbage()
    {
        Fill(1);
        Running.Carry("Sprinkles", At(Plate.Top + (0, 2)));
        Running.Play(1);
        AssertNoSteadyGarbage(3);
    }

    private static Decal? MarkOf(SceneObject piece, string topping) =>
        piece.GetAllBelow<Decal>().FirstOrDefault(mark => mark.SceneObject.Name.StartsWith(topping, StringComparison.Ordinal));

    private void Fill(int pancakes)
    {
        var all = Pancakes + pancakes;
        for (var i = 0; i < pancakes; i++)
            Running.Tap("Stove");
        PlayUntil(() => Pancakes == all, seconds: 3);
        Running.Play(0.5f);
    }

    private void Serve(int plates)
    {
        for (var i = 0; i < plates; i++)
        {
            Fill(1 + i % 3);
            Running.Tap(_bottles[i % _bottles.Length]);
            Running.Play(2);
            Running.Tap("Plate");
            PlayUntil(() => Pancakes == 0, seconds: 2);
            Running.Play(4);
        }
        Running.Play(10);
    }
}
