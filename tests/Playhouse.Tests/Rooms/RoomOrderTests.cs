/*
 * Holds the app to the order of rooms, and runs the same check on SampleHouse, where each
 * deliberate break must be reported, so that an empty result for the app means something.
 */
using ArchUnitNET.Loader;

namespace Playhouse.Tests.Rooms;

public sealed class RoomOrderTests
{
    [Fact]
    public void Rooms_use_only_those_below_them_and_no_game_uses_another()
    {
        var app = new ArchLoader().LoadAssembly(typeof(App).Assembly).Build();

        var faults = new RoomOrder("Playhouse").Faults(typeof(App).Assembly, app);

        Assert.True(faults.Length == 0, string.Join('\n', faults));
    }

    [Fact]
    public void Every_way_to_break_the_order_is_found()
    {
        var house = new ArchLoader().LoadNamespacesWithinAssembly(GetType().Assembly, "SampleHouse").Build();
        var breakers = GetType().Assembly.GetTypes()
            .Where(type => type is { Namespace: "SampleHouse.Gameplay", IsNested: false })
            .Select(type => type.Name)
            .Concat(["UsesApp", "UsesGame", "UsesOtherGame", "TooDeep", "InUnknownRoom"]);

        var faults = new RoomOrder("SampleHouse").Faults(GetType().Assembly, house);

        // "SampleHouse.Gameplay.ByBase may not use ..." is cut down to "ByBase". Sorted lists are
        // compared, so a type that is missed, reported twice or wrongly blamed fails the test.
        Assert.Equal(breakers.Order(), faults.Select(fault => fault.Split(' ')[0].Split('.')[^1]).Order());
    }
}
