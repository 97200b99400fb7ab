namespace Playhouse.Games.Cooking;

/// <summary>Sorting orders in the pancake room.</summary>
internal static class PancakeSortingOrders
{
    public const int Stove = CafePlaces.RoomOrder;
    public const int Spills = Stove + 5;
    public const int Plate = Spills + 5;

    /// <summary>Sorting order of pancakes in the air.</summary>
    public const int Loose = Plate + 10;
    public const int Bottles = Loose + 10;
    public const int Drops = Bottles + 10;
}
