/*
 * Plays the hiccup potion as one clip of 5.2 seconds with three leaps, at 0.6, 1.36 and 3.06, and
 * a bubble that leaves the mouth shortly after each. Rises writes the lines for one bubble, from
 * its growth to its pop, and Clip calls it once per leap. AddProps makes the pictures, a bubble
 * and a pop for each number, so a further hiccup needs another Leap entry, another call of Rises
 * and a higher count in AddProps.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>Hiccups lift the raccoon off the floor, each with a bubble. It holds its breath, and the last one is the greatest.</summary>
internal static class HiccupsAnimations
{
    /// <summary>
    /// Only the beginning of a name: the number of the bubble is added, as in "potion-bubble-0", in
    /// AddProps and in Rises alike.
    /// </summary>
    private const string Bubble = "potion-bubble-";
    private const string Pop = "potion-pop-";

    /// <summary>
    /// Shared by both arms, and then once more by the right arm, which goes on to reach for the
    /// bubble. It has to stay above Clip, whose initializer reads it, or it would still be null
    /// there. Its last key, 3.9, must come before 4.2, where the right arm's extra keys begin.
    /// </summary>
    private static readonly Key[] _arms =
    [
        (0.6f, 0), (0.72f, 40), (0.95f, 0), (1.36f, 0), (1.5f, 56), (1.78f, 0), (1.95f, 0), (2.2f, -24), (3, -24), (3.3f, 92),
        (3.64f, 50), (3.9f, 0),
    ];

    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.Potions_Hiccups1), HeroVoice.Of(HeroSoundType.Potions_Hiccups2)];

    /// <summary>
    /// The lift of a bubble is a little below the height of its leap: 0.05 for 0.06, 0.09 for 0.1
    /// and 0.24 for 0.26. So a changed leap needs new values for from and lift as well. The first
    /// two voices start 0.02 before their leaps, while the third starts at 2, with the held breath.
    /// The last bubble bursts at 4.7, the moment the right arm reaches 116 and the mouth opens,
    /// with the blink right after; these times belong together.
    /// </summary>
    public static Clip Clip { get; } = Act("hiccups", 5.2f,
    [
        .. Leap((0.6f, 0.86f, 0.06f), (1.36f, 1.68f, 0.1f), (3.06f, 3.66f, 0.26f)),
        .. Rises(0, from: 0.66f, size: 0.5f, lift: 0.05f, to: (0.38f, 0.36f), until: 1.9f),
        .. Rises(1, from: 1.44f, size: 0.75f, lift: 0.09f, to: (0.46f, 0.5f), until: 2.66f),
        .. Rises(2, from: 3.16f, size: 1.5f, lift: 0.24f, to: (0.36f, 0.34f), until: 4.7f),

        Turn("head", (0, 0), (0.6f, 0), (0.7f, 8), (0.9f, 0), (1.36f, 0), (1.46f, 10), (1.7f, 0), (3.06f, 0), (3.16f, 14), (3.7f, 0),
            (4, -6), (4.7f, -8), (4.8f, 7), (5.1f, 0)),
        // It holds its breath.
        Scale("head", [(1.95f, 1), (2.2f, 1.09f, 0.97f), .. ToAndFro(0.7f, 7, (1.1f, 0.97f), (1.12f, 0.99f), at: 2.25f),
            (3.06f, 1.12f, 0.98f), (3.16f, 0.96f, 1.06f), (3.4f, 1)]),
        Stretch("body", (1.95f, 1), (2.2f, 1.05f), (3, 1.06f), (3.16f, 0.94f), (3.5f, 1)),
        .. Ears((0.6f, 0), (0.72f, -12), (0.86f, 20), (1, 0), (1.36f, 0), (1.5f, -14), (1.68f, 24), (1.85f, 0), (3.06f, 0), (3.3f, -16),
            (3.64f, 34), (3.85f, 0), (4.7f, 0), (4.78f, 30), (5, 0)),
        .. Arms(_arms),
        // It wants to touch the bubble.
        Turn("arm-right", [.. _arms, (4.2f, 0), (4.6f, 108), (4.7f, 116), (4.9f, 80), (5.3f, 0)]),
        Turn("leg-left", (3.1f, 0), (3.3f, -16), (3.66f, 0)),
        Turn("leg-right", (3.1f, 0), (3.3f, 16), (3.66f, 0)),
        Turn("tail", (0.6f, 0), (0.74f, -14), (1, 0), (1.36f, 0), (1.52f, -18), (1.8f, 0), (3.06f, 0), (3.36f, -26), (3.7f, 10), (4, 0)),
        Scale("eye*", (0.6f, 1), (0.7f, 1.16f), (1.1f, 1), (1.36f, 1), (1.46f, 1.2f), (1.8f, 1), (2.2f, 1.14f), (3.06f, 1.16f),
            (3.16f, 1.28f), (3.8f, 1)),
        Gaze((0.86f, 0, 0), (1, 0.8f, 1), (1.3f, 0.8f, 1), (1.4f, 0, 0), (1.75f, 0.8f, 1), (2.1f, 0.8f, 1), (2.3f, 0, 0), (3.7f, 0, 0),
            (3.85f, 1.2f, 0.6f), (4.7f, 1.2f, 0.6f), (4.9f, 0, 0)),
        Mouth((0.6f, "o"), (0.95f, null), (1.36f, "o"), (1.9f, "smile"), (2.1f, "sad"), (3.06f, "open"), (3.3f, "o"), (3.75f, "smile"),
            (4.7f, "open"), (5.1f, null)),
        Lids((0.5f, "open"), (2.5f, "closed"), (2.6f, "open"), (4.72f, "closed"), (4.86f, "open")),

        ElementReaction.Say(0.58f, HeroSoundType.Potions_Hiccups1),
        ElementReaction.Say(1.34f, HeroSoundType.Potions_Hiccups1),
        ElementReaction.Say(2, HeroSoundType.Potions_Hiccups2),
    ]);

    /// <summary>
    /// Call it once for a raccoon; existing props are not looked for. The numbers 0 to 2 are the
    /// ones Clip hands to Rises.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        for (var i = 0; i < 3; i++)
        {
            // Placed at the mouth by way of the head, then hung on the raccoon, so that a bubble
            // in the air doesn't swing along when the head turns. The pop gets the same treatment,
            // and so bursts where the bubble was.
            Wear(raccoon, "head", Bubble + i, "potion-bubble", at: (0.2f, 0.3f)).SetParent(raccoon.SceneObject);
            Wear(raccoon, "head", Pop + i, "potion-pop", at: (0.2f, 0.3f)).SetParent(raccoon.SceneObject);
        }
    }

    /// <param name="lift">How high the raccoon is when the bubble leaves it: the bubble stays there while the raccoon falls.</param>
    private static ClipItem[] Rises(int bubble, float from, float size, float lift, Vector2 to, float until)
    {
        var (name, pop) = (Bubble + bubble, Pop + bubble);
        // Halfway in time, the bubble is halfway up and slightly past its final x. For bubble 0
        // that is at (0.66 + 1.9) / 2 = 1.28, with x 0.38 * 1.05 = 0.399 and y (0.05 + 0.36) / 2 =
        // 0.205.
        var middle = (from + until) / 2;
        // The bubble wobbles until from + 0.56, so until has to be later than that or the Scale
        // keys fall out of order. At until the pop replaces the bubble at the same place and lasts
        // 0.2. For bubble 2, of size 1.5, the bubble ends at 1.575 and the pop spreads from 1.2 to
        // 1.95 between 4.7 and 4.9.
        return
        [
            Switch(name, (from, true), (until, false)),
            Scale(name, (from, 0.1f), (from + 0.2f, size), (from + 0.32f, 0.9f * size, 1.1f * size),
                (from + 0.44f, 1.08f * size, 0.94f * size), (from + 0.56f, size), (until, size * 1.05f)),
            Move(name, (from, 0, 0), (from + 0.2f, 0.17f + 0.06f * size, lift * 0.7f), (middle, to.X * 1.05f, (lift + to.Y) / 2),
                (until, to.X, to.Y)),
            Switch(pop, (until, true), (until + 0.2f, false)),
            Scale(pop, (until, size * 0.8f), (until + 0.2f, size * 1.3f)),
            Move(pop, (until, to.X, to.Y)),
        ];
    }
}
