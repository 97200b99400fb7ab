namespace Playhouse.Games.Boats;

/// <summary>Who lives below the water.</summary>
internal static class DeepAnimals
{
    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([new Shoal("shoal-a", Side: -3.6f).AsTemplate(), new Shoal("shoal-b", Side: 2.6f).AsTemplate()], count: 2),
        SeaRoute.Everywhere(FishTricks.All, count: 6),
        SeaRoute.Everywhere([Seahorses.AsTemplate()], count: 2),
        SeaRoute.To([ConstantsBoat.portPirate, ConstantsBoat.portWizard, ConstantsBoat.portSeaport], [TreasureOctopus.AsTemplate()], count: 1),
        SeaRoute.To([ConstantsBoat.portDino, ConstantsBoat.portPirate, ConstantsBoat.portWizard], [PearlShell.AsTemplate()], count: 2),
        SeaRoute.To([ConstantsBoat.portSeaport, ConstantsBoat.portNorway, ConstantsBoat.portDino], [DrummerCrab.AsTemplate()], count: 2),
        SeaRoute.To([ConstantsBoat.portNorway, ConstantsBoat.portSeaport, ConstantsBoat.portPirate], [BathingHedgehog.AsTemplate()], count: 1),
    ];
}
