using Playhouse.Games.Vehicles;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Planes.PilotClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>How the pilot feels each way of flying.</summary>
internal static class PilotFlightAnimations
{
    /// <summary>He looks ahead.</summary>
    public static Clip Flying { get; } = Loop("flying", 5,
    [
        Stretch("body", ToAndFro(5, 3, 1, 1.03f)),
        Turn("head", (0, -3), (1.6f, -6), (2.6f, 3), (3.6f, 3), (5, -3)),
        Lift("head", ToAndFro(5, 5, 0, 0.008f)),
        Gaze((0, 0.9f, 0), (2.4f, 0.9f, 0), (2.6f, 0, 0), (3.5f, 0, 0), (3.7f, 0.9f, 0.2f), (5, 0.9f, 0)),
        Lids((1, "closed"), (1.13f, null), (2.5f, "closed"), (2.63f, null), (4.4f, "closed"), (4.53f, null)),
    ]);

    /// <summary>His head on a paw, he dreams into the clouds.</summary>
    public static Clip Dreams { get; } = Loop("dreams", 6,
    [
        Turn("body", ToAndFro(6, 1, -3, 4)),
        Stretch("body", ToAndFro(6, 2, 0.96f, 1.02f)),
        Turn("head", ToAndFro(6, 2, -15, -9)),
        Turn("arm-right", (0, 118)), Scale("arm-right", (0, 0.9f, 0.85f)),
        .. Ears(ToAndFro(6, 2, 14, 24)),
        Gaze((0, 0.3f, 1.4f), (2.6f, 0.3f, 1.4f), (3.6f, 0.9f, 1.2f), (6, 0.3f, 1.4f)),
        Lids((0, "closed"), (2.2f, null), (4.4f, "closed")),
        Scale("mouth*", (0, 1.25f)),
    ]);

    /// <summary>He holds the stick with both paws, eyes ahead.</summary>
    public static Clip Holds { get; } = Loop("holds", 1.2f,
    [
        Turn("body", ToAndFro(1.2f, 1, -10, -7)),
        Turn("head", ToAndFro(1.2f, 2, 1, 5)),
        Turn("arm-left", ToAndFro(1.2f, 2, 64, 70)), Scale("arm-left", (0, 1.15f, 1.35f)), Move("arm-left", (0, 0.05f, -0.03f)),
        Turn("arm-right", ToAndFro(1.2f, 2, 74, 80)), Scale("arm-right", (0, 1.15f, 1.25f)), Move("arm-right", (0, 0.02f, -0.03f)),
        Gaze((0, 1.2f, 0.2f)),
        Scale("eye*", (0, 1.12f)),
        Scale("mouth*", (0, 1.1f)),
        Mouth((0, "open")),
    ]);

    /// <summary>With his goggles down he flies ahead, a fist before him.</summary>
    public static Clip Fast { get; } = Loop("fast", 0.8f,
    [
        .. GogglesOn(),
        Turn("body", ToAndFro(0.8f, 1, -15, -11)),
        Turn("head", ToAndFro(0.8f, 2, 4, 8)),
        Move(Whole, ToAndFro(0.8f, 4, (0, 0), (0.008f, 0.005f))),
        Turn("arm-right", ToAndFro(0.8f, 2, 96, 106)), Scale("arm-right", (0, 1.4f, 1.7f)), Move("arm-right", (0, 0.045f, 0)),
        Gaze((0, 1, 0)),
        Scale("mouth*", (0, 1.7f)),
        Mouth((0, "open")),
    ]);

    /// <summary>With his goggles down he throws both arms up.</summary>
    public static Clip Fast2 { get; } = Loop("fast-2", 0.7f,
    [
        .. GogglesOn(),
        Turn("body", ToAndFro(0.7f, 1, 8, 12)),
        Turn("head", ToAndFro(0.7f, 2, -2, 5)),
        Lift("head", ToAndFro(0.7f, 2, 0, 0.02f)),
        .. Arms(ToAndFro(0.7f, 2, 112, 136)),
        Gaze((0, 0.6f, 0.6f)),
        Scale("mouth*", ToAndFro(0.7f, 2, 1.6f, 1.9f)),
        Mouth((0, "open")),
    ]);

    /// <summary>It goes down: he holds his cap, and the other arm stays behind in the air.</summary>
    public static Clip Dives { get; } = Loop("dives", 0.6f,
    [
        Stretch("body", (0, 1.08f)),
        Turn("body", ToAndFro(0.6f, 1, 5, 8)),
        Turn("head", ToAndFro(0.6f, 2, -5, 1)),
        Cap(ToAndFro(0.6f, 2, 0.02f, 0.05f)),
        Turn("arm-left", ToAndFro(0.6f, 3, -96, -112)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(0.6f, 2, 134, 138)), .. Reach("arm-right"),
        Scale("eye*", (0, 1.25f)), Scale("pupil*", (0, 0.75f)),
        Gaze((0, 0.8f, -1.3f)),
        Scale("mouth*", ToAndFro(0.6f, 2, 1.5f, 1.8f)),
        Mouth((0, "o")),
    ]);

    /// <summary>He leans into the curve with his arms spread like wings.</summary>
    public static Clip Turn1 { get; } = Act("turn-1", 1.3f,
    [
        Turn("body", (0, 0), (0.3f, -20), (0.8f, 20), (1.3f, 0)),
        Turn("head", (0, 0), (0.3f, -8), (0.8f, 8), (1.3f, 0)),
        .. Arms((0, 60), (0.2f, 92), (1.1f, 92), (1.3f, 60)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);

    /// <summary>His cap flies up, and he looks after it until he has it again.</summary>
    public static Clip Turn2 { get; } = Act("turn-2", 1.5f,
    [
        Cap((0, 0), (0.45f, 0.3f), (0.9f, 0)),
        Turn("hat", (0, 0), (0.9f, 360), (1.5f, 360)),
        Stretch("head", (0.85f, 1), (0.95f, 0.88f), (1.15f, 1.03f), (1.3f, 1)),
        .. Arms((0, 40), (0.3f, 126), (0.8f, 132), (1.05f, 150), (1.5f, 60)),
        Gaze((0, 0, 1.4f), (0.9f, 0, 1.4f), (1, 0, 0), (1.5f, 0, 0)),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "o"), (0.95f, "open")),
    ]);

    /// <summary>All goes round before his eyes, and he likes it.</summary>
    public static Clip Turn3 { get; } = Act("turn-3", 1.4f,
    [
        Turn("head", (0, 0), (0.25f, 22), (0.55f, -22), (0.85f, 18), (1.1f, -10), (1.4f, 0)),
        Gaze(
            (0, 1.3f, 0), (0.15f, 0, 1.3f), (0.3f, -1.3f, 0), (0.45f, 0, -1.3f), (0.6f, 1.3f, 0),
            (0.75f, 0, 1.3f), (0.9f, -1.3f, 0), (1.05f, 0, 0)),
        Turn("arm-left", (0, -118)), Turn("arm-right", (0, 118)), Scale("arm*", (0, 0.9f, 0.8f)),
        Scale("eye*", (0, 1.2f)),
        Lids((1.1f, "closed")),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "o"), (1, "open")),
    ]);

    /// <summary>He throws up his arms and stays in his seat, whatever roof is above it.</summary>
    public static Clip Cheers { get; } = Act("cheers-aboard", 1.6f,
    [
        Stretch("body", ToAndFro(1.6f, 4, 0.92f, 1.02f)),
        Turn("head", ToAndFro(1.6f, 2, -8, 8)),
        .. Arms((0, 80), (0.2f, 128), (0.4f, 92), (0.6f, 128), (0.8f, 92), (1, 128), (1.6f, 60)),
        Lids((0, "closed"), (1.3f, null)),
        Scale("mouth*", (0, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>A finger has tapped: he greets the child.</summary>
    public static Clip Tapped { get; } = Act("tapped", 0.8f,
    [
        Stretch(Whole, (0, 0.86f), (0.14f, 1.1f), (0.3f, 0.98f), (0.45f, 1)),
        Turn("head", (0, 0), (0.2f, 12), (0.8f, 8)),
        Turn("arm-left", (0, -70), (0.15f, -128), (0.35f, -92), (0.55f, -128), (0.8f, -70)), .. Reach("arm-left"),
        Gaze((0, -0.2f, -0.2f)),
        Scale("eye*", (0, 1.15f)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, "open")),
    ]);

    /// <summary>He hums to himself.</summary>
    public static Clip Hums { get; } = Act("hums", 2.4f,
    [
        Turn("body", ToAndFro(2.4f, 2, -3, 4)),
        Turn("head", ToAndFro(2.4f, 2, -14, 6)),
        Turn("arm-right", (0, 118)), Scale("arm-right", (0, 0.9f, 0.85f)),
        Lids((0, "closed")),
        Mouth((0, "o")),
        .. HeroHeadEffects.Tune(0.05f, 0.35f),
    ]);
}
