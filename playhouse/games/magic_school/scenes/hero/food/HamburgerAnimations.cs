/*
 * Builds the clip in which the raccoon stretches its mouth around a whole hamburger, chews it from
 * cheek to cheek, swallows and burps. In, Gulp and Burp divide it into these stages, and the lists
 * for mouth, cheeks, head and body all hang on them, so moving one constant shifts its stage
 * everywhere, but not the fixed keys between. AddProps adds only the burger and the burp; the
 * cheeks come from FoodProps.AddFace, which has to have run on the same raccoon.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon puts all of it into its mouth at once.</summary>
internal static class HamburgerAnimations
{
    private const string Burger = "food-hamburger";

    /// <summary>
    /// The one bite, and so also the lastBite given to Carry. The burger shrinks to 0.45 by 0.4 on
    /// it, while the mouth is over twice its size, so it seems to go in whole. Keep it between 1.54
    /// and 2: the burger has a key at 1.4 before In - 0.14, and the tail one at In + 0.1 before its
    /// wag at 2.1.
    /// </summary>
    private const float In = 1.75f;
    /// <summary>
    /// The cheeks go here and the body swells to 1.24 wide at Gulp + 0.16, as if the food had gone
    /// down. Its room is small, from 3.35 to 3.59: the head has a key at 3.35, and the body's at
    /// Gulp + 0.46 has to come before Burp - 0.1.
    /// </summary>
    private const float Gulp = 3.5f;
    /// <summary>
    /// The belly goes from 1.16 wide to 0.96 between 0.1 before this and 0.06 after it. It has to
    /// be more than 0.56 after Gulp, and before 4.35, so that the smile at Burp + 0.4 precedes the
    /// mouth's key at 4.75.
    /// </summary>
    private const float Burp = 4.15f;

    /// <summary>
    /// The cheeks are keyed by hand and not with Cheeks, which would also scale the mouth that this
    /// clip stretches itself. They swell in turn: at 2.5 the left is 1.6 and the right 1.15, and at
    /// 2.8 it is the other way round. The gaze and the head change sides at about the same times,
    /// so the mouthful seems to roll across.
    /// </summary>
    public static Clip Clip { get; } = Act("hamburger", 5,
    [
        .. HeroPaws.Carry(Burger, lastBite: In, end: 4.95f, new(0.16f, 0.86f, -0.4f), new(0.35f, 0.86f, -0.5f), new(0.7f, 0.86f, -0.3f),
            new(0.95f, 0.92f, -0.65f), new(1.2f, 0.92f, -0.3f), new(1.4f, 0.92f, -0.65f), new(In - 0.1f, 0.62f, 0.36f),
            new(In + 0.1f, 0.3f, 0.4f), new(2.2f, 0.95f, 0.35f), new(3.2f, 0.95f, 0.35f), new(Gulp, 0.7f, -0.6f),
            new(Burp - 0.15f, 0.7f, -0.7f), new(Burp + 0.12f, 0.16f, 0.32f), new(4.7f, 0.16f, 0.32f)),
        .. Bites(Burger, In),
        Scale(Burger, (0, 1.25f), (0.16f, 1.05f, 0.86f), (0.3f, 1), (0.95f, 1), (1.2f, 1.04f, 0.86f), (1.4f, 1.02f, 0.9f),
            (In - 0.14f, 0.8f, 0.66f), (In, 0.45f, 0.4f)),

        // It has to grow for this.
        Scale("mouth*", (0.6f, 1), (0.75f, 1.25f, 1.2f), (0.95f, 1.2f, 1.1f), (1.2f, 1.6f, 1.6f), (1.36f, 1.5f, 1.5f),
            (In - 0.12f, 2.1f, 2.3f), (In + 0.02f, 2.1f, 2.2f), (In + 0.1f, 0.8f), (2.4f, 0.6f, 0.8f), (2.7f, 0.8f, 1), (3, 0.6f, 0.8f),
            (3.3f, 0.8f, 1), (Gulp, 0.7f), (Burp - 0.05f, 1), (Burp + 0.04f, 1.5f), (Burp + 0.3f, 1)),
        Switch("food-cheek-left", (In, true), (Gulp, false)), Switch("food-cheek-right", (In, true), (Gulp, false)),
        Scale("food-cheek-left", (In, 0.6f), (In + 0.14f, 1.55f), (2.2f, 1.4f), (2.5f, 1.6f), (2.8f, 1.15f), (3.1f, 1.6f), (3.3f, 1.2f),
            (Gulp, 0.5f)),
        Scale("food-cheek-right", (In, 0.6f), (In + 0.14f, 1.55f), (2.2f, 1.5f), (2.5f, 1.15f), (2.8f, 1.6f), (3.1f, 1.15f), (3.3f, 1.3f),
            (Gulp, 0.5f)),

        Scale("head", (In - 0.1f, 1), (In + 0.12f, 1.05f, 0.96f), (Gulp - 0.1f, 1.04f, 0.97f), (Gulp + 0.05f, 0.97f, 1.03f),
            (Gulp + 0.3f, 1)),
        Turn("head", (0, 0), (0.3f, -3), (0.7f, 4), (0.95f, 0), (1.2f, 6), (1.4f, 2), (In - 0.1f, 10), (In + 0.1f, -4), (2.2f, 0),
            (2.5f, 6), (2.8f, -6), (3.1f, 6), (3.35f, 8), (Gulp, -5), (Burp - 0.1f, 5), (Burp + 0.05f, -5), (4.6f, 3), (5, 0)),
        Lift("head", (0.5f, 0), (In - 0.1f, 0.02f), (In + 0.1f, -0.02f), (2.2f, 0), (3.3f, 0.024f), (Gulp, -0.034f), (Gulp + 0.25f, 0),
            (Burp - 0.1f, 0.012f), (Burp + 0.05f, -0.014f), (4.6f, 0)),
        // The belly is full.
        Scale("body", (0, 1, 1), (0.14f, 1.04f, 0.92f), (0.3f, 1, 1), (1.3f, 0.97f, 1.04f), (In + 0.1f, 1.03f, 0.95f), (Gulp, 0.98f, 1.02f),
            (Gulp + 0.16f, 1.24f, 0.92f), (Gulp + 0.32f, 1.12f, 0.98f), (Gulp + 0.46f, 1.18f, 0.95f), (Burp - 0.1f, 1.16f, 0.97f),
            (Burp + 0.06f, 0.96f, 1.05f), (4.5f, 1.03f, 0.98f), (4.8f, 1, 1)),
        .. Ears((0, 0), (0.2f, -12), (0.7f, 0), (In - 0.1f, 26), (In + 0.1f, -12), (2.4f, 10), (3.3f, 0), (Gulp, 34), (Gulp + 0.2f, 0),
            (Burp, 0), (Burp + 0.08f, -18), (4.6f, 8), (5, 0)),
        Turn("tail", [(0, 0), (In, -10), (In + 0.1f, 14), .. ToAndFro(1.2f, 3, 6, -8, at: 2.1f), (Gulp + 0.1f, 16), (Burp, 0),
            (Burp + 0.1f, -18), (4.7f, 0)]),
        Scale("eye*", (0, 1), (0.6f, 1.12f), (1, 1.04f), (1.4f, 1.1f), (In + 0.1f, 1.2f), (2.2f, 1.12f), (Gulp, 1), (Burp, 1),
            (Burp + 0.06f, 1.16f), (4.6f, 1)),
        Gaze((0, 0, -1.2f), (0.75f, 0, -1.2f), (0.85f, 0, 0.2f), (1.05f, 0, 0.2f), (1.15f, 0, -1.2f), (In, 0, -1), (2.2f, 0, 0),
            (2.45f, -1, 0), (2.6f, -1, 0), (2.8f, 1, 0), (3, 1, 0), (3.2f, 0, 0.6f), (Gulp, 0, 0), (4.3f, 0, 0), (4.4f, 1, 0),
            (4.7f, 0, 0)),
        Lids((0, "open"), (In - 0.12f, "closed"), (In + 0.06f, "open"), (Gulp - 0.12f, "closed"), (Gulp + 0.16f, "happy"),
            (Burp - 0.12f, "open"), (4.55f, "happy")),
        Mouth((0, "o"), (0.3f, "smile"), (0.6f, "open"), (In + 0.08f, "smile"), (Gulp, "smile"), (Burp, "o"), (Burp + 0.4f, "smile"),
            (4.75f, "open")),

        Hear("food-burp", Burp),
        ElementReaction.Say(In, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.2f, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(Gulp - 0.05f, HeroSoundType.Flight_ChewingFinish),
    ]);

    /// <summary>
    /// The names used here have to match those in Clip, which finds the burger, its crumbs and the
    /// burp by them.
    /// </summary>
    public static void AddProps(Figure raccoon)
    {
        // One drawing is enough, as nothing is left after the single bite. The crumbs that Bites
        // switches on at In stay on for 0.6 seconds, as long as the longest-lived crumb. With
        // above at 6 the middle lies at y 375, almost level with the paws.
        raccoon.AddFood(Burger, size: 0.95f, above: 6, turn: 0, ["food-hamburger"], "#f2b566", "#8ccf5a", "#a5654a", "#ffd34e");
        raccoon.AddSound("food-burp");
    }
}
