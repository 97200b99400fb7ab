namespace Playhouse.Games.Cars;

/// <summary>What a car leaves behind it: dust under its wheels, puffs from its exhaust, and stars when it is quick.</summary>
internal static class CarSmoke
{
    /// <summary>Dust where the wheel touches the road. The drive says how much.</summary>
    public static SceneObject UnderWheel(SceneObject wheel)
    {
        var smoke = new SceneObject("Smoke" + wheel.Name.Replace(ConstantsCars.Wheel, ""), new ParticleEmitter
        {
            Sprites = [Content.Art("cars/dust")],
            Order = 4,
            Life = (0.5f, 0.9f),
            Size = (1.6f, 2.6f),
            Turn = (0, 360),
            Velocity = ((-3, 0), (1, 3)),
            SizeOverLife = Curve.Line((0, 0.4f), (1, 1.6f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
        });
        var radius = wheel.Get<CircleCollider>()!.Radius * wheel.Transform.Scale.Y;
        smoke.Transform.LocalPosition = wheel.Transform.LocalPosition - new Vector3(0, radius);
        return smoke;
    }

    /// <summary>The faster the car, the shorter the trail of puffs, and the more stars.</summary>
    public static void FromExhaust(SceneObject pipe)
    {
        pipe.Name = "Exhaust";
        var puffs = pipe.Add("Puffs", new ParticleEmitter
        {
            Sprites = [Content.Art("cars/puff-soft")],
            Order = -3,
            Size = (1.6f, 2.4f),
            Turn = (0, 360),
            Velocity = (0, (0.5f, 2)),
            SizeOverLife = Curve.Line((0, 0.4f), (1, 1.6f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0.8f), (1, 0)] },
        });
        CarVoice.AddTyres(puffs);
        pipe.Add(new ParticleSpeed
        {
            particle = [puffs.Get<ParticleEmitter>()!],
            coefficientOfLifetime = 60,
            coefficientOfEmission = 0.5f,
            minMaxEmission = (6, 20),
            coefficientOfDistance = 0.2f,
            velocityOverLifeTimeMultiplier = 0.3f,
        });

        var stars = pipe.Add("Stars", at: (0, 1.5f), new ParticleEmitter
        {
            Sprites = [Content.Art("cars/speed-star")],
            Order = -3,
            Shape = new BoxShape { Size = (0.5f, 4) },
            RatePerUnit = 0.25f,
            Size = (1.4f, 2.8f),
            Spin = (-200, 200),
            SizeOverLife = Curve.Line((0, 1), (1, 0)),
        });
        pipe.Add(new ParticleSpeed { particle = [stars.Get<ParticleEmitter>()!], _isLifeOnly = true, _maxEmission = 0.8f });
    }
}
