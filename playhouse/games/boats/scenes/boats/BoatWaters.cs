namespace Playhouse.Games.Boats;

/// <summary>Readies a sea for boats: they lie in it as they are drawn and splash into it, and its deep carries the submarine.</summary>
internal static class BoatWaters
{
    /// <summary>With it, a boat floats with a third of its keel under water.</summary>
    public const float Lift = 3;

    /// <summary>How far below the water line the deep begins: under the keels of all other boats.</summary>
    private const float Deep = 0.95f;

    /// <summary>How far the place of a splash is above its drops.</summary>
    private const float SplashHeight = 0.5f;

    public static void Prepare(WaterSurface sea, SceneObject root)
    {
        sea.Buoyancy = Lift;
        sea.Splash = new Template("Splash", MakeSplash);
        sea.SplashOffset = (0, SplashHeight);
        sea.SplashSound = Content.Sound("splash");
        var place = sea.Transform.Position - new Vector3(0, Deep + sea.Size.Y / 2);
        root.Add("Deep", place,
            new BoxCollider { Size = sea.Size, IsTrigger = true },
            new BoatForce { _value = Vector2.Zero, _valueForSubmarines = (0, 10.5f) });
    }

    /// <summary>The splash of a finger, to which a boat adds its own.</summary>
    private static SceneObject MakeSplash()
    {
        var splash = new SceneObject("Splash");
        splash.Add("Drops", at: (0, -SplashHeight), new ParticleEmitter
        {
            Sprites = [Content.Art("boats/drop")],
            Order = SeaSortingOrders.Water - 1,
            Shape = new ConeShape { Opening = 80, Width = 0.7f },
            Loops = false,
            Burst = 14,
            Life = (0.5f, 0.8f),
            Speed = (3, 6),
            Size = (0.35f, 0.8f),
            Force = (0, -13),
            ColorOverLife = new Gradient { Alphas = [(0.7f, 1), (1, 0)] },
        });
        return splash;
    }
}
