/*
 * Sets up an emitter that throws one burst of flakes and puffs, of as many pieces as the caller
 * asks for.
 */
namespace Playhouse.Games.Cars;

/// <summary>Snow that flies up where something plunges into it.</summary>
internal static class SnowPuff
{
    /// <summary>
    /// Each piece starts at half its size, is full at 0.3 of its life, and fades only in the second
    /// half.
    /// </summary>
    public static ParticleEmitter Make(int count = 14) => new ParticleEmitter
    {
        Sprites = [Content.Art("cars_winter/snow-puff"), Content.Art("cars_winter/flake-a"), Content.Art("cars_winter/snow-puff")],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new RoundShape { Size = (2.4f, 1.2f) },
        Life = (0.5f, 1),
        Speed = (3, 9),
        Size = (1, 2.6f),
        Turn = (0, 360),
        Velocity = (0, (4, 9)),
        Force = (0, -16),
        SizeOverLife = Curve.Through((0, 0.5f), (0.3f, 1), (1, 0.3f)),
        ColorOverLife = new Gradient { Alphas = [(0.5f, 1), (1, 0)] },
    }.BurstsOnce(count);
}
