using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>What goes along with the row of boats: the water on which they lie, and the pier in front of them.</summary>
internal static class Pier
{
    /// <summary>Of the water around the boats, from the middle of the picture.</summary>
    public const float WaterLine = -2.1f;

    /// <summary>On which things stand on the pier.</summary>
    public const float Line = -3.55f;

    private const float Horizon = -1.6f;
    private const float Bottom = -5.6f;
    private const float PlanksMiddle = -3.9f;
    private const float ScreenWidth = Screen.Width / Screen.PixelsPerUnit;

    /// <param name="length">From the first boat to the last, in units.</param>
    public static SceneObject Make(float length, out WaterSurface water)
    {
        var pier = new SceneObject("Pier");
        pier.Transform.Scale = (Screen.PixelsPerUnit, Screen.PixelsPerUnit, 1);
        // As far beyond both ends as the row can be pulled.
        var (middle, width) = ((ScreenWidth + length) / 2, length + 3 * ScreenWidth);
        var far = new WaterSurface
        {
            Size = (width, Horizon - Bottom),
            Lift = 0,
            Swell = 0.03f,
            Order = HarbourOrders.FarWater,
            Color = Color.Parse("#8fd8f0"),
            DeepColor = Color.Parse("#3fa7d6"),
            LineWidth = 0.05f,
        };
        var near = water = new WaterSurface
        {
            Size = (width, WaterLine - Bottom),
            Lift = 0,
            Swell = 0.09f,
            Order = HarbourOrders.NearWater,
            Color = Color.Parse("#5fbfe4").WithAlpha(0.72f),
            DeepColor = Color.Parse("#2b7fb0").WithAlpha(0.9f),
            Splash = HarbourSplash.Template,
            SplashLayer = "Default",
            SplashOrder = HarbourOrders.Spray,
        };
        pier.Add("Near water", at: (middle, WaterLine), near);
        pier.Add("Water", at: (middle, Horizon), far, new BoxCollider { Size = far.Size, Offset = (0, -far.Size.Y / 2), IsTrigger = true })
            .Tapped(at => HarbourSplash.Throw(near, at));
        pier.Add("Planks", at: (middle, PlanksMiddle), Planks(width));
        pier.Add(Lantern.Make(), at: (ScreenWidth / 2 - Berth.Distance / Screen.PixelsPerUnit / 2, Line));
        pier.Add(BellBuoy.Make(), at: (ScreenWidth / 2 + length + 8.65f, Line));
        return pier;
    }

    /// <summary>Below the first boat begins a piece of the pier.</summary>
    private static SpriteRenderer Planks(float width)
    {
        var picture = Content.Art("harbour-pier");
        return new SpriteRenderer { Sprite = picture, Order = HarbourOrders.Pier, Mode = SpriteMode.Tiled, Size = (width, picture.Shape.Height) };
    }
}
