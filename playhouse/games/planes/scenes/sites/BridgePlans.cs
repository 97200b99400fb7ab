namespace Playhouse.Games.Planes;

/// <summary>The bridges that can be built, each with its parts in an order in which they can be.</summary>
internal static class BridgePlans
{
    public static Part[][] All { get; } =
    [
        [
            new("bridge-1-left", (-300, -259)),
            new("bridge-1-right", (300, -254.5f)),
            new("bridge-1-middle", (0, -129.5f)),
        ],
        [
            new("bridge-2-pillar", (0, -278)),
            new("bridge-2-left", (-264, -156)),
            new("bridge-2-right", (264, -154.5f)),
            new("bridge-2-tower", (0, 56.5f), "bridge-2-pillar"),
        ],
        [
            new("bridge-3-pillar-left", (-150, -319.5f)),
            new("bridge-3-pillar-right", (150, -320)),
            new("bridge-3-deck-left", (-300, -150.5f)),
            new("bridge-3-deck-right", (300, -150)),
            new("bridge-3-deck-middle", (0, -64), "bridge-3-pillar-left", "bridge-3-pillar-right"),
            new("bridge-3-roof", (0, 177.5f), "bridge-3-deck-middle"),
        ],
    ];

    /// <param name="Pixel">Of its middle, from that of the picture.</param>
    /// <param name="RestsOn">One of these has to stand before it. Without any, it stands on the ground.</param>
    internal sealed record Part(string Drawing, Vector2 Pixel, params string[] RestsOn)
    {
        public Vector2 Place => Pixel / Screen.PixelsPerUnit;
    }
}
