using Playhouse.Gameplay;

namespace Playhouse.Games.Planes;

/// <summary>Tiny clouds behind the runway, which whirl aside one after the other on the first way up.</summary>
internal static class PuffField
{
    private const float Width = 35;

    /// <summary>Where they begin: before the first building site, and behind it.</summary>
    private static readonly float[] _fields = [45, 107];

    private static readonly Clip _drifts = SkyClipBuilder.Rest(3, SkyClipBuilder.Bobs(3, 0.15f), SkyClipBuilder.Sways(Clip.Middle, 3, 5));

    public static void AddTo(SceneObject root)
    {
        foreach (var from in _fields)
            root.Add("Puffs", at: (from, 2), new Spawn
            {
                _spawnSquare = (Width, 16),
                _sectorSize = 5,
                _objects = [new Template("Puffling", MakePuffling)],
                _generateRandomly = true,
                _positionOffset = 1.2f,
            });
    }

    /// <summary>A burst of small ones, whenever it is switched on.</summary>
    public static SceneObject Cloud() => new("Puffs", new ParticleEmitter
    {
        Sprites = [Content.Art("trail-puff")],
        Loops = false,
        Rate = 0,
        Burst = 7,
        Duration = 0.1f,
        Life = (0.5f, 1),
        Speed = (1, 3),
        Size = (0.5f, 1.2f),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (0.5f, 0.7f), (1, 0)] },
    })
    { Active = false };

    private static SceneObject MakePuffling() => new("Puffling",
        new SpriteRenderer { Sprite = Content.Art("puffling") },
        new CircleCollider { Radius = TouchArea.Fingertip / 2, IsTrigger = true },
        new CornerTouchFilter(),
        new ClipPlayer { First = _drifts },
        new PuffCloud { _sound = Content.Sound("cloud-puff") })
    { Layer = Layers.SkyThings };
}
