namespace Playhouse.Games.Boats;

/// <summary>A sandbank that reaches up to the keels: a boat scrapes over it with more push.</summary>
internal static class Shallow
{
    /// <summary>The drawings of its hills.</summary>
    public static IReadOnlyList<string> Sands => ["shallow-a", "shallow-b", "shallow-c"];

    /// <summary>The distance from one hill to the next.</summary>
    private const float Distance = 4.5f;

    /// <summary>
    /// What boats slide over, from the floor on: gentle, so that no boat hops, and with so few corners that it is one solid piece. A keel
    /// could catch at the seam between two.
    /// </summary>
    private static readonly Vector2[] _slope =
        [(-15, 0), (-12.5f, 4.8f), (-9.5f, 6.5f), (-4.5f, 7.35f), (4.5f, 7.35f), (9.5f, 6.5f), (12.5f, 4.8f), (15, 0)];

    private static readonly (string Drawing, Vector2 At)[] _plants =
        [("coral-b", (-7, 4.1f)), ("weed-c", (-1.5f, 5)), ("coral-a", (5, 4.3f))];

    public static SceneObject Make()
    {
        string[] sands = [.. Sands];
        Chance.Shuffle(sands);
        var shallow = new SceneObject("Shallow") { Tag = ConstantsBoat.sandTag };
        foreach (var (i, sand) in sands.Index())
            shallow.Add("Sand", at: ((i - 1) * Distance, 0),
                new SpriteRenderer { Sprite = Content.Art(sand), FlipX = Chance.Half(), Order = SeaSortingOrders.Shallows }).LitBySky();
        foreach (var (drawing, at) in _plants)
            shallow.Add(SeabedDecor.Make(drawing, "rustle", size: 0.7f), at);
        shallow.Add(new PolygonCollider { Points = _slope });
        shallow.Add(new SandScrape { _sound = Content.Sound("sand-scrape") });
        shallow.Add(new SandParticles
        {
            _sandParticles = shallow.Add("Dust", Sand()).Get<ParticleEmitter>()!,
            _sandCollideParticles = shallow.Add("Burst", ThrownSand()).Get<ParticleEmitter>()!,
        });
        shallow.Add("More push", at: (0, _slope.Max(point => point.Y)), new BoxCollider { Size = (24, 5), IsTrigger = true },
            new ChangeBoatSpeed { _forceFactor = 20, _onSandForceFactor = 30 });
        return shallow;
    }

    private static ParticleEmitter ThrownSand()
    {
        var sand = Sand();
        sand.PlayOnEnable = sand.Loops = false;
        sand.Duration = 0.1f;
        sand.Rate = 0;
        sand.Burst = 14;
        sand.Speed = (0.8f, 2.6f);
        return sand;
    }

    private static ParticleEmitter Sand() => new()
    {
        Sprites = [Content.Art("spray")],
        Color = Color.Parse("#f3dfae"),
        Order = SeaSortingOrders.Water - 1,
        Rate = 22,
        Life = (0.5f, 1),
        Speed = (0.4f, 1.6f),
        Size = (0.4f, 0.9f),
        Turn = (0, 360),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.4f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0.8f), (1, 0)] },
    };
}
