/*
 * Builds the three clips of the raccoon's entrance: it tumbles in, shakes itself and waves. They
 * are separate clips joined by matching poses: Tumbles ends with legs at 12, arms at 50, ears at
 * 60 and tail at 10, and Shakes starts from those numbers, then leaves the ears at 20, where
 * Greets picks them up. Change a pose at such a seam on both sides, or the raccoon jumps. In the
 * shake itself, body and head turn against each other five times, while ears, face and tail keep
 * counts of their own.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The first that the child sees of the raccoon, one after the other.</summary>
internal static class HeroArrivalAnimations
{
    /// <summary>
    /// Until now only the puff is to be seen. The body parts switch from invisible to visible 0.02
    /// earlier, without a fade, so they are there when the fall and the spin begin.
    /// </summary>
    private const float Appears = 0.35f;
    /// <summary>
    /// First touch of the floor. The smaller bounces after it, 0.14 and then 0.04 high, land at the
    /// fixed times 1.32 and 1.55, so this must stay before the first top at 1.13.
    /// </summary>
    private const float Lands = 0.95f;
    /// <summary>
    /// Both the length of Tumbles and the time of its closing pose. It must stay after the last
    /// landing at 1.55. The spin ends here at -720 degrees, two full turns, so the raccoon is
    /// upright and Shakes can start without turning it back.
    /// </summary>
    private const float Stands = 1.7f;

    /// <summary>
    /// The parts hidden before the raccoon appears; a star takes in both sides. The puff and its
    /// stars are not listed, so they can be seen while the body cannot. This must stand above
    /// Tumbles, whose initialiser reads it: static fields are set from top to bottom.
    /// </summary>
    private static readonly string[] _body = ["back", "tail", "leg*", "body", "arm*", "head"];

    /// <summary>It tumbles out of a puff of magic, curled up, and bounces on the floor.</summary>
    public static Clip Tumbles { get; } = new("tumbles", Stands,
    [
        Switch("poof", (0.05f, true)), Switch("poof-stars", (0.15f, true)),
        .. _body.Select(part => Fade(part, Key.Stepped(0, 0), Key.Stepped(Appears - 0.02f, 1))),

        Move(Whole, Key.Linear(0, -0.46f), Key.Linear(Appears, -0.46f), (Stands - 0.1f, 0)),
        Lift(Whole, (0, 0.62f), (Appears, 0.62f), (0.5f, 0.68f), Key.Corner(Lands, 0), (1.13f, 0.14f), Key.Corner(1.32f, 0),
            (1.43f, 0.04f), Key.Corner(1.55f, 0)),
        Turn(Middle, Key.Linear(Appears, 60), Key.Linear(Lands, -400), Key.Linear(1.32f, -610), (Stands, -720)),
        Scale(Middle, (0, 0.8f), (1.4f, 0.82f), (Stands, 1)),

        .. Legs((Appears, 0), (0.5f, -34), (1.5f, -34), (Stands, 12)),
        .. Arms((Appears, -50), (1.5f, -50), (Stands, 50)),
        .. Ears((Appears, 40), (1.4f, 40), (Stands, 60)),
        Turn("tail", (Appears, 0), (0.6f, -30), (1.4f, -30), (Stands, 10)),
        Lids((0, "closed")),
        Mouth((0, "open"), (1.6f, "o")),
        ElementReaction.Say(0.05f, HeroSoundType.StartAnimation),
    ])
    { ForFigures = true, SkipsBlend = true };

    /// <summary>The hall still turns before its eyes. Then it shakes the magic out of its fur.</summary>
    public static Clip Shakes { get; } = Act("shakes", 1.7f,
    [
        Stretch(Whole, (0, 0.84f), (0.15f, 1.05f), (0.3f, 1)),
        Turn("body", [(0, 0), (0.25f, 4), (0.5f, -4), .. ToAndFro(0.75f, 5, 5, -5, at: 0.8f), (1.7f, 0)]),
        Turn("head", [(0, 0), (0.25f, -9), (0.5f, 8), .. ToAndFro(0.75f, 5, -17, 17, at: 0.8f), (1.7f, 0)]),
        Scale("face", [(0.75f, 1), .. ToAndFro(0.75f, 10, (1.04f, 0.97f), (0.98f, 1.02f), at: 0.8f), (1.65f, 1)]),
        .. Ears([(0, 60), (0.5f, 34), .. ToAndFro(0.75f, 7, 62, 10, at: 0.8f), (1.7f, 20)]),
        .. Arms((0, 50), (0.4f, 32), (0.75f, 20), (1.5f, 20), (1.7f, 0)),
        .. Legs((0, 12), (0.4f, 8), (0.8f, 0)),
        Turn("tail", [(0, 10), (0.5f, -8), .. ToAndFro(0.75f, 4, 14, -14, at: 0.8f), (1.7f, 0)]),
        Gaze((0, 0.9f, 0), (0.1f, 0, 0.9f), (0.2f, -0.9f, 0), (0.3f, 0, -0.9f), (0.4f, 0.9f, 0), (0.5f, 0, 0.9f), (0.6f, -0.9f, 0),
            (0.75f, 0, 0)),
        Scale("pupil*", (0, 0.7f), (0.7f, 0.7f), (1, 1)),
        Lids((0.78f, "closed")),
        Mouth((0, "o"), (0.78f, "smile")),
        Switch("dust", (0.85f, true)),
        ElementReaction.Say(0.78f, HeroSoundType.Standart_ShowSides),
    ]);

    /// <summary>It sees the child, and waves.</summary>
    public static Clip Greets { get; } = Act("greets", 2.1f,
    [
        .. Leap((0.3f, 0.62f, 0.07f)),
        Turn("arm-right", (0, 0), (0.2f, -10), (0.5f, 116), (0.7f, 78), (0.9f, 118), (1.1f, 78), (1.3f, 116), (1.5f, 84), (1.85f, -4),
            (2.1f, 0)),
        .. Reach(0.2f, 1.85f, "arm-right"),
        Turn("head", (0, 0), (0.5f, 8), (1, 4), (1.5f, 8), (2.1f, 0)),
        Turn("body", (0.2f, 0), (0.5f, 3), (1.5f, 3), (2.1f, 0)),
        Turn("tail", [(0, 0), .. ToAndFro(1.3f, 4, 6, -12, at: 0.4f), (2.1f, 0)]),
        .. Ears((0, 20), (0.2f, -12), (0.5f, 0)),
        Scale("pupil*", (0, 1), (0.15f, 1.08f), (0.6f, 1)),
        Lids((0.75f, "happy"), (1.3f, null)),
        Mouth((0, "o"), (0.3f, "open"), (1.6f, null)),
        ElementReaction.Say(0.3f, HeroSoundType.Standart_Joy),
    ]);
}
