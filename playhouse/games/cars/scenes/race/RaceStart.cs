namespace Playhouse.Games.Cars;

/// <summary>Where the race begins. To the left, a hedge has grown across the road.</summary>
internal static class RaceStart
{
    private const float Length = 120;
    private const float End = -48;

    private static readonly Curve _level = new((0, 0), (Length, 0));

    /// <summary>Builds the road before the first piece. It ends at its origin.</summary>
    public static SceneObject Make(RoadStyle style)
    {
        var start = new SceneObject("Start");
        var road = start.Add("Ground", at: (-Length, 0),
            RoadScenery.Row(_level, Length, "tree-tall", "tree-round", "house-farm", "tree-blossom", "house-toys", "", "sign-arrow"),
            RoadScenery.Pennants((92, 0)),
            RoadGround.Make(style, _level, Length),
            RoadScenery.Underground(_level, Length));
        AddHedge(start);
        start.Add("Hedge", at: (End + 3, 0), new SoftHedge(), new SoundSource { Clip = Content.Sound("bump") });
        // For a car that is carried.
        start.Add("Wall", at: (End - 5, 40), new BoxCollider { Size = (2, 80), Friction = 0 });
        return start;
    }

    /// <summary>Plants bushes as far as the picture ever shows, in rows from the verge behind the lane to the one before it.</summary>
    private static void AddHedge(SceneObject start)
    {
        const float bush = 7;
        for (var row = 0; row < 4; row++)
        {
            var foot = Calc.Lerp(RoadGround.LaneTop, RoadGround.LaneBottom, row / 3f) - 0.5f;
            for (var x = End - 2.5f - row % 2 * 2; x > End - 35; x -= bush)
                start.Add(RoadScenery.Picture("bush", (x, foot), RoadSortingOrders.OnRoad + row));
        }
    }
}
