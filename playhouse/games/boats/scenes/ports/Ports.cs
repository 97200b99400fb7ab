using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The ports to sail to.</summary>
internal static class Ports
{
    public static IReadOnlyList<Port> All =>
    [
        new(ConstantsBoat.portSeaport, "seaport", IslandType.BoatStandart, (600, 760))
        {
            Landmark = 7.8f,
            Dwellers = (new("wing-a", (-34, 6), "pelican-clap"), new("arm-b", (-24, 14), "seal-bark")),
        },
        new(ConstantsBoat.portNorway, "norway", IslandType.BoatIndustrial, (430, 400))
        {
            Landmark = 7.3f,
            Dwellers = (new("wing-a", (-40, 0), "puffin-call"), new("arm-b", (-24, 14), "moose-call")),
        },
        new(ConstantsBoat.portWizard, "wizard", IslandType.BoatSuperhero, (960, 290))
        {
            Landmark = 0,
            Dwellers = (new("wing-a", (-50, 0), "owl-hoot"), new("arm-b", (-16, 18), "dragon-purr")),
            HasCurtain = true,
        },
        new(ConstantsBoat.portDino, "dino", IslandType.BoatMorphing, (1490, 400))
        {
            Landmark = 1.5f,
            Dwellers = (new("arm-a", (-6, 26), "dino-chirp"), new("arm-b", (-26, 6), "dino-chirp")),
        },
        new(ConstantsBoat.portPirate, "pirate", IslandType.BoatPirate, (1330, 760))
        {
            Landmark = 3,
            Dwellers = (new("wing-a", (-50, 0), "parrot-squawk"), new("arm-b", (-18, 14), "crab-clack")),
        },
    ];

    public static IEnumerable<GameTemplate> AsTemplates =>
        from port in All
        select new GameTemplate(port.Name, () => PortBuilder.Make(port)) { ArtFolders = FoldersOf(port) };

    /// <summary>The one of that world, or the first.</summary>
    public static Port Of(IslandType world) => All.FirstOrDefault(port => port.World == world) ?? All[0];

    /// <summary>Builds the chosen one at both ends of the sea, and takes the photo at the end of the trip.</summary>
    public static SceneObject Make()
    {
        var ports = new SceneObject("Ports", new ConsoleActionSailToFinish());
        ports.Add(new BoatsManager { _portDatas = [.. All.Select(port => new PortData(Templates.Find(port.Name)!, port.World))] });
        ports.Add(PhotoOverlay.Make(from: Color.Parse("#3d3585"), to: Color.Parse("#a98be0"), "photo-waves"));
        return ports;
    }

    public static string[] FoldersOf(Port port) => [$"boats/port-{port.Drawings}", "garage/photo"];
}
