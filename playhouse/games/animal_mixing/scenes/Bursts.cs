/*
 * Builds the particle effects of the games in code: a star burst, a firework, confetti and the
 * glow at the finger. Stars and FingerGlow adjust emitters from Sparkle.Stars and return whole
 * objects, while Firework and Confetti return bare emitters that the caller hangs on an object of
 * its own. They share the palette and the two gradients below.
 */
namespace Playhouse.Games.AnimalMixing;

/// <summary>Stars, sparks and confetti.</summary>
internal static class Bursts
{
    /// <summary>The pool of the stars that greet a thing at its place.</summary>
    public const string Paste = "paste";

    public static Color Gold { get; } = Color.Parse("#ffd34e");

    /// <summary>
    /// Celebration takes the entries 0, 2 and 4 for its three fireworks, so the palette must keep
    /// at least five colours.
    /// </summary>
    public static Color[] PartyColors { get; } = [.. ((string[])["#f2645a", "#ffd34e", "#6fd3b5", "#5fb4e0", "#a98be0", "#ff9fb6"]).Select(Color.Parse)];

    /// <summary>
    /// Opaque for the first 70 percent of a particle's life, then fading to nothing: confetti that
    /// lives 4 seconds starts to fade at 2.8. Each read makes a new gradient, so emitters don't
    /// share one.
    /// </summary>
    private static Gradient FadesOut => new() { Alphas = [(0, 1), (0.7f, 1), (1, 0)] };

    /// <summary>
    /// Spreads the palette evenly from 0 to 1; six colours land at 0, 0.2, 0.4, 0.6, 0.8 and 1. The
    /// divisor must stay a float, or whole-number division would put all but the last at 0, and it
    /// needs two colours or more.
    /// </summary>
    private static Gradient Motley => new([.. PartyColors.Select((color, i) => (ColorKey)(i / (PartyColors.Length - 1f), color))]);

    /// <summary>Bursts whenever it is switched on, and switches itself off.</summary>
    public static SceneObject Stars()
    {
        var stars = Sparkle.Stars();
        (stars.PlaysAtOnce, stars.Loops, stars.DeactivatesWhenDone) = (true, false, true);
        (stars.Burst, stars.Duration, stars.Speed, stars.Size) = (22, 0.1f, (2, 5), (0.8f, 1.5f));
        (stars.Shape, stars.Force, stars.Order) = (new RoundShape { Size = (1.4f, 1.4f) }, (0, -3), Orders.Bursts);
        return new SceneObject("Stars", stars);
    }

    /// <param name="delay">Seconds after it was switched on.</param>
    public static ParticleEmitter Firework(Color color, float delay) => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Shape = new RoundShape { Size = (0.3f, 0.3f) },
        Loops = false,
        StartDelay = delay,
        Burst = 70,
        Life = (1, 1.6f),
        Speed = (1, 3.6f),
        Size = (0.6f, 1.2f),
        Spin = (-150, 150),
        Force = (0, -1.5f),
        StartColor = (color, Color.Lerp(color, Color.White, 0.35f)),
        SizeOverLife = Curve.Through((0, 0.5f), (0.2f, 1), (1, 0.2f)),
        ColorOverLife = FadesOut,
    };

    /// <summary>Rains over the whole picture for a while, from above its upper edge.</summary>
    public static ParticleEmitter Confetti() => new()
    {
        Sprites = [Content.Art("confetti")],
        Shape = new BoxShape { Size = (19, 0.2f) },
        MaxCount = 200,
        Loops = false,
        Duration = 3,
        Rate = 45,
        Life = (3, 4),
        Size = (0.6f, 1),
        Turn = (0, 360),
        Spin = (-300, 300),
        Velocity = ((-0.6f, 0.6f), (-3.6f, -2.4f)),
        StartColor = Motley,
        ColorOverLife = FadesOut,
    };

    /// <summary>The light that goes with the finger.</summary>
    public static SceneObject FingerGlow()
    {
        // Two separate emitters, since the glow keeps emitting while the burst gives its 12 stars
        // once and doesn't loop.
        var (glow, burst) = (Sparkle.Stars(), Sparkle.Stars());
        (glow.Burst, glow.Rate, glow.RatePerUnit, glow.Speed) = (4, 8, 2, (0.4f, 1.4f));
        (burst.Burst, burst.Loops, burst.Speed) = (12, false, (1.5f, 4));
        // Starts without emitting, so no line is drawn until Emits is switched on. It tapers from
        // 0.5 to 0.05 units wide.
        var trail = new TrailLine
        {
            Emits = false,
            Sprite = Content.Art("glow"),
            Width = 0.5f,
            Widths = Curve.Line((0, 1), (1, 0.1f)),
            Colors = new Gradient(Color.White.WithAlpha(0.7f), Gold.WithAlpha(0)),
            Life = 0.3f,
        };
        // PointerParticle must get the very instances that hang on the three children, or it would
        // steer emitters that are not in the tree.
        return new SceneObject("FingerGlow", new SortingGroup { Order = Orders.FingerGlow },
            new PointerParticle { followParticle = glow, pressParticle = burst, trailRenderer = trail },
            new SceneObject("Trail", trail), new SceneObject("Glow", glow), new SceneObject("Burst", burst));
    }
}
