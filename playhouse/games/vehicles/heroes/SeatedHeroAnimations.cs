/*
 * Builds the clips that heroes share whatever they ride in. Each property is filled once, from the
 * builder given to the constructor, and hands out the same Clip at every read. The builder carries
 * what differs between vehicles, the place of the arms, and puts it before a clip's own lines,
 * which may then say otherwise. In Lids and Mouth, a null key ends the look that was set before
 * it. Several clips end in a pose and not at rest, so what follows has to lead on from there.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Vehicles;

/// <summary>What the heroes of all vehicles do in their seats.</summary>
public sealed partial class SeatedHeroAnimations(SeatedClipBuilder builder) : ICopiedByReference
{
    /// <summary>
    /// The wave fills all 1.8 seconds between -84 and -122 degrees, so the arm is up from the first
    /// moment and has no keys for rising or sinking. Reach is needed because at these angles it
    /// would be lost beside his large head.
    /// </summary>
    public Clip Hello { get; } = builder.Act("hello", 1.8f,
    [
        Turn("body", (0, 0), (0.25f, 5), (1.8f, 5)),
        Turn("head", (0, 0), (0.25f, 12), (0.8f, 7), (1.3f, 12), (1.8f, 8)),
        Turn("arm-left", ToAndFro(1.8f, 4, -84, -122)), .. Reach("arm-left"),
        Mouth((0, "open")),
    ]);

    /// <summary>It goes backwards: he looks behind him, an arm over the back of his seat.</summary>
    public Clip SpeedRear { get; } = builder.Loop("speed-rear", 2.4f,
    [
        Turn("body", (0, 12)),
        Turn("head", ToAndFro(2.4f, 1, 14, 19)),
        Turn("arm-left", (0, -74)), Scale("arm-left", (0, 1.35f)),
        Scale("pupil*", (0, 0.8f)),
        Gaze((0, -1.7f, -0.2f)),
        Lids((1.4f, "closed"), (1.53f, null)),
        Mouth((0, "o")),
    ]);

    /// <summary>He is flung up: he sinks into his seat.</summary>
    public Clip Scary1 { get; } = builder.Act("scary-1", 1.3f,
    [
        Stretch("body", (0, 1), (0.15f, 0.8f), (1.3f, 0.84f)),
        Lift("head", (0, 0), (0.15f, -0.03f), (1.3f, -0.03f)),
        .. Ears((0, 20), (0.15f, 75), (1.3f, 70)),
        Scale("eye*", (0, 1.25f)), Scale("pupil*", (0, 0.5f)),
        Gaze((0, 0, -1)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "o")),
    ]);

    /// <summary>He falls: his hat and arms stay behind in the air.</summary>
    public Clip Scary2 { get; } = builder.Act("scary-2", 1.3f,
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

    /// <summary>A cake has hit him in the face, and he eats it.</summary>
    public Clip Cake { get; } = builder.Act("cake", 2.6f,
    [
        Turn("head", (0, 16), (0.25f, 6), (0.6f, 0), (2.6f, 0)),
        Scale("head", ToAndFro(1.2f, 3, (1, 1), (1.05f, 0.94f), at: 0.5f)),
        Switch("cream", (0, true), (1.8f, false)),
        Scale("cream", (0, 1.5f), (0.15f, 0.95f, 1.1f), (0.3f, 1), (0.7f, 1), (0.85f, 0.8f), (1.1f, 0.8f), (1.25f, 0.5f), (1.8f, 0)),
        Lids((0, "closed"), (1.3f, null), (2.1f, "closed")),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "o"), (0.5f, "open"), (0.8f, "smile"), (1, "open"), (1.2f, "smile"), (1.4f, "open"), (1.7f, "smile")),
    ]);

    /// <summary>He gulps air, and holds his nose and his breath.</summary>
    public Clip UnderWaterStart { get; } = builder.Act("under-water-start", 1.4f,
    [
        Turn("head", (0, 0), (0.15f, 10), (0.4f, 0)),
        Turn("arm-left", (0, 40), (0.3f, 146)), Scale("arm-left", (0, 1)),
        Switch("cheeks", (0.15f, true)), Scale("cheeks", (0.15f, 0.5f), (0.35f, 1.2f), (0.5f, 1.05f), (1.4f, 1.1f)),
        Lids((0.4f, "closed"), (0.8f, null)),
        Scale("eye*", (0, 1.15f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// The keys at 0.2 and 1.6 are equal, so head and mouth hold their pose from 0.2 seconds on and
    /// his mouth is still wide open at the end.
    /// </summary>
    public Clip OpenMouth { get; } = builder.Act("open-mouth", 1.6f,
    [
        Turn("head", (0, 0), (0.2f, 8), (1.6f, 8)),
        Gaze((0, 0.6f, 1.2f)),
        Scale("mouth*", (0, 1), (0.2f, 2), (1.6f, 2)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// Head, cheeks and ears share the count 4 over 1.4 seconds, so they chew in step, while the
    /// mouth changes shape every 0.2 seconds until 1. The cheeks must be switched off again, here
    /// at 1.35, or they would stay puffed as in UnderWaterStart.
    /// </summary>
    public Clip Eats { get; } = builder.Act("eats", 1.6f,
    [
        Scale("head", ToAndFro(1.4f, 4, (1, 1), (1.05f, 0.94f))),
        Switch("cheeks", (0.1f, true), (1.35f, false)), Scale("cheeks", ToAndFro(1.4f, 4, 1.05f, 1.3f)),
        Turn("ear-left", ToAndFro(1.4f, 4, 0, 12)), Turn("ear-right", ToAndFro(1.4f, 4, 0, -12)),
        Lids((0, "closed"), (1.3f, null)),
        Scale("mouth*", (0, 1.3f)),
        Mouth((0, "open"), (0.2f, "smile"), (0.4f, "open"), (0.6f, "smile"), (0.8f, "open"), (1, "smile")),
    ]);
}
