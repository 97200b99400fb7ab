/*
 * Checks when a failed download leads to the connection alert: not in a game, while reading or
 * under a finger, but later in the menu or at a shelf, and once. The tests let a book fail with
 * Fail, change scenes with GoTo and read from _told which screens were asked for. The app, the
 * server and the queue come from the base class.
 */
using Director;
using Playhouse.Shell;
using GameWindow = Playhouse.Shell.GameWindow;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Books;

/// <summary>Where a parent is told that a book hasn't come.</summary>
public sealed class BookNoticeTests : ServedBooksTests
{
    private const int Id = 12;

    private readonly List<int> _told = [];

    public BookNoticeTests() => Signals.Get<ShowScreenSignal>().AddListener(_told.Add);

    private static BookData Book => Find(Id)!;

    [Theory]
    [InlineData(PictureBooks.Nook)]
    [InlineData(PictureBooks.Valley)]
    [InlineData(PictureBooks.Fair)]
    [InlineData(GlobalSceneManager.Menu)]
    public void What_fails_during_a_game_is_told_once_in_the_menu_or_at_a_shelf(string place)
    {
        // Two failures without a notice between them still end in one.
        Fail();
        Fail();
        _app.Play(1);
        Assert.Empty(_told);

        GoTo(place);
        Assert.Equal([ScreenIds.ConnectionAlert.ID], _told);
        // The notice is used up by the first place that shows it, so a further shelf stays quiet.
        GoTo(PictureBooks.Nook);
        Assert.Single(_told);
    }

    [Fact]
    public void A_look_at_the_connection_may_end_in_a_game_too()
    {
        // The connectivity check fails here, and the scene changes right after the request, so its
        // result belongs to the game.
        _publisher.Server.On("generate_204").Answers(503);
        GoTo(PictureBooks.Nook);
        Queue.Request(Book);
        GoTo(Game);
        Assert.Empty(_told);
        GoTo(GlobalSceneManager.Menu);
        Assert.Single(_told);
    }

    [Fact]
    public void A_book_that_has_come_meanwhile_is_no_news()
    {
        Fail();
        // Fail has left the server working, so this second try brings the book and the notice
        // lapses.
        Queue.DownloadBook(Book);
        _app.PlayUntil(() => Book.State == BookState.Loaded, seconds: 60);
        GoTo(PictureBooks.Nook);
        Assert.Empty(_told);
    }

    [Fact]
    public void What_a_shelf_tells_already_is_no_news()
    {
        GoTo(PictureBooks.Nook);
        // The shelf's own message is open while the download fails, so the parent has seen it
        // already.
        GameWindow.instance!.NoConnection.Show();
        _app.Play(0.6f);
        Fail();
        PopupManager.Hide();
        _app.Play(0.6f);
        Assert.Empty(_told);
    }

    [Fact]
    public void Nobody_is_disturbed_while_reading_or_with_a_finger_on_a_shelf()
    {
        GoTo(PictureBooks.Nook);
        _app.Press((960, 60));
        Fail();
        _app.Play(0.5f);
        Assert.Empty(_told);

        // The finger is lifted only after the book has been asked for, so the release opens no gap
        // in which the alert could come.
        PlayerManager.instance.Play(Find(ShippedBooks.PostForMole), delay: 0.5f);
        _app.Release();
        _app.PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !_app.IsCovered);
        _app.Play(0.5f);
        Assert.Empty(_told);

        _app.Back();
        _app.PlayUntil(() => _told.Count > 0);
        Assert.True(_app.IsIn(PictureBooks.Nook) && !_app.IsCovered);
    }

    /// <summary>The server works again afterwards.</summary>
    private void Fail()
    {
        // The server is restored only once the queue is empty. Earlier, a retry could still bring
        // the book.
        var server = _publisher.Server.On("books").Answers(500);
        Queue.DownloadBook(Book);
        _app.PlayUntil(() => Queue.BooksCountInQueue == 0);
        server.AnswersWell();
    }

    private void GoTo(string scene)
    {
        _app.JumpTo(scene);
        _app.Play(1);
    }
}
