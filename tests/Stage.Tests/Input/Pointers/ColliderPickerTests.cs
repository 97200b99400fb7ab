namespace Stage.Tests;

public sealed class ColliderPickerTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly List<string> _heard = [];
    private readonly Camera _camera = new();

    public ColliderPickerTests() => _host.Root.Add("Camera", (10, 0, -10), _camera);

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_tap_reaches_the_topmost_drawn_collider()
    {
        Add("Low", order: 1);
        var high = Add("High", order: 3);
        Add("Middle", order: 2);
        _host.Tap((960, 540));
        high.Get<SpriteRenderer>()!.Order = 0;
        _host.Frame();
        _host.Tap((960, 540));
        _host.Tap((960, 700));
        Assert.Equal("High click, Middle click", string.Join(", ", _heard.Where(h => h.EndsWith("click"))));
    }

    [Fact]
    public void What_is_dragged_can_follow_the_finger_to_where_nothing_lies()
    {
        var bear = Add("Bear", order: 1);
        var hearer = bear.Add(new DragHearer(_heard));
        hearer.On["drag"] = pointer => bear.Transform.Position = pointer.PointAt();
        _host.Point("down 960 540, move 1460 740");
        Assert.Equal(0, Vector3.Distance((15, 2), bear.Transform.Position), 0.001f);
    }

    [Fact]
    public void Only_colliders_with_a_handler_above_them_keep_pointers_from_what_lies_below()
    {
        Add("Bear", order: 1);
        _host.Root.Add("Floor", (10, 0), Picture(5), new BoxCollider { IsTrigger = true });
        _host.Tap((960, 540));
        Assert.Contains("Bear click", _heard);

        var hits = new List<PointerHit>();
        Pointers.FindAll((960, 540), hits);
        Assert.Equal(["Floor", "Bear"], hits.Select(h => h.Object.Name));
        Assert.Equal(new Vector3(10, 0), hits[0].WorldPoint);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void What_is_carried_lies_over_the_collider_of_its_carrier(bool hasPictures)
    {
        var wheel = _host.Root.Add("Wheel", (10, 0), new CircleCollider { Radius = 5 }, new PressHearer(_heard));
        foreach (var (name, x) in new[] { ("Left", -2), ("Right", 2) })
            wheel.Add(name, (x, 0), new BoxCollider { Size = (1, 1) }, new PressHearer(_heard)).Add("Drawing", Picture(0))
                .Active = hasPictures;
        _host.Tap((760, 540));
        _host.Tap((1160, 540));
        _host.Tap((960, 540));
        Assert.Equal("Left click, Right click, Wheel click", string.Join(", ", _heard.Where(h => h.EndsWith("click"))));
    }

    [Fact]
    public void A_camera_that_draws_off_screen_hides_nothing_from_fingers()
    {
        Add("World", order: 0);
        _host.Root.Add("Mirror", (10, 0, -10), new Camera { Depth = -1, Target = new Texture(8, 8) });
        _host.Root.Add("Photo", (50, 0, -10), new Camera { Depth = 1, Background = Color.White, Target = new Texture(8, 8) });
        _host.Tap((960, 540));
        Assert.Single(_heard, "World click");
        Assert.Same(_camera, Camera.Main);
    }

    [Fact]
    public void Cameras_of_higher_depth_and_seen_layers_count()
    {
        Add("World", order: 9);
        Add("Popup", order: 0).Layer = 9;
        _camera.Layers = 1;
        _host.Root.Add("Popup camera", (10, 0, -10), new Camera { Depth = 1, Layers = 1 << 9 });
        _host.Tap((960, 540));
        Assert.Contains("Popup click", _heard);
        Assert.DoesNotContain("World click", _heard);
    }

    [Theory]
    [InlineData("#ffffff", "")]
    [InlineData("#ffffff80", "World click")]
    [InlineData(null, "World click")]
    public void A_filled_background_hides_what_other_cameras_see_below_it(string? background, string heard)
    {
        Add("World", order: 0);
        var corner = new Camera
        {
            Depth = 1,
            Area = new Rect(950, 500, 300, 300),
            Background = background == null ? null
            : Color.Parse(background)
        };
        _host.Root.Add("Corner camera", (500, 0, -10), corner);
        _host.Tap((960, 540));
        Assert.Equal(heard, string.Join(", ", _heard.Where(h => h.EndsWith("click"))));
        _host.Tap((930, 540));
        Assert.Contains("World click", _heard);
    }

    [Fact]
    public void A_collider_on_a_canvas_over_everything_is_found_where_it_is_seen_and_not_in_the_world()
    {
        Add("Bear", order: 1);
        var over = _host.Root.Add("Canvas", new Canvas())
            .Add("Badge", LayoutRect.At(Alignment.BottomLeft, (50, 50)), new PressHearer(_heard));
        over.Add(new BoxCollider { Size = (100, 100) });
        _host.Frame();

        _host.Tap((90, 90));
        _host.Tap((960, 540));

        Assert.Equal(["Badge click", "Bear click"], _heard.Where(h => h.EndsWith("click")));
        Assert.Equal("Bear", ColliderQuery.Topmost((10, 0))?.SceneObject.Name);
    }

    [Fact]
    public void What_a_clip_cuts_off_gets_no_taps()
    {
        var window = _host.Root.Add("Canvas", new Canvas())
            .Add("Window", new ClipRect(), LayoutRect.At(Alignment.Center, size: (300, 300)));
        window.Add("Wide", new BoxCollider { Size = (1000, 100) }, new PressHearer(_heard));

        _host.Tap((1120, 540));
        Assert.Empty(_heard);
        _host.Tap((1100, 540));
        Assert.Contains("Wide click", _heard);
    }

    private SceneObject Add(string name, int order) =>
        _host.Root.Add(name, (10, 0), Picture(order), new BoxCollider(), new PressHearer(_heard));

    private static SpriteRenderer Picture(int order) => new() { Sprite = new Sprite(new Texture(100, 100)), Order = order };
}
