using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench.Walks;

/// <summary>The app as a child has it, but off-screen: in real time, with every frame drawn and the sound mixed.</summary>
internal class RealTimeApp : Driver, IDisposable
{
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;
    private readonly string? _ownHome;
    private FramePacer _pacer;

    /// <param name="home">The folder of what it saves; null makes a new one, which goes with the app.</param>
    public RealTimeApp(string? home = null)
    {
        home ??= _ownHome = Directory.CreateTempSubdirectory("bench-").FullName;
        _host = new Host(new HostOptions { Window = _window, Seed = 1, Device = new DeviceOptions { HomeFolder = home } });
        _host.Log.ToConsole = false;
        _host.Log.Written += Note;
        // No storm opens this machine's browser.
        _host.Window = new HeadlessWindow();
        GameLoop.Prepare(_host);
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        App.Begin();
        _pacer = new FramePacer(_host.Clock.RealTime);
    }

    public bool HasFailed { get; private set; }

    /// <summary>Seconds that the last frame took to run and draw.</summary>
    protected double Work { get; private set; }

    /// <summary>For one such app: nothing of the bench's other work is in its memory, and nobody hears it.</summary>
    public static ProcessStartInfo InOwnProcess(params IEnumerable<string> arguments)
    {
        var start = OwnProcess.With(arguments);
        start.Environment["SDL_AUDIO_DRIVER"] = "dummy";
        return start;
    }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
        if (_ownHome != null)
            Directory.Delete(_ownHome, recursive: true);
    }

    protected override float RunFrame()
    {
        SdlWindow.Sleep(Math.Max(0, _pacer.Earliest(displayWaits: false) - _host.Clock.RealTime));
        var began = _host.Clock.RealTime;
        var covered = _pacer.Begin(began, displayWaits: false);
        _host.Frame(covered);
        // An off-screen window waits for nothing by itself.
        _host.Painter.Graphics.Finish();
        Work = _host.Clock.RealTime - began;
        return covered;
    }

    private void Note(LogEntry entry)
    {
        if (entry.Level != LogLevel.Error)
            return;
        HasFailed = true;
        Console.Error.WriteLine(entry);
    }
}
