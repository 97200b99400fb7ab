/*
 * Builds the clips for a guest's answers to events such as a touch, a sneeze or a farewell. All
 * collects them from the private methods, each of which names one state and passes its tracks to
 * Act. Paws and Leap fit a movement to the guest's build, Follow lets ears, tail and hat trail
 * behind it, and Pirouette supplies the turn in Whirls. Moving parts end at rest, so the guest can
 * go on from there. Bows moves and tilts the hat itself and so writes ears and tail by hand,
 * without Follow, which would move the hat as well.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What can't wait: answers to a touch, and what befalls a guest. They interrupt each other and all pastimes.</summary>
internal static class GuestReactionAnimations
{
    /// <summary>
    /// The three answers to a touch differ by a digit after GuestActions.Click, so a further one
    /// needs a digit of its own. Whirls calls Pirouette for 0.2 to 0.56, with quarters of 0.09: the
    /// width holds at 0.5 from 0.281 to 0.29 and then goes on from -0.5, so the drawing doesn't
    /// thin to a line. The other keys of that track must stay outside this span, as 0.12 and 0.68
    /// do. LicksItsNose moves the pupils one by one, 0.013 towards each other, since Gaze takes one
    /// direction for both eyes.
    /// </summary>
    public static Clip[] All(GuestMotionStyle its) =>
    [
        Giggles(its), Squirms(its), Hides(its), Jumps(its), Sneezes(its), LicksItsNose(its), Whirls(its), Bows(its),
    ];

    /// <summary>
    /// Both paws cover the mouth. For the fox that is a height of 2.32 - 0.22 = 2.1, about 160
    /// degrees from rest; this is beyond FaceAngle, so Turned gives -200 and the paws come up over
    /// the chest. On the way back, -200 is not below -210, so the angle returns to 0 by the same
    /// path instead of going on round. The body and the lift of the head share their five shakes,
    /// 0.84 seconds from 0.1 on: the head sinks as the body is squeezed, and would come loose from
    /// it if only one were retimed.
    /// </summary>
    private static Clip Giggles(GuestMotionStyle its) => Act(GuestActions.Click + "1", 1.2f,
    [
        .. its.Paws((0, 0, 0), (0.18f, 0.5f, its.Mouth - 0.22f), (0.9f, 0.5f, its.Mouth - 0.22f), (1.2f, 0, 0)),
        Stretch("body", [(0, 1), .. ToAndFro(0.84f, 5, 0.94f, 1.03f, at: 0.1f), (1.1f, 1)]),
        Lift("head", [(0, 0), .. ToAndFro(0.84f, 5, -0.02f, 0.004f, at: 0.1f), (1.1f, 0)]),
        Turn("head", (0, 0), (0.2f, 6), (0.6f, -5), (0.95f, 4), (1.2f, 0)),
        .. its.Follow((0, 0), (0.14f, 0.9f), (0.34f, -0.4f), (0.54f, 0.7f), (0.74f, -0.4f), (0.94f, 0.4f), (1.1f, 0)),
        Lids((0.04f, "happy"), (1, null)),
        Mouth((0.04f, "laugh"), (1, null)),
    ]);

    /// <summary>Writhes with its arms pressed to its sides, since it is ticklish.</summary>
    private static Clip Squirms(GuestMotionStyle its) => Act(GuestActions.Click + "2", 1.2f,
    [
        .. its.Paws((0, 0, 0), (0.12f, 0.62f, 0.55f), (0.9f, 0.62f, 0.55f), (1.2f, 0, 0)),
        Turn(Whole, [(0, 0), .. ToAndFro(0.84f, 2, 8, -8, at: 0.12f), (1.2f, 0)]),
        Turn("head", [(0, 0), .. ToAndFro(0.84f, 2, -15, 15, at: 0.12f), (1.2f, 0)]),
        Stretch(Whole, (0, 1), (0.1f, 1.07f), (0.5f, 0.98f), (0.8f, 1.05f), (1.1f, 1)),
        .. its.Follow((0, 0), (0.12f, -1), (0.33f, 1), (0.54f, -1), (0.75f, 1), (1.05f, 0)),
        Lids((0.03f, "squeezed"), (0.5f, "happy"), (1, null)),
        Mouth((0.03f, "laugh"), (1, null)),
    ]);

    /// <summary>Ducks behind the counter and pops up again.</summary>
    private static Clip Hides(GuestMotionStyle its) => Act(GuestActions.Click + "3", 1.5f,
    [
        Lift(Whole, (0, 0), (0.08f, 0.02f), (0.26f, -0.45f), (0.4f, -0.42f), (0.66f, -0.4f), (0.86f, 0.05f), (1, -0.012f), (1.12f, 0)),
        Stretch(Whole, (0, 1), (0.08f, 0.95f), (0.2f, 1.05f), (0.3f, 1), (0.68f, 0.95f), (0.8f, 1.1f), (0.98f, 0.93f), (1.14f, 1.02f),
            (1.26f, 1)),
        .. its.Paws((0, 0, 0), (0.66f, 0, 0), (0.86f, 1.75f, 2.3f), (1.1f, 1.7f, 2.1f), (1.5f, 0, 0)),
        .. its.Follow((0, 0), (0.2f, -1.2f), (0.4f, 0.4f), (0.76f, 1.4f), (0.96f, -1), (1.2f, 0)),
        Gaze((0, 0, 0), (0.2f, 0, 1), (0.66f, 0, 1), (0.8f, 0, 0)),
        Mouth((0, "oh"), (0.7f, "laugh"), (1.35f, null)),
    ]);

    /// <summary>
    /// Leap puts its first key 0.14 seconds before the first start, here at 0.06, so that start
    /// can't come earlier than 0.14. Its last key is 0.26 after the last landing, at 1.3, within
    /// the clip's 1.6. Leaps must be in order, with a gap for the squash 0.05 after one landing and
    /// the stretch 0.04 after the next start: here 0.59 and 0.74. Spring scales the heights, so
    /// 0.07 and 0.08 become 0.042 and 0.048 for the hippo. Follow is timed to the leaps, with 1.1
    /// just after each start and -1.1 just before each landing; move them together.
    /// </summary>
    private static Clip Jumps(GuestMotionStyle its) => Act(GuestActions.Happy, 1.6f,
    [
        .. its.Leap((0.2f, 0.54f, 0.07f), (0.7f, 1.04f, 0.08f)),
        .. its.Paws((0, 0, 0), (0.12f, 0.9f, 0.2f), (0.3f, 1.72f, 2.8f), (0.6f, 1.7f, 2.3f), (0.82f, 1.72f, 2.8f), (1.1f, 1.7f, 2.2f),
            (1.6f, 0, 0)),
        Turn("head", (0, 0), (0.36f, 6), (0.86f, -6), (1.3f, 0)),
        .. its.Follow((0, 0), (0.24f, 1.1f), (0.5f, -1.1f), (0.74f, 1.1f), (1, -1.1f), (1.3f, 0)),
        Lids((0.16f, "happy"), (0.56f, "open"), (0.72f, "happy"), (1.3f, null)),
        Mouth((0.1f, "laugh"), (1.4f, null)),
    ]);

    /// <summary>Draws breath twice, and sneezes.</summary>
    private static Clip Sneezes(GuestMotionStyle its) => Act(GuestActions.Sneeze, 1.5f,
    [
        Turn("head", (0, 0), (0.22f, 5), (0.32f, 3), (0.62f, 12), (0.7f, -12), (0.9f, -8), (1.2f, 2), (1.5f, 0)),
        Lift("head", (0, 0), (0.22f, 0.014f), (0.32f, 0.008f), (0.62f, 0.034f), (0.7f, -0.07f), (0.9f, -0.05f), (1.15f, 0.004f), (1.3f, 0)),
        Scale("head", (0, 1), (0.62f, 0.96f), (0.7f, 1.16f), (0.9f, 1.06f), (1.2f, 1)),
        Stretch("body", (0, 1), (0.22f, 1.03f), (0.32f, 1.02f), (0.62f, 1.09f), (0.7f, 0.85f), (0.95f, 0.95f), (1.2f, 1.02f), (1.4f, 1)),
        .. its.Paws((0, 0, 0), (0.6f, 1.3f, 0.9f), (0.72f, 1.75f, 1.2f), (0.95f, 1.4f, 0.6f), (1.3f, 0, 0)),
        .. its.Follow((0, 0), (0.5f, -0.6f), (0.68f, 2), (0.9f, -1), (1.1f, 0.4f), (1.3f, 0)),
        Lids((0.1f, "half"), (0.4f, "shut"), (0.64f, "squeezed"), (1, "open"), (1.15f, "shut"), (1.25f, null)),
        Mouth((0.04f, "ajar"), (0.34f, "oh"), (0.66f, "open"), (0.86f, "oh"), (1.2f, null)),
    ]);

    /// <summary>Squints at its own nose, and licks as far as its tongue gets.</summary>
    private static Clip LicksItsNose(GuestMotionStyle its) => Act(GuestActions.CreamFace, 1.6f,
    [
        Move("pupil-left", (0, 0, 0), (0.14f, 0.013f, -0.012f), (1.1f, 0.013f, -0.012f), (1.2f, 0, 0)),
        Move("pupil-right", (0, 0, 0), (0.14f, -0.013f, -0.012f), (1.1f, -0.013f, -0.012f), (1.2f, 0, 0)),
        Scale("head", [(0, 1), (0.08f, 0.92f), (0.2f, 1.04f), (0.36f, 1), .. ToAndFro(0.72f, 3, (1, 1), (1.04f, 0.96f), at: 0.4f),
            (1.3f, 1)]),
        Turn("head", [(0, 0), (0.08f, 5), (0.3f, 0), .. ToAndFro(0.72f, 3, 11, -11, at: 0.46f), (1.5f, 0)]),
        Stretch("body", (0, 1), (0.08f, 0.94f), (0.22f, 1.05f), (0.4f, 1), (1.15f, 1), (1.25f, 0.96f), (1.4f, 1)),
        .. its.Paws((0, 0, 0), (0.1f, 1.4f, 0.9f), (0.34f, 1.35f, 0.8f), (0.6f, 0, 0)),
        .. its.Follow((0, 0), (0.08f, 1.3f), (0.3f, -0.5f), (0.5f, 0.5f), (0.7f, -0.5f), (0.9f, 0.5f), (1.1f, -0.5f), (1.4f, 0)),
        Lids((0, "open"), (1.16f, "happy"), (1.45f, null)),
        Mouth((0, "oh"), (0.42f, "ajar"), (0.54f, "suck"), (0.66f, "ajar"), (0.78f, "suck"), (0.9f, "ajar"), (1.02f, "suck"),
            (1.14f, "laugh"), (1.5f, null)),
    ]);

    /// <summary>Turns round once and looks about in the new room.</summary>
    private static Clip Whirls(GuestMotionStyle its) => Act(GuestActions.NextRoom, 1.5f,
    [
        Scale(Whole, [(0, 1, 1), (0.12f, 1.04f, 0.92f), .. Pirouette(0.2f, 0.56f, 1.05f), (0.68f, 1.05f, 0.93f), (0.9f, 1, 1)]),
        Lift(Whole, (0.12f, 0), (0.42f, 0.04f * its.Spring), (0.66f, 0)),
        .. its.Paws((0, 0, 0), (0.26f, 1.6f, 1.35f), (0.52f, 1.6f, 1.35f), (0.8f, 0.7f, its.Mouth - 0.2f), (1.2f, 0.7f, its.Mouth - 0.2f),
            (1.5f, 0, 0)),
        Turn("head", (0.6f, 0), (0.8f, 7), (1, 7), (1.15f, -7), (1.35f, -6), (1.5f, 0)),
        Gaze((0.6f, 0, 0), (0.74f, -1, 1), (0.98f, -1, 1), (1.1f, 1, 1), (1.34f, 1, 1), (1.45f, 0, 0)),
        .. its.Follow((0, 0), (0.2f, 0.8f), (0.5f, 1), (0.74f, -0.8f), (1, 0)),
        Lids((0.1f, "happy"), (0.6f, "open")),
        Mouth((0.06f, "laugh"), (0.64f, "oh"), (1.2f, "laugh"), (1.45f, null)),
    ]);

    /// <summary>Bows to say goodbye. A guest with a hat takes it off.</summary>
    private static Clip Bows(GuestMotionStyle its) => Act(GuestActions.ToMenu, 1.5f,
    [
        .. its.RightPaw((0, 0, 0), (0.2f, 1.6f, 2.2f), (0.5f, -0.3f, 0.95f), (1, -0.3f, 0.95f), (1.4f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.24f, 1.7f, 1.7f), (1, 1.7f, 1.6f), (1.4f, 0, 0)),
        Lift("head", (0, 0), (0.2f, 0.012f), (0.5f, -0.09f), (0.9f, -0.09f), (1.15f, 0.008f), (1.35f, 0)),
        Scale("head", (0, 1, 1), (0.5f, 1.05f, 0.94f), (0.9f, 1.05f, 0.94f), (1.15f, 1, 1)),
        Stretch("body", (0, 1), (0.2f, 1.03f), (0.5f, 0.86f), (0.9f, 0.86f), (1.15f, 1.02f), (1.35f, 1)),
        Turn("body", (0, 0), (0.5f, 4), (0.9f, 4), (1.2f, 0)),
        .. Ears((0, 0), (0.2f, -0.4f * its.Ears), (0.56f, its.Ears), (0.9f, its.Ears), (1.2f, -0.3f * its.Ears), (1.4f, 0)),
        Move("hat", (0, 0, 0), (0.3f, 0, 0.02f), (0.5f, -0.05f, 0.07f), (0.9f, -0.05f, 0.07f), (1.15f, 0, 0.02f), (1.3f, 0, 0)),
        Turn("hat", (0, 0), (0.5f, 24), (0.9f, 24), (1.2f, 0)),
        Turn("tail", (0, 0), (0.5f, -its.Tail), (0.9f, -its.Tail), (1.3f, 0)),
        Lids((0.3f, "shut"), (1, "happy"), (1.35f, null)),
    ]);
}
