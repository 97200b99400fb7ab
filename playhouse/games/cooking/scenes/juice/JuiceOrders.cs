namespace Playhouse.Games.Cooking;

/// <summary>What lies over what in the juice room, below the food.</summary>
internal static class JuiceOrders
{
    /// <summary>Before its guest, who holds it behind the counter.</summary>
    public const int Served = CafePlaces.GuestOrder + 1;
    public const int Blender = CafePlaces.RoomOrder;
    public const int Glass = CafePlaces.RoomOrder + 1;
}
