using Director;
using Playhouse.Gameplay;
using Playhouse.Games.Cooking;

namespace Playhouse.Tests.Games.Cooking;

/// <summary>The juice room by pointer alone.</summary>
public sealed class JuiceRoomTests : GameTests
{
    private readonly List<string> _served = [];

    public JuiceRoomTests()
    {
        Open("Cooking");
        EnterRoom();
    }

    private static Blender Blender => Scenes.Find<Blender>()!;

    private static Glass Glass => Scenes.Find<GlassStand>()!.Glass;

    private static SceneObject Hippo => Scenes.Find("Hippo")!;

    private static Place InJug => At(Blender.Transform.Position + (0, 4));

    private static CafeId[] InGlass => [.. Glass._identifier.Identifiers.Select(static id => (CafeId)id).Where(Taste.Fruits.Contains)];

    [Fact]
    public void Three_taps_make_and_serve_a_juice_and_the_next_is_poured_while_the_guest_drinks()
    {
        var guest = Scenes.Find<Wishes>()!.Guest;
        Running.Tap(Place(0));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 3.6f);
        Running.Tap("glass");
        Running.Tap(Place(1));
        PlayUntil(() => _served.Count == 1, seconds: 1);
        Assert.Equal([guest.Name], _served);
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
        var fruits = Lying();
        Running.Drag(Place(2), At(Hippo.Transform.Position + (0, 2)));
        Running.Play(1);
        Assert.Equal(fruits, Lying());
        Running.Drag(Place(2), InJug);
        Running.Drag(Place(4), InJug);
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Assert.Equal([fruits[2], fruits[4]], InGlass);

        Running.Drag("glass", At((0, -4)));
        Running.Play(1);
        Assert.Empty(_served);
        Running.Drag("glass", At(Hippo.Transform.Position + (0, 1.5f)));
        PlayUntil(() => _served.Count == 1, seconds: 1);
        Assert.Equal(["Hippo"], _served);
        AssertNothingFailed();
    }

    [Fact]
    public void Of_five_fruits_at_once_four_go_in_and_the_button_waits_for_them()
    {
        var fruits = Lying();
        for (var finger = 0; finger < fruits.Length; finger++)
            Running.Press(Place(finger), finger);
        Running.ReleaseAll();
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Assert.Equal(4, InGlass.Length);
        Assert.Equal(fruits.Except(InGlass), fruits.Intersect(Lying()));
        Assert.Equal(5, Lying().Distinct().Count());
        AssertNothingFailed();
    }

    [Fact]
    public void The_boot_comes_last_and_is_burped_out_to_the_joy_of_all()
    {
        for (var place = 0; place < 4; place++)
        {
            Assert.DoesNotContain(CafeId.Boot, Lying());
            Running.Tap(Place(place));
            Running.Play(1);
        }
        Running.Tap("Boot");
        PlayUntil(() => Scenes.Find<Wishes>()!._guests.All(static guest => guest.Get<Animator>()!.IsIn("Happy")), seconds: 2);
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
            Running.Play(1);
            Assert.True(Scenes.Find<HintHand>()!.Alpha > 0);
            Assert.False(Blender.IsBusy);
        }

        Running.Tap(Place(0));
        Running.Tap("knob");
        Running.Play(1);
        Running.Tap("glass");
        Running.Play(0.5f);
        Assert.Equal((true, 0), (Blender.IsBusy, Scenes.Find<HintHand>()!.Alpha));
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
        PlayUntil(() => _served.Count == 1, seconds: 1);
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        AssertNothingFailed();
    }

    [Fact]
    public void A_guest_goes_on_wishing_for_a_fruit_that_is_in_the_jug_already()
    {
        var (wishes, pantry) = (Scenes.Find<Wishes>()!, Scenes.Find<Pantry>()!);
        PlayUntil(() => wishes.Wished != null);
        var (wished, guest) = (wishes.Wished, wishes.Guest);
        Running.Tap(At(pantry.Pick(pantry.Tastes.First(taste => taste != wished)).Transform.Position));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
        Running.Tap(At(pantry.Pick(wished).Transform.Position));
        Running.Play(1);
        Running.Drag("glass", At(wishes._guests.First(other => other != guest).Transform.Position + (0, 1.5f)));
        PlayUntil(() => _served.Count == 1, seconds: 1);
        Assert.Equal((wished, guest), (wishes.Wished, wishes.Guest));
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
        Running.Back();
        PlayUntil(() => Scenes.Find<GlassStand>() == null, seconds: 4.5f);
        Running.ReleaseAll();
        Running.Play(2);

        EnterRoom();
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
        Assert.Equal(5, Lying().Distinct().Count());
        Assert.All(Enumerable.Range(0, 5), place => Assert.NotNull(FoodAt(place)));
        if (!Glass.IsFull && !Blender._hasFood.IsPermitted())
            Running.Tap(At(Scenes.Find<Pantry>()!.Pick().Transform.Position));
        if (!Glass.IsFull)
            Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 5);
        AssertNothingFailed();
    }

    private static Food? FoodAt(int place) => Scenes.Find<Pantry>()!.SceneObject.GetAllBelow<Food>()
        .FirstOrDefault(food => Vector2.Distance(food.Transform.Position, Scenes.Find<Pantry>()!._places[place]) < 0.01f);

    private static Place Place(int place) => At(Scenes.Find<Pantry>()!._places[place]);

    /// <summary>What lies ready, from left to right.</summary>
    private static CafeId[] Lying() =>
    [
        .. Scenes.Find<Pantry>()!.SceneObject.GetAllBelow<Food>()
            .OrderBy(static food => food.Transform.Position.X).Select(static food => food._taste),
    ];

    private void MakeJuice()
    {
        Running.Tap(Place(0));
        Running.Tap("knob");
        PlayUntil(() => Glass.IsFull, seconds: 4);
    }

    private void EnterRoom()
    {
        Running.Play(1);
        Running.Tap("trolley-juice");
        PlayUntil(() => Scenes.Find<Glass>() != null);
        Running.Play(0.5f);
        Glass._crockery._dish._served.Add(guest => _served.Add(guest.Name));
    }
}
