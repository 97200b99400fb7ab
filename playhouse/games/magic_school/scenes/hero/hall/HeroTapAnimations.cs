/*
 * Builds the clips with which the raccoon reacts to touch: four single answers in All, and a laugh
 * in three stages, StartsToLaugh, Laughs and StopsLaughing. A clip is a list of lines, and a line
 * moves one part, or several through a name with a star, by keys of time and value. The answers
 * bring the parts back to rest and close their Lids and Mouth lines with a null key. The laugh
 * stages hand a pose on instead, so they belong in that order. Voices are started from inside the
 * clips, at a time on the same scale as the keys, so shifting a movement means shifting its voice
 * too.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>How the raccoon answers a finger.</summary>
internal static class HeroTapAnimations
{
    /// <summary>In the order in which a child gets them.</summary>
    public static Clip[] All { get; } =
    [
        Act("giggles", 1.6f,
        [
            .. NearArms(0.12f, 1.42f, (0, 0), (0.12f, -60), (0.26f, -142), (1.25f, -142), (1.42f, -60), (1.6f, 0)),
            Turn("head", [(0, 0), .. ToAndFro(1, 5, -5, 6, at: 0.26f), (1.6f, 0)]),
            Lift("head", [(0, 0), .. ToAndFro(1, 6, -0.02f, -0.004f, at: 0.26f), (1.6f, 0)]),
            Stretch("body", [(0, 1), .. ToAndFro(1, 6, 0.95f, 1.01f, at: 0.26f), (1.6f, 1)]),
            .. Ears((0, 0), (0.25f, 22), (1.2f, 18), (1.6f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(1.2f, 4, 8, -10, at: 0.2f), (1.6f, 0)]),
            Lids((0.14f, "happy"), (1.35f, null)),
            ElementReaction.Say(0.12f, HeroSoundType.Standart_Giggles),
        ]),

        // Startled, then delighted.
        Act("jumps", 1.5f,
        [
            .. Leap((0.12f, 0.5f, 0.17f)),
            .. Arms((0, 0), (0.1f, -10), (0.28f, 112), (0.5f, 70), (0.62f, 30), (0.85f, 60), (1.5f, 0)),
            .. Legs((0.12f, 0), (0.28f, 26), (0.5f, 0)),
            .. Ears((0.08f, 0), (0.24f, -20), (0.5f, 34), (0.7f, -8), (0.9f, 0)),
            Turn("tail", (0.1f, 0), (0.3f, -30), (0.55f, 10), (0.8f, -8), (1.2f, 0)),
            Scale("tuft*", (0.1f, 1, 1), (0.26f, 0.9f, 1.5f), (0.55f, 1, 1.1f), (0.7f, 1, 1)),
            Scale("eye*", (0.06f, 1), (0.2f, 1.22f), (0.7f, 1.15f), (0.95f, 1)),
            Scale("pupil*", (0.06f, 1), (0.2f, 0.62f), (0.7f, 0.7f), (0.95f, 1)),
            Lids((0.95f, "happy"), (1.35f, null)),
            Mouth((0.06f, "o"), (0.75f, "open"), (1.35f, null)),
            ElementReaction.Say(0.08f, HeroSoundType.Standart_Jump),
        ]),

        Act("dances", 2,
        [
            Turn(Whole, (0, 0), (0.2f, -7), (0.6f, 7), (1, -7), (1.4f, 7), (1.75f, 0)),
            Lift(Whole, Key.Corner(0, 0), (0.2f, 0.05f), Key.Corner(0.4f, 0), (0.6f, 0.05f), Key.Corner(0.8f, 0), (1, 0.05f),
                Key.Corner(1.2f, 0), (1.4f, 0.05f), Key.Corner(1.6f, 0)),
            Turn("arm-left", (0, 0), (0.2f, -112), (0.6f, -40), (1, -112), (1.4f, -40), (2, 0)),
            Turn("arm-right", (0, 0), (0.2f, 40), (0.6f, 112), (1, 40), (1.4f, 112), (2, 0)),
            .. Reach(0, 2),
            Turn("head", (0, 0), (0.2f, 9), (0.6f, -9), (1, 9), (1.4f, -9), (2, 0)),
            Turn("tail", (0, 0), (0.2f, 14), (0.6f, -14), (1, 14), (1.4f, -14), (2, 0)),
            Turn("leg-left", (0.4f, 0), (0.6f, -22), (0.8f, 0), (1.2f, 0), (1.4f, -22), (1.6f, 0)),
            Turn("leg-right", (0, 0), (0.2f, 22), (0.4f, 0), (0.8f, 0), (1, 22), (1.2f, 0)),
            Lids((0.1f, "happy"), (1.6f, null)),
            Mouth((0.05f, "open"), (1.7f, null)),
            ElementReaction.Say(0.05f, HeroSoundType.Standart_ShowSides),
        ]),

        // It looks at where the finger touched its nose, and has to laugh.
        Act("squints", 1.7f,
        [
            Scale("nose", (0, 1), (0.08f, 1.35f, 0.8f), (0.2f, 0.92f, 1.12f), (0.32f, 1)),
            Scale("glint", (0, 1), (0.08f, 1.35f, 0.8f), (0.2f, 0.92f, 1.12f), (0.32f, 1)),
            Scale("pupil*", (0, 1), (0.16f, 0.74f), (0.85f, 0.74f), (1, 1)),
            Move("pupil-left", (0, 0, 0), (0.16f, 0.021f, -0.012f), (0.85f, 0.021f, -0.012f), (1, 0, 0)),
            Move("pupil-right", (0, 0, 0), (0.16f, -0.021f, -0.012f), (0.85f, -0.021f, -0.012f), (1, 0, 0)),
            Turn("head", (0, 0), (0.1f, -5), (0.5f, -7), (0.9f, -4), (1.05f, 8), (1.25f, 2), (1.4f, 7), (1.7f, 0)),
            Stretch("body", (0, 1), (0.1f, 0.94f), (0.3f, 1.02f), (0.9f, 1), (1.05f, 1.04f), (1.3f, 0.98f), (1.7f, 1)),
            .. Ears((0, 0), (0.12f, -14), (0.9f, -10), (1.05f, 24), (1.7f, 0)),
            .. Arms((0, 0), (0.9f, 0), (1.05f, 52), (1.25f, 36), (1.4f, 50), (1.7f, 0)),
            Lids((1, "happy"), (1.5f, null)),
            Mouth((0.05f, "o"), (0.95f, "open"), (1.5f, null)),
            ElementReaction.Say(0.1f, HeroSoundType.Standart_LookSide),
            ElementReaction.Say(0.98f, HeroSoundType.Standart_Laugh3),
        ]),
    ];

    /// <summary>
    /// Ends in a pose and not at rest: at 0.32 the arms are at -20, the body is stretched to 1.04,
    /// and eyes and mouth have no null key. Laughs goes on from there with happy lids, an open
    /// mouth and arms between -26 and -12, and StopsLaughing starts its arms at -18, inside that
    /// range, before it leads them to 0. Change one of these poses and the neighbours need the same
    /// change, or the arms jump between clips. In the loop, hand-written lines such as the head's
    /// have the same value at 0 and 1 to hide the seam.
    /// </summary>
    public static Clip StartsToLaugh { get; } = Act("starts-to-laugh", 0.32f,
    [
        Stretch("body", (0, 1), (0.16f, 0.9f), (0.32f, 1.04f)),
        Lift("head", (0, 0), (0.16f, -0.03f), (0.32f, 0)),
        .. Arms((0, 0), (0.16f, -24), (0.32f, -20)),
        Lids((0.04f, "happy")),
        Mouth((0.2f, "open")),
        ElementReaction.Say(0, HeroSoundType.Standart_LaughStart),
    ]);

    /// <summary>It holds its belly and kicks about, for as long as it is tickled.</summary>
    public static Clip Laughs { get; } = Loop("laughs", 1,
    [
        Turn(Whole, (0, 5), (0.25f, -5), (0.5f, 5), (0.75f, -5), (1, 5)),
        Lift(Whole, ToAndFro(1, 5, 0, 0.022f)),
        Turn("body", (0, 4)),
        Turn("head", (0, 12), (0.25f, -6), (0.5f, 12), (0.75f, -6), (1, 12)),
        Lift("head", ToAndFro(1, 6, 0, 0.014f)),
        Stretch("body", ToAndFro(1, 6, 1, 0.95f)),
        .. Arms(ToAndFro(1, 5, -26, -12)),
        Turn("leg-left", (0, 0), (0.12f, -26), (0.25f, 0), (0.5f, 0), (0.62f, -26), (0.75f, 0), (1, 0)),
        Turn("leg-right", (0, 0), (0.25f, 0), (0.37f, 26), (0.5f, 0), (0.75f, 0), (0.87f, 26), (1, 0)),
        .. Ears(ToAndFro(1, 4, 26, 10)),
        Turn("tail", ToAndFro(1, 4, 10, -16)),
        Lids((0, "happy")),
        Scale("mouth*", ToAndFro(1, 5, 1.2f, 1.45f)),
        Mouth((0, "open")),
        Call<HeroSounds>(0, voice => voice.PlayRandomLaughSound()),
    ]);

    /// <summary>It gets its breath back.</summary>
    public static Clip StopsLaughing { get; } = Act("stops-laughing", 1,
    [
        Stretch("body", (0, 1), (0.3f, 1.06f), (0.65f, 0.96f), (1, 1)),
        Lift("head", (0, 0), (0.3f, 0.016f), (0.65f, -0.012f), (1, 0)),
        Turn("head", (0, 4), (0.3f, 7), (1, 0)),
        .. Arms((0, -18), (0.6f, -12), (1, 0)),
        Lids((0, "happy"), (0.6f, "half"), (0.8f, null)),
        Mouth((0, "open"), (0.4f, "smile")),
    ]);
}
