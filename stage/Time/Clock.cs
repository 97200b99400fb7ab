using System.Diagnostics.CodeAnalysis;

namespace Stage;

/// <summary>What time it is in the game.</summary>
public static class Clock
{
    /// <summary>Seconds of game time since the start.</summary>
    public static float Time => (float)Host.Current.Clock.GameTime;

    /// <summary>Seconds since the last frame; inside a physics step, those of the step.</summary>
    public static float FrameTime => Host.Current.Clock.FrameTime;

    public static float UnscaledTime => (float)Host.Current.Clock.PlayTime;

    public static float UnscaledFrameTime => Host.Current.Clock.UnscaledFrameTime;

    /// <summary>Seconds since the start by the machine's clock, pauses included.</summary>
    public static double RealTime => Host.Current.Clock.RealTime;

    public static int FrameCount => Host.Current.Clock.FrameCount;

    [SuppressMessage("ApiDesign", "RS0030", Justification = "The one place that reads the date")]
    public static DateTime UtcNow => DateTime.UtcNow;

    /// <summary>1 is real speed; at 0 game time stands still and waits in game time hold.</summary>
    public static float Scale
    {
        get => Host.Current.Clock.Scale;
        set => Host.Current.Clock.Scale = Math.Max(0, value);
    }

    /// <summary>Frames a second that the game asked for. It is only kept: there are always 60.</summary>
    public static int TargetRate
    {
        get => Host.Current.Clock.TargetRate;
        set => Host.Current.Clock.TargetRate = value;
    }
}
