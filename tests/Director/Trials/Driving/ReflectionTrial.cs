using Director.Trials.Driving;
using Playhouse.Core;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>A still lake mirrors its shore, and the boat that fingers pull about.</summary>
internal sealed class ReflectionTrial : Trial
{
    private const float WaterLine = -1;

    private static readonly (string Drawing, Vector2 At, float Size, string Sound)[] _shore =
    [
        ("far-sun", (-4.2f, 4.6f), 0.6f, "sparkle"),
        ("meadow/cloud", (2.6f, 5.2f), 0.6f, "pop"), ("meadow/cloud", (7.2f, 4.4f), 0.8f, "pop"),
        ("tree", (-8.3f, 1.75f), 0.6f, "rustle"), ("tree", (-6.4f, 1.9f), 0.8f, "rustle"),
        ("tree", (8.7f, 1.6f), 0.6f, "rustle"), ("house", (6.2f, 1.85f), 0.8f, "knock"),
        ("shared/mushroom", (-4.6f, 0.45f), 0.45f, "boing"), ("flower", (3.6f, 0.5f), 0.45f, "meadow/flower"),
    ];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        root.Add("Mirror", new Camera { Depth = -1, Layers = ~ObjectLayers.Mask("Water") },
            new WorldSpaceReflection { _reflectionVisibility = 0.7f, _reflectionMagnitude = 0.012f });
        var (lake, ripples) = (Lake(), Ripples());
        AddSky(root, lake);
        root.Add("Mountains", at: (0, WaterLine + 1.4f), new SpriteRenderer { Sprite = Art("mountains") });
        root.Add("Hill", at: (0, WaterLine + 0.62f), new SpriteRenderer { Sprite = Art("hill") });
        foreach (var (drawing, at, size, sound) in _shore)
            root.Add(Figure(drawing, size), at: (at.X, WaterLine + at.Y)).Add(new TouchReaction { _sound = Sound(sound) });

        root.Add("Splashes", at: (0, WaterLine - 2.4f), new BoxCollider { Size = (24, 4.8f), IsTrigger = true },
            new SplashedWater { _water = lake, _sound = Sound("drop"), _ripples = ripples });
        root.Add("Ends", new EdgeCollider { Points = [(-9.6f, 9), (-9.6f, -5.4f), (9.6f, -5.4f), (9.6f, 9), (-9.6f, 9)] });
        root.Add(Sailboat.Make(scale: 0.7f), at: (-1, WaterLine + 1.2f));
        root.Add("Lake", at: (0, WaterLine), lake).Layer = ObjectLayers.Find("Water");
        root.Add("Ripples", ripples);
    }

    private static WaterSurface Lake()
    {
        var material = new Material(WorldSpaceReflection.Water);
        var lake = new WaterSurface
        {
            Size = (24, 5),
            Swell = 0.02f,
            Buoyancy = 2.5f,
            Color = Color.Parse("#8fd8f0"),
            DeepColor = Color.Parse("#3fa7d6"),
            LineWidth = 0.05f,
            Material = material,
            Splash = SplashedWater.Drops(),
            SplashSound = Sound("splash"),
        };
        material.NumberTo("_Phase", 1, 12).Ease(Ease.Linear).Endless().BoundTo(lake);
        return lake;
    }

    private static ParticleEmitter Ripples() => new()
    {
        Sprites = [Art("ripple")],
        PlayOnEnable = false,
        Life = 1.4f,
        SizeOverLife = Curve.Line((0, 0.2f), (1, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
    };

    /// <summary>A finger in the air, or on a hill, raises a wind, which rocks the boat.</summary>
    private static void AddSky(SceneObject root, WaterSurface lake)
    {
        var sky = SkyGradient.Make(5.4f, WaterLine,
            new Gradient((0, Color.Parse("#7cc8f0")), (0.6f, Color.Parse("#c4e9fa")), (1, Color.Parse("#fff6e3"))));
        root.Add("Sky", sky, new BoxCollider { Size = (19.2f, 10.8f), IsTrigger = true }, new TouchReaction
        {
            _sound = Sound("whoosh"),
            _reaction = () => lake.Wave((Chance.Range(-8f, 8f), WaterLine), width: 3, speed: -3),
        });
    }
}
