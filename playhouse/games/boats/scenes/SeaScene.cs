using Playhouse.Gameplay;
using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The sea, with the chosen port at both ends.</summary>
internal sealed class SeaScene : SceneDefinition
{
    public const float Length = 1000;

    /// <summary>The length with what is seen beyond both ends.</summary>
    public const float Width = Length + 80;
    public const float WaterLine = -1.5f;

    /// <summary>The heights between which the boats stay: the ground of the sea, and the end of the sky.</summary>
    public const float Floor = -9;
    public const float Ceiling = 14;

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    /// <summary>The map brings them along, so that the way from there to the sea is short.</summary>
    public static IReadOnlyList<string> FoldersOfEveryTrip =>
    [
        "boats/deep", "boats/reef", "boats/water", "boats/sky", "boats/weather", "boats/flying",
        "boats/things", "boats/buoys", "boats/animals", "boats/whale", "boats/fish", "boats/slings",
        .. IslandLists.FoldersOnEveryWay,
    ];

    protected override IReadOnlyList<string> ArtFolders =>
    [
        .. DefaultBoat.Port.Coast.Drawings, .. FoldersOfEveryTrip, "boats/interface", "boats/sailing", "garage/guides",
        "shared/particles",
        .. Ports.FoldersOf(DefaultBoat.Port), .. IslandLists.FoldersOf(DefaultBoat.Port),
    ];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        var port = DefaultBoat.Port;
        var camera = AddCamera(root);
        SeaSky.AddTo(root, camera, port.Sky);
        SeaCoast.AddTo(root, camera, port.Coast);
        var horizon = SeaWater.AddTo(root, camera);
        var ceiling = Seabed.AddTo(root, camera);
        SeaLight.AddTo(root, camera);
        root.Add(Ports.Make());
        var buttons = IslandButtons.AddTo(root);
        SeaRoute.AddTo(root, camera, horizon, port, buttons);
        SeaWeather.AddTo(root);
        SeaSounds.AddTo(root);
        AddTouches(root).Add(new WaitingFingers());
        LooseThings.AddEnds(root);
        AddInvitation(root, buttons);
        root.Add("Sea", new BoatSceneController
        {
            bouyContainer = root.Add("Loose things").Transform,
            topCollider = ceiling,
            _homeBtn = AddCorner(root),
        });
    }

    /// <summary>What shares the fingers out between things to drag and the water.</summary>
    public static SceneObject AddTouches(SceneObject root)
    {
        const int Draggable = 1 << Layers.Draggables | 1 << Layers.LooseThings | 1 << Layers.BackgroundTouch | 1 << Layers.RubberToys;
        return root.Add("Touches", new TouchSystem { touchMask = Draggable },
            new TouchTargetDispatcher { HookOrder = -1, _touchMask = Draggable | ObjectLayers.Mask("Water") });
    }

    private static Transform AddCamera(SceneObject root) => root.Add("Camera", new Camera(), new LinkPositionCamera
    {
        xLimitMinMax = (0, Length),
        yLimitMinMax = (-6.5f, 13),
        // From the floor to the ceiling, keel and masthead are both in the picture.
        yCurve = Curve.Through((0, 0), (0.12f, 0.085f), (0.15f, 0.11f), (0.308f, 0.333f), (0.487f, 0.6f), (0.672f, 0.97f), (0.78f, 1)),
    }).Transform;

    private static void AddInvitation(SceneObject root, IslandButtons buttons)
    {
        var hand = root.AddHand();
        var helm = root.Add(SailButton.Make(hand)).Get<StartButtonBoats>()!;
        var sailing = new SailHint
        {
            _hand = hand,
            _narrator = root.AddNarrator("boats-sea"),
            _line = Content.Sound("say-sail"),
            _helm = helm,
            _press = root.Add(PressRings.Make(SailButton.Place)),
        };
        root.Add("Hint", sailing);
        helm._sailing = sailing;
        // The helm waits while the hand shows something else.
        const float Longest = 9;
        sailing._visiting = new VisitHint { _hand = hand, _sailing = sailing, _button = buttons.Open, _maxDuration = Longest };
        root.Add("Hint to visit", sailing._visiting);
        root.Add("Hint to feed", new FeedHint { _hand = hand, _sailing = sailing, _maxDuration = Longest });
        root.Add("Hint to fling", new SlingHint { _hand = hand, _sailing = sailing, _maxDuration = Longest });
        root.Add("Hint to play", new IslandHint { _hand = hand, _wayOn = buttons.Close.Transform });
    }

    /// <summary>Adds the ways back to the harbor and home, which grow as the scene begins. Returns the latter.</summary>
    private static UiElement AddCorner(SceneObject root)
    {
        var switcher = new SwitchScene();
        var frame = root.Add(GameFrame.MakeStepBack(switcher.GoVehicleSelectionScene));
        frame.Add(switcher);
        var back = frame.Child("Buttons")!.GetBelow<Button>()!.SceneObject;
        var home = GameFrame.AddBeside(frame, "Home", "button-home", () => switcher.LoadSceneTaponHome(GlobalSceneManager.Menu));
        foreach (var button in (SceneObject[])[back, home])
            button.Add(new PopInOnEnable { _delay = 0.6f });
        frame.Add(new IslandCornerButton
        {
            _toHarbor = back,
            _toMenu = home,
            _outOfIsland = GameFrame.AddBack(frame, Island.CloseIsland, canGoBack: () => Island.CanClose).SceneObject,
        });
        return home.Get<UiElement>()!;
    }
}
