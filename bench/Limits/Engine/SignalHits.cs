/*
 * Gives the mean time of one Signals.Get call, taken over ten million calls in a row.
 */
using System.Diagnostics;
using Playhouse.Core;
using Stage;

namespace Bench.Limits;

/// <summary>Finding a signal that is there already, which happens all over the game.</summary>
internal sealed class SignalHits : ILimit
{
    private const int Hits = 10_000_000;

    public string Name => "finding a signal";
    public double Max => 5;
    public string Unit => "ns";

    public double Measure()
    {
        using var host = new Host();
        host.Log.ToConsole = false;
        // A million calls go untimed, so that a first lookup and the compiling of the loop stay
        // out of the figure.
        Find(Hits / 10);
        var start = Stopwatch.GetTimestamp();
        Find(Hits);
        return Stopwatch.GetElapsedTime(start).TotalNanoseconds / Hits;
    }

    private static void Find(int hits)
    {
        // KeepAlive uses the result, so the JIT can't drop the lookup as dead code.
        for (var i = 0; i < hits; i++)
            GC.KeepAlive(Signals.Get<ShowProcessingSignal>());
    }
}
