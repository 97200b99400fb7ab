namespace Playhouse.Games.Boats;

/// <summary>Room around an island in which nothing else is placed.</summary>
internal static class IslandRoom
{
    /// <param name="halfWidth">In the island's own units.</param>
    public static void KeepFree(this SceneObject island, float halfWidth) => island.Add(new GetIslandInfo
    {
        _startPoint = island.Add("Start", at: (-halfWidth, 0)).Transform,
        _endPoint = island.Add("End", at: (halfWidth, 0)).Transform,
    });
}
