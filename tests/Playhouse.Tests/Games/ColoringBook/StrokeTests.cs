using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class StrokeTests : IDisposable
{
    private static readonly Color32 _red = new(230, 60, 70);

    private readonly TestHost _host = new();
    private readonly Paper _paper = new(areas: 2);

    public static TheoryData<string> Painting => ["PaintBrush", "Crayon", "Pencil", "SprayCan", "PatternRoller"];

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("PaintBrush", 35, 0)]
    [InlineData("PaintBrush", 35, 2.9f)]
    [InlineData("Pencil", 5, 1.3f)]
    public void A_circle_in_twelve_moves_is_round(string tool, float halfWidth, float start)
    {
        const float Radius = 100;
        Vector2 middle = (200, 150);
        var paper = new Paper();
        paper.Draw(LineWith(tool), Paper.Circle(middle, Radius, start));

        for (var angle = 0f; angle < MathF.Tau; angle += 0.01f)
        {
            Assert.False(IsPainted(Radius + halfWidth + 2.5f), $"thick at {angle}");
            Assert.True(IsPainted(Radius + halfWidth - 2.5f), $"thin at {angle}");
            Assert.True(IsPainted(Radius - halfWidth + 2.5f), $"thin inside at {angle}");
            Assert.False(IsPainted(Radius - halfWidth - 2.5f), $"thick inside at {angle}");

            bool IsPainted(float distance)
            {
                var place = middle + Paper.Way(angle) * distance;
                return paper.Paint[(int)place.X, (int)place.Y].G < 240;
            }
        }
    }

    [Fact]
    public void A_square_of_quick_straight_lines_has_plain_corners()
    {
        var paper = new Paper();
        paper.Draw(LineWith("Pencil"),
            (100, 50), (200, 50), (300, 50), (300, 150), (300, 250), (200, 250), (100, 250), (100, 150), (100, 50));

        for (var y = 0; y < 300; y++)
            for (var x = 0; x < 400; x++)
                if (x is < 93 or > 307 or > 107 and < 293 && y is < 43 or > 257 or > 57 and < 243)
                    Assert.Equal(Paper.White, paper.Paint[x, y]);
    }

    [Theory]
    [MemberData(nameof(Painting))]
    public void It_paints_from_the_press_to_where_the_finger_lifts(string tool)
    {
        var stroke = _paper.Sheet.Begin(LineWith(tool), (50, 150));
        Assert.True(HasPaintAround(50, 150));

        stroke.Continue((120, 150), HostClock.SteadyFrame);
        stroke.Lift();
        Assert.True(HasPaintAround(120, 150));
        Assert.True(stroke.IsOver);
    }

    [Theory]
    [InlineData("PaintBrush", true)]
    [InlineData("Crayon", true)]
    [InlineData("PatternRoller", true)]
    [InlineData("Pencil", false)]
    [InlineData("SprayCan", false)]
    public void Wide_tools_stay_in_the_area_where_they_began(string tool, bool stays)
    {
        _paper.Draw(LineWith(tool), (100, 150), (180, 150), (300, 150), (390, 150));

        Assert.Equal(stays, !HasPaintIn(200, 400));
        Assert.True(HasPaintIn(190, 200));
    }

    [Theory]
    [InlineData("PaintBrush", true)]
    [InlineData("Crayon", false)]
    public void A_stroke_is_even_where_it_crosses_itself_and_the_next_one_makes_crayon_denser(string tool, bool coversAtOnce)
    {
        _paper.Draw(LineWith(tool), (50, 150), (150, 150));
        var once = _paper.Picture;
        _paper.Sheet.Undo();
        _paper.Draw(LineWith(tool), (50, 150), (150, 150), (50, 150), (150, 150));
        Assert.Equal(once, _paper.Picture);

        _paper.Draw(LineWith(tool), (50, 150), (150, 150));
        Assert.Equal(coversAtOnce, Darkness(once) == Darkness(_paper.Picture));

        // Along the middle: every stroke makes the soft edges denser.
        int Darkness(Color32[] picture) => picture.Skip(150 * _paper.Paint.Width + 50).Take(100).Sum(p => 255 - p.G);
    }

    [Fact]
    public void A_finger_that_leaves_the_paper_and_comes_back_elsewhere_draws_no_line_between()
    {
        var paper = new Paper();
        paper.Draw(LineWith("Pencil"), (100, 280), (100, 330), (200, 400), (300, 330), (300, 280));

        Assert.True(paper.Paint[100, 290].G < 240);
        Assert.True(paper.Paint[300, 290].G < 240);
        for (var x = 120; x < 280; x++)
            Assert.Equal(Paper.White, paper.Paint[x, 290]);
    }

    [Fact]
    public void A_stroke_under_way_keeps_its_tool_and_color()
    {
        var line = LineWith("PaintBrush");
        var stroke = _paper.Sheet.Begin(line, (50, 150));
        line.Brush = new Pencil();
        line.Color = Color.White;
        line.Scale = 2;
        stroke.Continue((150, 150), HostClock.SteadyFrame);
        stroke.Lift();

        Assert.Equal(_red, _paper.Paint[150, 180]);
        Assert.Equal(Paper.White, _paper.Paint[100, 190]);
    }

    [Fact]
    public void Spray_grows_denser_under_a_resting_finger()
    {
        var stroke = _paper.Sheet.Begin(LineWith("SprayCan"), (200, 150));
        var atOnce = _paper.Picture.Count(p => p != Paper.White);
        for (var i = 0; i < 30; i++)
            stroke.Continue((200, 150), HostClock.SteadyFrame);

        Assert.True(_paper.Picture.Count(p => p != Paper.White) > 3 * atOnce);
    }

    [Fact]
    public void A_pattern_lies_still_on_the_page_whichever_stroke_lays_it_bare()
    {
        var line = LineWith("PatternRoller");
        _paper.Draw(line, (60, 100), (90, 120));
        _paper.Draw(line, (70, 130), (70, 170));

        for (var y = 80; y < 180; y++)
            Assert.Equal(PatternAt(70, y), _paper.Paint[70, y]);
    }

    [Fact]
    public void A_sticker_hangs_at_the_finger_until_it_is_stamped_in_its_own_colors()
    {
        var sticker = new Bitmap(40, 20);
        sticker.Fill(new Color32(10, 200, 30));
        sticker[0, 0] = default;
        var line = LineWith("StickerStamp");
        line.Texture = new Sprite(sticker);

        var stroke = _paper.Sheet.Begin(line, (100, 100));
        stroke.Continue((390, 150), HostClock.SteadyFrame);
        Assert.Same(line.Texture, stroke.Held);
        Assert.Equal(0, _paper.Sheet.Version);
        stroke.Lift();
        Assert.Null(stroke.Held);

        Assert.Equal(Paper.White, _paper.Paint[370, 140]);
        Assert.Equal(30 * 20 - 1, PagePicture.Make(_paper.Paint).Pixels.Count(new Color32(10, 200, 30)));

        _paper.Draw(line, (100, 100), (-5, 100));
        Assert.Equal(Paper.White, _paper.Paint[5, 100]);
    }

    [Theory]
    [MemberData(nameof(Painting))]
    public void Painting_makes_no_garbage(string tool)
    {
        var stroke = _paper.Sheet.Begin(LineWith(tool), (100, 150));
        var frame = 0;
        Move();
        Assert.Equal(0, Garbage.Of(Move));

        void Move()
        {
            for (var end = frame + 30; frame < end; frame++)
                stroke.Continue((Vector2)(200, 150) + Paper.Way(frame * 0.5f) * 100, HostClock.SteadyFrame);
        }
    }

    private static Color32 PatternAt(int x, int y) => new((byte)(x % 16), (byte)(y % 16), 0);

    private static LineConfig LineWith(string tool)
    {
        var pattern = new Bitmap(16, 16) { IsOpaque = true };
        for (var i = 0; i < 256; i++)
            pattern[i % 16, i / 16] = PatternAt(i % 16, i / 16);
        return new LineConfig { Brush = Tools.Named(tool), Color = _red, Texture = new Sprite(pattern) };
    }

    private bool HasPaintIn(int left, int right)
    {
        for (var y = 0; y < _paper.Paint.Height; y++)
            for (var x = left; x < right; x++)
                if (_paper.Paint[x, y] != Paper.White)
                    return true;
        return false;
    }

    private bool HasPaintAround(int x, int y) =>
        Bitmap.Of(_paper.Paint, new Rect(x - 4, y - 4, 8, 8)).Pixels.ContainsAnyExcept(Paper.White);
}
