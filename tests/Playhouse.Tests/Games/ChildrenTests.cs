using System.Globalization;
using Director;
using Director.Books;
using Playhouse.Gameplay;
using Playhouse.Games.MagicSchool;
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

    /// <summary>Seconds for which one does what leads nowhere.</summary>
    private const float VainTime = 60;

    /// <summary>Seconds in which the hand then leads another one on.</summary>
    private const float LongestStep = 60;

    /// <summary>There, things hop in its place.</summary>
    private const string BookWithoutHand = "the-giants-button";

    /// <summary>Besides those that have a celebration of the kit. A folder stands for all that is in it.</summary>
    private static readonly string[] _gamesWithEnd =
    [
        "Game_Shapes_MainGame", "Game_Shapes_MainMenu", "Scenes/Cars/", "Scenes/Boats/", "planes/",
        // Whoever dresses the raccoon is never done.
        .. SchoolRoom.All.Select(static room => room.Name).Except([SceneName.Menu, SceneName.Dressing]).Select(static room => $"{room}"),
    ];

    private static readonly int _seeds = int.Parse(Environment.GetEnvironmentVariable("CHILDREN") ?? "1", CultureInfo.InvariantCulture);

    public static TheoryData<string, int> GamesAndBooks => [.. Places.SelectMany(static place => Seeds(place, _seeds))];

    /// <summary>As many seeds for presses, for drags, and for things that come to lie before others.</summary>
    public static TheoryData<string, int> PlacesWithHand =>
        [.. Places.Except([BookWithoutHand]).SelectMany(static place => Seeds(place, 3 * _seeds))];

    private static string[] Places
    {
        get
        {
            using var host = new TestHost();
            return [.. App.Games.SelectMany(static game => game.EntryPoints).Select(static entry => entry.Key),
                .. ShippedBook.All.Select(static book => book.Name)];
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
    [MemberData(nameof(PlacesWithHand))]
    public void Whoever_does_what_leads_nowhere_is_shown_what_does(string place, int seed)
    {
        Begin(place, seed);
        var fumbler = new Fumbler(Running, seed);
        var follower = new Follower(Running, seed);

        fumbler.Play(VainTime);
        AssertHappy(fumbler);
        follower.Play(LongestStep, until: () => follower.HasGotOn);
        AssertHappy(follower, follower.HasGotOn);
        AssertNothingFailed();
    }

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
        Begin(place, seed);
        var hasEnd = Scenes.Find<Celebration>(Search.All) != null || Playhouse.Books.Player.instance != null
            || Array.Exists(_gamesWithEnd, place.StartsWith);

        child.Play(hasEnd ? LongestPlay : PlayTime, until: () => child.Wins > 0);

        AssertHappy(child, !hasEnd || child.Wins > 0);
        AssertNothingFailed();
    }

    private void Begin(string place, int seed)
    {
        Running.Seed = seed;
        Running.Start("Room A");
        BooksScene.Register();
        Running.JumpTo(place);
    }

    private static void AssertHappy(Child child, bool isThere = true)
    {
        if (child.Trouble != null || !isThere)
            Assert.Fail($"{child.Trouble ?? "It never got there"}\n{string.Join('\n', child.Deeds)}");
    }

    private static IEnumerable<(string Place, int Seed)> Seeds(string place, int count) =>
        Enumerable.Range(1, count).Select(seed => (place, seed));
}
