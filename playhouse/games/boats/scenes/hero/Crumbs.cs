namespace Playhouse.Games.Boats;

/// <summary>What falls from the hero's mouth while he eats: tiny pictures of his food.</summary>
internal static class Crumbs
{
    /// <summary>Until the last one is gone.</summary>
    public const float Seconds = 2.8f;

    private const float ChewSeconds = 1.3f;

    public static SceneObject Make(Sprite food) => new("Crumbs", new ParticleEmitter
    {
        Sprites = [food],
        Order = SeaOrders.Water - 1,
        Shape = new ConeShape { Opening = 110, Width = 0.25f },
        Loops = false,
        StartDelay = 0.45f,
        Duration = ChewSeconds,
        Rate = 13,
        Life = (0.5f, 0.8f),
        Speed = (1, 2.4f),
        Size = (0.12f, 0.24f),
        Turn = (0, 360),
        Force = (0, -9),
        ColorOverLife = new Gradient { Alphas = [(0.8f, 1), (1, 0)] },
    });
}
