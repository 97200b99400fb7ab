namespace Playhouse.Gameplay;

/// <summary>
/// Sorting orders that all games share, from back to front. A game's own things keep between <see cref="Shadows"/> and
/// <see cref="Carried"/>.
/// </summary>
public static class SortingOrders
{
    public const int Backdrop = -20;
    public const int Clouds = -15;
    public const int Shadows = -5;

    /// <summary>The order of what the first finger carries; each further finger's thing is an order above it.</summary>
    public const int Carried = 190;
    public const int Bursts = 200;
    public const int Celebration = 210;
    public const int Hand = 300;
    public const int FingerGlow = 310;
}
