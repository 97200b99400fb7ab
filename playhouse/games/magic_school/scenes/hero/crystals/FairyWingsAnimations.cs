/*
 * Plays the answer to the pink crystal in three beats: an itch, wonder at the new wings, and a
 * dance in the air. The clip's lines run side by side on one clock in seconds, partly tied to the
 * constants and partly to fixed times, with the take-off at about 2. Flutter supplies the wings'
 * keys for both the wondering and the flight. AddProps must have run on the raccoon first, since
 * the clip reaches its props by name.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The pink crystal: the raccoon's back itches, wings unfold, and it dances in the air.</summary>
internal static class FairyWingsAnimations
{
    /// <summary>
    /// Has to lie between 0.55, when the eyes close, and 0.8: the slow flutter takes 1.2 seconds
    /// from here and must be over before the quick one starts at 2.
    /// </summary>
    private const float Unfold = 0.75f;
    /// <summary>
    /// Has to come after 4.6, the last fixed key of arms and tail. A later landing also slows the
    /// wings, whose twelve swings are spread from 2 up to here.
    /// </summary>
    private const float Land = 5;
    /// <summary>
    /// Has to be more than 0.3 after Land, when the mouth goes back. Wings and wreath vanish 0.1
    /// and 0.05 before it.
    /// </summary>
    private const float Length = 5.6f;

    /// <summary>
    /// The pirouette is a change of width: Middle narrows from 1 to 0.3, jumps to -0.3 and widens
    /// to -1, which shows it mirrored, then comes back the same way by 3.5. The stepped keys make
    /// the jump, so the raccoon is never squeezed to no width at all. The wings take 0.6 seconds a
    /// swing while it wonders (1.2 / 2) and 0.25 in flight (3 / 12).
    /// </summary>
    public static MachineState State { get; } = ElementReaction.Flying("CrystalsPink", Act("fairy-wings", Length,
    [
        // The itch, the wonder, then the flight.
        Stretch(Whole, (0, 1), (0.3f, 0.96f), (0.7f, 0.93f), (0.85f, 1.08f), (1.1f, 1), (1.7f, 1), (1.9f, 0.86f), (2.1f, 1.08f), (2.4f, 1),
            (Land - 0.1f, 1.03f), (Land, 0.88f), (Land + 0.25f, 1)),
        Move(Whole, (1.95f, 0, 0), (2.45f, 0, 0.2f), (2.9f, -0.13f, 0.24f), (3.4f, 0.02f, 0.17f), (3.9f, 0.14f, 0.25f), (4.4f, 0, 0.2f),
            (Land, 0, 0)),
        Turn(Whole, (2, 0), (2.6f, 7), (3.1f, 0), (3.6f, -8), (4.1f, -4), (4.5f, 0)),
        Scale(Middle, (2.95f, 1, 1), new Key(3.08f, 0.3f, 1, Interpolation.Stepped), (3.1f, -0.3f, 1), (3.22f, -1, 1),
            new Key(3.34f, -0.3f, 1, Interpolation.Stepped), (3.36f, 0.3f, 1), (3.5f, 1, 1)),
        Turn("body", (0, 0), (0.15f, 4), (0.3f, -4), (0.45f, 4), (0.6f, -3), (0.8f, 0)),
        Turn("head", (0, 0), (0.2f, 8), (0.7f, -6), (0.9f, 0), (1.15f, 13), (1.45f, 13), (1.7f, -10), (1.95f, 0), (2.6f, -6), (3.1f, 5),
            (3.9f, 8), (4.5f, 0)),
        Gaze((0, 0, 0), (0.2f, -1, -0.6f), (0.7f, 1, -0.6f), (0.95f, -1.3f, 0), (1.4f, -1.3f, 0), (1.6f, 1.3f, 0), (1.85f, 1.3f, 0),
            (2.1f, 0, 0.4f), (4.5f, 0, 0)),
        .. Arms((0, 0), (0.2f, -14), (0.7f, -10), (0.9f, 62), (1.3f, 44), (1.9f, 10), (2.3f, 96), (2.8f, 78), (3.2f, 118), (3.6f, 82),
            (4.1f, 100), (4.6f, 76), (Land + 0.1f, 40), (Length, 0)),
        .. Reach(2, Length),
        .. Legs((1.9f, 0), (2.4f, -6), (2.9f, 14), (3.4f, -8), (3.9f, 14), (4.4f, -6), (Land, 0)),
        Turn("tail", (0, 0), (0.3f, -10), (0.6f, 8), (1, -8), (2, 6), (2.5f, 24), (3.2f, 10), (3.9f, 28), (4.6f, 12), (Land + 0.2f, -6),
            (Length, 0)),
        .. Ears((0.6f, 0), (0.8f, -12), (1.2f, 6), (2, 0), (2.4f, 24), (Land, 0)),
        Scale("eye*", (0.7f, 1), (0.85f, 1.2f), (1.6f, 1.1f), (2, 1)),
        Lids((0.1f, "half"), (0.55f, "closed"), (Unfold, null), (3.4f, "closed"), (4.5f, null)),
        Mouth((0.1f, "o"), (0.5f, "sad"), (Unfold, "o"), (1.6f, "open"), (Land + 0.3f, null)),

        .. Pop("fairy-wings", Unfold, Length - 0.1f),
        Scale("fairy-wings-*", Flutter()),
        .. Pop("fairy-wreath", Unfold + 0.15f, Length - 0.05f),
        Switch("fairy-burst", (Unfold, true), (2, false)),
        Switch("fairy-dust", (2, true)),
        ElementReaction.Say(Unfold - 0.1f, HeroSoundType.RoundPotions_FairyWingsStart),
        ElementReaction.Say(2, HeroSoundType.RoundPotions_FlyFairy),
    ]));

    /// <summary>
    /// The names must stay the same as in the clip, which switches and scales the props by them.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // Places both wings around one point, 0.35 to either side, the left one mirrored from the
        // same drawing.
        raccoon.AddWings("fairy-wings", at: (279, 410), "crystal-fairy-wing", scale: 1.45f);
        raccoon.AddProp("head", "fairy-wreath", at: (284, 112), "crystal-wreath", scale: 1.1f);
        // Fires once. The clip keeps it on from 0.75 to 2, longer than the 0.9 seconds that a
        // sparkle lives at most.
        raccoon.AddProp("body", "fairy-burst", at: (279, 400)).Add(CrystalProps.Burst(26, speed: 5, "#ff9fb6", "#fff0a8", "#d3c1f5"));
        // Gives off 34 sparkles a second that live about one second, so some 34 are in the air at
        // a time.
        raccoon.AddProp("body", "fairy-dust", at: (279, 560))
            .Add(CrystalProps.Trail(34, around: (3.4f, 3), "#ff9fb6", "#fff0a8", "#ffffff"));
    }

    /// <summary>Slow while it wonders, quick while it flies.</summary>
    private static Key[] Flutter() =>
    [
        .. ToAndFro(1.2f, 2, (1, 1), (0.72f, 1.03f), at: Unfold),
        .. ToAndFro(Land - 2, 12, (1.05f, 1), (0.66f, 1.05f), at: 2),
        (Length, 1, 1),
    ];
}
