using Playhouse.Gameplay;
using Sound = Playhouse.Games.Garage.Sound;

namespace Playhouse.Games.Boats;

/// <summary>What is seen only at night: stars, the moon, constellations, and fireflies over the water.</summary>
internal static class NightSky
{
    /// <summary>
    /// The share of the camera's way that they move along: in one night a moon crosses a sixth of the picture, and stays beside the button
    /// that opens islands.
    /// </summary>
    private const float Share = 0.99f;

    /// <summary>How far right of the picture's middle the moon rises.</summary>
    private const float MoonAhead = 7.5f;

    public static void AddTo(SceneObject root, Transform camera, DayNightController day)
    {
        var night = root.Add("Night sky", at: (0, 0, SeaSky.Depth),
            new LinkPositionParallax { target = camera, xValue = Share, yValue = 0.85f });
        AddStars(night, day);
        // Each is halfway between the moon and the next one.
        day._constellations = new ConstellationControl
        {
            _constellations = Constellations.AsTemplates(),
            _interval = 9,
            _totalAmount = 4,
            _distanceCoefficient = -0.022f,
        };
        night.Add("Constellations", at: (0, 3.6f), day._constellations, new OpenSkyObject());
        day._moon = new PoolingMoon { _moonTemplate = new Template("Moon", RisingMoon.Make), _interval = MoonAhead };
        night.Add("Moon", at: (0, 3.9f), day._moon);
        day._fireFlies = new PoolingFireFlies { _fireFliesTemplate = new Template("Fireflies", FireFlies.Make), _interval = 4 };
        root.Add("Over the water", at: (0, 0, SeaSky.Depth), new LinkPositionParallax { target = camera, xValue = Share, yValue = 0 })
            .Add("Fireflies", at: (0, 0.4f), day._fireFlies).Active = false;
    }

    private static void AddStars(SceneObject night, DayNightController day)
    {
        var light = new Material(Shaders.Sprite);
        light.SetColor("_Color", Color.White.WithAlpha(0));
        day._stars = new PoolingStars
        {
            _templates = [new Template("Stars", () => MakeStars("a", light)), new Template("More stars", () => MakeStars("b", light))],
            _changeMaterial = light,
            _transition = SeaSky.ChangeSeconds,
            interval = 24,
        };
        night.Add("Stars", at: (0, 4), day._stars, new Sound { clip = Content.Sound("night-falls") }).Active = false;
    }

    private static SceneObject MakeStars(string cloud, Material light)
    {
        var stars = new SceneObject("Stars", new ParticleEmitter
        {
            Sprites = [Content.Art("twinkle"), Content.Art("little-star")],
            Material = light,
            InWorld = false,
            Shape = new BoxShape { Size = (24, 13) },
            Rate = 9,
            PrewarmTime = 6,
            Life = (4, 7),
            Size = (0.2f, 0.5f),
            StartColor = (Color.White, Color.Parse("#fff0a8")),
            ColorOverLife = new Gradient { Alphas = [(0, 0), (0.3f, 0.95f), (0.6f, 0.75f), (1, 0)] },
            Order = SeaSortingOrders.Stars,
        });
        // Low enough to be the moon's pillow, and never its blanket.
        foreach (var x in (float[])[-7, 5])
            stars.Add("Cloud", at: (x + Chance.Range(-2f, 2), Chance.Range(-2.8f, -2)),
                new SpriteRenderer { Sprite = Content.Art($"night-cloud-{cloud}"), Material = light, Order = SeaSortingOrders.Clouds });
        return stars;
    }
}
