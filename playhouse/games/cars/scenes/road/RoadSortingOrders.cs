namespace Playhouse.Games.Cars;

/// <summary>Sorting orders along the road. The car has 0.</summary>
internal static class RoadSortingOrders
{
    public const int Sky = -100;
    public const int Distance = -90;
    public const int Air = -60;

    /// <summary>For what stands behind the lane. The grass hides its foot.</summary>
    public const int Scenery = -40;
    public const int Ground = -30;
    public const int InEarth = -29;

    /// <summary>For what is on the road, behind the car.</summary>
    public const int OnRoad = -20;
    public const int BeforeCar = 20;
}
