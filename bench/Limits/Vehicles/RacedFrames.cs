/*
 * Opens a race through the given function and returns the mean time of its next 90 frames, in
 * milliseconds; opening it is not timed.
 */
using System.Diagnostics;

namespace Bench.Limits;

/// <summary>Half a piece of road, on which nothing is switched.</summary>
internal sealed class RacedFrames(string name, double max, Func<RacingScene> open) : ILimit
{
    private const int Frames = 90;

    public string Name => name;
    public double Max => max;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = open();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            scene.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
