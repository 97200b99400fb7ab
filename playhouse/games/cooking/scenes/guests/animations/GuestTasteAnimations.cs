/*
 * Builds the clips in which a guest reacts to a meal, four for Faces and four for Joys. Each
 * private method hands Act an action name, a length and a list of tracks; a track's keys begin
 * with a time, rise in order and stay within that length. ToAndFro fills a stretch of a track with
 * swings, and its start plus its duration has to end before the next key written by hand. The
 * style passed in supplies the paw and follow tracks and measures such as Mouth, Ears and Tail. In
 * IsSour the two ears are mirrored by hand.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.Cooking.GuestClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.Cooking;

/// <summary>What a guest thinks of its meal.</summary>
internal static class GuestTasteAnimations
{
    /// <summary>
    /// Tint of the head in Steams, the one clip here that changes a colour. Red stays at 255 while
    /// green drops to 207 and blue to 196, which gives a pale red. The track runs from white at 0
    /// to this colour at 0.34, holds it until 1.1 and is white again at 1.6, before the clip ends
    /// at 1.75. White is the resting value, so without that last key the clip would end with a red
    /// head. The shaking of head and tail starts at 0.34 as well, so that time has to be moved in
    /// all of these tracks together.
    /// </summary>
    private static readonly Color _hot = Color.Parse("#ffcfc4");

    /// <summary>Clips for the reactions to certain meals.</summary>
    public static Clip[] Faces(GuestMotionStyle its) => [IsSour(its), Steams(its), LaughsTears(its), Freezes(its)];

    /// <summary>
    /// Clips for a meal that pleased. Melts carries the name DeliciousAlways, while the other three
    /// share AfterEat with the suffixes 1, 2 and 3. Each suffix is written in its own method and
    /// not taken from the place in this list, so sorting the list renames nothing, and a further
    /// clip needs both a new suffix and an entry here to be built at all. Melts leaves its mouth on
    /// a named shape, the smile set at 0.9, whereas KissesItsPaw and NodsAndLicks close their mouth
    /// tracks with null, and RubsItsTummy leaves the mouth alone.
    /// </summary>
    public static Clip[] Joys(GuestMotionStyle its) => [Melts(its), RubsItsTummy(its), KissesItsPaw(its), NodsAndLicks(its)];

    /// <summary>
    /// The right paw rubs in rounds: its keys go from (0.34, 0.95) at 0.2 through the far side at
    /// 0.38 and the low point at 0.56 back to about the same place at 0.74, then round once more
    /// until 1.25. The left paw holds still at (0.5, 0.4) over the same time, so both paws let go
    /// together and rest at 1.6, the clip's length. The body swells in three swings that start at
    /// 0.2 and last 1.1, thus ending at 1.3, which leaves 0.3 to settle at scale 1. Stretching the
    /// swings past 1.6 would run into that last key.
    /// </summary>
    private static Clip RubsItsTummy(GuestMotionStyle its) => Act(GuestActions.AfterEat + "1", 1.6f,
    [
        .. its.RightPaw((0, 0, 0), (0.2f, 0.34f, 0.95f), (0.38f, -0.05f, 0.72f), (0.56f, 0.3f, 0.5f), (0.74f, 0.42f, 0.9f),
            (0.92f, -0.05f, 0.72f), (1.1f, 0.3f, 0.5f), (1.25f, 0.4f, 0.9f), (1.6f, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.2f, 0.5f, 0.4f), (1.25f, 0.5f, 0.4f), (1.6f, 0, 0)),
        Scale("body", [(0, 1), .. ToAndFro(1.1f, 3, (1, 1), (1.05f, 0.99f), at: 0.2f), (1.6f, 1)]),
        Turn("head", (0, 0), (0.3f, 7), (0.8f, 4), (1.2f, 7), (1.6f, 0)),
        .. its.Follow((0, 0), (0.3f, 0.5f), (0.8f, -0.3f), (1.2f, 0.4f), (1.5f, 0)),
        Lids((0.06f, "happy"), (1.35f, null)),
    ]);

    /// <summary>Kisses its fingertips, as a cook does for an excellent meal.</summary>
    private static Clip KissesItsPaw(GuestMotionStyle its) => Act(GuestActions.AfterEat + "2", 1.5f,
    [
        .. its.RightPaw((0, 0, 0), (0.28f, 0.14f, its.Mouth - 0.12f), (0.56f, 0.1f, its.Mouth - 0.08f), (0.72f, 1.7f, 2.3f),
            (1.15f, 1.75f, 2.2f), (1.5f, 0, 0)),
        Turn("head", (0, 0), (0.3f, -5), (0.56f, -7), (0.72f, 8), (1.15f, 6), (1.5f, 0)),
        Turn("body", (0, 0), (0.56f, 3), (0.74f, -4), (1.15f, -3), (1.5f, 0)),
        Stretch("body", (0, 1), (0.5f, 0.96f), (0.72f, 1.06f), (0.9f, 1.02f), (1.5f, 1)),
        .. its.Follow((0, 0), (0.5f, 0.5f), (0.72f, -1), (0.95f, 0.4f), (1.3f, 0)),
        Lids((0.24f, "shut"), (0.7f, "happy"), (1.3f, null)),
        Mouth((0.2f, "suck"), (0.68f, "laugh"), (1.25f, null)),
    ]);

    /// <summary>Smacks its lips and drums on the counter to ask for more.</summary>
    private static Clip NodsAndLicks(GuestMotionStyle its) => Act(GuestActions.AfterEat + "3", 1.5f,
    [
        Lift("head", [(0, 0), .. ToAndFro(0.96f, 4, 0.012f, -0.03f, at: 0.1f), (1.3f, 0)]),
        Scale("head", [(0, 1), .. ToAndFro(0.96f, 4, (0.99f, 1.02f), (1.03f, 0.95f), at: 0.1f), (1.3f, 1)]),
        .. its.LeftPaw((0, 0, 0), (0.14f, 1.1f, 0.6f), (0.26f, 0, 0), (0.38f, 0, 0), (0.52f, 1.1f, 0.6f), (0.64f, 0, 0), (0.76f, 0, 0),
            (0.9f, 1.1f, 0.6f), (1.02f, 0, 0)),
        .. its.RightPaw((0.14f, 0, 0), (0.26f, 0, 0), (0.38f, 1.1f, 0.6f), (0.5f, 0, 0), (0.64f, 0, 0), (0.76f, 1.1f, 0.6f), (0.88f, 0, 0)),
        .. its.Follow((0, 0), (0.2f, 0.6f), (0.44f, -0.6f), (0.68f, 0.6f), (0.92f, -0.6f), (1.2f, 0)),
        Lids((0.56f, "happy"), (1.3f, null)),
        Mouth((0.06f, "ajar"), (0.22f, "suck"), (0.34f, "ajar"), (0.46f, "suck"), (0.58f, "laugh"), (1.2f, null)),
    ]);

    /// <summary>Holds its cheeks and melts with delight.</summary>
    private static Clip Melts(GuestMotionStyle its) => Act(GuestActions.DeliciousAlways, 1.7f,
    [
        .. its.Paws((0, 0, 0), (0.24f, 0.86f, its.Mouth - 0.1f), (1.35f, 0.86f, its.Mouth - 0.1f), (1.7f, 0, 0)),
        Stretch(Whole, (0, 1), (0.24f, 1.05f), (0.5f, 0.95f), (0.8f, 0.98f), (1.1f, 0.92f), (1.4f, 1.02f), (1.7f, 1)),
        Turn(Whole, (0, 0), (0.24f, 0), (0.55f, 5), (0.95f, -5), (1.35f, 3), (1.7f, 0)),
        Turn("head", (0, 0), (0.24f, 0), (0.55f, 9), (0.95f, -9), (1.35f, 5), (1.7f, 0)),
        .. its.Follow((0, 0), (0.24f, -0.8f), (0.6f, 1.2f), (1, 0.6f), (1.3f, 1.2f), (1.6f, 0)),
        Lids((0.1f, "happy"), (1.5f, null)),
        Mouth((0.16f, "laugh"), (0.9f, "smile")),
    ]);

    /// <summary>Holds its own shoulders, and its teeth chatter.</summary>
    private static Clip Freezes(GuestMotionStyle its) => Act(GuestActions.Freeze, 1.7f,
    [
        .. its.Paws((0, 0, 0), (0.2f, -0.36f, 1), (1.4f, -0.36f, 1), (1.7f, 0, 0)),
        Move(Whole, [(0, 0, 0), .. ToAndFro(1.2f, 15, (-0.006f, 0), (0.006f, 0), at: 0.16f), (1.5f, 0, 0)]),
        Stretch("body", (0, 1), (0.2f, 0.94f), (1.4f, 0.94f), (1.55f, 1.03f), (1.7f, 1)),
        Lift("head", (0, 0), (0.2f, -0.024f), (1.4f, -0.024f), (1.55f, 0.006f), (1.7f, 0)),
        Turn("head", [(0, 0), .. ToAndFro(1.2f, 12, -1.6f, 1.6f, at: 0.18f), (1.5f, 0)]),
        Scale("mouth*", [(0, 1), .. ToAndFro(1.2f, 14, (1, 1), (1.04f, 0.8f), at: 0.16f), (1.5f, 1)]),
        .. Ears([(0, 0), (0.18f, 0.8f * its.Ears), .. ToAndFro(1.1f, 11, 0.7f * its.Ears, its.Ears, at: 0.24f), (1.55f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(1.2f, 12, -3, 3, at: 0.18f), (1.5f, 0)]),
        Lids((0.05f, "open"), (0.2f, "squeezed"), (0.7f, "open"), (1, "squeezed"), (1.4f, null)),
        Mouth((0.05f, "teeth"), (1.45f, null)),
    ]);

    /// <summary>Squeezes its face together, then shakes off the sourness.</summary>
    private static Clip IsSour(GuestMotionStyle its) => Act(GuestActions.Sour, 1.7f,
    [
        Scale("head", (0, 1, 1), (0.1f, 1.04f, 1.03f), (0.28f, 0.84f, 1.03f), (0.85f, 0.86f, 1.01f), (1, 1.06f, 0.97f), (1.2f, 1)),
        Turn("head", [(0, 0), (0.28f, -9), (0.8f, -7), .. ToAndFro(0.44f, 3, -7, 7, at: 0.88f), (1.5f, 0)]),
        Stretch("body", (0, 1), (0.28f, 1.07f), (0.85f, 1.05f), (1, 0.96f), (1.2f, 1)),
        .. its.Paws((0, 0, 0), (0.26f, 1.15f, 0.75f), (0.85f, 1.12f, 0.8f), (1.15f, 0, 0)),
        Turn("ear-left", (0, 0), (0.28f, -1.6f * its.Ears), (0.85f, -1.4f * its.Ears), (1.05f, its.Ears), (1.4f, 0)),
        Turn("ear-right", (0, 0), (0.28f, 1.6f * its.Ears), (0.85f, 1.4f * its.Ears), (1.05f, -its.Ears), (1.4f, 0)),
        Turn("tail", (0, 0), (0.28f, its.Tail), (0.85f, 0.8f * its.Tail), (1.05f, -its.Tail), (1.4f, 0)),
        Lids((0.1f, "squeezed"), (1.3f, "open")),
        Mouth((0, "oh"), (0.12f, "sour"), (1.28f, "laugh")),
    ]);

    /// <summary>Turns red until steam blows out of its ears, then fans its mouth.</summary>
    private static Clip Steams(GuestMotionStyle its) => Act(GuestActions.Steam, 1.75f,
    [
        Tint("head", (0, Color.White), (0.34f, _hot), (1.1f, _hot), (1.6f, Color.White)),
        Scale("head", [(0, 1), (0.3f, 1.08f), .. ToAndFro(0.7f, 7, (1.1f, 1.08f), (1.06f, 1.12f), at: 0.34f), (1.2f, 0.98f), (1.4f, 1)]),
        Stretch("body", (0, 1), (0.3f, 1.08f), (1.04f, 1.08f), (1.2f, 0.95f), (1.4f, 1)),
        Move("head", [(0, 0, 0), .. ToAndFro(0.7f, 8, (-0.004f, 0.01f), (0.004f, 0.014f), at: 0.34f), (1.2f, 0, 0)]),
        .. its.Paws((0, 0, 0), (0.3f, 1.35f, 0.9f), (1.04f, 1.4f, 0.95f), (1.2f, 0.9f, its.Mouth - 0.3f), (1.3f, 0.6f, its.Mouth - 0.3f),
            (1.4f, 0.9f, its.Mouth - 0.3f), (1.5f, 0.6f, its.Mouth - 0.3f), (1.75f, 0, 0)),
        .. Ears([(0, 0), (0.3f, -0.5f * its.Ears), .. ToAndFro(0.7f, 7, 0.7f * its.Ears, 1.2f * its.Ears, at: 0.36f), (1.3f, 0)]),
        Turn("tail", [(0, 0), .. ToAndFro(0.7f, 7, -0.6f * its.Tail, -its.Tail, at: 0.34f), (1.3f, 0)]),
        Lids((0.2f, "squeezed"), (1.1f, "open")),
        Mouth((0, "oh"), (0.1f, "teeth"), (0.36f, "oh"), (1.5f, "ajar")),
    ]);

    /// <summary>Slaps the counter with laughter, and wipes an eye.</summary>
    private static Clip LaughsTears(GuestMotionStyle its) => Act(GuestActions.Tears, 1.75f,
    [
        Turn("head", [(0, 0), (0.12f, -5), .. ToAndFro(0.84f, 4, 12, 6, at: 0.24f), (1.25f, 4), (1.75f, 0)]),
        Lift("head", [(0, 0), (0.12f, -0.01f), .. ToAndFro(0.84f, 4, 0.016f, -0.006f, at: 0.24f), (1.3f, 0)]),
        Stretch("body", [(0, 1), .. ToAndFro(0.84f, 4, 1.05f, 0.95f, at: 0.24f), (1.3f, 1)]),
        .. its.RightPaw((0, 0, 0), (0.2f, 1.5f, 1.6f), (0.3f, 1, 0.12f), (0.44f, 1.5f, 1.5f), (0.54f, 1, 0.12f), (0.68f, 1.5f, 1.4f),
            (0.78f, 1, 0.12f), (1, 0, 0)),
        .. its.LeftPaw((0, 0, 0), (0.9f, 0, 0), (1.14f, 0.42f, its.Eyes - 0.1f), (1.28f, 0.5f, its.Eyes - 0.3f),
            (1.42f, 0.42f, its.Eyes - 0.1f), (1.75f, 0, 0)),
        .. its.Follow((0, 0), (0.24f, -0.8f), (0.34f, 0.6f), (0.48f, -0.6f), (0.58f, 0.6f), (0.72f, -0.6f), (0.82f, 0.6f), (1.1f, 0)),
        Lids((0.06f, "happy"), (1.55f, null)),
        Mouth((0.06f, "laugh"), (1.5f, null)),
    ]);
}
