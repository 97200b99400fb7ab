/*
 * Builds the sky from back to front: air, sun, clouds, and what belongs to the night. One
 * DayNightController gets the three palettes, the clouds and the material of the scenery, and
 * NightSky adds its own pools to it before it joins the scene. Most layers follow the camera by a
 * share of its way, so that they seem far off. The zones that change the time of the day, and the
 * flying scenery, come last.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sky over the sea, from the morning of a trip to its night.</summary>
internal static class SeaSky
{
    /// <summary>The z of the sky: a finger finds all else first.</summary>
    public const float Depth = 2;

    /// <summary>Seconds from one time of the day to the next.</summary>
    public const float ChangeSeconds = Constellation.Seconds;

    // Seen from wherever the camera may be.
    private const float Top = 9;
    private const float Bottom = -4.6f;
    private const float HalfWidth = 14;

    private const float GlowScale = 5;

    private static readonly string[] _clouds = ["a", "b", "c"];

    /// <summary>
    /// A full turn in 24 seconds, 15 degrees in each. The keys are linear and -360 looks like 0, so
    /// the loop shows neither a jump nor a change of speed.
    /// </summary>
    private static readonly Clip _shines = new("shines", 24, Clip.Turn("rays", Key.Linear(0, 0), (24, -360))) { Loops = true };

    public static void AddTo(SceneObject root, Transform camera, SkyColors colors)
    {
        AddAir(root, camera, colors.Morning);
        AddSun(root, camera);
        var day = new DayNightController
        {
            _morningSkyColors = colors.Morning,
            _daySkyColors = colors.Day,
            _nightSkyColors = colors.Night,
            _transitionTime = ChangeSeconds,
            _farIslandMaterial = DayLight.Scenery,
            _clouds = AddClouds(root, camera),
        };
        // This fills the stars, the moon, the constellations and the fireflies of the controller,
        // so it has to come before the controller is added below.
        NightSky.AddTo(root, camera, day);
        // The controller and LighterTint are given the same scenery material: the one as the
        // material of far islands, the other as the source for the paler islands.
        root.Add("Day and night", day, new NightLamps { _light = DayLight.Lamps },
            new LighterTint { _source = DayLight.Scenery, _pale = DayLight.Islands });
        SkyZones.AddTo(root);
        FlyingScenery.AddTo(root, camera);
    }

    private static void AddAir(SceneObject root, Transform camera, SkyColorGradientPalete colors)
    {
        var air = new PolygonRenderer
        {
            Points = [(-HalfWidth, Bottom), (HalfWidth, Bottom), (HalfWidth, Top), (-HalfWidth, Top)],
            Order = SeaSortingOrders.Sky,
            Material = new Material(Shaders.Sky),
        };
        var fade = new SkyFade { _skySprite = air };
        fade.Show(colors);
        // Each mirrored copy sits at twice the height of its end, so that the two edges meet. For
        // the bottom, -9.2 + 4.6 is -4.6 again, and the copy reaches down to -18.2; the one above
        // reaches from 9 to 22.6. The copies use the air's own material, so that they take part in
        // its changes of color.
        var sky = root.Add("Sky", air, fade, new LinkPositionParallax { target = camera, xValue = 1, yValue = 0.8f });
        // Who flies sees beyond both ends: there it goes on upside down.
        foreach (var end in (float[])[Bottom, Top])
            sky.Add("Beyond", at: (0, 2 * end), new PolygonRenderer { Points = air.Points, Order = air.Order, Material = air.OwnMaterial })
                .Transform.Scale = (1, -1, 1);
    }

    private static void AddSun(SceneObject root, Transform camera)
    {
        var sun = root.Add("Sun", at: (6.4f, 4.15f, Depth), new SortingGroup { Order = SeaSortingOrders.Sun },
            new LinkPositionSmooth { target = camera, xValue = 0.93f, yValue = 0.88f });
        // The disc is a level of its own below the place: OpenSkyPosition sits on the one and
        // Sunset is given the other, so they do not share a transform. Glow and picture both hang
        // on the disc and go where it goes.
        var disc = sun.Add("Place", new OpenSkyPosition()).Add("Disc");
        var glow = disc.Add("Glow", new SpriteRenderer { Sprite = Content.Art("sun-glow"), Color = Color.White.WithAlpha(0) });
        glow.Transform.Scale = Vector3.One * GlowScale;
        var picture = disc.Add(Content.Figure("sea-sun"));
        picture.Add(new ClipPlayer { First = _shines });
        picture.Get<Figure>()!.Part("face").WithTouchReaction(Movements.Squash, "pop");
        sun.Add(new Sunset { _disc = disc.Transform, _sun = picture, _glow = glow.Get<SpriteRenderer>()! });
    }

    private static PoolingClouds AddClouds(SceneObject root, Transform camera)
    {
        var clouds = new PoolingClouds
        {
            _cloudTemplate = new Template("Cloud", MakeCloud),
            count = 13,
            intervalMinMax = (1.8f, 3.4f),
            // Some are seen by whoever flies.
            verticalOffsetMax = 4,
            randomScaling = (0.75f, 1.05f),
            spawnOffset = 0.8f,
        };
        // The layer that follows the camera is the parent, and the drift to the left is on its
        // child, so both movements add up.
        root.Add("Air", at: (0, 5.8f, Depth), new LinkPositionParallax { target = camera, xValue = 0.93f, yValue = 0.45f },
                new OpenSkyObject())
            .Add("Clouds", clouds, new InfinityMoving { xSpeed = -0.25f });
        return clouds;
    }

    /// <summary>
    /// The template calls this for a new cloud, and the drawing is picked anew in each call.
    /// </summary>
    private static SceneObject MakeCloud()
    {
        var cloud = new SceneObject("Cloud",
            new SpriteRenderer { Sprite = Content.Art($"sea-cloud-{Chance.Pick(_clouds)}"), Order = SeaSortingOrders.Clouds },
            new ObjectView { width = -8 },
            new CornerTouchFilter());
        return cloud.WithTouchReaction(Movements.Squash, "pop-small");
    }
}
