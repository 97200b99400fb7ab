/*
 * Starts the building game in the middle of a flight and returns the mean time of 600 frames, in
 * milliseconds.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.Planes;
using Stage;

namespace Bench.Limits;

/// <summary>The child builds at a site in the sky, while the crane brings parts.</summary>
internal sealed class SiteFrames : ILimit
{
    private const int Frames = 600;

    public string Name => "a frame of a building site";
    public double Max => 3;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var flight = PlanesScene.InFlight();
        flight.Release();
        var zone = Scenes.Find<MiniGameController>()!;
        zone.Init();
        // One second passes untimed, so what Init sets off at once does not weigh on the mean.
        flight.Play(1);
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            flight.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
