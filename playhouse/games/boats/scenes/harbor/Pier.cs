using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>What goes along with the row of boats: the water on which they lie, and the pier in front of them.</summary>
internal static class Pier
{
    /// <summary>The height of the water around the boats, from the middle of the picture.</summary>
    public const float WaterLine = -2.1f;

    /// <summary>The height at which things stand on the pier.</summary>
    public const float Line = -3.55f;

    /// <summary>The distance from pile to pile. There are three to a berth.</summary>
    private const float Field = 3.84f;
    private const float Horizon = -1.6f;
    private const float Bottom = -5.6f;

    /// <summary>The height of the water that the pier leaves free.</summary>
    private const float SeenDepth = 1.7f;
    private const float PlanksMiddle = -3.9f;
    private const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;

    /// <param name="length">The distance from the first boat to the last, in units.</param>
    public static SceneObject Make(float length, out WaterSurface water)
    {
        var pier = new SceneObject("Pier");
        pier.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        // As far beyond both ends as the row can be pulled.
        var (middle, width) = ((ScreenWidth + length) / 2, length + 3 * ScreenWidth);
        var far = new WaterSurface
        {
            Size = (width, Horizon - Bottom),
            Buoyancy = 0,
            Swell = 0.03f,
            Order = HarborSortingOrders.FarWater,
            Color = Color.Parse("#8fd8f0"),
            DeepColor = Color.Parse("#3fa7d6"),
            LineWidth = 0.05f,
        };
        var near = water = new WaterSurface
        {
            Size = (width, WaterLine - Bottom),
            Buoyancy = 0,
            Swell = 0.09f,
            Order = HarborSortingOrders.NearWater,
            Color = Color.Parse("#5fbfe4").WithAlpha(0.72f),
            DeepColor = Color.Parse("#2b7fb0").WithAlpha(0.9f),
            Splash = HarborSplash.Template,
            SplashLayer = "Default",
            SplashOrder = HarborSortingOrders.Spray,
        };
        pier.Add("Near water", at: (middle, WaterLine), near);
        var seenWater = new BoxCollider { Size = (width, SeenDepth), Offset = (0, -SeenDepth / 2), IsTrigger = true };
        pier.Add("Water", at: (middle, Horizon), far, seenWater).OnTap(at => HarborSplash.Throw(near, at));
        pier.Add("Far ripples", at: (middle, Horizon - 0.6f), Ripples(HarborSortingOrders.FarWater, width, drift: 0.5f));
        pier.Add("Near ripples", at: (middle + 5, WaterLine - 0.65f), Ripples(HarborSortingOrders.NearWater, width, drift: -0.8f));
        pier.Add("Planks", at: (middle, PlanksMiddle), Strip("harbor-pier", HarborSortingOrders.Pier, width));
        pier.Add(Lantern.Make(), at: (ScreenWidth / 2 - Field * 1.5f, Line));
        pier.Add(BellBuoy.Make(), at: (ScreenWidth / 2 + length + 8.65f, Line));
        return pier;
    }

    /// <summary>Puts up the sign of a berth, and lets somebody live there.</summary>
    /// <param name="way">The distance from the first boat, in pixels.</param>
    public static void AddBerth(this SceneObject pier, float way, BerthSign sign, SceneObject friend)
    {
        var boat = ScreenWidth / 2 + way / Screen.PixelsPerUnit;
        pier.Add(sign.Make(), at: (boat + Field * 1.5f, Line));
        pier.Add(friend, at: (boat - Field / 2, Line));
    }

    private static SceneObject Ripples(int order, float width, float drift) => new("Ripples", Strip("harbor-ripples", order, width),
        new OnSelectionSceneAnimation { _moveOffset = (drift, 0), _moveTime = 6, _moveEaseType = Ease.InOutSine });

    /// <summary>Goes on to both sides. A piece of it begins where the picture does while the row is at its first boat.</summary>
    private static SpriteRenderer Strip(string drawing, int order, float width)
    {
        var picture = Content.Art(drawing);
        return new SpriteRenderer { Sprite = picture, Order = order, Mode = SpriteMode.Tiled, Size = (width, picture.Shape.Height) };
    }
}
