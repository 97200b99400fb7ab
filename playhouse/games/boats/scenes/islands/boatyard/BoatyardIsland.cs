namespace Playhouse.Games.Boats;

/// <summary>A boatyard, where the child builds a boat for a fox.</summary>
internal static class BoatyardIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-boatyard",
        things: [],
        view: new IslandView { Ground = 0.9f, GroundRight = -2.5f });
}
