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
        root.AddBackdrop("map-sea");
        foreach (var port in Ports.All)
            AddPort(root, port);
        var switcher = new SwitchScene();
        root.Add(GameFrame.MakeStepBack(() => switcher.LoadScene(ConstantsBoat.GarageScene))).Add(switcher);
    }

    private static void AddPort(SceneObject root, Port port)
    {
        var fromMiddle = new Vector2(port.OnMap.X - Screen.Width / 2, Screen.Height / 2 - port.OnMap.Y);
        var spot = root.Add(port.Name, at: fromMiddle / Screen.PixelsPerUnit,
            new SpriteRenderer { Sprite = Art("map-glow"), Order = -1 },
            new Tickles { _sound = Sound("pop") },
            new MapPieceButton { islandType = port.World });
        spot.Add(Figure($"map-{port.Drawings}"));
    }
}
