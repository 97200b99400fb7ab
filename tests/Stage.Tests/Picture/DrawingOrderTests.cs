/*
 * Checks in which order renderers are painted, from the back to the front. Tests build a tree with
 * Add and Group, then compare the names that Order returns after a frame with the expected row.
 * Renderers under a canvas or a raised banner leave that row and are read from the Overlay list
 * instead. The constructor defines the sorting layers before a test adds anything, since renderers
 * name their layer when they are made.
 */
namespace Stage.Tests;

public sealed class DrawingOrderTests : IDisposable
{
    private readonly TestHost _host = new();

    /// <summary>
    /// The names go from back to front, and Default has the id 0 wherever it stands, so Sky gets -1
    /// and Popup 1.
    /// </summary>
    public DrawingOrderTests() => SortingLayers.Define("Sky", "Default", "Popup");

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// Larger z is farther away and is painted earlier. "popup" has the lowest order of the layers
    /// in front and the greatest depth, yet comes last because its layer decides first.
    /// </summary>
    [Fact]
    public void Layer_counts_before_order_before_depth_before_tree()
    {
        Add("popup", layer: "Popup", order: -9, z: 9);
        Add("near", z: -1);
        Add("first");
        Add("second");
        Add("far", z: 5);
        // The two extreme orders are 4,000,000,000 apart, more than an int holds, so comparing
        // them by subtraction would turn the result round.
        Add("over", order: 2_000_000_000);
        Add("under", order: -2_000_000_000, z: -9);
        Add("sky", layer: "Sky", order: 9);

        Assert.Equal("sky under far first second near over popup", Order());
    }

    /// <summary>
    /// By depth alone "turning" at 5 and "shadow" at 3 would come first. Their queues put them
    /// after the plain ones, 2800 before 2900, while the order of "over" still outweighs both.
    /// </summary>
    [Fact]
    public void The_queue_of_materials_counts_before_depth()
    {
        Add("shadow", z: 3).Material = new Material(Shaders.Sprite) { Queue = 2800 };
        _host.Root.Add("turning", at: (0, 0, 5), new MeshRenderer { Materials = [new Material(Shaders.Sprite) { Queue = 2900 }] });
        Add("page", z: -1).Material = new Material(Shaders.Sprite);
        Add("cover");
        Add("over", order: 1, z: 9);

        Assert.Equal("cover page shadow turning over", Order());
    }

    [Fact]
    public void A_group_that_stands_alone_leaves_the_groups_around_it()
    {
        Add("bird");
        var plane = _host.Root.Add("plane", new SortingGroup { Order = 9 });
        Add("hull", plane);
        // The trail leaves the plane's order of 9 and is sorted beside the bird with order 0,
        // where its depth of 0.01 puts it just behind.
        Add("line", plane.Add("trail", at: (0, 0, 0.01f), new SortingGroup { StandsAlone = true }));

        Assert.Equal("line bird hull", Order());
    }

    [Fact]
    public void Any_change_shows_in_the_next_picture()
    {
        var (a, b, c) = (Add("a"), Add("b"), Add("c"));
        a.Order = 1;
        Assert.Equal("b c a", Order());
        c.SortingLayer = "Sky";
        Assert.Equal("c b a", Order());
        a.Order = 0;
        b.Transform.LocalPosition = (0, 0, -1);
        Assert.Equal("c a b", Order());
        b.Transform.LocalPosition = default;
        // With equal order and depth the tree decides, so b now comes before a; c stays first
        // through its layer.
        b.Transform.MoveToBack();
        Assert.Equal("c b a", Order());
        b.Enabled = false;
        a.SceneObject.Active = false;
        Assert.Equal("c", Order());
        a.SceneObject.Active = true;
        c.SceneObject.Destroy();
        Assert.Equal("a", Order());
    }

    [Fact]
    public void Groups_are_drawn_as_one_until_switched_off()
    {
        var outer = Group("outer", _host.Root, order: 1);
        Add("o-top", outer.SceneObject, order: 50);
        var inner = Group("inner", outer.SceneObject, order: 9);
        Add("i-high", inner.SceneObject, order: 99);
        Add("i-low", inner.SceneObject, order: -99);
        Add("over", order: 2);
        Add("under");

        // Orders inside a group count just among its members: "i-high" has 99 but goes with inner,
        // whose 9 is below the 50 of "o-top", and all of outer goes with its 1 between "under" and
        // "over".
        Assert.Equal("under i-low i-high o-top over", Order());
        inner.Enabled = false;
        // The members of inner now stand directly in outer, so -99, 50 and 99 are compared with
        // each other.
        Assert.Equal("under i-low o-top i-high over", Order());
        outer.Enabled = false;
        // Without groups all five compare by their own orders: -99, 0, 2, 50, 99.
        Assert.Equal("i-low under over o-top i-high", Order());
    }

    [Theory]
    [InlineData(180, false)]
    [InlineData(180, true)]
    [InlineData(50, true)]
    [InlineData(300, true)]
    public void Turning_over_does_not_shuffle_parts(float turn, bool isFigure)
    {
        var fish = _host.Root.Add("fish");
        if (isFigure)
            fish.Add(new Figure());
        // Turning about y turns the spread in x into depth. At 180 degrees just a rounding error
        // remains, which must not count; at 50 and 300 the differences are real and the figure has
        // to ignore them.
        foreach (var (name, x) in new[] { ("tail", -1), ("body", 0), ("eye", 1), ("fin", -0.3f) })
            Add(name, fish).Transform.LocalPosition = (x, 0);
        Add("behind", fish, z: 0.1f);
        fish.Transform.LocalAngles = (0, turn, 0);

        // In a figure a part 0.1 behind stays behind after the turn. Without one, 180 degrees
        // brings it to -0.1, nearest to the viewer, so it is painted last.
        Assert.Equal(isFigure ? "behind tail body eye fin" : "tail body eye fin behind", Order());
    }

    [Fact]
    public void A_group_can_move_over_everything_and_back()
    {
        var banner = new Banner();
        Add("text", _host.Root.Add("banner", banner));
        Add("sprite", order: 9);

        Assert.Equal("text sprite", Order());
        banner.IsUp = true;
        // While the banner is up its text is missing from World and stands in Overlay, so it is
        // not painted in both.
        Assert.Equal("sprite", Order());
        Assert.Equal("text", Assert.Single(_host.Host.Painter.Sorting.Overlay.ToArray()).SceneObject.Name);
        banner.IsUp = false;
        Assert.Equal("text sprite", Order());
    }

    [Fact]
    public void A_canvas_lies_over_everything_also_from_inside_a_group()
    {
        var party = Group("party", _host.Root, order: 0).SceneObject;
        Add("cloud", party);
        // The canvases are nested, yet the button must appear once in the overlay.
        Add("button", party.Add("canvas", new Canvas()).Add("inner", new Canvas()));

        Assert.Equal("cloud", Order());
        Assert.Equal("button", Assert.Single(_host.Host.Painter.Sorting.Overlay.ToArray()).SceneObject.Name);
    }

    [Fact]
    public void An_object_without_a_picture_lies_where_a_plain_one_would()
    {
        var low = Add("low").SceneObject;
        var zone = _host.Root.Add("zone");
        var figure = _host.Root.Add("figure");
        Add("foot", figure, order: -5);
        Add("hat", figure, order: 5);
        var high = Add("high", order: 4).SceneObject;

        var painter = _host.Host.Painter;
        Assert.True(painter.CompareDrawing(low, zone) < 0);
        Assert.True(painter.CompareDrawing(zone, high) < 0);
        // "high" has order 4, between the foot's -5 and the hat's 5. That the figure comes after
        // it shows that its topmost part counts.
        Assert.True(painter.CompareDrawing(high, figure) < 0);
        Assert.Equal(0, painter.CompareDrawing(figure, figure));
    }

    [Fact]
    public void Sorting_layers_answer_by_name_and_id()
    {
        Assert.Equal((-1, 0, 1), (SortingLayers.IdOf("Sky"), SortingLayers.IdOf("Default"), SortingLayers.IdOf("Popup")));
        Assert.Equal("Popup", SortingLayers.NameOf(1));
        Assert.False(SortingLayers.Exists(2));
        // An unknown layer falls back to Default and leaves one entry in the log that names it.
        Assert.Equal("Default", Add("lost", layer: "Cellar").SortingLayer);
        Assert.Contains("Cellar", Assert.Single(_host.Entries).Text);
    }

    private string Order()
    {
        // The frame brings the changes of the test into the world; Refresh then sorts before the
        // list is read.
        _host.Frame();
        _host.Host.Painter.Sorting.Refresh();
        return string.Join(' ', _host.Host.Painter.Sorting.World.ToArray().Select(r => r.SceneObject.Name));
    }

    private SpriteRenderer Add(string name, SceneObject? parent = null, string layer = "Default", int order = 0, float z = 0)
    {
        var renderer = new SpriteRenderer { SortingLayer = layer, Order = order };
        (parent ?? _host.Root).Add(name, at: (0, 0, z), renderer);
        return renderer;
    }

    private static SortingGroup Group(string name, SceneObject parent, int order)
    {
        var group = new SortingGroup { Order = order };
        parent.Add(name, group);
        return group;
    }

    /// <summary>
    /// Lets a test switch a group between World and Overlay while it runs.
    /// </summary>
    private sealed class Banner : SortingGroup
    {
        public bool IsUp { get; set; }

        internal override bool IsOverlay => IsUp;
    }
}
