using Director;
using Playhouse.Services;
using Playhouse.Shell;

namespace Playhouse.Tests.Shell;

/// <summary>The whole app without a window, started as often as a test likes on the same files.</summary>
internal sealed class RunningApp : IDisposable
{
    private readonly string _home = Path.Combine(Path.GetTempPath(), $"app-{Guid.NewGuid():N}");
    private TestHost? _host;

    public TestHost Host => _host!;

    public bool IsStarted => _host != null;

    public bool IsCovered => Scenes.Find<LoadingCurtain>()!._switch.Active;

    /// <summary>Ends the run before, and returns as soon as the first scene stands.</summary>
    /// <param name="scene">Scenes that are called "Room A" and "Room B" are there too, and empty.</param>
    public RunningApp Start(string scene = "Menu", string version = "1.0", bool isAccepted = true, string? packs = null)
    {
        _host?.Dispose();
        var options = new HostOptions
        {
            Seed = 1,
            WaitForContent = true,
            Device = new DeviceOptions { HomeFolder = _home, SystemLanguage = "en-GB", AppVersion = version, FreeDiskMiB = 1000 },
        };
        _host = new TestHost(options with { Packs = packs ?? options.Packs });
        if (isAccepted)
            SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        Register("Room A");
        Register("Room B");
        Show.Begin(scene);
        while (Scenes.Active.Entry.Key == "")
            _host.Frame();
        return this;
    }

    public void Register(string key, Action<SceneObject>? build = null) => Scenes.Register(key, () => new Room(build));

    public void Play(float seconds) => Host.Play(seconds);

    public void Tap(Place place, int finger = 0)
    {
        var at = place.OnScreen();
        Send(PointerInputKind.Down, at, finger);
        Send(PointerInputKind.Up, at, finger);
    }

    /// <summary>Leaves the finger down.</summary>
    public void Carry(Place from, Place to, int finger = 0)
    {
        var (start, end) = (from.OnScreen(), to.OnScreen());
        Send(PointerInputKind.Down, start, finger);
        for (var i = 1; i <= 10; i++)
            Send(PointerInputKind.Move, Calc.Lerp(start, end, i / 10f), finger);
    }

    public void Drag(Place from, Place to, int finger = 0)
    {
        var end = to.OnScreen();
        Carry(from, new Place(end), finger);
        Send(PointerInputKind.Up, end, finger);
    }

    /// <summary>Pulls the resting wheel round, island by island, until this one is in front.</summary>
    public void TurnWheelTo(GamesType game)
    {
        var wheel = Scenes.Find<MenuScroll>()!;
        var island = Array.Find(wheel._platformObjects, island => island.Name == $"{game}")!.Transform;
        for (var pulls = 0; Calc.AngleBetween(0, island.Angles.Z) is not (> -1 and < 1) and var angle; pulls++)
        {
            Assert.True(pulls < wheel._platformObjects.Length, $"The wheel never came to {game}");
            Vector2 end = (960 + MathF.Sign(angle) * 680, 900);
            Carry((960, 900), new Place(end));
            // A finger that has come to rest throws nothing.
            Play(0.3f);
            Send(PointerInputKind.Up, end);
            Play(1);
        }
    }

    public void Back() => Send(PointerInputKind.Back, default);

    public void Send(PointerInputKind kind, Vector2 at, int finger = 0)
    {
        PlayedInput.Send(new PointerInput(kind, finger, at));
        Host.Frame();
    }

    public void Dispose()
    {
        _host?.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    private sealed class Room(Action<SceneObject>? build) : SceneDefinition
    {
        protected override void Build(SceneObject root) => build?.Invoke(root);
    }
}
