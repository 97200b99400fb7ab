namespace Playhouse.Games.Boats;

/// <summary>Tiny pictures of his food that fall from the hero's mouth while he eats. Sizes and speeds fit a hero at full size.</summary>
internal static class Crumbs
{
    /// <summary>Seconds until the last crumb is gone.</summary>
    public const float Seconds = 2.8f;

    private const float ChewSeconds = 1.3f;
    private const int BeforeFace = 6;

    public static SceneObject Make(Sprite food) => new("Crumbs", new ParticleEmitter
    {
        Sprites = [food],
        Order = BeforeFace,
        Shape = new ConeShape { Opening = 120, Width = 2.2f },
        Loops = false,
        StartDelay = 0.45f,
        Duration = ChewSeconds,
        Rate = 11,
        Life = (0.5f, 0.8f),
        Speed = (5, 11),
        Size = (0.35f, 0.7f),
        Turn = (0, 360),
        Force = (0, -42),
        ColorOverLife = new Gradient { Alphas = [(0.8f, 1), (1, 0)] },
    });
}
