/*
 * Builds the clips for driving, for three kinds of speed, and for braking and the relief after it.
 * Those made with Loop run on until DriverStateMachine leaves their state, while those made with
 * Act are played through once. Both start from the paws at the wheel, and a clip's own lines come
 * after that, so an arm that is not named stays where it was: in Speed only the right one is
 * moved.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cars.DriverClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>How the driver drives.</summary>
internal static class DriverRoadAnimations
{
    /// <summary>
    /// Made to repeat without a jump: head and gaze end at 4.8 s with the values they had at 0. The
    /// first blink, from 1.45 s to 1.58 s, falls into the moment when his eyes wander from 0.7 to
    /// 0, between 1.4 s and 1.6 s, so move the two together.
    /// </summary>
    public static Clip Driving { get; } = Loop("driving", 4.8f,
    [
        Stretch("body", ToAndFro(4.8f, 2, 1, 1.025f)),
        Turn("head", (0, -2), (1.6f, 3), (3.2f, -4), (4.8f, -2)),
        Turn("arm-left", ToAndFro(4.8f, 3, 84, 78)),
        Turn("arm-right", ToAndFro(4.8f, 3, 60, 66)),
        Turn("tail", ToAndFro(4.8f, 2, 3, -5)),
        Gaze((0, 0.7f, 0), (1.4f, 0.7f, 0), (1.6f, 0, 0), (2.7f, 0, 0), (2.9f, 0.7f, 0), (4.8f, 0.7f, 0)),
        Lids((1.45f, "closed"), (1.58f, null), (4.2f, "closed"), (4.33f, null)),
    ]);

    /// <summary>He leans into the wind, with his ears behind him.</summary>
    public static Clip Speed { get; } = Loop("speed", 1.2f,
    [
        Turn("body", ToAndFro(1.2f, 1, -11, -14)),
        Turn("head", ToAndFro(1.2f, 1, -12, -7)),
        Lift("head", ToAndFro(1.2f, 3, 0, 0.012f)),
        Turn("ear-left", ToAndFro(1.2f, 4, 34, 24)),
        Turn("ear-right", ToAndFro(1.2f, 4, 24, 34)),
        Turn("hat", ToAndFro(1.2f, 4, 5, 8)),
        Turn("arm-right", (0, 74)), Scale("arm-right", (0, 0.85f)),
        Gaze((0, 1, 0)),
        Scale("mouth*", (0, 1.2f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Played instead of Speed when SpeedId is 1. Only the left arm waves, while the right one
    /// keeps the wheel, and Reach makes the raised arm long enough to show beside his head.
    /// </summary>
    public static Clip SpeedCheer { get; } = Loop("speed-cheer", 0.9f,
    [
        Turn("head", ToAndFro(0.9f, 1, 12, 6)),
        Lift("head", ToAndFro(0.9f, 2, 0, 0.02f)),
        Turn("ear-left", ToAndFro(0.9f, 3, 26, 16)),
        Turn("ear-right", ToAndFro(0.9f, 3, 16, 26)),
        Turn("arm-left", ToAndFro(0.9f, 2, -116, -92)), .. Reach("arm-left"),
        Lids((0, "closed")),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "open")),
    ]);

    /// <summary>The car is so quick that all of him flutters.</summary>
    public static Clip HighSpeed { get; } = Loop("high-speed", 0.4f,
    [
        Turn("body", (0, 16)),
        Move(Whole, (0, 0, 0), (0.1f, 0.008f, 0.006f), (0.2f, 0, 0), (0.3f, -0.006f, 0.006f), (0.4f, 0, 0)),
        Turn("head", ToAndFro(0.4f, 2, 12, 16)),
        Turn("ear-left", ToAndFro(0.4f, 2, 62, 50)),
        Turn("ear-right", ToAndFro(0.4f, 2, 50, 66)),
        Turn("hat", ToAndFro(0.4f, 2, 10, 15)), Move("hat", (0, -0.02f, 0.02f)),
        Turn("arm-left", (0, 96)), Turn("arm-right", (0, 66)), Scale("arm*", (0, 1.5f)),
        Scale("eye*", (0, 1.25f)), Scale("pupil*", (0, 0.6f)),
        Gaze((0, 1, 0)),
        Scale("mouth*", ToAndFro(0.4f, 2, (1.6f, 1.7f), (1.9f, 1.3f))),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// The braced pose is reached after 0.12 s and held for the rest of the half second.
    /// </summary>
    public static Clip StopEnter { get; } = Act("stop-enter", 0.5f, Braces);

    /// <summary>
    /// Lasts as long as the car is stopping. The tremble starts and ends at 0, so that the rounds
    /// join.
    /// </summary>
    public static Clip StopInside { get; } = Loop("stop-inside", 0.4f,
    [
        .. Braces,
        Move(Whole, (0, 0, 0), (0.1f, 0.006f, 0), (0.2f, 0, 0), (0.3f, -0.006f, 0), (0.4f, 0, 0)),
    ]);

    /// <summary>
    /// His body swings from 1.04 through 0.95 back to its usual height of 1, which suits the way
    /// back to Driving.
    /// </summary>
    public static Clip StopExit { get; } = Act("stop-exit", 0.7f,
    [
        Stretch("body", (0, 1.04f), (0.35f, 0.95f), (0.7f, 1)),
        Lids((0, "half")),
        Mouth((0, "o")),
    ]);

    /// <summary>He breathes out in relief.</summary>
    public static Clip BreathShort { get; } = Act("breath-short", 1.6f,
    [
        Stretch("body", (0, 1), (0.4f, 1.1f), (0.6f, 1.1f), (1.1f, 0.9f), (1.6f, 1)),
        Lift("head", (0, 0), (0.4f, 0.02f), (1.1f, -0.03f), (1.6f, 0)),
        .. Ears((0, 0), (0.4f, -8), (1.1f, 36), (1.6f, 0)),
        Lids((0.1f, "closed"), (0.6f, "half")),
        Mouth((0.5f, "o")),
    ]);

    /// <summary>
    /// Shared by StopEnter and StopInside, so that one goes over into the other in the same pose.
    /// It is a property and not a field for a reason: static fields are filled from top to bottom,
    /// and a field down here would still be null when the two clips above are built.
    /// </summary>
    private static ClipItem[] Braces =>
    [
        Turn("body", (0, 4), (0.12f, 14)),
        Turn("head", (0, 0), (0.12f, -10)),
        Turn("arm-left", (0, 95)), Turn("arm-right", (0, 62)), Scale("arm*", (0, 1.3f)),
        .. Ears((0, 0), (0.12f, -14)),
        Scale("eye*", (0, 1.1f)), Scale("pupil*", (0, 0.7f)),
        Gaze((0, 1, -0.4f)),
        Scale("mouth*", (0, 1.5f, 0.6f)),
        Mouth((0, "open")),
    ];
}
