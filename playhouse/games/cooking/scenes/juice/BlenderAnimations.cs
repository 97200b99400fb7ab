using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>How the blender works, with its whole body.</summary>
internal static class BlenderAnimations
{
    /// <summary>Seconds in which food becomes juice.</summary>
    public const float WhirlTime = 1.25f;

    /// <summary>Seconds before what it burps is out.</summary>
    public const float BurpTime = 0.55f;

    /// <summary>Played when something has fallen in.</summary>
    public static Clip Gulp { get; } = new("gulp", 0.4f,
        Stretch(Whole, (0, 1), (0.1f, 0.96f), (0.24f, 1.025f), (0.4f, 1)),
        Show("eyes", (0, "shut"), (0.25f, null)));

    public static Clip Swell { get; } = new("swell", 0.6f,
        Scale(Whole, (0, 1), (0.14f, 0.97f, 0.95f), (0.32f, 1.07f, 1.05f), (0.47f, 0.985f), (0.6f, 1)),
        Show("eyes", (0, "shut"), (0.5f, null)));

    public static Clip Whirl { get; } = new("whirl", WhirlTime,
        Scale("food", Spinning(8, static share => 1 - share * share)),
        Scale("blades", Spinning(12, static _ => 1)),
        Turn("lid", ToAndFro(WhirlTime, 9, 4, -4)),
        Turn(Whole, [(0, 0), .. ToAndFro(WhirlTime - 0.2f, 8, 1.3f, -1.3f, at: 0.1f), (WhirlTime, 0)]),
        Stretch(Whole, [(0, 1), .. ToAndFro(WhirlTime - 0.2f, 4, 0.97f, 1.025f, at: 0.1f), (WhirlTime, 1)]),
        Show("eyes", (0.05f, "shut"), (WhirlTime, null)));

    /// <summary>Swells, and burps out what doesn't belong in.</summary>
    public static Clip Burp { get; } = new("burp", 1.1f,
        Stretch(Whole, (0, 1), (0.3f, 0.9f), (0.45f, 0.88f), (BurpTime, 1.1f), (0.75f, 0.97f), (0.92f, 1.015f), (1.1f, 1)),
        Turn(Whole, [(0, 0), .. ToAndFro(0.25f, 2, 1.5f, -1.5f, at: 0.22f), (BurpTime, 0)]),
        Show("eyes", (0.1f, "shut"), (0.9f, null)));

    /// <summary>Presses the juice out.</summary>
    public static Clip Pour { get; } = new("pour", 1.2f,
        Stretch(Whole, (0, 1), (0.25f, 0.955f), (1, 0.97f), (1.2f, 1)));

    /// <summary>What turns about its axis is seen from the side: it gets narrow, and wide again the other way round.</summary>
    private static Key[] Spinning(int halfTurns, Func<float, float> size)
    {
        var keys = new Key[halfTurns + 1];
        for (var i = 0; i <= halfTurns; i++)
        {
            var (share, side) = (i / (float)halfTurns, i % 2 == 0 ? 1 : -1);
            keys[i] = (share * WhirlTime, side * size(share), size(share));
        }
        return keys;
    }
}
