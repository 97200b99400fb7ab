using System.Diagnostics;

namespace Bench.Limits;

/// <summary>The raccoon flies after a finger that goes up and down, and meets whatever is on its way.</summary>
internal sealed class FlownFrames : ILimit
{
    private const int Frames = 480;

    public string Name => "a frame of the flight on the broom";
    public double Max => 1.5;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var flight = new SchoolFlight();
        flight.Press((1200, 540));
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            flight.Move((1200, 540 + 350 * MathF.Sin(i * 0.03f)), seconds: 0);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
