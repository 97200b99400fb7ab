namespace Playhouse.Games.Cars;

/// <summary>A kite that flies along above the car, from its origin on.</summary>
internal static class KiteRun
{
    private const float Height = 19;

    public static SceneObject Make(float length)
    {
        var kite = Content.Figure("kite", RoadScenery.Scale);
        kite.Add(new SortingGroup { Order = RoadSortingOrders.OnRoad });
        kite.Add(new Animator(AnimatorMachine.Reactions("swing")));
        kite.Add(new FollowSceneObject { rightHLimit = length });
        kite.Swells("swish");
        kite.Transform.LocalPosition = (0, Height);
        return new SceneObject("Kite's way", kite);
    }
}
