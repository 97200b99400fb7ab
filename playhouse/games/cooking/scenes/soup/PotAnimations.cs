using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>How the pot cooks, with its whole body.</summary>
internal static class PotAnimations
{
    /// <summary>Seconds before what it burps is out.</summary>
    public const float BurpTime = 0.55f;

    /// <summary>Played when something has fallen in.</summary>
    public static Clip Gulp { get; } = new("gulp", 0.5f,
        Stretch(Whole, (0, 1), (0.1f, 0.95f), (0.26f, 1.03f), (0.38f, 0.99f), (0.5f, 1)),
        Ears((0, 0), (0.12f, 9), (0.3f, -5), (0.5f, 0)),
        Show("eyes", (0, "shut"), (0.28f, null)),
        Show("mouth", (0, "laugh"), (0.45f, null)));

    /// <summary>Swells, and burps out what doesn't belong in.</summary>
    public static Clip Burp { get; } = new("burp", 1.15f,
        Stretch(Whole, (0, 1), (0.3f, 0.92f), (0.45f, 0.9f), (BurpTime, 1.08f), (0.75f, 0.97f), (0.95f, 1.015f), (1.15f, 1)),
        Turn(Whole, [(0, 0), .. ToAndFro(0.25f, 2, 1.5f, -1.5f, at: 0.22f), (BurpTime, 0)]),
        Ears((0, 0), (0.45f, 12), (BurpTime, -14), (0.8f, 4), (1.15f, 0)),
        Show("eyes", (0.1f, "shut"), (0.9f, null)),
        Show("mouth", (BurpTime - 0.05f, "burp"), (0.95f, null)));

    /// <summary>Wobbles because there is nothing in it.</summary>
    public static Clip Wobble { get; } = new("wobble", 0.8f,
        Turn(Whole, (0, 0), (0.12f, 4), (0.32f, -3), (0.52f, 1.8f), (0.68f, -0.8f), (0.8f, 0)),
        Ears((0, 0), (0.14f, -8), (0.34f, 7), (0.56f, -4), (0.8f, 0)));

    private static ClipItem Ears(params ReadOnlySpan<Key> keys) => Turn("ear*", keys);
}
