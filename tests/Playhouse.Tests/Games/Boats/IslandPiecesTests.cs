using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>The small parts of islands, each alone.</summary>
public sealed class IslandPiecesTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1 });

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(9, 9)]
    [InlineData(10, 9)]
    public void An_island_that_is_too_full_loses_one_thing(int things, int left)
    {
        var objects = _host.Root.Add("Things");
        for (var i = 0; i < things; i++)
            objects.Add("Thing", new Body { GravityFactor = 0 }, new SpriteRenderer(), new ObjectDrag());
        var island = _host.Root.Add("Island", new BoxCollider(), new Island { objects = objects.Transform }).Get<Island>()!;
        _host.Frame();
        island.CheckObjectsCount();
        _host.Play(1.9f);
        Assert.Equal(things, objects.Transform.Children.Count);
        _host.Play(0.5f);
        Assert.Equal(left, objects.Transform.Children.Count);
    }

    [Fact]
    public void The_rope_hangs_between_its_post_and_the_boat_and_is_gone_without_one()
    {
        var rope = _host.Root.Add("Rope", at: (2, 1), new LineRenderer(), new IslandRope()).Get<IslandRope>()!;
        var line = rope.Get<LineRenderer>()!;
        rope.target = _host.Root.Add("Boat", at: (6, 3)).Transform;
        _host.Frame();
        Assert.True(line.Enabled);
        Assert.Equal([(2, 1, 0), (4, 1.75f, 0), (6, 3, 0)], (Vector3[])[line.Points[0], line.Points[2], line.Points[4]]);
        rope.target = null;
        _host.Frame();
        Assert.False(line.Enabled);
    }
}
