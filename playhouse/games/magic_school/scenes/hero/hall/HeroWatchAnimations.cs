/*
 * Builds the raccoon's behaviour around being fed: Watches and Begs are loops for the time of
 * waiting, Misses and Pleased play once for how it ended. None of the clips has a Gaze line, which
 * leaves the direction of the eyes to whatever makes them follow; a Gaze line here would work
 * against that. Misses and Pleased bring body, head and arms back to rest and end their faces with
 * null, so that the next clip can start from a neutral pose.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does while the child brings it something. Its eyes follow by themselves.</summary>
internal static class HeroWatchAnimations
{
    /// <summary>
    /// The length stands in the Loop and again in each ToAndFro, and they have to change together,
    /// or the swing no longer fits the round. A line with a single key, such as the body at 1.05,
    /// holds a pose for the whole loop. The head gets one swing where ears, arms and tail get four,
    /// so it sways more slowly than they tremble.
    /// </summary>
    public static Clip Watches { get; } = Loop("watches", 1.6f,
    [
        Lift(Whole, ToAndFro(1.6f, 4, 0, 0.012f)),
        Stretch("body", (0, 1.05f)),
        Lift("head", (0, 0.014f)),
        Turn("head", ToAndFro(1.6f, 1, 3, -3)),
        .. Ears(ToAndFro(1.6f, 4, -10, -5)),
        .. Arms(ToAndFro(1.6f, 4, -30, -22)),
        Turn("tail", ToAndFro(1.6f, 4, 8, -12)),
        Scale("eye*", (0, 1.08f)), Scale("pupil*", (0, 1.08f)),
        Mouth((0, "o"), (0.5f, "smile")),
    ]);

    /// <summary>Its mouth is wide open for what may fall into it.</summary>
    public static Clip Begs { get; } = Loop("begs", 1.2f,
    [
        Lift(Whole, ToAndFro(1.2f, 4, 0, 0.018f)),
        Stretch("body", (0, 1.06f)),
        Lift("head", (0, 0.016f)),
        Turn("head", ToAndFro(1.2f, 1, 6, 2)),
        .. Ears(ToAndFro(1.2f, 4, 12, 4)),
        .. Arms(ToAndFro(1.2f, 4, 70, 88)),
        Turn("tail", ToAndFro(1.2f, 4, 12, -16)),
        Scale("pupil*", (0, 1.1f)),
        Scale("mouth*", ToAndFro(1.2f, 2, 1.45f, 1.6f)),
        Mouth((0, "open")),
    ]);

    /// <summary>It has got nothing.</summary>
    public static Clip Misses { get; } = Act("misses", 1.4f,
    [
        Stretch("body", (0, 1.04f), (0.4f, 0.94f), (1, 0.95f), (1.4f, 1)),
        Lift("head", (0, 0), (0.4f, -0.026f), (1, -0.026f), (1.4f, 0)),
        Turn("head", (0, 0), (0.4f, -7), (1, -6), (1.4f, 0)),
        .. Ears((0, 0), (0.4f, 34), (1, 34), (1.4f, 0)),
        .. Arms((0, 0), (0.3f, 6), (1.4f, 0)),
        Lids((0.5f, "closed"), (0.65f, null)),
        Mouth((0, "o"), (0.3f, "sad"), (1.2f, null)),
    ]);

    /// <summary>After whatever the child gave it.</summary>
    public static Clip Pleased { get; } = Act("pleased", 1.1f,
    [
        Lift("head", (0, 0), (0.12f, 0.014f), (0.3f, -0.024f), (0.46f, 0.006f), (0.62f, -0.02f), (0.85f, 0)),
        Stretch("body", (0, 1), (0.12f, 1.03f), (0.3f, 0.95f), (0.46f, 1.02f), (0.62f, 0.96f), (0.85f, 1)),
        Turn("head", (0, 0), (0.3f, 5), (0.9f, 4), (1.1f, 0)),
        .. Arms((0, 0), (0.3f, -14), (0.8f, -14), (1.1f, 0)),
        Turn("tail", [(0, 0), .. ToAndFro(0.8f, 3, 8, -12, at: 0.1f), (1.1f, 0)]),
        Lids((0.1f, "happy"), (0.9f, null)),
    ]);
}
