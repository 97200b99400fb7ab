/*
 * Builds the clip in which two beams shine from the eyes, and the props for it. Beam makes the
 * tracks for one eye and is called once for each side with opposite signs, so that one table of
 * angles and one of light times serve both. AddProps creates a halo and a beam for each eye under
 * the names that Beam puts together, and the burst that marks the end.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The yellow crystal: the raccoon's eyes are torches with rainbow light, which go out when it blinks.</summary>
internal static class RainbowEyesAnimations
{
    private const float On = 0.8f;
    /// <summary>
    /// The light goes out at 2.7 and 3.1 seconds and returns at 2.95 and 3.3, the very times at
    /// which the lids close and open. The Lids keys repeat those offsets by hand, so change both or
    /// light will shine through closed lids.
    /// </summary>
    private const float Blink = 2.7f;
    private const float Dance = 3.4f;
    /// <summary>
    /// Off - Dance = 1.6 seconds sets the length of the ToAndFro parts, but the other dance keys
    /// lie at fixed steps of 0.4 after Dance. Changing the span here puts the two out of time.
    /// </summary>
    private const float Off = 5;
    private const float Length = 5.6f;

    /// <summary>Closed lids let no light out.</summary>
    private static readonly (float, bool)[] _light =
        [(On, true), (Blink, false), (Blink + 0.25f, true), (Blink + 0.4f, false), (Blink + 0.6f, true), (Off, false)];

    /// <summary>Degrees from straight up, outwards.</summary>
    private static readonly (float Time, float Angle)[] _sweep =
    [
        (On, 50), (On + 0.15f, 72), (1.3f, 84), (2.2f, -18), (2.5f, -24), (Blink, 10), (Blink + 0.25f, 74), (Dance, 74),
        (Dance + 0.4f, -14), (Dance + 0.8f, 80), (Dance + 1.2f, -14), (Off, 84),
    ];

    /// <summary>
    /// Static initialisers run in the order of the text, and Beam reads the two tables above while
    /// this one runs, so they must stay above it. Beam turns to 90 + angle on the left and 90 -
    /// angle on the right: 50 gives 140 and 40, spread apart, and -18 gives 72 and 108, so that the
    /// beams cross.
    /// </summary>
    public static MachineState State { get; } = ElementReaction.To("CrystalsYellow", Act("rainbow-eyes", Length,
    [
        Stretch(Whole, [(0, 1), (0.6f, 0.93f), (On + 0.05f, 1.08f), (On + 0.3f, 1), .. ToAndFro(Off - Dance, 4, 1.02f, 0.95f, at: Dance),
            (Length, 1)]),
        Turn("body", (0, 0), (On, 0), (On + 0.1f, -4), (On + 0.5f, 0), (Dance, 0), (Dance + 0.4f, 6), (Dance + 0.8f, -6),
            (Dance + 1.2f, 6), (Off, 0)),
        Turn("head", (0, 0), (0.2f, 5), (0.4f, -5), (0.6f, 3), (On, 0), (On + 0.1f, 9), (1.2f, 0), (1.7f, -7), (2.3f, 7), (Blink, 0),
            (Dance, 0), (Dance + 0.4f, -9), (Dance + 0.8f, 9), (Dance + 1.2f, -9), (Off, 0)),
        .. Arms((0, 0), (On, 0), (On + 0.15f, 80), (1.4f, 50), (2.5f, 40), (Dance, 20), (Dance + 0.2f, 106), (Dance + 0.4f, 76),
            (Dance + 0.6f, 106), (Dance + 0.8f, 76), (Dance + 1, 106), (Dance + 1.2f, 76), (Off, 40), (Length, 0)),
        .. Reach(Dance, Length),
        Turn("tail", (0, 0), (On, 0), (On + 0.15f, -18), (1.4f, 6), (2, -6), (Dance, 8), (Dance + 0.4f, -16), (Dance + 0.8f, 14),
            (Dance + 1.2f, -16), (Length, 0)),
        .. Ears((On - 0.1f, 0), (On + 0.1f, 30), (1.4f, 8), (Off, 0)),
        Scale("eye*", (0, 1), (On - 0.1f, 0.94f), (On + 0.08f, 1.25f), (1.4f, 1.12f), (Off, 1.12f), (Off + 0.2f, 1)),
        Lids((0.15f, "closed"), (0.28f, null), (0.4f, "closed"), (0.52f, "half"), (On, null), (Blink, "closed"), (Blink + 0.25f, null),
            (Blink + 0.4f, "closed"), (Blink + 0.6f, null), (Off, "closed"), (Off + 0.25f, null)),
        Mouth((0.2f, "o"), (On, "o"), (1.9f, "open"), (Blink, "o"), (Dance, "open"), (Length - 0.1f, null)),

        .. Beam("left", 1), .. Beam("right", -1),
        Switch("rainbow-burst", (Off, true)),
        ElementReaction.Say(On - 0.25f, HeroSoundType.RoundPotions_LazerFromEyes),
    ]));

    public static void AddProps(Figure raccoon)
    {
        // The eye names are those passed to Beam, and a different spelling would part the props
        // from their tracks.
        foreach (var (eye, x, up) in ((string, float, int)[])[("left", 222, -1), ("right", 350, 1)])
        {
            raccoon.AddProp("head", $"rainbow-halo-{eye}", at: (x, 240), "crystal-halo", scale: 0.9f, order: CrystalProps.InFront);
            // The left beam gets a height of -2 and the right one 2. As the two turn to angles
            // mirrored about straight up, the flip makes the left picture a true mirror image of
            // the right.
            raccoon.AddProp("head", $"rainbow-beam-{eye}", at: (x, 240), "crystal-beam", order: CrystalProps.InFront)
                .Transform.Scale = (3.2f, up * 2, 1);
        }
        // Lies midway between the eyes: (222 + 350) / 2 = 286.
        raccoon.AddProp("head", "rainbow-burst", at: (286, 240))
            .Add(CrystalProps.Burst(16, speed: 5, "#f2645a", "#ffd34e", "#8ccf5a", "#5fb4e0", "#a98be0"));
    }

    /// <summary>Sweeps over the hall like a lighthouse, and crosses the other one above the head.</summary>
    /// <param name="outwards">1 when it lies to the left.</param>
    private static ClipItem[] Beam(string eye, int outwards) =>
    [
        Switch($"rainbow-beam-{eye}", _light),
        Switch($"rainbow-halo-{eye}", _light),
        Turn($"rainbow-beam-{eye}", [.. from key in _sweep select (Key)(key.Time, 90 + outwards * key.Angle)]),
        Scale($"rainbow-beam-{eye}", (On, 0.1f, 0.4f), (On + 0.12f, 1.05f, 1.1f), (On + 0.3f, 1, 1)),
        Scale($"rainbow-halo-{eye}", [(On, 0.3f), (On + 0.12f, 1.2f), (1.4f, 1), .. ToAndFro(Off - Dance, 4, 1, 1.25f, at: Dance)]),
    ];
}
