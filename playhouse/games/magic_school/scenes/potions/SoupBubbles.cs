/*
 * Holds the palette of the potions and builds the particle emitters over the cauldron's mouth:
 * bubbles of one color, mixed bubbles for a spoiled soup, and a splash. Plain and mixed bubbles
 * share the settings in Bubbles, which makes a new emitter for each call, so AddSilly can change
 * its own without touching the others. Bubbles and splash wait for Play, while the silly ones
 * start when their object is switched on.
 */
namespace Playhouse.Games.MagicSchool;

/// <summary>The colors of the soup, and the bubbles and drops that rise from it.</summary>
internal static class SoupBubbles
{
    private const int Order = 20;
    private const int OrderBeforeRim = 26;

    public static Color Yellow { get; } = Color.Parse("#ffd34e");
    public static Color Red { get; } = Color.Parse("#f2645a");
    public static Color Blue { get; } = Color.Parse("#5fb4ee");
    public static Color Green { get; } = Color.Parse("#8ccf5a");
    public static Color Pink { get; } = Color.Parse("#ff9fb6");
    public static Color Purple { get; } = Color.Parse("#a98be0");
    public static Color Orange { get; } = Color.Parse("#ff9d4d");
    /// <summary>
    /// No potion has this color: Of doesn't return it, and here it only goes into the mixture in
    /// AddSilly.
    /// </summary>
    public static Color Silly { get; } = Color.Parse("#c3d62f");

    /// <summary>The color of a potion, white for the one of many colors.</summary>
    public static Color Of(PotionColor potion) => potion switch
    {
        PotionColor.Yellow => Yellow,
        PotionColor.Red => Red,
        PotionColor.Blue => Blue,
        PotionColor.Green => Green,
        PotionColor.Pink => Pink,
        PotionColor.Purple => Purple,
        PotionColor.Orange => Orange,
        _ => Color.White,
    };

    public static ParticleEmitter AddTo(SceneObject mouth, Color color) => mouth.Add("Bubbles", Bubbles(color)).Get<ParticleEmitter>()!;

    /// <summary>Bubbles of several colors, for a spoiled soup. They are hidden at first.</summary>
    public static SceneObject AddSilly(SceneObject mouth)
    {
        // The gradient is plain up to 0.4, from 0.5 to 0.75 and from 0.85 on, with short blends
        // between, so most of it gives clear colors and little of it muddy ones.
        var bubbles = Bubbles(new Gradient((0.4f, Silly), (0.5f, Pink), (0.75f, Pink), (0.85f, Blue)));
        // Overrides the setting from Bubbles, so that switching the object on is all it takes to
        // start them.
        bubbles.PlayOnEnable = true;
        bubbles.Rate = 11;
        bubbles.Spin = (-120, 120);
        var silly = mouth.Add("Silly bubbles", bubbles);
        silly.Active = false;
        return silly;
    }

    /// <summary>
    /// Twelve drops in one short burst. They leave upward at 3 to 5 and are pulled down by 13, so
    /// the fastest turns after about 0.38 seconds, roughly one unit up. As they live at least 0.45
    /// seconds, each is seen falling again.
    /// </summary>
    public static ParticleEmitter AddSplash(SceneObject mouth) => mouth.Add("Splash", new ParticleEmitter
    {
        Sprites = [PotionsArt.Picture("soup-drop")],
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.1f,
        Burst = 12,
        Life = (0.45f, 0.7f),
        Shape = new BoxShape { Size = (1.6f, 0.2f) },
        Velocity = ((-2.4f, 2.4f), (3, 5)),
        Force = (0, -13),
        Size = (0.5f, 1.1f),
        StartColor = (Color.Parse("#d6f1fc"), Color.White),
        SizeOverLife = Curve.Line((0, 1), (1, 0.5f)),
        Order = OrderBeforeRim,
    }).Get<ParticleEmitter>()!;

    /// <summary>
    /// At 7 a second and 1.1 to 2 seconds of life, about 11 bubbles are in the air at once. In the
    /// last tenth of its life a bubble swells to 1.35 while it fades out, which looks like
    /// bursting.
    /// </summary>
    private static ParticleEmitter Bubbles(RandomColor color) => new()
    {
        Sprites = [PotionsArt.Picture("soup-bubble")],
        PlayOnEnable = false,
        Rate = 7,
        Life = (1.1f, 2),
        Shape = new BoxShape { Size = (3.2f, 0.3f) },
        Velocity = ((-0.25f, 0.25f), (0.8f, 1.7f)),
        Size = (0.35f, 1.05f),
        StartColor = color,
        SizeOverLife = Curve.Through((0, 0.1f), (0.25f, 1), (0.9f, 1.05f), (1, 1.35f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.9f, 0.95f), (1, 0)] },
        Order = Order,
    };
}
