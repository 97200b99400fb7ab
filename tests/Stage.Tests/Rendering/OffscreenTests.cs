/*
 * Draws into textures, photos, screenshots and painted bitmaps through an offscreen window and
 * reads the pixels back. A test first calls Begin, which makes the host and a main camera with the
 * background #204060; only the test knows whether the host should draw shots alone. AssertColors
 * then runs a frame and reads places in world units from a screenshot, while other tests read
 * textures through Bitmap.Of. Rows of bitmaps count from below.
 */
namespace Stage.Tests;

[Collection(nameof(WindowTests))]
public sealed class OffscreenTests : IDisposable
{
    private static readonly Color _red = new(1, 0, 0);

    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 640, Height = 500 });
    /// <summary>
    /// Null until Begin has run, and Dispose needs it, so a test has to call Begin.
    /// </summary>
    private TestHost _host = null!;

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void The_graphics_card_tells_its_name()
    {
        Begin(drawsOnlyShots: true);
        Assert.NotEmpty(ThisDevice.GraphicsCard);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void What_a_camera_draws_off_screen_shows_upright_and_clear_where_nothing_is(bool drawsOnlyShots)
    {
        Begin(drawsOnlyShots);
        // Far away, with a square picture of 4 x 4 units.
        var mirror = new Texture(200, 200);
        // Sees x from 98 to 102 at 50 pixels a unit, and only layer 3, so the square at (101, 1)
        // stays out of the picture.
        var camera = new Camera { Target = mirror, Size = 2, Layers = 1 << 3 };
        _host.Root.Add("mirror camera", at: (100, 0), camera);
        var seen = _host.Root.Add("seen", at: (99, 1), new SpriteRenderer { Sprite = Pictures.Halves(_red, Color.White) });
        seen.Layer = 3;
        _host.Root.Add("on another layer", at: (101, 1), new SpriteRenderer { Sprite = Pictures.Plain(_red) });

        _host.Root.Add("as a sprite", at: (-5, 0), new SpriteRenderer { Sprite = new Sprite(mirror) { PixelsPerUnit = 50 } });
        _host.Root.Add("as an image", LayoutRect.At(Alignment.Center, (0, 0), (400, 400)), new RawImage { Texture = mirror });
        _host.Play(0.1f);

        // The object at (99, 1) is one unit left of its camera and one above. In the sprite around
        // -5 it shows at (-6, 1), in the image around 0 at (-1, 1). Red above white proves the
        // picture upright.
        AssertColors(("#ff0000", (-6, 1.2f)), ("#ffffff", (-6, 0.8f)), ("#204060", (-4, 1)), ("#204060", (-6, -1)));
        AssertColors(("#ff0000", (-1, 1.2f)), ("#ffffff", (-1, 0.8f)), ("#204060", (1, 1)), ("#204060", (-1, -1)));

        // Nothing stays of earlier frames, and a camera that goes leaves its last picture.
        seen.Transform.Position = (101, -1);
        _host.Play(0.1f);
        // Switched off only after a frame with the object at (101, -1). The move back must not
        // reach the texture, which keeps that picture.
        camera.Enabled = false;
        seen.Transform.Position = (99, 1);
        _host.Play(0.1f);

        AssertColors(("#204060", (-6, 1.2f)), ("#ff0000", (-4, -0.8f)));
        // Pixel (50, 150) is the old place (99, 1), clear again. Pixel (150, 40) is (101, -1.2),
        // in the white lower half.
        Assert.Equal((default, new Color32(255, 255, 255)), (Bitmap.Of(mirror)[50, 150], Bitmap.Of(mirror)[150, 40]));
    }

    [Fact]
    public void A_camera_that_is_off_takes_a_photo_in_its_true_proportions()
    {
        Begin(drawsOnlyShots: true);
        var camera = new Camera { Enabled = false, Background = Color.Black };
        _host.Root.Add("photo camera", camera);
        _host.Root.Add("square", new SpriteRenderer { Sprite = Pictures.Plain(_red) }).Transform.Scale = (4, 4, 1);
        var photo = new Texture(1024, 768);

        camera.DrawInto(photo);

        var picture = Bitmap.Of(photo);
        // The camera sees 10.8 units in height, so 4 units take 4 * 768 / 10.8 = 284 pixels. The
        // width must be the same, though the photo is 4:3 and the screen 16:9.
        var (width, height) = (Count(picture, x => (x, 384), 1024), Count(picture, y => (512, y), 768));
        Assert.InRange(width, 283, 286);
        Assert.InRange(height, 283, 286);
        Assert.Null(camera.Target);
        Assert.Throws<ArgumentException>(() => camera.DrawInto(picture));
    }

    [Fact]
    public void A_photo_takes_no_memory_beside_the_graphics_cards()
    {
        Begin(drawsOnlyShots: true);
        var camera = Camera.Main!;

        // The pixels alone would take 1024 * 768 * 4 = 3,145,728 bytes, far above the limit.
        Assert.InRange(Garbage.Of(() => camera.DrawInto(new Texture(1024, 768))), 0, 10_000);
    }

    [Fact]
    public void What_lies_on_a_cameras_canvas_keeps_to_the_edges_of_its_photos()
    {
        Begin(drawsOnlyShots: true);
        var camera = Camera.Main!;
        var canvas = _host.Root.Add("canvas", new Canvas { Camera = camera });
        var bar = canvas.Add("bar", LayoutRect.At(Alignment.Left, (0, 0), (50, 1080)), new Image { Color = _red });
        var photo = new Texture(400, 300);
        _host.Frame();
        // Kept to show that taking the photo leaves the layout of the screen as it was.
        var place = bar.Rect.WorldBounds;

        camera.DrawInto(photo);

        var picture = Bitmap.Of(photo);
        // The photo is narrower than the screen, so a bar laid out for the screen's left edge
        // would miss it. Scaled by 300 / 1080 the bar is 14 pixels wide: column 2 is red and
        // column 20 is not.
        Assert.Equal((_red, Color.Parse("#204060")), ((Color)picture[2, 150], (Color)picture[20, 150]));
        Assert.Equal(place, bar.Rect.WorldBounds);
    }

    [Fact]
    public void Off_screen_pictures_can_show_each_other_and_themselves()
    {
        Begin(drawsOnlyShots: true);
        var (first, second) = (new Texture(96, 54), new Texture(96, 54));
        _host.Root.Add("first camera", at: (100, 0), new Camera { Target = first });
        _host.Root.Add("second camera", at: (200, 0), new Camera { Target = second, Background = _red });
        // Both screens stand before the first camera, which thus sees its own texture and, over
        // it, the second one, red all over.
        foreach (var texture in (Texture[])[first, second])
            _host.Root.Add("screen", at: (100, 0), new SpriteRenderer { Sprite = new Sprite(texture) { PixelsPerUnit = 10 } });
        _host.Frame();

        Assert.Equal(_red, (Color)Bitmap.Of(first)[48, 27]);
    }

    [Fact]
    public void The_drawn_picture_can_be_taken_in_parts()
    {
        Begin(drawsOnlyShots: false);
        _host.Root.Add("thing", at: (2, 1),
            new SpriteRenderer { Sprite = Pictures.Halves(_red, Color.White), Color = Color.White.WithAlpha(0.5f) });
        _host.Frame();

        Assert.Equal((1920, 1080), (Screen.TakeScreenshot().Width, Screen.TakeScreenshot().Height));
        // The thing's middle is at pixel (1160, 640), which is (50, 50) in this part. The broken
        // width of 100.5 gives 100 whole pixels.
        var part = Screen.TakeScreenshot(new Rect(1110, 590, 100.5f, 100));
        Assert.Equal((100, 100), (part.Width, part.Height));
        // Half red over #204060 gives (255 + 32) / 2 = 0x90, 64 / 2 = 0x20 and 96 / 2 = 0x30.
        Assert.Equal(("#902030ff", "#90a0b0ff"), ($"{part[50, 60]}", $"{part[50, 40]}"));

        using var small = new Texture(192, 108);
        Screen.DrawInto(small);
        Assert.Equal("#902030ff", $"{Bitmap.Of(small)[116, 65]}");
    }

    [Fact]
    public void A_painted_picture_shows_what_was_painted_last()
    {
        Begin(drawsOnlyShots: false);
        var painting = new Bitmap(200, 100) { Smooth = false };
        painting.Fill(new Color32(255, 255, 255, 128));
        _host.Root.Add("painting", new SpriteRenderer { Sprite = new Sprite(painting) });
        AssertColors(("#90a0b0", (0.5f, 0.25f)));

        // The painting is 2 x 1 units at 100 pixels a unit, so columns 150 to 169 and rows 70 to
        // 79 cover 0.5 to 0.7 and 0.2 to 0.3 in the world. The places checked beside them must
        // keep their color.
        for (var y = 70; y < 80; y++)
            painting.Edit(150, y, 20).Fill(_red);
        for (var y = 0; y < 10; y++)
            painting.Edit(0, y, 10).Fill(_red);

        AssertColors(("#ff0000", (0.6f, 0.25f)), ("#ff0000", (-0.95f, -0.45f)), ("#90a0b0", (0.4f, 0.25f)), ("#90a0b0", (0.6f, 0.35f)),
            ("#90a0b0", (0.6f, 0.15f)));

        Assert.Equal(0, Garbage.Of(() =>
        {
            painting.Edit(150, 70, 20).Fill(_red);
            _host.Frame();
        }));

        // The pixels stay in the bitmap, so the next frame can bring them to the graphics card
        // again.
        painting.ReleaseDeviceMemory();
        Assert.Equal(0u, painting.DeviceId);
        AssertColors(("#ff0000", (0.6f, 0.25f)), ("#90a0b0", (0.4f, 0.25f)));

        // One that is only shown doesn't follow.
        _host.Root.Add("print", at: (0, 2), new SpriteRenderer { Sprite = new Sprite(new Texture(painting)) });
        // No frame has run since the print was made, so it must already hold the pixels of that
        // moment to show them now.
        painting.Fill(default);
        AssertColors(("#ff0000", (0.6f, 2.25f)), ("#90a0b0", (0.4f, 2.25f)), ("#204060", (0.6f, 0.25f)));
    }

    [Theory]
    [InlineData(null, "#000000ff")]
    [InlineData("#ff000080", "#800000ff")]
    public void An_opaque_picture_lies_on_black(string? background, string seen)
    {
        Begin(drawsOnlyShots: true);
        var camera = new Camera { Enabled = false, Background = background == null ? null : Color.Parse(background) };
        _host.Root.Add("photo camera", camera);
        var photo = new Texture(20, 20) { IsOpaque = true };
        camera.DrawInto(photo);
        // Alpha ends up full in both cases. Red at alpha 0x80 over black leaves 0x80 of red.
        Assert.Equal(seen, $"{Bitmap.Of(photo)[10, 10]}");
    }

    [Fact]
    public void A_large_painting_reaches_the_card_whole_and_takes_little_room_on_the_way()
    {
        Begin(drawsOnlyShots: false);
        // Keeps what the first frame allocates out of the measurement below.
        _host.Frame();
        var painting = new Bitmap(1400, 1050) { Smooth = false, IsOpaque = true };
        for (var y = 0; y < painting.Height; y++)
            painting.Edit(0, y, painting.Width).Fill(new Color32((byte)(y / 5), (byte)(y % 250), 0));
        _host.Root.Add("painting", new SpriteRenderer { Sprite = new Sprite(painting) });

        var before = GC.GetAllocatedBytesForCurrentThread();
        _host.Frame();
        // The pixels take 5,880,000 bytes and the limit is 2,097,152, so a full copy on the way
        // would fail.
        Assert.InRange(GC.GetAllocatedBytesForCurrentThread() - before, 0, 2 << 20);

        var shot = Screen.TakeScreenshot();
        // Centered on 1080 rows, the 1050 of the painting leave 15 below, and its column 700 falls
        // on 960.
        Assert.All(Enumerable.Range(0, painting.Height), y => Assert.Equal(painting[700, y], shot[960, 15 + y]));
    }

    [Fact]
    public void The_pixels_of_a_picture_in_an_atlas_can_be_read()
    {
        Begin(drawsOnlyShots: false);
        var atlas = new Texture(2, 2, [255, 0, 0, 255, 0, 128, 0, 128, 0, 0, 255, 255, 255, 255, 255, 255]);

        // The bytes begin with the top row and hold premultiplied colors, whereas a bitmap begins
        // at the bottom and holds plain ones. Green 128 at alpha 128 is thus read as 255.
        Assert.Equal(["#0000ffff", "#ffffffff", "#ff0000ff", "#00ff0080"], Bitmap.Of(atlas).Pixels.ToArray().Select(p => $"{p}"));
        Assert.Equal("#00ff0080", $"{Bitmap.Of(new Sprite(atlas, new Rect(1, 1, 1, 1)))[0, 0]}");
    }

    private void Begin(bool drawsOnlyShots)
    {
        _host = new TestHost(new HostOptions { Window = _window, DrawsOnlyShots = drawsOnlyShots });
        _host.Root.Add("camera", new Camera { Background = Color.Parse("#204060") });
    }

    private static int Count(Bitmap picture, Func<int, (int X, int Y)> place, int length) =>
        Enumerable.Range(0, length).Count(i => picture[place(i).X, place(i).Y].R > 127);

    private void AssertColors(params (string Color, Vector2 Place)[] expected)
    {
        _host.Frame();
        var shot = Screen.TakeScreenshot();
        // The middle of the 1920 x 1080 shot is the world's origin, and a unit is 100 pixels.
        // Comparing whole lists shows all differing colors in one message.
        Assert.Equal(
            expected.Select(e => e.Color + "ff"),
            expected.Select(e => $"{shot[960 + (int)(e.Place.X * 100), 540 + (int)(e.Place.Y * 100)]}"));
    }
}
