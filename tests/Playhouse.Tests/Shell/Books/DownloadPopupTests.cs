using Director;
using Playhouse.Shell;
using GameWindow = Playhouse.Shell.GameWindow;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The popup about a book that a server has.</summary>
public sealed class DownloadPopupTests : ServedBooksTests
{
    private const int Id = 12;
    private const string SecondPiece = "books/12-en.zip?index=1048576";

    public DownloadPopupTests()
    {
        _publisher.Server.On(SecondPiece).StopsAfter(1000);
        Scenes.Active.Root.Add(BookWindows.MakeFrame());
    }

    private static BookData Book => Find(Id)!;

    private static BookData OtherBook => Find(13)!;

    private static DownloadPopup Popup => GameWindow.instance!.Download;

    /// <summary>The green button.</summary>
    private static string Offered => string.Join(' ', ((string[])["books-fetch", "books-pause", "books-go-on"])
        .Where(name => Popup.SceneObject.Find(name) is { ActiveInTree: true }));

    [Fact]
    public void A_book_is_fetched_paused_and_goes_on_and_then_it_opens()
    {
        Show();
        Assert.Equal(("books-fetch", 0), (Offered, Popup.progressSlider.Value));
        Assert.NotNull(Popup._preview!.Get<RawImage>()!.Texture);

        Click("books-fetch");
        _app.PlayUntil(() => Offered == "books-pause" && Popup.progressSlider.Value > 0);
        Click("books-pause");
        _app.PlayUntil(() => Offered == "books-go-on");
        var progress = Popup.progressSlider.Value;
        Popup.Hide();
        _app.Play(0.6f);
        Show();
        Assert.Equal(("books-go-on", progress), (Offered, Popup.progressSlider.Value));

        _publisher.Server.On(SecondPiece).AnswersWell();
        Click("books-go-on");
        _app.PlayUntil(() => Player.instance is { Loaded: true, loading: false }, seconds: 60);
        Assert.Equal($"{Id}", Player.instance!.projectId);
    }

    [Fact]
    public void Only_a_parent_removes_a_book()
    {
        Queue.DownloadBook(Book);
        Show();
        var gate = Scenes.Find<ParentGate>()!;
        Click("Remove");
        _app.Play(0.6f);
        _app.Back();
        _app.Play(0.6f);
        Assert.Equal((true, "books-pause"), (Queue.InDownloadQueue(Book), Offered));

        Click("Remove");
        _app.Play(0.6f);
        gate.Type(gate.Digits());
        _app.Play(0.6f);
        Assert.Equal((false, 0), (Queue.InDownloadQueue(Book), PopupManager.GetBakStackSize()));
    }

    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_book_that_comes_while_a_parent_types_is_removed_or_opens(bool isRemoved)
    {
        var arrival = new TaskCompletionSource();
        _publisher.Server.On(SecondPiece).AnswersWell();
        _publisher.Server.On(SecondPiece).WaitsFor(arrival.Task);
        _publisher.Server.On("books/13-en.zip").WaitsFor(new TaskCompletionSource().Task);
        Queue.DownloadBook(Book);
        Queue.DownloadBook(OtherBook);
        Show();
        Click("Remove");
        _app.Play(0.6f);
        arrival.SetResult();
        _app.PlayUntil(() => Book.State == BookState.Loaded, seconds: 60);
        _app.Play(0.5f);

        var gate = Scenes.Find<ParentGate>()!;
        if (isRemoved)
            gate.Type(gate.Digits());
        else
            _app.Back();
        _app.Play(0.6f);

        Assert.Equal((isRemoved ? BookState.Open : BookState.Loaded, 0), (Book.State, PopupManager.GetBakStackSize()));
        Assert.True(Queue.IsDownloadingBook(OtherBook));
        Assert.Equal(isRemoved ? null : Book, PlayerManager.instance.CurrentPlayingBookData);
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_book_is_fetched_though_the_window_closes_before_the_internet_answers(bool isLeft)
    {
        Show();
        var answer = new TaskCompletionSource();
        _publisher.Server.On("generate_204").WaitsFor(answer.Task);
        Click("books-fetch");
        Popup.Hide();
        _app.Play(0.6f);
        if (isLeft)
            _app.JumpTo("Room B");
        answer.SetResult();
        _app.PlayUntil(() => Queue.InDownloadQueue(Book));
    }

    [Fact]
    public void It_stays_away_when_the_book_comes_before_the_internet_answers()
    {
        var answer = new TaskCompletionSource();
        _publisher.Server.On(SecondPiece).AnswersWell();
        _publisher.Server.Books[Id].Archive = BookDownloads.Archive($"{Id}", 10_000);
        Queue.DownloadBook(Book);
        Popup.Show(Book);
        _publisher.Server.On("generate_204").WaitsFor(answer.Task);
        _app.PlayUntil(() => Book.State == BookState.Loaded);
        answer.SetResult();
        _app.Play(1);
        Assert.Equal(0, PopupManager.GetBakStackSize());
    }

    [Fact]
    public void One_that_is_removed_before_the_internet_answers_doesnt_go_on()
    {
        Queue.DownloadBook(Book);
        Queue.PauseDownload(Book);
        Show();
        var answer = new TaskCompletionSource();
        _publisher.Server.On("generate_204").WaitsFor(answer.Task);
        Click("books-go-on");
        Queue.RemoveFromDownloadQueue(Book);
        answer.SetResult();
        _app.Play(1);
        Assert.Equal((false, BookState.Open), (Queue.InDownloadQueue(Book), Book.State));
    }

    [Fact]
    public void Of_two_books_that_are_tapped_the_buttons_and_the_cover_belong_to_one()
    {
        Queue.DownloadBook(Book);
        Queue.DownloadBook(OtherBook);
        Popup.Show(OtherBook);
        Popup.Show(Book);
        _app.PlayUntil(() => Popup.windowIsActive);
        _app.Play(0.6f);
        Click("books-pause");
        Assert.Equal((BookState.Loading, BookState.Open), (Book.State, OtherBook.State));
        Assert.Equal(OtherBook.CoverSaveLocation, Popup._preview!.Get<RawImage>()!.Texture!.Name);
    }

    [Fact]
    public void Without_internet_it_asks_to_try_again_and_never_in_another_scene()
    {
        var internet = _publisher.Server.On("generate_204").Answers(503);
        Popup.Show(Book);
        var alert = GameWindow.instance!.NoConnection;
        _app.PlayUntil(() => alert.windowIsActive);
        internet.AnswersWell();
        _app.Play(0.6f);
        alert.BtnOkClick();
        _app.PlayUntil(() => Popup.windowIsActive);
        Assert.NotNull(Popup._preview.Alive());
        Popup.Hide();
        _app.Play(0.6f);

        Popup.Show(Book);
        _app.JumpTo("Room B");
        _app.Play(1);
        Assert.Equal(0, PopupManager.GetBakStackSize());
    }

    [Fact]
    public void A_book_is_asked_for_until_the_internet_answers()
    {
        Show();
        var internet = _publisher.Server.On("generate_204").Answers(503);
        var alert = GameWindow.instance!.NoConnection;
        Click("books-fetch");
        for (var tries = 0; tries < 4; tries++)
        {
            _app.PlayUntil(() => alert.windowIsActive);
            _app.Play(0.6f);
            alert.BtnOkClick();
            _app.PlayUntil(() => !alert.windowIsActive);
        }
        internet.AnswersWell();
        _app.PlayUntil(() => Queue.InDownloadQueue(Book));
    }

    private static void Click(string button) =>
        Popup.SceneObject.GetAllBelow<Button>().First(found => found.SceneObject.Name == button).Click();

    private void Show()
    {
        Popup.Show(Book);
        _app.PlayUntil(() => Popup.windowIsActive);
        _app.Play(0.6f);
    }
}
