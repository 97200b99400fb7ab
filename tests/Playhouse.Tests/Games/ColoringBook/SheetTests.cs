using Playhouse.Games.ColoringBook;

namespace Playhouse.Tests.Games.ColoringBook;

public sealed class SheetTests : IDisposable
{
    private const int Steps = 20;

    private static readonly LineConfig _brush = new() { Brush = new PaintBrush(), Color = Color.Black };

    private readonly TestHost _host = new();
    private readonly Paper _paper = new(areas: 3);

    private Sheet Sheet => _paper.Sheet;

    public void Dispose() => _host.Dispose();

    [Fact]
    public void Twenty_steps_of_all_tools_lead_back_to_white_and_forth_again()
    {
        CanvasBrush[] tools = [new PaintBrush(), new Crayon(), new StickerStamp(), new Pencil(), new SprayCan(), new MagicStick()];
        var sticker = new Sprite(Paper.Sticker());
        var pictures = new List<Color32[]> { _paper.Picture };
        for (var i = 0; i < Steps; i++)
        {
            var color = new Color(i / 30f, 0.7f - i / 40f, 0.2f);
            var line = new LineConfig { Brush = tools[i % tools.Length], Color = color, Texture = sticker };
            _paper.Draw(line, (i * 19, 30 + i * 10), (i * 15, 200), (390 - i * 10, 100));
            pictures.Add(_paper.Picture);
        }

        for (var i = Steps - 1; i >= 0; i--)
        {
            Assert.True(Sheet.CanUndo);
            Sheet.Undo();
            Assert.True(pictures[i].SequenceEqual(_paper.Picture), $"step {i}");
        }
        Assert.False(Sheet.CanUndo);

        for (var i = 1; i <= Steps; i++)
        {
            Assert.True(Sheet.CanRedo);
            Sheet.Redo();
            Assert.True(pictures[i].SequenceEqual(_paper.Picture), $"step {i} again");
        }
        Assert.False(Sheet.CanRedo);
    }

    [Fact]
    public void Strokes_that_overlap_in_time_are_one_step()
    {
        var first = Sheet.Begin(_brush, (50, 50));
        var second = Sheet.Begin(_brush, (350, 250));
        first.Lift();
        var third = Sheet.Begin(_brush, (200, 150));
        second.Lift();
        third.Lift();
        _paper.Draw(_brush, (50, 250));

        Sheet.Undo();
        Assert.NotEqual(Paper.White, _paper.Paint[50, 50]);
        Sheet.Undo();
        Assert.All(_paper.Picture, pixel => Assert.Equal(Paper.White, pixel));
    }

    [Fact]
    public void Undo_in_the_middle_of_a_stroke_ends_it_and_takes_it_back()
    {
        _paper.Draw(_brush, (50, 50));
        var before = _paper.Picture;
        var stroke = Sheet.Begin(_brush, (50, 200));
        Sheet.Undo();
        Assert.True(stroke.IsOver);
        stroke.Continue((100, 200), HostClock.SteadyFrame);

        Assert.Equal(before, _paper.Picture);
    }

    [Fact]
    public void Only_what_changes_the_paint_is_a_step_and_forgets_what_was_taken_back()
    {
        _paper.Draw(_brush, (50, 50));
        Sheet.Undo();
        _paper.Draw(new LineConfig { Brush = new PaintBrush(), Color = Color.White }, (50, 50), (90, 90));
        Assert.False(Sheet.CanUndo);
        Assert.True(Sheet.CanRedo);

        _paper.Draw(_brush, (200, 150));
        Assert.False(Sheet.CanRedo);
        Sheet.Redo();
        Assert.Equal(Paper.White, _paper.Paint[50, 50]);
    }

    [Fact]
    public void The_version_grows_with_every_change_and_rests_with_the_finger()
    {
        var stroke = Sheet.Begin(_brush, (50, 50));
        var version = Sheet.Version;
        stroke.Continue((50, 50), HostClock.SteadyFrame);
        stroke.Lift();
        Assert.Equal(version, Sheet.Version);

        Sheet.Undo();
        Assert.True(Sheet.Version > version);
    }
}
