namespace Playhouse.Games.Cars;

/// <summary>Four traffic cones at the road's edge that spray sparks when the car comes by. The first stands on the origin; the road stays level below them.</summary>
internal static class Cones
{
    public const float Length = 24;

    public static SceneObject Make() => Content.Figure("cars/cone", RoadScenery.Scale);
}
