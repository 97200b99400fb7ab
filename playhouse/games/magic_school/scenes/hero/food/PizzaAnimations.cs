/*
 * Builds a 4.6-second clip in which the raccoon pulls a slice of pizza away from its mouth until
 * the cheese snaps back, then eats the rest, and equips a figure for it. Clip is made once;
 * everything up to the snap is one slow stretch, after which body, head and cheese recoil within a
 * tenth of a second. AddProps supplies the slice, the cheese and the sound under the names used by
 * the tracks, so a figure needs it before the clip plays.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The cheese draws long threads, which snap into the raccoon's face.</summary>
internal static class PizzaAnimations
{
    private const string Pizza = "food-pizza";
    /// <summary>
    /// Gets thinner as it gets longer: from 1 wide and 0.2 high at 0.83 to 0.5 wide and 1.18 high
    /// at the snap. Then it jumps to 0.9 by 0.5, and is flat when it is switched off at 2.14.
    /// </summary>
    private const string Cheese = "food-cheese";

    /// <summary>
    /// First bite. The cheese appears 0.08 later, once the mouth has closed on the slice.
    /// </summary>
    private const float Bite = 0.75f;
    /// <summary>
    /// The moment the threads break, with the twang on it. The keys that follow are plain numbers:
    /// the cheese ends at 2.14 and has one at Snap + 0.16, so a snap at 1.98 or later would put its
    /// keys out of order.
    /// </summary>
    private const float Snap = 1.8f;

    /// <summary>
    /// The paws are at their furthest at Snap - 0.1, a little before the break, so the pull is held
    /// for a moment. The eyes close 0.02 after the snap and the mouth opens again at 2.14, as the
    /// cheese disappears. The last bite at 2.85 fills the cheeks until 3.95, when the sound that
    /// ends the chewing starts.
    /// </summary>
    public static Clip Clip { get; } = Act("pizza", 4.6f,
    [
        .. HeroPaws.Carry(Pizza, lastBite: 2.85f, end: 4.4f, new(0.16f, 0.72f, -0.3f), new(0.45f, 0.72f, -0.42f), new(Bite, 0.72f, -0.05f),
            new(0.9f, 0.72f, -0.15f), new(Snap - 0.1f, 0.72f, -0.7f), new(Snap + 0.05f, 0.72f, -0.5f), new(2.1f, 0.72f, -0.5f),
            new(2.35f, 0.72f, 0.05f), new(2.55f, 0.72f, -0.1f), new(2.85f, 0.46f, 0.25f), new(3.1f, 0.6f, -0.3f), new(3.9f, 0.6f, -0.4f)),
        .. Bites(Pizza, Bite, 2.35f, 2.85f),
        Scale(Pizza, (0, 1.25f), (0.16f, 0.92f), (0.3f, 1), (2.6f, 1), (2.85f, 0.5f)),

        Switch(Cheese, (Bite + 0.08f, true), (2.14f, false)),
        Scale(Cheese, (Bite + 0.08f, 1, 0.2f), (Snap - 0.1f, 0.55f, 1.15f), (Snap, 0.5f, 1.18f), (Snap + 0.08f, 0.9f, 0.5f),
            (Snap + 0.16f, 0.8f, 0.62f), (2.14f, 0.5f, 0)),

        Turn(Whole, (Bite, 0), (Snap - 0.1f, 5), (Snap, 5), (Snap + 0.1f, -3), (2.2f, 0)),
        Stretch("body", (0, 1), (0.14f, 0.94f), (0.3f, 1.02f), (Bite, 0.98f), (Snap, 1.07f), (Snap + 0.1f, 0.92f), (2.2f, 1), (3.9f, 1),
            (4.02f, 0.9f), (4.2f, 1.05f), (4.4f, 1)),
        Turn("head", (0, 0), (0.3f, -3), (0.6f, 7), (Bite, -3), (Snap - 0.1f, 10), (Snap, 11), (Snap + 0.08f, -8), (2.1f, 0), (2.3f, -4),
            (2.85f, 4), (3.3f, -3), (3.8f, 3), (4.2f, 7)),
        Lift("head", (0.4f, 0), (0.6f, 0.014f), (Bite, -0.02f), (1, 0), (Snap, 0.03f), (Snap + 0.08f, -0.02f), (2.1f, 0), (2.35f, -0.02f),
            (2.6f, 0), (3.86f, 0.01f), (4, -0.024f), (4.2f, 0.01f), (4.6f, 0)),
        .. Ears((0, 0), (0.2f, -12), (0.6f, 0), (Bite, 0), (Snap, 30), (Snap + 0.1f, -16), (2.2f, 0), (3, 8), (3.8f, 0), (4, 20),
            (4.2f, -8), (4.6f, 0)),
        Turn("tail", [(0, 0), (0.2f, -12), (Bite, 4), (Snap, -10), .. ToAndFro(2.4f, 5, 8, -10, at: 2), (4.6f, 0)]),
        Scale("eye*", (0, 1), (0.2f, 1.1f), (Bite, 1), (1.1f, 1.12f), (Snap, 1.18f), (2.2f, 1)),
        Gaze((0, 0, -1.2f), (Bite, 0, -1), (1, 0, -1.4f), (Snap, 0, -1.4f), (2.1f, 0, -1), (2.6f, 0, -1), (2.9f, 0, 0)),
        .. Cheeks(2.85f, 3.95f),
        Lids((0, "open"), (Snap + 0.02f, "closed"), (2.06f, "open"), (2.9f, "happy"), (4.02f, "open"), (4.16f, "happy")),
        Mouth((0, "o"), (0.3f, "open"), (Bite, "smile"), (Snap + 0.02f, "o"), (2.14f, "open"), (2.35f, "smile"), (2.6f, "open"),
            (2.85f, "smile"), (4.1f, "open")),

        Hear("food-twang", Snap),
        ElementReaction.Say(Bite, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.35f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(2.95f, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(3.95f, HeroSoundType.Flight_ChewingFinish),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // Three pictures for the three times given to Bites: 0.75, 2.35 and 2.85.
        raccoon.AddFood(Pizza, size: 0.95f, above: 4, turn: 180,
            ["food-pizza", "food-face-pizza-bitten", "food-face-pizza-crust"], "#ffd460", "#eab066", "#f2645a");
        raccoon.AddToFace(Cheese, "food-face-cheese", at: (294, 326), order: 2);
        // Played by Hear in Clip at Snap, under this same name.
        raccoon.AddSound("food-twang");
    }
}
