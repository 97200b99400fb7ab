using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What follows what at sea, and how far.</summary>
public sealed class LinkTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly Transform _leader;

    public LinkTests() => _leader = _host.Root.Add("Leader", at: (0, 1)).Transform;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_layer_goes_its_share_of_the_way_and_a_near_one_meets_the_leader_where_it_was_placed()
    {
        var far = Add((200, 3), new LinkPositionParallax { target = _leader, yValue = 0 });
        var near = Add((200, 3), new LinkPositionParallaxFrontIslands { target = _leader, yValue = 0 });
        var steady = Add((200, 3), new LinkPositionParallax { target = _leader, x = false, yValue = 0.1f });
        _host.Frame();
        Assert.Equal((200, 100, 200), (far.Position.X, near.Position.X, steady.Position.X));

        _leader.Position = (10, 11);
        _host.Frame();
        Assert.Equal((205, 105, 200), (far.Position.X, near.Position.X, steady.Position.X));
        Assert.Equal((3, 4), (far.Position.Y, steady.Position.Y));

        _leader.Position = (200, 1);
        _host.Frame();
        Assert.Equal(200, near.Position.X);
    }

    [Fact]
    public void A_link_on_a_link_moves_in_the_same_frame_though_its_turn_came_before()
    {
        var first = Add((1, 1), new LinkPosition { target = _leader });
        var middle = Add((2, 1), new LinkPosition { target = first, HookOrder = -1 });
        _host.Frame();
        _leader.Position = (10, 1);
        _host.Frame();
        Assert.Equal((11, 12), (first.Position.X, middle.Position.X));
    }

    [Fact]
    public void An_island_follows_the_horizon_from_the_height_at_which_it_was_linked_and_rests_out_of_view()
    {
        var camera = _host.Root.Add("Camera", new Camera(), new LinkPositionCamera()).Transform;
        var link = new LinkPositionIsland { yValue = 1 };
        var island = _host.Root.Add("Island", at: (20, 2), new ObjectView(), link).Transform;
        link.target = _leader;
        link.SetOffsetY();
        _leader.Position = (0, 4);
        _host.Frame();
        Assert.Equal((20, 5), island.Position);

        camera.Position = (-20, 0);
        _host.Play(0.1f);
        _leader.Position = (10, 4);
        _host.Play(0.1f);
        Assert.Equal(20, island.Position.X);
        camera.Position = (0, 0);
        _host.Play(0.1f);
        Assert.Equal(25, island.Position.X);

        link.SetTargetIsland();
        Assert.Equal(island, LinkPositionCamera.Instance!._targetIsland);
        link.ResetTargetIsland();
        Assert.Null(LinkPositionCamera.Instance._targetIsland);
    }

    [Fact]
    public void The_sun_eases_after_the_camera_as_quickly_at_any_frame_rate()
    {
        var places = new List<float>();
        foreach (var rate in (float[])[30, 60, 144])
        {
            var sun = Add((5, 1), new LinkPositionSmooth { target = _leader, xValue = 0.9f });
            _host.Frame();
            _leader.Position = (10, 1);
            for (var i = 0; i < rate / 5; i++)
                _host.Host.Frame(1 / rate);
            places.Add(sun.Position.X);
            _leader.Position = (0, 1);
            sun.SceneObject.Destroy();
        }
        Assert.All(places, place => Assert.Equal(15 - 10 * MathF.Pow(0.9f, 12), place, 0.15f));
    }

    [Fact]
    public void What_is_far_from_the_camera_sleeps_and_what_was_off_stays_off()
    {
        _host.Root.Add("Camera", new Camera());
        var thing = _host.Root.Add("Thing", at: (34.9f, 0), new BoxCollider(),
            new ObjectView { disableChildren = true, disableCollider2D = true });
        var (shown, hidden) = (thing.Add("Shown"), thing.Add("Hidden"));
        hidden.Active = false;
        _host.Play(0.1f);
        Assert.True(shown.Active);

        thing.Transform.Position = (35, 0);
        _host.Play(0.1f);
        Assert.Equal((false, false), (shown.Active, thing.Get<BoxCollider>()!.Enabled));

        thing.Transform.Position = (-20, 0);
        _host.Play(0.1f);
        Assert.Equal((true, false, true), (shown.Active, hidden.Active, thing.Get<BoxCollider>()!.Enabled));
    }

    private Transform Add(Vector3 at, LinkPosition link) => _host.Root.Add("Link", at, link).Transform;
}
