/*
 * Fills a scene without a window with animated figures and gives the mean time of a frame. Each
 * figure has a sorting group, twelve sprite parts and an animator of its own, while all parts
 * share one sprite. The fixed seed makes runs comparable.
 */
using System.Diagnostics;
using Stage;

namespace Bench.Limits;

/// <summary>200 figures of 12 parts that dance: movements, transforms and drawing order, without the graphics card.</summary>
internal sealed class DancingFigures
{
    private const int Figures = 200;
    private const int WarmUpFrames = 200;
    private const int Frames = 600;

    private static readonly string[] _parts =
        ["tail", "leg-left", "leg-right", "body", "arm-left", "arm-right", "wing-near", "wing-far", "fin-side", "fin-top", "ear-left", "head"];

    public string Name => "200 dancing figures";

    /// <summary>Milliseconds a frame.</summary>
    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Scenes.Active.Root.Add("camera", new Camera());
        var sprite = new Sprite(new Texture(64, 64, new byte[64 * 64 * 4]));
        for (var i = 0; i < Figures; i++)
        {
            // Sixteen columns and eight rows give 128 places. Rows wrap after that, so figures 128
            // to 199 stand on those of 0 to 71.
            var figure = Scenes.Active.Root.Add("figure", at: (i % 16 - 8, i / 16 % 8 - 4), new SortingGroup());
            foreach (var part in _parts)
                figure.Add(part, new SpriteRenderer { Sprite = sprite });
            figure.Add(new Animator(AnimatorMachine.Reactions("Dance")));
        }

        // These frames run before the clock starts, which keeps the cost of first calls out of the
        // mean.
        for (var frame = 0; frame < WarmUpFrames; frame++)
            host.Frame();
        var start = Stopwatch.GetTimestamp();
        for (var frame = 0; frame < Frames; frame++)
            host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
