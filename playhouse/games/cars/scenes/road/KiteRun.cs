namespace Playhouse.Games.Cars;

/// <summary>A kite that flies along above the car, from its origin on, at the top of the picture.</summary>
internal static class KiteRun
{
    // Up to its tip, and room to swing.
    private const float BelowEdge = 2.4f;

    private const float SetsOffWithin = 15;

    public static SceneObject Make(float length)
    {
        var follower = new FollowSceneObject { rightHLimit = length };
        var kite = Content.Figure("kite", RoadScenery.Scale);
        kite.Add(new SortingGroup { Order = RoadSortingOrders.OnRoad });
        kite.Add(new Animator(AnimatorMachine.Reactions("swing")));
        kite.Add(new GentleStart { _follower = follower, range = SetsOffWithin });
        kite.Add(new CameraHeightFollower { height = 1, below = BelowEdge });
        kite.Swells("swish");
        return new SceneObject("Kite's way", new SceneObject("Above the car", follower, kite));
    }
}
