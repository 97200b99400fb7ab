namespace Playhouse.Games.Boats;

/// <summary>What water does where something falls into it.</summary>
internal static class HarborSplash
{
    private const float WaveWidth = 2;
    private const float WaveSpeed = 2.4f;

    /// <summary>Drops that fly up from its origin.</summary>
    public static Template Template => new("Splash", static () => new SceneObject("Splash", new ParticleEmitter
    {
        Sprites = [Content.Art("drop")],
        Shape = new ConeShape { Opening = 50, Width = 0.6f },
        Loops = false,
        Burst = 10,
        Life = (0.5f, 0.8f),
        Speed = (3, 6),
        Size = (0.6f, 1.5f),
        Force = (0, -13),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
    }));

    /// <summary>A finger throws drops, and a wave that rocks the boats.</summary>
    public static void Throw(WaterSurface water, Vector2 at)
    {
        water.Wave(at, WaveWidth, WaveSpeed);
        water.SplashAt(at);
        Content.Sound("drop").PlayOnce();
    }
}
