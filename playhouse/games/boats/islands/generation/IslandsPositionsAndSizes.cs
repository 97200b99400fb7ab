using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Knows where the islands of the trip lie, so that nothing else is placed there.</summary>
public sealed class IslandsPositionsAndSizes : SoleComponent<IslandsPositionsAndSizes>
{
    /// <summary>Where each island begins and ends, numbered from the left.</summary>
    public Dictionary<int, IslandEdges> IslandsInfo { get; } = [];

    protected override void OnWake() => PublishIfFirst();

    /// <summary>One that doesn't tell its ends counts as open sea.</summary>
    public void AddIslandInfo(SceneObject island)
    {
        if (island.GetBelow<GetIslandInfo>(Search.All) is { } info)
            IslandsInfo[IslandsInfo.Count] = new IslandEdges(info.StartPosX(), info.EndPosX());
    }
}
