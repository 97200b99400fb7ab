/*
 * Holds the cat's movements as one set of clips, built once and then shared. FriendStateMachine
 * makes states of such a set: Stands and HoldsStill are the loops for stage and dressing room,
 * Idles are chosen by RandomIndex in both of those layers, and the rest are answers in the layer
 * above, to boredom, a tap, a jump or a cloth that is dragged or put on. The idles list only the
 * parts they move, and end lids and mouth with null. The answers go through Reaction or
 * LongReaction, directly or by way of JumpsForJoy, Doubting and Admiring, which first lay down the
 * parts as drawn.
 */
using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Dressing.FriendClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>The cat is elegant, and knows it.</summary>
internal static class CatAnimations
{
    /// <summary>
    /// An idle's place in the list is its RandomIndex, and its name becomes a state beside Reset,
    /// Stands and Chooses, so the names must differ. Looping answers have to end as they begin:
    /// Eager's paws are in the same place at 0 and 1.4 s. In Bored, paw, head and right ear share
    /// the strokes near 1.6, 2.1 and 2.6 s, so they are retimed together. The pirouette takes the
    /// whole cat's width from 1 to -1 and back between 0.65 and 1.05 s. Claps lets the paws leave
    /// their hanging place just then, at 1.25 - 0.2 = 1.05 s.
    /// </summary>
    public static FriendAnimations All { get; } = new()
    {
        Stands = Breathing("stands", 4.2f, sway: 6, arms: -6),
        HoldsStill = Breathing("holds-still", 3.6f, sway: 4, arms: 10),

        Idles =
        [
            Act("stretches", 2.8f,
            [
                Stretch(Whole, (0, 1), (0.4f, 0.95f), (1.1f, 1.07f), (1.9f, 1.07f), (2.3f, 0.98f), (2.7f, 1)),
                .. Arms((0.2f, 0), (1.1f, 122), (1.9f, 114), (2.6f, 0)), .. Reach(0.3f, 2.6f),
                Turn("head", (0.3f, 0), (1.1f, 9), (1.6f, -7), (2, -5), (2.6f, 0)),
                Turn("tail", [(0.2f, 0), .. ToAndFro(0.8f, 5, -34, -28, at: 1.1f), (2.6f, 0)]),
                .. Ears((0.3f, 0), (1.1f, 26), (1.9f, 22), (2.4f, 0)),
                Lids((0.5f, "closed"), (2.1f, null)),
                Mouth((0.8f, "o"), (1.8f, null)),
            ]),

            // Nobody else sees the fly.
            Act("watches-a-fly", 3.2f,
            [
                Gaze((0, 0, 0), (0.2f, -1, 0.8f), (0.6f, 0, 1.2f), (1, 1, 0.8f), (1.3f, 0.4f, 0), (1.6f, -0.8f, 0.3f), (1.9f, 0, 1.2f),
                    (2.1f, 0.9f, 1), (2.5f, 0.9f, 1), (2.9f, 0, 0)),
                Turn("head", (0.1f, 0), (0.4f, 7), (1.1f, -7), (1.6f, 6), (2.1f, -7), (2.5f, -8), (3, 0)),
                Turn("arm-right", (2.05f, 0), (2.15f, -14), (2.3f, 104), (2.42f, 84), (2.8f, 0)), .. Reach(2, 2.8f, "arm-right"),
                .. Ears((0.1f, 0), (0.3f, -10), (2.2f, -10), (2.5f, 20), (3, 0)),
                Turn("tail", [(0, 0), .. ToAndFro(2, 6, 5, -5, at: 0.1f), (2.3f, -20), (3, 0)]),
                Mouth((2.5f, "o"), (2.95f, null)),
            ]),

            Act("plays-with-its-tail", 2.6f,
            [
                Turn("tail", (0, 0), (0.25f, 20), (0.5f, -24), (0.8f, 14), (1.2f, 14), (1.4f, -30), (1.7f, 16), (2, -6), (2.4f, 0)),
                Gaze((0.1f, 0, 0), (0.3f, -1.1f, -0.9f), (1.9f, -1.1f, -0.7f), (2.2f, 0, 0)),
                Turn("head", (0.1f, 0), (0.5f, 10), (1.3f, 8), (1.5f, 12), (1.9f, 9), (2.4f, 0)),
                Turn("arm-left", (1.1f, 0), (1.35f, -48), (1.5f, -20), (1.65f, -52), (2.2f, 0)),
                .. Ears((0.2f, 0), (0.5f, 14), (1.9f, 8), (2.3f, 0)),
                Lids((1.75f, "happy"), (2.2f, null)),
            ]),
        ],

        // It licks a paw, polishes an ear with it, and has to yawn.
        Bored = Reaction("washes-itself", 5.2f,
        [
            HeroPaws.Raise(0.2f, 4.9f),
            .. HeroPaws.Hold("arm-right", HeroPaws.Hang(0), new(0.4f, 0.36f, 0.2f), new(0.57f, 0.4f, 0.3f), new(0.74f, 0.36f, 0.2f),
                new(0.91f, 0.4f, 0.3f), new(1.08f, 0.36f, 0.2f), new(1.25f, 0.4f, 0.3f), new(1.6f, 1.4f, 1.5f), new(1.85f, 1.1f, 0.8f),
                new(2.1f, 1.4f, 1.5f), new(2.35f, 1.1f, 0.8f), new(2.6f, 1.4f, 1.5f), new(2.85f, 1.1f, 0.8f), new(3.2f, 0.36f, 0.34f),
                new(4.3f, 0.36f, 0.34f), HeroPaws.Hang(4.9f)),
            Turn("head", [(0, 0), .. ToAndFro(0.85f, 3, -5, 2, at: 0.4f), (1.6f, -12), (1.85f, -5), (2.1f, -12), (2.35f, -5),
                (2.6f, -12), (2.85f, -5), (3.3f, 8), (4.1f, 10), (4.7f, 0)]),
            Turn("ear-right", (1.5f, 0), (1.65f, -26), (1.85f, 0), (2.1f, -26), (2.35f, 0), (2.6f, -26), (2.85f, 0)),
            Stretch("body", (0, 1), (3, 0.97f), (3.6f, 1.07f), (4.1f, 1.06f), (4.5f, 0.96f), (5, 1)),
            Turn("ear-left", (3, 0), (3.5f, 30), (4.2f, 30), (4.6f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(4.4f, 4, 6, -10, at: 0.2f), (5.2f, 0)]),
            Scale("mouth*", (0, 1), (3.2f, 1), (3.6f, 1.5f, 1.6f), (4, 1.55f, 1.7f), (4.35f, 1)),
            Lids((0.3f, "closed"), (1.45f, "half"), (2.9f, "closed"), (4.4f, "half"), (4.8f, "open")),
            Mouth((0.4f, "open"), (1.4f, "smile"), (3.2f, "open"), (4.3f, "smile")),
            Say(0.4f, "washes"), Say(3.1f, "bored"),
        ]),

        Tickled = Reaction("winds-itself", 1.3f,
        [
            Turn("body", [(0, 0), .. ToAndFro(0.9f, 2, 9, -9, at: 0.12f), (1.3f, 0)]),
            Turn("head", [(0, 0), .. ToAndFro(0.9f, 2, -16, 14, at: 0.12f), (1.3f, 0)]),
            Stretch(Whole, (0, 1), (0.1f, 1.07f), (0.5f, 1), (0.9f, 1.04f), (1.2f, 1)),
            .. Arms((0, 0), (0.12f, -30), (0.95f, -26), (1.3f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(0.9f, 6, -40, -30, at: 0.14f), (1.3f, 0)]),
            .. Ears((0, 0), (0.12f, 34), (0.9f, 26), (1.3f, 0)),
            Lids((0.05f, "happy"), (1.1f, "open")), Mouth((0.05f, "open"), (1.05f, "smile")),
            Say(0.02f, "giggle"),
        ]),

        Jumps = JumpsForJoy("jumps", 0.18f,
        [
            Turn("arm-left", (0, 0), (0.08f, 10), (0.26f, -124), (0.46f, -60), (0.75f, -10)),
            Turn("arm-right", (0, 0), (0.08f, -10), (0.26f, 60), (0.46f, 40), (0.75f, 10)),
            Turn("leg-left", (0.1f, 0), (0.26f, -40), (0.42f, 0)), Turn("leg-right", (0.1f, 0), (0.26f, -14), (0.42f, 0)),
            Turn("tail", (0.08f, 0), (0.26f, -44), (0.5f, 10), (0.75f, 0)),
        ]),

        Eager = LongReaction("cannot-wait", 1.4f,
        [
            .. Paws(0, 1.4f, new(0, 0.16f, -0.3f), new(0.35f, 0.16f, -0.24f), new(0.7f, 0.16f, -0.3f), new(1.05f, 0.16f, -0.24f),
                new(1.4f, 0.16f, -0.3f)),
            Stretch(Whole, ToAndFro(1.4f, 2, 1.02f, 1.05f)),
            Turn("body", ToAndFro(1.4f, 1, 4, -4)), Turn("head", ToAndFro(1.4f, 1, 5, -9)),
            Turn("tail", ToAndFro(1.4f, 7, -38, -30)),
            .. Ears(ToAndFro(1.4f, 2, -8, -2)),
            Scale("eye*", (0, 1.08f)), Scale("pupil*", (0, 1.1f)),
            Mouth((0, "open")),
        ]),

        // Should it? Its tail says no, its eyes stay with the cloth.
        Doubts = Doubting("turns-up-its-nose", 2, tilt: 13,
        [
            Move("face", (0, 0.014f, 0.006f)),
            .. Arms((0, -26)),
            Turn("tail", (0, 0), (0.2f, -26), (0.4f, 16), (0.7f, 0), (1.2f, 0), (1.4f, -26), (1.6f, 16), (2, 0)),
        ]),

        // A pirouette.
        Pleased = Admiring("spins", 2.1f,
        [
            .. Claps(1.25f, 2, end: 2.1f),
            Scale(Whole, (0.65f, 1, 1), (0.85f, -1, 1.04f), (1.05f, 1, 1)),
            Lift(Whole, (0.62f, 0), (0.85f, 0.03f), (1.08f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(1.6f, 3, -10, -34, at: 0.2f), (2.1f, 0)]),
        ]),
    };
}
