using Director;
using Playhouse.Games.Boats;
using Playhouse.Games.Garage;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The harbor crane, by fingers alone. Places are the island's.</summary>
public sealed class CraneTests : IDisposable
{
    private const float DeckTop = SeaScene.WaterLine + 1.27f;

    private static readonly Vector2 _pile = (0.4f, 1.5f);
    private static readonly Vector2 _deck = (6, 2);
    private static readonly Vector2 _hull = (5, 0.5f);
    private static readonly Vector2 _sea = (3, 3);

    private readonly IslandRig _rig = new("crane");

    private static Hook Hook => Scenes.Find<Hook>()!;

    private static ShipContainer Ship => Scenes.Find<ShipContainer>()!;

    private static CraneBlocks Pile => Hook.blocksContainer;

    /// <summary>The blocks that don't hang on the hook.</summary>
    private static CraneBlock[] Blocks => [.. Scenes.FindAll<CraneBlock>().Where(static block => block != Hook.catchedBlock)];

    public void Dispose() => _rig.Dispose();

    [Fact]
    public void Five_blocks_come_on_board_by_taps_lie_still_and_sail_away_and_another_ship_comes_empty()
    {
        for (var i = 0; i < 5; i++)
            Load();
        _rig.Play(1);
        Assert.Equal(5, Pile.CountOnShip());
        var (places, paint) = (PlacesOnShip(), Paint());
        _rig.Play(2);
        Assert.All(PlacesOnShip().Zip(places), static pair => Assert.Equal(0, Vector2.Distance(pair.First, pair.Second), 0.01f));

        Swipe();
        _rig.PlayUntil(() => Ship.Transform.LocalPosition.X > 8);
        Assert.All(PlacesOnShip().Zip(places), static pair => Assert.Equal(0, Vector2.Distance(pair.First, pair.Second), 0.02f));
        _rig.PlayUntil(static () => !Ship.isShipSail);
        Assert.Empty(Blocks);
        Assert.Equal(6, Ship.Transform.LocalPosition.X, 0.01f);
        Assert.NotEqual(paint, Paint());

        static Color Paint() => Ship.SceneObject.GetBelow<Figure>()!.Part("paint").Get<SpriteRenderer>()!.Color;

        static Vector2[] PlacesOnShip() =>
            [.. Blocks.Select(static block => (Vector2)(block.Transform.Position - Ship.Transform.Position))];
    }

    [Fact]
    public void The_hook_follows_a_finger_to_the_pile_and_lays_its_block_where_the_finger_lets_go()
    {
        _rig.Press(IslandRig.At(Hook));
        _rig.Move(At(_pile + (0, 2)));
        _rig.Play(0.5f);
        Assert.True(Hook.hasBlock);

        _rig.Move(At(_deck + (0, 2.5f)));
        _rig.Play(0.5f);
        Assert.Equal(_deck.X, Hook.Transform.LocalPosition.X, 0.1f);
        _rig.Release();
        _rig.Play(1.5f);
        Assert.False(Hook.hasBlock);
        Assert.Equal(DeckTop + BlockStack.Side / 2, Assert.Single(Blocks).Transform.Position.Y, 0.05f);
    }

    [Theory]
    [InlineData("fruit")]
    [InlineData("fish")]
    [InlineData("star")]
    [InlineData("gift")]
    public void The_block_that_is_touched_comes_by_a_tap_by_a_drag_and_by_a_dip(string kind)
    {
        var place = IslandRig.At(Pile.Find(kind));
        _rig.Tap(place);
        _rig.PlayUntil(static () => Hook.hasBlock && !Pile.isClicked);
        Assert.Equal((kind, $"box-{kind}"), (Hook.catchedBlock!._kind, Hook.catchedBlock.Get<SpriteRenderer>()!.Sprite!.Name));
        _rig.Tap(At(_deck));
        _rig.PlayUntil(static () => !Hook.hasBlock);
        _rig.Play(1);

        _rig.Press(place);
        _rig.Move(place + (0, 150));
        _rig.Play(0.05f);
        Assert.Equal(kind, Hook.catchedBlock!._kind);
        Assert.Equal(0, Vector2.Distance(IslandRig.At(Hook.catchedBlock), place + (0, 150)), 40f);
        _rig.Move(At(_deck));
        _rig.Release();
        _rig.PlayUntil(static () => Pile.CountOnShip() == 2);
        _rig.Play(0.5f);

        _rig.Press(IslandRig.At(Hook));
        _rig.Move(place + (0, 400));
        _rig.Play(1);
        _rig.Move(place + (0, 100));
        _rig.PlayUntil(static () => Hook.hasBlock);
        Assert.Equal(kind, Hook.catchedBlock!._kind);
    }

    [Fact]
    public void A_tap_on_another_kind_brings_it_in_place_of_the_one_that_hangs()
    {
        Fetch("fish");
        Fetch("gift");
        Assert.Equal("gift", Hook.catchedBlock!._kind);
        Assert.Empty(Blocks);
    }

    [Fact]
    public void Blocks_come_to_lie_in_the_column_that_the_child_touches_until_it_is_full()
    {
        int[] columns = [2, 2, 2, 2, 0, 0, 0, 0, 0];
        foreach (var column in columns)
            Load(ColumnAt(column));
        _rig.Play(1);
        var quay = _rig.Island.Transform.Position.X;
        for (var i = 0; i < 3; i++)
            Assert.Equal(3, Pile.CountOnShip(quay + ColumnAt(i).X));
        Assert.All(Blocks, static block => Assert.Equal(0, Calc.AngleBetween(0, block.Transform.Angle), 1f));

        Fetch("fish");
        _rig.Tap(At(_deck));
        _rig.Play(1);
        Assert.Equal((true, false), (Hook.hasBlock, Ship.isShipSail));
        _rig.Tap(At(_hull));
        _rig.Play(0.2f);
        Assert.True(Ship.isShipSail);

        static Vector2 ColumnAt(int i) => (5.1f + i * 1.14f, 2);
    }

    [Fact]
    public void The_ship_sails_with_the_block_that_it_has_wished_for()
    {
        var (kind, granted) = (Ship.Wish!, 0);
        Assert.True(Ship._speechBubble.SelectedPicture!.SceneObject.ActiveInTree);
        Ship._onWishGranted.Add(_ => granted++);
        Fetch(kind == "fish" ? "star" : "fish");
        _rig.Tap(At(_deck));
        _rig.Play(2);
        Assert.Equal(0, granted);
        Fetch(kind);
        _rig.Tap(At(_deck));
        _rig.Play(2);
        Assert.Equal(1, granted);
        Swipe();
        Assert.True(Ship.IsWishOnBoard);
        _rig.PlayUntil(static () => !Ship.isShipSail);
        Assert.NotEqual(kind, Ship.Wish);
    }

    [Theory]
    [InlineData(3.7f)]
    [InlineData(8.4f)]
    public void A_block_drawn_to_the_ships_end_lies_upright_in_its_nearest_column(float x)
    {
        _rig.Press(At(_pile));
        _rig.Move(At((x, 2.6f)));
        _rig.Release();
        _rig.Play(2);
        var block = Assert.Single(Blocks);
        Assert.Equal(DeckTop + BlockStack.Side / 2, block.Transform.Position.Y, 0.05f);
        Assert.Equal(0, Calc.AngleBetween(0, block.Transform.Angle), 1f);
    }

    [Fact]
    public void A_finger_draws_a_block_along_that_lies_on_the_ship()
    {
        Load();
        _rig.Play(1);
        var block = Assert.Single(Blocks);
        _rig.Press(IslandRig.At(block));
        _rig.Move(At(_sea + (0, 2)));
        _rig.Play(0.05f);
        Assert.Equal(0, Vector2.Distance(IslandRig.At(block), At(_sea + (0, 2)).Point), 40f);
        _rig.Play(1);
        Assert.Equal(block, Hook.catchedBlock);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_finger_that_is_at_the_ship_before_the_hook_gets_its_block_there(bool isCarrying)
    {
        if (isCarrying)
            Fetch();
        _rig.Press(isCarrying ? IslandRig.At(Hook) : At(_pile));
        _rig.Move(At(_deck));
        _rig.Release();
        _rig.PlayUntil(static () => Pile.CountOnShip() == 1);
    }

    [Fact]
    public void A_tap_lets_the_hanging_block_fall_into_the_sea_and_it_comes_again()
    {
        Fetch();
        _rig.Press(IslandRig.At(Hook));
        _rig.Move(At(_sea + (0, 3)));
        _rig.Play(0.5f);
        _rig.Release();
        _rig.Play(0.5f);
        Assert.True(Hook.hasBlock);

        var block = Hook.catchedBlock!;
        _rig.Tap(IslandRig.At(block));
        _rig.Play(2);
        Assert.False(Hook.hasBlock);
        Assert.False(block.SceneObject.ActiveInTree);
        Fetch();
        Assert.Equal(block, Hook.catchedBlock);
    }

    [Fact]
    public void A_finger_that_bounces_as_it_takes_the_block_carries_it_all_the_same()
    {
        Fetch();
        _rig.Play(0.5f);
        var place = IslandRig.At(Hook.catchedBlock!);
        _rig.Tap(place);
        _rig.Play(0.1f);
        _rig.Drag(place, At(_deck), seconds: 0.3f);
        _rig.PlayUntil(static () => Pile.CountOnShip() == 1);
    }

    [Fact]
    public void Toys_leave_the_ships_deck_to_the_blocks_and_its_hull_to_the_finger()
    {
        foreach (var x in (float[])[-1, 1.3f])
        {
            var toy = LooseThings.Named("toy-teddy")[0].Make(_rig.Island.objects.SceneObject);
            toy.Transform.Position = Ship.Transform.Position + (x, 3, -1);
            toy.Get<ObjectDrag>()!.Play();
        }
        _rig.Play(2);
        for (var i = 0; i < 3; i++)
            Load();
        _rig.Play(1);
        Assert.Equal(3, Pile.CountOnShip());
        Assert.All(_rig.Loose, static toy => Assert.True(toy.Transform.Position.Y < DeckTop));
        Swipe();
        Assert.True(Ship.isShipSail);
    }

    [Fact]
    public void A_block_that_is_dragged_onto_a_full_column_slides_into_the_next()
    {
        for (var i = 0; i < 3; i++)
            Load();
        Fetch();
        _rig.Drag(IslandRig.At(Hook.catchedBlock!), At(_deck), seconds: 1.4f);
        _rig.Play(1);
        Assert.Equal(4, Pile.CountOnShip());
    }

    [Fact]
    public void A_tap_fetches_the_block_that_lies_beside_the_pile()
    {
        Fetch();
        _rig.Press(IslandRig.At(Hook));
        _rig.Move(At(_pile + (1.25f, 5)));
        _rig.Play(0.5f);
        _rig.Release();
        _rig.Tap(IslandRig.At(Hook.catchedBlock!));
        _rig.Play(1.5f);

        var block = Assert.Single(Blocks);
        _rig.Tap(Camera.Main!.ToScreen(block.Transform.Position + (0.4f, 0, 0)));
        _rig.Play(2);
        Assert.Equal(block, Hook.catchedBlock);
    }

    [Fact]
    public void A_block_on_deck_is_fetched_by_a_tap_and_led_on_by_a_finger_that_stays()
    {
        Load();
        _rig.Play(1);
        var block = Assert.Single(Blocks);
        _rig.Tap(IslandRig.At(block));
        _rig.Play(2);
        Assert.Equal(block, Hook.catchedBlock);

        _rig.Tap(At(_deck));
        _rig.Play(2);
        _rig.Press(IslandRig.At(block));
        _rig.Play(1.2f);
        Assert.True(Hook.IsTouchBegan);
        _rig.Move(At(_pile + (0, 3)));
        _rig.Play(0.5f);
        Assert.Equal(0, Vector2.Distance(block.Transform.Position, _rig.Island.Transform.Position + (Vector3)(_pile + (0, 3))), 0.5f);
    }

    [Fact]
    public void A_finger_may_take_the_hook_on_its_way_to_a_block()
    {
        Load();
        _rig.Play(1);
        _rig.Tap(IslandRig.At(Blocks[0]));
        _rig.Press(IslandRig.At(Hook));
        _rig.Play(0.5f);
        _rig.Release();
        Assert.False(CraneBlock.Clicked);
        Load();
    }

    [Theory]
    [InlineData("hook", "pile")]
    [InlineData("trolley", "pile")]
    [InlineData("trolley", "deck")]
    public void Tapping_with_a_second_finger_while_one_leads_the_crane_blocks_nothing(string held, string tapped)
    {
        if (tapped == "deck")
            Fetch();
        _rig.Press(IslandRig.At(held == "hook" ? Hook : Hook._hookBase));
        _rig.Press(At(tapped == "deck" ? _deck : _pile), finger: 1);
        _rig.Release(finger: 1);
        _rig.Release();
        _rig.Play(2);
        Assert.Equal((false, false), (Ship.Clicked, Pile.isClicked));
    }

    [Theory]
    [InlineData(2, true)]
    [InlineData(0.1f, false)]
    public void What_falls_from_high_up_lands_with_a_thud(float height, bool isThud)
    {
        var block = Pile.CreateBlock(slot: 0);
        var source = new SoundSource();
        Hook.SceneObject.Add("Sounds", source, new SoundsPlayer());
        // A soft landing takes its sound from the list.
        block.Get<Sound>()!.clips = [];
        block.Transform.Position = (Ship.Transform.Position.X, DeckTop + BlockStack.Side / 2 + height);
        var isHeard = false;
        for (var i = 0; i < 20; i++)
        {
            _rig.Play(0.05f);
            isHeard |= source.IsPlaying;
        }
        Assert.Equal(isThud, isHeard);
    }

    [Theory]
    [InlineData(0.4f)]
    [InlineData(1)]
    [InlineData(1.6f)]
    [InlineData(2.4f)]
    [InlineData(4)]
    public void Closed_at_any_moment_it_plays_again(float seconds)
    {
        Load();
        _rig.Tap(At(_pile));
        _rig.Play(0.8f);
        Swipe();
        _rig.Press(IslandRig.At(Hook), finger: 1);
        _rig.Play(seconds);
        var island = _rig.Island;
        island.Close();
        _rig.Play(1);
        _rig.Release(finger: 1);
        island.Open();
        _rig.Play(1);

        Assert.Equal((false, false, false, false), (Hook.hasBlock, Hook.IsTouchBegan, Ship.Clicked, Ship.isShipSail));
        Load();
        _rig.Play(1);
        Assert.Equal(1, Pile.CountOnShip());
    }

    private Place At(Vector2 place) => _rig.At(place.X, place.Y);

    private void Fetch(string kind = "star")
    {
        _rig.Tap(IslandRig.At(Pile.Find(kind)));
        _rig.PlayUntil(() => Hook.catchedBlock?._kind == kind && !Pile.isClicked);
        _rig.Play(0.3f);
    }

    private void Load(Vector2? place = null)
    {
        Fetch();
        _rig.Tap(At(place ?? _deck));
        _rig.PlayUntil(static () => !Hook.hasBlock);
    }

    private void Swipe()
    {
        _rig.Press(At(_hull));
        _rig.Move(At(_hull + (2, 0)));
        _rig.Release();
    }
}
