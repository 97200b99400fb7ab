using System.Security.Cryptography;
using Playhouse.Services;
using Playhouse.Shell;
using StandIn;
using UserPreferences = Playhouse.Shell.UserPreferences;

namespace Playhouse.Tests.Shell;

/// <summary>Three games, which a server has.</summary>
public sealed class DownloadQueueTests : IDisposable
{
    private const int PackSize = 300_000;

    private readonly string _home = Directory.CreateTempSubdirectory("downloads-").FullName;
    private readonly PublisherServer _server;
    private readonly List<string> _heard = [];
    private readonly List<string> _alerts = [];
    private TestHost _host;

    public DownloadQueueTests()
    {
        var catalogue = "";
        foreach (var name in (string[])["bears", "wolves", "owls", "woods"])
        {
            var pack = new byte[PackSize];
            new Random(name[0]).NextBytes(pack);
            File.WriteAllBytes(Path.Combine(Folder("server"), $"{name}.pack"), pack);
            catalogue += $"{name} {PackSize} {Convert.ToHexStringLower(SHA256.HashData(pack))}\n";
        }
        File.WriteAllText(Path.Combine(Folder("program"), "catalogue.txt"), catalogue);
        _server = new PublisherServer(Folder("server"));
        _host = Start();
    }

    private static ContentPackDownloader Downloader => ContentPackDownloader.Instance!;

    private string[] Files => [.. Directory.GetFiles(_home, "*.pack*", SearchOption.AllDirectories)
        .Where(file => !file.StartsWith(Folder("server"), StringComparison.Ordinal)).Select(Path.GetFileName).Order()!];

    public void Dispose()
    {
        _host.Dispose();
        _server.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    [Fact]
    public void Games_come_one_after_the_other_and_stay()
    {
        Tap("bears", "bears", "wolves", "owls");
        PlayUntilHeard("owls Complete");

        Assert.Equal(
        [
            "bears Processing", "wolves Processing", "owls Processing",
            "bears IsLoading", "bears Complete", "wolves IsLoading", "wolves Complete", "owls IsLoading", "owls Complete",
        ], _heard);
        // What all need has come once.
        Assert.Equal(4, _server.Asked.Count(request => request.Path.StartsWith("packs", StringComparison.Ordinal)));
        Restart();
        Assert.Equal(GameState.Complete, Downloader.GetItemState("bears"));
    }

    [Fact]
    public void What_other_games_have_brought_is_there_without_a_connection()
    {
        Tap("bears");
        PlayUntilHeard("bears Complete");
        _server.On("generate_204").Answers(503);

        ContentPacks.Label("trees", ["woods"]);
        Tap("trees");
        PlayUntilHeard("trees Complete");

        Assert.Equal(GameState.Complete, Downloader.GetItemState("trees"));
        Assert.Empty(_alerts);
    }

    [Fact]
    public void Progress_begins_at_a_twentieth_and_never_runs_back()
    {
        List<float> progress = [];
        Signals.Get<UpdateDownloadSignal>().AddListener((_, share) => progress.Add(share));
        _server.On("packs").Sends(bytesPerSecond: 4 * PackSize);

        Tap("bears");
        PlayUntilHeard("bears Complete");

        Assert.Equal(progress.Order(), progress);
        Assert.Equal(0.05f, progress[0]);
        Assert.Contains(progress, share => share is > 0.2f and < 0.9f);
    }

    [Theory]
    [InlineData("no location", "ConnectionAlert")]
    [InlineData("offline", "ConnectionAlert")]
    [InlineData("hotel", "ConnectionAlert")]
    [InlineData("cut off", "ConnectionAlert")]
    [InlineData("altered", "ConnectionAlert")]
    [InlineData("no room", "DiskSpaceAlert")]
    public void A_failure_gives_up_all_that_wait_and_the_next_tap_works(string fault, string alert)
    {
        var pack = Path.Combine(Folder("server"), "bears.pack");
        var whole = File.ReadAllBytes(pack);
        var obstacle = Path.Combine(Folders.Cache, "packs", "bears.pack");
        Action harm = fault switch
        {
            "no location" => () => KelvoServerPrefs.ContentAssetsStoragePath = "",
            "offline" => () => _server.On("generate_204").Answers(503),
            "hotel" => () => _server.On("packs").AnswersAsHotel(),
            "cut off" => () => _server.On("packs").CutsAfter(PackSize / 2),
            "altered" => () => File.WriteAllBytes(pack, new byte[PackSize]),
            _ => () => Directory.CreateDirectory(obstacle),
        };
        harm();

        Tap("bears", "wolves");
        PlayUntilHeard("wolves CanDownload");
        _host.Play(0.1f);

        Assert.Equal(("bears CanDownload", alert), (_heard[^2], _alerts.Distinct().Single()));
        Assert.Empty(Downloader._downloadQueue);
        Assert.Empty(Files);

        KelvoServerPrefs.ContentAssetsStoragePath = _server.Address;
        _server.On("generate_204").AnswersWell();
        _server.On("packs").AnswersWell();
        File.WriteAllBytes(pack, whole);
        if (Directory.Exists(obstacle))
            Directory.Delete(obstacle);
        Tap("bears");
        PlayUntilHeard("bears Complete");
    }

    [Fact]
    public void Ten_MiB_of_the_disk_stay_free()
    {
        Restart(freeDiskMiB: 10);
        Tap("bears");
        PlayUntilHeard("bears CanDownload");
        _host.Play(0.1f);
        Assert.Equal(["DiskSpaceAlert"], _alerts);
        Assert.DoesNotContain(_server.Asked, request => request.Path.StartsWith("packs", StringComparison.Ordinal));

        Restart(freeDiskMiB: 11);
        Tap("bears");
        PlayUntilHeard("bears Complete");
    }

    [Fact]
    public void A_size_counts_all_packs_and_is_kept_until_another_version_comes()
    {
        var told = 0f;
        Signals.Get<SizeReceivedSignal>().AddListener((_, size) => told = size);
        Signals.Get<SizeGetSignal>().Dispatch("bears");
        _host.Play(0.1f);
        Assert.Equal(2f * PackSize / (1 << 20), told);

        Tap("bears");
        PlayUntilHeard("bears Complete");
        Restart();
        Assert.Equal(told, UserPreferences.Instance.GetCachedSizeOfContentPack("bears"));
        Restart(version: "2.0");
        Assert.Equal(-1, UserPreferences.Instance.GetCachedSizeOfContentPack("bears"));
    }

    [Fact]
    public void An_alert_waits_until_the_child_is_back_in_the_menu()
    {
        GlobalSceneManager.Instance.LoadScene("Room");
        _host.Play(0.5f);
        _server.On("packs").AnswersAsHotel();
        Tap("bears");
        PlayUntilHeard("bears CanDownload");
        _host.Play(1);
        Assert.Empty(_alerts);

        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        _host.Play(0.5f);

        Assert.Equal(["ConnectionAlert"], _alerts);
    }

    [Fact]
    public void Quitting_half_way_leaves_no_half_pack()
    {
        _server.On("packs").StopsAfter(PackSize / 2);
        var progress = 0f;
        Signals.Get<UpdateDownloadSignal>().AddListener((_, share) => progress = share);
        Tap("bears");
        SmallServer.PlayUntil(_host, () => progress > 0.2f);
        Assert.Equal(0, Garbage.Of(() => _host.Play(1)));

        _server.On("packs").AnswersWell();
        Restart();
        Assert.Equal(GameState.CanDownload, Downloader.GetItemState("bears"));
        Tap("bears");
        PlayUntilHeard("bears Complete");

        Assert.Equal(["bears.pack", "woods.pack"], Files);
    }

    [Fact]
    public void A_game_that_the_system_has_cleaned_away_is_missing_again()
    {
        Tap("bears");
        PlayUntilHeard("bears Complete");
        File.Delete(Path.Combine(Folders.Cache, "packs", "woods.pack"));

        Assert.Equal(GameState.CanDownload, Downloader.GetItemState("bears"));
        Assert.False(UserPreferences.Instance.GetStatusOfContentPack("bears"));
    }

    private string Folder(string name) => Directory.CreateDirectory(Path.Combine(_home, name)).FullName;

    private static void Tap(params string[] games)
    {
        foreach (var game in games)
            Signals.Get<TryDownloadStartSignal>().Dispatch(new DownloadableGame(game, GamesType.CarsGame));
    }

    private void PlayUntilHeard(string state) => SmallServer.PlayUntil(_host, () => _heard.Contains(state));

    private void Restart(int freeDiskMiB = 1000, string version = "1.0")
    {
        _host.Dispose();
        _host = Start(freeDiskMiB, version);
    }

    /// <summary>Begins a run in an empty menu.</summary>
    private TestHost Start(int freeDiskMiB = 1000, string version = "1.0")
    {
        var host = new TestHost(new HostOptions
        {
            Packs = Folder("program"),
            PackSource = $"{_server.Address}/packs",
            TrustedRoot = _server.Root,
            Device = new DeviceOptions { HomeFolder = Folder("home"), AppVersion = version, FreeDiskMiB = freeDiskMiB },
        });
        foreach (var (name, value) in _server.Settings)
            AppSettings.Set(name, value);
        KelvoServerPrefs.ContentAssetsStoragePath = $"{_server.Address}/packs";
        foreach (var game in (string[])["bears", "wolves", "owls"])
            ContentPacks.Label(game, [game, "woods"]);

        _heard.Clear();
        _alerts.Clear();
        Signals.Get<DownloadStateChangedSignal>().AddListener((game, state) => _heard.Add($"{game} {state}"));
        Signals.Get<ShowScreenSignal>().AddListener(id => _alerts.Add(AlertScreens.All.Single(data => data.ID == id).InternalID.Name));

        Scenes.Register(GlobalSceneManager.Menu, static () => new EmptyScene());
        Scenes.Register("Room", static () => new EmptyScene());
        var curtain = new SceneObject("Loading screen");
        Scenes.Permanent.Root.Add(new SceneObject("Manager", curtain, new GlobalSceneManager { _loadingScreen = curtain }));
        Scenes.Permanent.Root.Add(ContentPackDownloader.Make());
        GlobalSceneManager.Instance.LoadScene(GlobalSceneManager.Menu);
        host.Play(0.5f);
        return host;
    }

    private sealed class EmptyScene : SceneDefinition
    {
        protected override void Build(SceneObject root) { }
    }
}
