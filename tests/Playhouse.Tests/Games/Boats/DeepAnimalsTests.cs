using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>Those who live below the water, each right under a boat on the open sea.</summary>
public sealed class DeepAnimalsTests : IDisposable
{
    private readonly SeaRig _sea = new();

    public DeepAnimalsTests() => Scenes.Active.Root.Add("Sea", new BoatSceneController
    {
        bouyContainer = Scenes.Active.Root.Add("Loose things").Transform,
        _homeBtn = Scenes.Active.Root.Add("Corner", new Canvas()).Add("Button", new Image { Color = Color.Clear }).Get<Image>()!,
    });

    private static BoatDrag Boat => BoatDrag.instance!;

    public void Dispose() => _sea.Dispose();

    [Fact]
    public void A_shoal_swims_along_below_the_boat_and_goes_home_when_it_has_come_far()
    {
        var shoal = Put(new Shoal("shoal-a", Side: -3.6f).AsTemplate(), ahead: 3).Get<Fishes>()!;
        var home = shoal.Transform.Position;
        shoal._floatDistance = 25;
        _sea.Push();
        _sea.PlayUntil(() => shoal.currentFishState == FishState.Following);
        // On a slow computer, too, it has greeted the boat once and for all.
        for (var i = 0; i < 10; i++)
            Host.Current.Frame(0.1f);
        Assert.False(shoal.Get<SoundSource>()!.IsPlaying);
        _sea.Play(0.2f);
        Assert.Equal(Boat.Transform.Position.X - 3.6f, shoal.Transform.Position.X, 0.5f);
        Assert.InRange(shoal.Transform.Position.Y, -8, -4);

        _sea.PlayUntil(() => shoal.currentFishState == FishState.Returning);
        _sea.PlayUntil(() => shoal.currentFishState == FishState.Waiting);
        Assert.Equal(home, shoal.Transform.Position);
    }

    [Theory]
    [InlineData(false, -5, 5)]
    [InlineData(true, 20, 80)]
    public void The_hedgehog_lifts_the_boat_and_lets_it_down_and_sail_on(bool isPushed, float least, float most)
    {
        var start = Boat.rigid.Position.X;
        if (isPushed)
            _sea.Push();
        LiftByHedgehog();
        _sea.PlayUntil(() => _sea.Height < 0.8f, seconds: 4);
        _sea.Play(2);
        Assert.False(Boat.joint.Enabled);
        Assert.InRange(Boat.rigid.Position.X - start, least, most);
    }

    [Fact]
    public void The_hedgehog_gives_the_boat_back_to_the_finger_that_holds_it()
    {
        _sea.Press(_sea.OnBoat);
        LiftByHedgehog();
        Assert.True(Boat.joint.Enabled);
    }

    [Fact]
    public void The_octopus_gives_its_diamond_once()
    {
        var octopus = Put(TreasureOctopus.AsTemplate(), ahead: 4);
        var diamond = octopus.GetBelow<OctopusDiamond>()!;
        _sea.Play(0.5f);
        _sea.Tap("octopus-diamond");
        _sea.PlayUntil(() => DropToBoat.Instance!.GetDropped()?.SceneObject == diamond.SceneObject);
        Assert.False(diamond.IsHeld);
        var place = diamond.Transform.Parent;
        diamond.SetParent(octopus.Transform);
        Assert.Equal(place, diamond.Transform.Parent);
    }

    [Fact]
    public void The_pearl_is_out_of_reach_until_its_shell_opens_and_the_shell_stays_open_without_it()
    {
        var shell = Put(PearlShell.AsTemplate(), ahead: 6);
        var pearl = shell.GetBelow<ObjectDrag>(Search.All)!;
        var moves = shell.GetBelow<Animator>()!;
        _sea.Play(0.5f);
        Assert.False(pearl.SceneObject.ActiveInTree);

        _sea.Tap("pearl-shell");
        _sea.Play(1);
        _sea.Tap("pearl");
        _sea.PlayUntil(() => DropToBoat.Instance!.GetDropped() == pearl);
        _sea.Play(8);
        Assert.True(moves.IsIn("Pearl_IdleOpened"));
    }

    [Fact]
    public void A_single_fish_shows_every_trick_and_comes_back_when_it_has_darted_away()
    {
        var fish = Put(FishTricks.All[0], ahead: 5).Get<FishRandomAnimation>()!;
        var place = fish.fish.LocalPosition;
        var seen = new HashSet<int>();
        _sea.Play(2);
        for (var i = 1; i < fish.maxRange; i++)
        {
            _sea.Tap("Fish");
            seen.Add(fish.RandomNumber);
            _sea.Play(fish.RandomNumber == fish.maxRange - 1 ? 9 : 2.5f);
            Assert.True(fish.fish.SceneObject.ActiveInTree);
            Assert.InRange(Vector3.Distance(fish.fish.LocalPosition, place), 0, 0.5f);
        }
        Assert.Equal([1, 2, 3, 4], seen.Order());
    }

    [Fact]
    public void Of_two_neighbors_one_hides_but_never_in_the_picture()
    {
        SceneObject[] seen = [Put(FishTricks.All[0], ahead: 3), Put(FishTricks.All[1], ahead: 4)];
        SceneObject[] unseen = [Put(FishTricks.All[0], ahead: 40), Put(FishTricks.All[1], ahead: 41)];
        _sea.Play(1);
        Assert.All(seen, fish => Assert.True(fish.Active));
        Assert.Single(unseen, fish => fish.Active);
    }

    private void LiftByHedgehog()
    {
        var hedgehog = Put(BathingHedgehog.AsTemplate(), ahead: 0).GetBelow<CollisionHedgehog>()!;
        _sea.PlayUntil(() => _sea.Height > 2, seconds: 3);
        _sea.PlayUntil(() => !hedgehog.addForce, seconds: 4);
    }

    private static SceneObject Put(Template animal, float ahead)
    {
        var place = Scenes.Active.Root.Add("Place", at: (Boat.rigid.Position.X + ahead, 0));
        return place.Add(animal.MakeAsleep());
    }
}
