namespace Playhouse.Games.Boats;

/// <summary>The colors of a sky, from the top to the horizon, and the light on what lies far away.</summary>
public sealed record SkyColorGradientPalete
{
    public Color toColorTop { get; set; } = _plain;

    public Color toColorMidTop { get; set; } = _plain;

    public Color toColorMidBot { get; set; } = _plain;

    public Color tocolorBot { get; set; } = _plain;

    public Color farIsland { get; set; } = _plain;

    private static readonly Color _plain = Color.Parse("#ad94ec");
}
