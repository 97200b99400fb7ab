/*
 * Checks the queue of BooksDownloadManager against a local server: order, pause, removal, failure,
 * change of language, and the names and versions under which files are kept. BookDownloads
 * supplies the server and the books and writes what it hears of starts, ends, cancellations and
 * alerts into Heard. The tests play the app until a word is heard or the queue is quiet, then
 * compare States and the files on disk. The manager is reached through a static instance, so each
 * test sets up its own BookDownloads and disposes of it.
 */
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Books;

public sealed class BookQueueTests : IDisposable
{
    private readonly BookDownloads _books = new();
    private readonly BookData _first;
    private readonly BookData _second;
    private readonly BookData _third;

    public BookQueueTests()
    {
        // Ten million bytes leave time to act while a book is coming. The text inside is the id,
        // so reading a book tells whose archive it came from.
        foreach (var (id, book) in _books.Server.Books)
            book.Archive = BookDownloads.Archive($"{id}", 10_000_000);
        _first = _books.Book(11);
        _second = _books.Book(12);
        _third = _books.Book(13);
    }

    private static BooksDownloadManager Queue => BooksDownloadManager.instance;

    private static AssetsManager Assets => AssetsManager.instance;

    /// <summary>
    /// One string holds the three states and the length of the queue, so a failed comparison shows
    /// the whole situation.
    /// </summary>
    private string States => $"{_first.State} {_second.State} {_third.State}, {Queue.BooksCountInQueue} queued";

    public void Dispose() => _books.Dispose();

    [Fact]
    public void Books_come_one_after_the_other_without_the_paused_ones()
    {
        QueueAll();
        Assert.Equal("Loading Loading Loading, 3 queued", States);
        Queue.PauseDownload(_second);
        _books.PlayUntilHeard("done 13");

        // A paused book is Open again but keeps its place, hence the one still queued.
        Assert.Equal("Loaded Open Loaded, 1 queued", States);
        // A start is heard when a book is queued and again when a waiting book gets its turn. So
        // 13 appears twice, while 11 began at once and 12 was paused before its turn.
        Assert.Equal(["start 11", "start 12", "start 13", "start 13", "done 11", "done 13"], _books.Heard);
        Queue.ResumeDownloading(_second);
        _books.PlayUntilHeard("done 12");
        Assert.Equal("Loaded Loaded Loaded, 0 queued", States);
    }

    [Fact]
    public void Pausing_the_one_that_comes_lets_the_next_begin()
    {
        // The server falls silent after 5000 bytes, which keeps this book under way until it is
        // paused.
        _books.Server.On("books/11-en.zip").StopsAfter(5000);
        QueueAll();
        // Indexes fills with the first piece asked for, so the pause meets a running transfer and
        // not a waiting one.
        _books.PlayUntil(() => _books.Indexes != "");
        Queue.PauseDownload(_first);
        Assert.Equal("Open Loading Loading, 3 queued", States);
        _books.PlayUntilHeard("done 13");

        Assert.Equal("Open Loaded Loaded, 1 queued", States);
        Assert.Single(_books.Heard, "canceled");
    }

    [Fact]
    public void A_failure_gives_up_all()
    {
        // Only the first book meets an error, yet the two behind it are dropped untried, and the
        // alert comes once, not three times.
        _books.Server.On("books/11-en.zip").Answers(500);
        QueueAll();
        _books.PlayUntilHeard("canceled");
        _books.PlayUntilQuiet();
        Assert.Equal("Open Open Open, 0 queued", States);
        Assert.Single(_books.Heard, "ConnectionAlert");
    }

    [Fact]
    public void Nothing_begins_while_ten_are_counted()
    {
        BookDownloads.HaveOld(_first);
        // The counter is set by hand. At ten a download is refused within the call itself, before
        // any frame is played, and the old book stays; at nine it goes ahead.
        Assets.DownloadsInProgress = 10;
        Queue.DownloadBook(_first);

        Assert.Equal(["ConnectionAlert", "canceled"], _books.Heard);
        Assert.Equal(("Open Open Open, 0 queued", "11-en"), (States, _books.Files));
        Assets.DownloadsInProgress = 9;
        Queue.DownloadBook(_first);
        _books.PlayUntilHeard("done 11");
    }

    /// <summary>
    /// One removal comes early and one close to the end, since a late one must not let the book
    /// through either.
    /// </summary>
    [Theory]
    [InlineData(0.1f)]
    [InlineData(0.92f)]
    public void A_book_that_is_removed_on_its_way_never_comes(float progress)
    {
        BookDownloads.HaveOld(_first);
        Queue.DownloadBook(_first);
        Queue.DownloadBook(_second);
        _books.PlayUntil(() => _first.DownloadProgress > progress);
        // Removal also deletes the old copy on disk, so 12-en is the one book left, and the next
        // in the queue gets its turn.
        Queue.RemoveFromDownloadQueue(_first);
        _books.PlayUntilHeard("done 12");
        _books.PlayUntilQuiet();

        Assert.Equal(("12-en", "Open Loaded Open, 0 queued"), (_books.Files, States));
        Assert.Equal((-1, 0), (_first.DownloadProgress, Assets.GetBookProgress(11, "")));
        Assert.DoesNotContain("done 11", _books.Heard);
    }

    [Fact]
    public void A_book_that_is_wanted_again_while_it_goes_comes_anew()
    {
        _books.Server.On("books/11-en.zip").StopsAfter(5000);
        Queue.DownloadBook(_first);
        _books.PlayUntil(() => _books.Indexes != "");
        // Removed and wanted again without a frame between, so the new wish arrives while the old
        // transfer is still ending and must not be cancelled along with it.
        Queue.RemoveFromDownloadQueue(_first);
        Queue.DownloadBook(_first);
        _books.Server.On("books/11-en.zip").AnswersWell();
        _books.PlayUntilHeard("done 11");
        Assert.Equal(("11", BookState.Loaded), (BookDownloads.Read(_first), _first.State));
    }

    [Fact]
    public void Another_language_pauses_what_somebody_looks_at()
    {
        QueueAll();
        // Both answers are dropped. The call itself stands for somebody looking at the book.
        Queue.BookDownloadingStatus(_first, out _, out _);
        Languages.Code = "de";
        Assert.Equal("Open Open Open, 3 queued", States);

        // Resumed, and its status is not asked for before the next change of language, so that
        // change leaves it loading.
        Queue.ResumeDownloading(_second);
        Languages.Code = "en";
        Assert.Equal("Open Loading Open, 3 queued", States);
        _books.PlayUntilHeard("done 12");
    }

    [Fact]
    public void A_book_comes_in_the_language_in_which_it_was_wanted_last()
    {
        var german = _books.Book(11, "de");
        _books.Server.On("books/11-en.zip").StopsAfter(5000);
        Queue.DownloadBook(_first);
        _books.PlayUntil(() => _books.Indexes != "");

        // The same id in another language takes the place of the stuck transfer: English goes back
        // to Open and nothing of it stays queued.
        Queue.DownloadBook(german);
        _books.PlayUntilHeard("done 11");
        _books.PlayUntilQuiet();

        Assert.Equal((BookState.Open, BookState.Loaded, 0), (_first.State, german.State, Queue.BooksCountInQueue));
        Assert.Equal("11", BookDownloads.Read(german));
    }

    [Fact]
    public void An_archive_that_two_languages_share_comes_for_both()
    {
        // A second BookData for the same archive. It joins while the first is coming, and both
        // must end as Loaded.
        var german = _books.Book(11);
        Queue.DownloadBook(_first);
        _books.PlayUntil(() => _first.DownloadProgress > 0);
        Queue.DownloadBook(german);
        _books.PlayUntilHeard("done 11");
        Assert.Equal((BookState.Loaded, BookState.Loaded, 0), (_first.State, german.State, Queue.BooksCountInQueue));
    }

    [Fact]
    public void Buttons_hear_of_a_pause_in_the_queue_and_again_once_the_next_book_has_begun()
    {
        BooksDownloadManager.OnUpdateButtonsBook.Add(() => _books.Heard.Add("updated"));
        // A book that is not in the queue can be paused without a word to the buttons.
        Queue.PauseDownload(_first);
        Assert.Empty(_books.Heard);

        _books.Server.On("books/11-en.zip").StopsAfter(5000);
        Queue.DownloadBook(_first);
        Queue.DownloadBook(_second);
        // Cleared so that the list below holds only what follows the pause.
        _books.Heard.Clear();
        Queue.PauseDownload(_first);
        _books.PlayUntilHeard("start 12");
        // The last update comes after the start of 12, so buttons that redraw on it find the next
        // book already begun.
        Assert.Equal(["updated", "canceled", "updated", "start 12", "updated"], _books.Heard);
    }

    [Fact]
    public void Names_that_lead_elsewhere_are_refused()
    {
        var assets = (LegacyAsset[])[new() { Locale = "../x", Location = $"{_books.Server.Address}/books/11-en.zip" }];
        // A locale that would lead out of the folder leaves an empty book with ProjectID 0,
        // whereas deleting by such a name throws.
        Assert.Equal(0, new BookData(new Project { ID = 11, Assets = assets }, "../x").ProjectID);
        Assert.Throws<ArgumentException>(() => Assets.DeleteBook(11, "en/../../x"));

        var failed = 0;
        // The refusal arrives through onFail and not as an exception, and the server is never
        // asked.
        Assets.Load(assets[0].Location, "../x.png", "1", (Texture _) => Assert.Fail(), onFail: () => failed++);
        _books.PlayUntil(() => failed == 1);
        Assert.Empty(_books.Server.Asked);
    }

    [Fact]
    public void A_cover_is_fetched_once_for_each_version_and_never_without_a_connectivity_check()
    {
        AppSettings.Set("connectivity-check", _books.Server.Settings["connectivity-check"]);
        // To the cache all files are alike.
        _books.Server.Books[11].Archive = new byte[1000];
        // The second wish for version 1 is met from the cache, so three loads make two requests.
        foreach (var version in (string[])["1", "1", "2"])
        {
            // Set back to 0 in each round, so the wait ends with this round's answer and not with
            // the one before.
            var length = 0;
            Assets.Load($"{_books.Server.Address}/books/11-en.zip", "covers/11.png", version, request => length = request!.Bytes.Length);
            _books.PlayUntil(() => length == 1000);
        }
        // With no address to check, a new version ends with a null request, and the count of
        // requests stays at two.
        AppSettings.Set("connectivity-check", "");
        var isMissing = false;
        Assets.Load($"{_books.Server.Address}/books/11-en.zip", "covers/11.png", "3", (WebRequest? request) => isMissing = request == null);
        _books.PlayUntil(() => isMissing);
        Assert.Equal(2, _books.Server.Asked.Count);
    }

    /// <summary>
    /// The order matters, as the books are fetched in the order in which they were queued.
    /// </summary>
    private void QueueAll()
    {
        Queue.DownloadBook(_first);
        Queue.DownloadBook(_second);
        Queue.DownloadBook(_third);
    }
}
