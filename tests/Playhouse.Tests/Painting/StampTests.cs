/*
 * Checks what brushes, patterns, scattered shapes, the rainbow and stickers leave on a picture.
 * PaintRig supplies the paint, the picture and the finger. A test first calls one of the Use
 * methods to choose mode and shape, then touches or draws, and then reads the color of a pixel or
 * Painted, which lists the painted pixels as text. Settings such as SetColor, _BrushSize or
 * _DrawMode adjust what a Use method has chosen, so they come after it.
 */
using Playhouse.Painting;
using static Playhouse.Tests.Painting.PaintRig;

namespace Playhouse.Tests.Painting;

public sealed class StampTests : IDisposable
{
    private readonly PaintRig _rig = new();

    private MagicPaint Paint => _rig.Paint;

    public void Dispose() => _rig.Dispose();

    /// <summary>
    /// The ink gives the color and the brush its alpha alone, so the 9, 9, 9 must not show. On
    /// white the rows fit 255 - alpha * 255 / 250, cut to a whole number: alpha 128 leaves 255 -
    /// 130.56, so 124, and 250 already covers fully.
    /// </summary>
    [Theory]
    [InlineData(255, 0)]
    [InlineData(250, 0)]
    [InlineData(128, 124)]
    [InlineData(125, 127)]
    [InlineData(0, 255)]
    public void Paint_covers_as_far_as_it_is_opaque(byte alpha, byte left)
    {
        Paint.UseBrush(Plain(new Color32(9, 9, 9, alpha)), Red);
        _rig.Touch(50, 50);
        Assert.Equal(new Color32(255, left, left), _rig.Picture[50, 50]);
    }

    [Theory]
    [InlineData(null)]
    [InlineData("#0a96fe")]
    public void A_wide_brush_mixes_colors_as_pixel_by_pixel(string? color)
    {
        Color32? ink = color == null ? null : Color.Parse(color);
        // Alpha runs from 0 to 255 along the brush, while the cast wraps the red: i = 37 gives 259
        // - 256 = 3.
        var brush = new PixelsData([.. Enumerable.Range(0, 256).Select(i => new Color32((byte)(i * 7), 255, (byte)i, (byte)i))], 256, 1);
        using var painting = new Bitmap(256, 256);
        for (var y = 0; y < 256; y++)
            for (var x = 0; x < 256; x++)
                painting[x, y] = new Color32((byte)y, (byte)(255 - y), (byte)(y * 3), (byte)((x + y) % 5 * 60));
        var mixed = painting.Pixels.ToArray();
        // The expected picture is worked out on a copy before stamping. The painting is 256 wide,
        // so (byte)i and i % 256 are both the column: pixel 300 takes brush pixel 44 with alpha
        // 44. Pixels with alpha 0 are skipped, because a stamp must leave them as they are.
        for (var i = 0; i < mixed.Length; i++)
            if (mixed[i].A != 0)
                mixed[i] = Blend.Mix(mixed[i], (ink ?? brush.Pixels[i % 256]) with { A = (byte)i });

        for (var y = 0; y < 256; y++)
            painting.Stamp(brush, 0, y, new BrushInk(ink));
        Assert.Equal(mixed, painting.Pixels);
    }

    /// <summary>
    /// Rail lays down the given color where the pattern is opaque. Sand scales that color by red /
    /// 200, so red 100 halves it to 50, 25, 0 and red 255 lifts it to 127, 63, 0. Pattern keeps its
    /// own 100, 7, 20. With alpha 0 the white picture stays.
    /// </summary>
    [Theory]
    [InlineData(DrawMode.Rail, 200, 255, "#643200ff")]
    [InlineData(DrawMode.Rail, 100, 0, "#ffffffff")]
    [InlineData(DrawMode.Sand, 200, 255, "#643200ff")]
    [InlineData(DrawMode.Sand, 100, 255, "#321900ff")]
    [InlineData(DrawMode.Sand, 255, 255, "#7f3f00ff")]
    [InlineData(DrawMode.Pattern, 100, 255, "#640714ff")]
    [InlineData(DrawMode.Pattern, 100, 0, "#ffffffff")]
    public void A_pattern_gives_its_shape_its_shade_or_itself(DrawMode mode, byte red, byte alpha, string left)
    {
        var (pattern, color) = (Plain(new Color32(red, 7, 20, alpha)), new Color32(100, 50, 0));
        if (mode == DrawMode.Rail)
            Paint.UseRail(pattern, 20, color);
        else if (mode == DrawMode.Sand)
            Paint.UseSand(Paint.PreReadTex(pattern), 20, color);
        else
            Paint.UsePattern(pattern, 20, color);
        _rig.Touch(50, 50);
        Assert.Equal(left, _rig.Picture[50, 50].ToString());
    }

    [Fact]
    public void A_pattern_stays_where_it_is_on_the_picture_however_the_finger_moves()
    {
        // The pattern repeats from column 0 of the picture, not from where the stroke begins:
        // columns 32 and 33 turn red, 34 and 35 stay white.
        var stripes = new Bitmap(4, 1);
        stripes[0, 0] = stripes[1, 0] = Black;
        Paint.UseRail(new Sprite(stripes), 20, Red);
        _rig.Draw(Skin, (30, 50), (90, 53), (61, 47));
        for (var x = 30; x < 90; x++)
            Assert.Equal(x % 4 < 2 ? Red : White, _rig.Picture[x, 50]);
    }

    [Fact]
    public void Scattered_shapes_vary_in_brightness_or_have_the_given_colors()
    {
        // A single color comes in four shades, with factors 0.775, 0.85, 0.925 and 1, so red 200
        // becomes 155, 170, 185 or 200. Colors given as a list are used unshaded.
        Paint.UseScatter(Plain(Black), new Color32(200, 100, 40));
        Assert.Equal(["#9b4d1fff", "#aa5522ff", "#b95c25ff", "#c86428ff"], Scattered().Order());
        Paint.Clear();
        Paint.UseScatter(Plain(Black), [Red, Black]);
        Assert.Equal(["#000000ff", "#ff0000ff"], Scattered().Order());
    }

    [Fact]
    public void Scattered_shapes_can_be_turned_and_scaled()
    {
        // Painted separates its pixels by spaces, so the length of the split is their number.
        Paint.UseScatterPro(Plain(Black, 5, 7), Red, rotateValue: 0, scaleValue: 0);
        _rig.Touch(100, 50);
        Assert.Equal(4 * 6, _rig.Painted.Split(' ').Length);

        var areas = new HashSet<int>();
        for (var i = 0; i < 8; i++)
        {
            Paint.Clear();
            Paint.UseScatterPro([Plain(Black, 20, 10), Plain(Black, 16, 8)], [Red], rotateValue: 1, scaleValue: 1);
            _rig.Touch(i % 2 * 50 + 70, 50);
            areas.Add(_rig.Painted.Split(' ').Length);
        }
        // Eight touches must give at least four different areas, none larger than the 200 pixels
        // of the bigger shape.
        Assert.InRange(areas.Count, 4, 8);
        Assert.InRange(areas.Max(), 20, 20 * 10);
    }

    [Fact]
    public void A_rainbow_runs_through_clean_colors_from_the_chosen_one_on_and_leaves_that()
    {
        var blue = new Color32(47, 134, 224);
        Paint.UseRainbow(Plain(Black));
        Paint.SetColor(blue);
        var strongest = new HashSet<string>();
        for (var row = 10; row < 90; row += 20)
            for (var x = 10; x < 190; x += 2)
            {
                _rig.Touch(x, row);
                var color = _rig.Picture[x, row];
                int[] channels = [color.R, color.G, color.B];
                Assert.All(channels, channel => Assert.InRange(channel, 50, 254));
                Assert.True(channels.Max() - channels.Min() > 100, $"{color} is dull");
                // The set is empty at the first touch alone, and there the rainbow must begin near
                // the chosen blue.
                if (strongest.Count == 0)
                    Assert.True(color.B > 200 && color.R < 100, $"{color} isn't like the chosen one");
                // The key joins the places of the strongest and the weakest channel: "20" means
                // that blue leads and red is weakest.
                strongest.Add($"{Array.IndexOf(channels, channels.Max())}{Array.IndexOf(channels, channels.Min())}");
            }
        Assert.True(strongest.Count >= 4);
        Assert.Equal(blue, Paint.GetColor());
    }

    [Fact]
    public void A_sticker_keeps_its_colors_unless_there_are_several_new_ones()
    {
        Paint.UsePaster(Plain(Black), autoPaster: true);
        Paint.SetColor(Red);
        _rig.Touch(50, 50);
        Assert.Equal(Black, _rig.Picture[50, 50]);
        // With a list of further colors the sticker takes the first argument, here Red.
        Paint.SetColor(Red, [White]);
        _rig.Touch(50, 50);
        Assert.Equal(Red, _rig.Picture[50, 50]);
    }

    [Fact]
    public void A_sticker_is_pasted_on_the_picture_alone_through_what_lies_over_it()
    {
        _rig.Host.Root.Add("Dragged", new BoxCollider { Size = (9, 9) }, new ClearByTexture());
        Paint.UsePaster(Plain(Black), autoPaster: false);
        _rig.Touch(50, 50);
        Paint.Paster((3, 0));
        Assert.Equal("", _rig.Painted);
        // The place is in scene units. It fits 100 pixels to a unit around a middle at (100, 50):
        // 100 - 9.5 = 90.5 and 50 + 20.5 = 70.5, cut to 90 and 70.
        Paint.Paster((-0.095f, 0.205f));
        Assert.Equal("90,70", _rig.Painted);
        Paint.UsePencil(5);
        Paint.Paster((0, 0));
        Assert.Equal("90,70", _rig.Painted);
    }

    /// <summary>
    /// The stamp is a single pixel, so _BrushSize shows in the spacing alone: about 3 pixels for
    /// size 5 and 11 for size 20. Size 26 exceeds the gap of 25, which leaves just the end point.
    /// </summary>
    [Theory]
    [InlineData(5, "12,50 15,50 18,50 21,50 24,50 27,50 30,50 33,50 35,50")]
    [InlineData(20, "20,50 31,50 35,50")]
    [InlineData(26, "35,50")]
    public void A_line_of_stamps_fills_the_gap_between_two_frames(int brushSize, string painted)
    {
        Paint.UseBrush(Plain(Black));
        Paint._BrushSize = brushSize;
        _rig.Draw(Skin, (10, 50), (35, 50));
        Assert.Equal("10,50 " + painted, _rig.Painted);
    }

    [Theory]
    [InlineData(DrawMode.Spray, 6)]
    [InlineData(DrawMode.Scatter, 7)]
    public void Loose_shapes_come_one_after_the_other_while_the_mouse_rests(DrawMode mode, int count)
    {
        // Each blot is so faint that it changes the picture even where others are.
        Paint.UseScatter(Plain(new Color32(0, 0, 0, 20)));
        // Set after UseScatter, so that both modes work with the same faint shape.
        Paint._DrawMode = mode;
        var (stamps, before) = (0, Darkness());
        _rig.Driver.Press(_rig.At(100, 50));
        for (var frame = 0; frame < 59; frame++)
        {
            // This counts frames in which the picture changed, so two blots in one frame would
            // count once.
            stamps += Darkness() == before ? 0 : 1;
            before = Darkness();
            _rig.Driver.Frame();
        }
        Assert.InRange(stamps, count - 1, count);

        int Darkness() => _rig.Picture.Pixels.ToArray().Sum(pixel => 255 - pixel.G);
    }

    /// <summary>
    /// Gives the distinct colors other than white after forty touches in two places, enough for the
    /// varying shades to turn up.
    /// </summary>
    private HashSet<string> Scattered()
    {
        for (var i = 0; i < 40; i++)
            _rig.Touch(50 + i % 2 * 100, 50);
        return [.. _rig.Picture.Pixels.ToArray().Where(pixel => pixel != White).Select(pixel => pixel.ToString())];
    }
}
