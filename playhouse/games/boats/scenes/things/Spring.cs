/*
 * Builds a spring from a jet, which is a trigger box with an upward force, a hum and three
 * particle emitters, and from a toy that floats over it. All heights are measured from the water
 * line, because the root is placed there. The root's ObjectView switches its children off once the
 * camera is 15 units away (25 - 10).
 */
namespace Playhouse.Games.Boats;

/// <summary>A spring in the sea. Its jet juggles a rubber toy.</summary>
internal static class Spring
{
    /// <summary>How high above the water line it lifts toys.</summary>
    private const float Height = 1.1f;

    /// <summary>Where it rises, seen from the water line.</summary>
    private const float Source = -3.4f;
    private const float Width = 1.5f;
    private const float Reach = 14;

    /// <summary>
    /// The toy is made inside the lambda, so every spring gets one of its own, and none is built
    /// before its template is used.
    /// </summary>
    public static Template[] All { get; } =
    [
        new("Spring with a duck", static () => Make(RubberToys.MakeDuck())),
        new("Spring with a crocodile", static () => Make(RubberToys.MakeCrocodile())),
    ];

    private static SceneObject Make(SceneObject toy)
    {
        // The box reaches from Source to Height: it is 1.1 + 3.4 = 4.5 high, and its middle is at
        // (1.1 - 3.4) / 2 = -1.15.
        var jet = new SceneObject("Jet",
            new BoxCollider { Size = (Width, Height - Source), Offset = (0, (Height + Source) / 2), IsTrigger = true },
            new ToyForce { _value = (0, 6.4f) },
            new SoundSource { Clip = Content.Sound("spring-hums"), Loops = true, PlayOnEnable = true, Reach = Reach, Volume = 0.5f });
        jet.Add("Bubbles", at: (0, Source), Bubbles());
        jet.Add("Drops", Drops());
        jet.Add("Foam", Foam());
        var spring = new SceneObject("Spring", new SceneObject("Water", jet),
            new CollectibleObjectDisabler { _objects = jet },
            new ObjectView { disableChildren = true, width = -10 });
        spring.Transform.LocalPosition = (0, SeaScene.WaterLine);
        // The toy hangs on the spring and not on the jet, so switching off the jet leaves the toy
        // alone.
        spring.Add(toy, at: (0.1f, 0.5f, LooseThings.Depth));
        return spring;
    }

    private static ParticleEmitter Bubbles() => new()
    {
        Sprites = [Content.Art("bubble-small")],
        Order = SeaSortingOrders.Water - 1,
        Shape = new BoxShape { Size = (0.7f, 0.2f) },
        Rate = 16,
        PrewarmTime = 2,
        Life = (1.1f, 1.5f),
        Size = (0.25f, 0.75f),
        Velocity = ((-0.25f, 0.25f), (2.2f, 2.9f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.15f, 1), (0.85f, 1), (1, 0)] },
    };

    /// <summary>
    /// A drop that starts straight up at 5.4 against a pull of 11 rises about 1.3 units, and one at
    /// 3.4 about half a unit.
    /// </summary>
    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = SeaSortingOrders.Water - 1,
        Shape = new ConeShape { Opening = 34, Width = 0.7f },
        Rate = 26,
        PrewarmTime = 1,
        Life = (0.6f, 0.9f),
        Speed = (3.4f, 5.4f),
        Size = (0.3f, 0.75f),
        Force = (0, -11),
        ColorOverLife = new Gradient { Alphas = [(0.75f, 1), (1, 0)] },
    };

    private static ParticleEmitter Foam() => new()
    {
        Sprites = [Content.Art("spray")],
        Order = SeaSortingOrders.Water + 1,
        Shape = new BoxShape { Size = (1.3f, 0.1f) },
        Rate = 12,
        PrewarmTime = 1,
        Life = (0.6f, 0.9f),
        Speed = (0.2f, 0.7f),
        Size = (0.5f, 0.9f),
        Turn = (0, 360),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.2f, 0.9f), (0.7f, 0.8f), (1, 0)] },
    };
}
