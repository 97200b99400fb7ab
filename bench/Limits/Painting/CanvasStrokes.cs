/*
 * Mean time of a frame in which two strokes go on at once on a blank page, for the slowest of five
 * brushes. The private Measure gives each brush a timer and a sheet of its own, begins a pair of
 * strokes, leads them round two mirrored circles and lifts both before the next pair. Only the
 * Continue calls are timed, not Begin or Lift.
 */
using Playhouse.Games.ColoringBook;
using Stage;

namespace Bench.Limits;

/// <summary>Two quick fingers in far corners of a page of the coloring book, with the tool that takes longest.</summary>
internal sealed class CanvasStrokes : ILimit
{
    private const int Strokes = 4;
    private const int FramesAStroke = 20;

    /// <summary>Radius of each finger's circle in pixels: it moves by 150 in a frame.</summary>
    private const float Radius = 250;
    /// <summary>
    /// Radians a frame: 250 * 0.6 gives the 150 px, and 20 frames make 12 radians, almost two
    /// turns.
    /// </summary>
    private const float Turn = 0.6f;

    public string Name => "two strokes of 150 px in far corners of a coloring page";
    public double Max => 2;
    public string Unit => "ms a frame";

    public double Measure() =>
        new CanvasBrush[] { new PaintBrush(), new Crayon(), new Pencil(), new SprayCan(), new PatternRoller() }.Max(Measure);

    private static double Measure(CanvasBrush brush)
    {
        using var timer = new PaintingTimer(PageConfig.Width, PageConfig.Height);
        var sheet = new Sheet(timer.Painting, PageAreas.Blank(PageConfig.Width, PageConfig.Height));
        var pattern = new Bitmap(256, 256) { IsOpaque = true };
        var spent = 0.0;
        // The first stroke warms up.
        for (var stroke = -1; stroke < Strokes; stroke++)
        {
            var color = new Color(stroke / (float)Strokes, 0.4f, 0.8f);
            var line = new LineConfig { Brush = brush, Color = color, Texture = new Sprite(pattern) };
            var (left, right) = (sheet.Begin(line, PlaceAt(0)), sheet.Begin(line, Opposite(PlaceAt(0))));
            for (var frame = 1; frame <= FramesAStroke; frame++)
            {
                var place = PlaceAt(frame);
                var time = timer.Measure(() =>
                {
                    left.Continue(place, HostClock.SteadyFrame);
                    right.Continue(Opposite(place), HostClock.SteadyFrame);
                });
                if (stroke >= 0)
                    spent += time;
            }
            left.Lift();
            right.Lift();
        }
        return spent / (Strokes * FramesAStroke);
    }

    /// <summary>
    /// The circle's center is (250, 250), so it just reaches the edges at x = 0 and y = 0. Frame 0
    /// is at (500, 250).
    /// </summary>
    private static Vector2 PlaceAt(int frame) =>
        new Vector2(MathF.Cos(frame * Turn), MathF.Sin(frame * Turn)) * Radius + Vector2.One * Radius;

    /// <summary>
    /// Mirrors through the middle of the page: (500, 250) becomes (Width - 500, Height - 250).
    /// </summary>
    private static Vector2 Opposite(Vector2 place) => new Vector2(PageConfig.Width, PageConfig.Height) - place;
}
