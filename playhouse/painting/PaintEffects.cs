/*
 * Registers five particle templates by key, each a factory for a scene object around one emitter,
 * built by one of three recipes: falling puffs, a spreading mist, or twirling pictures. The
 * recipes leave the start color unset, since it is given to the emitter once a tool has made its
 * effect.
 */
using Playhouse.Gameplay;

namespace Playhouse.Painting;

/// <summary>What flies off a tool while it paints. Each effect takes the color of the paint.</summary>
internal static class PaintEffects
{
    public const string Pencil = "Vizav Erazo/PencilParticle";
    public const string Brush = "Vizav Erazo/BrushParticle";
    public const string Spray = "Vizav Erazo/SprayParticle";
    public const string Scatter = "Vizav Erazo/ScatterParticle";
    public const string Wipe = "Vizav Erazo/WipeParticle";

    /// <summary>
    /// Alpha hardly drops in the first half of a life, from 1 to 0.9, and is gone at the end. One
    /// instance serves each falling emitter, so changing it changes them together.
    /// </summary>
    private static readonly Gradient _fadesOut = new() { Alphas = [(0, 1), (0.5f, 0.9f), (1, 0)] };

    public static void Register()
    {
        Register(Pencil, static () => Falling("puff", size: (0.06f, 0.12f), rate: 50));
        Register(Brush, static () => Falling("puff", size: (0.12f, 0.24f), rate: 40));
        Register(Spray, Mist);
        Register(Scatter, static () => Twirling("little-star"));
        Register(Wipe, static () => Twirling("twinkle"));
    }

    /// <summary>
    /// The emitter is made inside the factory, so its picture is not asked for during registration.
    /// </summary>
    private static void Register(string key, Func<ParticleEmitter> make) =>
        Templates.Register(key, () => new SceneObject(key, make()), "shared/particles");

    /// <summary>Particles that fall down, such as crumbs and drops.</summary>
    private static ParticleEmitter Falling(string picture, RandomRange size, float rate) => new()
    {
        Sprites = [Content.Art(picture)],
        Order = SortingOrders.Bursts,
        Rate = rate,
        Life = (0.5f, 0.8f),
        Size = size,
        Shape = new RoundShape { Size = (0.3f, 0.3f) },
        Speed = (1.5f, 3.5f),
        Force = (0, -9),
        ColorOverLife = _fadesOut,
    };

    /// <summary>
    /// Each puff grows while it fades: one of size 0.4 starts at 0.2 and ends at 0.64.
    /// </summary>
    private static ParticleEmitter Mist() => new()
    {
        Sprites = [Content.Art("puff")],
        Order = SortingOrders.Bursts,
        Rate = 40,
        Life = (0.3f, 0.6f),
        Size = (0.2f, 0.4f),
        Shape = new RoundShape { Size = (0.3f, 0.3f) },
        Speed = (0.4f, 1.2f),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.6f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.5f), (1, 0)] },
    };

    /// <summary>
    /// These shrink to nothing instead of fading, so they have no color over life.
    /// </summary>
    private static ParticleEmitter Twirling(string picture) => new()
    {
        Sprites = [Content.Art(picture)],
        Order = SortingOrders.Bursts,
        Rate = 36,
        Life = (0.5f, 0.9f),
        Size = (0.4f, 0.8f),
        Spin = (-180, 180),
        Shape = new RoundShape { Size = (0.4f, 0.4f) },
        Speed = (1.5f, 3.5f),
        SizeOverLife = Curve.Line((0, 1), (1, 0)),
    };
}
