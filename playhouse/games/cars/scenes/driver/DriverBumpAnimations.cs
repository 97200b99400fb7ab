/*
 * Builds the two clips for a shaken and a stunned driver, which DriverStateMachine plays as its
 * states BadRoad and Stun. Both go through DriverClipBuilder.Act, whose shared builder holds the
 * pose with the paws at the wheel.
 */
using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cars.DriverClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cars;

/// <summary>What the road does to the driver.</summary>
internal static class DriverBumpAnimations
{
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
    /// The gaze takes a second for each round and makes two, the same pace as Dizzy is given: 2
    /// seconds, 2 rounds. A new length needs new gaze keys and new numbers there. The arm lines let
    /// both paws hang at 20 degrees instead of holding the wheel.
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
        .. HeroHeadEffects.Dizzy(2, rounds: 2),
    ]);
}
