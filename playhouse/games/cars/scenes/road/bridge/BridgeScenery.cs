namespace Playhouse.Games.Cars;

/// <summary>
/// A wooden bridge over a river. Its origin is the road's level at its left end; the road stays level, and the river hides the
/// earth below it.
/// </summary>
internal static class BridgeScenery
{
    public const float Length = 72;

    private const float PillarGap = 18;

    // Before the first post, since the birds fly up early.
    private const float Heard = -15;

    public static SceneObject Make(RoadStyle style)
    {
        var bridge = new SceneObject("Bridge", CarTriggerZone.Between(Heard, Length), new BridgeSounds
        {
            birds = Content.Sound("cars/birds-flutter"),
            columnPass = Content.Sound("cars/columns"),
        });
        var below = bridge.Add("Below", new SortingGroup { Order = RoadSortingOrders.OnRoad });
        below.Add(River.FarSide(style, Length));
        for (var x = PillarGap / 2; x < Length; x += PillarGap)
            below.Add(RoadScenery.Picture("bridge-pillar", (x, BridgeDeck.Bottom), order: 0));
        below.Add(River.Water(style, Length));
        below.Add(BridgeDeck.Make(style, Length));
        AddPosts(below, bottom: BridgeDeck.FarRail);

        var front = bridge.Add("Front", new SortingGroup { Order = RoadSortingOrders.BeforeCar });
        front.Add(BridgeDeck.Rail(Length, bottom: BridgeDeck.Bottom - 0.2f));
        AddPosts(front, bottom: BridgeDeck.Bottom - 0.9f);
        front.Add(BridgeBirds.Make(top: BridgeDeck.Bottom + 2.75f));
        bridge.Add(Creaking());
        return bridge;
    }

    /// <summary>Planks that creak under the car. Between the pillars, dust trickles from them.</summary>
    private static SceneObject Creaking()
    {
        var dust = new ParticleEmitter[(int)(Length / PillarGap)];
        var planks = new SceneObject("Planks", CarTriggerZone.Between(0, Length), new BridgeParticlesController
        {
            _particles = dust,
            _audioClip = Content.Sound("cars/bridge-creak"),
            _soundIncreaseDeltaTime = 0.02f,
            _soundMax = 0.4f,
        });
        for (var i = 0; i < dust.Length; i++)
            planks.Add("Dust", at: ((i + 0.5f) * PillarGap, BridgeDeck.Bottom), dust[i] = Dust());
        return planks;
    }

    private static ParticleEmitter Dust() => new()
    {
        Sprites = [Content.Art("cars/dust")],
        Order = RoadSortingOrders.BeforeCar,
        StartColor = Color.Parse("#c08a50"),
        Shape = new BoxShape { Size = (PillarGap * 0.6f, 0) },
        Rate = 20,
        Life = (0.7f, 1.2f),
        Size = (0.8f, 2),
        Force = (0, -9),
        ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
    };

    /// <summary>Puts a post at both ends of a railing.</summary>
    private static void AddPosts(SceneObject side, float bottom)
    {
        side.Add(RoadScenery.Picture("bridge-post", (0, bottom), order: 0));
        side.Add(RoadScenery.Picture("bridge-post", (Length, bottom), order: 0));
    }
}
