using Playhouse.Gameplay;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The map, on which the child picks a port to sail to.</summary>
internal sealed class SeaMapScene : SceneDefinition
{
    protected override IReadOnlyList<string> Packs => [.. base.Packs, "garage"];

    protected override IReadOnlyList<string> ArtFolders => ["boats/map"];

    protected override void Build(SceneObject root)
    {
        root.AddManagers();
        root.Add("Camera", new Camera());
        root.AddMusic("Music", "boats-harbour").PlayOnEnable = true;
        root.AddBackdrop("map-sea");
        var narrator = root.AddNarrator("boats-map", (SpeechType.IntroductionStart, ["say-sea-map"]));
        var boat = MapBoat.Make();
        Transform[] ports = [.. Ports.All.Select(port => AddPort(root, port, boat.Get<MapBoat>()!, narrator).Transform)];
        root.Add(boat, at: (0, -3.4f));

        root.Add("Hint", new PressHint { _hand = root.AddHand(), _places = ports, _newcomerPause = 3.5f });
        var switcher = new SwitchScene();
        root.Add(GameFrame.MakeStepBack(() => switcher.LoadScene(ConstantsBoat.GarageScene))).Add(switcher);
    }

    private static SceneObject AddPort(SceneObject root, Port port, MapBoat boat, Narrator narrator)
    {
        var button = new MapPieceButton { islandType = port.World, _boat = boat };
        var name = Sound($"say-port-{port.Drawings}");
        button._clicked.Add(narrator.Hush);
        // The sea may open before it is said.
        button._clicked.Add(() => name.PlayOnce());

        var fromMiddle = new Vector2(port.OnMap.X - Screen.Width / 2, Screen.Height / 2 - port.OnMap.Y);
        var spot = root.Add(port.Name, at: fromMiddle / Screen.PixelsPerUnit,
            new SpriteRenderer { Sprite = Art("map-glow"), Color = Color.White.WithAlpha(0.5f), Order = -1 },
            new BoxCollider { Size = (3.8f, 4.3f), Offset = (0, 0.35f), IsTrigger = true },
            new Tickles { _sound = Sound("pop") },
            button);
        spot.Add(MapIslands.Make(port));
        return spot;
    }
}
