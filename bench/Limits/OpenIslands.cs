using System.Diagnostics;

namespace Bench.Limits;

/// <summary>The mean frame at an open island with a game, the slowest one. The crane has 30 blocks.</summary>
internal sealed class OpenIslands : ILimit
{
    private const int Frames = 300;

    public string Name => "a frame at an open island";
    public double Max => 4;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure() => IslandGames.Worst(static (sea, island) =>
    {
        IslandGames.Open(sea, island);
        sea.Play(1);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            sea.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    });
}
