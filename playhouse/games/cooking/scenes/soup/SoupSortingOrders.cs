namespace Playhouse.Games.Cooking;

/// <summary>Sorting orders in the soup room, below the food.</summary>
internal static class SoupSortingOrders
{
    public const int Pot = CafePlaces.RoomOrder;
    public const int Bowl = CafePlaces.RoomOrder + 2;
    public const int Mill = CafePlaces.RoomOrder + 4;

    /// <summary>Sorting order of the ladle outside the pot.</summary>
    public const int Ladle = CafePlaces.RoomOrder + 6;
}
