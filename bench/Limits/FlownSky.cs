using System.Diagnostics;

namespace Bench.Limits;

/// <summary>Under way from the road up to the stars and down again, with a finger held ahead of the plane: the busiest second counts.</summary>
internal sealed class FlownSky : ILimit
{
    private const int Seconds = 50;
    private const int FramesOfSecond = 60;

    public string Name => "a frame of the planes' busiest sky";
    public double Max => 3;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var sky = new PlanesScene();
        sky.TakeOff();
        sky.Press((1750, 720));
        var busiest = 0d;
        for (var second = 0; second < Seconds; second++)
        {
            if (second == Seconds * 3 / 4)
                sky.Move((1750, 300));
            var start = Stopwatch.GetTimestamp();
            for (var i = 0; i < FramesOfSecond; i++)
                sky.Frame();
            busiest = Math.Max(busiest, Stopwatch.GetElapsedTime(start).TotalMilliseconds / FramesOfSecond);
        }
        return busiest;
    }
}
