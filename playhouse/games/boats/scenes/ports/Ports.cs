using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The ports to sail to.</summary>
internal static class Ports
{
    public static IReadOnlyList<Port> All =>
    [
        new(ConstantsBoat.portSeaport, "seaport", IslandType.BoatStandart, (600, 760)),
        new(ConstantsBoat.portNorway, "norway", IslandType.BoatIndustrial, (430, 400)),
        new(ConstantsBoat.portWizard, "wizard", IslandType.BoatSuperhero, (960, 290)),
        new(ConstantsBoat.portDino, "dino", IslandType.BoatMorphing, (1490, 400)),
        new(ConstantsBoat.portPirate, "pirate", IslandType.BoatPirate, (1330, 760)),
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from port in All
        select new GameTemplate(port.Name, () => PortAssembly.Make(port)) { ArtFolders = FoldersOf(port) };

    /// <summary>The one of that world, or the first.</summary>
    public static Port Of(IslandType world) => All.FirstOrDefault(port => port.World == world) ?? All[0];

    public static string[] FoldersOf(Port port) => [$"boats/port-{port.Drawings}"];
}
