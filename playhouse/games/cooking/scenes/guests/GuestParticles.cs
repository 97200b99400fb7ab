namespace Playhouse.Games.Cooking;

/// <summary>What a hot or funny meal drives out of a guest.</summary>
internal static class GuestParticles
{
    /// <summary>Steam that blows out of an ear.</summary>
    /// <param name="side">1 blows to the right.</param>
    public static ParticleEmitter Steam(float side) => new()
    {
        Sprites = [Content.Art("puff")],
        PlayOnEnable = false,
        Loops = false,
        StartDelay = 0.35f,
        Duration = 0.75f,
        Rate = 20,
        Life = (0.5f, 0.8f),
        Size = (0.5f, 0.8f),
        Velocity = (side < 0 ? (-2.6f, -1.6f) : (1.6f, 2.6f), (0.8f, 1.6f)),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.6f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.5f, 0.8f), (1, 0)] },
    };

    /// <summary>Tears of laughter that fly from the outer corner of an eye.</summary>
    /// <param name="side">1 blows to the right.</param>
    public static ParticleEmitter Tears(float side) => new()
    {
        Sprites = [Content.Art("puff")],
        PlayOnEnable = false,
        Loops = false,
        StartDelay = 0.25f,
        Duration = 1,
        Rate = 16,
        Life = (0.6f, 0.8f),
        Size = (0.2f, 0.32f),
        StartColor = Color.Parse("#7cc8ff"),
        Velocity = (side < 0 ? (-3, -1.2f) : (1.2f, 3), (1.6f, 2.8f)),
        Force = (0, -9),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.7f, 1), (1, 0)] },
    };
}
