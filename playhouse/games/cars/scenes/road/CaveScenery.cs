namespace Playhouse.Games.Cars;

/// <summary>A hill that the road leads through, with bats. Its origin is the road's level at its left end; the road stays level below it.</summary>
internal static class CaveScenery
{
    public const float Length = 39;

    public static SceneObject Make() => Content.Figure("cars/cave-back", RoadScenery.Scale);
}
