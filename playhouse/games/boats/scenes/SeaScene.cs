using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sea, with the chosen port at both ends.</summary>
internal sealed class SeaScene : SceneDefinition
{
    public const float Length = 1000;
    public const float WaterLine = PortAssembly.WaterLine;
    public const float Floor = -9;
    public const float Ceiling = 14;

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders =>
        ["boats/coast", "boats/deep", "boats/water", "boats/sky", "shared/particles", .. Ports.FoldersOf(Ports.Of(ReadyBoat.World))];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = AddCamera(root);
        SeaSky.Add(root, camera);
        SeaCoast.Add(root, camera);
        SeaWater.Add(root, camera);
        SeaBottom.Add(root, camera);
        SeaLight.Add(root, camera);
        root.Add(Ports.Make());
        root.Add(Evening.Make(camera));
        root.Add("Touches", new TouchSystem { touchMask = 1 << Layers.Draggables },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = 1 << Layers.Draggables | ObjectLayers.Mask("Water") });
        var switcher = new SwitchScene();
        root.Add(GameFrame.MakeStepBack(switcher.GoVehicleSelectionScene)).Add(switcher);
    }

    private static Transform AddCamera(SceneObject root) => root.Add("Camera", new Camera(), new LinkPositionCamera
    {
        xLimitMinMax = (0, Length),
        yLimitMinMax = (-6.5f, 10),
        yCurve = Curve.Through((0, 0), (0.15f, 0.12f), (0.364f, 0.394f), (0.788f, 0.94f), (1, 1)),
    }).Transform;
}
