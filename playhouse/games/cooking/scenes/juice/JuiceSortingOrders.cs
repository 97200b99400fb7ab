namespace Playhouse.Games.Cooking;

/// <summary>Sorting orders in the juice room, below the food.</summary>
internal static class JuiceSortingOrders
{
    public const int Blender = CafePlaces.RoomOrder;
    public const int Glass = CafePlaces.RoomOrder + 1;
}
