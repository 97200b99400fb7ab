/*
 * Builds all that is behind the flight and lets it follow the sky. AddFar puts things at a depth
 * and enlarges them to make up for it, so places and sizes are given as they are seen. Land is
 * laid as two tiles that LoopingScenery moves, and the clouds are handed to a CloudsGenerator. The
 * three palettes are shared with the track, whose pieces bring the changes of sky, and stars, moon
 * and sun depend on whether the new one is Dawn.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.MagicSchool;

/// <summary>What lies behind the flight: the sky, and below it the land, which passes more slowly the farther away it is.</summary>
internal static class FlightScenery
{
    /// <summary>
    /// From the camera to depth 0, where things are seen at their own size. All enlargement for
    /// depth is reckoned from it.
    /// </summary>
    private const float CameraDistance = 10;

    /// <summary>How long a picture of land is, in units. Two of them fill the view.</summary>
    private const float LandLength = 24;

    /// <summary>How much larger than it is drawn: it reaches beyond the view also while the camera trembles.</summary>
    private const float SkySize = 38;

    /// <summary>
    /// Colors run from top to bottom. The flight opens with Dusk, which MakeSky sets.
    /// </summary>
    public static readonly SkyColorGradient Dusk = Sky("#4c4399", "#8a66b8", "#e58fae", "#ffd3a1");
    public static readonly SkyColorGradient Night = Sky("#20245f", "#363c86", "#5f5aab", "#9c86c9");
    public static readonly SkyColorGradient Dawn = Sky("#6fa9e6", "#a9c3f3", "#ffc9d2", "#ffe9b4");

    private static readonly (string Drawing, float Size, Vector2 Place)[] _clouds =
    [
        ("big", 1.1f, (-20, 3.2f)), ("small", 0.9f, (-14, -1.6f)), ("long", 1, (-8, 4.6f)), ("small", 1.2f, (-3, 1.2f)),
        ("big", 0.8f, (3, -2.4f)), ("long", 1.2f, (9, 2.8f)), ("small", 0.8f, (14, 5)), ("big", 1, (20, -0.4f)),
    ];

    /// <summary>
    /// Within the backdrop the orders rise from sky through stars and lights to the far land, which
    /// can therefore hide a light that is down. The near land lies one above the clouds.
    /// </summary>
    public static SceneObject Make(FlightEvents flight)
    {
        var scenery = new SceneObject("Scenery");
        // Must come after AddFar, which sets the scale outright. At depth 40 that is 5, so the sky
        // ends up 190 times as wide and high as its picture.
        scenery.AddFar("Sky", at: (0, 0, 40), MakeSky(), new SkyColor { _changeDuration = 5 }).Transform.Scale *= SkySize;
        var stars = scenery.AddFar("Stars", at: (0, 3, 36), MakeStars()).Get<ParticleEmitter>()!;
        flight.UpdateSkyColor.Add(sky => stars.Emits = sky != Dawn);
        // After a game that got as far as dawn, the stars would otherwise stay away until the next
        // change of sky.
        flight.ResetGame.Add(() => stars.Emits = true);
        // Moon and sun have opposite conditions, so for any sky just one of them is up.
        scenery.AddLight("flight-moon", at: (6.4f, 2.7f, 34), isUpAt: static sky => sky != Dawn);
        scenery.AddLight("flight-sun", at: (6.7f, 2.3f, 34), isUpAt: static sky => sky == Dawn);
        scenery.AddLand("flight-far", at: (0, -3.7f, 14), speed: 0.8f, SortingOrders.Backdrop + 3);
        scenery.Add(MakeClouds());
        scenery.AddLand("flight-near", at: (0, -5, 5), speed: 2.2f, SortingOrders.Clouds + 1);
        return scenery;
    }

    /// <summary>Seen as large, and at the same place, as it would be at depth 0.</summary>
    private static SceneObject AddFar(this SceneObject scenery, string name, Vector3 at, params ReadOnlySpan<SceneItem> parts)
    {
        // At depth 14 this is 2.4: a thing meant for height -3.7 is put at -8.88 and made 2.4
        // times as large, which perspective undoes.
        var farther = 1 + at.Z / CameraDistance;
        var thing = scenery.Add(name, at: (at.X * farther, at.Y * farther, at.Z), parts);
        thing.Transform.Scale = (farther, farther, 1);
        return thing;
    }

    private static void AddLight(this SceneObject scenery, string drawing, Vector3 at, Predicate<SkyColorGradient> isUpAt) =>
        scenery.AddFar(drawing, at, Picture(drawing, SortingOrders.Backdrop + 2), new SunAndMoonRise { _isUpAt = isUpAt });

    /// <param name="speed">Units a second that are seen of it, while the raccoon is at the left edge.</param>
    private static void AddLand(this SceneObject scenery, string drawing, Vector3 at, float speed, int order)
    {
        var farther = 1 + at.Z / CameraDistance;
        // The query is lazy: the tiles are first made where the list below spreads it. Running
        // through it a second time would add two more.
        var tiles = new[] { 0, LandLength }.Select(x => scenery.AddFar(drawing, at: at + (x, 0), Picture(drawing, order)).Transform);
        // Lengths and speeds are enlarged like the places. For the far land the tiles are 24 * 2.4
        // = 57.6 apart, which is also _passedAfter, and a seen speed of 0.8 becomes 1.92. If the
        // two lengths differed, a gap or an overlap would show.
        scenery.Add(new LoopingScenery
        {
            _things = [.. tiles],
            _passedAfter = LandLength * farther,
            _defaultSpeed = speed * farther,
            _acceleratedSpeed = 2 * speed * farther,
        });
    }

    private static SceneObject MakeClouds()
    {
        var clouds = new SceneObject("Clouds");
        foreach (var (drawing, size, place) in _clouds)
        {
            var picture = Picture($"flight-cloud-{drawing}", SortingOrders.Clouds);
            picture.Color = Color.White.WithAlpha(0.85f);
            clouds.Add("Cloud", at: place, picture).Transform.Scale = (size, size, 1);
        }
        // Added after the loop, so that the list of children holds all the clouds.
        clouds.Add(new CloudsGenerator { _clouds = [.. clouds.Transform.Children] });
        return clouds;
    }

    private static SpriteRenderer MakeSky()
    {
        var sky = Picture("flight-sky", SortingOrders.Backdrop);
        // A material of its own, so that changing colors touches nothing else that uses the
        // shader.
        sky.Material = new Material(Shaders.Sky);
        sky.Material.SetColor(SkyColor.ColorTop, Dusk.colorTop);
        sky.Material.SetColor(SkyColor.ColorMidTop, Dusk.colorMidTop);
        sky.Material.SetColor(SkyColor.ColorMidBot, Dusk.colorMidBot);
        sky.Material.SetColor(SkyColor.ColorBot, Dusk.colorBot);
        return sky;
    }

    /// <summary>
    /// Warming up for 6 seconds, the longest life, fills the sky from the start. Nine a second with
    /// lives of 3 to 6 seconds make about 40 at a time, and each fades in and out.
    /// </summary>
    private static ParticleEmitter MakeStars() => new()
    {
        Sprites = [Content.Art("shared/twinkle"), Content.Art("shared/little-star")],
        Order = SortingOrders.Backdrop + 1,
        Shape = new BoxShape { Size = (24, 8) },
        Rate = 9,
        PrewarmTime = 6,
        Life = (3, 6),
        Size = (0.15f, 0.5f),
        Turn = (-20, 20),
        StartColor = Color.Parse("#fff6cf"),
        ColorOverLife = new Gradient { Alphas = [(0, 0), (0.4f, 0.9f), (0.6f, 0.9f), (1, 0)] },
    };

    private static SpriteRenderer Picture(string drawing, int order) => new() { Sprite = FlightRoom.Art(drawing), Order = order };

    /// <summary>
    /// Needs four colors: with fewer the indexing throws, and further ones are ignored.
    /// </summary>
    private static SkyColorGradient Sky(params ReadOnlySpan<string> colors) =>
        new(Color.Parse(colors[0]), Color.Parse(colors[1]), Color.Parse(colors[2]), Color.Parse(colors[3]));
}
