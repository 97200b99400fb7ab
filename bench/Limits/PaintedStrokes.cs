/*
 * Mean time of one stroke of 100 px with a soft brush, each from another place and in another
 * color. Frames below zero only warm up.
 */
using Director.Trials;
using Stage;

namespace Bench.Limits;

/// <summary>A quick finger with a soft brush on a picture that is being shown.</summary>
internal sealed class PaintedStrokes : ILimit
{
    private const int WarmUpFrames = 100;
    private const int Frames = 300;

    private static readonly Vector2 _way = (100, 0);

    public string Name => "a soft stroke of 100 px on a picture of 1024 x 512";
    public double Max => 1;
    public string Unit => "ms a frame";

    public double Measure()
    {
        using var timer = new PaintingTimer(1024, 512);
        var brush = new SoftBrush(64);
        var spent = 0.0;
        for (var frame = -WarmUpFrames; frame < Frames; frame++)
        {
            // Timed strokes start at x 40 to 839 and y 40 to 439, so they end inside the picture;
            // negative frames give negative remainders.
            var from = new Vector2(40 + frame * 37 % 800, 40 + frame * 23 % 400);
            var time = timer.Measure(() => brush.Stroke(timer.Painting, from, from + _way, new Color32((byte)frame, 90, 200)));
            if (frame >= 0)
                spent += time;
        }
        return spent / Frames;
    }
}
