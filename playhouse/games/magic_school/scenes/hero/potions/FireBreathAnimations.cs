/*
 * Plays the fire potion as one clip of 4.8 seconds: the raccoon swells with heat, blows from Begin
 * to End, stares while smoke drifts off, and lets out one last small flame at 3.66. AddProps hangs
 * flame, flame heart and smoke on the head under the names in the constants, and Clip moves them
 * by these names. The blowing pose of body, head, ears and arms is tied to the flame by time
 * alone, partly through Begin and End and partly through plain numbers.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon breathes fire like a little dragon, and can't believe it.</summary>
internal static class FireBreathAnimations
{
    private const string Fire = "potion-fire";
    private const string Heart = "potion-fire-heart";
    private const string Smoke = "potion-fire-smoke";

    /// <summary>
    /// Not free to move far, because plain numbers stand next to it in the clip: at 1.25 or later
    /// its keys would run into the ones that follow, as in the Move line of the whole raccoon.
    /// </summary>
    private const float Begin = 1.15f;
    /// <summary>
    /// Has to stay between 2.32, the flame's key before it, and 2.66, the key after it in the Turn
    /// line of the whole raccoon. Flame and heart go off at End + 0.12 = 2.62, shortly before the
    /// smoke at 2.7.
    /// </summary>
    private const float End = 2.5f;

    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.Potions_FireUp)];

    /// <summary>
    /// The raccoon is pushed back in time with the flame: where the flame swells to 1.16 at 1.86
    /// and to 1.2 at 2.18, the body slides to -0.045 and -0.055. The heart flickers from 1.36 for
    /// 1.1, so until 2.46; the last key of that flicker is dropped so that it runs straight into
    /// the closing key at 2.62. Flame and heart turn in opposite directions and with different
    /// counts, 5 and 6, to keep them from swinging as one picture.
    /// </summary>
    public static Clip Clip { get; } = Act("fire-breath", 4.8f,
    [
        // It is hot in there.
        Stretch("body", (0, 1), (0.3f, 0.96f), (0.5f, 1.03f), (0.7f, 0.95f), (0.95f, 1.08f), (1.1f, 1.08f), (1.2f, 0.94f), (End, 0.95f),
            (2.7f, 1)),
        Scale("head", (0.2f, 1, 1), (0.6f, 1.04f, 0.98f), (1, 1.08f, 0.98f), (1.16f, 0.98f, 1.03f), (1.3f, 1)),
        Turn("head", (0, 0), (0.5f, 2), (0.7f, -2), (1, 12), (1.1f, 12), (1.22f, -10), (1.5f, -7), (1.8f, -10), (2.1f, -7), (End, -9),
            (2.7f, 0), (3.6f, 0), (3.7f, -7), (3.95f, 0)),
        Lift("head", ToAndFro(0.6f, 4, 0, 0.012f, at: 3.95f)),
        Move(Whole, (Begin, 0, 0), (1.25f, -0.03f, 0), (1.4f, -0.022f, 0), (1.86f, -0.045f, 0), (2, -0.035f, 0), (2.18f, -0.055f, 0),
            (End, -0.05f, 0), (2.8f, 0, 0)),
        Turn(Whole, (0.9f, 0), (1.08f, 3), (1.25f, 7), (End, 6), (2.66f, -2), (2.85f, 0)),

        Switch(Fire, (Begin, true), (End + 0.12f, false), (3.66f, true), (3.96f, false)),
        Scale(Fire, (Begin, 0.1f, 0.3f), (1.25f, 1, 0.85f), (1.38f, 0.84f, 1), (1.55f, 1.1f, 0.94f), (1.68f, 0.9f, 1.08f),
            (1.86f, 1.16f, 0.96f), (2, 0.94f, 1.1f), (2.18f, 1.2f, 1), (2.32f, 1, 1.1f), (End, 1.1f, 1), (End + 0.12f, 0.2f, 0.1f),
            (3.66f, 0.1f), (3.76f, 0.34f, 0.4f), (3.96f, 0.1f)),
        Turn(Fire, ToAndFro(1.2f, 5, 3, -3, at: Begin)),
        Switch(Heart, (Begin, true), (End + 0.12f, false)),
        Scale(Heart, [(Begin, 0.1f, 0.3f), (1.3f, 1.1f, 0.9f), .. ToAndFro(1.1f, 9, (0.9f, 1.08f), (1.08f, 0.86f), at: 1.36f)[..^1],
            (End + 0.12f, 0.1f)]),
        Turn(Heart, ToAndFro(1.2f, 6, -3, 3, at: Begin)),

        Switch(Smoke, (2.7f, true), (3.6f, false)),
        Scale(Smoke, (2.7f, 0.2f), (3, 0.8f), (3.6f, 1.1f)),
        Move(Smoke, (2.7f, 0, 0), (3.6f, 0.22f, 0.1f)),
        Fade(Smoke, (2.7f, 1), (3.2f, 0.9f), (3.6f, 0)),

        .. Ears((0, 0), (0.9f, 0), (1.2f, 40), (1.5f, 32), (1.8f, 42), (2.1f, 32), (End, 40), (2.7f, -12), (3.6f, -12), (4, 0)),
        .. Arms((0, 0), (0.4f, -30), (0.9f, -30), (1.2f, 60), (1.6f, 50), (2, 60), (End, 52), (2.75f, 26), (3.6f, 26), (3.9f, 0)),
        Turn("tail", (1, 0), (1.2f, -18), (2.4f, -12), (2.7f, 10), (3, 0)),
        Scale("eye*", (0.3f, 1), (0.6f, 1.1f), (1, 1), (1.25f, 1.12f), (End, 1.12f), (2.7f, 1.3f), (3.5f, 1.3f), (4, 1)),
        Scale("pupil*", (2.5f, 1), (2.7f, 0.55f), (3.5f, 0.55f), (4, 1)),
        Gaze((0.2f, 0, 0), (0.5f, 0, -1), (0.9f, 0, -1), (1.2f, 1.2f, -0.3f), (End, 1.2f, -0.3f), (2.7f, 0, 0)),
        Lids((0, "open"), (0.98f, "closed"), (1.12f, "open"), (3.05f, "closed"), (3.15f, "open"), (3.3f, "closed"), (3.4f, "open"),
            (4.2f, "closed"), (4.3f, null)),
        Scale("mouth*", (1, 1), (1.2f, 1.35f), (End, 1.35f), (2.7f, 1)),
        Mouth((0.4f, "sad"), (1.12f, "open"), (2.6f, "o"), (3.95f, "open"), (4.6f, null)),

        ElementReaction.Say(0.25f, HeroSoundType.Potions_FireUp),
    ]);

    /// <summary>
    /// The props hang on the head, so the fire follows when the head is thrown back and forward.
    /// Call it once for a raccoon; existing props are not looked for.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // Flame and heart share one position, so that both grow out of the same point at the
        // mouth. The heart is added second, to lie on the flame.
        Wear(raccoon, "head", Fire, "potion-fire", at: (0.22f, 0.16f));
        Wear(raccoon, "head", Heart, "potion-fire-heart", at: (0.22f, 0.16f));
        // The puff is tinted grey here, on this renderer, so the drawing itself needs no smoky
        // version. Without a SpriteRenderer on the worn object this line would throw.
        Wear(raccoon, "head", Smoke, "potion-puff", at: (0.3f, 0.2f)).Get<SpriteRenderer>()!.Color = Color.Parse("#8f8590");
    }
}
