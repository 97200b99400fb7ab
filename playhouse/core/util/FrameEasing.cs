namespace Playhouse.Core;

/// <summary>Turns what is set for a steady frame, of which 60 make a second, into what this frame needs, however long it is.</summary>
internal static class FrameEasing
{
    /// <summary>How many steady frames this one covers; none while the clock stands still.</summary>
    public static float Frames => Clock.FrameTime / HostClock.SteadyFrame;

    /// <summary>The share of this frame's way that belongs to each steady frame; all of it while the clock stands still.</summary>
    public static float SteadyShare => 1 / MathF.Max(1, Frames);

    /// <summary>The share that is left after this frame of what keeps a share in each steady one.</summary>
    public static float LeftOf(float share) => MathF.Pow(share, Frames);

    /// <summary>The share of a way to go in this frame for what goes a share of it in each steady one.</summary>
    public static float ShareOf(float share) => 1 - LeftOf(1 - share);
}
