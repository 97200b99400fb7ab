namespace Playhouse.Games.Boats;

/// <summary>Sorting orders in the row of the harbor.</summary>
internal static class HarborSortingOrders
{
    public const int FarWater = 0;
    public const int Boats = 1;
    public const int NearWater = 2;
    public const int Spray = 3;
    public const int Swimmers = 4;
    public const int Pier = 5;
    public const int OnPier = 6;
}
