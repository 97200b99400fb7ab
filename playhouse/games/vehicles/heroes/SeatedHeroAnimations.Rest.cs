/*
 * Builds, once at construction, the clips for his idle time, through the same builder as his other
 * seated movements, so arms that a clip doesn't mention stay as the vehicle has them.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

// What he does while nobody plays with him.
public sealed partial class SeatedHeroAnimations
{
    /// <summary>He looks to both sides for something to do, and then at the child.</summary>
    public Clip BoringEnter { get; } = builder.Act("boring-enter", 2.4f,
    [
        Stretch("body", (0, 1), (0.3f, 1.04f), (2.4f, 1.02f)),
        Turn("head", (0, 0), (0.3f, 12), (0.8f, 12), (1.1f, -10), (1.6f, -10), (1.9f, 6), (2.4f, 6)),
        .. Ears((0, 0), (0.2f, -12), (1.6f, -12), (1.8f, 10), (1.95f, -8), (2.4f, 0)),
        Gaze((0, 0, 0), (0.25f, -1.2f, 0.4f), (0.8f, -1.2f, 0.4f), (1.05f, 1.2f, 0.4f), (1.6f, 1.2f, 0.4f), (1.85f, 0, 0), (2.4f, 0, 0)),
        Lids((0.9f, "closed"), (1.03f, null), (1.7f, "closed"), (1.83f, null)),
        Mouth((1.85f, "open")),
    ]);

    /// <summary>
    /// He stays leaning at the end, with the body at 6 degrees and the head at 12. The items of
    /// Tune are spread into the list, so they run on this clip's own clock.
    /// </summary>
    public Clip Whistles { get; } = builder.Act("whistles", 2.4f,
    [
        Turn("body", (0, 0), (0.3f, 6), (2.4f, 6)),
        Turn("head", (0, 0), (0.3f, 14), (0.8f, 8), (1.3f, 16), (1.8f, 8), (2.4f, 12)),
        Gaze((0, -0.8f, 1.2f)),
        Mouth((0, "o")),
        .. HeroHeadEffects.Tune(0.05f, 0.35f),
    ]);

    /// <summary>
    /// The mouth is scaled up only while its shape is "open", from 0.35 to 1.5 seconds, and is near
    /// its usual size when the shape changes. The lids get no second key, so his eyes stay closed
    /// until the clip ends.
    /// </summary>
    public Clip Yawns { get; } = builder.Act("yawns", 2.2f,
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
}
