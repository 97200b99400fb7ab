namespace Playhouse.Games.Cars;

/// <summary>Where the race begins. The road ends to the left at a stack of hay.</summary>
internal static class RaceStart
{
    private const float Length = 120;
    private const float End = -48;

    private static readonly Curve _level = new((0, 0), (Length, 0));

    /// <summary>It ends at its origin.</summary>
    public static SceneObject Make()
    {
        var start = new SceneObject("Start");
        var road = start.Add("Ground", at: (-Length, 0),
            RoadScenery.Row(_level, Length, "tree-tall", "tree-round", "house-farm", "tree-blossom", "house-toys", "", "sign-arrow"),
            RoadScenery.Pennants((92, 0)),
            RoadGround.Make(_level, Length),
            RoadScenery.Underground(_level, Length));
        start.Add(RoadScenery.Picture("hay", (End - 5, -0.8f), RoadOrders.OnRoad));
        start.Add("Wall", at: (End, 40), new BoxCollider { Size = (2, 80) });
        return start;
    }
}
