using System.Globalization;
using Director;
using Director.Books;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

/// <summary>
/// Children who know nothing get through every game and every picture book, with as many seeds as the environment's CHILDREN says, or else
/// one.
/// </summary>
public sealed class ChildrenTests : GameTests
{
    /// <summary>Seconds for which they get on where there is nothing to win.</summary>
    private const float PlayTime = 180;

    /// <summary>Seconds in which the slowest has won any game, or read any book with all its games.</summary>
    private const float LongestPlay = 1200;

    /// <summary>Besides those that have a celebration of the kit. A folder stands for all that is in it.</summary>
    private static readonly string[] _gamesWithEnd =
    [
        "Potions", "Crystals", "MagicWands", "FlightOnBroom", "Game_Shapes_MainGame", "Game_Shapes_MainMenu",
        "Scenes/Cars/", "Scenes/Boats/", "planes/",
    ];

    private static readonly int _seeds = int.Parse(Environment.GetEnvironmentVariable("CHILDREN") ?? "1", CultureInfo.InvariantCulture);

    public static TheoryData<string, int> GamesAndBooks
    {
        get
        {
            using var host = new TestHost();
            var places = App.Games.SelectMany(static game => game.EntryPoints).Select(static entry => entry.Key)
                .Concat(ShippedBook.All.Select(static book => book.Name));
            return [.. places.SelectMany(static place => Enumerable.Range(1, _seeds).Select(seed => (place, seed)))];
        }
    }

    [Theory]
    [MemberData(nameof(GamesAndBooks))]
    public void Whoever_does_as_the_hand_does_gets_to_the_end(string place, int seed) =>
        AssertGetsToTheEnd(place, seed, new Follower(Running, seed));

    [Theory]
    [MemberData(nameof(GamesAndBooks))]
    public void Whoever_only_taps_gets_to_the_end(string place, int seed) => AssertGetsToTheEnd(place, seed, new Tapper(Running, seed));

    [Theory]
    [InlineData(0, "nothing shows what to do")]
    [InlineData(1, "again and again \"tap 960 540\"")]
    [InlineData(2, "two hands at once")]
    public void A_child_that_gets_no_further_says_why(int hands, string why)
    {
        Running.Start("Room A");
        var toy = Scenes.Active.Root.Add("Toy");
        Scenes.Active.Root.Add("Camera", new Camera());
        for (var i = 0; i < hands; i++)
            Scenes.Active.Root.AddHand().Tap(toy);
        var child = new Follower(Running);

        Assert.False(child.Play(PlayTime));

        Assert.StartsWith(why, child.Trouble);
    }

    private void AssertGetsToTheEnd(string place, int seed, Child child)
    {
        Running.Seed = seed;
        Running.Start("Room A");
        BooksScene.Register();
        Running.JumpTo(place);
        var hasEnd = Scenes.Find<Celebration>(Search.All) != null || Playhouse.Books.Player.instance != null
            || Array.Exists(_gamesWithEnd, place.StartsWith);

        child.Play(hasEnd ? LongestPlay : PlayTime, until: () => child.Wins > 0);

        if (child.Trouble != null || (hasEnd && child.Wins == 0))
            Assert.Fail($"{child.Trouble ?? "It never came to the end"}\n{string.Join('\n', child.Deeds)}");
        AssertNothingFailed();
    }
}
