using Director;
using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The boatyard on the way to a port, where a fox waits for his boat.</summary>
public sealed class BoatyardTests : GameTests
{
    /// <summary>Until a part is fixed and the next ones hang still.</summary>
    private const float Building = 2.2f;

    private static readonly string[] _hulls = ["hull-boat", "hull-racer", "hull-sub"];

    private static ConstuctorManager Yard => Scenes.Find<ConstuctorManager>(Search.All)!;

    private static string[] OnBoat =>
        [.. Yard.SceneObject.GetAllBelow<DragShipSide>().Select(part => part.SceneObject.Name).Order()];

    private static string[] Offered => [.. Yard.Offered.Select(part => part.SceneObject.Name).Order()];

    private static Vector2 Site => Camera.Main!.ToScreen(Yard.Transform.Position);

    [Fact]
    public void Taps_alone_build_the_boat_and_it_sails_past_the_childs_own_and_through_whatever_is_in_its_way()
    {
        Open(BoatScenes.Sea);
        ComeNear();
        var hadMultiTouch = Touches.MultiTouch;
        Running.Tap("button-visit");
        Running.Play(3);
        Assert.False(Touches.MultiTouch);
        Build("hull-racer", "mast-wing", "drive-big", "extra-siren", "extra-flag");
        Assert.Equal(["drive-big", "extra-flag", "extra-siren", "hull-racer", "mast-wing"], OnBoat);

        var boat = Yard.Hull!;
        CallFox();
        PlayUntil(() => Island.opened == null);
        Running.Play(1);
        Assert.Equal(hadMultiTouch, Touches.MultiTouch);
        Assert.Equal(boat, Yard.hero.GetAbove<Body>()!.SceneObject.GetAbove<FoxBoatMove>()!.Transform);
        var (start, own) = (boat.Position, BoatDrag.instance!.Transform.Position);
        Assert.InRange(start.X, own.X - 7, own.X - 4);
        Scenes.Active.Root.Add("Rock", at: (own.X + 9, own.Y), new BoxCollider { Size = (1, 8) }).Layer = Layers.Floats;
        Running.Play(1);
        Assert.Equal(start.X, boat.Position.X, 0.3f);
        PlayUntil(() => boat.Position.X > own.X + 6);
        Assert.Equal(own.X, BoatDrag.instance.Transform.Position.X, 0.3f);
        Assert.InRange(boat.Position.Y, SeaScene.WaterLine, SeaScene.WaterLine + 1.5f);
        PlayUntil(() => !boat.SceneObject.Active);

        Running.Tap("button-visit");
        Running.Play(3);
        Assert.Equal(_hulls, Offered);
        Assert.Equal(Yard.initHero.Position, Yard.hero.Transform.Position);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("hull-boat", "mast-sail", "drive-big", "extra-balloon")]
    [InlineData("hull-racer", "mast-cabin", "drive-small", "extra-flag")]
    [InlineData("hull-sub", "mast-wing", "drive-wheel", "extra-siren")]
    public void Quick_drags_alone_build_any_boat_and_bring_the_fox(params string[] parts)
    {
        GoAshore();
        foreach (var part in parts)
        {
            Running.Drag(part, Site + (0, 60));
            Running.Play(Building);
        }
        Assert.Equal(parts.Order(), OnBoat);
        Running.Drag("Fox", Site + (0, 150));
        PlayUntil(() => Yard.isOnBoat);
        AssertNothingFailed();
    }

    [Fact]
    public void What_is_torn_off_falls_and_its_kind_comes_back_and_a_hull_takes_everything_along()
    {
        GoAshore();
        Build("hull-sub", "mast-cabin", "drive-small", "extra-balloon");
        TearOff("extra-balloon");
        Assert.Equal(["drive-small", "hull-sub", "mast-cabin"], OnBoat);
        Assert.Equal(["extra-balloon", "extra-flag", "extra-siren"], Offered);

        TearOff("mast-cabin");
        Assert.Equal(["drive-small", "hull-sub"], OnBoat);
        Assert.Equal(["mast-cabin", "mast-sail", "mast-wing"], Offered);

        // There is a drive already.
        Build("mast-sail");
        Assert.Equal(["extra-balloon", "extra-flag", "extra-siren"], Offered);

        TearOff("hull-sub");
        Assert.Empty(OnBoat);
        Assert.Equal(_hulls, Offered);
        CallFox();
        Running.Play(1);
        Assert.False(Yard.jumping);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("mast-cabin", "drive-small", "extra-siren", "extra-flag", "extra-balloon")]
    [InlineData("mast-cabin", "drive-small", "extra-balloon", "extra-flag", "extra-siren")]
    public void Of_parts_that_stand_close_together_a_finger_takes_the_one_that_it_meets(params string[] parts)
    {
        GoAshore();
        Build(["hull-boat", .. parts]);
        foreach (var part in parts)
        {
            Running.Press(At(Scenes.Find(part)!.Get<Collider>()!.WorldBounds.Center));
            Running.Play(0.1f);
            Assert.Equal(part, Yard.Held?.SceneObject.Name);
            Running.Release();
            Running.Play(1);
        }
    }

    [Theory]
    [InlineData("held")]
    [InlineData("cancelled")]
    [InlineData("rolling")]
    [InlineData("falling")]
    [InlineData("jumping")]
    [InlineData("fox held")]
    [InlineData("landed")]
    [InlineData("sailing off")]
    public void Closed_at_any_moment_it_builds_again(string moment)
    {
        GoAshore();
        if (moment is not ("held" or "cancelled"))
            Build("hull-boat");
        switch (moment)
        {
            case "held":
                Running.Press("hull-sub");
                Running.Move(Site);
                break;
            case "cancelled":
                Running.Press("hull-sub");
                Running.Send(PointerInputKind.Cancel, Site);
                Running.Play(1);
                Assert.False(Yard.isAction);
                break;
            case "rolling":
                Running.Tap("mast-sail");
                Running.Play(0.8f);
                break;
            case "falling":
                Running.Drag("hull-boat", (1800, 900), seconds: 0.5f);
                Running.Play(0.3f);
                break;
            case "fox held":
                Running.Press("Fox");
                Running.Move(Site, seconds: 0.3f);
                break;
            default:
                CallFox();
                Running.Play(moment == "jumping" ? 0.9f : moment == "landed" ? 2 : 8);
                break;
        }
        Island.CloseIsland();
        Running.Play(0.5f);
        Running.ReleaseAll();
        Running.Play(1);
        Assert.Null(Island.opened);
        Assert.NotNull(Scenes.Find("Half a boat"));

        Running.Tap("button-visit");
        Running.Play(3);
        Assert.Null(Scenes.Find("Half a boat"));
        Assert.Equal(_hulls, Offered);
        Assert.Equal(Yard.initHero.Position, Yard.hero.Transform.Position);
        Build("hull-boat", "mast-sail");
        Assert.Equal(["hull-boat", "mast-sail"], OnBoat);
        AssertNothingFailed();
    }

    [Fact]
    public void A_tap_on_the_fox_counts_also_while_parts_move_but_not_for_a_bare_hull()
    {
        GoAshore();
        CallFoxAfter("hull-boat");
        Running.Play(2);
        Assert.False(Yard.jumping || Yard.isOnBoat);
        CallFoxAfter("mast-sail");
        PlayUntil(() => Yard.isOnBoat);

        void CallFoxAfter(string part)
        {
            Running.Tap(part);
            Running.Play(0.9f);
            Assert.True(Yard.departMoving);
            Running.Tap("Fox");
        }
    }

    [Fact]
    public void However_long_he_is_pressed_the_fox_comes_and_no_toy_before_him_keeps_the_finger()
    {
        GoAshore();
        Build("hull-boat", "mast-sail");
        var toy = LooseThings.Toys[0].Make(Island.opened!.objects.SceneObject).Get<ObjectDrag>()!;
        toy.Transform.Position = Yard.hero.Transform.Position with { Z = ObjectDrag.OnIslandZ } + (0, 1);
        PlayUntil(() => DropToBoat.Instance!.GetDropped() == toy);
        Running.Press("Fox");
        Running.Play(2);
        Running.Release();
        PlayUntil(() => Yard.isOnBoat);
        AssertNothingFailed();
    }

    [Fact]
    public void Carried_about_and_put_back_the_fox_waits_for_the_rest_of_his_boat()
    {
        GoAshore();
        Build("hull-boat");
        var home = Place.Of(Yard.hero)!.Value;
        Running.Press(home);
        Running.Move(home + (250, 200), seconds: 1);
        Running.Move(home, seconds: 1);
        Running.Release();
        Running.Play(1);
        Assert.False(Yard.jumping || Yard.isOnBoat);
    }

    [Fact]
    public void Only_the_boat_of_his_dreams_gets_the_great_feast()
    {
        GoAshore();
        var feasts = 0;
        var wish = Scenes.Find<FoxWish>()!;
        wish._onGranted.Add(() => feasts++);
        foreach (var isDream in (bool[])[false, true])
        {
            foreach (var _ in Enumerable.Range(0, 4))
                Build(Yard.Offered.First(part => wish.Has(part) == isDream).SceneObject.Name);
            CallFox();
            PlayUntil(() => Island.opened == null);
            Assert.Equal(isDream ? 1 : 0, feasts);
            Running.Play(1);
            Running.Tap("button-visit");
            Running.Play(3);
        }
    }

    [Fact]
    public void The_hand_shows_one_part_after_the_other_and_then_the_fox()
    {
        GoAshore();
        var provider = Scenes.Find<BoatyardHintProvider>()!;
        var shown = new List<string>();
        for (var next = provider.Next(); shown.Count < 5; next = provider.Next())
        {
            shown.Add(next!.SceneObject.Name.Split('-')[0]);
            Running.Tap(next.SceneObject.Name);
            Running.Play(Building);
            if (shown.Count < 5)
                PlayUntil(() => provider.Next() != null);
        }
        Assert.Equal(["hull", "mast", "drive", "extra", "Fox"], shown);
    }

    [Fact]
    public void Leaving_the_sea_while_the_fox_jumps_or_sails_leaves_nothing()
    {
        AssertLeavesNothing(BoatScenes.Sea, () => Jump(seconds: 0.8f), () => Jump(seconds: 8));

        void Jump(float seconds)
        {
            Visit();
            Build("hull-racer");
            CallFox();
            Running.Play(seconds);
        }
    }

    [Fact]
    public void Neither_the_open_yard_nor_the_sailing_fox_makes_steady_garbage()
    {
        GoAshore();
        Build("hull-racer", "mast-sail");
        AssertNoSteadyGarbage(seconds: 3);
        CallFox();
        PlayUntil(() => Yard._goToRight);
        AssertNoSteadyGarbage(seconds: 1);
    }

    private void GoAshore()
    {
        Open(BoatScenes.Sea);
        Visit();
    }

    private void Visit()
    {
        ComeNear();
        Running.Tap("button-visit");
        Running.Play(3);
    }

    private void ComeNear()
    {
        PlayUntil(() => BoatDrag.instance is { isTouchable: true });
        var island = Scenes.FindAll<Island>(Search.All).Single(static island => island.SceneObject.Name.Contains("boatyard"));
        BoatDrag.instance!.Transform.SetPositionXY(island.Transform.Position.X + 3, BoatDrag.instance.yPosition);
        PlayUntil(() => Scenes.Find("button-visit") != null);
        Running.Play(0.5f);
    }

    private void Build(params string[] parts)
    {
        foreach (var part in parts)
        {
            Running.Tap(part);
            Running.Play(Building);
        }
    }

    private void CallFox() => Running.Tap("Fox");

    private void TearOff(string part)
    {
        Running.Drag(part, (350, 980), seconds: 0.4f);
        Running.Play(3);
    }
}
