using System.Diagnostics;
using Playhouse.Core;
using Stage;

namespace Bench.Limits;

/// <summary>
/// The progress of a child who has played a lot, written to the disk as a whole. How often a frame waits for that, the walk tells.
/// </summary>
internal sealed class SavedStore : ILimit
{
    private const int Keys = 1000;
    private const int Saves = 101;

    public string Name => "saving a store of 1,000 keys";
    public double Max => 5;
    public string Unit => "ms, the median";

    /// <summary>A child feels usual saves, not the best ones.</summary>
    public int Rounds => 1;

    public double Measure()
    {
        var home = Directory.CreateTempSubdirectory("bench-");
        try
        {
            using var host = new Host(new HostOptions { Device = new() { HomeFolder = home.FullName } });
            return Measure(Prefs.Load("user-prefs"));
        }
        finally
        {
            home.Delete(recursive: true);
        }
    }

    private static double Measure(Prefs.Data store)
    {
        for (var i = 0; i < Keys; i++)
            store.Set($"cars-upgrade-{i}", i % 3 == 0 ? i : i % 3 == 1 ? i / 7f : $"sticker-{i}");

        var times = new double[Saves];
        for (var save = 0; save < Saves; save++)
        {
            store.Set("app-session", save);
            var start = Stopwatch.GetTimestamp();
            if (!store.Save())
                throw new IOException("The store is not saved");
            times[save] = Stopwatch.GetElapsedTime(start).TotalMilliseconds;
        }
        Array.Sort(times);
        return times[Saves / 2];
    }
}
