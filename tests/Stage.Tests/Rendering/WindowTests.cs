/*
 * Draws small scenes into an offscreen window and compares the colors at chosen places with
 * worked-out values. The constructor ties a 640 x 500 window to a test host and adds a camera with
 * the background #204060, which shows wherever nothing is drawn and shines through what is half
 * clear. Tests put renderers in the scene with Add and probe it with AssertColors, whose places
 * are in scene units around the middle. xUnit makes a new instance for each test, so no test sees
 * another's objects.
 */
using Silk.NET.OpenGL;

namespace Stage.Tests;

/// <summary>Real pictures, drawn without a display. The system has one window system, so these run alone.</summary>
[CollectionDefinition(nameof(WindowTests), DisableParallelization = true)]
[Collection(nameof(WindowTests))]
public sealed class WindowTests : IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true, Width = 640, Height = 500 });
    private readonly TestHost _host;

    public WindowTests()
    {
        _host = new TestHost(new HostOptions { Window = _window });
        _host.Root.Add("camera", new Camera { Background = Color.Parse("#204060") });
    }

    public void Dispose()
    {
        // The host was given the window to draw in, so it goes first.
        _host.Dispose();
        _window.Dispose();
    }

    [Fact]
    public void Sprites_are_drawn_upright_tinted_flipped_and_added()
    {
        var halves = Pictures.Halves(top: Color.White, bottom: new Color(1, 0, 0));
        Add(-4, new SpriteRenderer { Sprite = halves });
        Add(-2, new SpriteRenderer { Sprite = halves, FlipY = true });
        Add(0, new SpriteRenderer { Sprite = halves, Color = new Color(0, 1, 1, 0.5f) });
        Add(2, new SpriteRenderer { Sprite = halves, Color = new Color(0, 0, 1, 0.5f), IsAdditive = true });

        // Half clear colors mix evenly with #204060: white tinted cyan gives (0 + 0x20) / 2 = 0x10
        // for red and (0xff + 0x40) / 2 = 0xa0 for green. The additive sprite only adds: half of
        // blue lifts 0x60 to 0xe0, while its red half times blue is black and leaves the
        // background as it was.
        AssertColors(
            ("#204060", (-6, 0)),
            ("#ffffff", (-4, 0.5f)), ("#ff0000", (-4, -0.5f)),
            ("#ff0000", (-2, 0.5f)), ("#ffffff", (-2, -0.5f)),
            ("#10a0b0", (0, 0.5f)), ("#102030", (0, -0.5f)),
            ("#2040e0", (2, 0.5f)), ("#204060", (2, -0.5f)));
    }

    [Fact]
    public void Edges_are_smooth()
    {
        Add(0, new SpriteRenderer { Sprite = Pictures.Plain(Color.White) }).Transform.Angle = 45;
        _host.Frame();

        using var shot = SkiaSharp.SKBitmap.Decode(_host.Host.Painter.TakeShot());
        // At 45 degrees the square's right edge crosses row 520 somewhere in these twelve pixels.
        // A red value strictly between the background's 0x20 and white's 0xff is a pixel the edge
        // covers in part; a jagged edge would have none.
        var edge = Enumerable.Range(1005, 12).Select(x => shot.GetPixel(x, 520).Red).Where(red => red is > 0x20 and < 0xff);
        Assert.NotEmpty(edge);
    }

    [Fact]
    public void A_see_through_line_that_crosses_itself_stays_one_color()
    {
        var half = Color.White.WithAlpha(0.5f);
        _host.Root.Add("loop", new LineRenderer { Width = 1, Color = half, Points = [(-4, 0), (0, 0), (0, 2), (-2, 2), (-2, -3)] });
        _host.Root.Add("other", new LineRenderer { Width = 1, Color = half, Points = [(-4, -2), (2, -2)] });

        // One layer of half clear white over #204060 gives #90a0b0, and it must do so at (-2, 0)
        // too, where the loop crosses itself. Only at (-2, -2), where the second line lies over
        // the loop, do two layers add up to #c8d0d8.
        AssertColors(("#90a0b0", (-3, 0)), ("#90a0b0", (-2, 0)), ("#90a0b0", (1, -2)), ("#c8d0d8", (-2, -2)));
    }

    [Fact]
    public void A_gradient_runs_from_its_first_color_up_to_its_second()
    {
        var gradient = new SpriteRenderer { Sprite = Pictures.Plain(Color.White), Material = new Material(Shaders.Gradient) };
        gradient.Material!.SetColor("_Color", Color.Black);
        Add(0, gradient);
        gradient.Transform.Scale = (1, 4, 1);

        // Scaled to a height of 4, the picture reaches from -2 to 2. At -1.2 that is 0.8 / 4 = 0.2
        // of the way from black to white, or 0x33, and at 1.2 it is 0.8, or 0xcc.
        AssertColors(("#333333", (0, -1.2f)), ("#cccccc", (0, 1.2f)));
    }

    [Fact]
    public void A_repeating_picture_scrolls_round()
    {
        var halves = new Texture(1, 2, [255, 255, 255, 255, 255, 0, 0, 255]) { Smooth = false, Repeat = true };
        var scrolled = Add(0, new SpriteRenderer { Sprite = new Sprite(halves) { PixelsPerUnit = 1 } });
        // A whole round would change nothing, so the extra half is what swaps the two rows: at 0.5
        // the height 0.75 + 1.5 = 2.25 wraps to 0.25, which is in the red half.
        scrolled.OwnMaterial.SetOffset("_MainTex", (0, 1.5f));

        AssertColors(("#ff0000", (0, 0.5f)), ("#ffffff", (0, -0.5f)));
    }

    [Fact]
    public void A_texture_can_change_how_it_repeats_and_blurs()
    {
        var halves = Pictures.Halves(top: Color.White, bottom: new Color(1, 0, 0));
        var twice = Add(0, new SpriteRenderer { Sprite = halves });
        twice.OwnMaterial.SetScale("_MainTex", (1, 2));
        // The doubled scale takes y = 0.2 from height 0.6 to 1.2. Without repeating, that sticks
        // to the white upper edge; with it, 1.2 wraps to 0.2 and turns red. The texture is changed
        // after it was drawn, so the new settings must reach one already in use.
        AssertColors(("#ffffff", (0, 0.8f)), ("#ffffff", (0, 0.2f)), ("#ff0000", (0, -0.8f)));

        halves.Texture.Repeat = true;
        AssertColors(("#ffffff", (0, 0.8f)), ("#ff0000", (0, 0.2f)), ("#ff0000", (0, -0.8f)));

        halves.Texture.Smooth = true;
        // Height 0.25 doubled is 0.5, just where the two rows meet, so smoothing gives about the
        // even mix of white and red.
        AssertColors(("#ff7d7d", (0, -0.5f)));
    }

    [Fact]
    public void All_materials_show_global_values_once_they_are_set()
    {
        var shader = new Shader("Window", "vec4 shade() { return picture() * _GlassAt(uv) * vec4(vec3(_Light), 1.0); }",
            ShaderProperty.MainTexture,
            new("_Glass", ShaderPropertyKind.Texture) { IsGlobal = true },
            new("_Light", 1) { IsGlobal = true });
        Add(0, new SpriteRenderer { Sprite = Pictures.Plain(new Color(1, 1, 0)), Material = new Material(shader) });
        Shaders.Global.SetTexture("_Glass", Pictures.Plain(new Color(0, 1, 1)).Texture);
        // Yellow times cyan leaves green. No global _Light is set yet, so the 1 from its
        // declaration counts.
        AssertColors(("#00ff00", (0, 0)));

        Shaders.Global.SetNumber("_Light", 0);
        AssertColors(("#000000", (0, 0)));
    }

    [Fact]
    public void What_is_clipped_shows_only_inside_of_all_its_areas()
    {
        var outer = _host.Root.Add("outer", LayoutRect.At(Alignment.Center, size: (4, 2)), new ClipRect());
        var inner = outer.Add("inner", LayoutRect.At(Alignment.Center, (4.5f, 0), (9, 10)), new ClipRect());
        inner.Add("picture", at: (-4.5f, 0), new SpriteRenderer { Sprite = Pictures.Plain(Color.White) }).Transform.Scale = (8, 8, 1);

        // The outer area spans x from -2 to 2 and y from -1 to 1, the inner one x from 0 to 9.
        // Both together leave x from 0 to 2, so each of the last three places lies outside of one
        // of them, though the picture covers them all.
        AssertColors(("#ffffff", (1, 0)), ("#204060", (-1, 0)), ("#204060", (3, 0)), ("#204060", (1, 2)));
    }

    [Fact]
    public void Perspective_shows_a_floor_that_runs_from_behind_the_viewer_to_the_horizon()
    {
        _host.Root.Add("deep", at: (0, 0, -10), new Camera { IsPerspective = true, Background = Color.Black, Depth = 1 });
        var floor = new SpriteRenderer { Sprite = Pictures.Halves(top: Color.White, bottom: new Color(1, 0, 0)) };
        Add(0, floor);
        // The floor's middle lies right below the viewer, so its red half is behind and only the
        // white one may show.
        floor.Transform.Position = (0, -2, -10);
        floor.Transform.LocalAngles = (90, 0, 0);
        floor.Transform.Scale = (1000, 1000, 1);
        var far = Add(0, new SpriteRenderer { Sprite = Pictures.Plain(new Color(0, 0, 1)), Order = 1 });
        far.Transform.Position = (10, -2, 10);
        far.Transform.Scale = (4, 4, 1);

        // The far picture is 20 away and appears at half its size: x from 8 to 12 shows as 4 to 6.
        // Its lower half lies beneath the floor, yet it is seen at (5.9, -1.9), because Order and
        // not distance decides what covers what.
        AssertColors(
            ("#000000", (0, 0.1f)), ("#ffffff", (0, -0.1f)), ("#ffffff", (-9, -5.3f)),
            ("#0000ff", (4.1f, -0.1f)), ("#0000ff", (5.9f, -1.9f)), ("#ffffff", (6.1f, -1.9f)));
    }

    [Fact]
    public void What_lies_over_everything_is_measured_in_pixels()
    {
        Add(0, new SpriteRenderer { Sprite = Pictures.Plain(Color.White), Order = 99 });
        var badge = new SpriteRenderer { Sprite = Pictures.Plain(new Color(1, 0, 0)) };
        _host.Root.Add("overlay", new Overlay()).Add("badge", at: (960, 540), badge).Transform.Scale = (50, 50, 1);

        // The badge reaches 25 pixels from the middle and covers a sprite of Order 99. At 0.4
        // units the white sprite is seen again, so the scale of 50 was not taken as scene units.
        AssertColors(("#ff0000", (0, 0)), ("#ffffff", (0.4f, 0)));
    }

    [Fact]
    public void A_grey_picture_stands_in_for_what_cant_be_drawn()
    {
        var tooLarge = new Texture(100_000, 1, new byte[400_000]) { Name = "river" };
        var released = new Texture(1, 1, [0, 0, 0, 255]);
        released.Release();
        // 100,000 pixels to a unit make the picture one unit wide, and the scale brings its single
        // row to a height of one unit, so that there is an area to probe.
        Add(-2, new SpriteRenderer { Sprite = new Sprite(tooLarge) { PixelsPerUnit = 100_000, Pivot = (50_000, 0) } })
            .Transform.Scale = (1, 100_000, 1);
        Add(2, new SpriteRenderer { Sprite = new Sprite(released) { PixelsPerUnit = 1 } });
        _host.Frame();

        AssertColors(("#c8c8c8", (-2, 0.2f)), ("#c8c8c8", (2, 0.2f)));
        // A single entry in all: the released texture is replaced without a word.
        Assert.Contains("\"river\" is 100000 x 1", Assert.Single(_host.Entries).Text);
    }

    [Fact]
    public void A_part_of_a_texture_can_be_painted_anew()
    {
        var halves = Pictures.Halves(top: Color.White, bottom: Color.White);
        Add(0, new SpriteRenderer { Sprite = halves });
        // The picture is drawn once before the change, so the update has to reach a texture
        // already in use.
        _host.Frame();
        _host.Host.Painter.Graphics.Update(halves.Texture, 0, 1, 1, 1, [0, 0, 255, 255]);

        AssertColors(("#ffffff", (0, 0.5f)), ("#0000ff", (0, -0.5f)));
    }

    [Fact]
    public void A_faulty_shader_says_where_and_shows_the_plain_picture()
    {
        var material = new Material(new Shader("Faulty", "vec4 shade() { return nonsense; }", ShaderProperty.MainTexture));
        Add(0, new SpriteRenderer { Sprite = Pictures.Plain(new Color(1, 0, 0)), Material = material });

        AssertColors(("#ff0000", (0, 0)));
        Assert.Contains("Shader \"Faulty\" doesn't compile", Assert.Single(_host.Errors));
    }

    [Fact]
    public void Drawing_asks_for_no_function_of_later_graphics_drivers()
    {
        _host.Root.Add("line", new LineRenderer { Color = Color.White.WithAlpha(0.5f), Points = [(-4, 0), (0, 0)] });
        _host.Frame();
        var asked = new List<string>();
        // The loader notes each function name that is looked up, and so shows what drawing needs
        // from the driver.
        var gl = GL.GetApi(name =>
        {
            asked.Add(name);
            return SdlWindow.FindGlFunction(name);
        });

        new GlPicture(gl, _ => 0).Draw(_host.Host.Painter.Picture, new GlViewport(Screen.All, IsFlipped: false), isOpaque: true);

        // Shows that the picture was really drawn through the recording loader; otherwise the next
        // check would pass for nothing.
        Assert.Contains("glDrawElements", asked);
        Assert.DoesNotContain("glDepthRangef", asked);
    }

    private SpriteRenderer Add(float x, SpriteRenderer renderer)
    {
        // Returns the renderer rather than its object, so that callers can go on to its transform
        // or material.
        _host.Root.Add("thing", at: (x, 0), renderer);
        return renderer;
    }

    private void AssertColors(params (string Color, Vector2 Place)[] expected) => _host.AssertColors(expected);

    private sealed class Overlay : SortingGroup
    {
        internal override bool IsOverlay => true;
    }
}
