/*
 * Builds the driver's jump out of the car and the four poses that may follow it.
 * DriverStateMachine plays JumpOut first and then picks a pose by its index in Poses, naming each
 * state after its clip, so the order and the names in that array are part of what other code
 * relies on. None of these clips goes through Act, so nothing puts the paws at the wheel by
 * itself: JumpOut writes the wheel's angles, 84 and 60, and holds them until 0.8 s, before he
 * crouches and leaps.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cars.DriverClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>How the driver leaves his car at the finish, and the four poses in which he is photographed.</summary>
internal static class DriverFinishAnimations
{
    /// <summary>Seconds until he stands still in his pose.</summary>
    private const float Posed = 0.9f;
    /// <summary>
    /// Seconds until the picture is taken. It has to come after Posed, or he would be caught in
    /// motion: with 0.9 and 1.5 he has stood still for 0.6 s. It must also stay below Length, so
    /// that the clip reaches it.
    /// </summary>
    private const float Photo = 1.5f;
    /// <summary>
    /// Seconds that each pose's clip lasts, which leaves 1.5 s after the photo.
    /// </summary>
    private const float Length = 3;

    /// <summary>The finish carries him out of the car from 1.3 s to 2.2 s.</summary>
    public static Clip JumpOut { get; } = new("jump-out", 2.4f,
    [
        Stretch(Whole, (0, 1), (0.8f, 1), (1.15f, 0.8f), (1.4f, 1.14f), (2, 1.02f), (2.2f, 0.84f), (2.4f, 1)),
        Turn("arm-left", (0, 84), (0.8f, 84), (1.15f, 30), (1.4f, -100), (1.7f, -108), (2.2f, -80), (2.4f, -70)),
        Turn("arm-right", (0, 60), (0.8f, 60), (1.15f, -30), (1.4f, 100), (1.7f, 108), (2.2f, 80), (2.4f, 70)),
        Scale("arm*", (1.15f, 1, 1), (1.4f, 1.3f, 1.6f)),
        Turn("leg-left", (1.2f, 0), (1.6f, -24), (2.1f, 0)),
        Turn("leg-right", (1.2f, 0), (1.6f, 24), (2.1f, 0)),
        Mouth((0, "open")),
    ])
    { ForFigures = true };

    /// <summary>The poses for the photo, in the order of the animator's parameter "Final".</summary>
    public static Clip[] Poses { get; } =
    [
        Pose("Cheer",
        [
            Lift(Whole, Key.Corner(0, 0), (0.2f, 0.12f), Key.Corner(0.4f, 0), (0.6f, 0.08f), Key.Corner(Posed, 0)),
            Turn("arm-left", (0, -60), (0.2f, -116), (0.4f, -90), (0.6f, -118), (Posed, -112)), .. Reach("arm-left"),
            Turn("arm-right", (0, 60), (0.2f, 116), (0.4f, 90), (0.6f, 118), (Posed, 112)), .. Reach("arm-right"),
            Scale("mouth*", (0, 1.5f)),
            Lids((0.1f, "closed")),
            Mouth((0, "open")),
        ]),

        // With his hat in his paw.
        Pose("Bow",
        [
            Turn("body", (0, 0), (0.4f, 12), (Posed, 9)),
            Turn("head", (0, 0), (0.4f, 20), (Posed, 15)),
            Lift("head", (0, 0), (0.4f, -0.08f), (Posed, -0.05f)),
            Turn("arm-left", (0, -20), (0.4f, 84), (Posed, 78)),
            Turn("arm-right", (0, 40), (0.2f, 112), (Posed, 62)), .. Reach("arm-right"),
            Move("hat", (0, 0, 0), (0.2f, 0.12f, 0.05f), (Posed, 0.43f, -0.44f)), Turn("hat", (0, 0), (Posed, -45)),
            Turn("leg-right", (0, 0), (0.4f, 16)),
            Lids((0.2f, "closed")),
        ]),

        Pose("Wave",
        [
            Turn("body", (0, 0), (0.3f, 4)),
            Turn("head", (0, 0), (0.3f, -10)),
            Turn("arm-left", (0, -60), (0.2f, -118), (0.4f, -84), (0.6f, -118), (Posed, -106)), .. Reach("arm-left"),
            Switch("eye-right/lids.closed", (0.7f, true)), Switch("eye-right/lids.open", (0.7f, false)),
            Mouth((0, "open")),
        ]),

        Pose("Dance",
        [
            Turn(Whole, (0, 0), (0.25f, -12), (0.55f, 12), (Posed, 10)),
            Turn("head", (0, 0), (0.25f, -8), (0.55f, 12), (Posed, 8)),
            Turn("leg-right", (0.3f, 0), (0.55f, 50), (Posed, 46)),
            Turn("arm-left", (0, 0), (0.25f, -110), (0.55f, -46), (Posed, -50)), .. Reach("arm-left"),
            Turn("arm-right", (0, 0), (0.25f, 50), (0.55f, 112), (Posed, 106)), .. Reach("arm-right"),
            Mouth((0, "open")),
        ]),
    ];

    /// <summary>
    /// Adds the photo's call behind the lines of the pose, so that the four share one moment for it
    /// and a new pose gets its picture without further work. The name also becomes the state's name
    /// in DriverStateMachine.
    /// </summary>
    private static Clip Pose(string name, ClipItem[] lines) =>
        new(name, Length, [.. lines, Call<TakePhoto>(Photo, static photo => photo.TakeHeroPhoto())]) { ForFigures = true };
}
