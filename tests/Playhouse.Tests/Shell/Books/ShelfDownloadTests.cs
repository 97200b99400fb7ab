using Director;
using Playhouse.Gameplay;
using Playhouse.Shell;
using Playhouse.Tests.Books.Bookmaking;

namespace Playhouse.Tests.Shell.Books;

/// <summary>What books on the nook's shelves do while they can be fetched.</summary>
public sealed class ShelfDownloadTests : ServedBooksTests
{
    public ShelfDownloadTests() => _app.JumpTo(PictureBooks.Nook);

    [Fact]
    public void A_wish_for_one_book_brings_it_first_and_the_others_in_their_order()
    {
        var asked = new List<int>();
        BooksDownloadManager.OnStartDownloadBook.Add(book => asked.Add(book.ProjectID));

        PlaceOf(13).OpenBook();
        PlaceOf(13).OpenBook();
        _app.PlayUntil(() => asked.Count == 6);
        PlaceOf(13).OpenBook();
        PlaceOf(15).OpenBook();
        _app.Play(0.5f);

        Assert.Equal([13, 11, 12, 14, 15, 16], asked);
        Assert.Null(PlayerManager.instance.CurrentPlayingBookData);

        // Neither had its turn yet.
        Queue.PauseDownload(PlaceOf(15).bookData);
        Queue.RemoveFromDownloadQueue(PlaceOf(16).bookData);
        asked.Clear();
        PlaceOf(15).OpenBook();
        PlaceOf(16).OpenBook();
        _app.PlayUntil(() => asked.Contains(15) && asked.Contains(16));
    }

    [Theory]
    [InlineData(11)]
    [InlineData(16)]
    public void The_one_that_is_tapped_comes_first_after_a_change_of_language_too(int tapped)
    {
        foreach (var (id, served) in _publisher.Server.Books)
            served.Archive = BookDownloads.Archive($"{id}", 10_000);
        var come = new List<int>();
        BooksDownloadManager.OnBookDownloadedBook.Add(book => come.Add(book.ProjectID));
        var second = _publisher.Server.On("books/12-en.zip").StopsAfter(1000);
        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => Queue.IsDownloadingBook(PlaceOf(12).bookData));

        Languages.Code = "de";
        second.AnswersWell();
        _app.JumpTo("Room A");
        _app.JumpTo(PictureBooks.Nook);
        come.Clear();
        PlaceOf(tapped).OpenBook();
        _app.PlayUntil(() => Queue.BooksCountInQueue == 0 && come.Count > 0);

        Assert.Equal((tapped, 6), (come[0], come.Count));
        Assert.All(Scenes.FindAll<FairyTailsBook>(), static place => Assert.Equal(BookState.Loaded, place.bookData!.State));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void One_that_a_parent_has_paused_or_removed_comes_next_when_a_child_taps_it(bool isRemoved)
    {
        var come = new List<int>();
        BooksDownloadManager.OnBookDownloadedBook.Add(book => come.Add(book.ProjectID));
        foreach (var (id, served) in _publisher.Server.Books)
            served.Archive = BookDownloads.Archive($"{id}", 10_000);
        var arrival = new TaskCompletionSource();
        _publisher.Server.On("books/11-en.zip").WaitsFor(arrival.Task);
        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => Queue.BooksCountInQueue == 6);
        Queue.PauseDownload(PlaceOf(12).bookData);
        if (isRemoved)
            Queue.RemoveFromDownloadQueue(PlaceOf(14).bookData);
        else
            Queue.PauseDownload(PlaceOf(14).bookData);

        PlaceOf(14).OpenBook();
        _app.Play(0.5f);
        arrival.SetResult();
        _app.PlayUntil(() => come.Count == 6);
        Assert.Equal([11, 14, 12, 13, 15, 16], come);
    }

    [Fact]
    public void One_that_waits_comes_next_when_a_child_taps_its_ring_and_the_hand_shows_what_has_come_in_sight()
    {
        var come = new List<int>();
        BooksDownloadManager.OnBookDownloadedBook.Add(book => come.Add(book.ProjectID));
        var arrivals = _publisher.Server.Books.ToDictionary(static book => book.Key, static _ => new TaskCompletionSource());
        foreach (var (id, served) in _publisher.Server.Books)
        {
            served.Archive = BookDownloads.Archive($"{id}", 10_000);
            _publisher.Server.On($"books/{id}-en.zip").WaitsFor(arrivals[id].Task);
        }
        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => Queue.BooksCountInQueue == 6);
        PlaceOf(14).SceneObject.GetBelow<DownloadBar>()!.OnPointerClick(null!);
        _app.PlayUntil(static () => GameWindow.instance!.Download.windowIsActive);
        GameWindow.instance!.Download.Hide();
        _app.Play(1);

        // Ours stand before them, four in a row.
        _app.Wheel((960, 600), -(WrittenBooks.InNook.Length / 4));
        _app.Play(1);
        var (hand, shown) = (Scenes.Find<HintHand>()!, (Vector2?)null);
        foreach (var id in (int[])[11, 14, 12, 13, 15, 16])
        {
            arrivals[id].SetResult();
            _app.PlayUntil(() => come.Contains(id));
            for (var i = 0; i < 15; i++)
            {
                _app.Play(0.1f);
                shown ??= hand.Alpha == 1 ? hand.Position : null;
            }
        }
        Assert.Equal([11, 14, 12, 13, 15, 16], come);
        _app.PlayUntil(() => (shown ??= hand.Alpha == 1 ? hand.Position : null) != null);
        var shelves = Scenes.Find<BookHints>()!._view!.SceneObject.Rect.WorldBounds;
        var latest = come.Select(PlaceOf).Last(place => shelves.Contains(place.Transform.Position));
        Assert.InRange(Vector2.Distance(shown!.Value, Place.Of(latest.SceneObject)!.Value), 0, 60);
    }

    [Fact]
    public void An_update_that_waits_for_its_turn_shows_an_empty_ring()
    {
        foreach (var (id, served) in _publisher.Server.Books)
            served.Archive = BookDownloads.Archive($"{id}", 10_000);
        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => Find(16)!.State == BookState.Loaded);
        foreach (var served in _publisher.Server.Books.Values)
            served.UpdatedAt += TimeSpan.FromDays(1);
        _app.Start(Game);
        _app.PlayUntil(() => Find(16) is { State: BookState.Open });
        _app.JumpTo(PictureBooks.Nook);

        _publisher.Server.On("books/11-en.zip").WaitsFor(new TaskCompletionSource().Task);
        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => Queue.BooksCountInQueue == 6);
        Assert.All([12, 13, 14, 15, 16], static id =>
            Assert.Equal((true, 0.05f), (PlaceOf(id).IsOnItsWay, PlaceOf(id).fillImageRoundBar!.FillAmount)));
    }

    [Fact]
    public void Behind_a_network_without_internet_the_version_before_is_read_and_only_its_loss_is_told()
    {
        var told = new List<int>();
        Signals.Get<ShowScreenSignal>().AddListener(told.Add);
        BookDownloads.HaveOld(Find(11)!);
        _app.JumpTo(PictureBooks.Nook);
        _app.Play(1);
        _publisher.Server.On("generate_204").Answers(503);

        PlaceOf(11).OpenBook();
        _app.PlayUntil(() => told.Count > 0);
        Assert.True(PlaceOf(11).IsReadable);
        _app.Play(1);
        told.Clear();
        for (var visit = 0; visit < 2; visit++)
        {
            _app.JumpTo(PictureBooks.Nook);
            _app.PlayUntil(static () => PlaceOf(11).IsReadable);
            PlaceOf(11).OpenBook();
            Assert.Equal(11, PlayerManager.instance.CurrentPlayingBookData?.ProjectID);
        }
        Assert.Empty(told);
    }

    [Fact]
    public void Any_place_can_fetch_its_own_book_and_others_once()
    {
        var asked = new List<int>();
        BooksDownloadManager.OnStartDownloadBook.Add(book => asked.Add(book.ProjectID));
        var settings = Scenes.Active.Root.Add(new SettingsGameBookStoreByCollection());

        PlaceOf(12).Download(null);
        PlaceOf(12).Download(PlaceOf(14).bookData);
        settings.Download(PlaceOf(14).bookData);
        settings.Download(PlaceOf(ShippedBooks.PostForMole).bookData);
        settings.Download(PlaceOf(11).bookData);
        _app.PlayUntil(() => asked.Contains(11));

        Assert.Equal([12, 14, 11], asked);
    }

    [Fact]
    public void Progress_is_shown_from_a_twentieth_on()
    {
        var place = PlaceOf(11);
        var percents = place.downloadPercents = place.SceneObject.Add("Percents").Add(new Label());
        Assert.Equal(0.05f, place.fillImageRoundBar!.FillAmount);

        foreach (var (progress, shown) in ((float, string)[])[(0.03f, ""), (1, ""), (0.06f, "6%"), (0.456f, "46%"), (1, "100%"),
            (-1, "0%")])
        {
            place.UpdateDownloadProgress(11, progress);
            Assert.Equal((shown, shown != ""), (percents.Text, place.downloadProgressBar!.Active));
        }
    }

    private static FairyTailsBook PlaceOf(int book) => Scenes.FindAll<FairyTailsBook>().Single(place => place.bookData?.ProjectID == book);
}
