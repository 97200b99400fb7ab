namespace Playhouse.Games.Boats;

/// <summary>Which islands lie on the way to which port.</summary>
internal static class IslandLists
{
    // Places for islands are there between the two.
    private const float First = 60;
    private const float Last = 900;

    /// <summary>Each port's toy island first, and then those of two others.</summary>
    private static readonly (string Port, string[] Islands)[] _ways =
    [
        (ConstantsBoat.portSeaport, ["seaport", "dino", "norway"]),
        (ConstantsBoat.portNorway, ["norway", "wizard", "pirate"]),
        (ConstantsBoat.portDino, ["dino", "pirate", "seaport"]),
        (ConstantsBoat.portPirate, ["pirate", "seaport", "wizard"]),
        (ConstantsBoat.portWizard, ["wizard", "norway", "dino"]),
    ];

    private static readonly string[] _onEveryWay = ["pinata"];

    public static IslandGeneratorTemplate[] Names { get; } =
        [.. Enum.GetValues<PortNameEnum>().Where(port => port != PortNameEnum.None).Select(port => new IslandGeneratorTemplate(port, NameOf(port.ToString())))];

    public static Template Of(Port port) => new(NameOf(port.Name), () => Make(port));

    public static string[] FoldersOf(Port port) => [.. IslandsOf(port).Select(island => $"boats/island-{island}")];

    private static string NameOf(string port) => $"Islands of {port}";

    private static string[] IslandsOf(Port port) => [.. _ways.First(way => way.Port == port.Name).Islands, .. _onEveryWay];

    /// <summary>Each has a stretch of its own, and all but the first lie in another order each time.</summary>
    private static SceneObject Make(Port port)
    {
        var islands = IslandsOf(port);
        var stretch = (Last - First) / islands.Length;
        int[] stretches = [0, .. Enumerable.Range(1, islands.Length - 1).ToArray().Shuffle()];
        return new SceneObject(NameOf(port.Name), new IslandsGenerationList
        {
            templates =
            [
                .. islands.Index().Select(island => new IslandGenerationParameters
                {
                    obj = Islands.Find(island.Item),
                    isConsistently = island.Index == 0,
                    positionMinMax = (First + stretches[island.Index] * stretch, First + (stretches[island.Index] + 1) * stretch),
                }),
            ],
        });
    }
}
