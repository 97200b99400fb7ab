using System.Diagnostics;

namespace Bench.Limits;

/// <summary>The mean frame at an open island with a game. The crane has more blocks than a child would pile up.</summary>
internal sealed class IslandFrames(string name) : ILimit
{
    private const int Frames = 300;

    public string Name => $"a frame at an open island, {name}";
    public double Max => 4;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var visit = new VisitedIsland(name);
        visit.Open();
        visit.PileUpBlocks();
        visit.Sea.Play(1);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            visit.Sea.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
