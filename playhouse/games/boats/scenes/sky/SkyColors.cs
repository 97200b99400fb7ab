using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The skies on the way to a port.</summary>
internal sealed record SkyColors(SkyColorGradientPalete Morning, SkyColorGradientPalete Day, SkyColorGradientPalete Night)
{
    // Each colors a stretch of the way to any port.
    public static SkyColorGradientPalete Rosy => Sky("#8f83dc", "#d19be4", "#ffbfd8", "#fff0dc", light: "#ffe2f0");

    public static SkyColorGradientPalete Golden => Sky("#5bb0d8", "#a5dccb", "#ffe596", "#ffc56e", light: "#fff0c0");

    public static SkyColors To(IslandType world) => world switch
    {
        IslandType.BoatIndustrial => new(
            Sky("#7fa8e2", "#b3cdf2", "#efdcf2", "#ffcfc6", light: "#f6ecfa"),
            Sky("#5a94dc", "#8dbaea", "#cbe0f6", "#f8fbfe", light: "#ffffff"),
            Sky("#101a4c", "#22397f", "#3d6fa0", "#74c2b4", light: "#7080d4")),
        IslandType.BoatSuperhero => new(
            Sky("#9a8ce6", "#c3b2f4", "#ffcfe4", "#ffbfae", light: "#fbe6f4"),
            Sky("#8474e4", "#ab9cf0", "#d8c8f8", "#ffeaf6", light: "#ffffff"),
            Sky("#1a1048", "#38237e", "#7a449f", "#d67ab2", light: "#8870d4")),
        IslandType.BoatMorphing => new(
            Sky("#63bfd2", "#a3dcd2", "#ffebb0", "#ffc78c", light: "#fff2da"),
            Sky("#34aac8", "#74d0d4", "#b9ebd2", "#fff4cd", light: "#ffffff"),
            Sky("#101c50", "#263f8a", "#5a5cae", "#c07fb4", light: "#7478d6")),
        IslandType.BoatPirate => new(
            Sky("#70acdf", "#aacdea", "#ffd6a8", "#ffa983", light: "#ffecd8"),
            Sky("#3498e0", "#72c2ec", "#bde2e8", "#ffe9c6", light: "#ffffff"),
            Sky("#17144e", "#342f80", "#744c9e", "#d97a94", light: "#7e6ed2")),
        _ => new(
            Sky("#67b0ea", "#a2d4f4", "#ffe2bd", "#ffb997", light: "#fff0e2"),
            Sky("#3da2e4", "#70c6f2", "#b9e6fa", "#f4fcfe", light: "#ffffff"),
            Sky("#151548", "#2c2b78", "#5c47a2", "#b273bc", light: "#7c72d4")),
    };

    /// <param name="top">Only who flies gets to see it.</param>
    /// <param name="light">The light on all scenery.</param>
    private static SkyColorGradientPalete Sky(string top, string midTop, string midBottom, string bottom, string light) => new()
    {
        toColorTop = Color.Parse(top),
        toColorMidTop = Color.Parse(midTop),
        toColorMidBot = Color.Parse(midBottom),
        tocolorBot = Color.Parse(bottom),
        farIsland = Color.Parse(light),
    };
}
