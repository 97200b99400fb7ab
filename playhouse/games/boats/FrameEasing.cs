namespace Playhouse.Games.Boats;

internal static class FrameEasing
{
    /// <summary>Turns the share that eases in each of 60 frames a second into that of this frame, whatever the rate.</summary>
    public static float ShareOf(float share) => 1 - MathF.Pow(1 - share, Clock.FrameTime * 60);
}
