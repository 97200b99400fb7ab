/*
 * Gives the mean time of 600 frames of the shape flight that ShapeFlight sets up. Content loads
 * first, while the host runs frames, and the flight is added only then. Five seconds of play come
 * before the clock starts.
 */
using System.Diagnostics;
using Director;
using Playhouse;
using Stage;

namespace Bench.Limits;

/// <summary>Shapes with faces and trails drift through a field, and turn round at its walls.</summary>
internal sealed class FlyingShapes : ILimit
{
    private const float WarmUp = 5;
    private const int Frames = 600;

    /// <summary>
    /// The count comes from ShapeFlight, so the text follows when that changes.
    /// </summary>
    public string Name => $"a frame with {ShapeFlight.Count} flying shapes and their trails";
    public double Max => 1;
    public string Unit => "ms";

    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        Layers.Define();
        var (art, sounds) = (Content.Load("shapes/pieces"), Content.LoadPacks("shared"));
        // Both loads must be done before the flight is added, so no timed frame includes the wait
        // for them.
        while (!art.Done || !sounds.Done)
            host.Frame();
        var camera = new Camera();
        Scenes.Active.Root.Add("Camera", camera);
        ShapeFlight.AddTo(Scenes.Active.Root, camera);
        host.Play(WarmUp);

        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            host.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }
}
