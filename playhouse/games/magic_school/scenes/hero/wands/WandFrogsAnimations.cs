/*
 * Plays laughter first and then three frog hops, in one clip of 3.6 seconds that turns from one to
 * the other at Frog. Hops gives the height of the jumps and Ribbits the swelling of the cheeks in
 * the pauses between them, while legs, ears and tail follow with keys counted from Frog. AddProps
 * adds the two sounds, but not the food-cheek parts that the clip switches.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.WandCommonAnimations;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon laughs at the frogs, and hops like one of them.</summary>
internal static class WandFrogsAnimations
{
    /// <summary>
    /// The laughing swings end by 1.2, and most lines come to rest here before the hops begin. Hops
    /// stops at a fixed time, so below 1.24 it would give a fourth hop and from 1.84 on only two,
    /// while the other lines stay made for three.
    /// </summary>
    private const float Frog = 1.6f;

    public static Clip Clip { get; } = Holding("frogs", 3.6f,
    [
        .. WandPaw.Hold(WandPaw.Ready(0), new(0.25f, 2.03f, 0.1f, -88), new(1.2f, 2.03f, 0.1f, -88), new(Frog - 0.1f, 1.2f, -0.5f, -70),
            new(3.3f, 1.2f, -0.5f, -70), WandPaw.Ready(3.6f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.25f, 0.25f, -0.55f), new(1.2f, 0.25f, -0.55f), new(Frog - 0.1f, 1.2f, -0.5f),
            new(3.3f, 1.2f, -0.5f), HeroPaws.Hang(3.6f)),
        Switch("food-cheek-left", Ribbits()), Switch("food-cheek-right", Ribbits()),

        Lift(Whole, [(Frog, 0), .. Hops()]),
        Stretch(Whole, (Frog - 0.2f, 1), (Frog, 0.8f), (Frog + 0.14f, 1.08f), (Frog + 0.4f, 0.78f), (Frog + 0.6f, 0.78f),
            (Frog + 0.74f, 1.08f), (Frog + 1, 0.78f), (Frog + 1.2f, 0.78f), (Frog + 1.34f, 1.08f), (Frog + 1.6f, 0.86f), (3.5f, 1)),
        Turn(Whole, [.. ToAndFro(1.1f, 4, 2, -2), (Frog, 0)]),
        Stretch("body", [.. ToAndFro(1.2f, 6, 1, 0.95f), (Frog, 1)]),
        Turn("head", [(0, 0), .. ToAndFro(1, 4, 13, 6, at: 0.2f), (Frog, 0)]),
        Lift("head", [(0, 0), .. ToAndFro(1, 6, 0, 0.014f, at: 0.2f), (Frog, 0)]),
        Turn("leg-left", (Frog, 0), (Frog + 0.14f, -24), (Frog + 0.4f, -10), (Frog + 0.74f, -24), (Frog + 1, -10), (Frog + 1.34f, -24),
            (Frog + 1.6f, 0)),
        Turn("leg-right", (Frog, 0), (Frog + 0.14f, 24), (Frog + 0.4f, 10), (Frog + 0.74f, 24), (Frog + 1, 10), (Frog + 1.34f, 24),
            (Frog + 1.6f, 0)),
        .. Ears([(0, 0), .. ToAndFro(1, 4, 26, 10, at: 0.2f), (Frog, 0), (Frog + 0.2f, 30), (Frog + 0.42f, -10), (Frog + 0.8f, 30),
            (Frog + 1.02f, -10), (Frog + 1.4f, 30), (Frog + 1.62f, -10), (3.6f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1.2f, 4, 10, -16, at: 0.1f), (Frog + 0.2f, 20), (Frog + 0.42f, -10), (Frog + 0.8f, 20),
            (Frog + 1.02f, -10), (Frog + 1.4f, 20), (3.5f, 0)]),
        Scale("eye*", (Frog - 0.1f, 1), (Frog, 1.18f), (3.3f, 1.18f), (3.6f, 1)),
        Gaze((0, 1, -1), (1.3f, 1, -1), (Frog, 0, 0)),
        Lids((0.1f, "happy"), (1.3f, "open"), (3.3f, "happy")),
        Scale("mouth*", [.. ToAndFro(1.2f, 5, 1.2f, 1.5f), (Frog, 1.2f, 0.9f), (3.3f, 1)]),
        Mouth((0, "open"), (Frog - 0.1f, "smile"), (3.3f, "open")),
        Hear("wand-laugh", 0.15f),
        Hear("wand-ribbit", Frog),
    ]);

    /// <summary>
    /// Both sounds have to be on the raccoon under the names the clip hears: the laugh at 0.15, the
    /// ribbit at Frog.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        raccoon.AddSound("wand-laugh");
        raccoon.AddSound("wand-ribbit");
    }

    /// <summary>
    /// Follows directly on the key (Frog, 0) in the clip, so its first time has to be later than
    /// Frog.
    /// </summary>
    private static IEnumerable<Key> Hops()
    {
        // Hops start at 1.66, 2.26 and 2.86. The next, at 3.46, is past the limit.
        for (var time = Frog + 0.06f; time < 3.1f; time += 0.6f)
        {
            yield return Key.Corner(time, 0);
            // The first hop is highest at 1.81, while the body is at its longest about 1.74.
            yield return (time + 0.15f, 0.1f);
            // It lands after 0.3, at 1.96 the first time, and stays down for another 0.3 until the
            // next start. The cheeks swell in that pause, from 2 to 2.22.
            yield return Key.Corner(time + 0.3f, 0);
        }
    }

    /// <summary>Its cheeks swell whenever it sits.</summary>
    private static (float, bool)[] Ribbits() =>
    [
        (Frog + 0.4f, true), (Frog + 0.62f, false), (Frog + 1, true), (Frog + 1.22f, false), (Frog + 1.6f, true), (Frog + 1.8f, false),
    ];
}
