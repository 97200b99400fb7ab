/*
 * Checks how cameras turn world points into screen points and back, which camera counts as the
 * main one, and which renderers are seen. Add puts a component on a new object under the host's
 * root and returns it, so a test can go on changing it. Visibility is worked out while a frame is
 * drawn, so those tests call Frame before they look.
 */
namespace Stage.Tests;

public sealed class CameraTests : IDisposable
{
    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_plain_camera_shows_a_hundred_pixels_a_unit()
    {
        var camera = Add((2, 1, -10), new Camera());

        Assert.Equal("(960, 540)", $"{camera.ToScreen((2, 1, 5))}");
        // One unit to the right and two down from the camera: 960 + 100 and 540 - 200, so screen y
        // grows upwards.
        Assert.Equal("(1060, 340)", $"{camera.ToScreen((3, -1))}");
        Assert.Equal("(3, -1, 7)", $"{camera.ToWorld((1060, 340), 7)}");
        Assert.Equal("(0.5, 0.5, 10)", $"{camera.ToViewport((2, 1))}");
    }

    [Fact]
    public void A_turned_zoomed_camera_in_a_corner_finds_its_points_again()
    {
        var camera = Add((2, 1, -10), new Camera { Size = 3, Area = new Rect(1000, 100, 400, 600) });
        camera.Transform.Angle = 30;

        foreach (var point in (Vector2[])[(1000, 100), (1234, 567)])
        {
            var back = camera.ToScreen(camera.ToWorld(point));
            Assert.Equal(point.X, back.X, 0.01f);
            Assert.Equal(point.Y, back.Y, 0.01f);
        }
        // Size is half the height: 3 * 400 / 600 = 2 for an area that is taller than wide.
        Assert.Equal(2, camera.HalfWidth);
    }

    [Fact]
    public void The_main_camera_is_tagged_or_draws_first()
    {
        Assert.Null(Camera.Main);
        var late = Add(default, new Camera { Depth = 2 });
        var early = Add(default, new Camera { Depth = 1 });
        Assert.Same(early, Camera.Main);
        // The tag outweighs the lower depth, but not being switched off, as the next step shows.
        late.SceneObject.Tag = "Main";
        Assert.Same(late, Camera.Main);
        late.Enabled = false;
        Assert.Same(early, Camera.Main);
    }

    [Fact]
    public void Only_what_a_camera_sees_is_drawn()
    {
        // All layers but number 3. The view reaches 960 / 100 = 9.6 units to each side.
        Add(default, new Camera { Layers = ~(1 << 3) });
        var seen = Add((10, 0), Sprite(2));
        var beside = Add((12, 0), Sprite(2));
        // Upright its left edge would be at 10, out of view. Turned by 45 degrees its corner
        // reaches 11 - 1.414 = 9.586, just inside 9.6.
        var turnedIn = Add((11, 0), Sprite(2));
        turnedIn.Transform.Angle = 45;
        var hidden = Add(default, Sprite(1));
        var part = Sprite(1);
        hidden.SceneObject.Add("Part", part);
        // Moves the object and the part below it to the layer that the camera leaves out.
        hidden.SceneObject.SetLayerBelow(3);

        _host.Frame();

        Assert.Equal((true, false, true), (seen.IsVisible, beside.IsVisible, turnedIn.IsVisible));
        Assert.False(hidden.IsVisible || part.IsVisible);
    }

    [Fact]
    public void A_renderer_tells_when_it_comes_into_view_and_leaves_it()
    {
        Add(default, new Camera());
        var heard = new List<string>();
        var bear = Add((20, 0), Sprite(1));
        bear.Appeared += () => heard.Add("here");
        bear.Disappeared += () => heard.Add("gone");

        void Show(Action change)
        {
            change();
            // Two frames, so that an event told late or told twice would also show up before the
            // "-".
            _host.Frame();
            _host.Frame();
            heard.Add("-");
        }

        Show(() => { });
        Show(() => bear.Transform.Position = default);
        Show(() => bear.Transform.Position = (20, 0));
        Show(() => bear.Transform.Position = default);
        Show(() => bear.SceneObject.Active = false);
        Show(() => bear.SceneObject.Active = true);
        Show(bear.SceneObject.Destroy);

        // Switching the object off tells "gone", but destroying it while in view tells nothing, so
        // the last two marks stand side by side.
        Assert.Equal("- here - gone - here - gone - here - -", string.Join(" ", heard));
    }

    [Fact]
    public void The_main_camera_is_known_to_what_wakes_with_it()
    {
        var (asker, camera) = (new Asker(), new Camera());
        // Added as one tree with the asker at its top, so the cameras below must already be found
        // when it wakes. The disabled one does not count and the one with depth 1 draws later.
        Scenes.Active.Root.Add("All", asker,
            new SceneObject("Off", new Camera { Enabled = false }), new SceneObject("Above", new Camera { Depth = 1 }),
            new SceneObject("Camera", camera));
        Assert.Same(camera, asker.Found);
    }

    /// <summary>
    /// The texture is one pixel wide, so 1 / size pixels a unit makes the sprite size units wide.
    /// </summary>
    private static SpriteRenderer Sprite(float size) =>
        new() { Sprite = new Sprite(new Texture(1, 1, [1, 1, 1, 1])) { PixelsPerUnit = 1 / size } };

    private T Add<T>(Vector3 at, T component) where T : Component
    {
        _host.Root.Add("thing", at, component);
        return component;
    }

    private sealed class Asker : Component
    {
        public Camera? Found { get; private set; }

        protected internal override void OnWake() => Found = Camera.Main;
    }
}
