/*
 * Supplies the poses and faces from which PhotoStateMachine makes its states, bodies in its first
 * layer and faces in the one above. One number, RandomBodyIndex, picks from both lists, so the
 * entries at the same place belong together: 1 gives "flies-ahead" with "looks-bold". The bodies
 * leave eyes, pupils and mouth alone and the faces move nothing else, so the two layers don't get
 * in each other's way.
 */
using Playhouse.Games.MagicSchool;
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Dressing;

/// <summary>How a hero poses for its photo. Each stands within half a second, and stays.</summary>
internal static class PhotoPoseAnimations
{
    /// <summary>
    /// When a movement is at its widest, in seconds. It goes a little too far here, then settles.
    /// </summary>
    private const float Swing = 0.22f;
    /// <summary>
    /// When the pose has settled. It must come after Swing and before the clip ends at 0.5 s, or
    /// the hero would freeze on its way.
    /// </summary>
    private const float Struck = 0.36f;

    /// <summary>
    /// Most lines run from rest past the pose and back into it: the arms of the star jump go from 0
    /// to 112 and return to 102. Longer has no key at Struck, so a stretched arm keeps its full
    /// length from Swing on.
    /// </summary>
    public static Clip[] Bodies { get; } =
    [
        // In the middle of a leap, all four paws in the air.
        Pose("star-jump",
        [
            Lift(Whole, (0, 0), (Swing, 0.12f), (Struck, 0.1f)),
            .. Arms((0, 0), (Swing, 112), (Struck, 102)), .. Longer("arm-left"), .. Longer("arm-right"),
            .. Legs((0, 0), (Swing, 50), (Struck, 44)),
            Turn("tail", (0, 0), (Swing, -36), (Struck, -28)),
            .. Ears((0, 0), (Swing, -14), (Struck, -8)),
        ]),

        // One fist leads the way, the other rests on its hip.
        Pose("flies-ahead",
        [
            Turn(Whole, (0, 0), (Swing, 13), (Struck, 10)),
            Lift(Whole, (0, 0), (Swing, 0.05f), (Struck, 0.04f)),
            Turn("arm-right", (0, 0), (Swing, 112), (Struck, 104)), .. Longer("arm-right"),
            Turn("arm-left", (0, 0), (Swing, 8), (Struck, 14)),
            Turn("leg-left", (0, 0), (Swing, 20), (Struck, 14)), Turn("leg-right", (0, 0), (Swing, 46), (Struck, 40)),
            Stretch("body", (0, 1), (Swing, 1.1f), (Struck, 1.06f)),
            Turn("head", (0, 0), (Swing, 10), (Struck, 7)),
            Turn("tail", (0, 0), (Swing, 26), (Struck, 20)),
        ]),

        Pose("curtsies",
        [
            .. Arms((0, 0), (Swing, 52), (Struck, 42)),
            Lift("body", (0, 0), (Swing, -0.05f), (Struck, -0.04f)),
            Turn("leg-left", (0, 0), (Swing, 22), (Struck, 18)),
            Turn("leg-right", (0, 0), (Swing, -22), (Struck, -18)),
            Turn("body", (0, 0), (Swing, 7), (Struck, 5)),
            Turn("head", (0, 0), (Swing, 18), (Struck, 15)),
            Turn("tail", (0, 0), (Swing, -22), (Struck, -16)),
        ]),

        // What it holds out is in its right paw.
        Pose("gives-a-flower",
        [
            Turn("arm-right", (0, 0), (Swing, 80), (Struck, 70)), Scale("arm-right", (0, 1, 1), (Swing, 1.05f, 1.15f)),
            Turn("arm-left", (0, 0), (Struck, 26)),
            Turn(Whole, (0, 0), (Swing, -8), (Struck, -6)),
            Turn("head", (0, 0), (Swing, -10), (Struck, -8)),
            Turn("leg-left", (0, 0), (Swing, -16), (Struck, -12)),
            Turn("tail", (0, 0), (Swing, -20), (Struck, -12)),
        ]),
    ];

    /// <summary>
    /// Needs as many entries as Bodies, in matching order: for a number without a face no
    /// transition would fit, and the last face would stay. The keys are at 0, so the face is there
    /// at once. Smiles swaps the lids of a single eye, once for the wink and twice for the beam.
    /// </summary>
    public static Clip[] Faces { get; } =
    [
        Pose("cheers", [Mouth((0, "open")), Scale("mouth*", (0, 1.2f)), Scale("pupil*", (0, 1.05f))]),
        Pose("looks-bold", [Gaze((0, 1, 1)), Scale("eye*", (0, 1.04f, 0.9f)), Scale("mouth*", (0, 1.15f))]),
        Pose("winks", [.. Smiles("eye-right"), Mouth((0, "open")), Scale("mouth*", (0, 0.9f))]),
        Pose("beams", [.. Smiles("eye-left"), .. Smiles("eye-right"), Scale("mouth*", (0, 1.1f))]),
    ];

    /// <summary>
    /// StaysAtEnd holds the last keys, since the states have no way out of their own and wait for
    /// the next trigger. The name also becomes the state's name, so it must be unique within its
    /// list and not "Waits".
    /// </summary>
    private static Clip Pose(string name, ClipItem[] lines) => new(name, 0.5f, lines) { ForFigures = true, StaysAtEnd = true };

    /// <summary>Each eye by itself, for a wink.</summary>
    private static ClipItem[] Smiles(string eye) => [Switch($"{eye}/lids.open", (0, false)), Switch($"{eye}/lids.happy", (0, true))];

    /// <summary>An arm that rises beside the large head.</summary>
    private static ClipItem[] Longer(string arm) =>
    [
        Scale(arm, (0, 1, 1), (Swing, 1.25f, 1.6f)),
        Move(arm, (0, 0, 0), (Swing, arm == "arm-left" ? -0.03f : 0.03f, -0.01f)),
    ];
}
