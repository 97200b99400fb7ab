/*
 * Builds the two looping clips of a guest at rest. Both take their breathing from Breath and add a
 * turn of the head, a twitch of one ear and some blinks.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What a guest does with nothing to do.</summary>
internal static class GuestIdleAnimations
{
    public static Clip[] All(GuestMotionStyle its) => [Breathes(its), LooksAbout(its)];

    private static Clip Breathes(GuestMotionStyle its) => Loop(GuestActions.Idle, 4.2f,
    [
        .. Breath(its, 4.2f),
        Turn("head", ToAndFro(4.2f, 1, -1.5f, 1.5f)),
        Turn("ear-left", (2.5f, 0), (2.6f, its.Ears), (2.72f, -its.Ears * 0.4f), (2.9f, 0)),
        Lids((1.1f, "shut"), (1.23f, null), (3.3f, "shut"), (3.43f, null), (3.58f, "shut"), (3.7f, null)),
    ]);

    /// <summary>
    /// The head starts and ends at -1.5, so the loop closes without a jump; Breathes starts its
    /// head there too.
    /// </summary>
    private static Clip LooksAbout(GuestMotionStyle its) => Loop(GuestActions.Idle2, 4.2f,
    [
        .. Breath(its, 4.2f),
        Gaze((0.3f, 0, 0), (0.45f, -1, 0.2f), (1.4f, -1, 0.2f), (1.6f, 1, 0.3f), (2.7f, 1, 0.3f), (2.9f, 0, 0)),
        Turn("head", (0, -1.5f), (0.4f, -1.5f), (0.7f, 5), (1.4f, 5), (1.8f, -6), (2.7f, -6), (3.2f, -1.5f), (4.2f, -1.5f)),
        Turn("ear-right", (1.7f, 0), (1.8f, -its.Ears), (1.95f, its.Ears * 0.4f), (2.1f, 0)),
        Lids((1.45f, "shut"), (1.57f, null), (2.8f, "shut"), (2.92f, null)),
        Mouth((1.8f, "ajar"), (2.6f, null)),
    ]);

    /// <summary>
    /// Pass the length of the clip, so that two whole breaths fill it and the loop closes. The body
    /// swells by 0.016 times Weight, to 1.0272 for the hippo. Turning the head is left to the
    /// caller.
    /// </summary>
    private static ClipItem[] Breath(GuestMotionStyle its, float length) =>
    [
        Stretch("body", ToAndFro(length, 2, 1, 1 + 0.016f * its.Weight)),
        Lift("head", ToAndFro(length, 2, 0, 0.003f)),
        Turn("arm-left", ToAndFro(length, 2, 0, -2)), Turn("arm-right", ToAndFro(length, 2, 0, 2)),
        Turn("tail", ToAndFro(length, 2, its.Tail * 0.25f, -its.Tail * 0.25f)),
    ];
}
