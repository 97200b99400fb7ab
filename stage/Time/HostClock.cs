using System.Diagnostics;
using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>The host's own clocks; code of scenes reads them through <see cref="Clock"/>.</summary>
[SuppressMessage("ApiDesign", "RS0030", Justification = "Real time is measured here")]
public sealed class HostClock
{
    /// <summary>Seconds between two physics steps.</summary>
    public const float StepTime = 0.02f;

    /// <summary>Seconds of a frame that is on time.</summary>
    public const float SteadyFrame = 1 / 60f;

    private const float LongestFrame = 0.1f;

    // 60 frames are one second, however the sums round.
    private const double Tolerance = 1e-4;

    private readonly long _born = Stopwatch.GetTimestamp();
    private double _stepped;

    /// <summary>Seconds of game time, which <see cref="Scale"/> slows, hurries or stops.</summary>
    public double GameTime { get; private set; }

    /// <summary>Seconds of all frames, not scaled.</summary>
    public double PlayTime { get; private set; }

    /// <summary>Seconds since the host was made, by the machine's clock.</summary>
    public double RealTime => Stopwatch.GetElapsedTime(_born).TotalSeconds;

    /// <summary>Scaled seconds of this frame; inside a physics step, those of the step.</summary>
    public float FrameTime { get; private set; }

    public float UnscaledFrameTime { get; private set; }

    public int FrameCount { get; private set; }

    public int StepCount { get; private set; }

    /// <summary>How far game time is on its way from the last physics step to the next, 0 to 1.</summary>
    public float StepShare => (float)Math.Clamp((GameTime - _stepped) / StepTime, 0, 1);

    public float Scale { get; set; } = 1;

    public int TargetRate { get; set; } = 60;

    /// <param name="isReal">By <see cref="PlayTime"/>, which goes on while game time is slowed or stopped.</param>
    internal double Now(bool isReal) => isReal ? PlayTime : GameTime;

    /// <summary>True in the frame that a moment of <see cref="Now"/> belongs to, and after it.</summary>
    internal bool HasReached(double moment, bool isReal = false) => Now(isReal) >= moment - Tolerance;

    internal void BeginFrame(float seconds)
    {
        UnscaledFrameTime = Math.Min(seconds, LongestFrame);
        FrameTime = UnscaledFrameTime * Scale;
        PlayTime += UnscaledFrameTime;
        GameTime += FrameTime;
        FrameCount++;
    }

    /// <summary>True as long as game time is ahead of the physics steps.</summary>
    internal bool BeginStep()
    {
        if (GameTime - _stepped < StepTime)
        {
            FrameTime = UnscaledFrameTime * Scale;
            return false;
        }
        _stepped += StepTime;
        StepCount++;
        FrameTime = StepTime;
        return true;
    }
}
