/*
 * Builds the particle emitters of the soup room, a new one per call, so callers can play and place
 * each on its own. All but Steam set PlayOnEnable to false and stay still until something plays
 * them. Stream alone sets Loops to false, with a Duration of 0.4. Pairs such as (0.45f, 0.6f) are
 * ranges, while curves and gradients run over a particle's life from 0 to 1.
 */
namespace Playhouse.Games.Cooking;

/// <summary>All that rises and splashes over a soup.</summary>
internal static class SoupParticles
{
    /// <summary>
    /// Makes a new gradient at each read, so emitters share none. With a life of 0.7 s, alpha is
    /// 0.8 at 0.35 s.
    /// </summary>
    private static Gradient FadesOut => new() { Alphas = [(0, 1), (0.5f, 0.8f), (1, 0)] };

    /// <summary>Rings that widen on the surface.</summary>
    public static ParticleEmitter Rings() => new()
    {
        Sprites = [Content.Art("ring")],
        PlayOnEnable = false,
        Life = 0.7f,
        SizeOverLife = Curve.Line((0, 0.5f), (1, 2)),
        ColorOverLife = FadesOut,
    };

    /// <summary>
    /// The upward start and the downward force make an arc. Drops stay opaque for 80% of their
    /// life, so they vanish only near its end.
    /// </summary>
    public static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("splash")],
        PlayOnEnable = false,
        Life = (0.45f, 0.6f),
        Size = (0.25f, 0.5f),
        Velocity = ((-2.4f, 2.4f), (3, 4.6f)),
        Force = (0, -16),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.8f, 1), (1, 0)] },
    };

    /// <summary>Bubbles that swell on the surface, and burst.</summary>
    public static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("bubble")],
        PlayOnEnable = false,
        Shape = new RoundShape { Size = (2.4f, 0.36f) },
        Life = (0.7f, 1.2f),
        Size = (0.4f, 0.8f),
        Velocity = (0, (0.05f, 0.3f)),
        SizeOverLife = Curve.Through((0, 0), (0.3f, 0.8f), (0.92f, 1), (1, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.92f, 0.9f), (1, 0)] },
    };

    /// <summary>Soup that runs out of the ladle into the bowl.</summary>
    public static ParticleEmitter Stream() => new()
    {
        Sprites = [Content.Art("splash")],
        PlayOnEnable = false,
        Loops = false,
        Duration = 0.4f,
        Rate = 45,
        Life = 0.28f,
        Size = (0.45f, 0.7f),
        Velocity = ((-0.5f, -0.2f), -1),
        Force = (0, -14),
    };

    /// <summary>
    /// Grains already start downwards, and the force speeds them up. The box spreads them 0.7 wide.
    /// </summary>
    public static ParticleEmitter Pepper() => new()
    {
        Sprites = [Content.Art("pepper-grain")],
        InWorld = true,
        PlayOnEnable = false,
        Shape = new BoxShape { Size = (0.7f, 0.1f) },
        Life = (0.5f, 0.8f),
        Size = (0.9f, 1.6f),
        Velocity = ((-0.5f, 0.5f), (-2, -1)),
        Force = (0, -7),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.8f, 1), (1, 0)] },
    };

    /// <summary>
    /// Alpha starts at 0, so puffs don't pop up: one that lives 2 s peaks at 0.5 s. PrewarmTime
    /// equals the mean life, so steam is there from the start.
    /// </summary>
    public static ParticleEmitter Steam(float width, float rate) => new()
    {
        Sprites = [Content.Art("puff")],
        Shape = new BoxShape { Size = (width, 0.1f) },
        PrewarmTime = 2,
        Rate = rate,
        Life = (1.6f, 2.4f),
        Size = (0.6f, 1),
        Turn = (0, 360),
        Spin = (-25, 25),
        Velocity = ((-0.12f, 0.12f), (0.5f, 0.9f)),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.5f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.25f, 0.7f), (1, 0)] },
    };
}
