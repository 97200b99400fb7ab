namespace Playhouse.Games.Boats;

/// <summary>What comes out of a boat by itself: steam, spray and bubbles.</summary>
internal static class BoatPuffs
{
    // Behind the hull and whoever sits in it.
    private const int Order = -35;

    /// <summary>Rises, and is left behind by a boat under way.</summary>
    public static ParticleEmitter Steam => new()
    {
        Sprites = [Content.Art("boats/steam")],
        Order = Order,
        Rate = 1.6f,
        RatePerUnit = 0.7f,
        Life = (1, 1.8f),
        Size = (0.7f, 1.1f),
        Turn = (-20, 20),
        Velocity = ((-0.6f, 0.2f), (1.8f, 3)),
        SizeOverLife = Curve.Line((0, 0.5f), (1, 1.7f)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 0.9f), (1, 0)] },
    };

    /// <summary>Thrown up behind by a propeller that is barely under water.</summary>
    public static ParticleEmitter Jet => new()
    {
        Sprites = [Content.Art("boats/spray"), Content.Art("boats/drop")],
        Order = Order,
        RatePerUnit = 4,
        Shape = new ConeShape { Opening = 30, Width = 0.5f, Angle = 28 },
        Life = (0.4f, 0.8f),
        Speed = (5, 9),
        Size = (0.5f, 1.3f),
        Turn = (0, 360),
        Force = (0, -9),
        ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.5f, 0.8f), (1, 0)] },
    };

    public static ParticleEmitter Bubbles => new()
    {
        Sprites = [Content.Art("boats/bubble-small")],
        Order = Order,
        Shape = new BoxShape { Size = (1, 1) },
        Rate = 1,
        RatePerUnit = 0.8f,
        Life = (1.2f, 2.4f),
        Size = (0.5f, 1.3f),
        Velocity = ((-0.3f, 0.3f), (0.5f, 1.1f)),
        SizeOverLife = Curve.Line((0, 0.4f), (0.3f, 1)),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.1f, 1), (0.9f, 1), (1, 0)] },
    };

    /// <summary>Lets the boat puff while it moves, and more at each tap.</summary>
    /// <param name="part">The part of the drawing where it comes out.</param>
    /// <returns>What was added.</returns>
    public static ParticleEmitter AddTo(SceneObject boat, string part, ParticleEmitter puffs, int atTap, bool alsoUnderWater = true)
    {
        var moves = boat.Get<BoatsAnimation>()!;
        PartOf(boat, part).Add("Puffs", puffs);
        moves.particle = [.. moves.particle, puffs];
        moves.canOffParticleUnderWater = !alsoUnderWater;
        boat.Get<BoatDrag>()!._onClick.Add(() => puffs.Emit(atTap));
        return puffs;
    }

    /// <summary>Lets a motor puff, and bubble instead while its exhaust is under water.</summary>
    /// <param name="part">The part of the drawing that is the exhaust.</param>
    public static void AddMotor(SceneObject boat, string part, ParticleEmitter puffs, int atTap)
    {
        var exhaust = PartOf(boat, part);
        var bubbles = Bubbles;
        bubbles.Emits = false;
        exhaust.Add("Puffs", puffs);
        exhaust.Add("Bubbles", bubbles);
        var motor = boat.Add(new MotorShipParticles
        {
            _surfaceParticles = puffs,
            _underwaterParticles = bubbles,
            _particleChangePosition = exhaust.Transform,
        });
        boat.Get<BoatDrag>()!._onClick.Add(() => motor.Puff(atTap));
    }

    private static SceneObject PartOf(SceneObject boat, string part) =>
        boat.Get<BoatsAnimation>()!.boatsAnimator.Get<Figure>()!.Part(part);
}
