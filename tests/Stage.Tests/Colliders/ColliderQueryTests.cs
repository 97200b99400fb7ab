/*
 * Asks the static collider queries about scenes of a few shapes. No test plays a frame or a step,
 * so the answers must follow from the scene as it stands at the call. Results go into buffers the
 * caller owns, and the returned count says how many entries are valid.
 */
namespace Stage.Tests;

public sealed class ColliderQueryTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly ColliderHit[] _hits = new ColliderHit[8];

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("box", 0, 2)]
    [InlineData("circle", 0, 2)]
    [InlineData("ring", 0, 1)]
    [InlineData("box", 0.25f, 1.75f)]
    [InlineData("circle", 0.25f, 1.75f)]
    [InlineData("ground", 0.5f, 2.5f)]
    public void A_ray_or_a_moving_circle_stops_where_it_meets_an_edge(string shape, float radius, float distance)
    {
        var met = Add(shape, (3, 0));
        if (shape == "ground")
            met.Transform.Angle = 90;
        // The direction is 5 long, yet distances come back in world units: the box at 3 begins at
        // 2, so a circle of radius 0.25 stops at 1.75 and touches at 2.
        Assert.True(ColliderQuery.CircleCast((0, 0), radius, (5, 0), out var hit));
        Assert.Same(met, hit.Collider);
        Assert.Equal(distance, hit.Distance, 4);
        Assert.Equal(distance + radius, hit.Point.X, 4);
        Assert.Equal(-1, hit.Normal.X, 4);
        Assert.False(ColliderQuery.CircleCast((0, 0), radius, (5, 0), out _, length: distance - 0.01f));
        Assert.False(ColliderQuery.CircleCast((0, 0), radius, (-5, 0), out _));
    }

    [Fact]
    public void Hits_come_nearest_first_and_start_at_0_inside()
    {
        Add("circle", (6, 0));
        Add("circle", (0.5f, 0));
        Add("circle", (3, 0));
        Add("circle", (3, 5));
        Assert.Equal([0f, 2f, 5f], Distances(ColliderQuery.Raycast((0, 0), (1, 0), _hits)));
        // A buffer that is too small must keep the nearest hits, not the first ones found; the
        // circles were added out of order for this.
        Assert.Equal([0f, 2f], Distances(ColliderQuery.Raycast((0, 0), (1, 0), _hits.AsSpan(0, 2))));
        // Without a direction, just the circle around the origin is hit.
        Assert.Equal([0f], Distances(ColliderQuery.Raycast((0, 0), (0, 0), _hits)));
    }

    [Fact]
    public void Moves_and_switches_count_at_once()
    {
        var parent = _host.Root.Add("Parent");
        var box = parent.Add("Box").Add(new BoxCollider());
        Assert.Same(box, ColliderQuery.Topmost((0, 0)));

        parent.Transform.Position = (5, 0, 0);
        Assert.Null(ColliderQuery.Topmost((0, 0)));
        Assert.Same(box, ColliderQuery.Topmost((5, 0)));

        // The box now reaches from -5 to 15 and covers the origin again, though its object stays
        // at 5.
        box.Size = (20, 1);
        Assert.Same(box, ColliderQuery.Topmost((0, 0)));

        box.Enabled = false;
        Assert.Null(ColliderQuery.Topmost((0, 0)));
        box.Enabled = true;
        Assert.Same(box, ColliderQuery.Topmost((0, 0)));
        parent.Active = false;
        Assert.Null(ColliderQuery.Topmost((0, 0)));
    }

    [Fact]
    public void Layers_choose_and_a_full_buffer_drops_the_rest()
    {
        for (var layer = 0; layer < 4; layer++)
            Add("box", (0, 0)).SceneObject.Layer = layer;
        var found = new Collider[3];
        Assert.Equal(3, ColliderQuery.OverlapPoint((0, 0), found));
        // Bits 2 and 3 of the mask pick the boxes on layers 2 and 3.
        Assert.Equal(2, ColliderQuery.OverlapPoint((0, 0), found, layers: 0b1100));
        Assert.All(found[..2], c => Assert.InRange(c.SceneObject.Layer, 2, 3));
        // The boxes end at x = 1, so a rectangle from 0.9 still meets them, while the circle below
        // reaches back only to 1.1.
        Assert.Equal(1, ColliderQuery.Overlap(new Rect(0.9f, 0, 5, 5), found, layers: 1));
        Assert.Equal(0, ColliderQuery.Overlap((2, 0), 0.9f, found));
        Assert.Equal(3, ColliderQuery.Overlap(found[0], found));
    }

    /// <summary>
    /// The query in the argument has filled the shared buffer by the time this reads it. Rounding
    /// allows an exact comparison.
    /// </summary>
    private float[] Distances(int count) => [.. _hits[..count].Select(h => MathF.Round(h.Distance, 3))];

    private Collider Add(string shape, Vector2 at) => _host.Root.Add(shape, (at.X, at.Y)).Add(Shapes.Make(shape));
}
