/*
 * Builds a closed picture of sea and sky with a boat, floating toys, clouds and an island. Heights
 * in the water are given relative to WaterLine, so the sea can be raised or lowered in one place.
 * The near surface carries the bodies and is shared with the splash area, which passes touches on
 * to it, while a second surface behind it is only for show. AddShores draws one line round the
 * picture, its first point repeated at the end to close it.
 */
using Director.Trials.Driving;
using Playhouse.Gameplay;
using Stage;

namespace Director.Trials;

/// <summary>
/// The raccoon sails a boat that a finger pulls over the waves and through the air. Toys fall in, and all water splashes.
/// </summary>
internal sealed class BoatTrial : Trial
{
    private const float WaterLine = -1.8f;

    /// <summary>
    /// The height counts from the water line, so the toys drop in one after another: the ball
    /// starts at 1.2, the strawberry at 6.2. Both are below the upper shore at 9, as anything above
    /// it would stay outside.
    /// </summary>
    private static readonly (string Name, float X, float Height)[] _toys =
        [("ball", -6.5f, 3), ("apple", -3.6f, 5), ("gift", 4.6f, 6), ("strawberry", 7, 8)];

    protected internal override void Build(SceneObject root)
    {
        root.Add("Camera", new Camera());
        AddSky(root);
        // Made here but added only near the end of Build, because SplashedWater needs the
        // reference before that.
        var sea = new WaterSurface
        {
            Size = (24, 6),
            Buoyancy = 2.5f,
            Color = Color.Parse("#3fa7d6").WithAlpha(0.75f),
            DeepColor = Color.Parse("#2b7fb0"),
            Splash = SplashedWater.Drops(),
            SplashSound = Sound("splash"),
        };
        // Behind the toys, so that fingers find those first.
        root.Add("Splashes", at: (0, WaterLine - 2.3f), new BoxCollider { Size = (24, 6), IsTrigger = true },
            new SplashedWater { _water = sea, _sound = Sound("drop") });
        // Its buoyancy of 0 leaves floating to the near sea. Its line is 0.7 higher, so a strip of
        // it shows above the near water.
        root.Add("Far water", at: (0, WaterLine + 0.7f), new WaterSurface
        {
            Size = (24, 6),
            Swell = 0.08f,
            LineWidth = 0.05f,
            Buoyancy = 0,
            Color = Color.Parse("#8fd8f0"),
            DeepColor = Color.Parse("#5fb4e0"),
            LineColor = Color.Parse("#d6f1fc"),
        });

        root.Add(Sailboat.Make(), at: (0, WaterLine + 1.8f));
        foreach (var (name, x, height) in _toys)
            root.Add(name, at: (x, WaterLine + height), new SpriteRenderer { Sprite = Art(name) }, new PolygonCollider(),
                new Body { AngularDrag = 1 }, new PulledByFinger());

        root.Add("Water", at: (0, WaterLine), sea);
        AddShores(root);
    }

    private static void AddSky(SceneObject root)
    {
        // One white pixel at 1 pixel per unit is a square of 1 by 1, which the scale stretches to
        // 20 by 8. Centered on y = 2, it reaches from -2 to 6, just below the water line at -1.8,
        // so no gap opens there. The visible colors come from the material.
        var sky = new SpriteRenderer
        {
            Sprite = new Sprite(new Texture(1, 1, [255, 255, 255, 255])) { PixelsPerUnit = 1 },
            Material = new Material(Shaders.Sky),
        };
        root.Add("Sky", at: (0, 2), sky).Transform.Scale = (20, 8, 1);
        // The four colors go from top to bottom, the last one warm at the horizon.
        sky.Material!.SetColor("_ColorTop", Color.Parse("#5fb4e0"));
        sky.Material.SetColor("_ColorMidTop", Color.Parse("#8fd3f4"));
        sky.Material.SetColor("_ColorMidBot", Color.Parse("#d6f1fc"));
        sky.Material.SetColor("_ColorBot", Color.Parse("#fff0a8"));

        var island = root.Add(Figure("island", scale: 0.45f), at: (6.2f, WaterLine + 1.3f));
        island.Name = "Island";
        island.Add(new TouchReaction { _sound = Sound("boing") });
        foreach (var (x, y, scale) in ((float, float, float)[])[(-6.5f, 3.6f, 0.8f), (-0.5f, 4.3f, 0.5f), (4.5f, 3.2f, 0.65f)])
        {
            var cloud = root.Add(Figure("meadow/cloud", scale), at: (x, y));
            // Drifts 1.2 to the right and back without end; without the way back the cloud would
            // jump to its start.
            cloud.Transform.MoveTo((x + 1.2f, y), 12).Ease(Ease.InOutSine).Endless(Loop.BackAndForth);
            cloud.Add(new TouchReaction { _sound = Sound("pop") });
        }
    }

    /// <summary>Nothing leaves the picture.</summary>
    private static void AddShores(SceneObject root) =>
        root.Add("Shores", new EdgeCollider { Points = [(-9.6f, 9), (-9.6f, -5.4f), (9.6f, -5.4f), (9.6f, 9), (-9.6f, 9)] });
}
