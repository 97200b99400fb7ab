namespace Playhouse.Games.Cars;

/// <summary>Snow in all of the picture, from its first frame on, and ahead of the quickest car.</summary>
internal static class Snowfall
{
    // From its height down to the middle of the picture.
    private const float Below = -62;

    private const float Life = 3;

    /// <param name="camera">The snow goes along with it.</param>
    public static SceneObject Make(Transform camera) => new("Snowfall", new SnowFollow { targetFollow = camera },
        Flakes("Far flakes", depth: 30, (190, 60), rate: 90, size: (2, 3.2f), RoadSortingOrders.Air),
        Flakes("Near flakes", depth: 0, (130, 36), rate: 70, size: (2, 4), RoadSortingOrders.Ground - 1));

    /// <param name="area">The flakes appear all over it: those that fell from the picture's top would be left behind.</param>
    private static SceneObject Flakes(string name, float depth, Vector2 area, float rate, RandomRange size, int order)
    {
        var flakes = new SceneObject(name, new ParticleEmitter
        {
            Sprites = [Content.Art("cars_winter/flake-a"), Content.Art("cars_winter/flake-b"), Content.Art("cars_winter/flake-b")],
            Order = order,
            Shape = new BoxShape { Size = area },
            Rate = rate,
            MaxCount = 300,
            PrewarmTime = Life,
            Life = (Life * 0.6f, Life),
            Size = size,
            Turn = (0, 360),
            Spin = (-60, 60),
            Velocity = ((-3, 0), (-7, -4)),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.8f, 1), (1, 0)] },
        });
        flakes.Transform.LocalPosition = (area.X / 4, Below, depth);
        return flakes;
    }
}
