using System.Globalization;
using Director;
using Director.Books;
using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Games;

/// <summary>
/// Children who know nothing get through every game and every picture book, with as many seeds as the environment's CHILDREN says, or else
/// one. They are classes so that they play side by side.
/// </summary>
public abstract class ChildrenTests : GameTests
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

    private static readonly GamesType[] _vehicles = [GamesType.CarsGame, GamesType.ZazazAdiv, GamesType.PlanesGame];

    public static TheoryData<string, int> Games => PlayAll(static game => !_vehicles.Contains(game.Islands[0].Type));

    public static TheoryData<string, int> Trips => PlayAll(static game => _vehicles.Contains(game.Islands[0].Type));

    public static TheoryData<string, int> Books
    {
        get
        {
            using var host = new TestHost();
            return Play(ShippedBook.All.Select(static book => book.Name));
        }
    }

    public sealed class Followers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Games), MemberType = typeof(ChildrenTests))]
        public void Whoever_does_as_the_hand_does_gets_to_the_end(string game, int seed) =>
            AssertGetsToTheEnd(game, seed, new Follower(Running, seed));
    }

    public sealed class TravelingFollowers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Trips), MemberType = typeof(ChildrenTests))]
        public void Whoever_does_as_the_hand_does_gets_to_the_end(string game, int seed) =>
            AssertGetsToTheEnd(game, seed, new Follower(Running, seed));
    }

    public sealed class ReadingFollowers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Books), MemberType = typeof(ChildrenTests))]
        public void Whoever_does_as_the_hand_does_gets_to_the_end(string book, int seed) =>
            AssertGetsToTheEnd(book, seed, new Follower(Running, seed));
    }

    public sealed class Tappers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Games), MemberType = typeof(ChildrenTests))]
        public void Whoever_only_taps_gets_to_the_end(string game, int seed) => AssertGetsToTheEnd(game, seed, new Tapper(Running, seed));
    }

    public sealed class TravelingTappers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Trips), MemberType = typeof(ChildrenTests))]
        public void Whoever_only_taps_gets_to_the_end(string game, int seed) => AssertGetsToTheEnd(game, seed, new Tapper(Running, seed));
    }

    public sealed class ReadingTappers : ChildrenTests
    {
        [Theory]
        [MemberData(nameof(Books), MemberType = typeof(ChildrenTests))]
        public void Whoever_only_taps_gets_to_the_end(string book, int seed) => AssertGetsToTheEnd(book, seed, new Tapper(Running, seed));
    }

    public sealed class Caught : ChildrenTests
    {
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
    }

    private static TheoryData<string, int> PlayAll(Func<GameModule, bool> isMeant) =>
        Play(App.Games.Where(isMeant).SelectMany(static game => game.EntryPoints).Select(static entry => entry.Key));

    private static TheoryData<string, int> Play(IEnumerable<string> places) =>
        [.. places.SelectMany(static place => Enumerable.Range(1, _seeds).Select(seed => (place, seed)))];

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
