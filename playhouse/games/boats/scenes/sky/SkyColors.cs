namespace Playhouse.Games.Boats;

/// <summary>The skies on the way to a port.</summary>
internal sealed record SkyColors(SkyColorGradientPalete Morning, SkyColorGradientPalete Day, SkyColorGradientPalete Night)
{
    // Each colors a stretch of the way to any port.
    public static SkyColorGradientPalete Rosy => Of("#8f83dc", "#d19be4", "#ffbfd8", "#fff0dc", light: "#ffe2f0");

    public static SkyColorGradientPalete Golden => Of("#5bb0d8", "#a5dccb", "#ffe596", "#ffc56e", light: "#fff0c0");

    /// <param name="top">Only who flies gets to see it.</param>
    /// <param name="light">The light on all scenery.</param>
    public static SkyColorGradientPalete Of(string top, string midTop, string midBottom, string bottom, string light) => new()
    {
        toColorTop = Color.Parse(top),
        toColorMidTop = Color.Parse(midTop),
        toColorMidBot = Color.Parse(midBottom),
        tocolorBot = Color.Parse(bottom),
        farIsland = Color.Parse(light),
    };
}
