using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using static Stage.Clip;

namespace Playhouse.Games.Planes;

/// <summary>The sky above a world, and what is so far away that it goes along with the camera.</summary>
internal static class FlightSky
{
    // What is farthest away lies behind all clouds, and no cloud hides the sun. All else is ordered by its depth.
    public const int FarOrder = -3;
    public const int CloudOrder = -2;
    private const int SunOrder = -1;

    /// <summary>From the camera, behind all that flies or stands.</summary>
    private const float Distance = 900;

    /// <summary>A little more than the widest view shows there.</summary>
    private const float Height = 1240;

    // In shares of the plane's ceiling.
    private const float Clouds = 0.3f;
    private const float Space = 0.58f;
    private const float Stars = 0.8f;

    private const float SunDepth = 120;
    private const float SunScale = 6.2f;

    private static readonly AnimatorMachine _sunMoves = AnimatorMachine.Reactions(
        new("shine", new Clip("shine", 32,
            Turn("rays", Key.Linear(0, 0), (32, -360)),
            Scale("eyes", Blinks.At(5, 19)))
        { Loops = true }),
        new MachineState("laugh", new Clip("laugh", 1.5f,
            Turn("rays", (0, 0), (1.5f, -90)),
            Scale("rays", (0, 1), (0.2f, 1.12f), (0.5f, 1), (0.8f, 1.1f), (1.5f, 1)),
            Turn("face", (0, 0), (0.2f, 10), (0.5f, -9), (0.8f, 7), (1.1f, -4), (1.5f, 0)),
            Scale("eyes", (0, 1, 1), (0.1f, 1.1f, 0.25f), (1.2f, 1.1f, 0.25f), (1.4f, 1, 1)),
            Show("mouth", (0, "open"), (1.3f, null)))));

    private static readonly (Color Bottom, Color Top) _high = (Color.Parse("#8ecdf6"), Color.Parse("#3f8fe0"));
    private static readonly (Color Bottom, Color Top) _space = (Color.Parse("#6a8fe6"), Color.Parse("#2f3f9e"));
    private static readonly (Color Bottom, Color Top) _stars = (Color.Parse("#6c5cc0"), Color.Parse("#2a2464"));
    private static readonly (Color Bottom, Color Top) _night = (Color.Parse("#4d3a94"), Color.Parse("#1f1a4e"));

    public static void AddTo(SceneObject root, SceneObject camera, PlaneWorld world)
    {
        camera.Get<Camera>()!.Background = world.Sky.Top;
        var sky = MakeGradient(world.Sky.Bottom, world.Sky.Top);
        sky.Order = FarOrder;
        camera.Add("Sky", at: (0, 0, Distance), sky).Transform.Scale = (Height * 2, Height, 1);
        root.Add("Sky's colors", new PlaneSkyView
        {
            mSkyImage = sky,
            mBottomGradient = Rise(world.Sky.Bottom, _high.Bottom, _space.Bottom, _stars.Bottom, _night.Bottom),
            mTopGradient = Rise(world.Sky.Top, _high.Top, _space.Top, _stars.Top, _night.Top),
        });
        AddSun(root, camera.Transform);
        FarLand.AddTo(root, camera.Transform, world);
    }

    /// <summary>A picture of one unit, to be scaled.</summary>
    public static SpriteRenderer MakeGradient(Color bottom, Color top)
    {
        var sky = new SpriteRenderer
        {
            Sprite = new Sprite(new Texture(1, 1, [255, 255, 255, 255])) { PixelsPerUnit = 1, Pivot = (0.5f, 0.5f) },
            Material = new Material(Shaders.Gradient),
        };
        SkyView.SetColors(sky.Material, top, bottom);
        return sky;
    }

    private static Gradient Rise(Color ground, Color high, Color space, Color stars, Color night) =>
        new((0, ground), (Clouds, high), (Space, space), (Stars, stars), (1, night));

    private static void AddSun(SceneObject root, Transform camera)
    {
        var sun = Content.Figure("planes/sky-sun", SunScale);
        sun.Add(new SortingGroup { Order = SunOrder });
        sun.Add(new Animator(_sunMoves));
        root.Add("Sun", at: (0, 0, SunDepth), new SettingSun { _camera = camera }).Add(sun);
        sun.WithTouchReaction("laugh", "planes/kite-giggle");
    }
}
