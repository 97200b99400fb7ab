/*
 * Lists what lives below the water on a trip, as templates with a count for each entry.
 */
namespace Playhouse.Games.Boats;

/// <summary>The animals below the water.</summary>
internal static class DeepAnimals
{
    /// <summary>
    /// Entries made with With name a guest, from the same values that a port lists in its Guests;
    /// the others name none. The two shoals share one entry and its count of 2.
    /// </summary>
    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([new Shoal("shoal-a", Side: -3.6f).AsTemplate(), new Shoal("shoal-b", Side: 2.6f).AsTemplate()], count: 2),
        SeaRoute.Everywhere(FishTricks.All, count: 6),
        SeaRoute.Everywhere([Seahorses.AsTemplate()], count: 2),
        SeaRoute.With(SeaGuest.TreasureOctopus, TreasureOctopus.AsTemplate(), count: 1),
        SeaRoute.With(SeaGuest.PearlShell, PearlShell.AsTemplate(), count: 2),
        SeaRoute.With(SeaGuest.DrummerCrab, DrummerCrab.AsTemplate(), count: 2),
        SeaRoute.With(SeaGuest.BathingHedgehog, BathingHedgehog.AsTemplate(), count: 1),
    ];
}
