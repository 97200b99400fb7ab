/*
 * Builds the clip in which a candle lights up on the cake, is blown out and goes away before the
 * raccoon takes two bites, and adds the cake, candle, flame, smoke and breath it needs. The
 * candle's part runs on Light, Blow and Dark, while the eating that follows has fixed times from
 * 2.5 on. AddProps nests these props so that they travel with the cake or the head, and the clip
 * then only has to switch, scale or turn them by name. The cheeks come from FoodProps.AddFace,
 * which has to have run on the same raccoon.
 */
using static Playhouse.Gameplay.FaceClipBuilder;
using static Playhouse.Games.MagicSchool.FoodClipBuilder;
using static Playhouse.Games.MagicSchool.HeroClipBuilder;
using static Stage.Clip;

namespace Playhouse.Games.MagicSchool;

/// <summary>A candle appears on the cake, and the raccoon blows it out before it eats. It loves the cake.</summary>
internal static class CakeAnimations
{
    private const string Cake = "food-cake";
    private const string Candle = "food-candle";
    private const string Flame = "food-flame";
    private const string Smoke = "food-smoke";
    private const string Breath = "food-breath";

    /// <summary>
    /// The flame comes 0.1 later and flickers from Light + 0.2 for 0.8 seconds, so until 1.55. Its
    /// next key is at Blow + 0.08, or 1.58, which leaves just 0.03 seconds to move Light later
    /// unless the flicker is made shorter.
    /// </summary>
    private const float Light = 0.55f;
    /// <summary>
    /// There is little room here: below 1.47 the flicker would run past the key that bends the
    /// flame, and above 1.55 the lids' key at Dark + 0.1 would pass the fixed one at 1.95.
    /// </summary>
    private const float Blow = 1.5f;
    /// <summary>
    /// The flame goes off and the smoke comes on at this same time, 1.8. It follows Blow, so the
    /// flame has 0.3 seconds to bend to the left and shrink.
    /// </summary>
    private const float Dark = Blow + 0.3f;

    /// <summary>
    /// The candle has shrunk to nothing by 2.3, so it is gone before the bite at 2.5. The cheeks
    /// are used twice: they fill with air from Blow - 0.5 to Blow + 0.06, then with cake from 3.05
    /// to 4.2. The clip is made once and kept, so the heart call looks for the hero only when its
    /// time comes, and does nothing if there is none.
    /// </summary>
    public static Clip Clip { get; } = Act("cake", 5,
    [
        .. HeroPaws.Carry(Cake, lastBite: 3.05f, end: 4.8f, new(0.16f, 0.55f, -0.75f), new(0.35f, 0.55f, -0.65f), new(Blow, 0.55f, -0.6f),
            new(2.2f, 0.55f, -0.65f), new(2.5f, 0.55f, 0), new(2.7f, 0.5f, -0.45f), new(3.05f, 0.4f, 0), new(3.3f, 0.62f, -0.35f),
            new(4.2f, 0.62f, -0.35f), new(4.4f, 0.7f, -0.1f)),
        .. Bites(Cake, 2.5f, 3.05f),
        Scale(Cake, (0, 1.2f), (0.16f, 1.06f, 0.88f), (0.3f, 1), (2.75f, 1), (3.05f, 0.5f)),

        Switch(Candle, (Light, true), (2.3f, false)),
        Scale(Candle, (Light, 0.3f), (Light + 0.12f, 1.2f), (Light + 0.24f, 0.95f), (Light + 0.34f, 1), (2.1f, 1), (2.3f, 0)),
        Switch(Flame, (Light + 0.1f, true), (Dark, false)),
        Scale(Flame, [(Light + 0.1f, 0), .. ToAndFro(0.8f, 6, (1, 1), (0.9f, 1.16f), at: Light + 0.2f), (Blow + 0.08f, 0.8f, 1.2f),
            (Dark, 0.3f, 0.2f)]),
        Turn(Flame, (Blow, 0), (Blow + 0.08f, 60), (Blow + 0.16f, 50), (Dark, 75)),
        Switch(Smoke, (Dark, true), (2.9f, false)),
        Switch(Breath, (Blow, true), (2.2f, false)),

        Stretch("body", (0, 1), (0.14f, 0.92f), (0.3f, 1), (Light + 0.1f, 1.04f), (1, 1), (Blow - 0.1f, 1.1f), (Blow + 0.1f, 0.92f),
            (Dark + 0.1f, 0.96f), (2.1f, 1), (4.15f, 1), (4.28f, 0.9f), (4.45f, 1.04f), (4.7f, 1)),
        Turn("head", (0, 0), (Light, -4), (Light + 0.15f, 4), (1, 0), (Blow - 0.1f, 9), (Blow + 0.1f, -5), (Dark + 0.1f, -4), (2.1f, 5),
            (2.5f, -3), (3.05f, 3), (3.5f, -4), (3.9f, 4), (4.3f, 0), (4.6f, 7)),
        Lift("head", (Light, 0), (Light + 0.1f, 0.018f), (1, 0), (Blow - 0.1f, 0.02f), (Blow + 0.1f, -0.026f), (Dark, -0.022f), (2.1f, 0),
            (2.4f, 0.01f), (2.5f, -0.02f), (2.8f, 0), (4.12f, 0.01f), (4.26f, -0.024f), (4.45f, 0.01f), (4.8f, 0)),
        .. Ears((0, 0), (Light, 0), (Light + 0.1f, -16), (1, 0), (Blow - 0.1f, 22), (Blow + 0.1f, -12), (2, 0), (4.15f, 0), (4.28f, 20),
            (4.5f, -8), (4.9f, 0)),
        Turn("tail", [(0, 0), (Light, -6), (Light + 0.15f, 12), .. ToAndFro(3.2f, 6, 7, -9, at: 1.6f), (5, 0)]),
        Scale("eye*", (Light, 1), (Light + 0.1f, 1.18f), (1.1f, 1.12f), (Blow, 1)),
        Gaze((0, 0, -1.2f), (Light, -0.3f, -1.2f), (Blow, -0.5f, -1.2f), (2, -0.4f, -0.8f), (2.6f, 0, -1.2f), (3.1f, 0, 0)),
        .. Cheeks(3.05f, 4.2f, breath: (Blow - 0.5f, Blow + 0.06f)),
        Lids((0, "open"), (Blow - 0.25f, "closed"), (Dark + 0.1f, "open"), (1.95f, "happy"), (2.3f, "open"), (3.1f, "happy"),
            (4.28f, "open"), (4.4f, "happy")),
        Mouth((0, "o"), (0.3f, "smile"), (Light + 0.05f, "open"), (Blow - 0.45f, "smile"), (Blow, "o"), (Dark + 0.1f, "open"),
            (2.5f, "smile"), (2.75f, "open"), (3.05f, "smile"), (4.35f, "open")),

        Hear("food-candle-light", Light),
        Hear("food-candle-blow", Blow - 0.46f),
        ElementReaction.Say(2.5f, HeroSoundType.Flight_ChewingStart),
        ElementReaction.Say(3.2f, HeroSoundType.Flight_Chewing),
        ElementReaction.Say(4.2f, HeroSoundType.Flight_ChewingFinish),
        // Only in the hall it has them.
        Call(4.35f, static () => HeroInScene.instance?.SceneObject.GetBelow<HeroAnimationParticles>()?.PlayHeartParticles()),
    ]);

    public static void AddProps(Figure raccoon)
    {
        // The returned object is kept as the parent for the candle and the smoke. The drawings
        // count from 0: the whole cake, then what is left after the bite at 2.5. The last bite, at
        // 3.05, asks for number 2, which has no drawing.
        var cake = raccoon.AddFood(Cake, size: 0.95f, above: 38, turn: 0,
            ["food-cake", "food-face-cake-bitten"], "#ff9fbb", "#ffe0a0", "#fff6e3");
        // Starts inactive, since it must not be seen before Light. Its order of 1 is under the 2
        // of the cake's drawings, so the cake covers it where they overlap.
        var candle = new SceneObject(Candle, ReactionProps.Picture("food-face-candle", order: 1)) { Active = false };
        cake.Add(candle, at: (-0.5f, 0.22f));
        // A child of the candle, so it grows, moves and goes with it. At full size it sits at 0.22
        // + 0.6 = 0.82 over the cake's middle.
        candle.Add(new SceneObject(Flame, ReactionProps.Picture("food-face-flame", order: 1)) { Active = false }, at: (0, 0.6f));
        // Hung on the cake and not on the candle, because it goes on until 2.9 while the candle is
        // switched off at 2.3. Its height of 0.9 is just over the flame's 0.82.
        cake.Add(new SceneObject(Smoke, Thread()) { Active = false }, at: (-0.5f, 0.9f));
        // Gives off about ten puffs in 0.25 seconds, none living longer than 0.4. All are gone by
        // Blow + 0.65, or 2.15, just before the clip switches this off at 2.2.
        raccoon.AddProp(raccoon.Part("head"), Breath, at: (290, 335), Blown());
        raccoon.AddSound("food-candle-light");
        // Heard from Blow - 0.46, or 1.04, as the cheeks begin to fill, and not from the moment
        // the breath is seen.
        raccoon.AddSound("food-candle-blow");
    }

    /// <summary>A thin thread that rises from a candle.</summary>
    private static ParticleEmitter Thread() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = FoodProps.InPaws,
        Loops = false,
        Duration = 0.5f,
        Rate = 16,
        Life = (0.6f, 0.9f),
        Size = (0.2f, 0.35f),
        StartColor = Color.Parse("#b9b3c4"),
        Velocity = new() { X = Curve.Through((0, 0), (0.3f, 0.4f), (0.7f, -0.4f), (1, 0.3f)), Y = (1.2f, 1.6f) },
        SizeOverLife = Curve.Line((0, 0.6f), (1, 1.8f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    };

    /// <summary>It blows to the left, at the candle.</summary>
    private static ParticleEmitter Blown() => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = FoodProps.InPaws + 1,
        Loops = false,
        Duration = 0.25f,
        Rate = 40,
        Life = (0.25f, 0.4f),
        Speed = 0,
        Velocity = new() { X = (-3.4f, -2), Y = (0.2f, 1) },
        Size = (0.3f, 0.5f),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.6f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.6f, 0.6f), (1, 0)] },
    };
}
