using Playhouse.Services;
using StandIn;

namespace Playhouse.Tests.Services;

/// <summary>The app's side of a publisher's server and nothing else, from one start to the next.</summary>
internal sealed class ServerRun : IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("server-run-").FullName;

    public PublisherServer Server { get; } = new();

    public TestHost Host { get; private set; } = null!;

    /// <summary>The paths that were asked for, without the connectivity check.</summary>
    public string Asked => string.Join(' ', Server.Asked.Select(request => request.Path).Where(path => path != "generate_204"));

    /// <summary>Ends the run before.</summary>
    /// <param name="settings">In place of the server's own.</param>
    public SceneObject Start(params (string Name, string Value)[] settings)
    {
        Host?.Dispose();
        Host = new TestHost(new HostOptions { TrustedRoot = Server.Root, Device = new() { HomeFolder = _home, SystemLanguage = "de-AT" } });
        foreach (var (name, value) in Server.Settings)
            AppSettings.Set(name, value);
        foreach (var (name, value) in settings)
            AppSettings.Set(name, value);
        Configurations.Register(nameof(KelvoServerConfiguration), static () => new KelvoServerConfiguration());
        Languages.Add("de", "app-name = Playhouse");
        return Scenes.Permanent.Root.Add(ServerObject.Make());
    }

    public void PlayUntil(Func<bool> happened) => SmallServer.PlayUntil(Host, happened);

    public void Await(Task task) => PlayUntil(() => task.IsCompleted);

    public T Await<T>(Task<T> task)
    {
        Await((Task)task);
        return task.Result;
    }

    public void Dispose()
    {
        Host?.Dispose();
        Server.Dispose();
        Directory.Delete(_home, recursive: true);
    }
}
