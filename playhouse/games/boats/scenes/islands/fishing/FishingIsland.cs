namespace Playhouse.Games.Boats;

/// <summary>A jetty from which the raccoon fishes for whatever swims past.</summary>
internal static class FishingIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-fishing",
        things: [],
        view: new IslandView { Camera = (1.8f, -0.4f), Size = 5.4f });
}
