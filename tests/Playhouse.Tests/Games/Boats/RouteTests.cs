using Playhouse.Games.Boats;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What lies where on the way from port to port.</summary>
public sealed class RouteTests
{
    /// <summary>From an island's middle: what is seen of the ground while it is open.</summary>
    private const float OpenRoom = 11.5f;
    private const float HalfShallow = 15;
    private const float HalfReef = 4;
    private const float BoatLength = 5;

    /// <summary>From what throws boats, where all of them come down.</summary>
    private static readonly (string Thrower, float Nearest, float Farthest)[] _landings =
        [("Bubble crater", 2.4f, 15.6f), ("Whale", 11.7f, 13.9f), ("Palm", 13.2f, 43.6f)];

    public static TheoryData<string, string> AllPorts => [.. Ports.All.Select(port => (port.Name, port.ToyIslands[0]))];

    [Fact]
    public void No_way_has_both_the_polar_bear_and_the_penguins() =>
        Assert.DoesNotContain(Ports.All, port => port.ToyIslands.Contains("norway") && port.GameIslands.Contains("penguins"));

    [Theory]
    [MemberData(nameof(AllPorts))]
    public void Every_trip_has_its_islands_all_along_the_way_and_room_around_each(string port, string own)
    {
        var orders = new HashSet<string>();
        string[] expected = [.. IslandLists.FoldersOf(Ports.All.Single(one => one.Name == port)).Select(NameOf).Order()];
        for (var seed = 1; seed <= 6; seed++)
        {
            using var route = new RouteRig(port, seed);
            var islands = route.Islands;
            var names = islands.ConvertAll(static island => island.Name);
            Assert.Equal(expected, names.Order());
            Assert.Equal((90, own), islands[0]);
            Assert.True(islands[^1] is ( > 800, "paint"));
            Assert.All(names[..^1].Index(), island => Assert.Equal(island.Index % 2 == 1, Islands.WithGame.Contains(island.Item)));
            Assert.All(islands.Zip(islands.Skip(1)), pair => Assert.InRange(pair.Second.X - pair.First.X, 60, 120));
            var large = names.IndexOf("big");
            Assert.True(islands[large].X - islands[large - 1].X >= 120 && islands[large + 1].X - islands[large].X >= 120);

            var edges = IslandsPositionsAndSizes.instance!.IslandsInfo.Values.ToArray();
            Assert.All(edges.Zip(edges.Skip(1)), pair => Assert.True(pair.First.xRight < pair.Second.xLeft));
            foreach (var shallow in route.Shallows)
                Assert.All(islands, island => Assert.NotInRange(shallow, island.X - HalfShallow, island.X + OpenRoom + HalfShallow));
            Assert.InRange(route.Shallows.Count, 3, 5);

            var things = route.Things;
            Assert.All(things, x => Assert.DoesNotContain(edges, island => x > island.xLeft && x < island.xRight));
            Assert.InRange(things[^1], 820, 945);
            Assert.Equal(["Catapult", "Palm", "Springboard", "Springboard"], route.Slings.Select(sling => sling.Name).Order());
            Assert.All(route.Slings, sling => Assert.DoesNotContain(route.Shallows, sand => MathF.Abs(sand - sling.X) < HalfShallow + 10));
            Assert.All(route.Slings, sling => Assert.DoesNotContain(route.Reefs, x => MathF.Abs(x - sling.X) < HalfReef + BoatLength));
            foreach (var (thrower, nearest, farthest) in _landings)
            {
                var x = route.PlaceOf(thrower);
                Assert.All(route.Slings, sling => Assert.NotInRange(sling.X - x, nearest - BoatLength, farthest + BoatLength));
            }
            orders.Add(string.Join(' ', names));
        }
        Assert.InRange(orders.Count, 3, 6);

        static string NameOf(string folder) => folder["boats/island-".Length..];
    }

    [Fact]
    public void A_port_with_too_few_islands_fails_by_its_name()
    {
        var error = Assert.Throws<ArgumentException>(static () => PortDino.Port with { ToyIslands = ["dino"] });
        Assert.Equal("PortDino needs 3 islands with toys, and names 1", error.Message);
    }

    [Fact]
    public void What_lies_at_anchor_keeps_clear_of_islands()
    {
        using var route = new RouteRig(ConstantsBoat.portSeaport, seed: 1);
        var island = route.Visit("seaport").GetAllBelow<Collider>().Single(one => one.SceneObject.Tag == ConstantsBoat.islandArea);
        var places = Scenes.Find("Buoys")!.Transform.Children;
        Assert.Equal(24, places.Count);
        Assert.DoesNotContain(places, place => place.Position.X > island.WorldBounds.Min.X && place.Position.X < island.WorldBounds.Max.X);
    }
}
