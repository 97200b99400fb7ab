using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The map, on which the child picks a port to sail to.</summary>
internal sealed class SeaMapScene : SceneDefinition
{
    // The area in which a finger feels a port, in widths of its drawing.
    private const float TouchedRise = 0.085f;
    private static readonly Vector2 _touchedSize = (0.93f, 1.05f);

    private static readonly Clip _snore = new("snore", 3, Clip.Stretch(Clip.Whole, (0, 1), (1.4f, 1.035f), (3, 1)));

    /// <summary>The wind fills its cheeks and blows.</summary>
    private static readonly Clip _blow = new("blow", 1.4f, Clip.Scale(Clip.Middle, (0, 1), (0.45f, 1.12f), (0.7f, 0.95f), (1.4f, 1)));

    /// <summary>The compass finds north again.</summary>
    private static readonly Clip _search = new("search", 1.8f,
        Clip.Turn(Clip.Middle, (0, 0), (0.35f, -50), (0.75f, 32), (1.1f, -16), (1.45f, 7), (1.8f, 0)));

    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => ["boats/map", .. SeaScene.FoldersOfEveryTrip];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "boats-harbor").PlayOnEnable = true;
        var sea = root.AddBackdrop("map-sea");
        sea.Part("whale").WithTouchReaction(Movements.Wobble, "bubble", idle: _snore);
        sea.Part("wind").WithTouchReaction(_blow, "boats/gust", idle: _blow);
        sea.Part("rose").WithTouchReaction(_search, "tap", idle: _search);
        var narrator = root.AddNarrator("boats-map", (SpeechType.IntroductionStart, ["say-sea-map"]));
        var boat = MapBoat.Make();
        Transform[] ports = [.. Ports.All.Select(port => AddPort(root, port, boat.Get<MapBoat>()!, narrator).Transform)];
        root.Add(boat, at: (0, -3.4f));

        root.Add("Hint", new PressHint { _hand = root.AddHand(), _places = ports, _prefers = IsNew });
        var switcher = new SwitchScene();
        root.Add(GameFrame.MakeStepBack(() => switcher.LoadScene(ConstantsBoat.GarageScene))).Add(switcher);
    }

    private static bool IsNew(Transform port) => !port.Get<MapPieceButton>()!.IsVisited;

    private static SceneObject AddPort(SceneObject root, Port port, MapBoat boat, Narrator narrator)
    {
        var button = new MapPieceButton { islandType = port.World, _boat = boat };
        var name = Sound($"say-port-{port.Drawings}");
        button._clicked.Add(narrator.Stop);
        // The sea may open before it is said.
        button._clicked.Add(() => name.PlayOnce());

        var island = MapIslands.Make(port);
        var width = island.Get<Figure>()!.Data!.Body.Width;
        var spot = root.Add(port.Name, at: Backdrops.PointAt(port.OnMap),
            new SpriteRenderer { Sprite = Art("map-glow"), Color = Color.White.WithAlpha(0.5f), Order = -1 },
            new BoxCollider { Size = width * _touchedSize, Offset = (0, width * TouchedRise), IsTrigger = true },
            new TouchReaction { _sound = Sound("pop") },
            button);
        spot.Add(island);
        return spot;
    }
}
