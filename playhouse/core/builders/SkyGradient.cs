namespace Playhouse.Core;

/// <summary>Colors above each other, as wide as the picture.</summary>
internal static class SkyGradient
{
    /// <param name="colors">From the top to the bottom.</param>
    public static LineRenderer Make(float top, float bottom, Gradient colors) => new()
    {
        Points = [(0, top), (0, bottom)],
        Width = 19.2f,
        HasRoundEnds = false,
        Colors = colors,
    };
}
