namespace Playhouse.Games.Boats;

/// <summary>A little circus, where the raccoon jumps on a trampoline.</summary>
internal static class TrampolineIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-trampoline",
        things: [],
        view: new IslandView { Ground = 0.6f });
}
