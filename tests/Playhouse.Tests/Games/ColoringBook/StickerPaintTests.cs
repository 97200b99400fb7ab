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
    [InlineData(1)]
    [InlineData(2)]
    public void Fills_flow_behind_a_sticker_and_leave_it_whole(int areas)
    {
        var paper = new Paper(areas: areas);
        Stick(paper);
        foreach (var color in (Color32[])[new(230, 30, 40), Paper.White, new(250, 240, 90), _navy])
            foreach (var x in (int[])[5, 395])
                paper.Draw(new LineConfig { Brush = new MagicStick(), Color = color }, (x, 150));

        var expected = new Paper();
        expected.Paint.Fill(_navy);
        Stick(expected);
        AssertAlike(expected, paper);
    }

    [Theory]
    [InlineData("PaintBrush")]
    [InlineData("Crayon")]
    [InlineData("PatternRoller")]
    public void A_wide_stroke_from_beside_a_sticker_runs_behind_it(string tool)
    {
        var line = new LineConfig { Brush = Tools.Named(tool), Color = _navy };
        Vector2[] places = [(100, 150), (180, 170), (300, 150)];
        var expected = new Paper();
        expected.Draw(line, places);
        Stick(expected);

        var paper = new Paper();
        Stick(paper);
        DrawBackAndForth(paper, line, places);
        AssertAlike(expected, paper);
    }

    [Theory]
    [InlineData("PaintBrush")]
    [InlineData("Crayon")]
    [InlineData("PatternRoller")]
    public void A_wide_stroke_from_a_sticker_stays_on_stickers_across_the_areas_of_the_page(string tool)
    {
        var paper = new Paper(areas: 2);
        Stick(paper);
        var before = paper.Picture;
        DrawBackAndForth(paper, new LineConfig { Brush = Tools.Named(tool), Color = _navy }, (180, 150), (230, 150), (350, 150));

        Assert.Equal(before.Select(pixel => pixel.A), paper.Picture.Select(pixel => pixel.A));
        Assert.All(before.Zip(paper.Picture).Where(pair => pair.First.A == 255), pair => Assert.Equal(pair.First, pair.Second));
        Assert.True(Difference(before[150 * 400 + 225], paper.Paint[225, 150]) > 100);
    }

    [Theory]
    [InlineData("PaintBrush", 200)]
    [InlineData("Crayon", 200)]
    [InlineData("PaintBrush", 158)]
    public void White_rubs_a_sticker_away_and_leaves_the_paint_beside_it(string tool, int start)
    {
        // What is left is a hole in the paint, of the sticker's shape.
        var expected = new Paper();
        expected.Paint.Fill(_navy);
        var hole = Paper.Sticker();
        foreach (ref var pixel in hole.Edit())
            pixel = Paper.White with { A = pixel.A };
        expected.Draw(new LineConfig { Brush = new StickerStamp(), Texture = new Sprite(hole) }, _middle);

        var paper = new Paper(areas: 2);
        paper.Paint.Fill(_navy);
        Stick(paper);
        DrawBackAndForth(paper, new LineConfig { Brush = Tools.Named(tool), Color = Color.White },
            (start, 150), (250, 170), (150, 170), (150, 130), (250, 130), (250, 190), (150, 190), (150, 110), (250, 110), (250, 150),
            (150, 150));
        AssertAlike(expected, paper, tolerance: 24);
        Assert.All(paper.Picture, pixel => Assert.Equal(255, pixel.A));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void The_magic_stick_changes_nothing_on_a_sticker(int areas)
    {
        var paper = new Paper(areas: areas);
        Stick(paper);
        var before = paper.Picture;
        paper.Draw(new LineConfig { Brush = new Pencil(), Color = _navy }, (20, 20), (50, 50));
        paper.Sheet.Undo();
        foreach (var color in (Color32[])[_navy, Paper.White])
            paper.Draw(new LineConfig { Brush = new MagicStick(), Color = color }, _middle);

        Assert.Equal(before, paper.Picture);
        Assert.True(paper.Sheet.CanRedo);
    }

    /// <summary>Takes the stroke back and brings it again, which must be exact.</summary>
    private static void DrawBackAndForth(Paper paper, LineConfig line, params ReadOnlySpan<Vector2> places)
    {
        var before = paper.Picture;
        paper.Draw(line, places);
        var after = paper.Picture;
        paper.Sheet.Undo();
        Assert.Equal(before, paper.Picture);
        paper.Sheet.Redo();
        Assert.Equal(after, paper.Picture);
    }

    private static void AssertAlike(Paper expected, Paper paper, int tolerance = 8)
    {
        foreach (var (wanted, pixel) in expected.Picture.Zip(paper.Picture))
            Assert.True(Difference(wanted, pixel) < tolerance, $"{pixel} instead of {wanted}");
    }

    private static int Difference(Color32 a, Color32 b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B);

    private static void Stick(Paper paper) =>
        paper.Draw(new LineConfig { Brush = new StickerStamp(), Texture = new Sprite(Paper.Sticker()) }, _middle);
}
