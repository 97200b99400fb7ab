namespace Playhouse.Games.Boats;

internal static class FrameShares
{
    /// <summary>What eases by a fixed share in each of 60 frames a second is as quick at any other rate.</summary>
    public static float Of(float share) => 1 - MathF.Pow(1 - share, Clock.FrameTime * 60);
}
