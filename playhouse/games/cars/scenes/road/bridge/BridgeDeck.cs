namespace Playhouse.Games.Cars;

/// <summary>The planks of the bridge, with a railing on both sides.</summary>
internal static class BridgeDeck
{
    /// <summary>The lower edge of the deck, below the wheels.</summary>
    public const float Bottom = -2.5f;

    /// <summary>The foot of the railing behind the lane.</summary>
    public const float FarRail = LaneTop + 0.2f;

    // Where the lane ends on both sides; the planks cover its pale edges.
    private const float LaneTop = 0.95f;
    private const float LaneBottom = -1.35f;

    /// <summary>The planks on both sides of the lane, which leads over them.</summary>
    public static SceneObject Make(RoadStyle style, float length) => new("Deck",
        Beam(style, length, RoadGround.Verge + 0.05f, LaneTop, "#c98f5a"),
        Beam(style, length, LaneTop + 0.25f, LaneTop, "#9a6539"),
        Rail(length, bottom: FarRail),
        Beam(style, length, LaneBottom, LaneBottom - 0.35f, "#e6bc8e"),
        Beam(style, length, LaneBottom - 0.35f, Bottom, "#9a6539"));

    public static SceneObject Rail(float length, float bottom) =>
        RoadScenery.Picture("bridge-rail", (length / 2, bottom), order: 0).Repeated(length);

    private static SceneObject Beam(RoadStyle style, float length, float top, float bottom, string color) => new("Beam", new PolygonRenderer
    {
        Points = [(0, top), (length, top), (length, bottom), (0, bottom)],
        Color = Color.Parse(color) * style.Light,
    });
}
