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
        ["boats/coast", "boats/deep", "boats/water", "boats/sky", "boats/interface", "shared/particles", .. Ports.FoldersOf(Ports.Of(ReadyBoat.World))];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var camera = AddCamera(root);
        SeaSky.Add(root, camera);
        SeaCoast.Add(root, camera);
        SeaWater.Add(root, camera);
        var ceiling = SeaBottom.Add(root, camera);
        SeaLight.Add(root, camera);
        root.Add(Ports.Make());
        root.Add(Evening.Make(camera));
        root.Add("Touches", new TouchSystem { touchMask = 1 << Layers.Draggables },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = 1 << Layers.Draggables | ObjectLayers.Mask("Water") });
        SeaSounds.Add(root);
        root.Add(SailButton.Make());
        root.Add("Hint", new SailHint
        {
            _hand = root.AddHand(),
            _narrator = root.AddNarrator("boats-sea"),
            _line = Sound("say-sail"),
            _place = HandTarget.AtPixel(SailButton.Place),
        });
        var switcher = new SwitchScene();
        var frame = root.Add(GameFrame.MakeStepBack(switcher.GoVehicleSelectionScene));
        frame.Add(switcher);
        root.Add("Sea", new BoatSceneController
        {
            bouyContainer = root.Add("Loose things").Transform,
            topCollider = ceiling,
            _homeBtn = frame.Child("Buttons")!.GetBelow<InterfaceElement>()!,
        });
    }

    private static Transform AddCamera(SceneObject root) => root.Add("Camera", new Camera(), new LinkPositionCamera
    {
        xLimitMinMax = (0, Length),
        yLimitMinMax = (-6.5f, 12.5f),
        // From the floor to the ceiling, keel and masthead are both in the picture.
        yCurve = Curve.Through((0, 0), (0.124f, 0.105f), (0.316f, 0.342f), (0.5f, 0.616f), (0.69f, 0.975f), (0.8f, 1)),
    }).Transform;
}
