using System.Diagnostics;
using Stage;

namespace Bench.Fixtures;

/// <summary>Measures whole frames of a scene without the graphics card.</summary>
internal static class FrameTimer
{
    private const int WarmUpFrames = 300;
    private const int Frames = 600;

    /// <summary>Milliseconds a frame.</summary>
    /// <param name="build">Fills the scene, below its top.</param>
    public static double Measure(Action<SceneObject> build) =>
        Run(build, Stopwatch.GetTimestamp, start => Stopwatch.GetElapsedTime(start).TotalMilliseconds) / Frames;

    /// <summary>Bytes of garbage a frame.</summary>
    public static double MeasureGarbage(Action<SceneObject> build) =>
        Run(build, GC.GetAllocatedBytesForCurrentThread, start => GC.GetAllocatedBytesForCurrentThread() - start) / Frames;

    /// <summary>A sprite like any other, for whoever builds a scene.</summary>
    public static Sprite MakeSprite() => new(new Texture(64, 64, new byte[64 * 64 * 4]));

    private static double Run(Action<SceneObject> build, Func<long> begin, Func<long, double> end)
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Scenes.Active.Root.Add("Camera", new Camera());
        build(Scenes.Active.Root);
        host.Play(WarmUpFrames * HostClock.SteadyFrame);
        var start = begin();
        host.Play(Frames * HostClock.SteadyFrame);
        return end(start);
    }
}
