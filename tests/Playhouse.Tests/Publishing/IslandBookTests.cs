/*
 * Follows one book from a tap on its island in the menu, through download and celebration, to the
 * reader. The constructor gives the app a changed list of games, in which islands with a book
 * point to number 12, a book that the server offers. The test waits for the catalogue, taps the
 * island three times, and checks what each tap does in the state it finds.
 */
using Director;
using Playhouse.Services;
using Playhouse.Shell;
using Playhouse.Tests.Shell;
using Player = Playhouse.Books.Player;

namespace Playhouse.Tests.Publishing;

/// <summary>The penguin's island while its book lies on a server.</summary>
public sealed class IslandBookTests : IDisposable
{
    private const GamesType Island = GamesType.DadadadOzizOved;
    private const int Served = 12;

    private readonly PublisherSetup _publisher = new();
    private readonly RunningApp _app;

    public IslandBookTests()
    {
        _app = new RunningApp
        {
            Publisher = _publisher,
            Games = [.. App.Games.Select(game => game with { Islands = [.. game.Islands.Select(AtServer)] })],
        };
    }

    private static SingleBook Book => Scenes.Find<RuzzikMainMenuGame>()!;

    private static ArrivalCelebration Feast => Scenes.Find($"{Island}")!.Get<ArrivalCelebration>()!;

    /// <summary>
    /// Islands without a book stay as they are. The others are copied with the new number, so
    /// App.Games itself isn't changed.
    /// </summary>
    private static MenuGame AtServer(MenuGame island) => island.Book == null ? island : island with { Book = Served };

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    [Fact]
    public void A_tap_fetches_the_book_and_the_next_one_opens_it()
    {
        _app.Start("Room A");
        // The catalogue must know book 12 before the menu opens, since the island shows from it
        // that there is something to download.
        _app.PlayUntil(() => GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(Served) != null);
        _app.JumpTo(GlobalSceneManager.Menu);
        _app.TurnWheelTo(Island);
        Assert.True(Book.allowDownloadGo!.ActiveInTree);
        // Slow enough for the progress bar to be caught between 0.3 and 0.8.
        _publisher.Server.On("books/12-en.zip").Sends(bytesPerSecond: 10_000_000);

        _app.Tap($"{Island}");
        _app.PlayUntil(() => Book.fillImageRoundBar is { SceneObject.ActiveInTree: true, FillAmount: > 0.3f and < 0.8f });
        // It asks for nothing twice, and dives nowhere.
        _app.Tap($"{Island}");
        _app.PlayUntil(() => Book.bookData!.State == BookState.Loaded, seconds: 60);
        Assert.False(Book.allowDownloadGo.ActiveInTree || Book.downloadProgressBar!.ActiveInTree);
        _app.PlayUntil(() => Feast._confetti.IsPlaying);

        _app.Tap($"{Island}");
        _app.PlayUntil(() => Player.instance is { Loaded: true, loading: false } && !_app.IsCovered);
        // The reader must have opened the served book, "12", not the one the island has by
        // default.
        Assert.Equal($"{Served}", Player.instance!.projectId);
        _app.GoHome();
        Assert.Empty(_app.Host.Errors);
    }
}
