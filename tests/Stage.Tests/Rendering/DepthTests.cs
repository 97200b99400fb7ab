/*
 * Checks what hides what when a camera keeps a depth buffer, and that painting order holds where
 * it must. The constructor opens an offscreen window, gives it to a host and adds one perspective
 * camera ten units before the squares. Tests place squares with Add, whose Order sets when they
 * are painted and whose z sets how far away they are, and then read colors from a drawn picture.
 * AddTurned draws its frame itself, so MostRed can be asked right after it.
 */
namespace Stage.Tests;

/// <summary>Squares seen in perspective, four of them one unit before or behind each other, on black.</summary>
[Collection(nameof(WindowTests))]
public sealed class DepthTests : IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 960, Height = 540 });
    private readonly TestHost _host;
    private readonly Camera _camera;

    public DepthTests()
    {
        _host = new TestHost(new HostOptions { Window = _window, DrawsOnlyShots = true });
        _camera = new Camera { Background = Color.Black, IsPerspective = true, HasDepth = true };
        _host.Root.Add("camera", at: (0, 0, -10), _camera);
    }

    public void Dispose()
    {
        // The host goes first, because it was given the window to draw with.
        _host.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void Nearer_things_hide_what_is_drawn_after_them()
    {
        Add("#ff0000", x: -1, z: 0, writes: true);
        Add("#00ff00", x: 1, z: 0, writes: false);
        // Painted last but one unit behind. Red wrote its depth and keeps its place; green did not
        // and is painted over.
        Add("#0000ff", x: 0, z: 1, writes: true, width: 6).Order = 1;
        _host.AssertColors(("#ff0000", (-1, 0)), ("#0000ff", (1, 0)), ("#0000ff", (0, 0)));

        // Without depth the painting order alone decides, so blue covers red too.
        _camera.HasDepth = false;
        _host.AssertColors(("#0000ff", (-1, 0)));
    }

    [Fact]
    public void A_shape_lies_before_them_and_a_later_camera_begins_anew()
    {
        Add("#ff0000", x: 0, z: 0, writes: true, width: 4);
        _host.Root.Add("line", at: (0, 0, 1), new Shape()).Get<Shape>()!.Order = 1;
        Add("#0000ff", x: 1, z: 1, writes: true, width: 2).Order = 2;
        // The shape shows over red although it lies behind. Blue, painted later and just as far
        // back, is hidden by the depth of red. The first place is covered by one triangle of the
        // shape and the second by two, yet both must be blended once.
        _host.AssertColors(("#ff8080", (-1, 0.2f)), ("#ff8080", (-1, -0.2f)), ("#ff8080", (1, 0)));

        _host.Root.Add("second", new Camera { Depth = 1 });
        // The second camera paints the scene again; depth left over from the first would still
        // hide blue.
        _host.AssertColors(("#0000ff", (1, 0)));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_see_through_line_that_crosses_itself_stays_one_color_when_turned_away(bool hasDepth)
    {
        _camera.HasDepth = hasDepth;
        var half = Color.White.WithAlpha(0.5f);
        AddTurned(new LineRenderer { Width = 1, Color = half, Points = [(-4, 0), (0, 0), (0, 2), (-2, 2), (-2, -3)] });
        // Half clear white over black gives 0x80. The line crosses itself at (-2, 0), where
        // blending twice would give about 0xc0.
        Assert.Equal(0x80, SeenColors.MostRed());
    }

    [Fact]
    public void Triangles_of_a_plain_mesh_keep_their_order_when_turned_away()
    {
        _camera.HasDepth = false;
        var mesh = new Mesh();
        foreach (var color in (ReadOnlySpan<string>)["#ff0000", "#00ff00"])
            foreach (var corner in (ReadOnlySpan<Vector3>)[(-3, -3), (-3, 3), (3, 3), (3, -3)])
                mesh.Add(new MeshVertex(corner) { Color = Color.Parse(color) });
        mesh.AddQuad(0, 1, 2, 3);
        // Same corners as the red quad, but begun one corner later. Green is painted second and
        // must cover red entirely, so no red may be left.
        mesh.AddQuad(5, 6, 7, 4);
        AddTurned(new MeshRenderer { Mesh = mesh });
        Assert.Equal(0, SeenColors.MostRed());
    }

    [Fact]
    public void Light_falls_on_what_faces_it()
    {
        var lit = Add("#ffffff", x: 0, z: 0, writes: true);
        // Light needs to know which way the square faces, so the normals are found before it is
        // set.
        lit.Mesh!.FindNormals();
        lit.Light = new Light(Vector3.Forward, Shade: 0.5f);
        _host.AssertColors(("#ffffff", (0, 0)));

        lit.Light = new Light(Vector3.Right, Shade: 0.5f);
        // This light comes from the side and leaves just the shade: 255 * 0.5 = 127.5, seen as 7f.
        _host.AssertColors(("#7f7f7f", (0, 0)));
    }

    private MeshRenderer Add(string color, float x, float z, bool writes, float width = 1)
    {
        var mesh = new Mesh();
        foreach (var (u, v) in (ReadOnlySpan<(float, float)>)[(0, 0), (0, 1), (1, 1), (1, 0)])
            mesh.Add(new MeshVertex(((u - 0.5f) * width, v - 0.5f), (u, v)));
        mesh.AddQuad(0, 1, 2, 3);
        var renderer = new MeshRenderer
        {
            Mesh = mesh,
            Material = new Material(Shaders.Sprite) { WritesDepth = writes },
            Color = Color.Parse(color),
        };
        _host.Root.Add(color, at: (x, 0, z), renderer);
        return renderer;
    }

    /// <summary>Over enough other things for a depth that rounding would spoil.</summary>
    private void AddTurned(Renderer renderer)
    {
        // Black squares, so they add no red to what the callers measure.
        for (var i = 0; i < 11; i++)
            Add("#000000", x: 0, z: 0, writes: false);
        _host.Root.Add("turned", renderer).Transform.LocalAngles = (23, 37, 0);
        _host.Frame();
    }

    /// <summary>Two half clear triangles over each other.</summary>
    private sealed class Shape : Renderer
    {
        public override Bounds WorldBounds => new(Transform.Position, Vector3.One * 6);

        protected internal override void Paint(Painter painter)
        {
            // Over red this gives 128 + 127 = 255 for red and 128 for green and blue, the #ff8080
            // expected above; blended twice, green and blue would be near 192.
            var tint = new Color32(128, 128, 128, 128);
            Vertex At(float x, float y) => new(Transform.Position + new Vector3(x, y), default, tint);
            // The first two triangles fill the rectangle, and the third covers its lower left half
            // a second time.
            painter.Shape([At(-3, -0.5f), At(-3, 0.5f), At(3, 0.5f), At(3, -0.5f)], [0, 1, 2, 2, 3, 0, 0, 1, 3]);
        }
    }
}
