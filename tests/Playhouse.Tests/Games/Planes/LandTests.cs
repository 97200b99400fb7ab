/*
 * Checks which blocks of land are shown as the camera moves, and where the hangar is put for a
 * plane that has landed. AddLand gives a BlockManagerNew one template of empty objects whose names
 * tell the blocks apart. The tests move the camera or the plane by hand, let time pass where the
 * land has to follow, and read names and positions. HangarManager gets its hangar from that land,
 * so AddLand comes first.
 */
using Playhouse.Games.Planes;
using Playhouse.Shell;

namespace Playhouse.Tests.Games.Planes;

/// <summary>How the land follows the camera, and the hangar the plane.</summary>
public sealed class LandTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly SceneObject _camera = new("Camera");
    private readonly SceneObject _blocks = new("Blocks");

    public LandTests()
    {
        _host.Root.Add(_camera);
        _host.Root.Add(_blocks);
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Blocks lie 160 apart, islands at even multiples and sub-islands at odd ones. At 165 the
    /// nearest is the sub-island at 160, and the next on that side is the island at 320. After a
    /// jump to 5000 they are 4960 and 5120, with nothing left on the way.
    /// </summary>
    [Theory]
    [InlineData("0", "Island 0, Sub-island -160")]
    [InlineData("0 5", "Island 0, Sub-island 160")]
    [InlineData("0 5 80", "Island 0, Sub-island 160")]
    [InlineData("0 5 80 165", "Island 320, Sub-island 160")]
    [InlineData("0 5 80 165 60", "Island 0, Sub-island 160")]
    [InlineData("0 -80 -160", "Island -320, Sub-island -160")]
    [InlineData("0 5000", "Island 5120, Sub-island 4960")]
    public void The_block_below_the_camera_and_the_next_one_are_there(string way, string shown)
    {
        AddLand();
        foreach (var x in way.Split(' ').Select(float.Parse))
        {
            // Each place is held for a second, so the blocks change step by step and the way there
            // counts, not only the last place.
            _camera.Transform.Position = (x, 0);
            _host.Play(1);
        }
        // Only active blocks count, and they are sorted because their order below the container
        // does not matter. A block shown twice would appear twice in the text.
        var blocks =
            from block in _blocks.Transform.Children
            where block.SceneObject.Active
            select FormattableString.Invariant($"{block.SceneObject.Name.Replace("(copy)", "")} {block.Position.X}");
        Assert.Equal(shown, string.Join(", ", blocks.Order()));
    }

    [Fact]
    public void A_world_without_blocks_is_told_and_flown_over()
    {
        _host.Root.Add("Land", new BlockManagerNew { _camera = _camera, _blockContainer = _blocks });
        _host.Play(1);
        // One message after a whole second, not one for each frame.
        Assert.Single(_host.Errors);
        Assert.Null(new HangarManager().CreateHangar(0, 0, 0));
    }

    /// <summary>
    /// The hangar stands 40 units ahead on the side the plane faces: 500 + 40 is 540, and 500 - 40
    /// is 460.
    /// </summary>
    [Theory]
    [InlineData(1, 540)]
    [InlineData(-1, 460)]
    public void The_hangar_waits_ahead_of_a_landed_plane_until_the_next_take_off(int side, float x)
    {
        AddLand();
        var hangars = _host.Root.Add(new HangarManager());
        var plane = new PlaneBehaviour();
        _host.Root.Add("Plane", at: (500, 0), plane);
        // Has to come before CreateHangar, which takes the side from the plane.
        plane.SetOrientation(side);
        var hangar = hangars.CreateHangar(plane, ConstantsPlanes.roadNewPositionY, 0)!;
        Assert.Equal((x, -6.2f, true), (hangar.Transform.Position.X, hangar.Transform.Position.Y, hangar.Active));
        hangars.DisableHangar();
        Assert.False(hangar.Active);
    }

    private void AddLand()
    {
        _host.Root.Add("Land", new BlockManagerNew
        {
            _camera = _camera,
            _blockContainer = _blocks,
            _templates = [new(Template("Island"), Template("Sub-island"), Template("Hangar"), IslandType.PlaneStandart)],
        });

        static Template Template(string name) => new(name, () => new SceneObject(name));
    }
}
