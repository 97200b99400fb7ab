namespace Playhouse.Games.Boats;

/// <summary>The sea: a still line at the horizon, a back water behind the boats, and the front one in which they float.</summary>
internal static class SeaWater
{
    public const float Horizon = SeaScene.WaterLine + 0.6f;
    public const float BackLine = SeaScene.WaterLine + 0.32f;

    // Whoever looks from higher up sees more of the sea.
    public const float HorizonRise = 0.13f;
    public const float BackRise = 0.07f;

    /// <summary>Enough for the view when the camera steps back: at the end of the trip, and from who flies.</summary>
    private const float HorizonWidth = 26;

    /// <summary>How far the water reaches below its line, to where no camera looks.</summary>
    private const float Depth = 11;

    private static readonly Vector2 _size = (SeaScene.Width, Depth);

    /// <returns>The water behind the boats, in which islands lie.</returns>
    public static Transform AddTo(SceneObject root, Transform camera)
    {
        AddHorizon(root, camera);
        var backWater = AddBackWater(root, camera);
        var front = new WaterSurface
        {
            Size = _size,
            Order = SeaSortingOrders.Water,
            Swell = 0.1f,
        };
        var drops = root.Add("Drops", Drops()).Get<ParticleEmitter>()!;
        root.Add(ConstantsBoat.frontWater, at: (SeaScene.Length / 2, SeaScene.WaterLine), front, FrontColors(),
            new OnWaterClick { water = front, _drops = drops, _sound = Content.Sound("fish-plop") }).Layer = ObjectLayers.Find("Water");
        root.Add("Push", at: (SeaScene.Length / 2, (SeaScene.Floor + SeaScene.Ceiling) / 2),
            new BoxCollider { Size = (_size.X, SeaScene.Ceiling - SeaScene.Floor + 4), IsTrigger = true },
            new BoatFloat { water = front, ForceFactor = 15, maxVelocity = 7.5f }).Layer = ObjectLayers.Find("Water");
        BoatWaters.Prepare(front, root);
        SeaWaves.AddTo(root, front, backWater.Get<WaterSurface>()!);
        return backWater;
    }

    /// <summary>The drops that a finger on the water throws up.</summary>
    private static ParticleEmitter Drops() => new()
    {
        Sprites = [Content.Art("boats/drop")],
        Order = SeaSortingOrders.Water - 1,
        Shape = new ConeShape { Opening = 50, Width = 0.5f },
        Rate = 0,
        Life = (0.5f, 0.8f),
        Size = (0.3f, 0.75f),
        Force = (0, -14),
    };

    private static Transform AddBackWater(SceneObject root, Transform camera)
    {
        var water = new WaterSurface
        {
            Size = _size,
            Buoyancy = 0,
            Order = SeaSortingOrders.BackWater,
            Swell = 0.07f,
            LineWidth = 0.06f,
        };
        return root.Add(ConstantsBoat.backWater, at: (SeaScene.Length / 2, BackLine), water, BackColors(),
            new LinkPositionParallax { target = camera, xValue = 0, yValue = BackRise }).Transform;
    }

    /// <summary>Nearly clear: everything in the water is seen through them.</summary>
    private static DayNightWater FrontColors() => new()
    {
        _morning = new(Color.Parse("#7fd0ee").WithAlpha(0.13f), Color.Parse("#4cb2e4").WithAlpha(0.18f), Color.Parse("#fff1e2")),
        _day = new(Color.Parse("#4fcdf5").WithAlpha(0.13f), Color.Parse("#35b4ee").WithAlpha(0.18f), Color.Parse("#d6f1fc")),
        _night = new(
            Color.Parse("#5b5bb5").WithAlpha(0.13f), Color.Parse("#25265f").WithAlpha(0.18f), Color.Parse("#a9a4ec").WithAlpha(0.5f)),
    };

    private static DayNightWater BackColors() => new()
    {
        _morning = new(Color.Parse("#86c9e4"), Color.Parse("#2f78b0"), Color.Parse("#ffe6d2")),
        _day = new(Color.Parse("#5cc3e6"), Color.Parse("#1f74ad"), Color.Parse("#b4e6f7")),
        _night = new(Color.Parse("#5b5bb5"), Color.Parse("#25265f"), Color.Parse("#a9a4ec").WithAlpha(0.4f)),
    };

    private static void AddHorizon(SceneObject root, Transform camera)
    {
        var sea = SkyGradient.Make(0, -3, new Gradient(Color.Parse("#b9e8f6"), Color.Parse("#5cc3e6")));
        sea.Order = SeaSortingOrders.Horizon;
        sea.Width = HorizonWidth;
        sea.Material = DayLight.Scenery;
        root.Add("Horizon", at: (0, Horizon), sea, new LinkPositionParallax { target = camera, xValue = 1, yValue = HorizonRise });
    }
}
