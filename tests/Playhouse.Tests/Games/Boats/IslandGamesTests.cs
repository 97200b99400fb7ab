using Playhouse.Games.Boats;
using Island = Playhouse.Games.Boats.Island;

namespace Playhouse.Tests.Games.Boats;

/// <summary>What holds for each island with a game of its own.</summary>
public sealed class IslandGamesTests : SailingTests
{
    public static TheoryData<string> Games => [.. Islands.WithGame];

    [Theory]
    [MemberData(nameof(Games))]
    public void Closed_in_a_storm_of_fingers_it_leaves_the_sea_as_before(string game)
    {
        SailOut("Sailboat", IslandLists.PortWith(game).World);
        var island = Scenes.Find($"Island {game}(copy)")!.Get<Island>()!;
        ComeNear(game, aside: -2);
        var before = Sea.Now;
        for (var storm = 1; storm <= 3; storm++)
        {
            island.Open();
            Running.Play(2);
            Assert.Same(island, Island.opened);
            Running.BeginStorm(150, storm);
            PlayUntil(() => !Island.IsChanging);
            Island.CloseIsland();
            Running.Play(1);
            Running.ReleaseAll();
            Running.Play(2);
            Assert.Equal(before, Sea.Now);
        }
        AssertNothingFailed();
    }
}
