/*
 * Builds clips for moods and ways of moving out of tracks, each for a named part of the figure,
 * with keys that give a time first and then the values. The clips are made once, when the class is
 * initialized, and the same objects are handed out afterwards. Variants of one movement come from
 * private helpers: Steps makes Walk and Run, and the private Look makes the eight directions from
 * which the public Look picks. A clip's length is repeated in many of its tracks, so both must be
 * changed together.
 */
using static Stage.Clip;

namespace Stage;

/// <summary>What figures do by themselves.</summary>
public static partial class Movements
{
    /// <summary>
    /// The place in the list is the angle divided by 45, so the clips must stay in this order,
    /// beginning at the right and going round by way of up. (1, 1) lies at 45 degrees and gives 1,
    /// "look-right-up". An angle of 350 rounds to 8, which the remainder brings back to 0,
    /// "look-right".
    /// </summary>
    private static readonly Clip[] _looks =
    [
        Look("look-right", 1, 0), Look("look-right-up", 0.75f, 0.7f), Look("look-up", 0, 1), Look("look-left-up", -0.75f, 0.7f),
        Look("look-left", -1, 0), Look("look-left-down", -0.75f, -0.7f), Look("look-down", 0, -1), Look("look-right-down", 0.75f, -0.7f),
    ];

    /// <summary>Eyes and head turn towards something that lies in this direction.</summary>
    public static Clip Look(Vector2 direction) =>
        _looks[(int)MathF.Round(Calc.Angle360(Calc.SignedAngle((1, 0), direction)) / 45) % 8];

    /// <summary>
    /// The last mouth shape ends at 1.38, which leaves a short rest before the round of 1.6 begins
    /// again with "open".
    /// </summary>
    public static Clip Talk { get; } = Loop("talk", 1.6f,
        Rock("head", 1.6f, 1, -2.5f, 3),
        Lift("head", ToAndFro(1.6f, 4, 0, 0.006f)),
        Rock("arm-left", 1.6f, 1, 0, -18),
        Rock("arm-right", 1.6f, 2, 2, 26),
        Rock("wing-near", 1.6f, 2, 0, -14),
        Rock("tail", 1.6f, 1, 3, -5),
        Blink(1.05f),
        Mouth((0, "open"), (0.14f, "o"), (0.26f, "open"), (0.42f, null), (0.52f, "o"), (0.66f, "open"), (0.84f, null),
            (0.94f, "open"), (1.08f, "o"), (1.2f, "open"), (1.38f, null)));

    /// <summary>Holds something in both hands, bites and chews with pleasure.</summary>
    public static Clip Eat { get; } = Figure("eat", 2.2f,
        Turn("arm-left", (0, 0), (0.14f, -12), (0.4f, 60), (0.56f, 50), (1.7f, 48), (2.05f, -4), (2.2f, 0)),
        Turn("arm-right", (0, 0), (0.14f, 12), (0.4f, -60), (0.56f, -50), (1.7f, -48), (2.05f, 4), (2.2f, 0)),
        Turn("head", (0, 0), (0.44f, -6), (0.66f, -3), (1, 2), (1.4f, -2), (1.8f, 2), (2.2f, 0)),
        Lift("head", (0, 0), (0.26f, 0.012f), (0.46f, -0.026f), (0.66f, 0), (2.2f, 0)),
        Scale("head", (0.6f, 1, 1), (0.76f, 1.015f, 0.975f), (0.92f, 0.995f, 1.01f), (1.08f, 1.015f, 0.975f), (1.24f, 0.995f, 1.01f),
            (1.4f, 1.015f, 0.975f), (1.56f, 0.995f, 1.01f), (1.74f, 1, 1)),
        Stretch("body", (1.6f, 1), (1.8f, 0.97f), (2, 1.01f), (2.2f, 1)),
        Lids((0.7f, "closed"), (1.85f, null)),
        Mouth((0.16f, "open"), (0.5f, "smile"), (0.78f, "o"), (0.92f, "smile"), (1.08f, "o"), (1.24f, "smile"), (1.4f, "o"),
            (1.56f, null)));

    /// <summary>
    /// The head, body and arm tracks end on the values they began with. The lids close twice: for
    /// the yawn itself from 0.4 to 1.8, then for a short blink from 2.02 to 2.16.
    /// </summary>
    public static Clip Yawn { get; } = Figure("yawn", 2.4f,
        Turn("head", (0, 0), (0.7f, 8), (1.5f, 9), (2.1f, -1), (2.4f, 0)),
        Lift("head", (0, 0), (0.7f, 0.014f), (1.5f, 0.016f), (2, -0.006f), (2.4f, 0)),
        Stretch("body", (0, 1), (0.8f, 1.05f), (1.5f, 1.05f), (2, 0.98f), (2.4f, 1)),
        Arms((0, 0), (0.2f, -6), (0.85f, 86), (1.2f, 98), (1.5f, 94), (2.1f, -4), (2.4f, 0)),
        Reach("arm*", 0.2f, 2.1f, 1.28f),
        Lids((0.4f, "closed"), (1.8f, null), (2.02f, "closed"), (2.16f, null)),
        Mouth((0.35f, "o"), (0.6f, "open"), (1.6f, "o"), (1.8f, null)));

    /// <summary>
    /// The lids have a single key and none with null after it, so nothing in the clip opens the
    /// eyes again. The ears have opposite signs to mirror each other.
    /// </summary>
    public static Clip Sleep { get; } = Loop("sleep", 3.2f,
        Stretch("body", ToAndFro(3.2f, 1, 0.965f, 1.015f)),
        Lift("head", ToAndFro(3.2f, 1, -0.022f, -0.012f)),
        Rock("head", 3.2f, 1, 9, 6),
        Rock("arm*", 3.2f, 1, 0, 1),
        Rock("wing-near", 3.2f, 1, 0, -3),
        Rock("ear-left", 3.2f, 1, 9, 6),
        Rock("ear-right", 3.2f, 1, -9, -6),
        Rock("fin*", 3.2f, 1, -4, 4),
        Lids((0, "closed")),
        Mouth((0.2f, "o"), (1.6f, null)));

    /// <summary>Sits down and stays there.</summary>
    public static Clip Sit { get; } = new("sit", 0.7f,
        Lift("body", (0, 0), (0.14f, 0.012f), (0.4f, -0.072f), (0.52f, -0.06f), (0.7f, -0.064f)),
        Stretch("body", (0, 1), (0.14f, 1.03f), (0.42f, 0.93f), (0.56f, 0.99f), (0.7f, 0.98f)),
        Lift("leg-left", (0.1f, 0), (0.42f, -0.035f)),
        Lift("leg-right", (0.1f, 0), (0.42f, -0.035f)),
        Turn("leg-left", (0.1f, 0), (0.42f, -50), (0.7f, -46)),
        Turn("leg-right", (0.1f, 0), (0.42f, 50), (0.7f, 46)),
        Arms((0, 0), (0.2f, 24), (0.5f, 6), (0.7f, 8)))
    { ForFigures = true, StaysAtEnd = true };

    /// <summary>
    /// The time given to Steps must equal the clip's length, as the last keys of a round stand
    /// there. Here the body is highest, at 0.02, at 0.225 and 0.675, a quarter and three quarters
    /// of 0.9; each foot rises to twice that, 0.04, at one of the two moments.
    /// </summary>
    public static Clip Walk { get; } = Loop("walk", 0.9f, Steps(0.9f, 12, 0.02f, 24));

    /// <summary>
    /// Longer strides and higher steps than in Walk, in a shorter round. The 50 for the arms lets
    /// the left one swing between 25 and -50 and the right one between 50 and -25.
    /// </summary>
    public static Clip Run { get; } = Loop("run", 0.5f, Steps(0.5f, 16, 0.036f, 50));

    /// <summary>
    /// The right arm does what the left one did half a round before, mirrored: -98 on the left at 0
    /// becomes 98 on the right at 0.8. Both end at 1.6 where they began, so the repeat shows no
    /// jump.
    /// </summary>
    public static Clip Dance { get; } = Loop("dance", 1.6f,
        Rock(Whole, 1.6f, 1, -5, 5),
        Lift(Whole, ToAndFro(1.6f, 4, 0, 0.022f)),
        Rock("head", 1.6f, 1, 8, -8),
        Turn("arm-left", (0, -98), (0.4f, -58), (0.8f, -20), (1.2f, -58), (1.6f, -98)),
        Turn("arm-right", (0, 20), (0.4f, 58), (0.8f, 98), (1.2f, 58), (1.6f, 20)),
        Scale("arm*", (0, 1.15f)),
        Rock("wing*", 1.6f, 2, 0, -60),
        Rock("fin*", 1.6f, 2, -20, 30),
        Rock("tail", 1.6f, 1, 12, -14),
        Lids((0.3f, "closed"), (0.7f, null)),
        Mouth((0, "open")));

    /// <summary>
    /// The wings go from 22 to -78 in 0.2 and need 0.3 for the way back, so the two strokes differ
    /// in speed. The far wing moves less than the near one. The arm ranges are listed in the same
    /// order, which moves both arms together.
    /// </summary>
    public static Clip Fly { get; } = Loop("fly", 0.5f,
        Lift(Middle, ToAndFro(0.5f, 1, -0.02f, 0.02f)),
        Turn("wing-near", (0, 22), (0.2f, -78), (0.5f, 22)),
        Turn("wing-far", (0, 16), (0.2f, -66), (0.5f, 16)),
        Scale("wings", (0, 1, 1), (0.12f, 0.35f, 1), (0.25f, 1, 1), (0.37f, 0.35f, 1), (0.5f, 1, 1)),
        Rock("arm-left", 0.5f, 1, -46, -102),
        Rock("arm-right", 0.5f, 1, 46, 102),
        Scale("arm*", (0, 1.22f)),
        Turn("leg-near", (0, -50)), Turn("leg-far", (0, -44)),
        Rock("leg-left", 0.5f, 1, -8, -14),
        Rock("leg-right", 0.5f, 1, 8, 14),
        Rock("tail", 0.5f, 1, -5, 6));

    /// <summary>
    /// The ranges of the arms mirror each other but are listed in opposite order, -30 to -104 and
    /// 104 to 30, so one arm is out while the other is in. The tail narrows to 0.6 four times a
    /// round, every 0.3.
    /// </summary>
    public static Clip Swim { get; } = Loop("swim", 1.2f,
        Move(Middle, (0, 0, -0.015f), (0.6f, 0.02f, 0.02f), (1.2f, 0, -0.015f)),
        Rock(Middle, 1.2f, 1, -3, 3),
        Scale("tail", (0, 1, 1), (0.15f, 0.6f, 1.04f), (0.3f, 1, 1), (0.45f, 0.6f, 1.04f), (0.6f, 1, 1), (0.75f, 0.6f, 1.04f), (0.9f, 1, 1),
            (1.05f, 0.6f, 1.04f), (1.2f, 1, 1)),
        Rock("fin-side", 1.2f, 2, -22, 26),
        Rock("fin-top", 1.2f, 1, -5, 5),
        Rock("fin-bottom", 1.2f, 1, 7, -7),
        Rock("arm-left", 1.2f, 1, -30, -104),
        Rock("arm-right", 1.2f, 1, 104, 30),
        Scale("arm*", (0, 1.22f)),
        Rock("leg*", 1.2f, 2, -10, 10),
        Blink(0.8f));

    /// <summary>
    /// The direction scales all offsets, so an x of 0 leaves the head unturned. For
    /// "look-right-up", 0.75 and 0.7, the pupils move by 0.00825 and 0.0077 and the head turns by
    /// -3.75. The pupils arrive first, at 0.19, then the face at 0.32 and the head at 0.34; on the
    /// way back they lead as well.
    /// </summary>
    private static Clip Look(string name, float x, float y) => Figure(name, 1.6f,
        Gaze(0.05f, 1.25f, x * 0.011f, y * 0.011f),
        Move("face", (0.08f, 0, 0), (0.32f, x * 0.014f, y * 0.012f), (1.25f, x * 0.014f, y * 0.012f), (1.55f, 0, 0)),
        Turn("head", (0.08f, 0), (0.34f, x * -5), (1.25f, x * -4), (1.6f, 0)),
        Lift("head", (0.08f, 0), (0.34f, y * 0.01f), (1.25f, y * 0.01f), (1.6f, 0)),
        Blink(0.08f));

    /// <summary>Two steps; the arms swing against the legs, and one foot is always on the ground.</summary>
    private static ClipItem Steps(float time, float stride, float height, float arms) => new ClipItems(
        Lift("body", (0, 0), (time / 4, height), (time / 2, 0), (time * 3 / 4, height), (time, 0)),
        Turn(Whole, (0, 0), (time / 4, -4), (time * 3 / 4, 4), (time, 0)),
        Lift("leg-left", (0, 0), (time / 4, height * 2), (time / 2, 0), (time, 0)),
        Lift("leg-right", (0, 0), (time / 2, 0), (time * 3 / 4, height * 2), (time, 0)),
        Turn("leg-left", (0, 0), (time / 4, -stride), (time / 2, 0), (time, 0)),
        Turn("leg-right", (0, 0), (time / 2, 0), (time * 3 / 4, stride), (time, 0)),
        Rock("leg-near", time, 1, -stride * 2, stride * 2),
        Rock("leg-far", time, 1, stride * 2, -stride * 2),
        Rock("arm-left", time, 1, arms / 2, -arms),
        Rock("arm-right", time, 1, arms, -arms / 2),
        Rock("wing-near", time, 2, 0, -12),
        Rock("head", time, 1, 2, -2),
        Rock("tail", time, 1, 7, -7));
}
