using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sea, with the chosen port at both ends.</summary>
internal sealed class SeaScene : SceneDefinition
{
    public const float Length = 1000;
    public const float WaterLine = PortAssembly.WaterLine;
    private const float Beyond = 40;
    private const float Deep = -2.45f;
    private const float Floor = -9;
    private const float Ceiling = 14;

    protected override IReadOnlyList<string> ArtFolders =>
        ["boats/coast", "boats/deep", "boats/water", "boats/sky", "shared/particles", .. Ports.FoldersOf(Ports.Of(ReadyBoat.World))];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = AddCamera(root);
        AddWater(root);
        AddBottom(root);
        root.Add("Ports", new BoatsManager { _portDatas = [.. Ports.All.Select(port => new PortData(Templates.Find(port.Name)!, port.World))] });
        root.Add("Touches", new TouchSystem { touchMask = 1 << Layers.Draggables },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = 1 << Layers.Draggables | ObjectLayers.Mask("Water") });
        var switcher = new SwitchScene();
        root.Add(GameFrame.MakeStepBack(switcher.GoVehicleSelectionScene)).Add(switcher);
    }

    private static Transform AddCamera(SceneObject root)
    {
        var link = new LinkPositionCamera
        {
            xLimitMinMax = (0, Length),
            yLimitMinMax = (-6.5f, 10),
            yCurve = Curve.Through((0, 0), (0.15f, 0.12f), (0.364f, 0.394f), (0.788f, 0.94f), (1, 1)),
        };
        var camera = root.Add("Camera", new Camera(), link);
        var sky = Sky.Make(5.4f, -5.4f, new Gradient((0, Color.Parse("#8fd3f4")), (1, Color.Parse("#e3f6fd"))));
        sky.Order = SeaOrders.Sky;
        root.Add("Sky", sky, new LinkPosition { target = camera.Transform });
        return camera.Transform;
    }

    private static void AddWater(SceneObject root)
    {
        var size = new Vector2(Length + 2 * Beyond, 9);
        root.Add(ConstantsBoat.backWater, at: (Length / 2, WaterLine + 0.35f), new WaterSurface
        {
            Size = size, Lift = 0, Order = SeaOrders.BackWater, Swell = 0.08f,
            Color = Color.Parse("#67c0e4"), DeepColor = Color.Parse("#2b7fb0"), LineColor = Color.Parse("#b4e6f7"),
        });
        var front = new WaterSurface
        {
            Size = size, Order = SeaOrders.Water, Swell = 0.1f, Lift = 3,
            Color = Color.Parse("#3fa7d6").WithAlpha(0.55f), DeepColor = Color.Parse("#2b7fb0").WithAlpha(0.7f),
        };
        root.Add(ConstantsBoat.frontWater, at: (Length / 2, WaterLine), front, new OnWaterClick { water = front }).Layer = ObjectLayers.Find("Water");
        root.Add("Push", at: (Length / 2, (Floor + Ceiling) / 2),
            new BoxCollider { Size = (size.X, Ceiling - Floor + 4), IsTrigger = true },
            new BoatFloat { water = front, ForceFactor = 15, maxVelocity = 7.5f }).Layer = ObjectLayers.Find("Water");
        // The submarine alone lies deep enough to be carried by it.
        root.Add("Deep", at: (Length / 2, (Floor + Deep) / 2),
            new BoxCollider { Size = (size.X, Deep - Floor), IsTrigger = true },
            new BoatForce { _value = Vector2.Zero, _valueForSubmarines = (0, 10.5f) });
    }

    private static void AddBottom(SceneObject root)
    {
        var picture = Art("sand-floor");
        root.Add("Floor", at: (Length / 2, Floor - 0.8f), new SpriteRenderer
        {
            Sprite = picture, Mode = SpriteMode.Tiled, Size = (19.2f * 56, picture.Shape.Height), Order = SeaOrders.Floor,
        });
        root.Add("Bottom", at: (Length / 2, Floor - 0.5f), new BoxCollider { Size = (Length + 2 * Beyond, 1) });
        root.Add("Ceiling", at: (Length / 2, Ceiling + 0.5f), new BoxCollider { Size = (Length + 2 * Beyond, 1) });
    }
}
