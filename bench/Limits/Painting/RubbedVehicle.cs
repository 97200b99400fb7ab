/*
 * Mean time of a frame in which a held finger rubs a vehicle, for the slowest PaintTool of the
 * scene. Measure waits until the scene is uncovered and runs the tools one after another on the
 * same vehicle, so each finds what the earlier ones left.
 */
using System.Diagnostics;
using Playhouse.Games.Garage;
using Stage;

namespace Bench.Limits;

/// <summary>A quick finger on a vehicle in its garage, with each painting tool and with the sponge.</summary>
internal sealed class RubbedVehicle(string garage, double max, Func<PlayedScene> open) : ILimit
{
    // Together less than washes the vehicle.
    private const int WarmUpFrames = 4;
    private const int Frames = 15;

    public string Name => $"a frame in which the slowest tool of {garage} moves 100 px";
    public double Max => max;
    public string Unit => "ms";

    public double Measure()
    {
        using var scene = open();
        while (scene.IsCovered)
            scene.Frame();
        scene.Play(1);
        var tools = Scenes.FindAll<PaintTool>().ConvertAll(tool => tool.SceneObject.Name);
        return tools.Max(tool => Measure(scene, tool));
    }

    private static double Measure(PlayedScene scene, string tool)
    {
        scene.Tap(tool);
        scene.Press((800, 480));
        // Raw ticks of the stopwatch, turned into milliseconds only at the end.
        var spent = 0L;
        for (var frame = 0; frame < WarmUpFrames + Frames; frame++)
        {
            // The press is at x = 800, so even frames go to 900 and odd ones back: each moves 100
            // px.
            scene.Enqueue(new PointerInput(PointerInputKind.Move, 0, (frame % 2 == 0 ? 900 : 800, 480)));
            var start = Stopwatch.GetTimestamp();
            scene.Frame();
            if (frame >= WarmUpFrames)
                spent += Stopwatch.GetTimestamp() - start;
        }
        scene.Release();
        scene.Play(1);
        return Stopwatch.GetElapsedTime(0, spent).TotalMilliseconds / Frames;
    }
}
