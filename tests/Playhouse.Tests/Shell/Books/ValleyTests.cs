using Playhouse.Gameplay;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Games;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Books;

public sealed class ValleyTests : GameTests
{
    private static string Standing => NamesOf(static friend => friend._dinosaur.Active && !friend._egg.Active);

    private static string Eggs => NamesOf(static friend => friend._egg.Active && !friend._dinosaur.Active);

    [Fact]
    public void Whoever_a_book_has_named_hatches_once_and_lives_there_from_then_on()
    {
        Open("Valley");
        Assert.Equal(("", "brahio comp igua ovi pahi plezio stego velo"), (Standing, Eggs));
        Assert.Distinct(Scenes.FindAll<Hatching>().Select(static friend => Look.Of(friend._egg)));

        foreach (var named in (string[])["Comp", "Ovi"])
            new BookEditorAPIHandler().RecieveMessage($"method={named}");
        GoHome();
        Enter(GamesType.DinoGame);
        Assert.Equal("", Standing);
        PlayUntil(() => Standing == "comp ovi");
        Assert.Equal("brahio igua pahi plezio stego velo", Eggs);

        GoHome();
        Enter(GamesType.DinoGame);
        Assert.Equal("comp ovi", Standing);
        AssertNothingFailed();
    }

    [Fact]
    public void A_child_who_leaves_before_an_egg_has_opened_sees_it_hatch_the_next_time()
    {
        Open("Valley");
        UserPreferences.Instance.IsOviraptor = true;
        GoHome();
        Enter(GamesType.DinoGame);
        Running.Play(1);
        GoHome();

        Enter(GamesType.DinoGame);
        Assert.Equal("", Standing);
        PlayUntil(() => Standing == "ovi");
    }

    [Fact]
    public void Eggs_and_dinosaurs_give_way_in_the_frame_of_the_touch_and_dinosaurs_answer_by_turns()
    {
        Open("Valley");
        UserPreferences.Instance.IsPahicifalozavr = true;
        GoHome();
        Enter(GamesType.DinoGame);
        PlayUntil(() => Standing == "pahi");
        Running.Play(6);
        var friends = Scenes.FindAll<Hatching>();

        foreach (var figure in (SceneObject[])[Friend("brahio")._egg, Friend("pahi")._dinosaur])
        {
            var size = figure.Transform.Scale;
            Running.Press(At(figure.Transform.Position + (0, 0.5f)));
            Assert.InRange(figure.Transform.Scale.Y / size.Y, 0, 0.95f);
            Running.Release();
            Running.Play(1);
            Assert.Equal(size, figure.Transform.Scale);
        }

        var voice = Friend("pahi")._dinosaur.Get<TouchReaction>()!.Voice;
        var latest = voice.Clip;
        Running.Tap(At(Friend("pahi")._dinosaur.Transform.Position + (0, 0.5f)));
        Assert.NotEqual(latest, voice.Clip);

        Hatching Friend(string name) => friends.Single(friend => friend._name == name);
    }

    [Theory]
    [InlineData("Book3", 3)]
    [InlineData("Book5", 5)]
    public void A_tap_on_a_book_opens_it_and_home_leads_back_to_the_valley(string place, int id)
    {
        Open("Valley");
        Running.Play(1);
        Running.Tap(place);
        Assert.Equal(id, PlayerManager.instance.CurrentPlayingBookData?.ProjectID);
        PlayUntil(() => Playhouse.Books.Player.instance is { Loaded: true, loading: false } && !Running.IsCovered);

        Running.Back();
        PlayUntil(() => Running.IsIn("Valley") && !Running.IsCovered);
        AssertNothingFailed();
    }

    [Theory]
    [InlineData("", "Book3 Book5 Book3")]
    [InlineData("Book3", "Book5 Book3 Book5")]
    [InlineData("Book5 Book3", "Book5 Book3 Book5")]
    public void The_hand_shows_the_book_that_was_never_read_or_not_for_longest_and_then_both_by_turns(string read, string shown)
    {
        OpenWithTwoBooks();
        foreach (var place in read.Split(' ', StringSplitOptions.RemoveEmptyEntries))
            BookAt(place).IsReadBook = true;

        Assert.Equal(shown, $"{NextShown()} {NextShown()} {NextShown()}");
    }

    [Fact]
    public void The_hand_knows_after_2038_too_which_book_was_read_last()
    {
        OpenWithTwoBooks();
        foreach (var (place, year) in ((string, int)[])[("Book3", 2039), ("Book5", 2037)])
        {
            BookAt(place).IsReadBook = true;
            var time = UserPreferences.UnixTime(new DateTime(year, 1, 1, 0, 0, 0, DateTimeKind.Utc));
            UserPreferences.Instance.BookPrefs.Set($"read-time-{BookAt(place).ProjectID}", time);
        }
        Assert.Equal("Book5", NextShown());
    }

    /// <summary>More may stand there one day.</summary>
    private void OpenWithTwoBooks()
    {
        Open("Valley");
        Scenes.Find<BookHints>()!._store.ProductsList.RemoveAll(static place => place.bookData?.ProjectID is not (3 or 5));
    }

    private static BookData BookAt(string place) => Scenes.Find(place)!.GetAllBelow<DinoBook>().Single().bookData!;

    private string NextShown()
    {
        var hand = Scenes.Find<HintHand>()!;
        PlayUntil(() => hand.Alpha == 0);
        PlayUntil(() => hand.Alpha == 1);
        return hand.Position.X < Screen.Width / 2 ? "Book3" : "Book5";
    }

    private static string NamesOf(Func<Hatching, bool> filter) =>
        string.Join(" ", Scenes.FindAll<Hatching>().Where(filter).Select(static friend => friend._name).Order(StringComparer.Ordinal));
}
