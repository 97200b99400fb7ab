/*
 * Mean time of a frame while the boat sails. SailingScene's constructor does all that comes
 * before, so the clock starts with the boat under way.
 */
using System.Diagnostics;
using Playhouse.Games.Boats;
using Stage;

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
        using var sea = new SailingScene();
        var start = Stopwatch.GetTimestamp();
        for (var i = 0; i < Frames; i++)
            sea.Frame();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds / Frames;
    }

    private sealed class SailingScene : PlayedScene
    {
        public SailingScene()
            : base(BoatsGame.Module, ConstantsBoat.GetScenePathByName(ConstantsBoat.BoatsScene))
        {
            // The pattern fails on null too, so this waits for the instance as well as for its
            // flag.
            while (BoatDrag.instance is not { isTouchable: true })
                Frame();
            // Not released here: the finger stays down through the timed frames.
            Press((1800, 500));
            Play(8);
        }

        protected override float FrameTime => HostClock.SteadyFrame;

        protected override Texture? Changing => null;
    }
}
