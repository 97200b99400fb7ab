/*
 * Builds what the driver does to pass the time: he whistles, yawns or looks up. The clips come
 * from DriverPose.Act, so his paws are at the wheel unless a clip moves them, as Yawns does. The
 * three looks differ only in length and gaze, and LooksUp derives the rest.
 */
using static Playhouse.Gameplay.FacePose;
using static Playhouse.Games.Cars.DriverPose;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the driver does while nobody drives.</summary>
internal static class RestMoves
{
    /// <summary>
    /// The notes start at 0.05 s and 0.35 s and last 1.5 s each, so the second is gone at 1.85 s,
    /// well before the clip ends.
    /// </summary>
    public static Clip Whistles { get; } = Act("whistles", 2.4f,
    [
        Turn("body", (0, 0), (0.3f, 6), (2.4f, 6)),
        Turn("head", (0, 0), (0.3f, 14), (0.8f, 8), (1.3f, 16), (1.8f, 8), (2.4f, 12)),
        Gaze((0, -0.8f, 1.2f)),
        Mouth((0, "o")),
        .. DriverMarks.Tune(0.05f, 0.35f),
    ]);

    /// <summary>
    /// The mouth is wide only while it is open, and the right paw ends at 60 degrees, back at the
    /// wheel.
    /// </summary>
    public static Clip Yawns { get; } = Act("yawns", 2.2f,
    [
        Stretch("body", (0, 1), (0.6f, 1.08f), (1.3f, 1.06f), (1.9f, 0.96f), (2.2f, 1)),
        Turn("head", (0, 0), (0.5f, 13), (1.3f, 15), (2.2f, 0)),
        Turn("arm-left", (0, 0), (0.6f, -92), (1.3f, -106), (2.2f, -20)), .. Reach("arm-left"),
        Turn("arm-right", (0, 60), (0.6f, 92), (1.3f, 106), (2.2f, 60)), .. Reach("arm-right"),
        .. Ears((0, 0), (0.5f, 34), (1.4f, 34), (2, 0)),
        Lids((0.1f, "closed")),
        Scale("mouth*", (0.2f, 1), (0.6f, 1.6f), (1.3f, 1.6f), (1.6f, 1)),
        Mouth((0.1f, "o"), (0.35f, "open"), (1.5f, "o"), (1.8f, null)),
    ]);

    /// <summary>
    /// The same place twice means that he keeps looking there, from 0.2 s to 1.6 s.
    /// </summary>
    public static Clip LookUp { get; } = LooksUp("look-up", 1.9f, [(0.2f, 0.9f, 1.3f), (1.6f, 0.9f, 1.3f)]);

    /// <summary>He looks up to three places, one after another.</summary>
    public static Clip LookUp3 { get; } = LooksUp("look-up-3", 3.4f,
        [(0.2f, -1.3f, 1.2f), (1.1f, -1.3f, 1.2f), (1.3f, 0, 1.4f), (2.1f, 0, 1.4f), (2.3f, 1.3f, 1.2f), (3.2f, 1.3f, 1.2f)]);

    /// <summary>For a narrow picture, where he looks up to two places.</summary>
    public static Clip LookUp4x3 { get; } = LooksUp("look-up-4x3", 2.6f,
        [(0.2f, -1, 1.4f), (1.2f, -1, 1.4f), (1.4f, 1, 1.4f), (2.4f, 1, 1.4f)]);

    /// <summary>
    /// The head follows the eyes at the same times, by 8 degrees for each unit sideways: a gaze of
    /// -1.3 turns it by 10.4 degrees to the left.
    /// </summary>
    private static Clip LooksUp(string name, float length, Key[] gaze) => Act(name, length,
    [
        Turn("head", [.. gaze.Select(key => (Key)(key.Time, -8 * key.X))]),
        Lift("head", (0, 0), (0.2f, 0.02f), (length, 0.02f)),
        .. Ears((0, 0), (0.2f, 16), (length, 16)),
        Gaze(gaze),
        Mouth((0, "o")),
    ]);
}
