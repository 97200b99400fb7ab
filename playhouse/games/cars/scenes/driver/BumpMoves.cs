/*
 * Builds the clips for a rough ride: the driver sinks, flies up, is shaken, sees stars or eats a
 * cake. Act of DriverPose puts the lines for both paws at the wheel first, so a clip that moves
 * the arms, as Scary2 and Stun do, names them again and wins by coming later. Keys give the time
 * in seconds and then the value, and none lies beyond its clip's length. Stun and Cake also move
 * the stars and the cream, which DriverMarks.AddTo must have hung on the head beforehand.
 */
using static Playhouse.Gameplay.FacePose;
using static Playhouse.Games.Cars.DriverPose;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the road does to the driver.</summary>
internal static class BumpMoves
{
    /// <summary>The car flies up: he sinks into his seat.</summary>
    public static Clip Scary1 { get; } = Act("scary-1", 1.3f,
    [
        Stretch("body", (0, 1), (0.15f, 0.8f), (1.3f, 0.84f)),
        Lift("head", (0, 0), (0.15f, -0.03f), (1.3f, -0.03f)),
        .. Ears((0, 20), (0.15f, 75), (1.3f, 70)),
        Scale("eye*", (0, 1.25f)), Scale("pupil*", (0, 0.5f)),
        Gaze((0, 0, -1)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "o")),
    ]);

    /// <summary>The car falls: his hat and arms stay behind in the air.</summary>
    public static Clip Scary2 { get; } = Act("scary-2", 1.3f,
    [
        Stretch("body", (0, 1), (0.15f, 1.12f), (1.3f, 1.1f)),
        Lift("head", (0, 0), (0.15f, 0.02f), (1.3f, 0.02f)),
        .. Ears((0, 0), (0.15f, -18), (1.3f, -14)),
        Turn("arm-left", ToAndFro(1.3f, 5, -114, -102)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1.3f, 5, 114, 102)), .. Reach("arm-right"),
        Lift("hat", (0, 0), (0.2f, 0.14f), (0.9f, 0.12f), (1.2f, 0)),
        Scale("mouth*", (0, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He is shaken until his eyes cross.</summary>
    public static Clip BadRoad { get; } = Act("bad-road", 0.8f,
    [
        Lift(Whole, ToAndFro(0.8f, 5, 0, 0.03f)),
        Turn("head", ToAndFro(0.8f, 5, -9, 9)),
        Lift("hat", ToAndFro(0.8f, 5, 0.08f, 0)),
        .. Ears(ToAndFro(0.8f, 5, 30, 0)),
        Scale("eye*", (0, 1.15f)), Scale("pupil*", (0, 0.55f)),
        Move("pupil-left", ToAndFro(0.8f, 5, (0.014f, 0.016f), (0.012f, -0.016f))),
        Move("pupil-right", ToAndFro(0.8f, 5, (-0.014f, -0.016f), (-0.012f, 0.016f))),
        Scale("mouth*", ToAndFro(0.8f, 5, (1.3f, 0.7f), (0.9f, 1.3f))),
        Mouth((0, "sad")),
    ]);

    /// <summary>
    /// His eyes roll in step with the stars. The gaze goes through (1, 0), (0, 1), (-1, 0) and (0,
    /// -1) at quarter-second steps, so one round takes a second and two fill the clip, which is
    /// what Dizzy is asked for as well. Change the length, the gaze keys and both numbers for Dizzy
    /// together, or eyes and stars drift apart. The head's swing dies down from 16 degrees to 0,
    /// and the last gaze key brings the eyes back to the middle.
    /// </summary>
    public static Clip Stun { get; } = Act("stun", 2,
    [
        Turn("head", (0, 0), (0.25f, 16), (0.7f, -14), (1.15f, 13), (1.6f, -8), (2, 0)),
        Lift("head", (0, -0.03f), (2, -0.01f)),
        .. Ears((0, 40), (2, 30)),
        Scale("pupil*", (0, 0.5f)),
        Gaze((0, 1, 0), (0.25f, 0, 1), (0.5f, -1, 0), (0.75f, 0, -1), (1, 1, 0), (1.25f, 0, 1), (1.5f, -1, 0), (1.75f, 0, -1), (2, 0, 0)),
        Turn("arm-left", (0, -20)), Turn("arm-right", (0, 20)),
        Mouth((0, "o")),
        .. DriverMarks.Dizzy(2, rounds: 2),
    ]);

    /// <summary>A cake has hit him in the face, and he eats it.</summary>
    public static Clip Cake { get; } = Act("cake", 2.6f,
    [
        Turn("head", (0, 16), (0.25f, 6), (0.6f, 0), (2.6f, 0)),
        Scale("head", ToAndFro(1.2f, 3, (1, 1), (1.05f, 0.94f), at: 0.5f)),
        Switch("cream", (0, true), (1.8f, false)),
        Scale("cream", (0, 1.5f), (0.15f, 0.95f, 1.1f), (0.3f, 1), (0.7f, 1), (0.85f, 0.8f), (1.1f, 0.8f), (1.25f, 0.5f), (1.8f, 0)),
        Lids((0, "closed"), (1.3f, null), (2.1f, "closed")),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "o"), (0.5f, "open"), (0.8f, "smile"), (1, "open"), (1.2f, "smile"), (1.4f, "open"), (1.7f, "smile")),
    ]);
}
