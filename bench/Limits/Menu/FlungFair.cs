/*
 * Mean time of a frame while the fair settles after being dragged to and fro, with night mode
 * toggled. FairStage's constructor plays frames until the cover is gone and the
 * NightModeController exists, so Measure can toggle it at once. Each drag itself runs outside the
 * clock; only the 90 frames after it are counted.
 */
using System.Diagnostics;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>All lamps are lit, and a finger flings the rides to and fro.</summary>
internal sealed class FlungFair : ILimit
{
    private const int Flings = 6;
    private const int FramesAfterFling = 90;

    public string Name => "a frame of the flung fair by night";
    public double Max => 1.5;
    public string Unit => "ms";
    public int Rounds => 2;

    public double Measure()
    {
        using var fair = new FairStage();
        NightModeController.instance!.Toggle();
        fair.Play(2);
        var (milliseconds, frames) = (0.0, 0);
        for (var i = 0; i < Flings; i++)
        {
            // Even flings go from x = 1260 to 660, odd ones back from 660 to 1260, so the drags
            // cancel out.
            var way = i % 2 == 0 ? -600 : 600;
            fair.Drag((960 - way / 2, 700), (960 + way / 2, 700));
            var start = Stopwatch.GetTimestamp();
            for (var frame = 0; frame < FramesAfterFling; frame++)
                fair.Frame();
            milliseconds += Stopwatch.GetElapsedTime(start).TotalMilliseconds;
            frames += FramesAfterFling;
        }
        return milliseconds / frames;
    }

    private sealed class FairStage : PlayedScene
    {
        public FairStage()
            : base(PictureBooks.Module, PictureBooks.Fair)
        {
            while (IsCovered || NightModeController.instance == null)
                Frame();
        }

        protected override float FrameTime => HostClock.SteadyFrame;

        protected override Texture? Changing => null;
    }
}
