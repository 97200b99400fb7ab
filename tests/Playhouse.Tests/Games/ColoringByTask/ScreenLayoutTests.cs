/*
 * Checks how the coloring screens fit themselves to the shape of the display and to the camera. A
 * ScreenRatio names the shape, and the components for the row, the frame and the paints pick their
 * settings by that name. The constructor puts the camera at x = 1 and adds the ratio first,
 * because the later objects look both up.
 */
using Playhouse.Gameplay;
using Playhouse.Games.ColoringByTask;

namespace Playhouse.Tests.Games.ColoringByTask;

public sealed class ScreenLayoutTests : IDisposable
{
    private readonly TestHost _host = new();
    private readonly ScreenRatio _ratio;

    public ScreenLayoutTests()
    {
        _host.Root.Add("Camera", at: (1, 0), new Camera());
        _ratio = _host.Root.Add("Ratio").Add(new ScreenRatio());
    }

    public void Dispose() => _host.Dispose();

    /// <summary>
    /// The widths and heights lie on both sides of the limits: 2268 / 1080 = 2.1 is still HD_PLUS
    /// and 1836 / 1080 = 1.7 still HD, while 2048 / 1536 = 1.33 is VGA, as is a screen held
    /// upright.
    /// </summary>
    [Theory]
    [InlineData(2400, 1080, "HD_PLUS")]
    [InlineData(2268, 1080, "HD_PLUS")]
    [InlineData(1920, 1080, "HD")]
    [InlineData(1836, 1080, "HD")]
    [InlineData(2048, 1536, "VGA")]
    [InlineData(1080, 1920, "VGA")]
    public void Screens_are_told_apart_by_their_shape(float width, float height, string type) =>
        Assert.Equal(type, ScreenRatio.TypeOf(width / height).ToString());

    [Fact]
    public void The_latest_ratio_of_a_scene_counts()
    {
        Assert.Equal((_ratio, RatioType.HD), (ScreenRatio.Instance, _ratio.Type));
        var latest = _host.Root.Add("Latest").Add(new ScreenRatio());
        Assert.Same(latest, ScreenRatio.Instance);
    }

    [Fact]
    public void A_row_gives_a_scroll_view_its_length_and_beginning()
    {
        var canvas = _host.Root.Add("Canvas", new Canvas());
        var content = canvas.Add("Content", new LayoutRect { LowerAnchor = (0, 0), UpperAnchor = (0, 1), Pivot = (0, 0.5f) }).Rect;
        var row = _host.Root.Add("Row");
        // There are two entries for HD, and the first one counts: its borders are 60 units apart,
        // those of the second just 1.
        var tuner = canvas.Add(new ContentTuner
        {
            _scrollContent = content,
            _targetObject = row.Transform,
            _contentTunerData = new ContentTunerData(
                new(RatioType.VGA, StartPosition: (5, 0), LeftBorder: (0, 0), RightBorder: (10, 0)),
                new(RatioType.HD, StartPosition: (9.6f, 0), LeftBorder: (-10, 0), RightBorder: (50, 0)),
                new(RatioType.HD, StartPosition: (1, 0), LeftBorder: (0, 0), RightBorder: (1, 0))),
            _collider2D = canvas.Add(new BoxCollider()),
        });
        var canvases = canvas.Add(new CanvasCameraReceiver { _canvas = [canvas.Get<Canvas>()!] });
        var setter = canvas.Add(new CameraSetter { _cameraSetter = [canvases, tuner] });

        // The order matters: Set hands the camera to the canvas and the tuner, ArrangeAll then
        // gives the canvas its size, and ConfigureContent measures with both.
        setter.Set();
        Canvas.ArrangeAll();
        tuner.ConfigureContent();

        Assert.Same(Camera.Main, canvas.Get<Canvas>()!.Camera);
        // The borders at -10 and 50 are 60 units apart, and at 100 pixels to the unit that makes
        // 6000. The height stays that of the screen.
        Assert.Equal((6000, 1080), content.Size);
        Assert.Equal(-9.6f, content.Position.X, 0.001f);
        // The row becomes a child of the content, so that it moves along when the content is
        // scrolled.
        Assert.Equal((content, (0, 0, -1)), (row.Transform.Parent, row.Transform.LocalPosition));
        Assert.Equal((1920, 1080), tuner._collider2D!.Size);
    }

    [Fact]
    public void A_frame_and_its_paints_are_placed_for_the_screen()
    {
        var canvas = _host.Root.Add("Canvas", new Canvas());
        var frame = _host.Root.Add("Frame").Transform;
        var paints = canvas.Add("Paints", LayoutRect.Fill(new Margins(1, 2, 3, 4))).Rect;
        // Kept to show later that the offsets above and below are left as they were.
        var offsets = (paints.LowerOffset.Y, paints.UpperOffset.Y);
        var configure = canvas.Add(new UIColoringConfigure
        {
            _uiObjectsData = new UiObjectsData(new(RatioType.VGA, 10, (2, 2, 1)), new(RatioType.HD, 280, (0.5f, 0.5f, 1))),
            _frame = frame,
            _rectPaintButtons = paints,
        });

        configure.Configure();
        Assert.Equal((0.5f, 0.5f, 1), frame.Scale);
        // The inset of 280 goes inwards from both sides, so it is positive on the left and
        // negative on the right.
        Assert.Equal((280, -280, offsets), (paints.LowerOffset.X, paints.UpperOffset.X, (paints.LowerOffset.Y, paints.UpperOffset.Y)));

        // There is no entry for this shape. That is an error that names the shape, not a silent
        // fallback to another entry.
        _ratio.Type = RatioType.HD_PLUS;
        Assert.Contains("HD_PLUS", Assert.Throws<InvalidOperationException>(configure.Configure).Message, StringComparison.Ordinal);
    }

    [Fact]
    public void The_next_camera_follows_one_that_is_gone()
    {
        var setter = _host.Root.Add("Setter").Add(new CameraSetter());
        var first = setter.CurrentCamera;
        var second = _host.Root.Add("Second", new Camera { Depth = 1 }).Get<Camera>()!;
        // The setter holds on to its camera as long as that one lives, even when another with a
        // different depth joins the scene.
        Assert.Same(first, setter.CurrentCamera);
        first.SceneObject.Destroy();
        _host.Frame();
        Assert.Same(second, setter.CurrentCamera);
    }

    /// <summary>
    /// The camera sees 10.8 units in height and, at 16 to 9, 19.2 in width. Around x = 1 that
    /// reaches from 1 - 9.6 = -8.6 to 1 + 9.6 = 10.6.
    /// </summary>
    [Fact]
    public void Borders_are_what_the_camera_sees_of_the_world() => Assert.Equal(
        new CameraCorners(LeftBottom: (-8.6f, -5.4f), LeftTop: (-8.6f, 5.4f), RightBottom: (10.6f, -5.4f), RightTop: (10.6f, 5.4f)),
        new CameraBorders().GetCameraRect());
}
