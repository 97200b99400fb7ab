namespace Stage.Tests;

/// <summary>A host without window and sound, whose log a test can read and whose files are gone afterwards.</summary>
internal sealed class TestHost : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"stage-{Guid.NewGuid():N}");

    public TestHost(HostOptions? options = null)
    {
        options ??= new HostOptions { Seed = 1 };
        var device = options.Device;
        if (device.HomeFolder == null)
            device = device with { HomeFolder = _home, SystemLanguage = device.SystemLanguage ?? "en-GB" };
        device = device with { LocalTime = device.LocalTime ?? (static () => Noon) };
        Host = new Host(options with { Device = device, WebTime = WebTime });
        Host.Log.ToConsole = false;
        Host.Log.Written += Entries.Add;
    }

    /// <summary>What the clock on the wall says, unless a test sets another.</summary>
    public static DateTime Noon { get; } = new(2026, 6, 1, 12, 0, 0);

    public Host Host { get; }

    public StillTime WebTime { get; } = new();

    public List<LogEntry> Entries { get; } = [];

    public IEnumerable<string> Errors => Entries.Where(e => e.Level == LogLevel.Error).Select(e => e.Text);

    private IEnumerable<string> MissingTexts =>
        Entries.Select(e => e.Text).Where(text => text.Contains("has no text in", StringComparison.Ordinal));

    /// <summary>The top of the active scene.</summary>
    public SceneObject Root => Scenes.Active.Root;

    public void Frame() => Host.Frame();

    public void Play(float seconds) => Host.Play(seconds);

    /// <summary>Fails the test if a text was missing: its term would have been read in its place.</summary>
    public void Dispose()
    {
        Host.Dispose();
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
        Assert.Empty(MissingTexts);
    }
}
