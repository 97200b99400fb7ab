/*
 * Checks which level file gets played after a download, a damaged file or a failed write. The
 * constructor puts a reserve set for each game into a temporary program folder and starts a small
 * local server, whose answer depends on the path that was asked for. Fetch runs a LevelDownloader
 * to its end by stepping the two managers by hand, and FirstForm then loads the colors levels
 * afresh. The Form of the first shape (old, new or reserve) tells where the levels came from.
 */
using System.Net;
using System.Text;
using Playhouse.Games.Shapes;

namespace Playhouse.Tests.Games.Shapes;

public sealed class LevelServerTests : IDisposable
{
    private const string Old = "<Levels><Level Id='1'><Step Id='1'><Shape Form='old'/></Step></Level></Levels>";
    private const string New = "<Levels><Level Id='1'><Step Id='1'><Shape Form='new'/></Step></Level></Levels>";
    private const string Reserve = "<Levels><Level Id='1'><Step Id='1'><Shape Form='reserve'/></Step></Level></Levels>";
    /// <summary>
    /// Breaks off inside a tag, so it can't be read as XML.
    /// </summary>
    private const string Damaged = "<Levels><Level Id='1'><Step Id='1'><Sha";

    private readonly string _program = Directory.CreateTempSubdirectory("shapes-").FullName;
    /// <summary>
    /// Starts without a permit, so the "silent" answer blocks until Dispose releases it.
    /// </summary>
    private readonly SemaphoreSlim _goOn = new(0);
    private readonly RoutineManager _routines = new();
    private readonly DownloadManager _downloads = new();
    private readonly SmallServer _server;
    private readonly TestHost _host;

    public LevelServerTests()
    {
        _host = new TestHost(new HostOptions { Device = new DeviceOptions { ProgramFolder = _program } });
        _server = new SmallServer(Answer);
        foreach (var set in (string[])["colors", "sizes", "names"])
            SafeFile.Write(Path.Combine(_program, $"resources/Reserve/{set}.bytes"), Reserve);
    }

    public void Dispose()
    {
        // Comes before the server is disposed of, since a handler still waiting in Silence would
        // otherwise stay blocked. The folder goes last, after the host that uses it.
        _goOn.Release(9);
        _server.Dispose();
        _host.Dispose();
        Directory.Delete(_program, recursive: true);
    }

    /// <summary>
    /// "huge" is the sound new set followed by two million spaces, so only its length can get it
    /// refused. "no-steps" is well-formed XML, but its level has nothing to play.
    /// </summary>
    [Theory]
    [InlineData("new", "new")]
    [InlineData("login", "old")]
    [InlineData("half", "old")]
    [InlineData("no-steps", "old")]
    [InlineData("huge", "old")]
    [InlineData("missing", "old")]
    [InlineData("silent", "old")]
    public void Only_levels_that_can_be_played_replace_the_old_ones(string answer, string levels)
    {
        Store(Old);
        Fetch(answer);
        Assert.Equal(levels, FirstForm());
        // No other file may be left in the folder, neither a half-written download nor one for the
        // games without an address.
        Assert.Equal(["colors.xml"], Directory.GetFiles(Path.Combine(Folders.Data, "levels")).Select(Path.GetFileName));
    }

    [Fact]
    public void Without_an_address_the_game_starts_too() => Fetch(null);

    [Theory]
    [InlineData(null, "reserve")]
    [InlineData("", "reserve")]
    [InlineData(Damaged, "reserve")]
    [InlineData(Old, "old")]
    public void Levels_that_are_missing_or_damaged_are_restored(string? stored, string levels)
    {
        if (stored != null)
            Store(stored);
        // Nothing could be restored yet, as in a data folder that is read-only.
        Assert.Equal(levels, FirstForm());

        // TryRestoreFiles replaces only what is missing or damaged, so the old set survives it.
        // RestoreFiles then overwrites even a sound one.
        LevelsRestorer.TryRestoreFiles();
        Assert.Equal(levels == "old" ? Old : Reserve, SafeFile.ReadText(LevelFiles.Stored("colors")));
        LevelsRestorer.RestoreFiles();
        Assert.Equal("reserve", FirstForm());
    }

    [Fact]
    public void Where_nothing_can_be_stored_the_reserve_plays()
    {
        // A file with the folder's name makes writing below it fail, for the download as well as
        // for both ways to restore.
        SafeFile.Write(Path.Combine(Folders.Data, "levels"), "a file in place of the folder");
        Fetch("new");
        LevelsRestorer.RestoreFiles();
        LevelsRestorer.TryRestoreFiles();
        Assert.Equal("reserve", FirstForm());
    }

    private static void Store(string levels) => SafeFile.Write(LevelFiles.Stored("colors"), levels);

    private static string FirstForm()
    {
        var levels = new Levels();
        Assert.True(levels.Load("levels/colors.xml"));
        return levels[1]![1]![0]!.FormId;
    }

    /// <summary>Asks for new levels of one game, until the game would start.</summary>
    private void Fetch(string? answer)
    {
        var starts = 0;
        var config = new Config { ColorGameUrl = answer == null ? "" : _server.Address + answer, SizeGameUrl = "", NameGameUrl = "" };
        new LevelDownloader(_routines, _downloads, config).DownloadFiles().OnDone(() => starts++);
        // These rounds get the request going before the web time is moved on, which is what ends
        // the wait for the silent server.
        for (var i = 0; i < 3; i++)
            Step();
        if (answer == "silent")
            _host.WebTime.Pass(3);
        SmallServer.PlayUntil(_host, () =>
        {
            Step();
            return starts == 1;
        });
        // One more round after the start would show a second call of OnDone.
        Step();
        Assert.Equal(1, starts);
    }

    private void Step()
    {
        _routines.Update(0);
        _downloads.Update(0);
    }

    private void Answer(HttpListenerContext context)
    {
        var content = context.Request.Url!.AbsolutePath switch
        {
            "/new" => New,
            "/login" => "<html><body>Welcome to our hotel!<br></body></html>",
            "/half" => Damaged,
            "/no-steps" => "<Levels><Level Id='1'/></Levels>",
            "/huge" => New + new string(' ', 2_000_000),
            "/silent" => Silence(),
            _ => null,
        };
        // Paths without an answer, such as "/missing", end here.
        if (content == null)
            context.Response.StatusCode = 404;
        else
            context.Response.OutputStream.Write(Encoding.UTF8.GetBytes(content));
    }

    private string Silence()
    {
        _goOn.Wait();
        return New;
    }
}
