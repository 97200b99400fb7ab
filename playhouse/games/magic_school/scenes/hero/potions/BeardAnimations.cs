/*
 * Plays the beard potion as one clip of 5.6 seconds over five pictures that AddProps hangs on the
 * raccoon. The constants are the link between the two: AddProps names the pictures with them and
 * Clip finds them by the same names, so the props have to be on the figure for the clip to show
 * anything. Moustache, cheeks, beard and brows come at 0.5, 1, 1.1 and 1.8, and leave between 4.95
 * and 5.1. A picture is switched on at the first key of its Scale line, while it is still small.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>A beard grows to the floor. The raccoon strokes it like an old wizard, and it rolls up again.</summary>
internal static class BeardAnimations
{
    private const string Beard = "potion-beard";
    /// <summary>
    /// Starts with the name of the beard, so a pattern like "potion-beard*" would move the cheeks
    /// as well. The clip names the beard without a star.
    /// </summary>
    private const string Cheeks = "potion-beard-cheeks";
    private const string Moustache = "potion-moustache";
    /// <summary>
    /// Both brow names have to begin with "potion-brow": the clip switches them one by one but
    /// scales and lifts them together through "potion-brow*".
    /// </summary>
    private const string BrowLeft = "potion-brow-left";
    private const string BrowRight = "potion-brow-right";

    public static HeroSoundItem[] Sounds => [HeroVoice.Of(HeroSoundType.Potions_BeardGrow)];

    /// <summary>
    /// Each spurt of the beard shoots past its length and springs back: 0.46 to 0.4, 0.78 to 0.7,
    /// then 1.06 to 0.97 before it rests at 1. It is rolled up to 0.06 at 4.92, just before the
    /// switch at 4.95, so it doesn't vanish at full length. The left arm strokes between 76 and 34
    /// from 2.5 to 4.25, and the half-closed lids and the smile cover the same stretch of time;
    /// move them together.
    /// </summary>
    public static Clip Clip { get; } = Act("beard", 5.6f,
    [
        Switch(Moustache, (0.5f, true), (5.1f, false)),
        Scale(Moustache, (0.5f, 0.1f, 0.6f), (0.62f, 1.25f, 0.9f), (0.74f, 0.94f, 1.05f), (0.86f, 1), (4.9f, 1), (5.1f, 0)),
        Turn(Moustache, (0.5f, 0), (0.7f, 7), (0.85f, -6), (1, 0)),

        Switch(Cheeks, (1, true), (5, false)),
        Scale(Cheeks, (1, 0.6f, 0.1f), (1.12f, 1.08f, 1.15f), (1.26f, 1), (4.8f, 1), (5, 0.7f, 0)),

        Switch(BrowLeft, (1.8f, true), (5.05f, false)),
        Switch(BrowRight, (1.8f, true), (5.05f, false)),
        Scale("potion-brow*", (1.8f, 0.2f), (1.92f, 1.25f), (2.04f, 1), (4.9f, 1), (5.05f, 0)),
        Lift("potion-brow*", (1.8f, 0), (1.95f, 0.02f), (2.3f, 0.02f), (2.5f, 0), (3.2f, 0), (3.35f, 0.012f), (3.5f, 0), (3.65f, 0.012f),
            (3.8f, 0)),

        // In three spurts to the floor.
        Switch(Beard, (1.1f, true), (4.95f, false)),
        Scale(Beard, (1.1f, 0.6f, 0.1f), (1.26f, 0.74f, 0.46f), (1.36f, 0.78f, 0.4f), (1.5f, 0.78f, 0.42f), (1.64f, 0.88f, 0.78f),
            (1.74f, 0.92f, 0.7f), (1.86f, 0.92f, 0.72f), (2, 0.96f, 1.06f), (2.12f, 1.03f, 0.97f), (2.24f, 1), (4.5f, 1),
            (4.62f, 1, 1.04f), (4.92f, 0.6f, 0.06f)),
        Turn(Beard, (1.2f, 0), (1.5f, 3), (1.9f, -3), (2.4f, 0), (2.8f, 4), (3.2f, -2), (3.6f, 4), (4, -2), (4.4f, 0)),

        Turn("head", (0, 0), (0.2f, 4), (0.5f, -2), (0.7f, 3), (1.1f, 0), (2, 0), (2.5f, -6), (3, -3), (3.6f, -7), (4.3f, -3), (4.6f, 0),
            (4.95f, 6), (5.2f, -4), (5.4f, 0)),
        Gaze((0.4f, 0, -1), (1, 0, -1), (1.6f, 0, -1.2f), (2.2f, 0, -1.2f), (2.5f, 0.8f, 1), (4.3f, 0.8f, 1), (4.5f, 0, -1),
            (4.95f, 0, -1), (5.1f, 0, 0)),
        Scale("eye*", (1, 1), (1.15f, 1.14f), (2.2f, 1.14f), (2.4f, 1), (4.5f, 1), (4.65f, 1.14f), (5.2f, 1)),
        Lids((0, "open"), (2.5f, "half"), (4.45f, "open")),
        Lift("mouth*", (2.3f, 0), (2.5f, -0.016f), (4.4f, -0.016f), (4.5f, 0)),
        Mouth((0.5f, "o"), (2.4f, "smile"), (4.5f, "o"), (5.2f, "open")),

        Turn("arm-right", (0, 0), (0.9f, 0), (1.2f, 40), (2.1f, 46), (2.4f, 8), (4.4f, 8), (4.9f, 50), (5.3f, 0)),
        Turn("arm-left", (0, 0), (0.9f, 0), (1.2f, -40), (2.1f, -46), (2.5f, 76), (2.95f, 34), (3.15f, 76), (3.6f, 34), (3.8f, 76),
            (4.25f, 34), (4.4f, 20), (4.9f, -50), (5.3f, 0)),
        Scale("arm-left", (2.2f, 1), (2.5f, 1.15f), (4.2f, 1.15f), (4.5f, 1)),

        ElementReaction.Say(0.5f, HeroSoundType.Potions_BeardGrow),
    ]);

    /// <summary>
    /// Needs the parts "head", "arm-left" and "mouth.smile" on the figure. Call it once for a
    /// raccoon, as nothing here looks for props that are already there.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // The arms stroke it, so it hangs behind them, and in front of what the raccoon wears.
        var beard = Wear(raccoon, "head", Beard, "potion-beard", at: default);
        // Hung on the raccoon and no longer on the head, the beard doesn't tilt when the head
        // turns to -7 at 3.6, and sways only by its own Turn line.
        beard.SetParent(raccoon.SceneObject);
        // Comes after the change of parent, so the shift is measured from the raccoon and not from
        // the head.
        beard.Transform.LocalPosition += (0.12f, 0.04f);
        beard.Transform.Index = raccoon.Part("arm-left").Transform.Index;
        var cheeks = Wear(raccoon, "head", Cheeks, "potion-beard-cheeks", at: (0.12f, 0.44f));
        // As with the beard and the arm, taking over the index of the smiling mouth puts the
        // cheeks behind it. They stay on the head and turn with it.
        cheeks.Transform.Index = raccoon.Part("mouth.smile").Transform.Index;
        Wear(raccoon, "head", Moustache, "potion-moustache", at: (0.16f, 0.44f));
        Wear(raccoon, "head", BrowLeft, "potion-brow", at: (-0.58f, 1.68f)).UnderClothes(raccoon);
        // One drawing serves both brows, and the right one is mirrored. The lookup relies on Wear
        // giving the object a SpriteRenderer; without one this line would throw.
        Wear(raccoon, "head", BrowRight, "potion-brow", at: (0.7f, 1.68f)).UnderClothes(raccoon).Get<SpriteRenderer>()!.FlipX = true;
    }
}
