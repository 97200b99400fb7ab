using System.Diagnostics;
using Playhouse.Books;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director;

/// <summary>Looks into every scene of the app, and lets small children loose on it.</summary>
internal static class Tour
{
    /// <summary>Argument of a process that plays its share of a tour.</summary>
    public const string Share = "tour-share";

    private const int StormInputs = 500;

    /// <summary>Seconds in which nearly every hand comes and shows something.</summary>
    private const float LongestLook = 8;

    /// <summary>Seconds after which a vehicle is well on its way.</summary>
    private const float HoldTime = 3;

    /// <summary>Fewer are not worth the start of a process.</summary>
    private const int LeastShare = 6;

    /// <summary>A process has one window at a time, so a long tour is shared out among several.</summary>
    /// <param name="names">As <see cref="EntryPoints.Filter"/> takes them.</param>
    public static int Play(string folder, string[] names)
    {
        var scenes = EntryPoints.Filter(AllScenes(), names);
        var count = Math.Min(scenes.Length / LeastShare, Math.Min(Environment.ProcessorCount / 2, 4));
        if (count < 2)
            return PlayShare(folder, scenes);

        Process[] shares = [.. Enumerable.Range(0, count).Select(share => StartShare(folder, scenes.Where((_, i) => i % count == share)))];
        var failed = false;
        foreach (var share in shares)
        {
            share.WaitForExit();
            failed |= share.ExitCode != 0;
            share.Dispose();
        }
        Console.WriteLine($"{scenes.Length} scenes: {(failed ? "some FAILED" : "all fine")}");
        return failed ? 1 : 0;
    }

    public static int PlayShare(string folder, string[] scenes) => scenes.Count(scene => !Visit(folder, scene)) == 0 ? 0 : 1;

    private static Process StartShare(string folder, IEnumerable<string> scenes) =>
        Process.Start(OwnProcess.With([Share, folder, .. scenes]))!;

    private static bool Visit(string folder, string scene)
    {
        try
        {
            using var show = new Show(scene);
            Host.Current.Log.ToConsole = false;
            show.Play(2);
            show.Shot(Path.Combine(folder, scene + ".png"));
            HoldFinger(show);
            show.SmallShot(Path.Combine(folder, scene + "-held.png"));
            show.Cancel();
            show.Storm(StormInputs);
            var onward = EntryPoints.Current == scene ? "" : $", and the storm went on to {EntryPoints.Current}";
            var isFine = !show.Errors.Any();
            Console.WriteLine($"{scene}: {(isFine ? "fine" : "FAILED")}{onward}");
            foreach (var error in show.Errors.Distinct())
                Console.WriteLine($"{scene}: {error}");
            return isFine;
        }
        catch (TimeoutException error)
        {
            Console.WriteLine($"{scene}: FAILED\n{error.Message}");
            return false;
        }
    }

    /// <summary>Does what the hand shows, or presses in the middle where there is none, and keeps the finger down.</summary>
    private static void HoldFinger(Show show)
    {
        var watch = new HandWatch();
        if (Scenes.Find<HintHand>(Search.All) != null || Player.instance != null)
            show.TryPlayUntil(() => HasShown(watch), LongestLook);
        var press = watch.Shown?[0] ?? Press.At(Screen.All.Center);
        show.Press(press.Start);
        if (press.IsDrag)
            foreach (var (point, seconds) in press.Way)
                show.Move(point, seconds: seconds);
        show.Play(HoldTime);
    }

    private static bool HasShown(HandWatch watch)
    {
        watch.Look(Surroundings.Now(), HostClock.SteadyFrame);
        return watch.Shown != null;
    }

    private static string[] AllScenes()
    {
        using var show = new Show(ConstantScenes.TransitionScene);
        return [.. Show.SceneKeys];
    }
}
