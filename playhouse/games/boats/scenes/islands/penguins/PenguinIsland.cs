namespace Playhouse.Games.Boats;

/// <summary>An iceberg on which four penguins look for their places.</summary>
internal static class PenguinIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-penguins",
        things: [],
        view: new IslandView { Ground = 0.8f });
}
