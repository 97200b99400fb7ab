namespace Playhouse.Games.Boats;

/// <summary>Which islands lie on the way to which port, and where.</summary>
internal static class IslandLists
{
    private const string Large = "big";
    private const string PaintShop = "paint";

    /// <summary>The last one is the last of the way.</summary>
    private static readonly string[] _onEveryWay = ["pinata", Large, PaintShop];

    public static Template Of(Port port) => new(NameOf(port), () => Make(port));

    /// <summary>The drawings of the islands that lie on the way to any port.</summary>
    public static IEnumerable<string> FoldersOnEveryWay => _onEveryWay.Select(FolderOf);

    public static IEnumerable<string> FoldersOf(Port port) => IslandsOf(port).Select(FolderOf);

    /// <summary>A port on the way to which that island lies.</summary>
    public static Port PortWith(string island) => Ports.All.First(port => IslandsOf(port).Contains(island));

    private static string FolderOf(string island) => $"boats/island-{island}";

    private static string NameOf(Port port) => $"Islands of {port.Name}";

    private static IEnumerable<string> IslandsOf(Port port) => [.. port.ToyIslands, .. port.GameIslands, .. _onEveryWay];

    private static SceneObject Make(Port port) =>
        new(NameOf(port), new IslandsGenerationList { templates = [.. Spread(InTurn(port))] });

    /// <summary>The port's own island, and then a game and something else by turns.</summary>
    private static string[] InTurn(Port port)
    {
        string[] others = [.. port.ToyIslands[1..], .. _onEveryWay[..^1]];
        if (others.Length != port.GameIslands.Length)
            throw new InvalidOperationException(
                $"{port.Name} has {port.GameIslands.Length} islands with a game, and {others.Length} others to come in between");
        var pairs = port.GameIslands.ToArray().Shuffle().Zip(others.Shuffle(), static (game, other) => (string[])[game, other]);
        return [port.ToyIslands[0], .. pairs.SelectMany(static pair => pair), _onEveryWay[^1]];
    }

    /// <summary>Lays them one after the other, in this order. No two of the places that are left over come together.</summary>
    private static IEnumerable<IslandGenerationParameters> Spread(string[] islands)
    {
        var pauses = ChoosePauses(islands);
        var place = 0;
        foreach (var (i, island) in islands.Index())
        {
            yield return new IslandGenerationParameters
            {
                obj = Islands.Find(island),
                isConsistently = i == 0,
                positionMinMax = (SandBanks.EdgeOf(place), SandBanks.EdgeOf(place + RoomOf(island))),
            };
            place += RoomOf(island) + (pauses.Contains(i) ? 1 : 0);
        }
    }

    /// <summary>The islands behind which a place stays empty. None is beside the large one, which has empty places of its own.</summary>
    private static int[] ChoosePauses(string[] islands)
    {
        int[] possible = [.. Enumerable.Range(0, islands.Length - 1).Where(i => islands[i] != Large && islands[i + 1] != Large)];
        return possible.Shuffle()[..(SandBanks.IslandPlaces - islands.Sum(RoomOf))];
    }

    /// <summary>How many places it takes. Those before and behind the large one stay empty.</summary>
    private static int RoomOf(string island) => island == Large ? 3 : 1;
}
