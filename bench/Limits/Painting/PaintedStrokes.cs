/*
 * Mean time of a frame in which MagicPaint follows a pointer over 100 px, for the slowest of the
 * modes in _modes. Measure sets up one picture, one MagicPaint and one pressed pointer; each entry
 * of _modes then switches that same paint, and the private Measure times it. The pointer is never
 * lifted between modes, and each mode has its own 50 frames of warm-up.
 */
using Playhouse.Painting;
using Stage;

namespace Bench.Limits;

/// <summary>A quick mouse on a picture as large as a van, and the way of its paint to the graphics card.</summary>
internal sealed class PaintedStrokes : ILimit
{
    private const int WarmUpFrames = 50;
    private const int Frames = 150;

    /// <summary>
    /// Given to each mode as its clip, so that none depends on a tool's own sound.
    /// </summary>
    private static readonly SoundClip _silence = SoundClip.FromSamples("silence", new float[100]);

    /// <summary>
    /// Each entry puts the paint into one mode. The pencil draws with a color and a width, so it
    /// ignores the sprite.
    /// </summary>
    private static readonly Action<MagicPaint, Sprite>[] _modes =
    [
        static (paint, _) => paint.UsePencil(new Color32(90, 90, 200), 5, clip: _silence),
        static (paint, brush) => paint.UseBrush(brush, clip: _silence),
        static (paint, brush) => paint.UseSpray(brush, clip: _silence),
        static (paint, brush) => paint.UseScatter(brush, clip: _silence),
        static (paint, brush) => paint.UseScatterPro(brush, new Color32(90, 90, 200), rotateValue: 1, scaleValue: 1, clip: _silence),
        static (paint, brush) => paint.UseRail(brush, 20, clip: _silence),
        static (paint, brush) => paint.UseSand(brush, 20, clip: _silence),
        static (paint, brush) => paint.UsePattern(brush, 20, clip: _silence),
        static (paint, brush) => paint.UseRainbow(brush, clip: _silence),
    ];

    public string Name => "a frame in which the slowest mode of MagicPaint moves 100 px";
    public double Max => 1.5;
    public string Unit => "ms";

    public double Measure()
    {
        using var timer = new PaintingTimer(1136, 512, isOpaque: false);
        // It would miss the packs with the tools' sounds.
        Host.Current.Log.ToConsole = false;
        var paint = new MagicPaint { _PaintTexture = timer.Painting };
        Scenes.Active.Root.Add("Paint", new MeshRenderer(), new MeshCollider(), paint);
        Host.Current.Pointers.Enqueue(new PointerInput(PointerInputKind.Down, 0, (960, 540)));

        var brush = SoftBrush();
        return _modes.Max(choose =>
        {
            choose(paint, brush);
            return Measure(timer, paint);
        });
    }

    private static double Measure(PaintingTimer timer, MagicPaint paint)
    {
        var spent = 0.0;
        for (var frame = 0; frame < WarmUpFrames + Frames; frame++)
        {
            // Starts lie at x 500 to 1299 and y 330 to 729, in screen places, not in pixels of the
            // picture.
            var from = new Vector2(500 + frame * 37 % 800, 330 + frame * 23 % 400);
            MoveTo(from);
            var time = timer.Measure(() =>
            {
                MoveTo(from + (100, 0));
                // The touches are advanced and the paint's frame is run by hand, in this order, so
                // that the queued moves are taken in before the paint steps.
                Host.Current.Pointers.Touches.Advance();
                ((Component)paint).OnFrame();
            });
            if (frame >= WarmUpFrames)
                spent += time;
        }
        return spent / Frames;
    }

    private static void MoveTo(Vector2 place) => Host.Current.Pointers.Enqueue(new PointerInput(PointerInputKind.Move, 0, place));

    private static Sprite SoftBrush()
    {
        var brush = new Bitmap(64, 64);
        // Opaque up to 16 px from the center, then fading to nothing at 32 px: at 24 px the factor
        // is 2 - 1.5 = 0.5, an alpha of 127.
        for (var y = 0; y < 64; y++)
            for (var x = 0; x < 64; x++)
                brush[x, y] = new Color32(255, 255, 255, (byte)(255 * Calc.Clamp01(2 - Vector2.Distance((x, y), (31.5f, 31.5f)) / 16)));
        return new Sprite(brush);
    }
}
