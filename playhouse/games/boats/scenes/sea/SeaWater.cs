namespace Playhouse.Games.Boats;

/// <summary>The sea: a still line at the horizon, a back water behind the boats, and the front one in which they float.</summary>
internal static class SeaWater
{
    public const float Horizon = SeaScene.WaterLine + 0.6f;
    public const float BackLine = SeaScene.WaterLine + 0.32f;

    // Whoever looks from higher up sees more of the sea.
    public const float HorizonRise = 0.13f;
    public const float BackRise = 0.07f;

    /// <summary>Beyond both ends of the way.</summary>
    private const float Beyond = 40;

    /// <summary>Below the line, to where no camera looks.</summary>
    private const float Depth = 11;

    private static readonly Vector2 _size = (SeaScene.Length + 2 * Beyond, Depth);

    public static void Add(SceneObject root, Transform camera)
    {
        AddHorizon(root, camera);
        AddBackWater(root, camera);
        var front = new WaterSurface
        {
            Size = _size,
            Order = SeaOrders.Water,
            Swell = 0.1f,
            Color = Color.Parse("#4fcdf5").WithAlpha(0.13f),
            DeepColor = Color.Parse("#35b4ee").WithAlpha(0.18f),
        };
        root.Add(ConstantsBoat.frontWater, at: (SeaScene.Length / 2, SeaScene.WaterLine), front, new OnWaterClick { water = front })
            .Layer = ObjectLayers.Find("Water");
        root.Add("Push", at: (SeaScene.Length / 2, (SeaScene.Floor + SeaScene.Ceiling) / 2),
            new BoxCollider { Size = (_size.X, SeaScene.Ceiling - SeaScene.Floor + 4), IsTrigger = true },
            new BoatFloat { water = front, ForceFactor = 15, maxVelocity = 7.5f }).Layer = ObjectLayers.Find("Water");
        BoatWaters.Prepare(front, root);
    }

    private static void AddBackWater(SceneObject root, Transform camera) => root.Add(ConstantsBoat.backWater, at: (SeaScene.Length / 2, BackLine),
        new WaterSurface
        {
            Size = _size,
            Lift = 0,
            Order = SeaOrders.BackWater,
            Swell = 0.07f,
            LineWidth = 0.06f,
            Color = Color.Parse("#5cc3e6"),
            DeepColor = Color.Parse("#1f74ad"),
            LineColor = Color.Parse("#b4e6f7"),
        },
        new LinkPositionParallax { target = camera, xValue = 0, yValue = BackRise });

    private static void AddHorizon(SceneObject root, Transform camera)
    {
        var sea = Sky.Make(0, -3, new Gradient(Color.Parse("#b9e8f6"), Color.Parse("#5cc3e6")));
        sea.Order = SeaOrders.Horizon;
        root.Add("Horizon", at: (0, Horizon), sea, new LinkPositionParallax { target = camera, xValue = 1, yValue = HorizonRise });
    }
}
