using Director;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>The whole app without a window, started as often as a test likes on the same files.</summary>
internal sealed class RunningApp : Driver, IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"app-{Guid.NewGuid():N}");
    private TestHost? _host;

    public TestHost Host => _host!;

    /// <summary>The games to start with; null for all.</summary>
    public IReadOnlyList<GameModule>? Games { get; set; }

    /// <summary>Connects the next starts with a server. Frames then leave it time to answer.</summary>
    public PublisherSetup? Publisher { get; set; }

    /// <summary>Seeds the random numbers of the next start.</summary>
    public int Seed { get; set; } = 1;

    public bool IsStarted => _host != null;

    /// <summary>Ends the run before, and returns as soon as the first scene stands.</summary>
    /// <param name="scene">Scenes that are called "Room A" and "Room B" are there too, and empty.</param>
    public RunningApp Start(string scene = "Menu", string version = "1.0", bool isAccepted = true, string? packs = null)
    {
        _host?.Dispose();
        var options = new HostOptions
        {
            Seed = Seed,
            WaitForContent = true,
            Device = new DeviceOptions { HomeFolder = _home, SystemLanguage = "en-GB", AppVersion = version, FreeDiskMiB = 1000 },
        };
        options = options with { Packs = packs ?? options.Packs };
        _host = new TestHost(Publisher?.Connect(options) ?? options);
        Publisher?.WriteSettings();
        if (isAccepted)
            NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        Register("Room A");
        Register("Room B");
        App.Begin(EntryPoints.Find(scene, Games), Games);
        while (Scenes.Active.Entry.Key == "")
            _host.Frame();
        return this;
    }

    public void Register(string key, Action<SceneObject>? build = null) => Scenes.Register(key, () => new Room(build));

    /// <summary>Opens the list of games in the settings, as behind the parental gate.</summary>
    public void OpenDownloads()
    {
        Scenes.Find<ScreenController>()!.SceneObject.GetBelow<SettingsPopup>(Search.All)!._isThroughParentGate = false;
        ScreenIds.Settings.Show();
        Play(0.6f);
        Tap("downloads-title");
        Play(0.4f);
    }

    public void Dispose()
    {
        _host?.Dispose();
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
    }

    protected override float RunFrame()
    {
        if (Publisher != null)
            Thread.Sleep(1);
        return base.RunFrame();
    }

    private sealed class Room(Action<SceneObject>? build) : SceneDefinition
    {
        protected override void Build(SceneObject root) => build?.Invoke(root);
    }
}
