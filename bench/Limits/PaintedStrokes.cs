using System.Diagnostics;
using Director.Trials;
using Stage;

namespace Bench.Limits;

/// <summary>A quick finger with a soft brush on a picture that is being shown, and the way of its pixels to the graphics card.</summary>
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
        using var window = new GameWindow(new WindowOptions { Offscreen = true });
        using var host = new Host(new HostOptions { Window = window });
        var (painting, brush) = (new Bitmap(1024, 512), new SoftBrush(64));
        Scenes.Active.Root.Add("Camera", new Camera());
        Scenes.Active.Root.Add("Painting", new SpriteRenderer { Sprite = new Sprite(painting) });

        var graphics = host.Painter.Graphics;
        var pixel = new Color32[1];
        var spent = TimeSpan.Zero;
        for (var frame = -WarmUpFrames; frame < Frames; frame++)
        {
            host.Frame();
            // Whoever reads waits until the last picture is drawn, as it is when a frame begins in time.
            graphics.Read(painting, 0, 0, 1, 1, pixel);
            var from = new Vector2(40 + frame * 37 % 800, 40 + frame * 23 % 400);
            var start = Stopwatch.GetTimestamp();
            brush.Stroke(painting, from, from + _way, new Color32((byte)frame, 90, 200));
            graphics.Upload(painting);
            if (frame >= 0)
                spent += Stopwatch.GetElapsedTime(start);
        }
        return spent.TotalMilliseconds / Frames;
    }
}
