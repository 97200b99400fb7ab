using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell.Books;

/// <summary>The base of tests in which a child plays a game while a server has books for it.</summary>
public abstract class ServedBooksTests : IDisposable
{
    private protected const string Game = "Room A";

    private protected readonly PublisherSetup _publisher = new();
    private protected readonly RunningApp _app;

    private protected ServedBooksTests()
    {
        _app = new RunningApp { Publisher = _publisher };
        _app.Start(Game);
        _app.PlayUntil(() => Find(_publisher.Server.Books.Keys.Max()) != null);
    }

    private protected static BooksDownloadManager Queue => BooksDownloadManager.instance;

    public void Dispose()
    {
        _app.Dispose();
        _publisher.Dispose();
    }

    private protected static BookData? Find(int id) => GameManagerQ2.Instance.Data?.CurrentLanguageData?.GetGameFromKey(id);
}
