using Playhouse.Games.Vehicles;
using Playhouse.Shell;

namespace Playhouse.Games.Boats;

/// <summary>The ports to sail to.</summary>
internal static class Ports
{
    /// <summary>In the order in which the hand on the map shows them.</summary>
    public static IReadOnlyList<Port> All =>
        [PortSeaport.Port, PortNorway.Port, PortWizard.Port, PortDino.Port, PortPirate.Port];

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
