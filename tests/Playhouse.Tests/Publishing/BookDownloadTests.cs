/*
 * Plays the way of a book from the publisher's server to the shelf and the reader. PublisherSetup
 * runs the server and RunningApp the app, and both live through a test, while Start begins a new
 * run of the app, so that files and half-done downloads can outlast a restart. The tests shape the
 * server's answers with On, drive the app by taps or BooksDownloadManager, and then look at the
 * book's state, the requests and the files on the device.
 */
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Books;
using Playhouse.Tests.Shell;
using StandIn;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Publishing;

public sealed class BookDownloadTests : IDisposable
{
    private const int Id = 11;
    private const string Address = "books/11-en.zip";

    private readonly PublisherSetup _publisher = new();
    private readonly RunningApp _app;

    public BookDownloadTests() => _app = new RunningApp { Publisher = _publisher };

    /// <summary>
    /// Null until the catalogue has arrived, hence the waiting in Start.
    /// </summary>
    private static BookData? Book => GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(Id);

    private static FairyTailsBook OnShelf => Scenes.FindAll<FairyTailsBook>().Single(place => place.bookData?.ProjectID == Id);

    /// <summary>All that is left of books on this device.</summary>
    private static string[] Files
    {
        get
        {
            var folder = AssetsManager.instance.DataPath;
            return [.. Directory.GetFiles(folder, "*", SearchOption.AllDirectories)
                .Select(file => Path.GetRelativePath(folder, file).Replace('\\', '/')).Order()];
        }
    }

    private ServedBook Served => _publisher.Server.Books[Id];

    /// <summary>
    /// The query tells the pieces of the archive apart: index is the first byte of a piece, and
    /// pieces are 1048576 bytes apart.
    /// </summary>
    private IEnumerable<string> AskedPieces =>
        _publisher.Server.Asked.Where(request => request is { Path: Address, Query: not "" }).Select(request => request.Query);

    public void Dispose()
    {
        // The app goes first, since it may still be talking to the server.
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void A_book_is_asked_for_in_the_nook_paused_by_a_parent_fetched_after_a_restart_and_read()
    {
        Start(GlobalSceneManager.Menu);
        // The third piece stalls after 1000 bytes, which keeps the download unfinished until it is
        // paused.
        _publisher.Server.On($"{Address}?index=2097152").StopsAfter(1000);
        EnterNook();
        Tap(OnShelf);
        _app.PlayUntil(() => AskedPieces.Count() == 3);
        Tap(OnShelf.fillImageRoundBar!);
        _app.PlayUntil(() => Scenes.Find("books-pause") is { ActiveInTree: true });
        _app.Play(0.5f);
        _app.Tap("books-pause");
        _app.PlayUntil(() => Book!.State == BookState.Open);

        // The limited speed keeps the progress bar on the screen long enough to be seen part full.
        _publisher.Server.On(Address).Sends(bytesPerSecond: 10_000_000);
        _publisher.Server.On($"{Address}?index=2097152").AnswersWell();
        Start(GlobalSceneManager.Menu);
        EnterNook();
        Tap(OnShelf);
        _app.PlayUntil(() => OnShelf.fillImageRoundBar is { SceneObject.ActiveInTree: true, FillAmount: > 0.3f and < 0.8f });
        _app.PlayUntil(() => Book!.State == BookState.Loaded, seconds: 60);
        // Index 2097152 comes twice, once stalled and once after the restart. 0 and 1048576 come
        // once, so the pieces already fetched were kept.
        Assert.Equal(["?index=0", "?index=1048576", "?index=2097152", "?index=2097152", "?index=3145728"], AskedPieces.Take(5));
        Assert.False(OnShelf.fillImageRoundBar!.SceneObject.ActiveInTree);

        Tap(OnShelf);
        _app.PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !_app.IsCovered);
        _app.Back();
        _app.PlayUntil(() => _app.IsIn("Nook") && !_app.IsCovered);
        _app.GoHome();
        Assert.Empty(_app.Host.Errors);
    }

    [Fact]
    public void A_later_version_takes_the_place_of_the_old_one_once_it_comes_undamaged()
    {
        Start("Room A");
        Served.Archive = ArchiveOf("old");
        Download();

        // The version follows from this date, so Start waits until the app has learned of the
        // newer book.
        Served.UpdatedAt += TimeSpan.FromDays(1);
        Served.Archive = Archives.With(ArchiveFault.Altered);
        Start("Room A");
        // Download can't be used here: it waits for Loaded, but a damaged archive ends in Open.
        BooksDownloadManager.instance.DownloadBook(Book);
        _app.PlayUntil(() => Book!.State != BookState.Loading, seconds: 60);
        Assert.Equal(BookState.Open, Book!.State);
        // The pattern must match the whole list, so the old files are still there and nothing of
        // the damaged archive has stayed.
        _app.PlayUntil(() => Files is ["11-en/old", "11-en/out.data"]);

        Served.Archive = ArchiveOf("new");
        Download();
        _app.PlayUntil(() => Files is ["11-en/new", "11-en/out.data"]);
    }

    private static byte[] ArchiveOf(string file)
    {
        using var book = new PlayedBookFolder().Add(file, [1]);
        book.Write();
        return Archives.Of(book.Path);
    }

    /// <summary>
    /// Returns once the app is online and knows the version now on the server; a download begun
    /// earlier could go by an outdated catalogue.
    /// </summary>
    private void Start(string scene)
    {
        _app.Start(scene);
        _app.PlayUntil(() => InternetChecker.Instance?.IsInternetAvailable() == true
            && Book?.Version == BookData.GetUpdatedVersionByDate(Served.UpdatedAt, ""));
    }

    private void EnterNook()
    {
        _app.EnterRide("BigWheel");
        // It stands behind the app's own books, and these may fill a shelf.
        var shelves = Scenes.Find<ScrollView>()!.SceneObject.Rect;
        // Scrolls on until the middle of the book lies inside the visible shelves, because a tap
        // outside them would miss it. The pause lets the shelves move before the next look.
        while (!shelves.WorldBounds.Contains(OnShelf.SceneObject.Rect.WorldBounds.Center))
        {
            _app.Wheel(new Place((960, 400)), -1);
            _app.Play(1);
        }
    }

    private void Tap(Component thing) => _app.Tap(Place.Of(thing.SceneObject)!.Value);

    private void Download()
    {
        BooksDownloadManager.instance.DownloadBook(Book);
        _app.PlayUntil(() => Book!.State == BookState.Loaded, seconds: 60);
    }
}
