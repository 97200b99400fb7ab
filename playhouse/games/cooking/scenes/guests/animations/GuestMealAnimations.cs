/*
 * Builds the three clips for taking food. Eats picks up the pose in which
 * GuestMouthAnimations.Opens ends, with the head turned by 3, the body at 1.03 and the mouth open,
 * whereas Drinks and Slurps begin with head and body at rest. In Drinks, the pulses of the body
 * start 0.04 seconds after those of the head, so each gulp reaches the tummy a little later. In
 * Slurps, the face stays in the bowl from 0.3 to 1.02, and MealTraces shows the moustache after
 * 0.95, while it is still down; keep these times in step.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>How guests eat and drink.</summary>
internal static class GuestMealAnimations
{
    /// <summary>
    /// In Eats, Mouth shows the chewing mouth from 0.08 to 1, and Flip mirrors it from 0.14 to
    /// 0.98, so the flips have to stay inside that time. Four of them give keys at 0.14, 0.35, 0.56
    /// and 0.77 with widths 1, -1, 1, -1, and a last key restores 1.
    /// </summary>
    public static Clip[] All(GuestMotionStyle its) => [Eats(its), Drinks(its), Slurps(its)];

    /// <summary>Snaps at it, chews from cheek to cheek, and swallows.</summary>
    private static Clip Eats(GuestMotionStyle its) => Act(GuestActions.Eat, 1.3f,
    [
        Lift("head", (0, 0.01f), (0.08f, -0.03f), (0.2f, 0.004f), (0.98f, 0), (1.08f, 0.022f), (1.2f, -0.012f), (1.3f, 0)),
        Turn("head", [(0, 3), .. ToAndFro(0.8f, 2, 4, -4, at: 0.16f), (1.1f, 0)]),
        Stretch("head", [(0, 1.04f), (0.08f, 0.92f), .. ToAndFro(0.8f, 4, 1.02f, 0.96f, at: 0.18f), (1.08f, 1.05f), (1.2f, 0.97f),
            (1.3f, 1)]),
        Stretch("body", (0, 1.03f), (0.08f, 0.94f), (0.24f, 1), (1, 1), (1.12f, 0.97f), (1.3f, 1.01f)),
        Flip("mouth.chew", 0.14f, 0.98f, times: 4),
        .. Ears([(0, 0), .. ToAndFro(0.8f, 4, 0, 0.4f * its.Ears, at: 0.18f), (1.1f, -0.5f * its.Ears), (1.3f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(0.8f, 2, 0.4f * its.Tail, -0.4f * its.Tail, at: 0.18f), (1.3f, 0)]),
        Lids((0.08f, "happy"), (1.02f, "shut"), (1.2f, null)),
        Mouth((0, "open"), (0.08f, "chew"), (1, "suck"), (1.16f, null)),
    ]);

    /// <summary>Drinks through a straw, and its tummy grows with each gulp.</summary>
    private static Clip Drinks(GuestMotionStyle its) => Act(GuestActions.Drink, 1.4f,
    [
        .. its.Paws((0, 0, 0), (0.2f, 0.42f, 0.62f), (1.2f, 0.42f, 0.62f), (1.4f, 0, 0)),
        Lift("head", (0, 0), (0.16f, -0.014f), (1.2f, -0.014f), (1.4f, 0)),
        Scale("head", [(0, 1), .. ToAndFro(1, 5, (0.96f, 1.01f), (1.03f, 0.99f), at: 0.18f), (1.4f, 1)]),
        Scale("body", [(0, 1), .. ToAndFro(1, 5, (1, 1), (1.05f, 1.01f), at: 0.22f), (1.4f, 1)]),
        .. Ears([(0, 0), .. ToAndFro(1, 5, 0, 0.5f * its.Ears, at: 0.2f), (1.4f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1, 2, 0.4f * its.Tail, -0.4f * its.Tail, at: 0.2f), (1.4f, 0)]),
        Lids((0.14f, "happy"), (1.24f, null)),
        Mouth((0, "suck")),
    ]);

    /// <summary>Dips its whole face into the bowl, and comes up for air.</summary>
    private static Clip Slurps(GuestMotionStyle its) => Act(GuestActions.Slurp, 1.4f,
    [
        Lift(Whole, (0, 0), (0.1f, 0.012f), (0.3f, -0.16f), (1.02f, -0.165f), (1.18f, 0.014f), (1.32f, 0)),
        Lift("head", [(0, 0), (0.1f, 0.01f), .. ToAndFro(0.7f, 4, -0.03f, -0.042f, at: 0.3f), (1.18f, 0.02f), (1.4f, 0)]),
        Turn("head", [(0, 0), .. ToAndFro(0.7f, 2, 3, -3, at: 0.3f), (1.18f, 0)]),
        Stretch("head", [(0, 1), .. ToAndFro(0.7f, 4, 1, 0.95f, at: 0.3f), (1.18f, 1.05f), (1.4f, 1)]),
        .. its.Follow((0, 0), (0.2f, -1.2f), (0.5f, 0.3f), (0.7f, -0.3f), (0.9f, 0.3f), (1.08f, 1.2f), (1.26f, -0.5f)),
        Lids((0.2f, "happy"), (1.12f, "open")),
        Mouth((0.1f, "suck"), (1.08f, "oh"), (1.28f, "smile")),
    ]);
}
