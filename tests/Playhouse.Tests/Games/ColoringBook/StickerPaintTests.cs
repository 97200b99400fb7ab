using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class StickerPaintTests : IDisposable
{
    private static readonly Vector2 _middle = (200, 150);
    private static readonly Color32 _navy = new(27, 31, 94);

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void A_sticker_lies_over_the_lines_until_it_is_painted_over()
    {
        var paper = new Paper();
        var lines = new Bitmap(400, 300);
        lines.Fill(Color.Black);
        Stick(paper);
        Assert.Equal((Color32)Paper.Yellow, Shown());

        paper.Draw(new LineConfig { Brush = new PaintBrush(), Color = Color.White }, _middle);
        Assert.Equal((Color32)Color.Black, Shown());

        paper.Sheet.Undo();
        Assert.Equal((Color32)Paper.Yellow, Shown());

        Color32 Shown() => PagePicture.Make(paper.Paint, lines)[200, 150];
    }

    [Fact]
    public void Fine_tools_draw_on_a_sticker_and_white_rubs_it_away()
    {
        foreach (var tool in (CanvasBrush[])[new Pencil(), new SprayCan()])
        {
            var paper = new Paper();
            Stick(paper);
            paper.Draw(new LineConfig { Brush = tool, Color = _navy }, _middle);
            Assert.DoesNotContain(AroundMiddle(paper), pixel => pixel.A > 0);

            paper.Draw(new LineConfig { Brush = tool, Color = Color.White }, _middle);
            Assert.Contains(AroundMiddle(paper), pixel => pixel == Paper.White);
        }

        static IEnumerable<Color32> AroundMiddle(Paper paper) =>
            from x in Enumerable.Range(-3, 7) from y in Enumerable.Range(-3, 7) select paper.Paint[200 + x, 150 + y];
    }

    [Theory]
    [InlineData(1, 5)]
    [InlineData(1, 200)]
    [InlineData(2, 5)]
    public void Fills_flow_behind_a_sticker_and_leave_it_whole(int areas, int tap)
    {
        var paper = new Paper(areas: areas);
        Stick(paper);
        foreach (var color in (Color32[])[new(230, 30, 40), Paper.White, new(250, 240, 90), _navy])
            foreach (var x in (int[])[tap, 400 - tap])
                paper.Draw(new LineConfig { Brush = new MagicStick(), Color = color }, (x, 150));

        var expected = new Paper();
        expected.Paint.Fill(_navy);
        Stick(expected);
        foreach (var (wanted, pixel) in expected.Picture.Zip(paper.Picture))
            Assert.True(Difference(wanted, pixel) < 8, $"{pixel} instead of {wanted}");
    }

    private static int Difference(Color32 a, Color32 b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B);

    private static void Stick(Paper paper) =>
        paper.Draw(new LineConfig { Brush = new StickerStamp(), Texture = new Sprite(Paper.Sticker()) }, _middle);
}
