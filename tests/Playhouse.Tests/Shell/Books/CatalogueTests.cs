using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Books.Bookmaking;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell.Books;

/// <summary>How a store's data become books and collections, in the services that know the books and nothing else.</summary>
public sealed class CatalogueTests : IDisposable
{
    private const string TinyPicture =
        "iVBORw0KGgoAAAANSUhEUgAAAAgAAAAICAMAAADz0U65AAAAA1BMVEX/AAAZ4gk3AAAADElEQVQI12NgoA4AAABIAAH/myMhAAAAAElFTkSuQmCC";

    private readonly TestHost _host = new(new HostOptions { WaitForContent = true, Device = new DeviceOptions { HasNetwork = false } });

    public CatalogueTests()
    {
        Configurations.Register(nameof(KelvoServerConfiguration), static () => new KelvoServerConfiguration());
        Scenes.Permanent.Root.Add(new UserPreferences());
    }

    private static GameManagerQ2 Manager => GameManagerQ2.Instance;

    private static Language Books => Manager.Data!.CurrentLanguageData!;

    private static AssetsManager Assets => AssetsManager.instance;

    public void Dispose() => _host.Dispose();

    [Theory]
    [InlineData("en de en", "de", "de")]
    [InlineData("en de", "fr", "en")]
    [InlineData("en de it", "en", "en")]
    [InlineData("de it", "fr", "de")]
    [InlineData("../x de", "fr", "de")]
    [InlineData("../x", "en", null)]
    public void Each_language_gets_the_archive_that_suits_it(string archives, string language, string? chosen)
    {
        Begin();
        var may = new DateTime(2020, 5, 7, 23, 0, 0, DateTimeKind.Utc);
        var book = new BookData(new Project
        {
            ID = 12,
            Assets = [.. archives.Split(' ').Select(locale => new LegacyAsset { Locale = locale, UpdatedAt = may })],
        }, language);

        Assert.Equal((chosen == null ? 0 : 12, chosen ?? ""), (book.ProjectID, book.LocaleBook));
        Assert.Equal(chosen switch { null => "", "en" => "2020 May 07", _ => "2020 May 07" + chosen }, book.Version);
    }

    [Theory]
    [InlineData("")]
    [InlineData("""{"Projects":[{"ID":1""")]
    [InlineData("""{"Projects":"gone"}""")]
    [InlineData("[]")]
    public void A_damaged_stored_catalogue_gives_the_shipped_one(string stored)
    {
        Begin(stored);
        Assert.Equal(WrittenBooks.InNook, Books.GetCollectionFromKey(1)!.Books.Select(book => book.ProjectID));
    }

    [Fact]
    public void Gaps_in_a_catalogue_leave_the_other_books_where_they_stand()
    {
        Begin("""
            {"Projects": [null, {"ID": 5, "Legacy": true, "Assets": [null, {}]}, {"ID": 6, "Assets": [{}]},
                {"ID": 7, "Legacy": true, "Assets": [{"Locale": "en"}], "Covers": [null]}, {"ID": 9, "Legacy": true}],
             "StoreCollections": [null, {"ID": 1, "Projects": [{"ID": 7}, {"ID": 9}, null, {"ID": 6}, {"ID": 5}]}, {"ID": 2}]}
            """);
        Assert.Equal([7, 5], Books.GetCollectionFromKey(1)!.Books.Select(book => book.ProjectID));
        Assert.Empty(Books.GetCollectionFromKey(2)!.Books);
        Assert.Null(Books.GetCollectionFromKey(3));
    }

    [Fact]
    public void A_book_sees_by_itself_when_its_folder_comes_and_goes()
    {
        Begin("""{"Projects": [{"ID": 12, "Legacy": true, "Assets": [{"Locale": "de"}]}]}""");
        var book = Books.GetGameFromKey(12)!;
        var changes = 0;
        book.OnStateChange = () => changes++;

        Directory.CreateDirectory(Assets.GetBookPath(book));
        Assert.Equal(BookState.Open, book.State);
        book.DownloadedVersion = book.Version;
        Assert.Equal((BookState.Loaded, BookState.Loaded, 1), (book.State, book.State, changes));
        Directory.Delete(Assets.GetBookPath(book));
        Assert.Equal((BookState.Open, BookState.Open, 2), (book.State, book.State, changes));
    }

    [Fact]
    public void While_books_are_on_their_way_a_new_catalogue_is_told_of_but_not_taken()
    {
        Begin();
        var (before, calls) = (Manager.Data, 0);
        Manager.OnLoadDataQ2Initialized += () => calls++;
        var far = new LegacyAsset { Locale = "en", Location = "https://127.0.0.1:1/12-en.zip" };
        BooksDownloadManager.instance.DownloadBook(new BookData(new Project { ID = 12, Assets = [far] }, "en"));
        Signals.Get<OnGetStoreStateSignal>().Dispatch(new StoreData());
        Assert.Same(before, Manager.Data);

        BooksDownloadManager.instance.RemoveFromDownloadingQueue(12);
        Signals.Get<OnGetStoreStateSignal>().Dispatch(new StoreData());
        Assert.Equal((2, true), (calls, before != Manager.Data));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void An_update_adds_its_books_to_those_of_a_server_also_of_one_that_is_no_more(bool hasServer)
    {
        if (hasServer)
            foreach (var setting in (string[])["connectivity-check", "server"])
                AppSettings.Set(setting, "https://127.0.0.1:1");
        Begin("""
            {"Projects": [{"ID": 8, "Legacy": true, "Assets": [{}]}, null, {"ID": 2, "Name": "Own", "Legacy": true, "Assets": [{}]}],
             "StoreCollections": [{"ID": 1, "Projects": [{"ID": 8}, {"ID": 2}]}, {"ID": 7, "Projects": [{"ID": 2}]}]}
            """);
        Signals.Get<AppUpdateSignal>().Dispatch();
        Signals.Get<AppUpdateSignal>().Dispatch();

        var books = new Language(KelvoServerPrefs.LastStoreData!, "en");
        Assert.Equal(hasServer, books.GetGameFromKey(2)!.Title == "Own");
        int[] shelf = hasServer ? [8, 2, .. WrittenBooks.InNook.Except([2])] : [.. WrittenBooks.InNook, 8];
        Assert.Equal(shelf, books.GetCollectionFromKey(1)!.Books.Select(book => book.ProjectID));
        Assert.Equal([2], books.GetCollectionFromKey(7)!.Books.Select(book => book.ProjectID));
    }

    [Fact]
    public void An_update_stores_nothing_while_no_server_has_answered()
    {
        Begin();
        Signals.Get<AppUpdateSignal>().Dispatch();
        Assert.False(Prefs.Load(nameof(KelvoServerPrefs)).HasKey("last_store_data"));
    }

    [Fact]
    public void All_who_wait_for_a_cover_get_the_first_that_comes_and_nobody_a_stand_in()
    {
        Begin();
        Directory.CreateDirectory(Path.Combine(Folders.Cache, "cache"));
        File.WriteAllBytes(Path.Combine(Folders.Cache, "cache/tiny.png"), Convert.FromBase64String(TinyPicture));
        Prefs.Load("assets").Set("tiny.png", "1");
        var covers = _host.Root.Add(new CoversData());
        List<Texture?> got = [];

        covers.LoadImage(null, "tiny.png", "1", got.Add);
        covers.LoadImage(null, "../settings.txt", "", got.Add);
        covers.LoadImage(null, "covers/1-en.png", "", got.Add);
        covers.LoadImage(null, "covers/1-en.png", "", got.Add);
        SmallServer.PlayUntil(_host, () => got.Count == 2);
        covers.LoadImage(null, "covers/1-en.png", "", got.Add);
        Assert.Equal([covers.GetTexture2D("covers/1-en.png"), got[0], got[0]], got);

        _host.Play(1);
        Assert.Equal(3, got.Count);
        Assert.Null(covers.GetTexture2D("tiny.png"));
    }

    [Fact]
    public void A_cover_can_be_kept_for_each_version()
    {
        Begin();
        var covers = _host.Root.Add(new CoversData());
        covers.LoadTexture(null, "covers/1-en.png", "", "mole-2", ignoreStreamingPath: false);
        SmallServer.PlayUntil(_host, () => covers.GetTexture2D("mole", version: 2) != null);
        Assert.Null(covers.GetTexture2D("mole", version: 1));
    }

    [Fact]
    public void A_cover_on_this_device_takes_the_same_few_frames_on_every_machine()
    {
        Begin();
        var covers = _host.Root.Add(new CoversData());
        covers.LoadImage(null, "covers/1-en.png", "", callback: null);
        _host.Play(0.1f);
        Assert.NotNull(covers.GetTexture2D("covers/1-en.png"));
    }

    /// <param name="stored">What an earlier run got from a server; null for nothing.</param>
    private void Begin(string? stored = null)
    {
        if (stored != null)
            Prefs.Load(nameof(KelvoServerPrefs)).Set("last_store_data", stored);
        Scenes.Permanent.Root.Add(BookServices.Make(new DownloadErrorHandler()));
        _host.Play(0.1f);
        Assert.True(Manager.IsLoadData);
    }
}
