using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.Planes;

namespace Bench.Limits;

/// <summary>A finger leads the plane on, at three heights: near the ground, among the clouds and below the stars.</summary>
internal sealed class SkyFrames : ILimit
{
    private const int Frames = 600;

    private static readonly float[] _heights = [3, 30, 90];

    public string Name => "a frame of the busiest sky";
    public double Max => 3;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        return _heights.Max(height => FrameAt(flight, height));
    }

    private static double FrameAt(PlanesScene flight, float height)
    {
        PlanesScene.Plane.Transform.SetPositionY(height);
        flight.Play(12);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            flight.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
