/*
 * Mean time of a host frame while balloons rise and two pointers draw trails. Measure loads the
 * art, puts camera, trails, balloons and dispatcher into the active scene and announces both
 * pointers once. The local Play then starts the balloons and moves the pointers before each frame,
 * first to warm up and then under the clock.
 */
using System.Diagnostics;
using Playhouse.Core;
using Playhouse.Games.ColoringByTask;
using Stage;

namespace Bench.Limits;

/// <summary>A picture that is colored by task is finished: all of its balloons rise, while two fingers are drawn across it.</summary>
internal sealed class PictureParty : ILimit
{
    private const int WarmUpFrames = 600;
    private const int Frames = 360;

    public string Name => "a frame with balloons and two finger trails";
    public double Max => 2;
    public string Unit => "ms";

    public double Measure()
    {
        using var host = new Host(new HostOptions { Seed = 1 });
        var art = Content.Load("coloring_by_task/studio", "shared/balloon");
        while (!art.Done)
            host.Frame();

        var root = Scenes.Active.Root;
        root.Add("Camera", new Camera());
        root.AddFingerTrails(new ColoringStrategyCollection(new ColoringStrategyData(PlayMode.Numbers, null!, null!)), static () => true);
        var (balloons, fingers) = (root.Add(new PictureBalloons()), root.Add(new ParticlesEventDataDispatcher()));
        PointerEvent[] pointers = [new((960, 540)), new((960, 540), finger: 1)];
        foreach (var pointer in pointers)
            fingers.DispatchAddEventDataSignal(pointer);

        Play(WarmUpFrames);
        var start = Stopwatch.GetTimestamp();
        Play(Frames);
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;

        void Play(int frames)
        {
            // Begun anew in each call, so the timed frames don't depend on what the warm-up left
            // in the air.
            balloons.Begin([Color.White]);
            for (var i = 0; i < frames; i++)
            {
                // The announced events are changed in place. The finger's number shifts x by a
                // radian: in frame 0, finger 1 is at about (1465, 840).
                foreach (var pointer in pointers)
                    pointer.Position = (960 + 600 * MathF.Sin(i * 0.05f + pointer.Finger), 540 + 300 * MathF.Cos(i * 0.07f));
                host.Frame();
            }
        }
    }
}
