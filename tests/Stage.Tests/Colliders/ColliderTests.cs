/*
 * Asks colliders themselves about points, closest points, overlaps, sizes and copies. Most tests
 * take a named shape from Shapes at the origin, and the expected numbers follow from the sizes
 * given there. No frame or step is played, so each collider has to work out its shape from the
 * current state of its object, parents and pictures.
 */
namespace Stage.Tests;

public sealed class ColliderTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The circle holds (0.9, 0.4), as 0.81 + 0.16 is below 1, but not (0.9, 0.6) with 1.17. The
    /// ring is hollow up to 1 and solid up to 2. An edge has no inside, even for a point on it.
    /// </summary>
    [Theory]
    [InlineData("box", 0.9f, 0.4f, true)]
    [InlineData("box", 1.1f, 0, false)]
    [InlineData("circle", 0.9f, 0.4f, true)]
    [InlineData("circle", 0.9f, 0.6f, false)]
    [InlineData("ring", 0, 0, false)]
    [InlineData("ring", 1.5f, 0, true)]
    [InlineData("ground", 0, 0, false)]
    public void A_shape_knows_what_lies_in_it(string shape, float x, float y, bool isInside) =>
        Assert.Equal(isInside, Add(shape).Contains((x, y)));

    /// <summary>
    /// The box reaches from 0 to 2 along its own x axis. A quarter turn makes that 0 to 2 upwards,
    /// a scale of -1 makes it -2 to 0, and a scale of 0 leaves nothing to be inside of. The point
    /// is given in world directions from the parent and does not turn with it.
    /// </summary>
    [Theory]
    [InlineData(0, 1, 1, 1.9f, 0, true)]
    [InlineData(0, 1, 1, -0.1f, 0, false)]
    [InlineData(90, 1, 1, 0, 1.9f, true)]
    [InlineData(0, -1, 1, -1.9f, 0, true)]
    [InlineData(0, 3, 1, 5.9f, 0, true)]
    [InlineData(0, 0, 1, 0, 0, false)]
    public void A_shape_turns_stretches_and_mirrors_with_its_object(float angle, float scaleX, float scaleY, float x, float y,
        bool isInside)
    {
        var box = new BoxCollider { Size = (2, 1), Offset = (1, 0) };
        var parent = _host.Root.Add("Parent", (10, 0), new SceneObject("Box", box));
        parent.Transform.Angle = angle;
        // The depth scale is 0 in each case, which must not disturb the flat shape.
        parent.Transform.Scale = new Vector3(scaleX, scaleY, 0);
        Assert.Equal(isInside, box.Contains((10 + x, y)));
    }

    /// <summary>
    /// The ring's hole counts as outside, so from (0, 0.4) the closest point is on the hole's upper
    /// edge at y = 1.
    /// </summary>
    [Theory]
    [InlineData("box", 3, 0, 1, 0)]
    [InlineData("box", 0.5f, 0.2f, 0.5f, 0.2f)]
    [InlineData("circle", 0, 3, 0, 1)]
    [InlineData("ring", 0, 0.4f, 0, 1)]
    [InlineData("ground", 1, 5, 1, 0)]
    public void The_closest_point_lies_on_the_edge_or_is_the_point_itself(string shape, float x, float y, float closestX, float closestY)
    {
        var closest = Add(shape).ClosestPoint((x, y));
        Assert.Equal(closestX, closest.X, 4);
        Assert.Equal(closestY, closest.Y, 4);
    }

    /// <summary>
    /// Two boxes 2 apart share just an edge and still overlap. The dot at 1.5 lies wholly in the
    /// ring's solid part without crossing an edge, and at 1.05 it crosses the hole's edge.
    /// </summary>
    [Theory]
    [InlineData("box", "circle", 1.9f, true)]
    [InlineData("box", "circle", 2.1f, false)]
    [InlineData("box", "box", 2, true)]
    [InlineData("ring", "dot", 0, false)]
    [InlineData("ring", "dot", 1.5f, true)]
    [InlineData("ring", "dot", 1.05f, true)]
    [InlineData("ground", "circle", 0, true)]
    [InlineData("ground", "circle", 12, false)]
    public void Shapes_overlap_where_they_touch_or_one_lies_in_the_other(string first, string second, float apart, bool overlap)
    {
        var (a, b) = (Add(first), Add(second));
        b.Transform.Position = (apart, 0, 0);
        Assert.Equal(overlap, a.Overlaps(b));
        // The answer must not depend on which of the two is asked.
        Assert.Equal(overlap, b.Overlaps(a));
    }

    [Fact]
    public void A_box_without_a_size_covers_the_picture_on_or_below_its_object()
    {
        var sprite = new Sprite(new Texture(200, 100)) { Pivot = (0, 0) };
        var box = new BoxCollider();
        _host.Root.Add("Bear", (5, 0), box,
            new SceneObject("body", new SpriteRenderer { Sprite = sprite }),
            new SceneObject("mirrored", new SpriteRenderer { Sprite = sprite, FlipX = true }),
            new SceneObject("hidden", new SpriteRenderer { Sprite = sprite }) { Active = false });
        _host.Root.Find("hidden")!.Transform.LocalPosition = (0, 9, 0);

        // Each picture is 2 by 1 with its pivot at the lower left. The plain one covers 0 to 2 and
        // the mirrored one -2 to 0, together 4 by 1 around (0, 0.5). The inactive one at height 9
        // must not count.
        Assert.Equal(new Vector2(4, 1), box.Size);
        Assert.Equal(new Vector2(0, 0.5f), box.Offset);
        Assert.Equal(new Bounds((5, 0.5f, 0), (4, 1, 0)), box.WorldBounds);
    }

    [Fact]
    public void A_box_without_a_size_covers_all_of_a_figure_and_not_only_its_feet()
    {
        var picture = new Sprite(new Texture(100, 100));
        var figure = Figure.Make(new FigureData([new("feet", -1, default, picture), new("body", 0, (0.5f, 1), picture)]));
        var box = _host.Root.Add(figure).Add(new BoxCollider());

        // The feet cover -0.5 to 0.5 both ways and the body 0 to 1 by 0.5 to 1.5, which together
        // make 1.5 by 2 around (0.25, 0.5).
        Assert.Equal(new Vector2(1.5f, 2), box.Size);
        Assert.Equal(new Vector2(0.25f, 0.5f), box.Offset);
    }

    [Fact]
    public void A_copy_has_the_same_shape()
    {
        var box = new BoxCollider { Size = (2, 3), Offset = (4, 5) };
        var ring = (PolygonCollider)Add("ring");
        // Adding the ring's object here moves it below the box, so the copy has to take children
        // along too.
        var copied = _host.Root.Add("Box", box, ring.SceneObject).Copy();
        Assert.Equal(((2, 3), (4, 5)), ((Vector2, Vector2))(copied.Get<BoxCollider>()!.Size, copied.Get<BoxCollider>()!.Offset));
        Assert.Equal(2, copied.GetBelow<PolygonCollider>()!.Paths!.Length);
    }

    private Collider Add(string shape) => _host.Root.Add(shape).Add(Shapes.Make(shape));
}
