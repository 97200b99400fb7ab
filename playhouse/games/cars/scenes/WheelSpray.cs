namespace Playhouse.Games.Cars;

/// <summary>What flies off some wheels: now and then in the garage, and a trail of it in a race.</summary>
internal static class WheelSpray
{
    private const float Rim = 2;

    /// <summary>The first is for the garage, the second for races: the car shows the right one.</summary>
    public static void AddTo(SceneObject wheel, string drawing, Color color)
    {
        var idle = Spray(drawing, color);
        idle.Rate = 1.6f;
        idle.Velocity = ((-0.6f, 0.6f), (0.2f, 1));
        idle.Force = (0, -1.5f);
        var trail = Spray(drawing, color);
        trail.RatePerUnit = 0.35f;
        trail.Size = (1.8f, 3);
        trail.Velocity = ((2, 26), (6, 17));
        trail.Force = (0, -34);
        wheel.Add("Garage", idle);
        wheel.Add(new SceneObject("Race", trail, new SecondaryParticleControl()) { Active = false });
    }

    private static ParticleEmitter Spray(string drawing, Color color) => new()
    {
        Sprites = [Content.Art(drawing)],
        StartColor = color,
        Order = 4,
        Shape = new RoundShape { Size = (Rim, Rim), IsHollow = true },
        Life = (0.8f, 1.3f),
        Size = (0.9f, 1.6f),
        Turn = (0, 360),
        Spin = (-200, 200),
        SizeOverLife = Curve.Through((0, 0.2f), (0.25f, 1), (0.7f, 1), (1, 0)),
    };
}
