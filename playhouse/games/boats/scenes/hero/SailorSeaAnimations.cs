using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Boats.SailorClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>How the sailor feels the sea.</summary>
internal static class SailorSeaAnimations
{
    /// <summary>He looks ahead, and sometimes after a gull.</summary>
    public static Clip Sitting { get; } = Loop("sitting", 6,
    [
        Stretch("body", ToAndFro(6, 3, 1, 1.025f)),
        Lift("head", ToAndFro(6, 3, 0, 0.008f)),
        Turn("head", (0, -3), (2, 2), (3.4f, 3), (3.8f, 9), (4.8f, 7), (5.3f, -3), (6, -3)),
        .. Ears((0, 0), (2.4f, 0), (2.5f, 14), (2.6f, 0), (2.7f, 14), (2.8f, 0)),
        Gaze((0, 0.8f, 0), (3.4f, 0.8f, 0), (3.6f, -0.6f, 1.2f), (4.9f, 0.9f, 1.2f), (5.2f, 0.8f, 0), (6, 0.8f, 0)),
        Lids((1.2f, "closed"), (1.33f, null), (3.42f, "closed"), (3.55f, null), (5.2f, "closed"), (5.33f, null)),
    ]);

    /// <summary>He leans into the wind, and beats the air with a paw.</summary>
    public static Clip Fastest { get; } = Loop("fastest", 0.8f,
    [
        Turn("body", ToAndFro(0.8f, 1, -13, -9)),
        Turn("head", ToAndFro(0.8f, 2, -8, -3)),
        Lift("head", ToAndFro(0.8f, 2, 0, 0.02f)),
        Turn("ear-left", ToAndFro(0.8f, 3, 50, 32)),
        Turn("ear-right", ToAndFro(0.8f, 3, 20, 36)),
        Turn("hat", ToAndFro(0.8f, 3, 6, 12)), Move("hat", (0, -0.015f, 0.01f)),
        Turn("arm-right", ToAndFro(0.8f, 2, 92, 124)), .. Reach("arm-right"),
        Gaze((0, 1, 0)),
        Scale("mouth*", (0, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He falls, and doesn't want to see it.</summary>
    public static Clip HidesEyes { get; } = Loop("hides-eyes", 0.3f,
    [
        Stretch("body", (0, 0.9f)),
        Lift("head", (0, -0.03f)),
        Move(Whole, ToAndFro(0.3f, 1, (-0.006f, 0), (0.006f, 0))),
        .. Ears(ToAndFro(0.3f, 1, 70, 62)),
        Turn("arm-left", (0, -157)), Turn("arm-right", (0, 150)), Scale("arm*", (0, 1.1f, 1.2f)),
        Scale("mouth*", ToAndFro(0.3f, 1, (1.5f, 1), (1.3f, 1.3f))),
        Mouth((0, "sad")),
    ]);

    /// <summary>He holds his breath, and paddles.</summary>
    public static Clip UnderWater { get; } = Loop("under-water", 1.8f,
    [
        Turn("head", ToAndFro(1.8f, 1, -7, 7)),
        Lift("head", ToAndFro(1.8f, 1, 0, 0.025f)),
        .. Ears(ToAndFro(1.8f, 1, -10, 24)),
        Lift("hat", ToAndFro(1.8f, 1, 0.05f, 0.1f)), Turn("hat", ToAndFro(1.8f, 1, 6, -6)),
        Turn("arm-left", ToAndFro(1.8f, 2, -66, -100)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1.8f, 2, 66, 100)), .. Reach("arm-right"),
        Switch("cheeks", (0, true)), Scale("cheeks", ToAndFro(1.8f, 2, 1.08f, 1.18f)),
        Scale("eye*", (0, 1.2f)),
        Gaze((0, -0.4f, 1), (0.9f, 0.6f, 1), (1.8f, -0.4f, 1)),
        .. SailorHeadEffects.Rising(1.8f),
    ]);

    /// <summary>He shakes the water off like a dog.</summary>
    public static Clip Spattering { get; } = Act("spattering", 1.5f,
    [
        Turn("head", ToAndFro(1, 5, -24, 24)),
        Turn("body", ToAndFro(1, 5, 8, -8)),
        Lift("head", (0, -0.03f), (1, -0.03f), (1.2f, 0.02f), (1.5f, 0)),
        Turn("ear-left", ToAndFro(1, 5, 70, -30)),
        Turn("ear-right", ToAndFro(1, 5, 30, -70)),
        Turn("hat", ToAndFro(1, 5, 12, -12)),
        Lids((0, "closed"), (1.1f, null)),
        Scale("mouth*", (0, 1.4f, 0.8f)),
        Mouth((0, "o"), (1.05f, "open")),
        .. SailorHeadEffects.Spray(1.2f),
    ]);

    /// <summary>He has seen a large animal, and waves to it with both arms.</summary>
    public static Clip WhaleFun { get; } = Loop("whale-fun", 1,
    [
        Lift(Whole, Key.Corner(0, 0), (0.25f, 0.07f), Key.Corner(0.5f, 0), (0.75f, 0.07f), Key.Corner(1, 0)),
        Turn("head", ToAndFro(1, 1, 10, -10)),
        Turn("arm-left", ToAndFro(1, 2, -80, -122)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(1, 2, 122, 80)), .. Reach("arm-right"),
        Gaze((0, 0.6f, -1)),
        Scale("eye*", (0, 1.15f)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);
}
