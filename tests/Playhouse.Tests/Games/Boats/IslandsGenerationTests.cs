using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>Which island lies at which place.</summary>
public sealed class IslandsGenerationTests : IDisposable
{
    private readonly TestHost _host = new(new HostOptions { Seed = 1 });

    public void Dispose() => _host.Dispose();

    // Islands are written as NAME:FROM-TO, with "!" for one that keeps its order and "#" for a large one.
    [Theory]
    [InlineData("100 150 200 300", "A:100-200", "A@150")]
    [InlineData("20 55 89 130", "!A:0-999 !B:0-999 !C:0-999 !D:0-999", "A@35 B@70 C@104 D@145")]
    [InlineData("100 200 300 400", "C:0-999 !A:0-999 !B:0-999", "A@100 B@200 C@300")]
    [InlineData("100 200 300 400 500", "!A:0-999 !#B:150-999 !C:0-999", "A@100 B@300 C@500")]
    [InlineData("100 200 300 400 500", "!#A:0-250 !B:350-450 !C:450-999", "A@200 B@400 C@500")]
    [InlineData("100 200 300 400 500", "!#A:0-999 !#B:0-999", "A@200 B@400")]
    public void Each_place_takes_the_next_island_that_may_lie_there(string places, string islands, string expected)
    {
        var row = Generate([.. places.Split(' ').Select(float.Parse)], [.. islands.Split(' ').Select(Parse)]);
        var laid = row.Transform.Children.Select(static island => $"{island.SceneObject.Name[0]}@{island.Position.X}");
        Assert.Equal(expected, string.Join(' ', laid));
        Assert.Empty(_host.Errors);
    }

    [Fact]
    public void A_list_or_an_island_that_is_missing_is_told_once_and_the_trip_goes_on_without_it()
    {
        var row = Generate([100, 200], [new() { obj = null, positionMinMax = (0, 999) }, Parse("A:0-999")]);
        Assert.Single(row.Transform.Children);
        Assert.Single(_host.Errors);

        Assert.Empty(Generate([100, 200], null).Transform.Children);
        Assert.Equal(2, _host.Errors.Count());
    }

    private static IslandGenerationParameters Parse(string island)
    {
        var parts = island.TrimStart('!', '#').Split(':', '-');
        return new IslandGenerationParameters
        {
            obj = new Template(parts[0], () => new SceneObject("Island", island.Contains('#') ? [new BigIsland()] : [])),
            isConsistently = island.StartsWith('!'),
            positionMinMax = (float.Parse(parts[1]), float.Parse(parts[2])),
        };
    }

    /// <param name="islands">Null when their list is missing.</param>
    private SceneObject Generate(float[] places, IslandGenerationParameters[]? islands)
    {
        var port = new Template(nameof(PortNameEnum.PortDino), () => new SceneObject("Port"));
        _host.Root.Add("Port", new BoatsManager { _portDatas = [new(port, default)] }).Get<BoatsManager>()!.Init();
        var sand = _host.Root.Add("Sand", new RandomSandGenerator()).Get<RandomSandGenerator>()!;
        foreach (var x in places)
            sand.islandSpawns.Add(_host.Root.Add("Place", at: (x, 0)).Transform);
        var list = new Template("List", () => new SceneObject("List", new IslandsGenerationList { templates = islands! }));
        var row = _host.Root.Add("Islands", new IslandsPositionsAndSizes(), new IslandsGeneration
        {
            _templatesLists = [new(PortNameEnum.PortDino, list.Name)],
            _islandAssetReferences = islands == null ? [] : [list],
        });
        row.Get<IslandsGeneration>()!.Init();
        return row;
    }
}
