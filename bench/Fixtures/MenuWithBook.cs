/*
 * Fills a folder with a book of 20 MB, has a local server offer it as an archive, and then starts
 * the menu against that server. Download asks for the book and plays frames until its state is
 * Loaded, which the base class times.
 */
using Playhouse.Services;
using Playhouse.Shell;
using Stage;
using StandIn;

namespace Bench.Fixtures;

/// <summary>The menu, and a server that has a large book.</summary>
internal sealed class MenuWithBook : TimedMenu
{
    private const int Files = 200;
    private const int FileSize = 100_000;

    /// <summary>A good line.</summary>
    private const int BytesPerSecond = 1 << 25;

    private readonly PublisherServer _server = new();
    private readonly BookData _book;

    public MenuWithBook()
    {
        // Lies within Folder, so the base class deletes it too.
        var book = Directory.CreateDirectory(Path.Combine(Folder, "book")).FullName;
        for (var file = 0; file < Files; file++)
            File.WriteAllBytes(Path.Combine(book, $"{file}.webp"), new byte[FileSize]);
        _server.Books[12].Archive = Archives.Of(book);
        _server.On("books").Sends(BytesPerSecond);
        Begin(new HostOptions { TrustedRoot = _server.Root });
        // The id in the address and in the project must match the server's book 12.
        var archive = new LegacyAsset { Locale = "en", Location = $"{_server.Address}/books/12-en.zip" };
        _book = new BookData(new Project { ID = 12, Assets = [archive] }, "en");
    }

    public override void Download()
    {
        BooksDownloadManager.instance.DownloadBook(_book);
        PlayUntil(() => _book.State == BookState.Loaded, seconds: 60);
        Play(0.5f);
    }

    public override void Dispose()
    {
        // The host goes first, while the server it was given still exists.
        base.Dispose();
        _server.Dispose();
    }
}
