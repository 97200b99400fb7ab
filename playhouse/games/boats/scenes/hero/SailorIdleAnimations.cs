using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Boats.SailorClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Boats;

/// <summary>What the sailor does while his boat rests.</summary>
internal static class SailorIdleAnimations
{
    /// <summary>He drums on the rail with both paws, and nods to it.</summary>
    public static Clip Drums { get; } = Act("drums", 2.4f,
    [
        Turn("head", ToAndFro(2.4f, 3, -8, 8)),
        Lift("head", ToAndFro(2.4f, 6, 0.012f, -0.012f)),
        Stretch("body", ToAndFro(2.4f, 6, 1.03f, 0.98f)),
        .. Ears(ToAndFro(2.4f, 6, -8, 10)),
        Turn("arm-left", ToAndFro(2.4f, 6, -96, -62)), .. Reach("arm-left"),
        Turn("arm-right", ToAndFro(2.4f, 6, 62, 96)), .. Reach("arm-right"),
        Gaze((0, -0.6f, 0.3f), (0.8f, 0.6f, 0.3f), (1.6f, 0, 0), (2.4f, 0, 0)),
        Lids((0.8f, "closed"), (1.2f, null)),
        Mouth((0, "open")),
    ]);

    /// <summary>He nods off, until the bubble at his nose bursts.</summary>
    public static Clip Dozes { get; } = Act("dozes", 4.6f,
    [
        Turn("head", (0, 0), (0.6f, -14), (0.8f, -8), (1.4f, -22), (3.6f, -20), (3.75f, 4), (4.6f, 0)),
        Lift("head", (0, 0), (1.4f, -0.06f), (3.6f, -0.055f), (3.75f, 0.03f), (4.6f, 0)),
        Stretch("body", (1, 0.94f), (1.8f, 1), (2.6f, 0.92f), (3.4f, 1), (3.75f, 1.06f), (4.6f, 1)),
        .. Ears((0, 0), (1.4f, 50), (3.6f, 50), (3.75f, -16), (4.6f, 0)),
        Lids((0, "half"), (0.7f, "closed"), (3.65f, null)),
        Scale("eye*", (3.6f, 1), (3.75f, 1.25f), (4.6f, 1)),
        Switch("dream", (1.2f, true), (3.62f, false)),
        Move("dream", (1.2f, 0, 0), (3.6f, 0.09f, 0.03f)),
        Scale("dream", (1.2f, 0), (1.8f, 1.6f), (2.4f, 0.9f), (3.2f, 2.8f), (3.55f, 3), (3.62f, 3.6f)),
        Mouth((0, null), (0.8f, "o"), (4.3f, null)),
    ]);
}
