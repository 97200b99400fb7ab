using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class MagicStickTests : IDisposable
{
    private static readonly Color32 _navy = new(27, 31, 94);

    private readonly TestHost _host = new();

    public void Dispose() => _host.Dispose();

    [Fact]
    public void It_colors_all_of_an_area_from_the_finger_outwards_also_after_the_lift()
    {
        var paper = new Paper(areas: 2);
        var fill = paper.Sheet.Begin(LineWith(_navy), (20, 150));
        fill.Lift();
        Assert.Equal(_navy, paper.Paint[20, 150]);
        Assert.Equal(Paper.White, paper.Paint[199, 299]);
        Assert.NotNull(fill.PickEdge());

        for (var time = 0f; time < 0.3f; time += HostClock.SteadyFrame)
            fill.Continue((20, 150), HostClock.SteadyFrame);
        Assert.True(fill.IsOver);
        Assert.Equal(paper.Picture.Length / 2, paper.Picture.Count(pixel => pixel == _navy));
    }

    [Fact]
    public void Dark_fills_side_by_side_leave_nothing_light()
    {
        var paper = new Paper(areas: 7);
        paper.Draw(new LineConfig { Brush = new Crayon(), Color = new Color32(255, 240, 120) }, (10, 150), (390, 150));
        for (var x = 20; x < 400; x += 57)
            paper.Draw(LineWith(new Color32((byte)(x / 4), 20, 60)), (x, 150));

        Assert.All(paper.Picture, pixel => Assert.Equal(20, pixel.G));
    }

    [Theory]
    [InlineData("PaintBrush")]
    [InlineData("Pencil")]
    [InlineData("Crayon")]
    public void On_a_blank_sheet_it_floods_the_touched_color_up_to_closed_lines_and_under_their_edges(string tool)
    {
        var paper = new Paper();
        var red = new Color32(230, 30, 40);
        paper.Draw(new LineConfig { Brush = Tools.Named(tool), Color = red }, Paper.Circle((200, 150), 90));
        var light = LightPixels();
        paper.Draw(LineWith(_navy), (5, 5));

        Assert.Equal(Paper.White, paper.Paint[200, 150]);
        Assert.Equal(_navy, paper.Paint[399, 299]);
        // The rim of the line, outside.
        Assert.True(LightPixels() < light * 0.03f, $"{LightPixels()} of {light} light pixels are left");

        int LightPixels()
        {
            var count = 0;
            for (var y = 0; y < 300; y++)
                for (var x = 0; x < 400; x++)
                    if (Vector2.Distance((x, y), (200, 150)) > 97 && paper.Paint[x, y].G > 90)
                        count++;
            return count;
        }
    }

    [Fact]
    public void Finish_brings_a_fill_to_its_end_at_once()
    {
        var paper = new Paper();
        var fill = paper.Sheet.Begin(LineWith(_navy), (399, 0));
        paper.Sheet.Finish();

        Assert.True(fill.IsOver);
        Assert.All(paper.Picture, pixel => Assert.Equal(_navy, pixel));
        paper.Sheet.Undo();
        Assert.All(paper.Picture, pixel => Assert.Equal(Paper.White, pixel));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void A_second_fill_in_quick_succession_meets_the_first_one_at_its_end(int areas)
    {
        var paper = new Paper(areas: areas);
        var red = new Color32(230, 30, 40);
        paper.Sheet.Begin(LineWith(red), (5, 5)).Lift();
        paper.Draw(LineWith(_navy), (150, 150));
        Assert.Equal(paper.Picture.Length / areas, paper.Picture.Count(pixel => pixel == _navy));

        paper.Sheet.Undo();
        Assert.Equal(paper.Picture.Length / areas, paper.Picture.Count(pixel => pixel == red));
    }

    [Theory]
    [InlineData(1)]
    [InlineData(2)]
    public void Only_what_was_just_filled_waits_until_it_takes_another_color(int areas)
    {
        var paper = new Paper(areas: areas);
        paper.Draw(new LineConfig { Brush = new PaintBrush(), Color = Color.Black }, (200, 0), (200, 299));
        var red = new Color32(230, 30, 40);
        paper.Sheet.Begin(LineWith(red), (5, 5));
        paper.Sheet.Begin(LineWith(_navy), (50, 150));
        paper.Sheet.Begin(LineWith(_navy), (350, 150));

        Assert.Equal([red, _navy], [paper.Paint[50, 150], paper.Paint[350, 150]]);
    }

    [Theory]
    [InlineData(230, 30, 40)]
    [InlineData(30, 140, 60)]
    public void Of_quick_fills_in_one_place_the_last_one_stays(byte red, byte green, byte blue)
    {
        var (paper, last) = (new Paper(), new Color32(red, green, blue));
        Color32[] colors = [new(230, 30, 40), _navy, last];
        var fills = Array.ConvertAll(colors, color => paper.Sheet.Begin(LineWith(color), (200, 150)));
        for (var time = 0f; time < 1; time += HostClock.SteadyFrame)
            foreach (var fill in fills)
                fill.Continue((200, 150), HostClock.SteadyFrame);

        Assert.All(paper.Picture, pixel => Assert.Equal(last, pixel));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(0.2f)]
    [InlineData(1)]
    public void A_fill_that_waits_is_a_step_of_its_own(float seconds)
    {
        var (paper, red, green) = (new Paper(areas: 2), new Color32(230, 30, 40), new Color32(30, 140, 60));
        paper.Draw(LineWith(red), (50, 150));
        FingerStroke[] fills = [paper.Sheet.Begin(LineWith(_navy), (50, 150)), paper.Sheet.Begin(LineWith(green), (350, 150))];
        for (var time = 0f; time < seconds; time += HostClock.SteadyFrame)
            foreach (var fill in fills)
                fill.Continue(default, HostClock.SteadyFrame);
        paper.Sheet.Undo();

        Assert.Equal((2, red, green), (paper.Sheet.StepsBack, paper.Paint[50, 150], paper.Paint[350, 150]));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void Of_two_fills_that_wait_an_undo_takes_back_only_the_last(bool isPaintedOver)
    {
        var (paper, red) = (new Paper(areas: 2), new Color32(230, 30, 40));
        foreach (var color in (Color32[])[red, _navy])
            foreach (var x in (float[])[50, 350])
                paper.Sheet.Begin(LineWith(color), (x, 150));
        if (isPaintedOver)
        {
            paper.Draw(new LineConfig { Brush = new PaintBrush(), Color = Paper.Yellow }, (350, 20));
            paper.Sheet.Undo();
        }
        paper.Sheet.Undo();

        Assert.Equal([_navy, red], [paper.Paint[50, 150], paper.Paint[350, 150]]);
    }

    [Fact]
    public void What_is_drawn_lies_over_a_fill_that_waited()
    {
        var paper = new Paper();
        paper.Draw(LineWith(new Color32(230, 30, 40)), (200, 150));
        var fill = paper.Sheet.Begin(LineWith(_navy), (200, 150));
        paper.Draw(new LineConfig { Brush = new PaintBrush(), Color = Paper.Yellow }, (100, 150), (300, 150));
        fill.Continue(default, 1);

        Assert.Equal(((Color32)Paper.Yellow, _navy), (paper.Paint[200, 150], paper.Paint[200, 10]));
    }

    private static LineConfig LineWith(Color32 color) => new() { Brush = new MagicStick(), Color = color };
}
