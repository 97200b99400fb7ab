namespace Playhouse.Games.Cars;

/// <summary>A wooden bridge over a river. Its origin is the road's level at its left end; the road stays level, and the river hides the earth below it.</summary>
internal static class BridgeScenery
{
    public const float Length = 72;

    public static SceneObject Make() => Content.Figure("cars/bridge-rail", RoadScenery.Scale);
}
