/*
 * Builds the clips for an untouched raccoon: a set of small fidgets, and a row of longer scenes
 * whose order in the array matters. Each clip brings what it moves back to rest and hands eyelids
 * and mouth back with null, so any clip can follow any other; a new one should do the same. Grows
 * makes props pop up and shrink away for the dream. Knocks times a near arm to its sound: given
 * 0.9, it beats three times from 0.8 to 1.4. In the sleep scene, the bubble vanishes at 4.52, and
 * the start of ears, arms and pupils is timed around that.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does while nobody touches it.</summary>
internal static class HeroIdleAnimations
{
    /// <summary>Of these, chance takes one every now and then.</summary>
    public static Clip[] Idles { get; } =
    [
        Act("looks-about", 2.6f,
        [
            Gaze((0, 0, 0), (0.15f, -1.1f, 0.2f), (0.95f, -1.1f, 0.2f), (1.15f, 1.1f, 0.2f), (2.1f, 1.1f, 0.2f), (2.3f, 0, 0)),
            Move("face", (0.05f, 0, 0), (0.3f, -0.02f, 0), (1, -0.02f, 0), (1.3f, 0.02f, 0), (2.1f, 0.02f, 0), (2.5f, 0, 0)),
            Turn("head", (0.05f, 0), (0.35f, 7), (1, 6), (1.35f, -7), (2.1f, -6), (2.6f, 0)),
            Turn("ear-left", (0.3f, 0), (0.4f, 12), (0.5f, -3), (0.6f, 9), (0.75f, 0)),
            Turn("ear-right", (1.4f, 0), (1.5f, -12), (1.6f, 3), (1.7f, -9), (1.85f, 0)),
            Lids((0.08f, "closed"), (0.2f, null), (1.08f, "closed"), (1.2f, null), (2.2f, "closed"), (2.33f, null)),
        ]),

        // Before a mirror that nobody else sees.
        Act("shows-its-sides", 3,
        [
            Move("face", (0.1f, 0, 0), (0.4f, 0.024f, 0), (1.2f, 0.024f, 0), (1.6f, -0.024f, 0), (2.4f, -0.024f, 0), (2.8f, 0, 0)),
            Turn("head", (0.1f, 0), (0.4f, -9), (1.2f, -8), (1.6f, 9), (2.4f, 8), (2.9f, 0)),
            Turn("body", (0.1f, 0), (0.4f, 4), (1.2f, 4), (1.6f, -4), (2.4f, -4), (2.9f, 0)),
            .. Arms((0.1f, 0), (0.4f, 34), (2.4f, 34), (2.9f, 0)),
            Turn("tail", [(0.1f, 0), .. ToAndFro(2.2f, 5, 4, -16, at: 0.3f), (2.9f, 0)]),
            Gaze((0.1f, 0, 0), (0.3f, 0.9f, 0.3f), (1.2f, 0.9f, 0.3f), (1.5f, -0.9f, 0.3f), (2.4f, -0.9f, 0.3f), (2.7f, 0, 0)),
            Lids((0.6f, "half"), (1.2f, null), (1.35f, "closed"), (1.48f, null), (1.8f, "half"), (2.4f, null)),
        ]),

        Act("rocks-on-its-heels", 2.4f,
        [
            Turn(Whole, [(0, 0), .. ToAndFro(2, 2, -2.5f, 2.5f, at: 0.2f), (2.4f, 0)]),
            Lift("leg-left", (0.2f, 0), (0.45f, 0.02f), (0.7f, 0), (1.2f, 0), (1.45f, 0.02f), (1.7f, 0)),
            Lift("leg-right", (0.7f, 0), (0.95f, 0.02f), (1.2f, 0), (1.7f, 0), (1.95f, 0.02f), (2.2f, 0)),
            Turn("head", [(0, 0), .. ToAndFro(2, 2, 6, -6, at: 0.2f), (2.4f, 0)]),
            .. Arms((0, 0), (0.3f, -8), (2, -8), (2.4f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(2, 2, 8, -8, at: 0.2f), (2.4f, 0)]),
            Gaze((0.2f, 0, 0), (0.4f, 0.4f, 1), (2, 0.4f, 1), (2.2f, 0, 0)),
            Mouth((0.4f, "o"), (2, null)),
        ]),
    ];

    /// <summary>In the order in which it falls into them.</summary>
    public static Clip[] Bored { get; } =
    [
        // It thinks of something good.
        Act("dreams", 5,
        [
            Turn("head", (0, 0), (0.4f, 8), (4.3f, 8), (4.8f, 0)),
            Gaze((0, 0, 0), (0.3f, 1, 1.1f), (4.3f, 1, 1.1f), (4.6f, 0, 0)),
            .. Arms((0.2f, 0), (0.5f, -22), (4.3f, -22), (4.8f, 0)),
            Turn("tail", [(0.4f, 0), .. ToAndFro(3.6f, 5, 5, -9, at: 0.5f), (4.8f, 0)]),
            .. Grows("thought-1", 0.4f, 4.5f), .. Grows("thought-2", 0.6f, 4.4f), .. Grows("thought", 0.8f, 4.3f),
            .. Grows("dream-0", 1, 2.1f), .. Grows("dream-1", 2.1f, 3.2f), .. Grows("dream-2", 3.2f, 4.4f),
            Stretch("body", [(0.8f, 1), .. ToAndFro(3.3f, 3, 1, 1.04f, at: 1), (4.8f, 1)]),
            Mouth((0.5f, "o"), (1.1f, "smile"), (2.1f, "open"), (3.2f, "smile"), (3.4f, "open"), (4.3f, null)),
            Lids((3.7f, "happy"), (4.3f, null)),
            ElementReaction.Say(0.7f, HeroSoundType.Standart_ShowCloud),
        ]),

        // It comes close, and knocks at the picture from the inside.
        Act("knocks", 4,
        [
            Scale(Whole, (0, 1), (0.2f, 0.96f), (0.6f, 1.34f), (3.3f, 1.34f), (3.7f, 1)),
            Lift(Whole, (0, 0), (0.2f, 0), (0.6f, -0.12f), (3.3f, -0.12f), (3.7f, 0)),
            .. NearArms(0.35f, 3.5f, [(0, 0), (0.35f, 40), (0.6f, 106), (3.2f, 106), (3.5f, 40), (4, 0)]),
            Scale("near-arm-right", Knocks(0.9f)), Scale("near-arm-left", Knocks(2)),
            Turn("head", (0.3f, 0), (0.6f, -6), (1.6f, -7), (2, 7), (2.9f, 7), (3.4f, 0)),
            .. Ears((0.3f, 0), (0.6f, -10), (1.6f, 16), (1.8f, -10), (3.2f, -6), (3.7f, 0)),
            Gaze((0.3f, 0, 0), (0.6f, 0, 0), (1.55f, 0.8f, 0), (1.9f, 0.8f, 0), (2.1f, -0.8f, 0), (2.8f, -0.8f, 0), (3, 0, 0)),
            Lids((1.5f, "closed"), (1.62f, null), (2.8f, "closed"), (2.92f, null)),
            Mouth((0.5f, "o"), (1.7f, "smile"), (2, "o"), (2.9f, null)),
            ElementReaction.Say(0.9f, HeroSoundType.Standart_SplashHands),
            ElementReaction.Say(2, HeroSoundType.Standart_SplashHands),
        ]),

        // It nods off on its feet, until its own bubble wakes it.
        Act("sleeps", 6,
        [
            Turn(Whole, (0, 0), (0.8f, 3), (1.6f, -2), (2.6f, 4), (3.6f, -3), (4.5f, 5), (4.7f, 0)),
            Lift("head", (0, 0), (0.7f, -0.03f), (1.6f, -0.02f), (2.6f, -0.03f), (3.6f, -0.02f), (4.5f, -0.03f), (4.62f, 0.02f), (4.9f, 0)),
            Turn("head", (0, 0), (0.7f, 10), (1.6f, 8), (2.6f, 12), (3.6f, 9), (4.5f, 13), (4.62f, -5), (4.9f, -3), (5.6f, 0)),
            Stretch("body", (0, 1), (0.7f, 0.95f), (1.6f, 1.02f), (2.6f, 0.95f), (3.6f, 1.02f), (4.5f, 0.95f), (4.64f, 1.07f), (4.9f, 1)),
            .. Ears((0, 0), (0.7f, 26), (4.5f, 30), (4.62f, -20), (5, -8), (5.5f, 0)),
            .. Arms((4.5f, 0), (4.64f, 62), (5, 40), (5.6f, 0)),
            Turn("tail", (0, 0), (0.8f, 12), (4.5f, 14), (4.64f, -20), (5.2f, 0)),
            Switch("snooze", (1, true), (4.52f, false)),
            Scale("snooze", (1, 0), (1.8f, 0.75f), (2.6f, 0.25f), (3.6f, 1.05f), (4.1f, 0.5f), (4.5f, 1.4f)),
            Scale("pupil*", (4.5f, 1), (4.62f, 0.6f), (5.1f, 0.7f), (5.5f, 1)),
            Gaze((4.6f, 0, 0), (4.95f, 0, 0), (5.05f, -1, 0), (5.3f, -1, 0), (5.4f, 1, 0), (5.7f, 1, 0), (5.85f, 0, 0)),
            Lids((0.2f, "half"), (0.6f, "closed"), (4.52f, null)),
            Mouth((0.6f, "o"), (1.6f, "smile"), (2.6f, "o"), (3.6f, "smile"), (4.52f, "o"), (5.5f, null)),
            ElementReaction.Say(1, HeroSoundType.Standart_Sleep),
            ElementReaction.Say(2.75f, HeroSoundType.Standart_Sleep),
            ElementReaction.Say(4.5f, HeroSoundType.Standart_Jump),
        ]),
    ];

    /// <summary>
    /// Shows a prop for a while: it springs up past its size, settles within 0.4, holds, swells
    /// briefly and shrinks away. For 1 to 2.1 the keys are 0 at 1, 1.14 at 1.16, 0.95 at 1.28, 1
    /// from 1.4 to 1.95, 1.1 at 2 and 0 at 2.1. Size is zero at both switches, so neither shows as
    /// a jump. The span must be longer than 0.55, or the shrinking would start before the prop has
    /// settled. In the dream, each picture's end is the next one's start, and the thought bubbles
    /// leave in the reverse of the order they came.
    /// </summary>
    private static ClipItem[] Grows(string prop, float from, float to) =>
    [
        Switch(prop, (from, true), (to, false)),
        Scale(prop, (from, 0), (from + 0.16f, 1.14f), (from + 0.28f, 0.95f), (from + 0.4f, 1), (to - 0.15f, 1), (to - 0.1f, 1.1f), (to, 0)),
    ];

    /// <summary>Three times, in time with the sound.</summary>
    private static Key[] Knocks(float at) =>
        [(0.35f, 1), (0.6f, 1.15f), .. ToAndFro(0.6f, 3, 1.15f, 1.4f, at: at - 0.1f), (3.2f, 1.15f), (3.5f, 1)];
}
