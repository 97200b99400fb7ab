/*
 * Times one event and the frame after it while the queue of unsent events is full. The outer
 * Measure lends a temporary home folder to a host, and the inner one sets up analytics, fills the
 * queue and takes 31 samples. Their median is the result.
 */
using System.Diagnostics;
using Playhouse;
using Playhouse.Core;
using Playhouse.Services;
using Stage;

namespace Bench.Limits;

/// <summary>The largest of all stores changes: nobody could send the events of a family that has played offline for long.</summary>
internal sealed class StoredEvent : ILimit
{
    private const int Events = 31;

    public string Name => "a frame that notes an event while 5,000 wait";
    public double Max => 1;
    public string Unit => "ms, the median";

    /// <summary>A child feels usual frames, not the best ones.</summary>
    public int Rounds => 1;

    public double Measure()
    {
        var home = Directory.CreateTempSubdirectory("bench-");
        try
        {
            // The host is disposed when the try block ends, before the finally block deletes the
            // folder it works in.
            using var host = new Host(new HostOptions { Device = new() { HomeFolder = home.FullName } });
            return Measure(host);
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    private static double Measure(Host host)
    {
        // Names under .invalid are reserved and never resolve, so no event can be delivered there.
        AppSettings.Set("analytics-service", "https://analytics.invalid");
        Configurations.Register(nameof(AbTestConfiguration), static () => new AbTestConfiguration());
        Scenes.Permanent.Root.Add(AnalyticsObject.Make());
        for (var i = 0; i < Doruz.MaxQueuedEvents; i++)
            Doruz.Sender!.SendEvent("tap_on_game");
        host.Frame();

        var times = new double[Events];
        foreach (ref var time in times.AsSpan())
        {
            // File work left from the previous round is finished before the clock starts, so no
            // sample pays for another's.
            host.FileQueue.Finish();
            var start = Stopwatch.GetTimestamp();
            Doruz.Sender!.SendEvent("tap_on_game");
            host.Frame();
            time = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        // With 31 sorted samples this is index 15, which has 15 on either side.
        return times[Events / 2];
    }
}
