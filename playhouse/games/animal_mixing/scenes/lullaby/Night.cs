using Playhouse.Gameplay;

namespace Playhouse.Games.AnimalMixing;

/// <summary>What comes over the nursery when the lamp is out.</summary>
internal static class Night
{
    /// <summary>Over the room and its furniture, under the hints and the sheep.</summary>
    public const int Order = 20;

    private static readonly Vector2[] _wholePicture = [(-10, -6), (10, -6), (10, 6), (-10, 6)];

    private static Gradient ComesAndGoes => new() { Alphas = [(0, 0), (0.2f, 1), (0.7f, 1), (1, 0)] };

    /// <param name="sleeper">Where the Zs rise from.</param>
    public static SceneObject Make(Vector2 sleeper)
    {
        var night = new SceneObject("Night", new SortingGroup { Order = Order });
        var veil = night.Add("Veil").Add(new PolygonRenderer { Points = _wholePicture, Color = LullabySceneEffects.Bright });
        var dreams = night.Add("Dreams");
        dreams.Add("Stars", at: (0, 3.2f), Stars());
        dreams.Add("Zs", at: sleeper, Zs());
        dreams.Active = false;
        night.Add(new LullabySceneEffects { blackOut = veil, rearParticles = dreams });
        return night;
    }

    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("little-star"), Content.Art("twinkle")],
        Shape = new BoxShape { Size = (19, 4) },
        Rate = 6,
        Life = (3, 5),
        Size = (0.35f, 0.75f),
        Spin = (-25, 25),
        Velocity = ((-0.1f, 0.1f), (0.05f, 0.2f)),
        StartColor = (Bursts.Gold, Color.Parse("#fff6e3")),
        SizeOverLife = Curve.Through((0, 0.3f), (0.5f, 1), (1, 0.3f)),
        ColorOverLife = ComesAndGoes,
    };

    private static ParticleEmitter Zs() => new()
    {
        Sprites = [Content.Art("night-zzz")],
        Rate = 0.9f,
        Life = 3,
        Turn = (-12, 12),
        Velocity = (0.4f, 0.55f),
        SizeOverLife = Curve.Line((0, 0.4f), (1, 1.15f)),
        ColorOverLife = ComesAndGoes,
    };
}
