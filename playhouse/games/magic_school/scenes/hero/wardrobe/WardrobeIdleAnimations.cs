/*
 * Gives the clips for the time in which no cloth is brought, in three arrays that
 * WardrobeStateMachine turns into states. A clip's place in its array is the number its transition
 * tests: RandomIndex for Idles, NextBored for Bored and NextTap for Tickled. Bored and Tickled
 * therefore run in order, while the length of Idles is also handed to AnimatorRandomPlay. Clip
 * names serve as state names, so they have to be unique across these arrays and those of
 * WardrobeAnimations. The head, arms and tail come back to 0 by the end of each clip built here,
 * ready for the rest that follows.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>What the raccoon does in the wardrobe while nobody brings it anything, and when it is touched there.</summary>
internal static class WardrobeIdleAnimations
{
    /// <summary>Of these, chance takes one every now and then.</summary>
    public static Clip[] Idles { get; } =
    [
        // At the mirror it sees somebody whom it likes.
        Act("greets-the-mirror", 2.8f,
        [
            Gaze((0, 0, 0), (0.15f, -1.3f, 0), (2.2f, -1.3f, 0), (2.4f, 0, 0)),
            Turn("head", (0, 0), (0.35f, 9), (1.1f, 11), (1.35f, 5), (1.6f, 12), (2.2f, 9), (2.6f, 0)),
            Turn("arm-left", (0, 0), (0.6f, 0), (0.85f, -84), (1.05f, -62), (1.25f, -86), (1.45f, -62), (1.65f, -84), (2.1f, 0)),
            .. Ears((0, 0), (0.3f, -8), (2.2f, -8), (2.6f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(1.6f, 4, 6, -8, at: 0.5f), (2.6f, 0)]),
            Lids((1.7f, "happy"), (2.25f, null)),
            Mouth((0.8f, "open"), (2.25f, null)),
        ]),

        // What shall it wear? It looks along the shelves.
        Act("looks-along-the-shelves", 3,
        [
            Gaze((0, 0, 0), (0.15f, 1.2f, 0.9f), (0.8f, 1.2f, 0.9f), (0.95f, 1.3f, 0), (1.6f, 1.3f, 0), (1.75f, 1.2f, -0.9f),
                (2.4f, 1.2f, -0.9f), (2.6f, 0, 0)),
            Turn("head", (0, 0), (0.3f, -3), (0.8f, -3), (1.1f, -8), (1.6f, -8), (1.9f, -12), (2.4f, -11), (2.8f, 0)),
            .. Ears((0, 0), (0.3f, -8), (2.4f, -8), (2.8f, 0)),
            Turn("arm-right", (0.7f, 0), (1, 62), (1.25f, 54), (1.5f, 64), (2.3f, 46), (2.7f, 0)),
            Turn("tail", (0, 0), (0.7f, 8), (1.4f, -8), (2.1f, 8), (3, 0)),
            Mouth((0.9f, "o"), (1.7f, "smile"), (2.4f, null)),
        ]),

        Act("sways", 2.6f,
        [
            Turn("body", (0, 0), (0.4f, 3), (1, -3), (1.6f, 3), (2.2f, -2), (2.6f, 0)),
            Turn("head", (0, 0), (0.4f, -6), (1, 6), (1.6f, -6), (2.2f, 4), (2.6f, 0)),
            .. Arms((0, 0), (0.4f, -10), (1, 6), (1.6f, -10), (2.2f, 4), (2.6f, 0)),
            Turn("tail", (0, 0), (0.4f, 9), (1, -9), (1.6f, 9), (2.2f, -6), (2.6f, 0)),
            Lids((0.2f, "closed"), (2.1f, null)),
            ElementReaction.Say(0.2f, HeroSoundType.Standart_ShowSides),
        ]),
    ];

    /// <summary>
    /// These play in turn, and the first comes round again after the last. In the first, the span
    /// given to NearArms, 0.2 to 3.3, is the one between the two keys at -60, so it covers the
    /// whole time the arms are raised further; move those keys and the span together. In the
    /// second, the width goes to -1 and back twice, 0.6 for each round, and ends at 1.4. Only then
    /// do the eyes begin to circle, also 0.6 a round, while the swings of the body shrink from 6 to
    /// 4 to 2, until the blink at 2.9.
    /// </summary>
    public static Clip[] Bored { get; } =
    [
        // Its paws make a fine moustache, which the mirror has to see.
        Act("wears-its-paws", 3.8f,
        [
            .. NearArms(0.2f, 3.3f,
                (0, 0), (0.2f, -60), (0.45f, -140), (1.2f, -140), (1.35f, -134), (1.5f, -142), (1.65f, -134), (1.8f, -142),
                (1.95f, -134), (2.1f, -140), (3.05f, -140), (3.3f, -60), (3.55f, 0)),
            Turn("head", (0, 0), (0.5f, 4), (0.9f, 10), (2.1f, 10), (2.4f, -6), (2.9f, -6), (3.4f, 0)),
            Gaze((0.6f, 0, 0), (0.75f, -1.3f, 0), (2.1f, -1.3f, 0), (2.3f, 0, 0)),
            Stretch("body", (0, 1), (0.5f, 1.03f), (2.2f, 1.03f), (2.5f, 0.97f), (3.4f, 1)),
            .. Ears((0, 0), (0.5f, -8), (2.2f, -8), (2.5f, 16), (3.4f, 0)),
            Turn("tail", [(0, 0), .. ToAndFro(2.8f, 6, 8, -10, at: 0.4f), (3.8f, 0)]),
            Lids((2.35f, "happy"), (3.2f, null)),
            ElementReaction.Say(0.5f, HeroSoundType.Standart_LookSide),
            ElementReaction.Say(2.3f, HeroSoundType.Standart_Giggles),
        ]),

        // It spins, and has to wait for the room to stand still.
        Act("spins-dizzy", 3.8f,
        [
            Scale(Whole, (0.2f, 1, 1), (0.5f, -1, 1), (0.8f, 1, 1), (1.1f, -1, 1), (1.4f, 1, 1)),
            Turn(Whole, (1.4f, 0), (1.7f, 6), (2.1f, -6), (2.5f, 4), (2.9f, -2), (3.3f, 0)),
            .. Arms((0, 0), (0.25f, 70), (1.4f, 80), (1.8f, 40), (2.6f, 30), (3.4f, 0)),
            Turn("head", (1.3f, 0), (1.6f, 12), (2, -12), (2.4f, 9), (2.8f, -5), (3.3f, 0)),
            Gaze((1.4f, 0, 0), (1.55f, 1, 0), (1.7f, 0, 1), (1.85f, -1, 0), (2, 0, -1), (2.15f, 1, 0), (2.3f, 0, 1), (2.45f, -1, 0),
                (2.6f, 0, -1), (2.8f, 0, 0)),
            Turn("tail", (0, 0), (0.5f, -20), (1.4f, -24), (1.9f, 14), (2.5f, -8), (3.2f, 0)),
            Lids((0.2f, "happy"), (1.4f, null), (2.9f, "closed"), (3.05f, null)),
            Mouth((0.2f, "open"), (1.5f, "o"), (2.9f, "smile")),
            ElementReaction.Say(0.25f, HeroSoundType.Standart_Joy),
        ]),
    ];

    /// <summary>In the order in which a child gets them.</summary>
    public static Clip[] Tickled { get; } = [HeroTapAnimations.All[0], HeroTapAnimations.All[2], HeroTapAnimations.All[1]];
}
