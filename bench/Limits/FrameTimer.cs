using System.Diagnostics;
using Stage;

namespace Bench.Limits;

/// <summary>Measures whole frames of a scene without the graphics card.</summary>
internal static class FrameTimer
{
    private const int WarmUpFrames = 300;
    private const int Frames = 600;

    /// <summary>Milliseconds a frame.</summary>
    /// <param name="build">Gets the top of the scene; what it returns, if anything, runs before each frame.</param>
    public static double Measure(Func<SceneObject, Action<int>?> build) =>
        Run(build, Stopwatch.GetTimestamp, start => Stopwatch.GetElapsedTime(start).TotalMilliseconds) / Frames;

    /// <summary>Bytes of garbage a frame.</summary>
    public static double MeasureGarbage(Func<SceneObject, Action<int>?> build) =>
        Run(build, GC.GetAllocatedBytesForCurrentThread, start => GC.GetAllocatedBytesForCurrentThread() - start) / Frames;

    private static double Run(Func<SceneObject, Action<int>?> build, Func<long> begin, Func<long, double> end)
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Scenes.Active.Root.Add("Camera", new Camera());
        var before = build(Scenes.Active.Root);
        long start = 0;
        for (var frame = 0; frame < WarmUpFrames + Frames; frame++)
        {
            if (frame == WarmUpFrames)
                start = begin();
            before?.Invoke(frame);
            host.Frame();
        }
        return end(start);
    }
}
