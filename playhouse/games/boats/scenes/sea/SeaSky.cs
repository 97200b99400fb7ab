/*
 * Puts up the air, the sun and the clouds, each under a parallax link that follows the camera
 * nearly all the way sideways but less in height. Add makes the air from the colours of the
 * passage and then calls AddSun and AddClouds. The sun is left to a Sunset component, which sinks
 * and colours it, and the clouds to a generator that lets them drift.
 */
using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Boats;

/// <summary>The air over the sea: its colours, a sun that comes along, and clouds.</summary>
internal static class SeaSky
{
    private const float CloudReach = 17;

    /// <summary>Of its drawing.</summary>
    private const float GlowSize = 5;

    /// <summary>
    /// The letter picks the picture, so "a" is drawn with "sea-cloud-a".
    /// </summary>
    private static readonly (string Drawing, float X, float Y)[] _clouds =
    [
        ("a", -14, 1.9f), ("c", -8, 4.3f), ("b", -1, 2.1f), ("c", 6, 1.5f), ("a", 12, 2.4f),
        // Seen by whoever flies.
        ("b", -11, 8.2f), ("c", -3, 6.8f), ("a", 4, 9), ("c", 10, 7.4f),
    ];

    private static readonly Clip _shines = new("shines", 24, Clip.Turn("rays", Key.Linear(0, 0), (24, -360))) { Loops = true };

    public static void Add(SceneObject root, Transform camera, Passage passage)
    {
        // The passage has to bring at least three colours of air.
        var air = Sky.Make(8, -6.4f, new Gradient((0, passage.Air[0]), (0.42f, passage.Air[1]), (0.66f, passage.Air[2])));
        air.Order = SeaOrders.Sky;
        root.Add("Sky", air, new LinkPositionParallax { target = camera, xValue = 1, yValue = 0.85f });
        AddSun(root, camera);
        AddClouds(root, camera);
    }

    private static void AddSun(SceneObject root, Transform camera)
    {
        var sun = root.Add("Sun", at: (6.4f, 3.6f), new SortingGroup { Order = SeaOrders.Sun },
            new LinkPositionSmooth { target = camera, xValue = 0.93f, yValue = 0.88f });
        // The link moves the sun and Sunset moves this disc within it, so that neither overwrites
        // the other's position.
        var disc = sun.Add("Disc");
        // Starts unseen, as Sunset sets its alpha. It stays outside the picture of the sun,
        // because Sunset tints all that is below the picture and switches it off at night.
        var glow = disc.Add("Glow", new SpriteRenderer { Sprite = Content.Art("sun-glow"), Color = Color.White.WithAlpha(0) });
        glow.Transform.Scale = Vector3.One * GlowSize;
        var picture = disc.Add(Content.Figure("sea-sun"));
        picture.Add(new ClipPlayer { Clips = [_shines], First = _shines.Name });
        picture.Get<Figure>()!.Part("face").Ticklish(Movements.Squash, "pop");
        sun.Add(new Sunset { _disc = disc.Transform, _sun = picture, _glow = glow.Get<SpriteRenderer>()! });
    }

    private static void AddClouds(SceneObject root, Transform camera)
    {
        // The clouds follow 0.45 of a climb: when the camera rises by 4, they come down by 2.2 in
        // the view, and the upper ones get into sight.
        var air = root.Add("Clouds", new LinkPositionParallax { target = camera, xValue = 0.93f, yValue = 0.45f });
        var clouds = new Transform[_clouds.Length];
        foreach (var (i, (drawing, x, y)) in _clouds.Index())
        {
            var cloud = air.Add(drawing, at: (x, y),
                new SpriteRenderer { Sprite = Content.Art($"sea-cloud-{drawing}"), Order = SeaOrders.Clouds },
                new YieldsCorner());
            clouds[i] = cloud.Transform;
            cloud.Ticklish(Movements.Squash, "pop-small");
        }
        air.Add(new CloudsGenerator { clouds = clouds, cloudsSpawnRangeX = CloudReach, speed = -0.25f, initializeOnStart = true });
    }
}
