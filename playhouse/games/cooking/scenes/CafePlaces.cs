namespace Playhouse.Games.Cooking;

/// <summary>Where things stand in the café, and what lies over what.</summary>
internal static class CafePlaces
{
    /// <summary>Width of the picture in units.</summary>
    public const float Width = 19.2f;

    /// <summary>The upper edge of the counter, on which the guests lean.</summary>
    public const float CounterTop = -1.55f;

    /// <summary>Y of the foot of the thing in the middle in which a room cooks.</summary>
    public const float StoveFoot = -3.25f;

    /// <summary>Y of the food that lies ready, before everything else.</summary>
    public const float ShelfHeight = -4.35f;

    public const int GuestOrder = 10;
    public const int CounterOrder = 20;
    public const int TrolleyOrder = 25;
    public const int WorktopOrder = 30;

    /// <summary>A room's own things have orders from here to <see cref="WishOrder"/>.</summary>
    public const int RoomOrder = 40;
    public const int WishOrder = 160;
}
