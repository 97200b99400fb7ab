/*
 * Mean time of 90 frames of the race. There is no warm-up here, because RacingScene's constructor
 * has already played on with the finger pressed.
 */
using System.Diagnostics;

namespace Bench.Limits;

/// <summary>Half a piece of road, on which nothing is switched.</summary>
internal sealed class RacedFrames : ILimit
{
    private const int Frames = 90;

    public string Name => "a frame of the cars' race";
    public double Max => 2;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = new RacingScene();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            scene.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
