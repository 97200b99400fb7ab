namespace Playhouse.Gameplay;

/// <summary>Stars, sparks and confetti.</summary>
public static class Bursts
{
    public static Color Gold { get; } = Color.Parse("#ffd34e");

    public static Color[] PartyColors { get; } =
        [.. ((string[])["#f2645a", "#ffd34e", "#6fd3b5", "#5fb4e0", "#a98be0", "#ff9fb6"]).Select(Color.Parse)];

    private static Gradient FadesOut => new() { Alphas = [(0, 1), (0.7f, 1), (1, 0)] };

    /// <summary>For a particle's start color: each particle gets one of the <see cref="PartyColors"/>.</summary>
    public static Gradient RandomPartyColors =>
        new([.. PartyColors.Select((color, i) => (ColorKey)(i / (PartyColors.Length - 1f), color))]);

    /// <summary>The stars for something done right, once, at a point of the world.</summary>
    /// <param name="parent">What they go with.</param>
    /// <param name="at">Their middle.</param>
    /// <param name="color">Half of them have it.</param>
    public static void BurstStars(this SceneObject parent, Vector3 at, Color? color = null)
    {
        var stars = Stars();
        if (color is { } own)
            stars.Get<ParticleEmitter>()!.StartColor = new Gradient((0, own), (0.5f, own), (0.55f, Gold), (1, Color.White));
        parent.Add(stars, parent.Transform.ToLocal(at)).Destroy(delay: 1.5f);
    }

    /// <summary>Bursts whenever it is switched on, and switches itself off.</summary>
    public static SceneObject Stars()
    {
        var stars = Sparkle.Stars();
        stars.PlayOnEnable = true;
        stars.Loops = false;
        stars.DeactivatesWhenDone = true;
        stars.Burst = 22;
        stars.Duration = 0.1f;
        stars.Speed = (2, 5);
        stars.Size = (0.8f, 1.5f);
        stars.Shape = new RoundShape { Size = (1.4f, 1.4f) };
        stars.Force = (0, -3);
        stars.Order = SortingOrders.Bursts;
        return new SceneObject("Stars", stars);
    }

    /// <param name="delay">Seconds after it was switched on.</param>
    public static ParticleEmitter Firework(Color color, float delay) => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("little-star"), Content.Art("twinkle")],
        Shape = new RoundShape { Size = (0.8f, 0.8f), IsHollow = true },
        Loops = false,
        StartDelay = delay,
        Burst = 28,
        Life = (0.9f, 1.2f),
        Speed = (1.8f, 3.2f),
        Size = (0.8f, 1.25f),
        Spin = (-150, 150),
        Force = (0, -0.8f),
        StartColor = new Gradient((0.4f, Color.Lerp(color, Color.White, 0.2f)), (0.45f, Gold), (0.75f, Gold), (0.85f, Color.White)),
        SizeOverLife = Curve.Through((0, 0.25f), (0.4f, 1), (1, 0.4f)),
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
        StartColor = RandomPartyColors,
        ColorOverLife = FadesOut,
    };
}
