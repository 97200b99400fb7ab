using Playhouse.Services;

namespace Playhouse.Tests.Services;

/// <summary>The app with its analytics and nothing else, from one start to the next.</summary>
internal sealed class AnalyticsRun : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"analytics-{Guid.NewGuid():N}");
    private readonly string _service;
    private readonly Action? _prepare;

    /// <param name="service">Nobody answers at the default, and without a connectivity check nobody is asked.</param>
    /// <param name="prepare">Comes before the analytics wake.</param>
    public AnalyticsRun(string service = "https://analytics.invalid", Action? prepare = null)
    {
        (_service, _prepare) = (service, prepare);
        Start("1.0");
    }

    public TestHost Host { get; private set; } = null!;

    public List<Table> Records => QueuedEvents.Records;

    /// <summary>The names of the queued events.</summary>
    public string Names => string.Join(' ', Records.Select(record => record["event"]));

    /// <summary>Each queued event with its own columns, like "tapon_home str_0=Garage".</summary>
    public IEnumerable<string> Events => QueuedEvents.All;

    public AnalyticsRun Emptied()
    {
        QueuedEvents.Clear();
        return this;
    }

    public void Restart(string version = "1.0")
    {
        Host.Dispose();
        Start(version);
    }

    public void Dispose()
    {
        Host.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    private void Start(string version)
    {
        var device = new DeviceOptions
        {
            HomeFolder = _home,
            AppVersion = version,
            PackageId = "org.example.test",
            SystemLanguage = "en-GB",
        };
        Host = new TestHost(new HostOptions { Device = device });
        AppSettings.Set("analytics-service", _service);
        Configurations.Register(nameof(AbTestConfiguration), static () => new AbTestConfiguration());
        _prepare?.Invoke();
        Scenes.Permanent.Root.Add(AnalyticsObject.Make());
        Scenes.Permanent.Root.Add("Start", new StartApp());
        Host.Frame();
    }
}
