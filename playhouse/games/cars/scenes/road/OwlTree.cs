namespace Playhouse.Games.Cars;

/// <summary>An owl looks out of her tree and waves to the car. It stands on its origin.</summary>
internal static class OwlTree
{
    public static SceneObject Make() => Content.Figure("cars/owl-tree", RoadScenery.Scale);
}
