using System.Diagnostics;
using Playhouse.Games.Boats;

namespace Bench.Limits;

/// <summary>Under way on the open sea, with a finger held ahead of the boat.</summary>
internal sealed class SailedFrames : ILimit
{
    private const int Frames = 600;

    public string Name => "a frame of sailing";
    public double Max => 2;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var sea = new BoatsScene(ConstantsBoat.BoatsScene);
        sea.SetOut();
        sea.Press((1800, 500));
        sea.Play(8);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            sea.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
