namespace Stage.Tests;

public sealed class PerspectiveTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly Camera _camera = new() { IsPerspective = true };

    public PerspectiveTests() => _host.Root.Add("Camera", (0, 0, -10), _camera);

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(0, 1160, 640)]
    [InlineData(10, 1060, 590)]
    [InlineData(-5, 1360, 740)]
    public void What_is_twice_as_far_is_half_as_large(float z, float x, float y)
    {
        Near((x, y), _camera.ToScreen((2, 1, z)), 0.05f);
        Near((2, 1, z), _camera.ToWorld((x, y), z), 0.001f);
    }

    [Theory]
    [InlineData(45, -10, 0)]
    [InlineData(67, -15, 0)]
    [InlineData(115, -10, 5000)]
    public void Every_point_is_found_again_at_its_depth_by_a_turned_camera_too(float fieldOfView, float cameraZ, float z)
    {
        _camera.FieldOfView = fieldOfView;
        _camera.Area = new Rect(1000, 100, 400, 600);
        _camera.Transform.Position = (2, 1, cameraZ);
        _camera.Transform.Angles = (5, -10, 30);

        var world = _camera.ToWorld((1234, 567), z);
        Assert.Equal(z, world.Z, 0.01f);
        Near((1234, 567), _camera.ToScreen(world), 0.05f);
        Assert.Equal(0, Vector3.Distance(world, _camera.FromViewport(_camera.ToViewport(world))), 0.01f);
    }

    [Fact]
    public void Only_what_lies_before_the_camera_and_in_its_view_is_drawn()
    {
        var seen = Add("near", (8, 0));
        var beside = Add("beside", (11, 0));
        var far = Add("far", (20, 0, 12));
        var sky = Add("sky", (0, 0, 3000));
        sky.Transform.Scale = (23000, 8000, 1);
        var behind = Add("behind", (0, 0, -11));
        var tooNear = Add("too near", (0, 0, -9.95f));

        _host.Frame();

        Assert.Equal(
            [true, false, true, true, false, false],
            new[] { seen, beside, far, sky, behind, tooNear }.Select(r => r.IsVisible));
    }

    [Fact]
    public void Fingers_touch_and_drag_things_where_they_are_seen()
    {
        Add("Balloon", (2, 0, 10), new BoxCollider(), new PressHearer(_heard));
        Add("Behind", (2, 0, -20), new BoxCollider { Size = (50, 50) }, new PressHearer(_heard));
        var drag = new DragHearer(_heard);
        var cloud = Add("Cloud", (-4, 2, 20), new BoxCollider(), drag);
        drag.On["drag"] = pointer => cloud.Transform.Position = pointer.PointAt(20);

        _host.Tap((1060, 540));
        _host.Tap((1160, 540));
        _host.Point("down 827 607, move 960 740");

        Assert.Equal("Balloon down, Balloon up, Balloon click, Cloud before, Cloud begin, Cloud drag", string.Join(", ", _heard));
        Near((0, 6, 20), cloud.Transform.Position, 0.01f);
    }

    [Fact]
    public void Clips_cut_where_they_are_seen()
    {
        var window = _host.Root.Add("Sign", at: (0, 0, 10), new Canvas { IsInWorld = true })
            .Add("Window", new ClipRect(), LayoutRect.At(Alignment.Center, size: (400, 200)));
        window.Add("Picture", new Image(), LayoutRect.At(Alignment.Center, size: (2000, 2000)));
        _host.Frame();

        var clip = _host.Host.Painter.Picture.Calls[0].Clip!.Value;
        Near((860, 490), clip.Min, 0.05f);
        Near((1060, 590), clip.Max, 0.05f);
        Assert.Equal((1, 0), (Hits((1050, 540)), Hits((1070, 540))));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_window_on_a_canvas_stays_as_it_is_when_the_camera_tilts(bool isDeep)
    {
        _camera.IsPerspective = isDeep;
        _camera.Transform.Angle = 20;
        _host.Root.Add("Canvas", new Canvas { Camera = _camera })
            .Add("Window", new ClipRect(), LayoutRect.At(Alignment.BottomLeft, size: (400, 200)))
            .Add("Picture", new Image(), LayoutRect.At(Alignment.Center, size: (2000, 2000)));
        _host.Frame();

        var clip = _host.Host.Painter.Picture.Calls[0].Clip!.Value;
        Near((0, 0), clip.Min, 0.05f);
        Near((400, 200), clip.Max, 0.05f);
        Assert.Equal((1, 0), (Hits((390, 190)), Hits((390, 210))));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(30)]
    public void A_canvas_fills_the_view_from_its_own_depth_and_only_its_camera_sees_it(float z)
    {
        var canvas = _host.Root.Add("Canvas", at: (0, 0, z), new Canvas { Camera = _camera });
        var badge = canvas.Add("Badge", LayoutRect.At(Alignment.TopRight, size: (100, 100)), new Image());
        _host.Root.Add("Other", at: (0, 0, -10), new Camera { Depth = 1, Size = 500 });
        _camera.Transform.Position = (3, 4, -15);
        _camera.FieldOfView = 45;
        _host.Frame();

        Near((1920, 1080), _camera.ToScreen(badge.Rect.WorldBounds.Max), 0.1f);
        Near((1820, 980), _camera.ToScreen(badge.Rect.WorldBounds.Min), 0.1f);
        Assert.Equal([1, 0], _host.Host.Painter.Picture.Passes.ToArray().Select(p => p.CallCount));
        Assert.Equal(1, Hits((1870, 1030)));
    }

    [Fact]
    public void Texts_are_as_sharp_as_they_are_seen()
    {
        Assert.Equal(50, _camera.View.PixelsOf(Vector3.Up, (3, 2, 10)), 0.05f);
        Assert.True(_camera.View.PixelsOf(Vector3.Up, (0, 0, -30)) > 0);
    }

    [Fact]
    public void The_field_of_view_can_be_tweened()
    {
        _camera.FieldOfViewTo(67, 0.5f);
        _host.Play(0.6f);
        Assert.Equal(67, _camera.FieldOfView);
    }

    private int Hits(Vector2 at)
    {
        var hits = new List<PointerHit>();
        Pointers.FindAll(at, hits);
        return hits.Count;
    }

    private SpriteRenderer Add(string name, Vector3 at, params Component[] more)
    {
        var picture = new SpriteRenderer { Sprite = Pictures.Plain(Color.White) };
        _host.Root.Add(name, at, [picture, .. more]);
        return picture;
    }

    private static void Near(Vector3 expected, Vector3 actual, float within) =>
        Assert.True(Vector3.Distance(expected, actual) <= within, $"{actual} is not {expected}");
}
