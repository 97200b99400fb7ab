namespace Stage.Tests;

/// <summary>A host without window and sound, whose log a test can read.</summary>
internal sealed class TestHost : IDisposable
{
    public TestHost(HostOptions? options = null)
    {
        Host = new Host(options ?? new HostOptions { Seed = 1 });
        Host.Log.ToConsole = false;
        Host.Log.Written += Entries.Add;
    }

    public Host Host { get; }

    public List<LogEntry> Entries { get; } = [];

    public IEnumerable<string> Errors => Entries.Where(e => e.Level == LogLevel.Error).Select(e => e.Text);

    /// <summary>The top of the active scene.</summary>
    public SceneObject Root => Scenes.Active.Root;

    public void Frame() => Host.Frame();

    public void Play(float seconds) => Host.Play(seconds);

    public void Dispose() => Host.Dispose();
}
