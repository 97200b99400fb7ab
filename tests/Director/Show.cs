using System.Diagnostics;
using System.Globalization;
using Director.Books;
using Director.Trials;
using Playhouse;
using Playhouse.Core;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;

namespace Director;

/// <summary>
/// The app, off-screen, with a script in place of fingers. It drives the clock too, so it is as fast as the machine.
/// </summary>
public sealed class Show : Driver, IDisposable
{
    /// <summary>The time of the day in the app: noon, unless the environment names another.</summary>
    private static readonly DateTime _time =
        new(DateOnly.FromDateTime(DateTime.UnixEpoch),
            TimeOnly.Parse(Environment.GetEnvironmentVariable("APP_TIME") ?? "12:00", CultureInfo.InvariantCulture));

    private readonly string _home = Path.Combine(Path.GetTempPath(), $"show-{Guid.NewGuid():N}");
    private readonly SdlWindow _window;
    private readonly Host _host;
    private readonly PublisherSetup? _publisher;
    private readonly long _start = Stopwatch.GetTimestamp();
    private double _played;
    private Tape? _tape;
    private FlashWatch? _flashes;

    /// <param name="scene">Null begins as the app does; "Menu" as if a parent had accepted; a game's template in its scene.</param>
    /// <param name="home">Keeps what the app saves, for a later show; by default that is gone afterwards.</param>
    /// <param name="publisher">Connects it with a server. It then plays in real time, as answers take theirs.</param>
    public Show(string? scene = null, string? home = null, PublisherSetup? publisher = null)
    {
        _publisher = publisher;
        _window = new SdlWindow(new WindowOptions { Offscreen = true });
        var options = new HostOptions
        {
            Window = _window,
            Seed = int.Parse(Environment.GetEnvironmentVariable("APP_SEED") ?? "1", CultureInfo.InvariantCulture),
            WaitForContent = true,
            ExtraPacks = TrialScenes.Packs,
            DrawsOnlyShots = true,
            // Files of its own: what one show saves must not change the next.
            Device = new DeviceOptions
            {
                HomeFolder = home ?? _home,
                SystemLanguage = Environment.GetEnvironmentVariable("APP_LANGUAGE") ?? "en-GB",
                LocalTime = static () => _time,
            },
        };
        _host = new Host(publisher?.Connect(options) ?? options);
        _host.Log.Written += Note;
        // No script, and no storm, opens this machine's browser.
        _host.Window = new HeadlessWindow();
        TrialScenes.Register();
        publisher?.WriteSettings();
        try
        {
            Begin(scene);
        }
        catch
        {
            Dispose();
            throw;
        }
    }

    /// <summary>All that can be shown. In place of a scene that plays templates stand these.</summary>
    public static IEnumerable<string> SceneKeys =>
        Scenes.Registered.Select(e => e.Key).Except(EntryPoints.All.Select(o => o.Scene)).Concat(EntryPoints.All.Select(o => o.Key));

    /// <summary>Errors that the log was told of.</summary>
    public IEnumerable<string> Errors => Faults.Where(static fault => fault.Level == LogLevel.Error).Select(static fault => fault.Text);

    /// <summary>Errors, and warnings that mean one.</summary>
    public List<LogEntry> Faults { get; } = [];

    /// <summary>Writes what is seen now as a PNG of 1920 x 1080.</summary>
    public void Shot(string path) => Write(path, TakeShot());

    /// <summary>Writes what is seen now as a PNG of 960 x 540, in a third of the time.</summary>
    public void SmallShot(string path)
    {
        using var picture = new Texture(Screen.Width / 2, Screen.Height / 2) { Name = "small shot", IsOpaque = true };
        Screen.DrawInto(picture);
        Write(path, PictureFile.ToPng(Bitmap.Of(picture)));
    }

    /// <summary>Writes all that is heard from now on as a WAV file, until the next one begins or the show ends.</summary>
    public void Record(string path)
    {
        _tape?.Dispose();
        MakeFolderOf(path);
        _tape = new Tape(path, _host.Mixer);
    }

    /// <summary>From now on, a picture that flashes more than three times a second is an error, and this PNG shows that second.</summary>
    public void WatchFlashes(string sheet) => _flashes = new FlashWatch(sheet);

    /// <summary>Writes this many small pictures of what happens in the next seconds, on one sheet.</summary>
    /// <param name="play">Plays for some seconds; by default nobody touches anything.</param>
    public void Film(string path, float seconds, int count, Action<float>? play = null)
    {
        play ??= Play;
        using var film = new Film(count);
        for (var i = 0; i < count; i++)
        {
            film.Add(TakeShot());
            play(seconds / count);
        }
        Write(path, film.Develop());
    }

    public void Dispose()
    {
        _tape?.Dispose();
        _host.Dispose();
        _window.Dispose();
        if (Directory.Exists(_home))
            Directory.Delete(_home, recursive: true);
    }

    protected override float RunFrame()
    {
        if (_publisher != null && _played - Stopwatch.GetElapsedTime(_start).TotalSeconds is > 0 and var early)
            Thread.Sleep(TimeSpan.FromSeconds(early));
        var seconds = base.RunFrame();
        _played += seconds;
        if (!_host.Scenes.HaveJustChanged)
            _flashes?.Look();
        return seconds;
    }

    private void Begin(string? scene)
    {
        // Nothing is asked of a server before.
        if (scene == GlobalSceneManager.Menu || (scene != null && _publisher != null))
            NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        App.Begin(EntryPoints.Find(scene ?? GlobalSceneManager.Menu));
        if (scene != null && !SceneKeys.Contains(scene))
            throw new ArgumentException($"There is no scene \"{scene}\", only: {string.Join(", ", SceneKeys)}");
        PlayUntil(() => !IsCovered && Scenes.Find<LoadingFade>()!._picture.Alpha == 0);
        if (_publisher != null && scene is not (null or GlobalSceneManager.Menu))
        {
            // A shelf has the books that are known as its scene opens.
            PlayUntil(() => KelvoServerPrefs.ContentAssetsStoragePath != "");
            JumpTo(scene);
        }
        if (Scenes.Find<PlayerTest>() is { first: not null } book)
            PlayUntil(() => book.IsOpen);
        // It shows nothing before a transition begins.
        if (scene == ConstantScenes.TransitionScene)
            Playhouse.Core.SceneTransition.Instance!.SceneLoadStarted(scene);
    }

    /// <summary>A scene that went with the last frame can't be drawn once more: its pictures may be gone.</summary>
    private byte[] TakeShot()
    {
        while (_host.Scenes.HaveJustChanged)
            Frame();
        return _host.Painter.TakeShot();
    }

    internal static void Write(string path, byte[] picture)
    {
        MakeFolderOf(path);
        File.WriteAllBytes(path, picture);
    }

    private static void MakeFolderOf(string path)
    {
        if (Path.GetDirectoryName(path) is { Length: > 0 } folder)
            Directory.CreateDirectory(folder);
    }

    private void Note(LogEntry entry)
    {
        if (entry.IsFault())
            Faults.Add(entry);
    }
}
