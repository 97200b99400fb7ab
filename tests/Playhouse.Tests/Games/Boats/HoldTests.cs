using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What floats in the sea, and what a boat carries.</summary>
public sealed class HoldTests
{
    public static TheoryData<string> Boats => SeaRig.Boats;

    private static DropToBoat Hold => DropToBoat.Instance!;

    [Theory]
    [MemberData(nameof(Boats))]
    public void A_tapped_thing_comes_on_board_at_top_speed_and_another_tap_throws_it_over_the_stern(string boat)
    {
        using var sea = new SeaRig(boat);
        sea.Push();
        sea.Play(4);
        sea.Release();
        var toy = Float("toy-teddy", sea.Body.Position.X - 4);
        Assert.True(sea.Body.Velocity.X > 4, $"{sea.Body.Velocity.X}");
        Tap(sea, toy);
        sea.PlayUntil(() => toy is { isDroppedToBoat: true, isActive: true }, seconds: 1.4f);
        Assert.Equal(Hold.objectsContainer.Transform, toy.Transform.Parent);

        Tap(sea, toy);
        Assert.Null(Hold.GetDropped());
        sea.Play(2);
        Assert.True(toy.Transform.Position.X < sea.Body.Position.X - 2.4f);
        Assert.Equal(BodyKind.Dynamic, toy.rigid!.Kind);
        Assert.Equal(1, toy.Transform.WorldScale.X, 2);
    }

    [Theory]
    [InlineData(-1.2f)]
    [InlineData(0.1f)]
    [InlineData(1.6f)]
    public void What_floats_behind_a_resting_boat_bobs_out_to_where_it_is_seen(float x)
    {
        using var sea = new SeaRig();
        var toy = Float("toy-beach-ball", sea.Body.Position.X + x);
        sea.Play(6);
        Assert.InRange(MathF.Abs(toy.Transform.Position.X - sea.Body.Position.X), 2.5f, 5);
    }

    [Fact]
    public void Things_tapped_in_quick_succession_all_come_on_board_and_come_out_again_one_by_one()
    {
        using var sea = new SeaRig();
        ObjectDrag[] things = [.. Enumerable.Range(0, 5).Select(i => Float("toy-drum", 94 + 3 * i))];
        foreach (var thing in things)
            Tap(sea, thing);
        Assert.All(things, thing => Assert.True(thing.isDroppedToBoat));
        sea.PlayUntil(() => things.Count(thing => thing.SceneObject.Active) == 1, seconds: 8);
        sea.Play(0.6f);
        var taken = new HashSet<ObjectDrag>();
        for (var i = 0; i < things.Length; i++)
        {
            Assert.True(taken.Add(Hold.GetDropped()!));
            Tap(sea, Hold.GetDropped()!);
            sea.Play(1.2f);
        }
        Assert.Null(Hold.GetDropped());
        Assert.All(things, thing => Assert.True(thing is { isDroppedToBoat: false, isActive: true, SceneObject.ActiveInTree: true }));
    }

    [Theory]
    [MemberData(nameof(Boats))]
    public void Twenty_things_press_a_boat_down_until_some_fall_out_and_it_sails_all_the_while(string boat)
    {
        using var sea = new SeaRig(boat);
        sea.Play(2);
        var (mass, height) = (sea.Body.Mass, sea.Height);
        for (var i = 0; i < 22; i++)
        {
            Hold.DropIn(Float("toy-top", 100), withChase: false, dropDuration: 0.5f, jumpPower: 2);
            sea.PlayUntil(() => Hold.GetEntered() == null);
            sea.Play(0.6f);
        }
        Assert.True(Hold.isOverencumbered);
        sea.Play(2);
        Assert.InRange(height - sea.Height, 0.15f, 1.1f);
        sea.Push();
        sea.Play(2.5f);
        Assert.True(sea.Body.Velocity.X > 3, $"{sea.Body.Velocity.X}");
        sea.PlayUntil(() => !Hold.isOverencumbered, seconds: 20);
        sea.Release();
        sea.Play(6);
        Assert.Equal(mass, sea.Body.Mass);
        Assert.InRange(height - sea.Height, -0.2f, 0.1f);
    }

    [Fact]
    public void A_thing_taken_out_and_let_go_over_the_boat_is_in_it_once()
    {
        using var sea = new SeaRig();
        var toy = Float("toy-train", 104);
        Tap(sea, toy);
        sea.PlayUntil(() => toy is { isDroppedToBoat: true, isActive: true });
        foreach (var (x, isIn) in (ReadOnlySpan<(float, bool)>)[(0.2f, true), (1, true), (-6, false)])
        {
            sea.Press(On(toy));
            sea.Move(On(toy) + (100 * x, 60), seconds: 0.5f);
            sea.Play(0.6f);
            sea.Release();
            sea.Play(1.5f);
            Assert.Equal(isIn, toy.isDroppedToBoat);
            Assert.Equal(isIn ? toy : null, Hold.GetDropped());
        }
    }

    [Fact]
    public void A_second_finger_neither_takes_nor_throws_what_the_first_one_holds()
    {
        using var sea = new SeaRig();
        var toy = Float("toy-train", 104);
        toy.OnTouchBegan(On(toy), 0);
        toy.OnTouchBegan(On(toy), 1);
        toy.OnTouchEnded(On(toy), 1);
        toy.OnClick();
        Assert.True(toy is { IsTouching: true, isDroppedToBoat: false });
        toy.OnTouchEnded(On(toy), 0);
        Assert.False(toy.IsTouching);
        Assert.False(toy.joint!.Enabled);
    }

    [Fact]
    public void What_a_finger_holds_at_the_boat_is_not_lost_when_another_thing_comes_on_board()
    {
        using var sea = new SeaRig();
        var (held, tapped, last) = (Float("toy-train", 104), Float("toy-top", 107), Float("toy-drum", 110));
        held.OnTouchBegan(On(held), 0);
        for (var i = 0; i < 40; i++)
        {
            held.OnTouchMoved(Camera.Main!.ToScreen(Hold.objectsContainer.Transform.Position + (0, 0.6f, 0)), 0);
            sea.Play(0.02f);
        }
        Assert.Equal(held, Hold.GetEntered());
        tapped.OnClick();
        sea.PlayUntil(() => tapped is { isDroppedToBoat: true, isActive: true });
        held.OnTouchEnded(On(held), 0);
        sea.PlayUntil(() => held is { isDroppedToBoat: true, isActive: true });

        held.OnTouchBegan(On(held), 0);
        last.OnClick();
        sea.Play(2);
        Assert.True(held is { IsTouching: true, isActive: true });
        held.OnTouchEnded(On(held), 0);
        sea.PlayUntil(() => Hold.GetDropped() == last);
        Assert.True(held.isDroppedToBoat);
    }

    [Fact]
    public void What_is_held_while_an_island_comes_and_goes_stays_in_the_hand_at_its_size()
    {
        using var sea = new SeaRig();
        var land = Scenes.Active.Root.Add(PlayIsland.Make("island-seaport", []), at: (100, 0));
        var (island, toy) = (land.Get<Island>()!, Float("toy-train", 104));
        toy.parent = Scenes.Active.Root.Transform;
        sea.Press(On(toy));
        sea.Play(0.3f);
        island.Open();
        sea.Play(0.5f);
        Assert.Equal(1, toy.Transform.WorldScale.X, 2);
        sea.Release();
        sea.Press(On(toy));
        sea.Play(0.3f);
        Assert.Equal(island.objects, toy.Transform.Parent);

        island.Close();
        sea.Play(0.5f);
        Assert.True(toy is { IsTouching: true, isActive: true });
        Assert.Equal(toy.parent, toy.Transform.Parent);
        Assert.Equal(1, toy.Transform.WorldScale.X, 2);
        sea.Release();
        Assert.False(toy.joint!.Enabled);
    }

    [Fact]
    public void What_flies_to_a_boat_that_is_switched_off_falls_into_the_sea()
    {
        using var sea = new SeaRig();
        var toy = Float("toy-train", 108);
        Tap(sea, toy);
        sea.Play(0.1f);
        Hold.SceneObject.Active = false;
        Assert.True(toy is { isDroppedToBoat: false, isActive: true, rigid.Kind: BodyKind.Dynamic });
    }

    [Fact]
    public void A_waterspout_takes_what_floats_by_and_gives_the_last_thing_back_to_a_tap()
    {
        using var sea = new SeaRig();
        var whirl = AddWhirl();
        var spout = whirl.GetBelow<ObjectDragPhysicsDisabler>()!;
        // One of its guests vanishes on the way.
        sea.Play(0.3f);
        whirl.GetAllBelow<ObjectDrag>().First(thing => thing.isUnderTornado).SceneObject.Destroy();
        sea.PlayUntil(() => spout.Parked.Count == 2);
        sea.Play(1);

        var last = spout.Parked.Peek();
        sea.Tap(Camera.Main!.ToScreen(spout.Transform.Position + new Vector3(0, 4)));
        sea.PlayUntil(() => last is { isDroppedToBoat: true, isActive: true, isUnderTornado: false });
        Assert.Single(spout.Parked);

        // What a finger takes out comes to it, whatever else is drawn in meanwhile.
        var next = spout.Parked.Peek();
        Float("toy-drum", spout.Transform.Position.X);
        sea.Press(Camera.Main!.ToScreen(spout.Transform.Position + new Vector3(0, 4)));
        sea.Move((1700, 900), seconds: 0.5f);
        sea.Play(0.4f);
        Assert.InRange(Vector2.Distance(On(next), (1700, 900)), 0, 100);

        // The boat may have left the waterspout behind by then.
        spout.SceneObject.Active = false;
        sea.Move((1300, 900), seconds: 0.5f);
        sea.Play(0.4f);
        Assert.InRange(Vector2.Distance(On(next), (1300, 900)), 0, 100);
        sea.Release();
        Assert.True(next is { IsTouching: false, isActive: true, isUnderTornado: false, joint.Enabled: false });
    }

    [Fact]
    public void A_rubber_toy_squeaks_at_a_boat_now_and_then_and_hides_while_an_island_is_open()
    {
        using var sea = new SeaRig();
        var island = Scenes.Active.Root.Add(PlayIsland.Make("island-seaport", []), at: (130, 0)).Get<Island>()!;
        var toy = RubberToys.MakeDuck();
        toy.Transform.SetPositionXY(106, SeaScene.WaterLine);
        Scenes.Active.Root.Add(toy);
        var squeaks = 0;
        toy.Get<RubberToy>()!._onSqueak.Add(() => squeaks++);
        sea.Push();
        sea.Play(4);
        sea.Release();
        Assert.InRange(squeaks, 1, 4);
        island.Open();
        sea.Play(0.5f);
        Assert.False(toy.Active);
        island.Close();
        sea.Play(0.5f);
        Assert.True(toy.Active);
    }

    [Fact]
    public void Below_a_waterspout_things_sink_and_are_as_light_as_before_once_they_are_taken_away()
    {
        using var sea = new SeaRig();
        AddWhirl();
        ObjectDrag[] toys = [Float("toy-top", 105.3f, height: -3), Float("toy-top", 105.7f, height: -3)];
        sea.Play(2);
        Assert.All(toys, toy => Assert.InRange(toy.Transform.Position.Y, -5.2f, -3.2f));
        Assert.All(toys, toy => Assert.True(toy.rigid!.Mass > 5));
        Tap(sea, toys[1]);
        sea.PlayUntil(() => toys[1] is { isDroppedToBoat: true, isActive: true });
        Assert.Equal([true, false], toys.Select(toy => toy.rigid!.Mass > 1));
    }

    [Fact]
    public void What_falls_from_a_cloud_floats_in_the_end_as_if_it_had_always_been_there()
    {
        using var sea = new SeaRig();
        var falling = FallingThing.All[0].MakeAsleep();
        falling.Transform.Position += new Vector3(112, 0);
        Scenes.Active.Root.Add(falling);
        var toy = falling.GetBelow<ObjectDrag>(Search.All)!;
        falling.Get<ObjectView>()!.CallWhenIn.Raise();
        sea.Play(6);
        Assert.InRange(toy.Transform.Position.Y, -2, -1);
        Assert.Equal((1, LooseThings.Depth), (toy.Transform.WorldScale.X, toy.Transform.Position.Z));
        Tap(sea, toy);
        sea.PlayUntil(() => toy.isDroppedToBoat);
    }

    private static ObjectDrag Float(string drawing, float x, float height = SeaScene.WaterLine)
    {
        var thing = new LooseThing(drawing).Make();
        thing.Transform.SetPositionXY(x, height);
        Scenes.Active.Root.Add(thing);
        return thing.Get<ObjectDrag>()!;
    }

    private static SceneObject AddWhirl()
    {
        var whirl = Waterspout.Make();
        whirl.Transform.Position += new Vector3(105.5f, 0);
        Scenes.Active.Root.Add(whirl);
        return whirl;
    }

    private static Vector2 On(ObjectDrag thing) => Camera.Main!.ToScreen(thing.Transform.Position);

    private static void Tap(SeaRig sea, ObjectDrag thing) => sea.Tap(On(thing));
}
