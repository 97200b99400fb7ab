/*
 * Holds the clips with which the figure answers a cloth while it is dressed, and the voice items
 * that go with them. LooksForward and Doubts are loops, whose moving tracks come back to their
 * first value at the end, so that no jump is seen when they start again. WardrobeStateMachine
 * plays them both while a cloth is carried and while it flies. The clips in Pleased are played
 * once each and in turn: their place in the array is the number that NextPleased is compared with,
 * and their names become the names of states, so these must differ from other states there.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>How the raccoon meets clothes that are brought to it, and admires itself in them. The mirror is at its left.</summary>
internal static class WardrobeAnimations
{
    /// <summary>
    /// A new array is built at each read, so a caller should keep the result rather than ask again
    /// and again. Five of the six types are said by the clips below: Dressing_Watching by
    /// LooksForward, Dressing_Displeased and Dressing_No by Doubts, Dressing_Pleased and
    /// Dressing_Yes by those in Pleased. ClothDropSuccess is said by no clip here. When a clip is
    /// given another type to say, add it to this list as well, so that the two stay in step.
    /// </summary>
    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.ClothDropSuccess),
        HeroVoice.Of(HeroSoundType.Dressing_Displeased),
        HeroVoice.Of(HeroSoundType.Dressing_No),
        HeroVoice.Of(HeroSoundType.Dressing_Watching),
        HeroVoice.Of(HeroSoundType.Dressing_Pleased),
        HeroVoice.Of(HeroSoundType.Dressing_Yes),
    ];

    /// <summary>It can't wait: on its toes, with its paws held out.</summary>
    public static Clip LooksForward { get; } = Loop("looks-forward", 1.6f,
    [
        Lift(Whole, ToAndFro(1.6f, 4, 0, 0.022f)),
        Stretch("body", ToAndFro(1.6f, 4, 1.01f, 1.06f)),
        Lift("head", (0, 0.014f)),
        Turn("head", ToAndFro(1.6f, 1, 4, -5)),
        .. Ears(ToAndFro(1.6f, 4, -12, -5)),
        .. Arms(ToAndFro(1.6f, 4, 38, 62)),
        Turn("tail", ToAndFro(1.6f, 4, 10, -16)),
        Scale("pupil*", (0, 1.1f)),
        Mouth((0, "open")),
        ElementReaction.Say(0, HeroSoundType.Dressing_Watching),
    ]);

    /// <summary>It leans away with one ear down, looks again, and waves it off. It isn't sad, only hard to please.</summary>
    public static Clip Doubts { get; } = Loop("doubts", 3,
    [
        Turn("body", (0, 3), (1.4f, 5), (3, 3)),
        Stretch("body", (0, 0.97f), (1.3f, 0.95f), (3, 0.97f)),
        Turn("head", (0, 9), (0.5f, 13), (1.2f, 12), (1.4f, 5), (1.6f, 15), (1.8f, 5), (2, 15), (2.3f, 10), (3, 9)),
        Turn("ear-left", (0, 44), (1.3f, 50), (3, 44)),
        Turn("ear-right", (0, -4), (0.7f, 8), (0.9f, -4), (3, -4)),
        Turn("arm-left", (0, 16)),
        Turn("arm-right", (0, -14), (1.2f, -14), (1.4f, 74), (1.6f, 44), (1.8f, 74), (2, 44), (2.4f, -14), (3, -14)),
        Turn("tail", (0, 8), (0.8f, 16), (1.6f, 4), (2.4f, 16), (3, 8)),
        Scale("mouth*", (0, 0.8f, 0.25f)),
        Turn("mouth*", (0, 9)),
        Lids((0, "half"), (0.5f, null), (1.1f, "half")),
        ElementReaction.Say(0, HeroSoundType.Dressing_Displeased),
        ElementReaction.Say(1.35f, HeroSoundType.Dressing_No),
    ]);

    /// <summary>Whatever it has put on. In the order in which a child sees them.</summary>
    public static Clip[] Pleased { get; } =
    [
        // It looks down at itself, spins once around, and there it is.
        Act("spins", 2.9f,
        [
            Lift("head", (0, 0), (0.18f, -0.03f), (0.72f, -0.03f), (0.88f, 0)),
            Turn("head", (0, 0), (0.2f, 8), (0.45f, -8), (0.7f, 5), (0.9f, 0), (1.6f, 0), (1.8f, -9), (2.5f, -7), (2.9f, 0)),
            Gaze((0, 0, 0), (0.14f, -0.6f, -1.3f), (0.42f, 0.6f, -1.3f), (0.7f, 0, -1.3f), (0.85f, 0, 0)),
            .. Spin(0.9f, 1.6f),
            Turn("arm-left", (0, 0), (0.2f, -34), (0.75f, -26), (0.95f, -80), (1.55f, -70), (1.75f, -18), (2.5f, -18), (2.9f, 0)),
            Turn("arm-right", (0, 0), (0.2f, 34), (0.75f, 26), (0.95f, 80), (1.55f, 70), (1.75f, 108), (2.5f, 100), (2.9f, 0)),
            Turn("body", (1.6f, 0), (1.8f, 4), (2.5f, 4), (2.9f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(2.4f, 6, 8, -16, at: 0.2f), (2.9f, 0)]),
            Lids((1.65f, "happy"), (2.6f, null)),
            Mouth((0.1f, "o"), (0.8f, "open"), (2.6f, null)),
            ElementReaction.Say(0.85f, HeroSoundType.Dressing_Pleased),
        ]),

        // It turns to the mirror, to one side and to the other, and likes both.
        Act("sees-itself", 2.9f,
        [
            .. Leap((0.14f, 0.46f, 0.07f)),
            Turn("head", (0, 0), (0.6f, 0), (0.85f, 11), (1.35f, 13), (1.55f, -6), (2.05f, -8), (2.3f, 6), (2.9f, 0)),
            Gaze((0.5f, 0, 0), (0.65f, -1.3f, 0.1f), (2.1f, -1.3f, 0.1f), (2.3f, 0, 0)),
            Turn("body", (0.6f, 0), (0.85f, -5), (1.35f, -5), (1.55f, 5), (2.05f, 5), (2.4f, 0)),
            Turn("arm-left", (0, 0), (0.25f, -70), (0.6f, -10), (0.85f, 14), (1.35f, 14), (1.55f, -74), (2.05f, -66), (2.5f, 0)),
            Turn("arm-right", (0, 0), (0.25f, 70), (0.6f, 10), (0.85f, 74), (1.35f, 66), (1.55f, -14), (2.05f, -14), (2.5f, 0)),
            .. Ears((0, 0), (0.3f, 18), (0.6f, -8), (2.3f, -8), (2.9f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(2.4f, 7, 8, -14, at: 0.2f), (2.9f, 0)]),
            Lids((0.1f, "happy"), (0.55f, null), (2.2f, "happy"), (2.7f, null)),
            Mouth((0.05f, "open"), (0.7f, "smile"), (1.5f, "open"), (2.7f, null)),
            ElementReaction.Say(0.1f, HeroSoundType.Dressing_Yes),
        ]),

        // It struts on the spot, and bows.
        Act("struts", 2.8f,
        [
            Turn(Whole, (0, 0), (0.25f, 5), (0.6f, -5), (0.95f, 5), (1.3f, -5), (1.6f, 0)),
            Lift(Whole, Key.Corner(0.08f, 0), (0.25f, 0.03f), Key.Corner(0.42f, 0), (0.6f, 0.03f), Key.Corner(0.78f, 0), (0.95f, 0.03f),
                Key.Corner(1.12f, 0), (1.3f, 0.03f), Key.Corner(1.48f, 0)),
            Turn("leg-left", (0.42f, 0), (0.6f, -20), (0.78f, 0), (1.12f, 0), (1.3f, -20), (1.48f, 0)),
            Turn("leg-right", (0.08f, 0), (0.25f, 20), (0.42f, 0), (0.78f, 0), (0.95f, 20), (1.12f, 0)),
            Turn("arm-left", (0, 0), (0.25f, -50), (0.6f, 10), (0.95f, -50), (1.3f, 10), (1.75f, -74), (2.3f, -74), (2.8f, 0)),
            Turn("arm-right", (0, 0), (0.25f, -10), (0.6f, 50), (0.95f, -10), (1.3f, 50), (1.75f, -24), (2.3f, -24), (2.8f, 0)),
            Lift("head", (1.5f, 0), (1.8f, -0.05f), (2.15f, -0.05f), (2.45f, 0.01f), (2.8f, 0)),
            Stretch("body", (1.5f, 1), (1.8f, 0.9f), (2.15f, 0.9f), (2.45f, 1.03f), (2.8f, 1)),
            Turn("head", (0, 0), (0.25f, -7), (0.6f, 7), (0.95f, -7), (1.3f, 7), (1.8f, 10), (2.15f, 10), (2.6f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(2.2f, 6, 10, -14, at: 0.1f), (2.8f, 0)]),
            Lids((0.05f, "happy"), (1.4f, null), (1.75f, "closed"), (2.3f, null)),
            Mouth((0.05f, "open"), (2.5f, null)),
            ElementReaction.Say(0.1f, HeroSoundType.Dressing_Pleased),
        ]),
    ];

    /// <summary>As a paper doll turns: narrow, seen from behind, narrow, and back.</summary>
    public static ClipItem[] Spin(float from, float to)
    {
        // The turn is a change of width only: it runs from 1 to -1 at the middle, where the
        // picture is mirrored, and back to 1, passing through nothing once on each half.
        // Spin(0.9f, 1.6f) has its middle at 1.25, is narrowest around 1.08 and 1.43, and there
        // stands 0.05 higher than at either end. Both tracks begin and end at rest, so the clip
        // around it can go on without a jump. They belong to Whole, so the clip that takes them in
        // moves only single parts by its own keys. The start must come before the end, or the keys
        // run backwards.
        var middle = (from + to) / 2;
        return
        [
            Scale(Whole, (from, 1, 1), (middle, -1, 1), (to, 1, 1)),
            Lift(Whole, Key.Corner(from, 0), (middle, 0.05f), Key.Corner(to, 0)),
        ];
    }
}
