namespace Playhouse.Games.MagicSchool;

/// <summary>How a wand looks and draws.</summary>
/// <param name="Lines">The colors of its three shapes.</param>
/// <param name="Sky">The color of what it shows itself before.</param>
/// <param name="Guests">Those whom it calls in the hall.</param>
internal sealed record WandStyle(MagicWandType Type, string[] Lines, string Sky, Func<SceneObject> Guests)
{
    /// <summary>Dots are nearly white, so that they are seen before the night.</summary>
    private const float Paleness = 0.62f;

    public static WandStyle[] All { get; } =
    [
        new(MagicWandType.RedWand, ["#ff6a5c", "#ffb43f", "#ff86b4"], Sky: "#7468cc", WandGuests.Fireworks),
        new(MagicWandType.Orange, ["#ff9d3f", "#ffd24d", "#ff7f5f"], Sky: "#9fe0c0", WandGuests.Butterflies),
        new(MagicWandType.Yellow, ["#ffd83d", "#fff0a0", "#ffb83f"], Sky: "#b7a0f0", WandGuests.Stars),
        new(MagicWandType.Green, ["#84dc58", "#c9ee68", "#52d8a2"], Sky: "#92d4f4", WandGuests.Frogs),
        new(MagicWandType.Cyan, ["#4fdeec", "#a0f3ee", "#66bcff"], Sky: "#6f9cec", WandGuests.Bubbles),
        new(MagicWandType.Blue, ["#5cacff", "#98d4ff", "#9fb2ff"], Sky: "#ffd0a4", WandGuests.Whirlwinds),
        new(MagicWandType.Purple, ["#bd92ff", "#e2beff", "#ff9eea"], Sky: "#7fd4c8", WandGuests.Ghosts),
        new(MagicWandType.Pink, ["#ff90c2", "#ffc4da", "#ff729f"], Sky: "#9cd8fb", WandGuests.Balloons),
    ];

    public ColorSet[] ColorSets =>
        [.. Lines.Select(Color.Parse).Select(line => new ColorSet(line, Color.Lerp(line, Color.White, Paleness)))];
}
