namespace Playhouse.Games.Cars;

/// <summary>Three little animals in a bush, whose eyes follow the car. It stands on its origin.</summary>
internal static class EyesBush
{
    public static SceneObject Make() => Content.Figure("cars/eyes-bush", RoadScenery.Scale);
}
