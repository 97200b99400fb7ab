/*
 * Builds what a guest does while food is near its mouth: Opens, the loop of Waits, and Closes. The
 * clips join by their values: Opens ends with the body at 1.03, the head at 1.06 and turned by 3,
 * where Waits starts, and Closes starts from the same two sizes. Change them together.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>A guest sees something to eat coming, or going.</summary>
internal static class GuestMouthAnimations
{
    /// <summary>
    /// Ends open, not at rest, for Waits to go on from. The crouch at 0.08 deepens with Weight, to
    /// 0.932 for the hippo.
    /// </summary>
    public static Clip Opens(GuestMotionStyle its) => Act(GuestActions.OpenMouth, 0.3f,
    [
        Stretch("body", (0, 1), (0.08f, 1 - 0.04f * its.Weight), (0.2f, 1.05f), (0.3f, 1.03f)),
        Scale("head", (0, 1), (0.08f, 0.98f), (0.2f, 1.09f), (0.3f, 1.06f)),
        Turn("head", (0, 0), (0.3f, 3)),
        .. its.Follow((0, 0), (0.12f, -0.8f), (0.24f, -0.5f)),
        Mouth((0, "ajar"), (0.06f, "open")),
    ]);

    /// <summary>Trembles with its mouth open until the food comes.</summary>
    public static Clip Waits(GuestMotionStyle its) => Loop("Waits", 0.8f,
    [
        Stretch("body", ToAndFro(0.8f, 2, 1.03f, 1.055f)),
        Scale("head", ToAndFro(0.8f, 2, 1.06f, 1.075f)),
        Turn("head", ToAndFro(0.8f, 1, 3, -3)),
        .. Ears(ToAndFro(0.8f, 2, -0.5f * its.Ears, -0.2f * its.Ears)),
        Turn("tail", ToAndFro(0.8f, 2, -its.Tail * 0.6f, its.Tail * 0.6f)),
        Mouth((0, "open")),
    ]);

    public static Clip Closes(GuestMotionStyle its) => Act(GuestActions.CloseMouth, 0.45f,
    [
        Scale("head", (0, 1.06f), (0.12f, 0.97f), (0.28f, 1.01f), (0.45f, 1)),
        Stretch("body", (0, 1.03f), (0.14f, 0.97f), (0.3f, 1.01f), (0.45f, 1)),
        .. its.Follow((0, -0.4f), (0.12f, 0.5f), (0.3f, 0)),
        Lids((0.06f, "shut"), (0.2f, null)),
        Mouth((0, "oh"), (0.14f, "suck"), (0.3f, null)),
    ]);
}
