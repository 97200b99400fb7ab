namespace Playhouse.Games.Cooking;

/// <summary>What lies over what in the soup room, below the food.</summary>
internal static class SoupOrders
{
    /// <summary>Before its guest, who holds it behind the counter.</summary>
    public const int Served = CafePlaces.GuestOrder + 1;
    public const int Pot = CafePlaces.RoomOrder;
    public const int Bowl = CafePlaces.RoomOrder + 2;
    public const int Mill = CafePlaces.RoomOrder + 4;

    /// <summary>Out of the pot.</summary>
    public const int Ladle = CafePlaces.RoomOrder + 6;
}
