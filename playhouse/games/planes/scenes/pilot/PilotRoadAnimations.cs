/*
 * Moves the pilot when he is out of his seat, so unlike the seated clips these also turn his legs
 * and tail. Stands and Walks are loops for as long as their mood lasts, and their tracks must end
 * as they begin or he would jerk at each round. Jumps, Cheers and FliesAgain are acts that play
 * through and give way to Flying. Jumps only shapes his body and has no track that lifts him,
 * whereas Cheers does lift him, with Key.Corner at each landing so that he bounces sharply off the
 * ground.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Planes.PilotClipBuilder;
using static Playhouse.Games.Vehicles.SeatedClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>How the pilot leaves his plane, and how glad he is beside it.</summary>
internal static class PilotRoadAnimations
{
    /// <summary>He gathers himself for three quarters of a second and is in the air for one.</summary>
    public static Clip Jumps { get; } = Act("jumps", 2.1f,
    [
        Stretch(Whole, (0, 1), (0.35f, 0.8f), (0.6f, 0.74f), (0.8f, 1.18f), (1.6f, 1.06f), (1.78f, 0.78f), (2.1f, 1)),
        .. Arms((0, 20), (0.6f, -10), (0.85f, 118), (1.6f, 96), (2.1f, 40)),
        Turn("leg-left", (0.7f, 0), (1, -34), (1.5f, -20), (1.75f, 0)),
        Turn("leg-right", (0.7f, 0), (1, 34), (1.5f, 20), (1.75f, 0)),
        Turn("tail", (0, 0), (0.8f, 30), (1.2f, -16), (1.6f, 20), (1.8f, 0)),
        Cap((0.8f, 0), (1.3f, 0.07f), (1.75f, 0.03f), (1.85f, 0)),
        Scale("mouth*", (0, 1.4f)),
        Mouth((0, null), (0.7f, "open")),
    ]);

    /// <summary>He stands there, proud, with his paws on his hips.</summary>
    public static Clip Stands { get; } = Loop("stands", 4,
    [
        Stretch("body", ToAndFro(4, 2, 1, 1.03f)),
        Turn("head", ToAndFro(4, 1, -7, 8)),
        Turn("arm-left", ToAndFro(4, 2, -42, -50)), Turn("arm-right", ToAndFro(4, 2, 42, 50)),
        Turn("tail", ToAndFro(4, 3, 12, -8)),
        Turn("leg-left", (0, 0), (2.6f, 0), (2.75f, -16), (2.9f, 0), (3.05f, -16), (3.2f, 0), (4, 0)),
        Lids((1.2f, "closed"), (1.33f, null), (3.4f, "closed"), (3.53f, null)),
        Scale("mouth*", (0, 1.2f)),
        Mouth((0, "open")),
    ]);

    /// <summary>
    /// One round of 0.8 seconds is two steps. The legs swing once between -28 and 28 with opposite
    /// signs, and each arm goes against the leg on its own side: as the left leg starts at -28, the
    /// left arm starts at 34. The body rises twice in the same time, once for each step, so the
    /// count of 2 in Lift belongs to the count of 1 in the legs. To change his pace, change 0.8 in
    /// the clip and in all its swings, or the loop no longer closes.
    /// </summary>
    public static Clip Walks { get; } = Loop("walks", 0.8f,
    [
        Turn(Whole, ToAndFro(0.8f, 1, 4, -4)),
        Lift(Whole, ToAndFro(0.8f, 2, 0, 0.025f)),
        Turn("leg-left", ToAndFro(0.8f, 1, -28, 28)), Turn("leg-right", ToAndFro(0.8f, 1, 28, -28)),
        Turn("arm-left", ToAndFro(0.8f, 1, 34, -34)), Turn("arm-right", ToAndFro(0.8f, 1, -34, 34)),
        Turn("tail", ToAndFro(0.8f, 1, -10, 12)),
        Turn("head", ToAndFro(0.8f, 1, -4, 4)),
        Gaze((0, 0.9f, 0)),
    ]);

    /// <summary>He jumps for joy.</summary>
    public static Clip Cheers { get; } = Act("cheers", 1.8f,
    [
        Lift(Whole,
            Key.Corner(0, 0), (0.25f, 0.14f), Key.Corner(0.5f, 0), (0.75f, 0.14f), Key.Corner(1, 0),
            (1.25f, 0.1f), Key.Corner(1.5f, 0), (1.8f, 0)),
        Stretch(Whole, (0, 0.88f), (0.2f, 1.08f), (0.5f, 0.88f), (0.7f, 1.08f), (1, 0.88f), (1.2f, 1.06f), (1.5f, 0.92f), (1.8f, 1)),
        .. Arms((0, 80), (0.25f, 128), (0.5f, 90), (0.75f, 128), (1, 90), (1.25f, 128), (1.8f, 60)),
        Turn("tail", ToAndFro(1.8f, 5, -10, 16)),
        Cap((0, 0), (0.35f, 0.05f), (0.5f, 0), (0.85f, 0.05f), (1, 0)),
        Lids((0, "closed"), (1.5f, null)),
        Scale("mouth*", (0, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>Arms out like wings, he sways as his plane did.</summary>
    public static Clip FliesAgain { get; } = Act("flies-again", 2,
    [
        Turn(Whole, (0, 0), (0.4f, -14), (1, 14), (1.6f, -10), (2, 0)),
        Turn("head", (0, 0), (0.4f, 8), (1, -8), (1.6f, 6), (2, 0)),
        .. Arms((0, 60), (0.25f, 94), (1.7f, 94), (2, 60)),
        Turn("leg-left", (0, 0), (0.5f, 0), (1, -36), (1.5f, 0)),
        Turn("leg-right", (0, 0), (0.4f, 36), (0.9f, 0), (1.6f, 26), (2, 0)),
        Turn("tail", ToAndFro(2, 3, -12, 14)),
        Scale("mouth*", (0, 1.5f)),
        Mouth((0, "open")),
    ]);
}
