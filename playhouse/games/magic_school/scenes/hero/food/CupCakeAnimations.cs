/*
 * Builds the clip in which the raccoon tosses a cherry, bounces it off its nose and catches it in
 * its mouth, then eats the cake in three bites and licks the cream from its face. Throw, Bounce
 * and Catch time the cherry's flight and the head, eyes and ears that follow it; Lick times the
 * end, when the tongue wipes off the moustache. AddProps adds the cake, cherry and cream, but the
 * tongue and its slurp come from FoodProps.AddFace, which has to have run on the same raccoon.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The cherry first: the raccoon throws it up and catches it with its mouth. The cream makes it a moustache.</summary>
internal static class CupCakeAnimations
{
    private const string Cake = "food-cup-cake";
    private const string Cherry = "food-cherry";
    /// <summary>
    /// Appears at 2.15, with the first bite of cake, and grows from 0.85 to 1.12 just after the
    /// second at 2.6. It stays through the chewing until the tongue has passed.
    /// </summary>
    private const string Moustache = "food-moustache";
    /// <summary>
    /// A negative height in Scale turns the shared tongue upwards. It then sweeps from 62 degrees
    /// to -62 between Lick - 0.05 and Lick + 0.26, across the cream.
    /// </summary>
    private const string Tongue = "food-tongue";

    /// <summary>
    /// The paws dip to -0.75 at 0.12 before this and are back up at -0.5 on it. The cake is
    /// squashed and stretched at the same two times, so the three lists show one push.
    /// </summary>
    private const float Throw = 0.6f;
    /// <summary>
    /// The cherry comes down on the nose: the eyes close, the pupils draw together and the head
    /// dips. Head keys at 1.15 and 1.5 stand around it and its follower at + 0.1, so keep it
    /// between 1.15 and 1.4.
    /// </summary>
    private const float Bounce = 1.3f;
    /// <summary>
    /// The cherry is switched off here, as it reaches the mouth. It has to lie between the cherry's
    /// second peak near 1.55 to 1.6 and 1.9, since a head key at Catch + 0.1 comes before one at 2.
    /// </summary>
    private const float Catch = 1.8f;
    /// <summary>
    /// Keeps its place between the body's key at 4.15 and 4.4; later than that, the smile at Lick +
    /// 0.4 would pass the mouth's last key at 4.8.
    /// </summary>
    private const float Lick = 4.3f;

    /// <summary>
    /// The cherry is not part of the cake, so until the throw its Lift repeats the heights of the
    /// paws, times Unit: -0.6 at 0.16 and -0.75 at 0.48. Change both together, or the cherry will
    /// leave the cake too early. After that it rises to 3, falls to 0.95 on the nose, rises to 2.1
    /// and falls to -0.5 at the mouth.
    /// </summary>
    public static Clip Clip { get; } = Act("cup-cake", 5,
    [
        .. HeroPaws.Carry(Cake, lastBite: 2.95f, end: 4.8f, new(0.16f, 0.62f, -0.6f), new(Throw - 0.12f, 0.62f, -0.75f),
            new(Throw, 0.62f, -0.5f), new(0.9f, 0.62f, -0.65f), new(Catch, 0.62f, -0.65f), new(2.15f, 0.62f, -0.25f),
            new(2.35f, 0.62f, -0.5f), new(2.6f, 0.62f, -0.15f), new(2.75f, 0.6f, -0.3f), new(2.95f, 0.45f, 0), new(3.2f, 0.6f, -0.4f),
            new(4.4f, 0.6f, -0.4f)),
        .. Bites(Cake, 2.15f, 2.6f, 2.95f),
        Scale(Cake, (0, 1.2f), (0.16f, 1.05f, 0.88f), (0.3f, 1), (Throw - 0.12f, 1.05f, 0.9f), (Throw, 0.95f, 1.1f), (Throw + 0.16f, 1),
            (2.7f, 1), (2.95f, 0.5f)),

        Switch(Cherry, (0, true), (Catch, false)),
        Lift(Cherry, (0, 0.1f * Unit), (0.16f, -0.6f * Unit), (Throw - 0.12f, -0.75f * Unit), Key.Corner(Throw, -0.42f * Unit),
            (0.98f, 3 * Unit), Key.Corner(Bounce, 0.95f * Unit), (1.55f, 2.1f * Unit), (Catch, -0.5f * Unit)),
        Scale(Cherry, (0, 1.2f), (0.3f, 1), (Throw, 1), (0.98f, 1.3f), (Bounce - 0.04f, 1.2f), (Bounce + 0.02f, 1.35f, 0.9f),
            (Bounce + 0.1f, 1.1f), (Catch, 0.9f)),
        Turn(Cherry, (Throw, 0), (Bounce, 330), (Catch, 100)),

        Switch(Moustache, (2.15f, true), (Lick + 0.3f, false)),
        Scale(Moustache, (2.15f, 0.5f), (2.3f, 0.85f), (2.6f, 0.85f), (2.72f, 1.12f), (2.9f, 1), (Lick, 1), (Lick + 0.3f, 0.5f, 0.3f)),
        Switch(Tongue, (Lick - 0.15f, true), (Lick + 0.4f, false)),
        Scale(Tongue, (Lick - 0.15f, 0.8f, 0), (Lick, 0.9f, -0.4f), (Lick + 0.26f, 0.9f, -0.4f), (Lick + 0.4f, 0.8f, 0)),
        Turn(Tongue, (Lick - 0.05f, 62), (Lick + 0.26f, -62)),

        Stretch(Whole, (Throw - 0.12f, 1), (Throw - 0.04f, 0.94f), (Throw + 0.08f, 1.05f), (0.9f, 1), (Bounce, 1), (Bounce + 0.06f, 0.96f),
            (1.5f, 1)),
        Stretch("body", (0, 1), (0.14f, 0.92f), (0.3f, 1), (3.85f, 1), (3.98f, 0.9f), (4.15f, 1.04f), (Lick, 1)),
        Turn("head", (0, 0), (0.3f, -3), (Throw, 0), (0.85f, 10), (1.15f, 12), (Bounce, 4), (Bounce + 0.1f, -4), (1.5f, 6), (Catch, 6),
            (Catch + 0.1f, -3), (2.15f, 0), (3.2f, -3), (3.7f, 3), (4, -7), (Lick, -5), (Lick + 0.3f, 4), (5, 0)),
        Lift("head", (Throw, 0), (0.9f, 0.02f), (Bounce, 0.016f), (Bounce + 0.06f, -0.02f), (1.5f, 0.016f), (Catch, 0.02f),
            (Catch + 0.1f, -0.016f), (2, 0), (2.15f, -0.02f), (2.4f, 0), (2.6f, -0.02f), (2.8f, 0), (3.82f, 0.01f), (3.96f, -0.024f),
            (4.15f, 0.012f), (Lick + 0.4f, 0)),
        .. Ears((0, 0), (0.2f, -12), (Throw, 0), (0.9f, 22), (Bounce, 14), (Bounce + 0.06f, -20), (1.6f, 10), (2, 0), (3.85f, 0),
            (3.98f, 18), (4.2f, -8), (5, 0)),
        Turn("tail", [(0, 0), (Throw, -10), (0.9f, 10), (Bounce, 0), (Bounce + 0.1f, -14), .. ToAndFro(2.8f, 6, 7, -9, at: 1.9f), (5, 0)]),
        Scale("eye*", (0, 1), (0.2f, 1.1f), (0.9f, 1.12f), (Catch, 1.1f), (2.1f, 1)),
        .. Squint((0, 0, -1.2f), (Throw - 0.05f, 0, -1.2f), (0.8f, 0, 1.5f), (1.1f, 0, 1.5f), (Bounce, 1.4f, -0.6f), (1.42f, 0.4f, 1),
            (1.6f, 0, 1.5f), (Catch, 0.6f, -0.8f), (2.1f, 0, -1), (2.9f, 0, -1), (3.1f, 0, 0), (4, 0.8f, -1.1f), (Lick + 0.2f, 0.8f, -1.1f),
            (Lick + 0.4f, 0, 0)),
        .. Cheeks(2.95f, 3.85f),
        Lids((0, "open"), (Bounce, "closed"), (Bounce + 0.1f, "open"), (Catch + 0.04f, "happy"), (2.02f, "open"), (3, "happy"),
            (3.95f, "open"), (Lick + 0.35f, "happy")),
        Mouth((0, "o"), (0.3f, "smile"), (0.8f, "open"), (Bounce, "o"), (1.5f, "open"), (Catch + 0.02f, "smile"), (2, "open"),
            (2.15f, "smile"), (2.45f, "open"), (2.6f, "smile"), (2.85f, "open"), (2.95f, "smile"), (Lick - 0.15f, "open"),
            (Lick + 0.4f, "smile"), (4.8f, "open")),

        Hear("food-boop", Throw),
        Hear("food-slurp", Lick),
        ElementReaction.Say(Catch, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.6f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(3, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(3.85f, HeroSoundType.Flight_ChewingFinish),
    ]);

    public static void AddProps(Figure raccoon)
    {
        raccoon.AddFood(Cake, size: 0.85f, above: 40, turn: 0,
            ["food-face-cup-cake-cream", "food-face-cup-cake-bitten"], "#ff9fbb", "#6fd3b5", "#ffd34e", "#ffe0a0");
        // Added to the raccoon itself, so it can fly while the paws keep the cake. It rests at y
        // 262, which is 79 pixels over the cake's middle at 381 - 40 = 341.
        raccoon.AddProp(raccoon.SceneObject, Cherry, at: (280, 262), ReactionProps.Picture("food-face-cherry", order: 1));
        // Hung on the head so that it keeps its place on the face through each nod. It shares x
        // 296 with the tongue and lies 22 pixels over it.
        raccoon.AddToFace(Moustache, "food-face-cream", at: (296, 304));
        raccoon.AddSound("food-boop");
    }
}
