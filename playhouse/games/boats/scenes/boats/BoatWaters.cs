namespace Playhouse.Games.Boats;

/// <summary>Makes a sea one for boats: they lie in it as they are drawn, splash into it, and the submarine is carried by the deep.</summary>
internal static class BoatWaters
{
    /// <summary>A boat floats with a third of her keel under water.</summary>
    public const float Lift = 3;

    /// <summary>Below the keels of all others.</summary>
    private const float Deep = 0.95f;

    private static readonly Template _splash = new("Splash", MakeSplash);

    public static void Prepare(WaterSurface sea, SceneObject root)
    {
        (sea.Lift, sea.Splash, sea.SplashSound) = (Lift, _splash, Content.Sound("splash"));
        var place = sea.Transform.Position - new Vector3(0, Deep + sea.Size.Y / 2);
        root.Add("Deep", place,
            new BoxCollider { Size = sea.Size, IsTrigger = true },
            new BoatForce { _value = Vector2.Zero, _valueForSubmarines = (0, 10.5f) });
    }

    private static SceneObject MakeSplash()
    {
        var splash = new SceneObject("Splash");
        // A crown of drops, and a low cloud of spray.
        splash.Add("Drops", new ParticleEmitter
        {
            Sprites = [Content.Art("boats/drop")],
            Order = SeaOrders.Water - 1,
            Shape = new ConeShape { Opening = 100, Width = 4 },
            Loops = false,
            Burst = 46,
            Life = (0.6f, 1.3f),
            Speed = (3, 9),
            Size = (0.25f, 0.7f),
            Force = (0, -14),
            SizeOverLife = Curve.Line((0, 1), (1, 0.5f)),
        });
        splash.Add("Spray", new ParticleEmitter
        {
            Sprites = [Content.Art("boats/spray")],
            Order = SeaOrders.Water - 1,
            Shape = new ConeShape { Opening = 130, Width = 4.4f },
            Loops = false,
            Burst = 22,
            Life = (0.35f, 0.75f),
            Speed = (1, 4.5f),
            Size = (0.3f, 0.75f),
            Turn = (0, 360),
            Force = (0, -9),
            SizeOverLife = Curve.Line((0, 0.6f), (1, 1.3f)),
            ColorOverLife = new Gradient { Alphas = [(0, 0.95f), (0.4f, 0.8f), (1, 0)] },
        });
        return splash;
    }
}
