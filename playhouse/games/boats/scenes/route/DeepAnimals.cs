namespace Playhouse.Games.Boats;

/// <summary>The animals below the water, and to which ports they are seen.</summary>
internal static class DeepAnimals
{
    private static readonly string[] _withOctopus = [ConstantsBoat.portPirate, ConstantsBoat.portWizard, ConstantsBoat.portSeaport];
    private static readonly string[] _withPearls = [ConstantsBoat.portDino, ConstantsBoat.portPirate, ConstantsBoat.portWizard];
    private static readonly string[] _withCrabs = [ConstantsBoat.portSeaport, ConstantsBoat.portNorway, ConstantsBoat.portDino];
    private static readonly string[] _withHedgehog = [ConstantsBoat.portNorway, ConstantsBoat.portSeaport, ConstantsBoat.portPirate];

    public static IEnumerable<GenerablObjects> OnTheWay() =>
    [
        SeaRoute.Everywhere([new Shoal("shoal-a", Side: -3.6f).AsTemplate(), new Shoal("shoal-b", Side: 2.6f).AsTemplate()], count: 2),
        SeaRoute.Everywhere(FishTricks.All, count: 6),
        SeaRoute.Everywhere([Seahorses.AsTemplate()], count: 2),
        SeaRoute.To(_withOctopus, [TreasureOctopus.AsTemplate()], count: 1),
        SeaRoute.To(_withPearls, [PearlShell.AsTemplate()], count: 2),
        SeaRoute.To(_withCrabs, [DrummerCrab.AsTemplate()], count: 2),
        SeaRoute.To(_withHedgehog, [BathingHedgehog.AsTemplate()], count: 1),
    ];
}
