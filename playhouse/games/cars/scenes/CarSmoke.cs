namespace Playhouse.Games.Cars;

/// <summary>What a car leaves behind: dust under its wheels, and puffs from its exhaust.</summary>
internal static class CarSmoke
{
    /// <summary>Where the wheel touches the road. It waits for the drive to say how much.</summary>
    public static SceneObject OfWheel(SceneObject wheel)
    {
        var radius = wheel.Get<CircleCollider>()!.Radius * wheel.Transform.Scale.Y;
        var smoke = new SceneObject("Smoke" + wheel.Name.Replace(ConstantsCars.Wheel, ""), new ParticleEmitter
        {
            Sprites = [Content.Art("cars/dust")],
            Order = 4,
            MaxCount = 60,
            Life = (0.5f, 0.9f),
            Size = (1.6f, 2.6f),
            Turn = (0, 360),
            Velocity = ((-3, 0), (1, 3)),
            SizeOverLife = Curve.Line((0, 0.4f), (1, 1.6f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0.9f), (1, 0)] },
        });
        smoke.Transform.LocalPosition = wheel.Transform.LocalPosition - new Vector3(0, radius);
        return smoke;
    }

    public static void Exhaust(SceneObject pipe)
    {
        pipe.Name = "Exhaust";
        pipe.Add(new ParticleEmitter
        {
            Sprites = [Content.Art("cars/puff-soft")],
            Order = -3,
            Rate = 6,
            Life = (0.6f, 1),
            Size = (0.7f, 1.1f),
            Turn = (0, 360),
            Velocity = ((-3, -1.5f), (0.5f, 1.5f)),
            SizeOverLife = Curve.Line((0, 0.5f), (1, 1.7f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0.8f), (1, 0)] },
        });
    }
}
