namespace Playhouse.Games.Cars;

/// <summary>An icicle that hangs from its origin, until the car knocks against it.</summary>
internal static class Icicle
{
    // It falls slowly enough to be seen, and lies on the road before the next car comes.
    private const float Push = 300;

    public static SceneObject Make(float size)
    {
        var chips = Chips();
        var icicle = RoadScenery.Picture("cars_winter/icicle", default, RoadSortingOrders.OnRoad + 1);
        icicle.Transform.Scale *= size;
        icicle.Add("Chips", at: (0, -1), chips);
        icicle.Add(new BoxCollider { IsTrigger = true });
        icicle.Add(new Body { Kind = BodyKind.Static, GravityFactor = 2 });
        icicle.Add(new IceloopIcicleFallAndBreak
        {
            _speed = Push,
            _icePiecesParticle = chips,
            hitsAudioClips = [Content.Sound("cars_winter/icicle-hit-a"), Content.Sound("cars_winter/icicle-hit-b")],
            breaksAudioClips = [Content.Sound("cars_winter/icicle-break-a"), Content.Sound("cars_winter/icicle-break-b")],
        });
        return icicle;
    }

    private static ParticleEmitter Chips() => new ParticleEmitter
    {
        Sprites = [Content.Art("cars_winter/ice-chip")],
        Order = RoadSortingOrders.BeforeCar,
        Shape = new ConeShape { Opening = 150, Width = 0.5f },
        Life = (0.5f, 0.9f),
        Speed = (2, 5),
        Size = (0.8f, 1.6f),
        Turn = (0, 360),
        Spin = (-300, 300),
        Force = (0, -10),
        ColorOverLife = new Gradient { Alphas = [(0.6f, 1), (1, 0)] },
    }.BurstsOnce(9);
}
