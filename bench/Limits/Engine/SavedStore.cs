using System.Diagnostics;
using Playhouse.Core;
using Stage;

namespace Bench.Limits;

/// <summary>The progress of a child who has played a lot, written to the disk as a whole.</summary>
internal sealed class SavedStore : ILimit
{
    private const int Keys = 1000;
    private const int Saves = 20;

    public string Name => "saving a store of 1,000 keys";
    public double Max => 5;
    public string Unit => "ms";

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

        var best = double.MaxValue;
        for (var save = 0; save < Saves; save++)
        {
            store.Set("app-session", save);
            var start = Stopwatch.GetTimestamp();
            if (!store.Save())
                throw new IOException("The store is not saved");
            best = Math.Min(best, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        }
        return best;
    }
}
