namespace Playhouse.Games.Cars;

/// <summary>A curious bee that flies after the car for a while. Its flower stands on the origin.</summary>
internal static class BeeStalker
{
    public static SceneObject Make() => Content.Figure("cars/bee", RoadScenery.Scale);
}
