namespace Playhouse.Games.Cars;

/// <summary>A friendly airship that floats on the spot, 14 units wide; its origin is the hull's middle.</summary>
internal static class Airship
{
    public static SceneObject Make() => Content.Figure("cars/airship", RoadScenery.Scale);
}
