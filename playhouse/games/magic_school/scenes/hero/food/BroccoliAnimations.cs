/*
 * Builds the timed clip in which the raccoon frowns at broccoli, holds its nose, nibbles and is
 * then delighted, and adds the props this clip moves. FoodAnimations takes Clip for its
 * "FoodBroccoli" state and calls AddProps after the paws and the shared face parts are added. The
 * two halves meet only by name: the clip switches, turns and scales objects by string, so a name
 * changed on one side has to change on the other. Times are seconds of the clip, and its state
 * plays at 1.08 speed, so 5.2 seconds pass in about 4.8.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>The raccoon holds its nose and tries the smallest bit. It is delicious!</summary>
internal static class BroccoliAnimations
{
    private const string Broccoli = "food-broccoli";
    /// <summary>
    /// The brows move apart first: by 0.55 the left one is raised by 0.035 while the right one
    /// sinks by 0.01. By Pinch + 0.2 both lie at -0.01 with turns of -16 and 16, a mirrored frown.
    /// </summary>
    private const string BrowLeft = "food-brow-left";
    private const string BrowRight = "food-brow-right";
    private const string Wonder = "food-wonder";

    /// <summary>
    /// The left paw reaches the nose here. Fixed keys stand around it, such as a gaze key at 1 and
    /// a head key at Nibble - 0.15, so it keeps the lists in rising order only between 1 and 1.75.
    /// </summary>
    private const float Pinch = 1.25f;
    /// <summary>
    /// The first bite, taken while the nose is still held. It has to come before the fixed keys at
    /// 2.1, and more than 0.15 after Pinch.
    /// </summary>
    private const float Nibble = 1.9f;
    /// <summary>
    /// The moment dislike turns to delight: the brows go, the eyes widen and the mouth opens. The
    /// mouth's last doubtful key is at 2.62 and the tail starts to wag at 3, after a key at Aha +
    /// 0.12, so values between 2.62 and 2.88 keep the order.
    /// </summary>
    private const float Aha = 2.75f;

    /// <summary>
    /// The left arm has a list of its own because it leaves the food to hold the nose, from Pinch
    /// until just before Aha. From 3.1 on its points equal those given to Carry, so both paws bring
    /// the food up together; change those points in both lists. The lastBite value, the last time
    /// in Bites and the food's last Scale key are all 3.85 and belong together.
    /// </summary>
    public static Clip Clip { get; } = Act("broccoli", 5.2f,
    [
        .. HeroPaws.Carry(Broccoli, lastBite: 3.85f, end: 5, new(0.16f, 0.36f, -0.6f), new(0.45f, 0.36f, -0.65f), new(0.9f, 0.36f, -0.75f),
            new(Pinch, 0.36f, -0.72f), new(Nibble, 0.36f, -0.38f), new(2.1f, 0.36f, -0.7f), new(Aha, 0.36f, -0.7f),
            new(Aha + 0.15f, 0.36f, -0.6f), new(3.1f, 0.36f, -0.2f), new(3.28f, 0.36f, -0.45f), new(3.46f, 0.36f, -0.1f),
            new(3.62f, 0.36f, -0.35f), new(3.85f, 0.3f, 0.1f), new(4.1f, 0.6f, -0.3f), new(4.75f, 0.6f, -0.3f)),
        .. HeroPaws.Hold("arm-left", HeroPaws.Hang(0), new(0.16f, 0.36f, -0.6f), new(0.45f, 0.36f, -0.65f), new(0.9f, 0.36f, -0.75f),
            new(Pinch, -0.1f, 0.96f), new(Nibble, -0.1f, 0.92f), new(2.2f, -0.1f, 0.96f), new(Aha - 0.05f, -0.1f, 0.96f),
            new(Aha + 0.15f, 0.8f, 0.3f), new(3.1f, 0.36f, -0.2f), new(3.28f, 0.36f, -0.45f), new(3.46f, 0.36f, -0.1f),
            new(3.62f, 0.36f, -0.35f), new(3.85f, 0.3f, 0.1f), new(4.1f, 0.6f, -0.3f), new(4.75f, 0.6f, -0.3f), HeroPaws.Hang(5)),
        .. Bites(Broccoli, Nibble, 3.1f, 3.46f, 3.85f),
        Scale(Broccoli, (0, 1.2f), (0.16f, 0.94f), (0.3f, 1), (3.62f, 1), (3.85f, 0.5f)),

        Switch(BrowLeft, (0.4f, true), (Aha, false)), Switch(BrowRight, (0.4f, true), (Aha, false)),
        Lift(BrowLeft, (0.4f, 0), (0.55f, 0.035f), (Pinch, 0.03f), (Pinch + 0.2f, -0.01f)),
        Turn(BrowLeft, (0.4f, 0), (0.55f, 10), (Pinch, 10), (Pinch + 0.2f, -16)),
        Lift(BrowRight, (0.4f, 0), (0.55f, -0.01f), (Pinch + 0.2f, -0.01f)),
        Turn(BrowRight, (0.4f, 0), (0.55f, 12), (Pinch, 12), (Pinch + 0.2f, 16)),
        Switch(Wonder, (Aha, true), (4, false)),

        Turn(Whole, (0.4f, 0), (0.9f, 4), (Pinch, 4), (Nibble, 0)),
        Lift(Whole, (Aha, 0), (Aha + 0.14f, 0.05f), Key.Corner(Aha + 0.3f, 0)),
        Stretch("body", (0, 1), (0.14f, 0.94f), (0.3f, 1), (0.9f, 0.97f), (Nibble, 1), (Aha, 0.95f), (Aha + 0.12f, 1.08f), (Aha + 0.4f, 1),
            (4.55f, 1), (4.68f, 0.9f), (4.85f, 1.04f), (5, 1)),
        Turn("head", (0, 0), (0.3f, -4), (0.55f, -8), (0.9f, 10), (Pinch, 8), (Nibble - 0.15f, 5), (Nibble, -2), (2.1f, 3), (2.35f, -2),
            (2.6f, 2), (Aha, 0), (Aha + 0.12f, 6), (3.1f, -3), (3.46f, 3), (3.85f, -3), (4.2f, 4), (4.5f, -3), (4.8f, 6), (5.2f, 3)),
        Lift("head", (Nibble - 0.15f, 0.01f), (Nibble, -0.018f), (2.1f, 0), (Aha, -0.01f), (Aha + 0.12f, 0.024f), (3.1f, -0.02f),
            (3.28f, 0), (3.46f, -0.02f), (3.62f, 0), (3.85f, -0.01f), (4.5f, 0.01f), (4.66f, -0.024f), (4.85f, 0.01f), (5.2f, 0)),
        .. Ears((0, 0), (0.2f, -12), (0.5f, 10), (0.9f, 44), (Nibble, 48), (2.2f, 30), (Aha, 20), (Aha + 0.1f, -22), (3.1f, 0), (4.55f, 0),
            (4.68f, 18), (4.9f, -8)),
        Turn("tail", [(0, 0), (0.9f, -12), (Aha, -8), (Aha + 0.12f, 18), .. ToAndFro(2, 6, 8, -10, at: 3), (5.2f, 0)]),
        Scale("eye*", (Aha, 1), (Aha + 0.1f, 1.28f), (3.1f, 1.1f), (3.5f, 1)),
        Scale("pupil*", (Aha, 1), (Aha + 0.1f, 1.18f), (3.4f, 1)),
        Gaze((0, 0, -1.2f), (0.5f, 0, -1.2f), (0.85f, 0, -1.2f), (1, 0.9f, 0.4f), (Pinch, 0.9f, 0.4f), (2.1f, 0, 0), (Aha, 0, 0),
            (Aha + 0.2f, 0, 0), (3.1f, 0, -1.2f), (3.9f, 0, 0)),
        .. Cheeks(3.85f, 4.6f),
        Lids((0, "open"), (0.42f, "half"), (Pinch + 0.14f, "closed"), (2.15f, "half"), (Aha, "open"), (3.15f, "happy"), (4.66f, "open"),
            (4.8f, "happy")),
        Mouth((0, "o"), (0.35f, "smile"), (0.5f, "sad"), (Nibble - 0.2f, "o"), (Nibble, "smile"), (2.2f, "sad"), (2.35f, "smile"),
            (2.5f, "sad"), (2.62f, "smile"), (Aha, "open"), (3.1f, "smile"), (3.28f, "open"), (3.46f, "smile"), (3.62f, "open"),
            (3.85f, "smile"), (4.8f, "open")),

        Hear("food-yuck", 0.5f),
        Hear("food-wonder", Aha),
        ElementReaction.Say(Nibble, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(3.1f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(3.8f, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(4.6f, HeroSoundType.Flight_ChewingFinish),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // Size is set on each drawing, while the clip scales their parent, so the two multiply: at
        // the last bite 0.9 times 0.5 gives 0.45. With above at 40 the middle lies at y 341.
        raccoon.AddFood(Broccoli, size: 0.9f, above: 40, turn: 0,
            ["food-broccoli", "food-face-broccoli-nibbled", "food-face-broccoli-bitten"], "#7ecb57", "#57a53f", "#c4e58c");
        raccoon.AddToFace(BrowLeft, "food-face-brow", at: (220, 178)).UnderClothes(raccoon);
        // Both brows share one drawing, so this one is flipped. They stand 66 pixels either side
        // of x 286, the same middle line the cheeks have.
        raccoon.AddToFace(BrowRight, "food-face-brow", at: (352, 178)).UnderClothes(raccoon).Get<SpriteRenderer>()!.FlipX = true;
        // Hung on the head, so that the burst starts around the face wherever the head has turned.
        // The emitter does not loop and gives off its 16 stars at once.
        raccoon.AddProp(raccoon.Part("head"), Wonder, at: (286, 230), Stars());
        // The name is used twice: it picks the sound to load, and it names the object that Hear
        // switches on at 0.5.
        raccoon.AddSound("food-yuck");
        raccoon.AddSound("food-wonder");
    }

    /// <summary>Stars about its face.</summary>
    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Order = FoodProps.InPaws + 2,
        Loops = false,
        Burst = 16,
        Life = (0.6f, 1),
        Shape = new RoundShape { Size = (3.6f, 2.8f), IsHollow = true },
        Speed = (1, 2.4f),
        Size = (0.6f, 1.2f),
        Turn = (0, 360),
        Spin = (-120, 120),
        StartColor = new Gradient((0, Color.Parse("#ffd34e")), (0.5f, Color.Parse("#fff0a8")), (1, Color.Parse("#ff9fb6"))),
        SizeOverLife = Curve.Through((0, 0.3f), (0.2f, 1.1f), (0.6f, 0.9f), (1, 0)),
    };
}
