namespace Playhouse.Games.Cars;

/// <summary>What every race by night has around its road: the moon among the stars, others that fall, and crickets.</summary>
internal static class NightAir
{
    // As far away as the sky, and in its upper half.
    private static readonly Vector3 _sky = (0, 45, 150);
    private static readonly Vector3 _moon = (88, 58, 149);

    private static readonly float[] _shootingStars = [100, 440, 780, 1120];

    /// <param name="car">Where it stands at the start.</param>
    public static void AddTo(SceneObject root, Vector3 car)
    {
        var camera = root.Child("Camera")!;
        camera.Add("Stars", _sky, Stars());
        camera.Add(Moon.Make(), _moon);
        foreach (var x in _shootingStars)
            root.Add(ShootingStars.Make(), at: (x, 0));
        root.Add("Crickets", at: car,
            new SoundSource { Clip = Content.Sound("cars_night/crickets"), Loops = true, PlayOnEnable = true, Volume = 0.25f });
    }

    /// <summary>Now here, now there, one shines.</summary>
    private static ParticleEmitter Stars() => new()
    {
        Sprites = [Content.Art("cars_night/night-star")],
        Order = RoadSortingOrders.Sky + 1,
        Shape = new BoxShape { Size = (300, 80) },
        Rate = 9,
        PrewarmTime = 6,
        Life = (4, 6),
        Size = (6, 13),
        Turn = (-30, 30),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.3f, 1), (0.5f, 0.6f), (0.7f, 1), (1, 0)] },
    };
}
