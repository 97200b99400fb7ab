using Playhouse.Games.ColoringBook;
using Stage;

namespace Bench.Limits;

/// <summary>The magic stick on a blank sheet with some crayon on it, and the step back. Its longest frame counts.</summary>
internal sealed class CanvasFills : ILimit
{
    private const int Fills = 5;

    public string Name => "the largest fill of the coloring book, and its undo";
    public double Max => 10;
    public string Unit => "ms in its longest frame";

    public double Measure()
    {
        using var timer = new PaintingTimer(PageConfig.Width, PageConfig.Height);
        var sheet = new Sheet(timer.Painting, PageAreas.Blank(PageConfig.Width, PageConfig.Height));
        var crayon = sheet.Begin(new LineConfig { Brush = new Crayon(), Color = Color.Parse("#e8434f") }, (100, 100));
        for (var x = 100; x < PageConfig.Width; x += 100)
            crayon.Continue((x, 500 + 400 * MathF.Sin(x)), HostClock.SteadyFrame);
        crayon.Lift();

        var stick = new LineConfig { Brush = new MagicStick(), Color = Color.Parse("#1b1f5e") };
        // What else the machine does only slows.
        return Enumerable.Range(0, Fills).Min(_ => LongestFrame(timer, sheet, stick));
    }

    private static double LongestFrame(PaintingTimer timer, Sheet sheet, LineConfig stick)
    {
        FingerStroke fill = null!;
        var longest = timer.Measure(() => fill = sheet.Begin(stick, (10, 10)));
        while (!fill.IsOver)
            longest = Math.Max(longest, timer.Measure(() =>
            {
                fill.Continue((10, 10), HostClock.SteadyFrame);
                // As the undo button asks in every frame: this closes the step.
                _ = sheet.CanUndo;
            }));
        return Math.Max(longest, timer.Measure(sheet.Undo));
    }
}
