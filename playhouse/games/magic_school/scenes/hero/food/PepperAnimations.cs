/*
 * Builds a 5.4-second clip in which the raccoon eats a pepper, hops and fans its burning tongue,
 * and is rained on by a cloud, and equips a figure for it. Clip is put together once, with Fans
 * and Hops writing out the repeated paw and foot movements as keys that are spread into its
 * tracks. AddProps hangs the pepper, sweat, cloud, rain and sounds on a figure under the names
 * that those tracks use, so it has to come before the clip plays. The particle lengths are matched
 * by hand to the switch times in Clip, and neither follows when the other is changed.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>Hot! The raccoon fans its tongue, until a little cloud takes pity.</summary>
internal static class PepperAnimations
{
    private const string Pepper = "food-pepper";
    /// <summary>
    /// Stretch and swing share one length, count and start (1.4 seconds, 7 times, from 1.9), which
    /// keeps them in step. It has shrunk to no height at 4.5, the moment it is switched off and the
    /// mouth goes to a smile.
    /// </summary>
    private const string Tongue = "food-tongue";
    private const string Sweat = "food-sweat";
    private const string Cloud = "food-cloud";
    private const string Rain = "food-rain";

    /// <summary>
    /// The heat strikes: sound, sweat, wide eyes and tiny pupils. The puffed cheeks are already
    /// gone by Hot - 0.15.
    /// </summary>
    private const float Hot = 1.6f;
    /// <summary>
    /// The cloud pops up with its sound, but the rain waits until Pity + 0.45, when the cloud has
    /// reached full size. The hops go on until then, so relief comes only with the water.
    /// </summary>
    private const float Pity = 3;
    /// <summary>
    /// Relief. The cloud has a key at Pity + 0.5 right before the one at Cool, so these two beats
    /// must stay more than half a second apart.
    /// </summary>
    private const float Cool = 3.6f;

    /// <summary>
    /// The pepper is gone in two quick bites, at 0.6 and 0.95. The second time is repeated in
    /// Carry, Bites, the pepper's scale, the cheeks and the chewing sound, and has to be changed in
    /// all of them. The swaying of head, ears and tail lasts Pity - Hot - 0.2 = 1.2 seconds from
    /// 1.8, so it ends at Pity and leaves room for the raccoon to look up.
    /// </summary>
    public static Clip Clip { get; } = Act("pepper", 5.4f,
    [
        .. HeroPaws.Carry(Pepper, lastBite: 0.95f, end: 4.4f, [new(0.16f, 0.4f, -0.8f), new(0.4f, 0.4f, -0.8f), new(0.6f, 0.4f, -0.2f),
            new(0.7f, 0.4f, -0.3f), new(0.95f, 0.36f, 0.25f), new(1.15f, 0.6f, -0.3f), new(Hot, 0.7f, -0.4f),
            .. Fans(Hot + 0.25f, Cool - 0.3f), new(Cool, 0.9f, -0.2f)]),
        .. Bites(Pepper, 0.6f, 0.95f),
        Scale(Pepper, (0, 1.2f), (0.16f, 0.94f), (0.3f, 1), (0.75f, 1), (0.95f, 0.5f)),

        Switch(Tongue, (Hot + 0.1f, true), (Cool + 0.9f, false)),
        Scale(Tongue, [(Hot + 0.1f, 0.8f, 0), (Hot + 0.2f, 1.2f, 1.3f), .. ToAndFro(Pity - Hot, 7, (1.15f, 1.05f), (1.1f, 1.25f),
            at: Hot + 0.3f), (Cool, 1.1f, 1), (Cool + 0.7f, 1.1f, 0.9f), (Cool + 0.9f, 0.8f, 0)]),
        Turn(Tongue, [(Hot, 0), .. ToAndFro(Pity - Hot, 7, 6, -6, at: Hot + 0.3f), (Cool, 0)]),
        Switch(Sweat, (Hot, true), (Cool + 0.4f, false)),

        Switch(Cloud, (Pity, true), (5, false)),
        Scale(Cloud, (Pity, 0.1f), (Pity + 0.16f, 1.15f, 0.95f), (Pity + 0.28f, 0.95f, 1.04f), (Pity + 0.4f, 1), (Pity + 0.5f, 1.08f, 0.9f),
            (Cool, 1), (4.7f, 1), (4.8f, 1.08f), (5, 0)),
        Move(Cloud, (Pity, 0, 0), (Cool, 0, 0.01f), (4.2f, 0, 0), (4.8f, 0, 0.01f)),
        Switch(Rain, (Pity + 0.45f, true), (5, false)),

        Move(Whole, [(Hot, 0, 0), .. Hops(Hot + 0.1f, Pity + 0.3f)]),
        Stretch("body", (0, 1), (0.14f, 0.94f), (0.3f, 1), (Hot - 0.2f, 1), (Hot, 0.94f), (Hot + 0.15f, 1.1f), (Pity, 1.02f), (Cool, 1.04f),
            (Cool + 0.4f, 0.94f), (4.6f, 1)),
        Turn("head", [(0, 0), (0.5f, 5), (0.6f, -3), (0.8f, 3), (1.1f, -4), (Hot - 0.1f, 0), (Hot + 0.1f, 8),
            .. ToAndFro(Pity - Hot - 0.2f, 4, -6, 6, at: Hot + 0.2f), (Pity + 0.2f, 0), (Cool, 10), (Cool + 0.7f, 8), (4.7f, 0)]),
        Lift("head", (0.5f, 0), (0.6f, -0.018f), (0.7f, 0), (0.8f, -0.018f), (1, 0), (Hot, -0.014f), (Hot + 0.12f, 0.024f), (Pity, 0.01f),
            (Cool, 0.02f), (Cool + 0.7f, 0.016f), (4.7f, 0)),
        .. Ears([(0, 0), (0.2f, -12), (Hot - 0.1f, 0), (Hot + 0.1f, -24), .. ToAndFro(Pity - Hot - 0.2f, 6, 40, 16, at: Hot + 0.2f),
            (Cool, 30), (4.4f, 20), (4.8f, 0)]),
        Turn("tail", [(0, 0), (Hot - 0.1f, 0), (Hot + 0.1f, -26), .. ToAndFro(Pity - Hot - 0.2f, 7, -20, 6, at: Hot + 0.2f), (Cool, 0),
            .. ToAndFro(1.2f, 3, 6, -8, at: Cool + 0.2f), (5.4f, 0)]),
        Scale("eye*", (0, 1), (Hot - 0.3f, 1), (Hot, 1.3f), (Pity, 1.2f), (Cool, 1)),
        Scale("pupil*", (Hot - 0.3f, 1), (Hot, 0.5f), (Pity, 0.55f), (Pity + 0.3f, 1)),
        Gaze((0, 0, -1.2f), (0.9f, 0, -1), (1.1f, 0, 0), (Pity, 0, 0), (Pity + 0.2f, 0, 1.4f), (Cool, 0, 1.4f), (4.4f, 0, 0)),
        Switch("food-cheek-left", (0.95f, true), (Hot - 0.15f, false)), Switch("food-cheek-right", (0.95f, true), (Hot - 0.15f, false)),
        Scale("food-cheek*", (0.95f, 0.5f), (1.05f, 1.05f), (1.2f, 0.9f), (1.35f, 1.05f), (Hot - 0.15f, 0.6f)),
        Scale("mouth*", (Hot, 1), (Hot + 0.15f, 1.5f, 1.3f), (Cool + 0.6f, 1.4f, 1.2f), (4.6f, 1)),
        Lids((0, "open"), (1, "happy"), (Hot - 0.24f, "open"), (Hot + 0.9f, "closed"), (Hot + 1, "open"), (Cool, "happy"), (4.6f, "open"),
            (4.9f, "happy")),
        Mouth((0, "o"), (0.3f, "open"), (0.6f, "smile"), (0.75f, "open"), (0.95f, "smile"), (Hot - 0.2f, "o"), (Hot + 0.1f, "open"),
            (Cool + 0.9f, "smile"), (4.9f, "open")),

        Hear("food-hot", Hot),
        Hear("food-rain", Pity),
        ElementReaction.Say(0.6f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(0.95f, HeroSoundType.Flight_ChewingStart),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // Two pictures here, for the two times given to Bites.
        raccoon.AddFood(Pepper, size: 0.85f, above: 30, turn: 219,
            ["food-pepper", "food-face-pepper-stem"], "#f2645a", "#ff9d92", "#8ccf5a");
        // The sweat belongs to the head and moves with it.
        raccoon.AddProp(raccoon.Part("head"), Sweat, at: (286, 170), Drops());
        // Cloud and rain hang on the figure instead of its head, so the shaking head does not
        // swing them about. Places count downwards: -10 is above the rain's 30, and that is above
        // the sweat's 170.
        raccoon.AddProp(raccoon.SceneObject, Cloud, at: (284, -10), ReactionProps.Picture("food-face-cloud", order: 1));
        raccoon.AddProp(raccoon.SceneObject, Rain, at: (284, 30), Shower());
        raccoon.AddSound("food-hot");
        raccoon.AddSound("food-rain");
    }

    /// <summary>Its paws wave at its face.</summary>
    private static IEnumerable<HeroPaws> Fans(float from, float to)
    {
        // With 1.85 and 3.3 this gives eight waves, the last starting at 3.25. Its second key, at
        // 3.35, lies past the end: the overshoot is always under 0.1, so the caller stops 0.3
        // before Cool to keep its next key later. An empty span gives no keys.
        for (var time = from; time < to; time += 0.2f)
        {
            yield return new(time, 0.7f, 0.62f);
            yield return new(time + 0.1f, 1.35f, 0.3f);
        }
    }

    /// <summary>From one foot to the other.</summary>
    private static IEnumerable<Key> Hops(float from, float to)
    {
        // The side changes sign with each hop. From 1.7 to 3.3 there are seven, starting at 1.7,
        // 1.94 and so on to 3.14.
        for (var (time, side) = (from, 0.02f); time < to; time += 0.24f, side = -side)
        {
            // A corner on the floor makes a hard landing; a smooth key would let the feet glide
            // through it.
            yield return Key.Corner(time, 0);
            // The top lies halfway to the next landing, 0.24 after the last.
            yield return (time + 0.12f, side, 0.035f);
        }
        // Brings the figure back to the middle and the floor, here at 3.4 after a last top at
        // 3.26. The last hop has to start more than 0.02 before the end, or its top would come
        // after this key.
        yield return (to + 0.1f, 0, 0);
    }

    /// <summary>
    /// Drops fly outwards from a ring and are then pulled down in an arc. Started at Hot they are
    /// made until 3.2 and live 0.7 at most, so the last is gone by 3.9, before the switch goes off
    /// at 4.0.
    /// </summary>
    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-drop")],
        Order = FoodProps.InPaws + 1,
        Loops = false,
        Duration = 1.6f,
        Rate = 16,
        Life = (0.5f, 0.7f),
        Shape = new RoundShape { Size = (3.2f, 1.2f), IsHollow = true },
        Speed = (2.4f, 4),
        Size = (0.7f, 1.1f),
        Force = (0, -10),
        SizeOverLife = Curve.Through((0, 1), (0.8f, 1), (1, 0.2f)),
    };

    /// <summary>
    /// Speed is zero, so Velocity alone moves the drops, straight down. Rain starts at 3.45, makes
    /// drops until 4.55, and the longest life of 0.45 ends at 5.0, exactly when cloud and rain are
    /// switched off. A longer duration would cut off drops in the air.
    /// </summary>
    private static ParticleEmitter Shower() => new()
    {
        Sprites = [Content.Art("magic_school/food-face-drop")],
        Order = FoodProps.InPaws,
        Loops = false,
        Duration = 1.1f,
        Rate = 46,
        Life = (0.35f, 0.45f),
        Shape = new BoxShape { Size = (2.6f, 0.1f) },
        Speed = 0,
        Velocity = new() { Y = (-7, -6) },
        Size = (0.6f, 0.9f),
    };
}
