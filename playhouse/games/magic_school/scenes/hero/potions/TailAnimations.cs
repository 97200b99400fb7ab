/*
 * Builds the green potion's clip, which needs no props because it only moves and reshapes the
 * raccoon's own parts. The tail grows in three jerks, swings round by 2.4 s as it lifts the body,
 * bounces from 2.6 to 4.1 s, then swings back and sets the raccoon down at 4.7 s. The lift depends
 * on the tail's scale and angle, so a change to either tail track needs new heights in the Lift
 * track at the same times.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The tail grows and grows, until it lifts the raccoon off its feet and bounces with it.</summary>
internal static class TailAnimations
{
    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.Potions_GrownTail)];

    /// <summary>The heights are those at which the tail's lowest point is on the floor.</summary>
    public static Clip Clip { get; } = Act("tail-grows", 5.4f,
    [
        Scale("tail",
        [
            (0.5f, 1), (0.62f, 1.45f), (0.74f, 1.22f), (1, 1.26f), (1.12f, 1.8f), (1.24f, 1.5f), (1.5f, 1.54f), (1.62f, 2), (1.76f, 1.7f),
            (1.95f, 1.7f), (2.4f, 1.6f), .. Bounces((1.4f, 1.75f), (1.85f, 1.5f)), (4.3f, 1.6f), (4.7f, 1.5f), (4.82f, 0.7f),
            (4.94f, 1.15f), (5.06f, 1),
        ]),
        Turn("tail", (0.5f, 0), (0.62f, -6), (0.8f, 0), (1, 0), (1.12f, -6), (1.3f, 0), (1.5f, 0), (1.62f, 6), (1.8f, -4), (1.95f, 0),
            (2.1f, 30), (2.25f, 80), (2.4f, 112), (4.3f, 112), (4.45f, 90), (4.6f, 30), (4.7f, 0)),
        Lift(Whole,
        [
            (1.95f, 0), (2.1f, 0.14f), (2.25f, 0.37f), (2.4f, 0.47f), .. Bounces(0.425f, 0.55f), (4.3f, 0.47f), (4.45f, 0.41f),
            Key.Corner(4.7f, 0),
        ]),
        Stretch(Whole, (4.66f, 1), (4.76f, 0.84f), (4.92f, 1.04f), (5.05f, 1)),
        Turn(Whole, (2.3f, 0), (2.6f, 0), (2.85f, -3), (3.1f, 0), (3.35f, 3), (3.6f, 0), (3.85f, -3), (4.1f, 0)),

        Turn("head", (0.5f, 0), (0.7f, 5), (1.2f, 7), (1.9f, 9), (2.2f, 0), (2.6f, -5), (3.1f, 5), (3.6f, -5), (4.1f, 4), (4.7f, 0)),
        .. Ears([(0.5f, 0), (0.64f, -12), (0.9f, 0), (1, 0), (1.14f, -12), (1.4f, 0), (1.5f, 0), (1.64f, -14), (2, 0), (2.2f, 36),
            .. Bounces(-12, 24), (4.3f, 0), (4.6f, -24), (4.8f, 40), (5.1f, 0)]),
        .. Arms([(0.5f, 0), (0.66f, 24), (1, 10), (1.14f, 34), (1.5f, 16), (1.66f, 50), (2, 30), (2.3f, 96),
            .. Bounces(70, 104), (4.5f, 110), (4.78f, 20), (5.2f, 0)]),
        Turn("leg-left", [(2.1f, 0), (2.4f, -16), .. Bounces(12, -16), (4.5f, -14), (4.7f, 0)]),
        Turn("leg-right", [(2.1f, 0), (2.4f, -12), .. Bounces(16, -12), (4.5f, 14), (4.7f, 0)]),
        Scale("eye*", (0.5f, 1), (0.64f, 1.12f), (1.9f, 1.2f), (2.5f, 1.1f), (4.4f, 1.1f), (5, 1)),
        Gaze((0.5f, 0, 0), (0.66f, -1.4f, 0), (1.1f, -1.4f, 0.2f), (1.9f, -1.4f, 0.8f), (2.1f, 0, -1.2f), (2.6f, 0, -1.2f), (2.8f, 0, 0)),
        Lids((0.4f, "open"), (2.98f, "closed"), (3.1f, "open")),
        Mouth((0.55f, "o"), (2.6f, "open"), (4.7f, "o"), (4.95f, "open")),

        ElementReaction.Say(0.5f, HeroSoundType.Potions_GrownTail),
    ]);

    /// <summary>
    /// Uses one number for both axes: 0.425 and 0.55 become (0.425, 0.425) and (0.55, 0.55). The
    /// tuples select the Vector2 overload, so this does not call itself.
    /// </summary>
    private static Key[] Bounces(float low, float high) => Bounces((low, low), (high, high));

    /// <summary>
    /// Three swings from 2.6 to 4.1 s, shared by tail, lift, ears, arms and legs so that they keep
    /// time. In a track that spreads them, earlier keys must lie before 2.6 s and later ones after
    /// 4.1 s.
    /// </summary>
    private static Key[] Bounces(Vector2 low, Vector2 high) => ToAndFro(1.5f, 3, low, high, at: 2.6f);
}
