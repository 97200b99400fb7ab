namespace Playhouse.Games.Cooking;

/// <summary>Sorting orders in the ice cream room.</summary>
internal static class IceCreamSortingOrders
{
    public const int Blots = CafePlaces.RoomOrder;
    public const int Stand = Blots + 5;
    public const int Buckets = Blots + 10;
    public const int Cone = Buckets + 10;
    public const int Loose = Cone + 10;
}
