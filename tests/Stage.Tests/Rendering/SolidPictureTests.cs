namespace Stage.Tests;

/// <summary>A blue square behind a red one through which nothing shows but at its clear right edge, two units each, on black.</summary>
[Collection(nameof(WindowTests))]
public sealed class SolidPictureTests : IDisposable
{
    private const string Red = "#ff0000", Blue = "#0000ff", Black = "#000000";

    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly TestHost _host;
    private readonly Camera _camera = new() { Background = Color.Black };
    private readonly SpriteRenderer _front;

    public SolidPictureTests()
    {
        _host = new TestHost(new HostOptions { Window = _window, DrawsOnlyShots = true });
        _host.Root.Add("camera", at: (0, 0, -10), _camera);
        Add(Blue, clearColumns: 0);
        _front = Add(Red, clearColumns: 8);
        _host.AssertColors((Red, (-0.9f, 0)), (Red, (0.4f, 0)), (Blue, (0.6f, 0)), (Black, (1.1f, 0)));
        Assert.NotEqual(0, _host.Host.Painter.Picture.Solid.Length);
    }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void What_lies_behind_shows_as_soon_as_the_front_fades_moves_or_goes()
    {
        _front.Color = Color.White.WithAlpha(0.5f);
        _host.AssertColors(("#80007f", (0, 0)));
        _front.Color = new Color(0, 1, 0, 1);
        _front.IsAdditive = true;
        _host.AssertColors((Blue, (0, 0)));
        (_front.Color, _front.IsAdditive) = (Color.White, false);

        _front.Transform.Position = (1, 0);
        _host.AssertColors((Blue, (-0.5f, 0)), (Red, (0.5f, 0)), (Black, (1.6f, 0)));
        _front.FlipX = true;
        _host.AssertColors((Blue, (0.4f, 0)), (Red, (0.6f, 0)), (Red, (1.9f, 0)));

        _front.Enabled = false;
        _host.AssertColors((Blue, (0.5f, 0)));
    }

    [Fact]
    public void A_masked_front_hides_only_what_lies_in_its_mask()
    {
        _front.Masking = Masking.Inside;
        _host.AssertColors((Blue, (0, 0)));

        _host.Root.Add("mask", at: (-1, 0), new SpriteRenderer { Sprite = Picture(Red, clearColumns: 0), Masking = Masking.Mask });
        _host.AssertColors((Red, (-0.5f, 0)), (Blue, (0.2f, 0)));
    }

    [Fact]
    public void What_one_sees_through_is_mixed_with_what_lies_behind_it_alone()
    {
        Add("#ffffff", clearColumns: 0).Color = Color.White.WithAlpha(0.5f);
        _host.AssertColors(("#ff8080", (0, 0)), ("#8080ff", (0.6f, 0)));

        Add(Blue, clearColumns: 0).Transform.Position = (-1, 0);
        _host.AssertColors((Blue, (-0.5f, 0)), ("#ff8080", (0.2f, 0)));
    }

    [Fact]
    public void Each_camera_hides_what_those_before_it_drew()
    {
        var photo = new Texture(192, 108);
        _camera.DrawInto(photo);
        Assert.Equal(("#ff0000ff", "#0000ffff"), ($"{Bitmap.Of(photo)[96, 54]}", $"{Bitmap.Of(photo)[102, 54]}"));

        var second = new Camera { Depth = 1, Layers = 0 };
        _host.Root.Add("second", second);
        _host.AssertColors((Red, (0, 0)));
        second.Background = Color.Black;
        _host.AssertColors((Black, (0, 0)));
        second.Layers = ObjectLayers.Everything;
        _host.AssertColors((Red, (0, 0)), (Blue, (0.6f, 0)));
    }

    [Fact]
    public void In_perspective_the_order_of_drawing_counts_too()
    {
        _camera.IsPerspective = true;
        _host.AssertColors((Red, (0, 0)), (Blue, (0.6f, 0)));

        // Nearer than the front, and yet drawn before it.
        _front.Order = 1;
        _host.Root.Add("near", at: (0, 0, -2), new SpriteRenderer { Sprite = Picture("#00ff00", clearColumns: 0) });
        _host.AssertColors((Red, (0, 0)), ("#00ff00", (0.6f, 0)));
    }

    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void Triangles_of_a_plain_mesh_lie_over_each_other_in_their_order(bool hasParts, bool hasOwnMaterial)
    {
        var mesh = new Mesh();
        foreach (var color in (ReadOnlySpan<string>)["#00ff00", "#ffff00"])
            foreach (var corner in (ReadOnlySpan<Vector3>)[(-1, -1), (-1, 1), (1, 1), (1, -1)])
                mesh.Add(new MeshVertex(corner) { Color = Color.Parse(color) });
        mesh.AddQuad(4, 5, 6, 7);
        if (hasParts)
            mesh.BeginPart();
        mesh.AddQuad(0, 1, 2, 3);
        _host.Root.Add("mesh", new MeshRenderer { Mesh = mesh, Materials = hasOwnMaterial ? [new Material(Shaders.Sprite)] : [] });
        _host.AssertColors(("#00ff00", (0, 0)));
    }

    private SpriteRenderer Add(string color, int clearColumns)
    {
        var renderer = new SpriteRenderer { Sprite = Picture(color, clearColumns) };
        _host.Root.Add(color, renderer);
        return renderer;
    }

    private static Sprite Picture(string color, int clearColumns)
    {
        const int size = 32;
        var picture = new Bitmap(size, size);
        for (var row = 0; row < size; row++)
            picture.Edit(0, row, size - clearColumns).Fill(Color.Parse(color));
        return new Sprite(picture) { PixelsPerUnit = size / 2, Solid = [new Rect(0, 0, size - clearColumns, size)] };
    }
}
