/*
 * Tests a camera that is scrolled over a meadow of 32 by 10.8 by finger, wheel or code and stops
 * at its edges. A Driver sends input in screen pixels, the host plays the time the camera needs,
 * and the camera's position is compared. The expected numbers follow from a screen of 1920 by 1080
 * and a camera size that is half the visible height. Clicks, swipes and taps are collected in one
 * list to show which gestures reached the objects.
 */
using Director;
using Playhouse.Gameplay;

namespace Playhouse.Tests.Gameplay;

public sealed class ScrolledCameraTests : IDisposable
{
    private static readonly Vector2 _size = (32, 10.8f);

    private readonly TestHost _host = new();
    private readonly Driver _driver = new();
    private readonly List<string> _heard = [];
    private readonly Camera _camera;
    private readonly SceneObject _meadow;

    public ScrolledCameraTests()
    {
        _camera = _host.Root.Add("Camera", new Camera()).Get<Camera>()!;
        _meadow = _host.Root.Add("Meadow");
        _meadow.Scrollable(_camera, _size);
        _meadow.Add("Grass", new BoxCollider { Size = _size }).OnClick(at => _heard.Add($"grass at {at}"));
    }

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData(5.4f, -300, 100, 3, 0)]
    [InlineData(2.7f, -300, 100, 1.5f, -0.5f)]
    [InlineData(5.4f, -900, 0, 6.4f, 0)]
    [InlineData(2.7f, 900, -500, -4.5f, 2.5f)]
    public void What_a_finger_holds_stays_below_it_up_to_the_edges(float size, float x, float y, float cameraX, float cameraY)
    {
        // At size 5.4 a pixel is 0.01 units, at 2.7 it is 0.005: dragging by -300 moves the camera
        // by 3 or by 1.5. The edges allow 16 - 9.6 = 6.4 sideways and nothing upwards at 5.4, so
        // -900 stops at 6.4 and not at 9.
        _camera.Size = size;
        _driver.Drag((960, 540), (960 + x, 540 + y));
        _host.Play(0.5f);
        AssertIsAt((cameraX, cameraY));
        // A drag is not a click for the grass below the finger, but the tap that follows is.
        Assert.Empty(_heard);

        _driver.Tap((960, 540));
        Assert.Single(_heard);
    }

    [Fact]
    public void The_mouse_wheel_leads_it_to_the_edges_and_back_at_once()
    {
        // A notch is worth 1.2 units. After 30 notches against the edge a single one back leads at
        // once from 6.4 to 5.2, so the surplus is not stored.
        foreach (var (notches, x) in ((float, float)[])[(-1, 1.2f), (-1, 2.4f), (-30, 6.4f), (1, 5.2f), (30, -6.4f)])
        {
            _driver.Wheel("Grass", notches);
            _host.Play(0.5f);
            AssertIsAt((x, 0));
        }
    }

    [Theory]
    [InlineData(false, 4)]
    [InlineData(true, 2)]
    public void It_pans_to_a_place_until_a_finger_comes_down(bool isTouched, float x)
    {
        var scrolled = _camera.Get<ScrolledCamera>()!;
        scrolled.PanTo((4, 0), 2);
        _host.Play(1);
        Assert.True(scrolled.IsPanning);
        // Halfway through the two seconds the camera is at 2. A touch stops it there; without one
        // it reaches 4.
        if (isTouched)
            _driver.Tap("Grass");
        _host.Play(1.5f);
        Assert.False(scrolled.IsPanning);
        Assert.Equal(x, _camera.Transform.Position.X, 0.1f);
    }

    [Fact]
    public void No_edge_is_seen_while_the_camera_zooms_out()
    {
        _camera.Size = 2.7f;
        // Each drag asks for 8.5 units sideways and 4.5 upwards, so three are more than enough for
        // the corner at (11.2, 2.7).
        for (var i = 0; i < 3; i++)
            _driver.Drag((1800, 1000), (100, 100));
        _host.Play(0.5f);
        AssertIsAt((11.2f, 2.7f));

        _camera.SizeTo(5.4f, 0.5f);
        for (var frame = 0; frame < 40; frame++)
        {
            _host.Frame();
            // The upper right corner of the view must stay on that of the meadow in every frame.
            // Correcting the position only at the end of the zoom would show what lies beyond.
            Assert.InRange(Vector2.Distance(_size / 2, _camera.ToWorld(Screen.All.Max)), 0, 0.001f);
        }
    }

    [Fact]
    public void A_swipe_across_something_on_it_leaves_the_camera_alone()
    {
        var tree = _meadow.Add("Tree", new BoxCollider { Size = (4, 4) }).OnSwipe(way => _heard.Add($"{way}"));
        // The drag starts on the tree, which answers swipes, so it is reported there and does not
        // scroll.
        _driver.Drag((900, 540), (1100, 560));
        // What answers a tap itself keeps it from being one of the tree's.
        tree.Add("Apple", new BoxCollider()).OnTap(_ => _heard.Add("apple"));
        _driver.Tap("Apple");
        _host.Play(0.5f);
        AssertIsAt((0, 0));
        Assert.Equal(["Right", "apple"], _heard);
    }

    [Fact]
    public void Scrolling_makes_no_garbage()
    {
        _driver.Press((960, 540));
        var x = 960;
        Action step = () => _driver.Send(PointerInputKind.Move, (x -= 5, 540));
        // The first moves may allocate things that are kept for later, so ten of them run before
        // the measured one.
        for (var i = 0; i < 10; i++)
            step();
        Assert.Equal(0, Garbage.Of(step));
    }

    private void AssertIsAt(Vector2 place) => Assert.InRange(Vector2.Distance(place, _camera.Transform.Position), 0, 0.01f);
}
