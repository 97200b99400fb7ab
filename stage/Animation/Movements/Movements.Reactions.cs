/*
 * Builds the clips with which a figure answers: joy, refusal, greeting, fright and the like. Each
 * is put together once from tracks for single parts, and these share their beats, so a key that is
 * moved in one track usually has to be moved in the others. The tracks of numbers return to their
 * starting values, and mouth and lids end with a null key. Pointing, Claps and Gaze hold keys that
 * several clips or both arms use; Gaze also serves the looks among the other movements.
 */
using static Stage.Clip;

namespace Stage;

/// <summary>Answers to what a child does.</summary>
public static partial class Movements
{
    /// <summary>
    /// The limbs follow the leap from 0.18 to 0.58: the arms dip at 0.14 to gather swing, and the
    /// legs are spread widest at 0.38, exactly halfway through. Ears and tail swing past their rest
    /// and settle after the landing. MovementNames.Nearest also gives this clip to names it can't
    /// place.
    /// </summary>
    public static Clip Hop { get; } = Figure("hop", 0.9f,
        Leap((0.18f, 0.58f, 0.13f)),
        Arms((0, 0), (0.14f, -12), (0.36f, 70), (0.6f, 20), (0.72f, -6), (0.9f, 0)),
        Turn("leg-left", (0.16f, 0), (0.38f, -14), (0.6f, 0)),
        Turn("leg-right", (0.16f, 0), (0.38f, 14), (0.6f, 0)),
        Turn("ear-left", (0.16f, 0), (0.3f, 12), (0.56f, -14), (0.72f, 6), (0.88f, 0)),
        Turn("ear-right", (0.16f, 0), (0.3f, -12), (0.56f, 14), (0.72f, -6), (0.88f, 0)),
        Turn("tail", (0, 0), (0.2f, 8), (0.42f, -16), (0.66f, 8), (0.9f, 0)),
        Mouth((0.16f, "open"), (0.7f, null)));

    /// <summary>Three hops with the arms in the air.</summary>
    public static Clip Cheer { get; } = Figure("cheer", 1.9f,
        Leap((0.2f, 0.54f, 0.1f), (0.68f, 1.04f, 0.13f), (1.18f, 1.48f, 0.07f)),
        Arms((0, 0), (0.14f, -15), (0.36f, 102), (0.62f, 68), (0.84f, 104), (1.12f, 68), (1.32f, 100), (1.56f, 64), (1.9f, 0)),
        Reach("arm*", 0.14f, 1.8f),
        Turn("head", (0, 0), (0.36f, 6), (0.86f, -6), (1.34f, 5), (1.9f, 0)),
        Lift("head", (0.1f, 0), (0.36f, 0.012f), (1.5f, 0.012f), (1.8f, 0)),
        Turn("tail", (0, 0), (0.35f, -14), (0.6f, 8), (0.86f, -14), (1.1f, 8), (1.34f, -8), (1.9f, 0)),
        Lids((0.22f, "closed"), (0.54f, null), (0.7f, "closed"), (1.04f, null)),
        Mouth((0.14f, "open"), (1.7f, null)));

    /// <summary>
    /// The body stretches to 1.03 as the figure bobs up, at 0.12, 0.36 and 0.6, and shrinks to 0.98
    /// when it is down again, at 0.24, 0.48 and 0.72. The mouth opens before the lids close and
    /// ends after they open.
    /// </summary>
    public static Clip Laugh { get; } = Figure("laugh", 1.5f,
        Lift(Whole, (0, 0), (0.12f, 0.012f), (0.24f, 0), (0.36f, 0.016f), (0.48f, 0), (0.6f, 0.016f), (0.72f, 0), (0.84f, 0.012f),
            (0.96f, 0), (1.1f, 0.008f), (1.25f, 0)),
        Turn("head", (0, 0), (0.2f, 7), (0.36f, 4), (0.52f, 8), (0.68f, 4), (0.84f, 7), (1, 3), (1.3f, -1), (1.5f, 0)),
        Stretch("body", (0, 1), (0.12f, 1.03f), (0.24f, 0.98f), (0.36f, 1.03f), (0.48f, 0.98f), (0.6f, 1.03f), (0.72f, 0.98f),
            (0.84f, 1.02f), (1, 1)),
        Arms((0, 0), (0.16f, 24), (0.32f, 14), (0.48f, 26), (0.64f, 14), (0.8f, 24), (0.96f, 12), (1.3f, 0)),
        Turn("tail", (0, 0), (0.3f, -10), (0.6f, 6), (0.9f, -8), (1.3f, 0)),
        Lids((0.1f, "closed"), (1.15f, null)),
        Mouth((0.06f, "open"), (1.3f, null)));

    /// <summary>
    /// The head is not turned: it sinks and flattens while the face slides down, which reads as a
    /// nod from the front. Both dips, at 0.28 and 0.6, stand at the same times in all three tracks,
    /// and the second is a little weaker.
    /// </summary>
    public static Clip Nod { get; } = Figure("nod", 1,
        Lift("head", (0, 0), (0.12f, 0.012f), (0.28f, -0.026f), (0.44f, 0.004f), (0.6f, -0.022f), (0.8f, 0.003f), (1, 0)),
        Scale("head", (0, 1, 1), (0.12f, 1, 1.015f), (0.28f, 1.01f, 0.96f), (0.44f, 1, 1), (0.6f, 1.01f, 0.965f), (0.8f, 1, 1)),
        Lift("face", (0, 0), (0.12f, 0.006f), (0.28f, -0.014f), (0.44f, 0.002f), (0.6f, -0.012f), (0.8f, 0)),
        Turn("ear-left", (0.1f, 0), (0.3f, -7), (0.46f, 4), (0.62f, -6), (0.85f, 0)),
        Turn("ear-right", (0.1f, 0), (0.3f, 7), (0.46f, -4), (0.62f, 6), (0.85f, 0)),
        Blink(0.24f));

    /// <summary>"No": the head goes from side to side.</summary>
    public static Clip Shake { get; } = Figure("shake", 1.1f,
        Turn("head", (0, 0), (0.14f, 5), (0.32f, -7), (0.5f, 7), (0.68f, -6), (0.86f, 3), (1.1f, 0)),
        Move("face", (0, 0, 0), (0.14f, -0.016f, 0), (0.32f, 0.018f, 0), (0.5f, -0.018f, 0), (0.68f, 0.015f, 0), (0.86f, -0.006f, 0),
            (1.1f, 0, 0)),
        Turn("body", (0, 0), (0.18f, -1.5f), (0.36f, 2), (0.54f, -2), (0.72f, 1.5f), (1, 0)),
        Turn("ear*", (0, 0), (0.2f, -6), (0.38f, 7), (0.56f, -7), (0.74f, 5), (1, 0)),
        Arms((0, 0), (0.3f, 10), (0.9f, 8), (1.1f, 0)),
        Lids((0.1f, "closed"), (0.86f, null)),
        Mouth((0.08f, "sad"), (0.95f, null)));

    /// <summary>
    /// The arm first goes back to -14, then swings between about 106 and 70. The near wing beats at
    /// the same times with the opposite sign, up to the low point at 1.28, while the fin has a beat
    /// of its own.
    /// </summary>
    public static Clip Wave { get; } = Figure("wave", 1.8f,
        Turn("arm-right", (0, 0), (0.12f, -14), (0.38f, 108), (0.56f, 70), (0.74f, 106), (0.92f, 70), (1.1f, 106), (1.28f, 72), (1.44f, 92),
            (1.72f, -5), (1.8f, 0)),
        Reach("arm-right", 0.12f, 1.7f, 1.3f),
        Turn("wing-near", (0, 0), (0.12f, 6), (0.38f, -56), (0.56f, -28), (0.74f, -56), (0.92f, -28), (1.1f, -56), (1.28f, -30), (1.72f, 3),
            (1.8f, 0)),
        Turn("fin-side", (0, 0), (0.3f, -50), (0.5f, 0), (0.7f, -50), (0.9f, 0), (1.1f, -50), (1.4f, 0)),
        Turn("body", (0, 0), (0.14f, -2), (0.42f, 3), (1.4f, 3), (1.8f, 0)),
        Turn("head", (0, 0), (0.14f, -3), (0.44f, 10), (0.8f, 7), (1.2f, 10), (1.8f, 0)),
        Turn("tail", (0, 0), (0.4f, -10), (0.75f, 6), (1.1f, -10), (1.45f, 4), (1.8f, 0)),
        Blink(1.5f),
        Mouth((0.24f, "open"), (1.4f, null)));

    /// <summary>
    /// The hands meet at 0.36, 0.7, 1.04 and 1.38, and the whole figure is down at these moments
    /// and up between them. New times in Claps need new times in the wing, fin and lift tracks as
    /// well.
    /// </summary>
    public static Clip Clap { get; } = Figure("clap", 1.7f,
        Turn("arm-left", Claps(1)), Turn("arm-right", Claps(-1)),
        Turn("wing-near", (0, 0), (0.2f, -48), (0.36f, 5), (0.54f, -48), (0.7f, 5), (0.88f, -48), (1.04f, 5), (1.22f, -40), (1.5f, 0)),
        Turn("fin*", (0, 0), (0.2f, -30), (0.36f, 20), (0.54f, -30), (0.7f, 20), (0.88f, -30), (1.04f, 20), (1.4f, 0)),
        Lift(Whole, (0, 0), (0.2f, 0.01f), (0.36f, 0), (0.54f, 0.014f), (0.7f, 0), (0.88f, 0.014f), (1.04f, 0), (1.22f, 0.01f), (1.38f, 0)),
        Turn("head", (0, 0), (0.3f, 5), (0.7f, -5), (1.1f, 5), (1.7f, 0)),
        Lids((0.5f, "closed"), (1.2f, null)),
        Mouth((0.16f, "open"), (1.5f, null)));

    /// <summary>
    /// The side must suit the arm: 1 for the right and -1 for the left, or the arm would swing the
    /// wrong way.
    /// </summary>
    public static Clip Point { get; } = Pointing("point", "arm-right", 1);
    /// <summary>
    /// Clip names are in lower case with hyphens because MovementNames.Nearest joins the words of a
    /// state like that: "PointLeft" becomes "point-left".
    /// </summary>
    public static Clip PointLeft { get; } = Pointing("point-left", "arm-left", -1);

    /// <summary>
    /// The eyes grow to 1.16 at the moment when the pupils shrink to 0.8, at 0.26 and so during the
    /// small leap. A milder form of both is then held until 1, along with the raised arms, which
    /// begin to sink at 0.95.
    /// </summary>
    public static Clip Surprise { get; } = Figure("surprise", 1.3f,
        Leap((0.2f, 0.44f, 0.05f)),
        Arms((0, 0), (0.12f, -8), (0.3f, 62), (0.42f, 48), (0.95f, 46), (1.3f, 0)),
        Scale("eye*", (0.1f, 1), (0.26f, 1.16f), (0.4f, 1.08f), (1, 1.08f), (1.2f, 1)),
        Scale("pupil*", (0.1f, 1), (0.26f, 0.8f), (1, 0.86f), (1.2f, 1)),
        Turn("ear-left", (0.1f, 0), (0.28f, -14), (1, -8), (1.3f, 0)),
        Turn("ear-right", (0.1f, 0), (0.28f, 14), (1, 8), (1.3f, 0)),
        Turn("tail", (0.1f, 0), (0.3f, -18), (0.6f, -10), (1.3f, 0)),
        Mouth((0.14f, "o"), (1.05f, null)));

    /// <summary>
    /// Head and body sink together at 0.5 and 1.4 and ease a little in between, like a sob. The
    /// pupils go down by 0.011, as far as in "look-down", and are back at 1.86, before the clip
    /// ends at 2.
    /// </summary>
    public static Clip Sad { get; } = Figure("sad", 2,
        Turn("head", (0, 0), (0.5f, -6), (1, -4), (1.4f, -6), (2, 0)),
        Lift("head", (0, 0), (0.5f, -0.024f), (1.5f, -0.024f), (2, 0)),
        Scale("body", (0, 1, 1), (0.5f, 1.015f, 0.955f), (0.95f, 1.01f, 0.975f), (1.4f, 1.015f, 0.955f), (2, 1, 1)),
        Arms((0, 0), (0.5f, -10), (1.5f, -10), (2, 0)),
        Turn("ear-left", (0, 0), (0.6f, 16), (1.5f, 16), (2, 0)),
        Turn("ear-right", (0, 0), (0.6f, -16), (1.5f, -16), (2, 0)),
        Turn("tail", (0, 0), (0.6f, 12), (1.5f, 12), (2, 0)),
        Gaze(0.2f, 1.7f, 0, -0.011f),
        Lids((0.6f, "closed"), (0.85f, null), (1.4f, "closed"), (1.55f, null)),
        Mouth((0.12f, "sad"), (1.8f, null)));

    /// <summary>Draws in air and sneezes with its whole body.</summary>
    public static Clip Sneeze { get; } = Figure("sneeze", 1.5f,
        Turn("head", (0, 0), (0.3f, 4), (0.45f, 3), (0.72f, 9), (0.82f, -9), (0.96f, -6), (1.2f, 1), (1.5f, 0)),
        Lift("head", (0, 0), (0.3f, 0.008f), (0.72f, 0.02f), (0.82f, -0.04f), (1, -0.02f), (1.3f, 0)),
        Stretch("body", (0, 1), (0.7f, 1.05f), (0.82f, 0.92f), (1.05f, 1.01f), (1.3f, 1)),
        Arms((0, 0), (0.7f, 14), (0.82f, 40), (1.05f, 10), (1.4f, 0)),
        Turn("ear-left", (0.7f, 0), (0.84f, -16), (1.05f, 6), (1.3f, 0)),
        Turn("ear-right", (0.7f, 0), (0.84f, 16), (1.05f, -6), (1.3f, 0)),
        Lids((0.42f, "closed"), (1.02f, null)),
        Mouth((0.2f, "o"), (0.76f, "open"), (0.95f, "o"), (1.2f, null)));

    /// <summary>Sways as if stars circled its head.</summary>
    public static Clip Dizzy { get; } = Figure("dizzy", 2.2f,
        Turn(Whole, (0, 0), (0.3f, 6), (0.75f, -6), (1.2f, 5), (1.6f, -3), (1.9f, 1), (2.2f, 0)),
        Turn("head", (0, 0), (0.4f, -9), (0.85f, 9), (1.3f, -7), (1.7f, 4), (2.2f, 0)),
        Arms((0, 0), (0.3f, 40), (0.75f, 18), (1.2f, 38), (1.7f, 12), (2.2f, 0)),
        Move("pupil*", (0, 0, 0), (0.2f, 0.011f, 0), (0.4f, 0, 0.011f), (0.6f, -0.011f, 0), (0.8f, 0, -0.011f), (1, 0.011f, 0),
            (1.2f, 0, 0.011f), (1.4f, -0.011f, 0), (1.7f, 0, 0)),
        Lids((1.6f, "closed"), (1.8f, null), (1.95f, "closed"), (2.08f, null)),
        Mouth((0.05f, "o"), (1.7f, null)));

    /// <summary>
    /// The keys are written for the right arm, and Times mirrors them for a side of -1: 88 becomes
    /// -88 for the arm, and the head turns by 6 in place of -6. The gaze is mirrored through its x,
    /// while the wing track stays the same for both sides. The pupils arrive at 0.24, before the
    /// arm is up at 0.36, so the look leads the gesture.
    /// </summary>
    private static Clip Pointing(string name, string arm, float side) => Figure(name, 1.8f,
        Turn(arm, Times([(0, 0), (0.14f, -16), (0.36f, 88), (0.48f, 74), (0.6f, 79), (1.4f, 78), (1.7f, -4), (1.8f, 0)], side)),
        Reach(arm, 0.14f, 1.7f, 1.3f),
        Turn("wing-near", (0, 0), (0.14f, 6), (0.36f, -50), (1.4f, -46), (1.7f, 0)),
        Turn("body", Times([(0, 0), (0.14f, 2), (0.4f, -3), (1.4f, -3), (1.8f, 0)], side)),
        Turn("head", Times([(0, 0), (0.14f, 3), (0.42f, -6), (1.4f, -5), (1.8f, 0)], side)),
        Gaze(0.1f, 1.5f, side * 0.009f, 0),
        Mouth((0.28f, "open"), (1, null)));

    /// <summary>
    /// The arms get opposite signs so that they close towards each other: at 0.36 the left one is
    /// at 68 and the right one at -68. Between claps they open only to 20 or 24, not back to 0.
    /// </summary>
    private static Key[] Claps(float side) => Times(
        [(0, 0), (0.14f, -14), (0.36f, 68), (0.54f, 20), (0.7f, 68), (0.88f, 20), (1.04f, 68), (1.22f, 24), (1.38f, 66), (1.7f, 0)], side);

    /// <summary>
    /// The pupils take 0.14 to get there and 0.16 to return. So "to" must not come before from +
    /// 0.14, or the keys would be out of order, and the clip must last at least until to + 0.16.
    /// Pointing, with 0.1 and 1.5, has keys at 0.1, 0.24, 1.5 and 1.66 in a length of 1.8.
    /// </summary>
    private static ClipItem Gaze(float from, float to, float x, float y) =>
        Move("pupil*", (from, 0, 0), (from + 0.14f, x, y), (to, x, y), (to + 0.16f, 0, 0));
}
