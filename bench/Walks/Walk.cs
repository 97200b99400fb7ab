/*
 * Runs the route in a second process and judges the figures that come back from it. Holds is the
 * caller's side: it hands the report and the scene keys over as arguments and learns nothing but
 * the exit code. HoldsHere is the other side: it walks with a measured app in a temporary home,
 * collects the figures of each scene, and passes them to the Tell methods, which print them and
 * compare them with the constants below.
 */
using System.Diagnostics;
using Bench.Limits;
using Stage;

namespace Bench.Walks;

/// <summary>Takes the <see cref="Route"/> in a process of its own, and holds what was measured against the limits.</summary>
internal static class Walk
{
    /// <summary>Argument of that process.</summary>
    public const string Argument = "walk-here";

    private const double MaxTextureMegabytes = 160;
    private const double MaxProcessMegabytes = 550;
    private const double LongestChange = 0.7;
    private const double MaxLatePercent = 1;

    /// <summary>Each one may hold a frame for a second on an old disk.</summary>
    private const double MostWrites = 0;

    /// <summary>
    /// 1 &lt;&lt; 20 is 1,048,576 bytes, and as a double it keeps the fractions: 1,572,864 bytes
    /// are 1.5 MB.
    /// </summary>
    private const double Megabyte = 1 << 20;

    /// <param name="names">Of scenes or islands; none for all.</param>
    public static bool Holds(WalkReport report, string[] names)
    {
        using var walk = Process.Start(RealTimeApp.InOwnProcess([Argument, $"{report}", .. Route.KeysFor(names)]))!;
        walk.WaitForExit();
        return walk.ExitCode == 0;
    }

    /// <summary>What the other process does.</summary>
    public static bool HoldsHere(WalkReport report, string[] keys)
    {
        var home = Directory.CreateTempSubdirectory();
        try
        {
            // Disposed at the end of the try block, so before the finally block deletes the home
            // that it was given.
            using var app = new MeasuredApp(home.FullName);
            new Route(app, keys).Walk();
            var scenes = app.Finish();
            // A scene that was never reached has no figures that could break a limit, so a missed
            // key has to fail the walk by itself.
            var unseen = keys.Except(scenes.Select(scene => scene.Key)).ToArray();
            if (unseen is not [])
                Console.WriteLine($"MISSED on the way: {string.Join(", ", unseen)}");
            // A single & evaluates both sides, so a broken limit doesn't keep the later checks
            // from being told.
            var holds = (report == WalkReport.Memory ? TellMemory(scenes) : TellFrames(scenes)) & TellChanges(scenes) & TellWrites(scenes);
            return holds && unseen is [] && !app.HasFailed;
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    private static bool TellMemory(IReadOnlyList<SceneFigures> scenes) =>
        TellWorst(scenes, "textures of a scene", scene => scene.TextureBytes / Megabyte, MaxTextureMegabytes, "MB")
        & TellWorst(scenes, "the process at its peak", scene => scene.PeakBytes / Megabyte, MaxProcessMegabytes, "MB");

    private static bool TellChanges(IReadOnlyList<SceneFigures> scenes) =>
        TellWorst(scenes, "a scene change", scene => scene.Change, LongestChange, "s");

    private static bool TellWrites(IReadOnlyList<SceneFigures> scenes) =>
        TellWorst(scenes, "files for which a frame waits until the disk has them", scene => scene.Writes, MostWrites, "files");

    private static bool TellFrames(IReadOnlyList<SceneFigures> scenes)
    {
        Console.WriteLine($"drawn by {ThisDevice.GraphicsCard}");
        Console.WriteLine($"{"",-24} frames  late  mean ms  longest ms  change s  textures MB");
        // Math.Max keeps the mean at a number for a scene without frames. With 1.2 s of work over
        // 100 frames it prints 12.0 ms.
        foreach (var scene in scenes)
            Console.WriteLine(
                $"{scene.Key,-24} {scene.Frames,6} {scene.LateFrames,5} {scene.Work * 1000 / Math.Max(1, scene.Frames),8:0.0} "
                + $"{scene.LongestWork * 1000,11:0.0} {scene.Change,9:0.00} {scene.TextureBytes / Megabyte,12:0}");
        // Taken over the frames of all scenes together, so a long scene weighs more than a short
        // one: 3 late among 600 are 0.5 percent.
        var late = 100.0 * scenes.Sum(scene => scene.LateFrames) / scenes.Sum(scene => scene.Frames);
        return LimitCheck.Tell($"late frames, most in {scenes.MaxBy(scene => scene.LateFrames)!.Key}", late, MaxLatePercent, "%");
    }

    private static bool TellWorst(
        IReadOnlyList<SceneFigures> scenes, string name, Func<SceneFigures, double> figure, double max, string unit)
    {
        // Needs at least one scene, since MaxBy gives null for an empty list. Of equal scenes the
        // first is named.
        var worst = scenes.MaxBy(figure)!;
        return LimitCheck.Tell($"{name}, worst of {scenes.Count} is {worst.Key}", figure(worst), max, unit);
    }
}
