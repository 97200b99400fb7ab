/*
 * Opens small books, sends taps and drags to them, and checks which mesh feels a finger, what is
 * drawn, and how frames, masks and copies behave. Open builds the book from the test's nodes plus
 * a camera and runs one frame; Listen then hangs click listeners on the nodes. These write into
 * one shared list, which Heard reads and empties, so an answer covers only what came since the
 * last one. Open has to run before the other helpers and before Dispose, as they reach into the
 * book it makes.
 */
using Director;
using Playhouse.Books;
using Playhouse.Core;

namespace Playhouse.Tests.Books;

public sealed class MeshComponentTests : IDisposable
{
    /// <summary>
    /// The camera from Open stands straight before the origin, so this pixel meets the nodes that
    /// have no position of their own.
    /// </summary>
    private static readonly Vector2 _middle = new(Screen.Width / 2, Screen.Height / 2);

    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];
    private TinyBook _book = null!;

    public void Dispose() => _book.Dispose();

    /// <summary>
    /// The numbers are the render order of node 1, then the depths of nodes 1 and 2. With all
    /// equal, the later node 2 takes the tap. At depth 1 node 2 is farther from the camera at -20,
    /// so 1 takes it, and a render order of 1 outweighs the later place in the tree.
    /// </summary>
    [Theory]
    [InlineData("0 0 0", "2")]
    [InlineData("0 0 1", "1")]
    [InlineData("1 0 0", "1")]
    public void Order_counts_first_then_depth_then_the_tree(string orderAndDepths, string front)
    {
        var numbers = orderAndDepths.Split(' ').Select(int.Parse).ToArray();
        Open(
            Square(1, ("render_order", numbers[0]), ("position", new Vector3(0, 0, numbers[1]))),
            Square(2, ("position", new Vector3(0, 0, numbers[2]))));
        Listen("1 2");
        _driver.Tap(_middle);
        Assert.Equal(front, Heard());
    }

    [Fact]
    public void Only_what_somebody_listens_to_and_what_is_seen_keeps_fingers_from_those_behind()
    {
        // Square 3 comes last in the tree and so lies in front, but nobody listens to it and the
        // taps go past it.
        Open(Square(1), Square(2), Square(3));
        Listen("1 2");
        _driver.Tap(_middle);
        // At opacity 0 square 2 lets the tap through to 1; at 0.5 it is seen again and keeps the
        // tap for itself.
        _book.Get<Node>(2).Opacity = 0;
        _driver.Tap(_middle);
        _book.Get<Node>(2).Opacity = 0.5f;
        _driver.Tap(_middle);
        Assert.Equal("2 1 2", Heard());
    }

    [Fact]
    public void A_listener_that_was_added_twice_is_called_once_and_counts_twice()
    {
        Open(Square(1));
        Listen("1 1");
        _driver.Tap(_middle);
        Assert.Equal("1", Heard());
        Assert.Equal(2, Mesh(1).ColliderReferenceCount);

        // One names the same method on the same object as in Listen, so the two delegates are
        // equal and the listener is found. A single removal silences it, yet lowers the count only
        // from 2 to 1.
        Mesh(1).RemoveEvent(PointerEventType.Click, One);
        _driver.Tap(_middle);
        Assert.Equal("", Heard());
        Assert.Equal(1, Mesh(1).ColliderReferenceCount);
    }

    [Theory]
    [InlineData(false, "1")]
    [InlineData(true, "drag")]
    public void A_shaky_tap_is_a_tap_unless_somebody_waits_for_drags(bool waits, string heard)
    {
        Open(Square(1));
        Listen("1");
        if (waits)
            Mesh(1).AddEvent(PointerEventType.BeginDrag, _ => _heard.Add("drag"));
        // The finger slides 30 pixels before it lifts. That still counts as a click, but a
        // listener for BeginDrag takes it over and the click is not heard.
        _driver.Drag(_middle, _middle + new Vector2(30, 0));
        Assert.Equal(heard, Heard());
    }

    [Fact]
    public void A_tap_zone_feels_fingers_and_shows_nothing()
    {
        Open(TinyBook.Node(1, ("components", new Table { ["tapzone"] = new Table() })));
        Listen("1");
        // A unit is 1080 / 29 pixels.
        _driver.Tap(_middle + new Vector2(0, 180));
        // The taps lie 180 / 37.2 = 4.8 and 190 / 37.2 = 5.1 units above the middle. One click for
        // the two of them puts the edge of the zone in between.
        _driver.Tap(_middle + new Vector2(0, 190));
        Assert.Equal("1", Heard());
        Assert.False(Mesh(1).VisibleInHierarchy);
    }

    [Fact]
    public void Nothing_is_touched_while_the_page_turns()
    {
        Open(Square(1));
        Listen("1");
        _book.Player.loading = true;
        _driver.Tap(_middle);
        Assert.Equal("", Heard());
    }

    /// <summary>
    /// The shape has three vertices, so 2 is the last valid index, 3 is one too far and -1 lies
    /// before the first. A bad index gives one error and an empty mesh, while the square beside it
    /// is still built.
    /// </summary>
    [Theory]
    [InlineData(2, false)]
    [InlineData(3, true)]
    [InlineData(-1, true)]
    public void A_damaged_mesh_costs_its_own_node_alone(int corner, bool isDamaged)
    {
        var record = Shape(1);
        record["indices"] = new List<object?> { new[] { 0, 1, corner } };
        Open(TinyBook.Node(1, ("components", new Table { ["mesh"] = record })), Square(2));
        Assert.Equal(isDamaged ? 1 : 0, _book.Host.Errors.Count());
        Assert.Equal(isDamaged, Mesh(1).IsEmpty);
        Assert.False(Mesh(2).IsEmpty);
    }

    [Fact]
    public void What_lacks_its_picture_is_hidden_instead_of_white()
    {
        // The square names no material, but the shape names one whose picture the book does not
        // have, so only the shape is hidden.
        Open(Square(1), TinyBook.Node(2, ("components", new Table { ["mesh"] = Shape(1) })));
        Assert.True(Mesh(1).VisibleInHierarchy);
        Assert.False(Mesh(2).VisibleInHierarchy);
        Mesh(2).Materials.Single().SetTexture("_MainTex", new Texture(1, 1, new byte[4]));
        // Visibility is worked out again here, after the texture has been set, and the node then
        // shows.
        _book.Get<Node>(2).UpdateVisibility();
        Assert.True(Mesh(2).VisibleInHierarchy);
    }

    [Fact]
    public void Frames_are_held_within_their_range_and_return_to_the_first()
    {
        var frames = Enumerable.Range(1, 3).Select(frame => (object?)Shape(frame)).ToList();
        // With three frames the default of 7 is held to the last one, index 2.
        var record = new Table { ["frames"] = frames, ["default_frame"] = 7 };
        Open(TinyBook.Node(1, ("components", new Table { ["frame_animation"] = record })));
        var animation = _book.Get<Node>(1).frameAnimationComponent!;
        Listen("1");
        Assert.Equal(2, animation.CurrentFrame);

        animation.CurrentFrame = -4;
        Assert.Equal(0, animation.CurrentFrame);
        // Frame 0 comes from Shape(1), so a width of 1 proves that the drawn mesh has changed too.
        // The collider must hold the very same mesh, or fingers would feel another frame than the
        // one shown.
        Assert.Equal(1, animation.meshRenderer!.Mesh!.Bounds.Size.X, 4);
        Assert.Same(animation.meshRenderer.Mesh, animation.GetCollider()!.Mesh);

        // Reset goes back to the default frame as it was held, index 2, and not to index 0.
        animation.Reset();
        Assert.Equal(2, animation.CurrentFrame);
    }

    [Fact]
    public void A_mask_within_another_hands_on_what_both_show()
    {
        var inner = Masked(2, new Vector2(9, 1), Clipped(3));
        Open(Masked(1, new Vector2(2, 1), Clipped(4), Square(5), inner));
        _book.Get<Node>(1).Transform.LocalPosition = (5, 5);
        _book.Get<Node>(1).Transform.Scale = (2, 2, 2);
        // The node is moved and scaled after opening, so another frame has to pass before the
        // materials are looked at.
        _book.Host.Frame();
        // The rectangle is left, bottom, right, top. The outer mask, 2 x 1 scaled by 2 around (5,
        // 5), spans 3 to 7 and 4 to 6. The inner one is 18 wide and equally high, so the part they
        // share is the outer rectangle, for the direct child 4 and for 3 in the inner mask alike.
        foreach (var node in (int[])[3, 4])
            Assert.Equal(new Vector4(3, 4, 7, 6), Mesh(node).Materials.Single().GetVector("_MaskRect"));
        // Node 5 lies in the outer mask but does not ask for clipping, so its material stays
        // unmasked.
        Assert.False(Mesh(5).Materials.Single().GetSwitch("MASK"));
    }

    [Fact]
    public void A_copy_looks_the_same_and_keeps_its_own_color()
    {
        Open(Square(1), TinyBook.Node(2));
        var copy = _book.Get<Node>(2).SceneObject.Add(new MeshComponent { node = _book.Get<Node>(2) });
        copy.Initialize(Mesh(1));
        copy.UpdateVisibility(true, 0.5f);
        Assert.Same(Mesh(1).GetMesh(), copy.GetMesh());
        // Half of 255 is cut down to 127. The copy shares the mesh but not the color, so the first
        // node stays at 255.
        Assert.Equal((255, 127), (Mesh(1).color.A, copy.color.A));
    }

    private static Table Square(int id, params (string, object?)[] settings) =>
        TinyBook.Node(id, [("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4 } }), .. settings]);

    private static Table Clipped(int id) =>
        TinyBook.Node(id, ("components", new Table { ["mesh"] = new Table { ["width"] = 4f, ["height"] = 4f, ["clipping"] = true } }));

    private static Table Masked(int id, Vector2 size, params object?[] nodes) =>
        TinyBook.Node(id, ("components", new Table { ["mask"] = new Table { ["size"] = size } }), ("nodes", nodes.ToList()));

    private static List<object?> Materials() => [new Table { ["key"] = "picture" }];

    /// <summary>
    /// A triangle with corners at the origin, at the given width and at height 1, so the width
    /// tells shapes apart by their bounds.
    /// </summary>
    private static Table Shape(float width) => new()
    {
        ["materials"] = Materials(),
        ["vertices"] = new List<object?> { Vector3.Zero, new Vector3(width, 0), new Vector3(0, 1) },
        ["indices"] = new List<object?> { new List<object?> { 0, 1, 2 } },
    };

    private void Open(params Table[] nodes)
    {
        var camera = TinyBook.Node(90, ("position", new Vector3(0, 0, -20)), ("components", new Table { ["camera"] = new Table() }));
        _book = new TinyBook(TinyBook.Page(nodes: [camera, .. nodes]));
        _book.Host.Frame();
    }

    private MeshComponent Mesh(int node) => _book.Get<Node>(node).meshComponent!;

    private void Listen(string nodes)
    {
        // Node 1 gets a method that can be named again for removal; the others get a new lambda
        // that remembers their number.
        foreach (var node in nodes.Split(' '))
            Mesh(int.Parse(node)).AddEvent(PointerEventType.Click, node == "1" ? One : _ => _heard.Add(node));
    }

    private void One(PointerEvent pointer) => _heard.Add("1");

    private string Heard()
    {
        var heard = string.Join(' ', _heard);
        _heard.Clear();
        return heard;
    }
}
