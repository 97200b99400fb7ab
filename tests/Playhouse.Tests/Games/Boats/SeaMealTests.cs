using Playhouse.Gameplay;
using Playhouse.Games.Boats;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The raccoon on board is offered all kinds of things.</summary>
public sealed class SeaMealTests : GameTests
{
    private bool _isAtSea;

    private static HeroEat Mouth => HeroEat.instance!;

    private static Vector2 Face => OnScreen(Mouth.eatCollider);

    [Theory]
    [InlineData("food-donut", 0, false, "eaten")]
    [InlineData("toy-teddy", 0, true, "on board")]
    [InlineData("food-donut", -130, false, "on board")]
    [InlineData("toy-teddy", 500, false, "in the sea")]
    public void What_is_let_go_at_his_mouth_is_eaten_if_it_is_food(string drawing, float above, bool isRefused, string end)
    {
        var thing = FloatBesideBoat(drawing);
        var sounds = LogSounds();
        Running.Press(OnScreen(thing));
        Running.Move(Face + (0, above), seconds: 0.6f);
        Running.Play(0.8f);
        Assert.Equal(end == "eaten", Mouth.entered == thing);
        Assert.Equal(isRefused, Hero.instance!.heroAnimation.IsIn("No"));
        Running.Release();
        Running.Play(0.5f);
        Assert.Equal(end == "eaten", Hero.instance.heroAnimation.IsIn("Eats"));
        Running.Play(3);
        Assert.Equal(end == "eaten", sounds.Heard.Contains("munch"));
        Assert.Equal(end, thing.Alive() == null ? "eaten" : thing.isDroppedToBoat ? "on board" : "in the sea");
        Assert.False(Mouth.isEating);
    }

    [Theory]
    [InlineData(2)]
    [InlineData(5)]
    [InlineData(-5)]
    public void He_bites_though_the_boat_has_slid_away_from_the_finger(float speed)
    {
        var food = FloatBesideBoat("food-pretzel");
        Running.Press(OnScreen(food));
        Running.Move(Face, seconds: 0.6f);
        PlayUntil(() => Mouth.entered == food);
        Running.Play(0.5f);
        BoatDrag.instance!.rigid.Velocity = (speed, 0);
        Running.Play(2);
        Assert.True(MathF.Abs(BoatDrag.instance.rigid.Velocity.X) < 0.2f);
        Running.Release();
        Running.Play(1);
        Assert.Null(food.Alive());
    }

    [Fact]
    public void What_a_quick_finger_throws_at_him_is_eaten_or_on_board()
    {
        var food = FloatBesideBoat("food-donut");
        Running.Press(OnScreen(food));
        Running.Move(Face, seconds: 0.15f);
        Running.Release();
        Running.Play(2);
        Assert.True(food.Alive() is null or { isDroppedToBoat: true });
    }

    [Fact]
    public void His_mouth_closes_when_the_food_is_taken_away_or_vanishes()
    {
        for (var vanishes = 0; vanishes < 2; vanishes++)
        {
            var food = FloatBesideBoat("food-cheese");
            Running.Press(OnScreen(food));
            Running.Move(Face, seconds: 0.6f);
            PlayUntil(() => Mouth.isEating);
            if (vanishes == 1)
                food.SceneObject.Destroy();
            else
                Running.Move(Face + (-500, 0), seconds: 0.4f);
            Running.Play(1.5f);
            Assert.False(Mouth.isEating);
            Running.Release();
        }
    }

    [Fact]
    public void The_hand_shows_once_that_he_eats()
    {
        var food = FloatBesideBoat("food-cheese");
        Running.Tap((300, 900));
        PlayUntil(() => IsShown(food), seconds: 8);
        Running.Tap((300, 900));
        AssertIsShownNoMore(food);
    }

    [Fact]
    public void Whoever_has_fed_him_needs_no_hand()
    {
        Running.Press(OnScreen(FloatBesideBoat("food-donut")));
        Running.Move(Face, seconds: 0.6f);
        Running.Play(0.8f);
        Running.Release();
        Running.Play(2);
        AssertIsShownNoMore(FloatBesideBoat("food-cheese"));
    }

    [Fact]
    public void Whoever_carries_things_about_needs_no_hand()
    {
        var toy = FloatBesideBoat("toy-teddy");
        for (var round = 0; round < 5; round++)
        {
            var place = OnScreen(toy);
            Running.Press(place);
            Running.Move(place + (250, 250), seconds: 0.4f);
            Running.Move(place, seconds: 0.4f);
            Running.Release();
            Running.Play(0.8f);
        }
        Assert.Equal(0, Scenes.Find<HintHand>()!.Alpha);
    }

    [Theory]
    [InlineData("food-donut", 0.2f)]
    [InlineData("food-donut", 0.6f)]
    [InlineData("toy-teddy", 0.3f)]
    public void He_comes_home_with_an_empty_mouth(string drawing, float after)
    {
        var thing = FloatBesideBoat(drawing);
        Running.Press(OnScreen(thing));
        Running.Move(Face, seconds: 0.6f);
        Running.Play(0.8f);
        Running.Release();
        Running.Play(after);
        GlobalSceneManager.Instance.LoadSceneWithSceneTransition(BoatScenes.Boathouse);
        PlayUntil(() => Running.IsIn(BoatScenes.Boathouse));
        Running.Play(2);
        Assert.Empty(Scenes.FindAll<ObjectDrag>(Search.All));
        Assert.Empty(Mouth.mouthPosition.Children);
        AssertNothingFailed();
    }

    private static bool IsShown(ObjectDrag food) =>
        Scenes.Find<HintHand>() is { Alpha: > 0.9f } hand && Vector2.Distance(hand.Position, OnScreen(food)) < 60;

    private void AssertIsShownNoMore(ObjectDrag food) => Watch(8, () => Assert.False(IsShown(food)));

    private static Vector2 OnScreen(Component thing) => Camera.Main!.ToScreen(thing.Transform.Position);

    private ObjectDrag FloatBesideBoat(string drawing)
    {
        if (!_isAtSea)
        {
            _isAtSea = true;
            Open(BoatScenes.Sea);
            PlayUntil(() => BoatDrag.instance is { isTouchable: true });
            // The hand doesn't have to show any more how to sail.
            Running.Play(1);
            Running.Press((1500, 300));
            Running.Play(0.5f);
            Running.Release();
            Running.Play(3);
        }
        var thing = LooseThings.Named(drawing)[0].MakeAsleep();
        thing.Transform.SetPositionXY(BoatDrag.instance!.Transform.Position.X + 4, SeaScene.WaterLine);
        Scenes.Active.Root.Add(thing);
        Running.Play(0.5f);
        return thing.Get<ObjectDrag>()!;
    }
}
