namespace Playhouse.Games.Boats;

/// <summary>An airfield from which the raccoon flies high over the sea.</summary>
internal static class HelicopterIsland
{
    public static SceneObject Make() => PlayIsland.Make("island-helicopter",
        things: [],
        view: new IslandView { Ground = 0.7f, HasCeiling = false });
}
