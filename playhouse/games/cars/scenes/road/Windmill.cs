namespace Playhouse.Games.Cars;

/// <summary>A windmill that never stops. It stands on its origin.</summary>
internal static class Windmill
{
    public static SceneObject Make() => Content.Figure("cars/windmill", RoadScenery.Scale);
}
