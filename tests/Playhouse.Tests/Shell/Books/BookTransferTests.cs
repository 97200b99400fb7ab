/*
 * Checks how one archive gets from the server to disk: in pieces, resumed after a pause or
 * restart, repeated after bad answers, and unpacked without harm to the old book. The server can
 * be told to stop, cut, shift or refuse, and Indexes lists the pieces asked for in order. Most
 * tests start a download of book 12, play until an end or an alert is heard, and then compare the
 * content, the files and the pieces. HaveOld puts an earlier copy in place that must survive each
 * failure.
 */
using System.IO.Compression;
using Playhouse.Shell;
using StandIn;

namespace Playhouse.Tests.Shell.Books;

public sealed class BookTransferTests : IDisposable
{
    /// <summary>
    /// Makes three pieces of at most 1,048,576 bytes, starting at 0, 1048576 and 2097152. The last
    /// has 402,848 bytes.
    /// </summary>
    private const int Length = 2_500_000;
    /// <summary>
    /// Faults are set on the middle piece, so there is something complete to keep and something
    /// still to come.
    /// </summary>
    private const string SecondPiece = "books/12-en.zip?index=1048576";

    /// <summary>Progress that only all of the first 500,000 bytes of the second piece bring.</summary>
    private const float BeforeStop = 0.557f;

    private readonly BookDownloads _books = new();

    public BookTransferTests()
    {
        _books.Server.Books[12].Archive = BookDownloads.Archive("new", Length);
        Book = _books.Book(12);
    }

    private static BooksDownloadManager Queue => BooksDownloadManager.instance;

    private static AssetsManager Assets => AssetsManager.instance;

    /// <summary>
    /// Can be set because a restart makes the old record useless and a new one is fetched.
    /// </summary>
    private BookData Book { get; set; }

    public void Dispose() => _books.Dispose();

    /// <summary>
    /// With 1,000,000 bytes present the pieces start at 1000000 and 2048576. A complete archive
    /// needs none, while one that is a byte too long or belongs to another version is fetched from
    /// 0 again.
    /// </summary>
    [Theory]
    [InlineData(0, "0 1048576 2097152")]
    [InlineData(1_000_000, "1000000 2048576")]
    [InlineData(Length, "")]
    [InlineData(Length + 1, "0 1048576 2097152")]
    [InlineData(1_000_000, "0 1048576 2097152", "another version")]
    public void A_book_comes_in_pieces_from_where_its_archive_ends(int present, string indexes, string? version = null)
    {
        List<float> progress = [];
        BooksDownloadManager.OnProgressBook += (_, share) => progress.Add(share);
        // The piece is cut to the real length here. For Length + 1 the surplus byte is added
        // below.
        SafeFile.Write(Assets.GetBookPath(Book) + ".zip", _books.Server.Books[12].Archive.AsSpan(0, Math.Min(present, Length)));
        if (present > Length)
            File.AppendAllText(Assets.GetBookPath(Book) + ".zip", "x");
        // The partial archive is continued only if this entry matches the version now wanted.
        Prefs.Load("assets").Set("downloading-version--12", version ?? Book.Version);

        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
        _books.PlayUntilQuiet();

        Assert.Equal(indexes, _books.Indexes);
        // A short request for the first 2049 bytes comes before the pieces and is not among the
        // indexes.
        Assert.Equal("bytes=0-2048", _books.Server.Asked[0].Range);
        // Seven characters are cut off, the length of "?index=". The range includes its last byte
        // and may reach past the end: 2097152 gives 2097152-3145727.
        Assert.All(_books.Server.Asked.Skip(1), piece =>
            Assert.Equal($"bytes={piece.Query[7..]}-{int.Parse(piece.Query[7..]) + 1048575}", piece.Range));
        Assert.Equal(("new", "12-en", BookState.Loaded), (BookDownloads.Read(Book), _books.Files, Book.State));
        // Progress must never step back, not even when the download resumes.
        Assert.Equal(progress.Order(), progress);
        Assert.Equal((1, 1, Book.Version), (progress[^1], Book.DownloadProgress, Book.DownloadedVersion));
    }

    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void A_pause_keeps_what_has_come_also_for_the_next_start(bool restarts)
    {
        BookDownloads.HaveOld(Book);
        _books.Server.On(SecondPiece).StopsAfter(500_000);
        Queue.DownloadBook(Book);
        // The first piece and 500,000 bytes are 0.619 of the archive, and the limit lies just
        // under nine tenths of that, so the wait ends when the server has fallen silent.
        _books.PlayUntil(() => Assets.GetBookProgress(12, "") > BeforeStop);
        // A download that is waiting for bytes must not allocate in each frame.
        Assert.Equal(0, Garbage.Of(() => _books.Host.Play(1)));

        if (restarts)
        {
            _books.Restart();
            Book = _books.Book(12);
        }
        else
        {
            Queue.PauseDownload(Book);
        }
        _books.PlayUntilQuiet();
        // The stopped piece goes in its own time, also after the end of its run.
        _books.PlayUntil(() => _books.Files == "12-en 12-en.zip");
        Assert.Equal(("old", BookState.Open), (BookDownloads.Read(Book), Book.State));
        // The old book can still be read while the new archive lies beside it.
        Assert.True(Assets.IsPartiallyDownloaded(Book));
        _books.Server.On(SecondPiece).AnswersWell();

        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");

        // The second piece appears twice: it was broken off, so it is fetched again from its
        // start, while the first is kept.
        Assert.Equal(("new", "0 1048576 1048576 2097152"), (BookDownloads.Read(Book), _books.Indexes));
    }

    [Theory]
    [InlineData("no ranges")]
    [InlineData("wrong start")]
    [InlineData("cut")]
    [InlineData("error")]
    [InlineData("silence")]
    public void Four_bad_answers_end_a_download_and_the_next_one_goes_on(string fault)
    {
        BookDownloads.HaveOld(Book);
        var server = _books.Server.On(SecondPiece);
        // Each kind spoils the middle piece in its own way. Silence is the default branch and
        // sends 500,000 bytes before it stops.
        _ = fault switch
        {
            "no ranges" => server.IgnoresRanges(),
            "wrong start" => server.ShiftsRanges(bytes: 10),
            "cut" => server.CutsAfter(500_000),
            "error" => server.Answers(500),
            _ => server.StopsAfter(500_000),
        };

        Queue.DownloadBook(Book);
        for (var attempt = 1; attempt <= 4; attempt++)
        {
            // Counts the requests for the middle piece. For silence the test also has to move the
            // clock on, as no answer ends the attempt.
            _books.PlayUntil(() => _books.Indexes.Split(' ').Count(index => index == "1048576") == attempt);
            if (fault != "silence")
                continue;
            // Whatever comes begins the time anew.
            _books.PlayUntil(() => Book.DownloadProgress > BeforeStop);
            _books.Host.WebTime.Pass(ArchiveTransfer.IdleTimeout);
        }
        _books.PlayUntilHeard("ConnectionAlert");
        _books.PlayUntilQuiet();

        Assert.Equal(["start 12", "ConnectionAlert", "canceled"], _books.Heard);
        Assert.Equal(("old", BookState.Open, 0), (BookDownloads.Read(Book), Book.State, Queue.BooksCountInQueue));
        server.AnswersWell();
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
        // Four failed requests and a good one make five for the middle piece. The first piece is
        // not fetched again.
        Assert.Equal(("new", "0 1048576 1048576 1048576 1048576 1048576 2097152"), (BookDownloads.Read(Book), _books.Indexes));
    }

    [Fact]
    public void A_server_without_ranges_sends_the_whole_archive()
    {
        // The answer to the first request is already the whole archive, so no piece is asked for
        // and Indexes stays empty.
        _books.Server.On("books").IgnoresRanges();
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
        _books.PlayUntilQuiet();
        Assert.Equal(("new", "12-en", ""), (BookDownloads.Read(Book), _books.Files, _books.Indexes));
    }

    [Theory]
    [InlineData(ArchiveFault.Cut)]
    [InlineData(ArchiveFault.Altered)]
    [InlineData(ArchiveFault.Climbs)]
    [InlineData(ArchiveFault.Rooted)]
    [InlineData(ArchiveFault.OnDrive)]
    [InlineData(ArchiveFault.Linked)]
    [InlineData(ArchiveFault.Bomb)]
    [InlineData(ArchiveFault.Swollen)]
    [InlineData(ArchiveFault.Crowded)]
    public void A_bad_archive_leaves_nothing_but_the_old_book_and_the_next_try_works(ArchiveFault fault)
    {
        BookDownloads.HaveOld(Book);
        _books.Server.Books[12].Archive = Archives.With(fault);

        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("ConnectionAlert");
        _books.PlayUntilQuiet();

        Assert.Equal(("old", "12-en"), (BookDownloads.Read(Book), _books.Files));
        // Searches the whole data folder, since a bad entry may aim at a place outside the book's
        // own.
        Assert.Empty(Directory.GetFiles(Folders.Data, Archives.Culprit, SearchOption.AllDirectories));
        // A bad archive is not kept for resuming, so the next try starts afresh with this small
        // one.
        _books.Server.Books[12].Archive = BookDownloads.Archive("new", 1000);
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
        Assert.Equal("new", BookDownloads.Read(Book));
    }

    [Fact]
    public void Without_room_for_twice_the_archive_nothing_is_fetched()
    {
        // With 5 MiB free the download is refused before a piece is asked for, and with 6 it goes
        // through.
        _books.Restart(freeDiskMiB: 5);
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("DiskSpaceAlert");
        _books.PlayUntilQuiet();
        Assert.Equal(("", 0), (_books.Indexes, Queue.BooksCountInQueue));

        _books.Restart(freeDiskMiB: 6);
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
    }

    [Fact]
    public void Without_room_to_unpack_it_an_archive_waits()
    {
        // Compressed, the archive fits into one piece and into 1 MiB, but its content does not. So
        // the transfer succeeds and the unpacking is what fails.
        _books.Server.Books[12].Archive = BookDownloads.Archive("new", Length, CompressionLevel.Optimal);
        _books.Restart(freeDiskMiB: 1);
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("canceled");
        _books.PlayUntilQuiet();

        Queue.BookDownloadingStatus(Book, out _, out var isPaused);
        // The archive stays on disk and the book counts as paused, not as failed.
        Assert.Equal((true, BookState.Open, 0, "12-en.zip"), (isPaused, Book.State, Assets.GetBookProgress(12, ""), _books.Files));

        _books.Restart(freeDiskMiB: 5);
        Queue.DownloadBook(Book);
        _books.PlayUntilHeard("done 12");
        // Still the one piece from before the restart: the waiting archive is unpacked without
        // being fetched again.
        Assert.Equal("0", _books.Indexes);
    }
}
