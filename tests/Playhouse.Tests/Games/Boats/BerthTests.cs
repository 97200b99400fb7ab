using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>There is room for each boat beside an open island.</summary>
public sealed class BerthTests : SailingTests
{
    /// <summary>The berths of nearly all islands.</summary>
    private const int Islands = 3;

    public static TheoryData<string> Boats => SeaRig.Boats;

    [Theory]
    [MemberData(nameof(Boats))]
    public void No_beach_pushes_it_off_its_berth(string boat)
    {
        SailOut(boat);
        foreach (var island in Scenes.FindAll<Island>(Search.All).Where(island => island._rope != null).Take(Islands))
        {
            Boat.Transform.Position = (island.Transform.Position.X, Boat.yPosition);
            Running.Play(0.5f);
            island.Open();
            Running.Play(4);
            Assert.Equal(Island.Berth!.Value.X, Boat.rigid.Position.X, 0.15f);
            Island.CloseIsland();
            Running.Play(2);
        }
    }

    [Fact]
    public void No_bubble_takes_it_from_its_berth()
    {
        SailOut("Sailboat");
        var island = Scenes.Find<Island>(Search.All)!;
        Boat.Transform.Position = (island.Transform.Position.X, Boat.yPosition);
        Running.Play(0.5f);
        island.Open();
        Running.Play(2);
        SeaRig.Place(BubbleCrater.AsTemplate(), Island.Berth!.Value.X);
        Running.Play(3);
        Assert.False(Boat.boatAnimation!.isInBubble);
    }
}
