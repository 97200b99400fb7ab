using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The juice room by pointer alone.</summary>
public sealed class JuiceRoomTests : CafeRig
{
    private const string Trolley = "trolley-juice";

    public JuiceRoomTests()
    {
        OpenCafe();
        EnterRoom(Trolley);
    }

    private static Blender Blender => Scenes.Find<Blender>()!;

    private static Glass Glass => Scenes.Find<DishStand<Glass>>()!.Current;

    private static Place InJug => At(Blender.Transform.Position + (0, 4));

    private static CafeId[] InGlass => TastesOf(Glass._identifier, Taste.Fruits);

    [Fact]
    public void Three_taps_make_and_serve_a_juice_and_the_next_is_poured_while_the_guest_drinks()
    {
        var guest = Wishes.Guest;
        Running.Tap(Place(0));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 3.6f);
        Running.Tap("glass");
        Running.Tap(Place(1));
        AwaitServed(1);
        Assert.Equal([guest.Name], Served);
        Running.Tap("knob");
        PlayUntil(() => guest.Get<Animator>()!.IsIn("Drink"), seconds: 1);
        Assert.True(Blender.IsBusy);
        Assert.NotNull(guest.Get<Figure>()!.Part("straw").Get<SpriteRenderer>()!.Material);

        PlayUntil(() => Glass.IsFull, seconds: 4);
        Running.Play(1);
        Assert.Single(Scenes.Active.Root.GetAllBelow<Glass>());
        AssertNothingFailed();
    }

    [Fact]
    public void By_drags_fruits_fall_into_the_jug_and_any_guest_gets_the_glass()
    {
        var fruits = Lying;
        Running.Drag(Place(2), OnHippo);
        Running.Play(1);
        Assert.Equal(fruits, Lying);
        Running.Drag(Place(2), InJug);
        Running.Drag(Place(4), InJug);
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Assert.Equal([fruits[2], fruits[4]], InGlass);

        Running.Drag("glass", At((0, -4)));
        Running.Play(1);
        Assert.Empty(Served);
        Running.Drag("glass", OnHippo);
        AwaitServed(1);
        Assert.Equal(["Hippo"], Served);
        AssertNothingFailed();
    }

    [Fact]
    public void Of_five_fruits_at_once_four_go_in_and_the_button_waits_for_them()
    {
        var fruits = Lying;
        for (var finger = 0; finger < fruits.Length; finger++)
            Running.Press(Place(finger), finger);
        Running.ReleaseAll();
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Assert.Equal(4, InGlass.Length);
        Assert.Equal(fruits.Except(InGlass), fruits.Intersect(Lying));
        Assert.Equal(5, Lying.Distinct().Count());
        AssertNothingFailed();
    }

    [Fact]
    public void The_first_fruit_of_each_juice_falls_to_the_bottom_of_the_jug()
    {
        var heights = new List<float>();
        for (var juice = 1; juice <= 3; juice++)
        {
            Running.Tap(Place(0));
            Running.Play(1);
            heights.Add(Blender._food.GetBelow<PantryFood>()!.Transform.Position.Y);
            Running.Tap("knob");
            PlayUntil(() => Glass.IsFull, seconds: 4);
            Running.Tap("glass");
            AwaitServed(juice);
            PlayUntil(() => !Glass.IsFull && !Blender.IsBusy);
        }
        Assert.All(heights, height => Assert.Equal(heights[0], height, 0.1f));
    }

    [Fact]
    public void The_boot_comes_last_and_is_burped_out_to_the_joy_of_all()
    {
        for (var place = 0; place < 4; place++)
        {
            Assert.DoesNotContain(CafeId.Boot, Lying);
            Running.Tap(Place(place));
            Running.Play(1);
        }
        Running.Tap("Boot");
        PlayUntil(() => Wishes._guests.All(static guest => guest.Get<Animator>()!.IsIn("Happy")), seconds: 2);
        PlayUntil(() => Scenes.Find("Boot") == null, seconds: 2);
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Assert.Equal(4, InGlass.Length);
        AssertNothingFailed();
    }

    [Fact]
    public void An_empty_blender_and_an_empty_glass_stay_and_the_hand_shows_a_fruit_unless_juice_is_being_made()
    {
        foreach (var thing in (Place[])["knob", InJug, "glass"])
        {
            Running.Tap(thing);
            Running.Play(2);
            Assert.True(IsHandSeen);
            Assert.False(Blender.IsBusy);
        }

        Running.Tap(Place(0));
        Running.Tap("knob");
        Running.Play(1);
        Running.Tap("glass");
        Running.Play(0.5f);
        Assert.Equal((true, false), (Blender.IsBusy, IsHandSeen));
    }

    [Fact]
    public void While_a_full_glass_stands_there_the_blender_keeps_its_fruits()
    {
        MakeJuice();
        var juice = InGlass;
        Running.Tap(Place(3));
        Running.Tap("knob");
        Running.Play(4);
        Assert.Equal(juice, InGlass);

        // It may be on its way to a guest, who doesn't get it.
        Running.Carry("glass", At((0, -4)));
        Running.Tap("knob", finger: 1);
        Running.Play(2);
        Running.Release();
        Running.Play(2);
        Assert.Equal(juice, InGlass);
        Running.Tap("glass");
        AwaitServed(1);
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        AssertNothingFailed();
    }

    [Fact]
    public void A_guest_goes_on_wishing_for_a_fruit_that_is_in_the_jug_already()
    {
        PlayUntil(() => Wishes.Wished != null);
        var (wished, guest) = (Wishes.Wished, Wishes.Guest);
        Running.Tap(AnyFood(Pantry.Tastes.First(taste => taste != wished)));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Running.Tap(AnyFood(wished));
        Running.Play(1);
        Running.Drag("glass", On(Wishes._guests.First(other => other != guest)));
        AwaitServed(1);
        Assert.Equal((wished, guest), (Wishes.Wished, Wishes.Guest));
    }

    [Theory]
    [InlineData("blending", 0.5f)]
    [InlineData("pouring", 2)]
    [InlineData("carrying", 4)]
    [InlineData("drinking", 4)]
    public void Back_at_any_moment_leads_to_the_cafe_and_the_room_is_fresh_the_next_time(string moment, float seconds)
    {
        Running.Tap(Place(0));
        Running.Play(0.7f);
        Running.Tap("knob");
        Running.Play(seconds);
        if (moment == "carrying")
            Running.Carry("glass", At((0, 0)));
        if (moment == "drinking")
        {
            Running.Tap("glass");
            Running.Play(1.2f);
        }
        Leave(byKey: true);
        EnterRoom(Trolley);
        Assert.Equal((false, false), (Glass.IsFull, Blender._hasFood.IsPermitted()));
        MakeJuice();
        AssertNothingFailed();
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    [InlineData(3)]
    public void After_a_storm_of_fingers_five_foods_lie_ready_and_a_juice_can_be_made(int seed)
    {
        Running.Storm(600, seed);
        Running.ReleaseAll();
        PlayUntil(() => !IsCelebrating && !Blender.IsBusy);
        Running.Play(2);
        Assert.Equal(5, Lying.Distinct().Count());
        Assert.All(Enumerable.Range(0, 5), place => Assert.NotNull(FoodAt(place)));
        if (!Glass.IsFull && !Blender._hasFood.IsPermitted())
            Running.Tap(AnyFood());
        if (!Glass.IsFull)
            Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 5);
        AssertNothingFailed();
    }

    private static PantryFood? FoodAt(int place) => Pantry.SceneObject.GetAllBelow<PantryFood>()
        .FirstOrDefault(food => Vector2.Distance(food.Transform.Position, Pantry._places[place]) < 0.01f);

    private void MakeJuice()
    {
        Running.Tap(Place(0));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
    }
}
