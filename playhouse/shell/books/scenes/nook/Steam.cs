using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>Rises from a teapot, and in a cloud when it whistles.</summary>
internal sealed class Steam : Component
{
    internal ParticleEmitter _puffs = null!;

    public static ParticleEmitter Make() => new()
    {
        Sprites = [Content.Art("puff")],
        Rate = 1.6f,
        PrewarmTime = 3,
        Life = (1.8f, 2.8f),
        Size = (0.3f, 0.45f),
        Turn = (0, 360),
        Spin = (-30, 30),
        Velocity = ((0.02f, 0.16f), (0.35f, 0.5f)),
        SizeOverLife = Curve.Through((0, 0.5f), (0.3f, 1), (1, 2.2f)),
        StartColor = Color.Parse("#ffffffb0"),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.2f, 0.8f), (1, 0)] },
    };

    public void Puff() => _puffs.Emit(2);
}
