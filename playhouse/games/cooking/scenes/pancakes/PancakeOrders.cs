namespace Playhouse.Games.Cooking;

/// <summary>What lies over what in the pancake room.</summary>
internal static class PancakeOrders
{
    /// <summary>Before the guest who eats them, and behind the counter.</summary>
    public const int Served = CafePlaces.GuestOrder + 5;

    public const int Stove = CafePlaces.RoomOrder;
    public const int Spills = Stove + 5;
    public const int Plate = Spills + 5;

    /// <summary>In the air.</summary>
    public const int Loose = Plate + 10;
    public const int Bottles = Loose + 10;
    public const int Drops = Bottles + 10;
}
