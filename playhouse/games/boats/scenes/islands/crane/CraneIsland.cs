namespace Playhouse.Games.Boats;

/// <summary>A quay with a crane that lades a ship.</summary>
internal static class CraneIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-crane",
        things: [],
        view: new IslandView
        {
            Camera = (0.5f, 3.3f),
            Size = 5.4f,
            Berth = (-6.6f, 0.5f),
            Post = (-3.5f, 0),
            Ground = 0.9f,
            GroundLeft = -3.8f,
            GroundRight = 2.2f,
        });
}
