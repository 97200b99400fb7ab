/*
 * Gives the mean time of ten loads of the same level file, each into a new Levels object.
 */
using System.Diagnostics;
using Playhouse.Games.Shapes;
using Stage;

namespace Bench.Limits;

/// <summary>All levels of one game of shapes, from their file.</summary>
internal sealed class ReadLevels : ILimit
{
    private const int Readings = 10;

    public string Name => "reading a file of levels";
    public double Max => 10;
    public string Unit => "ms";

    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Readings; i++)
            if (!new Levels().Load("Reserve/colors.bytes"))
                throw new IOException("The levels are missing");
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Readings;
    }
}
