namespace Playhouse.Games.ColoringByTask;

internal static class ColorExtensions
{
    /// <summary>Far below what 8 bits of a channel can tell apart.</summary>
    private const float Tolerance = 1e-5f;

    /// <summary>Equal but for rounding, the alpha too.</summary>
    public static bool Approximately(this Color color, Color other) =>
        IsNear(color.R, other.R) && IsNear(color.G, other.G) && IsNear(color.B, other.B) && IsNear(color.A, other.A);

    /// <summary>The limits belong to the range, and the alpha doesn't count.</summary>
    public static bool IsColorInRange(this Color color, ColorRange range) =>
        IsBetween(range.MinColor.R, color.R, range.MaxColor.R)
        && IsBetween(range.MinColor.G, color.G, range.MaxColor.G)
        && IsBetween(range.MinColor.B, color.B, range.MaxColor.B);

    private static bool IsNear(float a, float b) => MathF.Abs(a - b) <= Tolerance;

    private static bool IsBetween(float min, float channel, float max) => min <= channel && channel <= max;
}
