using System.Diagnostics;
using Stage;

namespace Bench.Fixtures;

/// <summary>Measures frames in which a picture that is being shown is painted, with the way of its pixels to the graphics card.</summary>
internal sealed class PaintingTimer : IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;
    private readonly Bitmap _painting;
    private readonly Color32[] _pixel = new Color32[1];

    public PaintingTimer(int width, int height, bool isOpaque = true)
    {
        _host = new Host(new HostOptions { Window = _window, Seed = 1 });
        _painting = new Bitmap(width, height) { IsOpaque = isOpaque };
        _painting.Fill(new Color32(255, 255, 255));
        Scenes.Active.Root.Add("Camera", new Camera());
        Scenes.Active.Root.Add("Painting", new SpriteRenderer { Sprite = new Sprite(_painting) });
    }

    public Bitmap Painting => _painting;

    /// <summary>Milliseconds that the painting and the upload take.</summary>
    public double Measure(Action paint)
    {
        var graphics = _host.Painter.Graphics;
        _host.Frame();
        // Whoever reads waits until the last picture is drawn, as it is when a frame begins in time.
        graphics.Read(_painting, 0, 0, 1, 1, _pixel);
        var start = Stopwatch.GetTimestamp();
        paint();
        graphics.Upload(_painting);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
    }
}
