using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>The sponge's foam.</summary>
internal static class Foam
{
    private static readonly Gradient _fadesOut = new() { Alphas = [(0, 1), (0.7f, 1), (1, 0)] };

    public static ParticleEmitter AtFinger() => new()
    {
        Sprites = [Content.Art("garage/foam-a"), Content.Art("garage/foam-b"), Content.Art("garage/drop")],
        Order = SortingOrders.Bursts,
        PlayOnEnable = false,
        Rate = 45,
        Life = (0.5f, 1),
        Size = (0.5f, 1),
        Spin = (-60, 60),
        Shape = new RoundShape { Size = (0.9f, 0.7f) },
        Speed = (0.3f, 1.6f),
        Force = (0, -4),
        SizeOverLife = Curve.Through((0, 0.3f), (0.3f, 1), (1, 0.7f)),
        ColorOverLife = _fadesOut,
    };

    /// <summary>One burst, which covers a whole picture for a moment.</summary>
    public static ParticleEmitter OverAll(string picture) => new()
    {
        Sprites = [Content.Art($"garage/{picture}")],
        Order = SortingOrders.Bursts,
        PlayOnEnable = false,
        Loops = false,
        Burst = 110,
        MaxCount = 110,
        Life = (0.7f, 1.3f),
        Size = (1.2f, 2.4f),
        Turn = (0, 360),
        Speed = (0, 0.4f),
        SizeOverLife = Curve.Through((0, 0), (0.25f, 1), (1, 0.6f)),
        ColorOverLife = _fadesOut,
    };
}
