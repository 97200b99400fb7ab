/*
 * Builds the moods for a trip by boat: boredom, holding his breath, an open mouth and a look after
 * something. They share the wheel pose that DriverPose.Act puts first; only UnderWaterStart moves
 * an arm, lifting the left one from 84 to 146 degrees.
 */
using static Playhouse.Gameplay.FacePose;
using static Playhouse.Games.Cars.DriverPose;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the driver does on a boat.</summary>
internal static class SeaMoves
{
    /// <summary>
    /// He has slumped after 0.5 s and stays so to the end, without sitting up again, so whatever
    /// follows starts from the low pose.
    /// </summary>
    public static Clip BoringEnter { get; } = Act("boring-enter", 2.4f,
    [
        Stretch("body", (0, 1), (0.5f, 0.9f), (2.4f, 0.92f)),
        Turn("head", (0, 0), (0.5f, -18), (2.4f, -15)),
        Lift("head", (0, 0), (0.5f, -0.04f), (2.4f, -0.04f)),
        .. Ears((0, 0), (0.5f, 40), (2.4f, 40)),
        Gaze((0, 0, -0.5f)),
        Lids((0, "half")),
        Mouth((0, "sad")),
    ]);

    /// <summary>He holds his nose and his breath.</summary>
    public static Clip UnderWaterStart { get; } = Act("under-water-start", 1.8f,
    [
        Turn("arm-left", (0, 146)), Scale("arm-left", (0, 1)),
        Scale("head", (0, 1, 1), (0.4f, 1.14f, 0.98f), (1.8f, 1.14f, 0.98f)),
        Lids((0.2f, "closed"), (0.6f, null)),
        Scale("eye*", (0, 1.15f)),
        Mouth((0, "o"), (0.3f, "smile")),
    ]);

    /// <summary>
    /// Head and mouth get to their places in 0.2 s and then hold until 1.6 s; the mouth grows to
    /// twice its size.
    /// </summary>
    public static Clip OpenMouth { get; } = Act("open-mouth", 1.6f,
    [
        Turn("head", (0, 0), (0.2f, 8), (1.6f, 8)),
        Gaze((0, 0.6f, 1.2f)),
        Scale("mouth*", (0, 1), (0.2f, 2), (1.6f, 2)),
        Mouth((0, "open")),
    ]);

    /// <summary>He has seen something, and leans out after it.</summary>
    public static Clip FollowEnter { get; } = Act("follow-enter", 2,
    [
        Turn("body", (0, 0), (0.25f, -10), (2, -10)),
        Scale("head", (0, 1), (0.25f, 1.1f), (2, 1.1f)),
        Turn("head", (0, 0), (0.3f, 8), (0.9f, 8), (1.3f, -14), (2, -14)),
        .. Ears((0, 0), (0.2f, -14), (2, -14)),
        Scale("eye*", (0, 1.15f)),
        Gaze((0, 0, 0), (0.25f, -1.4f, 0.4f), (0.8f, -1.4f, 0.4f), (1.3f, 1.4f, 0.4f), (2, 1.4f, 0.4f)),
    ]);
}
