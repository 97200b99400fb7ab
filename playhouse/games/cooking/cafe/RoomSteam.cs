namespace Playhouse.Games.Cooking;

/// <summary>The steam out of which the things of a room come, and into which they go.</summary>
internal sealed class RoomSteam : Component
{
    /// <summary>Areas of the steam: over the worktop, and over what stands in its middle.</summary>
    private static readonly (Vector2 Middle, Vector2 Size, int Puffs)[] _areas = [((0, -4.1f), (16, 1.8f), 34), ((0, -0.8f), (4, 5), 22)];

    private ParticleEmitter[] _puffs = [];

    public static RoomSteam AddTo(SceneObject root)
    {
        var steam = root.Add("Steam");
        foreach (var (middle, size, puffs) in _areas)
            steam.Add("Puffs", at: middle, Puffs(size, puffs));
        return steam.Add(new RoomSteam());
    }

    protected override void OnWake() => _puffs = [.. SceneObject.GetAllBelow<ParticleEmitter>()];

    public void Rise(Color color)
    {
        foreach (var puffs in _puffs)
        {
            puffs.StartColor = new Gradient((0, Color.White), (1, Color.Lerp(Color.White, color, 0.4f)));
            puffs.Play();
        }
    }

    private static ParticleEmitter Puffs(Vector2 size, int count) => new()
    {
        Sprites = [Content.Art("shared/puff")],
        Order = CafePlaces.WishOrder,
        PlayOnEnable = false,
        Loops = false,
        Burst = count,
        Duration = 0.1f,
        Shape = new BoxShape { Size = size },
        Life = (0.35f, 0.6f),
        Size = (1.5f, 2.8f),
        Velocity = ((-0.6f, 0.6f), (0.4f, 1.6f)),
        SizeOverLife = Curve.Through((0, 0.8f), (0.25f, 1.05f), (1, 1.3f)),
        ColorOverLife = new Gradient { Alphas = [(0, 1), (0.5f, 0.9f), (1, 0)] },
    };
}
