/*
 * Turns a guest's style into the clips for its pastimes, each under a state name of its own. All
 * calls the private methods, and each lists tracks of keys, in seconds, which Act wraps as a clip
 * that isn't marked to loop. Paw places go through GuestMotionStyle, which turns them into angles
 * and arm lengths for that guest's build, while Follow spreads one swing over ears, tail and hat.
 * A clip with Follow has no other turn for those parts; Sighs writes ears and tail itself and
 * leaves Follow out. Turns and lifts end at 0 and sizes at 1, so a gesture leaves the guest in its
 * resting pose.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What a guest does only when it has nothing better to do.</summary>
internal static class GuestGestureAnimations
{
    /// <summary>
    /// Builds new clips on each call, all from one style, so each guest needs its own set. The
    /// style matters most in PointsAtItsMouth: the fox has its mouth at 2.32, so its paw goes to
    /// heights 1.97 and 2.12. The first place lies about 161 degrees from rest, more than
    /// FaceAngle, so Turned makes it -199 and the paw rises over the chest. That works only if the
    /// key before it is at rest; a key in between, such as the dip that begins Waves, would send
    /// the arm round the outside.
    /// </summary>
    public static Clip[] All(GuestMotionStyle its) =>
        [Sighs(its), Applauds(its), Waves(its), LooksOut(its), PointsAtItsMouth(its), Beckons(its)];

    /// <summary>
    /// The key at 0.1 dips the paw before it goes up. For the fox, the next three lie about 121,
    /// 101 and 125 degrees from rest, so the raised arm swings through some 24 degrees. At the high
    /// points it would need 1.8 times its drawn length, and Reach holds it at LongestArm, 1.6; a
    /// greater y there changes the angle, not the reach. The last key of Follow is at 1.4 and comes
    /// to the tail 0.12 later, at 1.52, still within the clip's 1.6.
    /// </summary>
    private static Clip Waves(GuestMotionStyle its) => Act(GuestActions.Hello, 1.6f,
    [
        .. its.RightPaw((0, 0, 0), (0.1f, 1, 0.05f), (0.3f, 1.6f, 2.7f), (0.46f, 1.85f, 2.1f), (0.62f, 1.5f, 2.8f), (0.78f, 1.85f, 2.1f),
            (0.94f, 1.5f, 2.8f), (1.1f, 1.85f, 2.1f), (1.5f, 0, 0)),
        Turn("head", (0, 0), (0.1f, -3), (0.34f, 8), (0.8f, 5), (1.15f, 8), (1.6f, 0)),
        Turn("body", (0, 0), (0.3f, 3), (1.15f, 3), (1.5f, 0)),
        .. its.Follow((0, 0), (0.26f, -0.8f), (0.5f, 0.5f), (0.8f, -0.4f), (1.1f, 0.4f), (1.4f, 0)),
        Lids((0.5f, "happy"), (1.1f, null)),
        Mouth((0.2f, "laugh"), (1.3f, null)),
    ]);

    /// <summary>Claps when another guest was fed.</summary>
    private static Clip Applauds(GuestMotionStyle its) => Act(GuestActions.OnOtherHeroDrop, 1.4f,
    [
        .. its.Paws((0, 0, 0), (0.16f, 0.8f, 1.35f), (0.28f, 0.12f, 1.15f), (0.4f, 0.8f, 1.35f), (0.52f, 0.12f, 1.15f),
            (0.64f, 0.8f, 1.35f), (0.76f, 0.12f, 1.15f), (0.88f, 0.8f, 1.35f), (1, 0.12f, 1.15f), (1.4f, 0, 0)),
        Lift("head", [(0, 0), .. ToAndFro(0.96f, 4, 0, 0.012f, at: 0.16f), (1.3f, 0)]),
        Turn("head", (0, 0), (0.3f, 5), (0.7f, -5), (1.1f, 3), (1.4f, 0)),
        .. its.Follow((0, 0), (0.2f, -0.5f), (0.4f, 0.4f), (0.6f, -0.5f), (0.8f, 0.4f), (1.1f, 0)),
        Lids((0.2f, "happy"), (1.1f, null)),
        Mouth((0.1f, "laugh"), (1.2f, null)),
    ]);

    /// <summary>Lets its shoulders sink, then looks up full of hope.</summary>
    private static Clip Sighs(GuestMotionStyle its) => Act(GuestActions.Sad, 1.6f,
    [
        Stretch("body", (0, 1), (0.24f, 1.07f), (0.52f, 0.93f), (0.68f, 0.94f), (0.9f, 1.03f), (1.6f, 1)),
        Lift("head", (0, 0), (0.24f, 0.016f), (0.52f, -0.03f), (0.68f, -0.028f), (0.9f, 0.008f), (1.6f, 0)),
        Turn("head", (0, 0), (0.52f, -5), (0.68f, -5), (0.92f, 10), (1.4f, 9), (1.6f, 0)),
        .. Ears((0, 0), (0.24f, -0.3f * its.Ears), (0.56f, 1.6f * its.Ears), (0.72f, 1.5f * its.Ears), (0.94f, -0.4f * its.Ears),
            (1.6f, 0)),
        Turn("tail", (0, 0), (0.56f, 0.6f * its.Tail), (0.72f, 0.5f * its.Tail), (0.98f, -0.5f * its.Tail), (1.6f, 0)),
        .. its.Paws((0, 0, 0), (0.68f, 0, 0), (0.92f, 0.14f, 1.25f), (1.38f, 0.14f, 1.25f), (1.6f, 0, 0)),
        Gaze((0.7f, 0, -1), (0.84f, 0, 0.8f), (1.45f, 0, 0.8f), (1.55f, 0, 0)),
        Scale("eye-*", (0.7f, 1), (0.9f, 1.1f), (1.4f, 1.1f), (1.55f, 1)),
        Lids((0.26f, "shut"), (0.74f, "open")),
        Mouth((0.04f, "ajar"), (0.26f, "oh"), (0.5f, "sigh"), (0.8f, "smile")),
    ]);

    /// <summary>Cranes its neck to see past everybody.</summary>
    private static Clip LooksOut(GuestMotionStyle its) => Act(GuestActions.LookAt, 1.6f,
    [
        Turn(Whole, (0, 0), (0.1f, -2), (0.32f, 9), (0.7f, 8), (0.94f, -9), (1.3f, -8), (1.6f, 0)),
        Stretch(Whole, (0, 1), (0.1f, 0.95f), (0.32f, 1.08f), (0.7f, 1.07f), (0.82f, 0.98f), (0.98f, 1.08f), (1.3f, 1.07f), (1.6f, 1)),
        Turn("head", (0, 0), (0.32f, -4), (0.7f, -6), (0.94f, 4), (1.3f, 6), (1.6f, 0)),
        Lift("head", (0, 0), (0.32f, 0.02f), (0.7f, 0.02f), (0.82f, 0), (0.98f, 0.02f), (1.3f, 0.02f), (1.6f, 0)),
        Scale("eye-*", (0.1f, 1), (0.3f, 1.12f), (1.3f, 1.12f), (1.5f, 1)),
        Gaze((0.06f, 0, 0), (0.2f, -1, -0.2f), (0.72f, -1, -0.2f), (0.86f, 1, -0.2f), (1.3f, 1, -0.2f), (1.45f, 0, 0)),
        .. its.Follow((0, 0), (0.32f, -0.8f), (0.7f, -0.5f), (0.82f, 0.5f), (0.98f, -0.8f), (1.3f, -0.5f), (1.5f, 0)),
        Mouth((0.14f, "oh"), (1.3f, null)),
    ]);

    /// <summary>Points at its open mouth to ask for food.</summary>
    private static Clip PointsAtItsMouth(GuestMotionStyle its) => Act(GuestActions.Attention, 1.6f,
    [
        .. its.RightPaw((0, 0, 0), (0.26f, 0.5f, its.Mouth - 0.35f), (0.42f, 0.24f, its.Mouth - 0.2f), (0.58f, 0.5f, its.Mouth - 0.35f),
            (0.74f, 0.24f, its.Mouth - 0.2f), (0.9f, 0.5f, its.Mouth - 0.35f), (1.06f, 0.24f, its.Mouth - 0.2f), (1.5f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.26f, 0.35f, 0.7f), (1.15f, 0.35f, 0.7f), (1.5f, 0, 0)),
        Scale("head", (0, 1), (0.26f, 1.05f), (1.1f, 1.05f), (1.4f, 1)),
        Turn("head", (0, 0), (0.26f, 8), (1.1f, 8), (1.5f, 0)),
        .. its.Follow((0, 0), (0.26f, -0.7f), (0.6f, 0.2f), (1, -0.2f), (1.4f, 0)),
        Mouth((0.16f, "open"), (1.1f, "laugh"), (1.4f, null)),
    ]);

    /// <summary>Beckons the child to come and cook.</summary>
    private static Clip Beckons(GuestMotionStyle its) => Act(GuestActions.AttentionMenu, 1.7f,
    [
        .. its.Paws((0, 0, 0), (0.24f, 1.6f, 1.5f), (0.44f, 0.7f, 1.4f), (0.64f, 1.6f, 1.5f), (0.84f, 0.7f, 1.4f), (1.04f, 1.6f, 1.5f),
            (1.24f, 0.7f, 1.4f), (1.6f, 0, 0)),
        Turn("head", [(0, 0), .. ToAndFro(1, 2, -6, 6, at: 0.24f), (1.6f, 0)]),
        Stretch("body", [(0, 1), .. ToAndFro(1, 2, 1.04f, 0.96f, at: 0.24f), (1.6f, 1)]),
        Lift("head", [(0, 0), .. ToAndFro(1, 2, 0.01f, -0.014f, at: 0.24f), (1.6f, 0)]),
        .. its.Follow((0, 0), (0.24f, -0.7f), (0.44f, 0.5f), (0.64f, -0.7f), (0.84f, 0.5f), (1.2f, 0)),
        Gaze((0.1f, 0, 0), (0.24f, 0, -0.8f), (1.24f, 0, -0.8f), (1.4f, 0, 0)),
        Mouth((0.1f, "laugh"), (0.5f, "ajar"), (0.8f, "laugh"), (1.4f, null)),
    ]);
}
