using Playhouse.Games.Planes;
using Playhouse.Games.Planes.Old;
using RunwayManager = Playhouse.Games.Planes.Old.RunwayManager;

namespace Playhouse.Tests.Games.Planes;

/// <summary>Blocks and roads that are taken from pools, and what belongs to them.</summary>
public sealed class OlderLandTests : IDisposable
{
    private readonly SkyRig _sky = new();
    private readonly SceneObject _container;

    public OlderLandTests() => _container = _sky.Root.Add("Container");

    private string Placed => string.Join(", ",
        from block in _container.Transform.Children
        where block.SceneObject.Active
        orderby block.Position.X
        select FormattableString.Invariant($"{block.SceneObject.Name} {block.Position.X}"));

    public void Dispose() => _sky.Dispose();

    [Theory]
    [InlineData("0", "B -80, A 0, B 80")]
    [InlineData("0 45", "A 0, B 80, A 160")]
    [InlineData("0 -45", "A -160, B -80, A 0")]
    [InlineData("0 45 0", "B -80, A 0, B 80")]
    [InlineData("0 400", "B -80, A 0, B 80, A 320, B 400, A 480")]
    public void Blocks_lie_around_the_camera(string way, string placed)
    {
        var blocks = new BlockManager { mCamera = _sky.Camera, mContainer = _container, _templates = [Block("A"), Block("B")] };
        var land = _sky.Root.Add("Land", blocks);
        foreach (var x in way.Split(' ').Select(float.Parse))
            _sky.LookFrom(x, 0);
        Assert.Equal(placed, Placed);

        land.Destroy();
        _sky.Frame();
        Assert.Equal("", Placed);
    }

    [Fact]
    public void A_road_rises_ahead_of_a_low_plane_and_sinks_when_it_climbs()
    {
        var road = new RunwayManager { mContainer = _container, _templates = [new("Land", MakeRoad), null], mBlockRange = 4 };
        _sky.Root.Add("Road", road);
        FlyTo(800, -4);
        Assert.Equal((13, 13), (road.VisibleRange.Min, road.VisibleRange.Max));
        FlyTo(880, -4);
        Assert.Equal((13, 14), (road.VisibleRange.Min, road.VisibleRange.Max));
        Assert.Equal([1040, 1120], Risen());

        FlyTo(880, 0);
        Assert.Empty(Risen());
        FlyTo(880, -4);
        Assert.Empty(Risen());
        _sky.Play(3);
        Assert.Equal([1120], Risen());

        float[] Risen() =>
            [.. _container.GetAllBelow<RunwayBlock>().Where(block => block.Shown).Select(block => block.Transform.Position.X).Order()];
    }

    [Fact]
    public void A_ring_of_pieces_goes_ahead_of_the_camera()
    {
        var road = new RunWayManagerNew { _runWayAtIsland = Block("Road"), _camera = _sky.Camera.Transform };
        _sky.Root.Add("Road", road);
        _sky.Frame();
        Assert.Equal([1, 2, -2, -1, 0], Pieces());
        _sky.Camera.Transform.Position = (1.2f, 0, -10);
        _sky.Frame();
        Assert.Equal([1, 2, 2, -1, 0], Pieces());
        road.HideRunWay();
        Assert.Empty(Pieces());

        float[] Pieces() =>
            [.. road.Transform.Children.Where(piece => piece.SceneObject.Active).Select(piece => MathF.Round(piece.Position.X / 9.54f))];
    }

    [Fact]
    public void A_landing_place_on_the_water_is_there_until_the_plane_comes_to_land()
    {
        var (place, land) = (_container.Add("Landing place"), _container.Add("Land", new BoxCollider { IsTrigger = true }));
        land.Tag = ConstantsPlanes.locationTag;
        var water = new RunwayWater { waterRunway = place };
        _sky.Root.Add("Water", water);
        _sky.Frame();
        Assert.False(place.Active);
        water.OnTriggerExit(land.Get<Collider>()!);
        Assert.True(place.Active);
        water.OnTriggerEnter(land.Get<Collider>()!);
        Assert.False(place.Active);
    }

    [Theory]
    [InlineData(95, true)]
    [InlineData(104.9f, true)]
    [InlineData(105, false)]
    public void A_region_has_room_for_a_road(float x, bool isInside)
    {
        var region = new RegionForRunWay { _width = 10 };
        _sky.Root.Add("Region", at: (100, 0), region);
        Assert.Equal(isInside, region.IsOverEarht(x));
    }

    [Fact]
    public void A_block_finds_its_hangar()
    {
        var links = new HangarLinkContainer { _links = [Link("sea"), Link("farm"), Link("ice")] };
        links.Sort();
        Assert.Equal(("ice hangar", null), (links.Get("ice")?.HangarId, links.Get("moon")?.HangarId));

        static HangarLink Link(string block) => new() { _blockId = block, _hangarId = $"{block} hangar" };
    }

    private static Template Block(string name) => new(name, () => new SceneObject(name));

    private static SceneObject MakeRoad()
    {
        var surface = new SceneObject("Surface", new BoxCollider());
        var block = new RunwayBlock { _roadTransform = surface.Transform, _collider = surface.Get<Collider>() };
        return new SceneObject("Land", surface, block);
    }

    private void FlyTo(float x, float y)
    {
        _sky.Plane.Transform.Position = (x, y);
        _sky.Play(0.5f);
    }
}
