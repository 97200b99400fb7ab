/*
 * Builds the backdrop in three layers: a gradient of air, then stars, then clouds, all sorted
 * behind the farthest land. AddTo also hands the materials of rails and viaduct to the
 * NightModeMaterial on the air, so one component colors sky and tracks for day and night. The
 * stars hang under a NightOnly group, while the clouds stay and only change color.
 */
using Playhouse.Gameplay;

namespace Playhouse.Shell;

/// <summary>The sky of the fair, with clouds by day and stars by night.</summary>
internal static class FairSky
{
    // From back to front, around the rides' 0.
    private const int Air = -100;
    private const int Stars = -95;
    /// <summary>
    /// In front of the stars, so that clouds cover them, and behind the land, which begins at -80.
    /// </summary>
    private const int Clouds = -90;

    /// <summary>The width of the picture with far stars, three of which fill the sky.</summary>
    private const float FarStarsWidth = 9;

    private static readonly (string Drawing, float X, float Y, float Size)[] _clouds =
    [
        ("fair-cloud-1", -9.5f, 2.9f, 1), ("fair-cloud-2", -1, 6.5f, 0.9f), ("fair-cloud-3", 6.8f, 4.7f, 1.05f),
        ("fair-cloud-2", 13, 6.3f, 0.75f),
    ];

    private static readonly (float X, float Y, float Size)[] _stars =
    [
        (-9.8f, 3, 0.9f), (-5, 6.6f, 0.7f), (-4.2f, 3.4f, 1), (-11.6f, 1.4f, 0.7f), (-2.4f, 5.9f, 0.9f), (0.6f, 6.8f, 0.7f),
        (3.6f, 6, 1), (5.6f, 3.2f, 0.8f), (7.2f, 5.6f, 1.1f), (9.4f, 6.8f, 0.7f), (8.8f, 2.6f, 0.7f), (-7, 0.9f, 0.8f), (5.1f, 0.8f, 0.7f),
    ];

    /// <summary>
    /// Starts and ends at scale 1, so the loop has no jump.
    /// </summary>
    private static readonly Clip _twinkles = new("twinkles", 3.6f,
        Clip.Scale(Clip.Middle, (0, 1), (0.9f, 0.55f), (1.6f, 1.1f), (2.8f, 0.7f), (3.6f, 1)))
    { Loops = true, StaggersStart = true };

    public static void AddTo(SceneObject root, Camera camera)
    {
        // The paints are the very materials that the sprites of the tracks use, so coloring them
        // here reaches all those sprites without a component on each.
        root.Add("Sky", new Canvas { Camera = camera, Order = Air }).Add("Air", UpsideDown(),
            new Image { Material = new Material(Shaders.Gradient), TakesPointers = false },
            new NightModeMaterial
            {
                colorDayTop = Color.Parse("#6fc4f2"),
                colorDayBottom = Color.Parse("#eaf7f4"),
                colorNightTop = Color.Parse("#1d2157"),
                colorNightBottom = Color.Parse("#7a6fc0"),
                railsMaterials = [FairRails.Paint],
                railsMaterialsBG = [FairRailway.Paint],
                railsNight = Color.Parse("#6f78bd"),
                railsNightBG = Color.Parse("#5f6cb4"),
            });
        AddStars(root.Add("Stars", new SortingGroup { Order = Stars }, new NightOnly()));
        AddClouds(root.Add("Clouds"));
    }

    /// <summary>
    /// A height of -1 mirrors the picture, which swaps the upper and lower ends of the gradient.
    /// </summary>
    private static LayoutRect UpsideDown()
    {
        var rect = LayoutRect.Fill();
        rect.Scale = (1, -1, 1);
        return rect;
    }

    private static void AddStars(SceneObject stars)
    {
        foreach (var (x, y, size) in _stars)
        {
            var star = stars.Add("Star", at: (x, y)).Add("Light", new SpriteRenderer { Sprite = Content.Art("fair-star") },
                new Animator(new AnimatorMachine { States = [new MachineState(_twinkles.Name, _twinkles)] }));
            // The size goes on the parent, because the clip writes the scale of the light below
            // it. The two multiply: a star of 0.7 shrinks to 0.385 at the clip's 0.55.
            star.Parent!.Transform.Scale = (size, size, 1);
        }
        // Centers at -9, 0 and 9 let the pictures meet edge to edge, from -13.5 to 13.5.
        for (var i = -1; i <= 1; i++)
            stars.Add("Far", at: (i * FarStarsWidth, 3.7f), new SpriteRenderer { Sprite = Content.Art("fair-far-stars") });
    }

    private static void AddClouds(SceneObject sky)
    {
        sky.Add(new SortingGroup { Order = Clouds });
        var clouds = new Transform[_clouds.Length];
        foreach (var (i, (drawing, x, y, size)) in _clouds.Index())
        {
            // The night color is partly transparent, so stars behind a cloud shimmer through.
            var cloud = sky.Add(drawing, at: (x, y), new SpriteRenderer { Sprite = Content.Art(drawing) },
                new NightModeColor { colorNight = Color.Parse("#8d8fe0").WithAlpha(0.45f) });
            cloud.Transform.Scale = (size, size, 1);
            clouds[i] = cloud.Transform;
        }
        sky.Add(new CloudsPooling { _clouds = clouds, _speed = 0.005f, _createPosition = 16 });
    }
}
