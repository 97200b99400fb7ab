/*
 * Plays the bunny potion as one clip of 5.2 seconds over the four pictures from AddProps, which
 * are found by the names in the constants. The raccoon's own ears shrink to 0.2 as the long ones
 * shoot up, and grow back once those are gone at 4.76. The right ear needs two pictures, upright
 * and flopped, and the clip changes between them to let it fall, rise and fall again. Teeth appear
 * at 1.4, and three hops follow between 3.12 and 4.22.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>Long ears pop up. One of them flops, and the raccoon hops like a rabbit.</summary>
internal static class BunnyEarsAnimations
{
    /// <summary>
    /// The long ears' names don't begin with "ear", so the lines for "ear*" in the clip shrink the
    /// raccoon's own ears without touching these.
    /// </summary>
    private const string Left = "potion-bunny-left";
    private const string Right = "potion-bunny-right";
    /// <summary>
    /// Stands in for the upright right ear and hangs at the same place, so only one of the two may
    /// be on at a time.
    /// </summary>
    private const string Flopped = "potion-bunny-flopped";
    private const string Teeth = "potion-bunny-teeth";

    /// <summary>
    /// The same five voices that the clip says, in the same order; the array is made anew at each
    /// read. Potions_BunnyEarsGrow is also said by the Tickles clip of ColorChangeAnimations, which
    /// lists no voices of its own.
    /// </summary>
    public static HeroSoundItem[] Sounds =>
    [
        HeroVoice.Of(HeroSoundType.Potions_BunnyEarsGrow),
        HeroVoice.Of(HeroSoundType.Potions_BunnyEarsGrown1),
        HeroVoice.Of(HeroSoundType.Potions_BunnyEarsGrown2),
        HeroVoice.Of(HeroSoundType.Potions_SadBunnyEar1),
        HeroVoice.Of(HeroSoundType.Potions_SadBunnyEar2),
    ];

    /// <summary>
    /// The right ear is upright from 0.9 to 1.86, flopped to 2.32, upright to 2.62, flopped to 4.6
    /// and upright again until 4.76. The Switch lines of Right and Flopped share these times, so a
    /// change in one alone leaves a gap or shows two ears. The sad voices at 1.84 and 2.6 come just
    /// before the two falls. In the hops the ears are stretched in the air, as at 3.24, and
    /// squashed after landing, as at 3.46, so their keys have to follow the times in Leap.
    /// </summary>
    public static Clip Clip { get; } = Act("bunny-ears", 5.2f,
    [
        // Something tickles, and its own ears slip away.
        .. Ears((0, 0), (0.1f, 14), (0.2f, -8), (0.3f, 14), (0.4f, -8), (0.5f, 0)),
        Scale("ear*", (0.44f, 1), (0.5f, 1.12f), (0.6f, 0.2f), (4.72f, 0.2f), (4.84f, 1.2f), (4.94f, 0.94f), (5.04f, 1)),

        Switch(Left, (0.56f, true), (4.76f, false)),
        Scale(Left, (0.56f, 0.6f, 0), (0.68f, 0.8f, 1.3f), (0.8f, 1.1f, 0.86f), (0.92f, 0.96f, 1.06f), (1.04f, 1), (2.96f, 1),
            (3.1f, 1, 0.86f), (3.24f, 1, 1.08f), (3.46f, 1, 0.84f), (3.62f, 1, 1.08f), (3.86f, 1, 0.84f), (4.02f, 1, 1.08f),
            (4.26f, 1, 0.86f), (4.42f, 1), (4.64f, 1, 1.1f), (4.76f, 0.6f, 0)),
        Turn(Left, (0.56f, 6), (0.8f, 12), (1, 4), (1.7f, 8), (3, 4), (3.3f, 16), (3.5f, 0), (3.7f, 16), (3.9f, 0), (4.1f, 16), (4.3f, 0),
            (4.5f, 5)),

        Switch(Right, (0.9f, true), (1.86f, false), (2.32f, true), (2.62f, false), (4.6f, true), (4.76f, false)),
        Scale(Right, (0.9f, 0.6f, 0), (1.02f, 0.8f, 1.3f), (1.14f, 1.1f, 0.86f), (1.26f, 0.96f, 1.06f), (1.38f, 1), (4.64f, 1, 1.1f),
            (4.76f, 0.6f, 0)),
        Turn(Right, (0.9f, -6), (1.14f, -12), (1.34f, -4), (1.6f, -6), (1.86f, -26), (2.32f, -30), (2.44f, 0), (2.52f, -4), (2.62f, -22),
            (4.6f, -8)),

        Switch(Flopped, (1.86f, true), (2.32f, false), (2.62f, true), (4.6f, false)),
        Scale(Flopped, (1.86f, 1, 1.15f), (1.96f, 1.05f, 0.86f), (2.08f, 0.98f, 1.06f), (2.2f, 1), (2.62f, 1, 1.15f),
            (2.72f, 1.05f, 0.86f), (2.84f, 0.98f, 1.06f), (2.96f, 1),
            (3.1f, 1, 0.9f), (3.24f, 1, 1.12f), (3.46f, 1, 0.86f), (3.62f, 1, 1.12f), (3.86f, 1, 0.86f), (4.02f, 1, 1.12f),
            (4.26f, 1, 0.9f), (4.42f, 1)),

        Turn("head", (0, 0), (0.5f, -3), (0.7f, 5), (1, -5), (1.3f, 0), (1.8f, 2), (2, -7), (2.3f, -7), (2.5f, -4), (2.75f, -7), (3, 0),
            (3.3f, 4), (3.7f, -4), (4.1f, 4), (4.5f, 0)),
        Gaze((0.4f, 0, 0), (0.6f, -0.6f, 1.4f), (0.9f, -0.6f, 1.4f), (1.02f, 0.6f, 1.4f), (1.3f, 0.6f, 1.4f), (1.42f, 0, 0), (1.86f, 0, 0),
            (1.98f, 0.9f, 1.3f), (2.9f, 0.9f, 1.3f), (3, 0, 0)),
        Scale("eye*", (0.5f, 1), (0.66f, 1.14f), (1.3f, 1.1f), (1.5f, 1)),
        Lids((0.5f, "open"), (1.45f, "closed"), (1.58f, "open"), (3.44f, "closed"), (3.54f, "open"), (3.84f, "closed"), (3.94f, "open")),
        Mouth((0.56f, "o"), (1.4f, "smile"), (1.9f, "o"), (2.9f, "smile"), (4.7f, "o"), (4.95f, null)),
        Switch(Teeth, (1.4f, true), (4.7f, false)),
        Scale(Teeth, (1.4f, 1, 0), (1.5f, 1.1f, 1.2f), (1.6f, 1)),

        .. Arms((0, 0), (0.6f, 30), (1.2f, 20), (1.5f, 0), (2.9f, 0), (3.05f, -40), (4.4f, -40), (4.7f, 0), (4.85f, 30), (5.2f, 0)),
        .. Leap((3.12f, 3.42f, 0.1f), (3.52f, 3.82f, 0.13f), (3.92f, 4.22f, 0.1f)),
        Turn("tail", (3, 0), (3.3f, -12), (3.5f, 8), (3.7f, -12), (3.9f, 8), (4.1f, -12), (4.4f, 0)),

        ElementReaction.Say(0.05f, HeroSoundType.Potions_BunnyEarsGrow),
        ElementReaction.Say(0.56f, HeroSoundType.Potions_BunnyEarsGrown1),
        ElementReaction.Say(0.9f, HeroSoundType.Potions_BunnyEarsGrown2),
        ElementReaction.Say(1.84f, HeroSoundType.Potions_SadBunnyEar1),
        ElementReaction.Say(2.6f, HeroSoundType.Potions_SadBunnyEar2),
    ]);

    /// <summary>
    /// Everything is worn on the head, so ears and teeth turn along with it. Call it once for a
    /// raccoon; existing props are not looked for.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // Sent to the back so that the root of the ear is hidden behind the head's other pictures.
        Wear(raccoon, "head", Left, "potion-bunny-ear", at: (-0.66f, 2)).Transform.MoveToBack();
        var right = Wear(raccoon, "head", Right, "potion-bunny-ear", at: (0.74f, 2));
        // The upright ears share one drawing, so the right one is mirrored. The flopped ear has a
        // drawing of its own for this side and needs no flip.
        right.Get<SpriteRenderer>()!.FlipX = true;
        right.Transform.MoveToBack();
        Wear(raccoon, "head", Flopped, "potion-bunny-ear-flopped", at: (0.74f, 2)).Transform.MoveToBack();
        // The one prop here that isn't sent to the back, since the teeth have to be seen in front
        // of the face.
        Wear(raccoon, "head", Teeth, "potion-bunny-teeth", at: (0.16f, 0.4f));
    }
}
