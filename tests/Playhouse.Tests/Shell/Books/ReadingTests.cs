using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Books;
using Playhouse.Tests.Games;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Books;

public sealed class ReadingTests : GameTests
{
    private static PlayerManager Reader => PlayerManager.instance;

    private static bool IsReading => Player.instance is { Loaded: true, loading: false };

    private static BookData Book(int id) => GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetGameFromKey(id)!;

    [Fact]
    public void Of_two_books_the_first_opens_and_Escape_leads_back_to_where_it_stood()
    {
        Open("Room A");
        Reader.Play(Book(1), "Room B");
        Reader.Play(Book(3), "Room A");
        PlayUntil(() => IsReading && !Running.IsCovered);
        Assert.Equal("1", Player.instance!.projectId);
        Assert.Equal(1, Book(1).ReadsCount);
        Assert.True(Book(1).IsReadBook);
        Assert.False(Book(3).IsReadBook);

        Running.Back();
        PlayUntil(() => Running.IsIn("Room B") && !Running.IsCovered);

        AssertNobodyReads();
        AssertNothingFailed();
    }

    [Fact]
    public void A_publishers_book_speaks_the_language_of_its_catalogue_and_those_of_the_app_speak_the_apps()
    {
        Open("Room A");
        Languages.Code = "de";
        using var folder = new PlayedBookFolder { Locales = ["en"] };
        folder.Write(new Table { ["type"] = "scene2d", ["locales"] = new[] { "en" } });
        var foreign = new BookData(new Project { ID = 77, Assets = [new LegacyAsset { Locale = "en" }] }, "de");
        foreach (var file in Directory.GetFiles(folder.Path))
            SafeFile.Write(Path.Combine(AssetsManager.instance.GetBookPath(foreign), Path.GetFileName(file)), File.ReadAllBytes(file));

        foreach (var (book, language) in ((BookData, string)[])[(Book(1), "de"), (foreign, "en"), (Book(3), "de")])
        {
            Reader.Play(book, "Room A");
            PlayUntil(() => IsReading && !Running.IsCovered);
            Assert.Equal(language, Player.instance!.locale);
            Running.Back();
            PlayUntil(() => Running.IsIn("Room A") && !Running.IsCovered);
        }
        AssertNothingFailed();
    }

    [Fact]
    public void A_book_that_ships_is_read_from_there_whatever_was_fetched_of_it_before()
    {
        Open("Room A");
        var book = Book(1);
        var fetched = AssetsManager.instance.GetBookPath(book);
        SafeFile.Write(Path.Combine(fetched, "out.data"), "old");
        SafeFile.Write(fetched + ".zip", "half");
        Prefs.Load("assets").Set("downloading-version--1", book.Version);

        Assert.Equal(BookState.Loaded, book.State);
        Reader.Play(book, "Room A");
        PlayUntil(() => IsReading);
        Assert.False(AssetsManager.instance.IsBookDownloaded(book, false));
        AssertNothingFailed();
    }

    [Fact]
    public void A_book_that_cannot_be_opened_leads_back_to_the_shelf()
    {
        Open("Room A");
        var lost = new BookData(new Project { ID = 77, Assets = [new LegacyAsset { Locale = "en" }] }, "en");

        Reader.Play(lost, "Room B");
        PlayUntil(() => Running.IsIn("Room B") && !Running.IsCovered);

        AssertNobodyReads();
        Assert.Equal("", lost.DownloadedVersion);
        Reader.Play(Book(1), "Room B");
        PlayUntil(() => IsReading);
    }

    [Fact]
    public void Whoever_leaves_before_the_book_comes_gets_none_and_can_open_another()
    {
        Open("Room A");
        Reader.Play(Book(1), delay: 1);
        Running.Play(0.5f);
        Running.JumpTo("Room B");
        Running.Play(2);
        Assert.True(Running.IsIn("Room B"));
        AssertNobodyReads();

        // Nothing opens under a popup either.
        PopupManager.AddToBackStack(new Popup());
        Reader.Play(Book(1), "Room A");
        AssertNobodyReads();
        PopupManager.HideAll();

        Reader.Play(Book(3), "Room A");
        PlayUntil(() => IsReading);
        Assert.Equal("3", Player.instance!.projectId);
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void Whoever_taps_a_book_and_the_way_home_at_once_goes_home(bool isBookFirst)
    {
        Open("Room A");
        Action[] taps = [() => Reader.Play(Book(3), "Room A"), () => GlobalSceneManager.Instance.LoadScene("Room B")];
        taps[isBookFirst ? 0 : 1]();
        taps[isBookFirst ? 1 : 0]();

        PlayUntil(() => Running.IsIn("Room B") && !Running.IsCovered);
        Running.Play(2);
        Assert.True(Running.IsIn("Room B") && !Running.IsCovered);
        AssertNobodyReads();
        AssertNothingFailed();
    }

    [Fact]
    public void The_way_back_is_remembered_until_the_shell_goes_elsewhere()
    {
        Open("Room A");
        var scenes = ScenesManagerQ2.Instance;
        var heard = new List<string>();
        scenes.OnStratLoadingScene += scene => heard.Add($"begin {scene}");
        scenes.OnDoneLoadingScene += scene => heard.Add($"end {scene}");
        scenes.LoadNextScene("Room B");
        // One at a time.
        scenes.LoadNextScene("Nook");
        PlayUntil(() => !scenes.IsLoadingScene);
        Assert.Equal("Room B", scenes.CurrentScene);
        Assert.Equal(["Room A"], scenes.ScenesBackStack);

        scenes.LoadPreviousScene();
        PlayUntil(() => !scenes.IsLoadingScene);
        Assert.Equal("Room A", Scenes.Active.Name);
        Assert.Empty(scenes.ScenesBackStack);
        // It is being left.
        Assert.Equal(["begin Room B", "end Room B", "begin Room B", "end Room A"], heard);

        scenes.ReloadMainMenu();
        Assert.False(scenes.IsLoadingScene);
        var before = Scenes.Active;
        scenes.ReloadCurrentScene();
        PlayUntil(() => !scenes.IsLoadingScene);
        Assert.Equal(("Room A", 0, false), (scenes.CurrentScene, scenes.ScenesBackStack.Count, Scenes.Active == before));

        scenes.LoadNextScene("No such scene");
        PlayUntil(() => !scenes.IsLoadingScene);
        Assert.Equal("Room A", scenes.CurrentScene);
        Assert.False(Running.IsCovered);

        scenes.LoadNextScene("Room B");
        PlayUntil(() => !scenes.IsLoadingScene);
        Running.JumpTo("Menu");
        Assert.Equal("Menu", scenes.CurrentScene);
        Assert.Empty(scenes.ScenesBackStack);
    }

    private static void AssertNobodyReads()
    {
        Assert.Null(Reader.CurrentPlayingBookData);
        Assert.False(AssetsManager.instance.IsDownloadingBook());
    }
}
