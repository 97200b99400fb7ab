/*
 * Checks the rows of picture books in the list of downloads through the whole app: fetching,
 * progress, deletion and refusal. Connect sets up a publisher with further books before the app
 * starts and opens the list; the test without a server skips it. After that the tests press
 * buttons in a row, wait until another part of the row is seen, and compare labels, folders on
 * disk and the state of the queue. Delete goes through the whole dialogue with the trash can.
 */
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Books.Bookmaking;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The rows of the picture books in the list of downloads, in the whole app.</summary>
public sealed class BookRowTests : IDisposable
{
    private readonly RunningApp _app = new();
    private PublisherSetup? _publisher;

    private static DownloadedContentHolder List => Scenes.Find<DownloadedContentHolder>()!;

    /// <summary>
    /// Counts folders alone, named like 11-en, so an archive left lying about would not show up
    /// here.
    /// </summary>
    private static string[] FetchedBooks =>
        [.. Directory.GetDirectories(AssetsManager.instance.DataPath).Select(folder => Path.GetFileName(folder)).Order()];

    /// <summary>Each kind once, with its game.</summary>
    private static IEnumerable<string> DownloadEvents => Prefs.Load("user-prefs-sync")
        .Select(entry => (Table)entry.Value!)
        .Where(record => $"{record["event"]}".EndsWith("_download"))
        .Select(record => $"{record["event"]} {record["param_str_0"]}")
        .Distinct()
        .Order();

    /// <summary>
    /// The app goes first, while the server it talks to still exists. Without Connect there is no
    /// publisher to dispose of.
    /// </summary>
    public void Dispose()
    {
        _app.Dispose();
        _publisher?.Dispose();
    }

    [Fact]
    public void Without_a_server_all_books_are_here_and_there_is_no_trash_can()
    {
        _app.Start();
        _app.OpenDownloads();
        foreach (var place in (string[])["fair", "valley"])
        {
            // The size may come later than the row, so the test waits for a plausible number.
            _app.PlayUntil(() => SizeOf(place) > 10);
            Assert.True(IsSeen(place, "Here"));
        }
        // The search has to include hidden objects, because the can is expected to be inactive.
        Assert.False(Scenes.Find<TrashButton>(Search.All)!.SceneObject.Active);
    }

    [Fact]
    public void All_books_of_a_server_are_fetched_with_one_tap_and_deleted_with_another()
    {
        Connect();
        // Events stay in the queue until they are taken.
        _publisher!.Server.On("api/events").Waits(seconds: 600);
        _app.PlayUntil(() => IsSeen("fair", "Download"));
        Assert.True(IsSeen("valley", "Here"));

        Click("fair", "Download");
        _app.PlayUntil(() => BooksDownloadManager.instance.BooksCountInQueue == 6);
        var here = WrittenBooks.InNook.Length;
        // Books that are here already count as done, in whole percent: with 4 of them and 6
        // queued, 100 * 4 / 10 gives 40%.
        Assert.Equal($"{100 * here / (here + 6)}%", Row("fair").Find("Percent")!.Get<Label>()!.Text);
        _app.PlayUntil(() => IsSeen("fair", "Here"), seconds: 200);
        Assert.Equal(["11-en", "12-en", "13-en", "14-en", "15-en", "16-en"], FetchedBooks);
        Assert.Equal(["finish_download FairyTailsGame", "start_download FairyTailsGame"], DownloadEvents);
        var whole = SizeOf("fair");

        Delete("fair");
        Assert.Empty(FetchedBooks);
        // The row shows the size of all its books whether they are here or not, so deletion does
        // not change it.
        Assert.Equal((true, whole), (IsSeen("fair", "Download"), SizeOf("fair")));
    }

    [Fact]
    public void Deleted_while_they_come_none_of_them_stays_or_comes_later()
    {
        Connect();
        _app.PlayUntil(() => IsSeen("fair", "Download"));
        Click("fair", "Download");
        // At this moment one book is under way and others may be finished or waiting, so the
        // deletion has to deal with each case.
        _app.PlayUntil(() => BooksDownloadManager.instance.IsDownloadingBook(Book(12)), seconds: 60);
        Delete("fair");

        // The transfer ends in its own time. The second after it would bring to light a file that
        // is written late.
        _app.PlayUntil(() => !AssetsManager.instance.IsDownloadingBook());
        _app.Play(1);
        Assert.Equal((0, true), (BooksDownloadManager.instance.BooksCountInQueue, IsSeen("fair", "Download")));
        // Looks at files as well as folders, so a half-fetched archive would be noticed too.
        Assert.Empty(Directory.GetFileSystemEntries(AssetsManager.instance.DataPath));
    }

    [Fact]
    public void What_was_fetched_in_another_language_is_seen_named_and_deleted_with_the_rest()
    {
        Connect();
        // Must come before the books are looked up, since Book takes them from the current
        // language.
        Languages.Code = "de";
        // The same story twice: one in German, and one that both languages share.
        var (german, shared) = (Book(11), Book(16));
        BooksDownloadManager.instance.DownloadBook(german);
        BooksDownloadManager.instance.DownloadBook(shared);
        _app.PlayUntil(() => BooksDownloadManager.instance.BooksCountInQueue == 0);
        Assert.Equal(["11-de", "16-en"], FetchedBooks);

        Languages.Code = "en";
        _app.PlayUntil(() => IsSeen("fair", "Download"));
        // Two books of equal size are promised together, and the question names both languages.
        // The tolerance covers the rounding of labels to one decimal.
        Assert.Equal(2 * BookSize.Of(shared), Delete("fair", "Picture Books (English, Deutsch)"), 0.2f);
        Assert.Empty(FetchedBooks);
        // The German records were taken before the deletion, which ran in English, and still have
        // to learn of it.
        Assert.Equal((BookState.Open, BookState.Open), (german.State, shared.State));
        // Nothing is left that could be deleted, so the can now leads to the empty text.
        _app.Tap("Trash");
        Assert.True(List._emptyTextObejct.Active);
    }

    [Fact]
    public void A_tap_shows_at_once_and_a_refusal_takes_it_back()
    {
        Connect();
        _app.PlayUntil(() => IsSeen("fair", "Download"));
        // Fails the connectivity check. No frame is played between the click and the next
        // assertion, so Progress is seen before the refusal can arrive.
        _publisher!.Server.On("generate_204").Answers(503);
        Click("fair", "Download");
        Assert.True(IsSeen("fair", "Progress"));
        _app.PlayUntil(() => IsSeen("fair", "Download"));
    }

    private static SceneObject Row(string place) =>
        List._settingsGameDownloadContents.Single(row => row.SceneObject.Name == place).SceneObject;

    /// <summary>
    /// Asks for ActiveInTree, so a part inside a hidden view counts as not seen.
    /// </summary>
    private static bool IsSeen(string place, string part) => Row(place).Child("Face")!.Child("Download view")!.Child(part)!.ActiveInTree;

    private static void Click(string place, string button) => Row(place).Find(button)!.Get<Button>()!.Click();

    private static float SizeOf(string place) =>
        float.Parse(Row(place).Find("Size")!.Get<Label>()!.Text, System.Globalization.CultureInfo.InvariantCulture);

    private static BookData Book(int id) => GameManagerQ2.Instance.Data!.CurrentLanguageData!.GetGameFromKey(id)!;

    /// <summary>Returns how much room the list has promised.</summary>
    private float Delete(string place, string name = "Picture Books")
    {
        // Measured twice, because the same label shows another number once the trash can is open.
        var whole = SizeOf(place);
        _app.Tap("Trash");
        var size = SizeOf(place);
        // With the can open the row counts just what can be deleted. The books that came with the
        // app stay out of it, so the number is smaller by at least 10.
        Assert.InRange(size, 1, whole - 10);
        // This chooses the row, the second tap on the can brings up the question, and Delete
        // confirms it.
        Click(place, "Delete view");
        _app.Tap("Trash");
        _app.Play(0.6f);
        var question = Scenes.Find<DeleteWarning>()!;
        Assert.Equal((name, FormattableString.Invariant($"{size:F1}")), (question._namesText.Text, $"{question._roomText.Values[0]}"));
        _app.Tap("Delete");
        _app.Play(0.6f);
        return size;
    }

    private void Connect()
    {
        _app.Publisher = _publisher = new PublisherSetup(GamesType.CarsGame);
        _app.Start();
        // The publisher's books arrive some time after the start. Book 16 is the last of those the
        // tests use.
        _app.PlayUntil(() => GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(16) != null);
        _app.OpenDownloads();
    }
}
