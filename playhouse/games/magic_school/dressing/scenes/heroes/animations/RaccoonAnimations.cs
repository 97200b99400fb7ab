/*
 * Holds the raccoon's clips in one shared set, from which FriendStateMachine builds its layers.
 * The idles are borrowed from HeroIdleAnimations, so a change to that list also changes what it
 * does here, and how many idles there are to choose from. Everything else is made here with the
 * helpers of FriendClipBuilder, which bring the shared parts of a jump, a doubt or a look at the
 * new cloth, while the lines given to them add what is the raccoon's own. The tail game is the one
 * clip with a beat of its own, set by Flip.
 */
using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Dressing.FriendClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>The raccoon is quick and always up to something. By itself it does what it does in the school's hall.</summary>
internal static class RaccoonAnimations
{
    /// <summary>
    /// How long the tail takes from one side to the other, in seconds. Six flips make three rounds
    /// there and back, 1.8 s from 0.8 to 2.6 s. Tail, arms, body, head and gaze all take their time
    /// from it and so stay in step, but the keys that follow are fixed, most of them starting at
    /// 2.9 s. It therefore has to stay below (2.9 - 0.8) / 6 = 0.35.
    /// </summary>
    private const float Flip = 0.3f;

    /// <summary>
    /// In Bored, the tail changes sides by mirroring: its width goes from 1 to -1 while it shifts
    /// by 0.13, so Scale and Move need the same timing. Eager makes the raised arm longer, 1.2 by
    /// 1.45, and moves it out by 0.03; its swings are whole rounds within 1.2 s, which closes the
    /// loop. Claps(1.05f, 3) brings the paws together at 1.17, 1.41 and 1.65 s. Admiring has head
    /// keys at 1.4 s and at 0.3 s before the end, so the length of Pleased must stay above 1.7 s.
    /// </summary>
    public static FriendAnimations All { get; } = new()
    {
        Stands = Breathing("stands", 3.4f, sway: 4, arms: 0),
        HoldsStill = Breathing("holds-still", 3, sway: 3, arms: 12),
        Idles = HeroIdleAnimations.Idles,

        // Its tail flies from side to side, and it bats it back each time.
        Bored = Reaction("juggles-its-tail", 3.8f,
        [
            Turn("tail", [(0, 0), (0.5f, 12), .. ToAndFro(6 * Flip, 6, -6, 10, at: 0.8f), (2.9f, -14), (3.2f, 6), (3.7f, 0)]),
            Scale("tail", [(0, 1, 1), (0.5f, 1, 1), .. ToAndFro(6 * Flip, 3, (1, 1), (-1, 1), at: 0.8f)]),
            Move("tail", [(0, 0, 0), (0.5f, 0, 0), .. ToAndFro(6 * Flip, 3, (0, 0), (0.13f, 0), at: 0.8f)]),
            Turn("arm-left", [(0, 0), (0.55f, -34), .. ToAndFro(6 * Flip, 3, -62, -18, at: 0.8f), (2.9f, -46), (3.3f, -46), (3.7f, 0)]),
            Turn("arm-right", [(0, 0), (0.55f, 14), .. ToAndFro(6 * Flip, 3, 18, 62, at: 0.8f), (2.9f, 46), (3.3f, 46), (3.7f, 0)]),
            Turn("body", [(0, 0), (0.5f, 3), .. ToAndFro(6 * Flip, 3, 5, -5, at: 0.8f), (2.9f, 0)]),
            Turn("head", [(0, 0), (0.5f, 10), .. ToAndFro(6 * Flip, 3, 10, -10, at: 0.8f), (2.9f, 5), (3.3f, 4), (3.8f, 0)]),
            Lift(Whole, [(0, 0), (0.7f, 0), .. ToAndFro(6 * Flip, 6, 0, 0.025f, at: 0.8f), (2.9f, 0)]),
            Gaze([(0, 0, 0), (0.3f, -1, -0.8f), .. ToAndFro(6 * Flip, 3, (-1, -0.6f), (1, -0.6f), at: 0.8f), (2.9f, 0, 0)]),
            .. Ears((0.4f, 0), (0.7f, -12), (2.5f, -12), (2.8f, 16), (3.3f, 0)),
            Lids((0.2f, "half"), (0.7f, "open"), (2.75f, "happy"), (3.5f, "open")),
            Mouth((0.1f, "o"), (0.7f, "smile"), (1.1f, "open"), (3.5f, "smile")),
            Say(0.8f, "juggles"),
        ]),

        Tickled = Reaction("giggles-behind-its-paws", 1.3f,
        [
            .. Paws(0.1f, 1.2f, HeroPaws.Hang(0), new(0.16f, 0.3f, 0.42f), new(0.95f, 0.3f, 0.42f), HeroPaws.Hang(1.3f)),
            Turn("head", [(0, 0), .. ToAndFro(0.8f, 4, -6, 7, at: 0.14f), (1.3f, 0)]),
            Stretch("body", [(0, 1), .. ToAndFro(0.8f, 5, 0.94f, 1.02f, at: 0.14f), (1.2f, 1)]),
            Turn(Whole, [(0, 0), .. ToAndFro(0.8f, 3, -3, 3, at: 0.14f), (1.2f, 0)]),
            .. Ears((0, 0), (0.16f, 24), (0.9f, 20), (1.3f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(1, 4, 9, -14, at: 0.1f), (1.3f, 0)]),
            Lids((0.08f, "happy"), (1.1f, "open")),
            Say(0.04f, "giggle"),
        ]),

        Jumps = JumpsForJoy("jumps", 0.15f,
        [
            .. Arms((0, 0), (0.08f, -12), (0.24f, 106), (0.42f, 84), (0.6f, 40), (0.75f, 30)),
            .. Legs((0.1f, 0), (0.26f, 28), (0.42f, 0)),
            Turn("tail", (0.08f, 0), (0.26f, -28), (0.5f, 14), (0.75f, 0)),
        ]),

        // Me! Me!
        Eager = LongReaction("raises-its-paw", 1.2f,
        [
            Lift(Whole, ToAndFro(1.2f, 4, 0, 0.028f)),
            Turn("head", ToAndFro(1.2f, 1, 6, -6)),
            Turn("arm-right", ToAndFro(1.2f, 4, 112, 140)), Scale("arm-right", (0, 1.2f, 1.45f)), Move("arm-right", (0, 0.03f, -0.01f)),
            Turn("arm-left", ToAndFro(1.2f, 2, 14, 22)),
            .. Ears(ToAndFro(1.2f, 4, -12, -4)),
            Turn("tail", ToAndFro(1.2f, 4, 12, -18)),
            Scale("eye*", (0, 1.07f)), Scale("pupil*", (0, 1.06f)),
            Mouth((0, "open")),
        ]),

        Doubts = Doubting("shrugs", 1.8f, tilt: -12,
        [
            .. Arms((0, 20), (0.2f, 62), (0.5f, 54), (0.8f, 60), (1.2f, 20), (1.8f, 20)),
            Lift("head", (0, 0), (0.2f, -0.02f), (0.8f, -0.02f), (1.2f, 0)),
            Turn("tail", ToAndFro(1.8f, 1, 4, -8)),
        ]),

        Pleased = Admiring("admires-itself", 2.1f,
        [
            .. Claps(1.05f, 3, end: 2.1f),
            Turn("tail", [(0, 0), .. ToAndFro(1.8f, 6, 8, -16, at: 0.1f), (2.1f, 0)]),
        ]),
    };
}
