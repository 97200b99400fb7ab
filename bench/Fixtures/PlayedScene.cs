using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>
/// A game's scene under a finger. The screen is not drawn: without a graphics card that would take longer than all else. What changes
/// while the child plays still goes to the card.
/// </summary>
internal abstract class PlayedScene : Driver, IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("bench-").FullName;
    private readonly SdlWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;

    protected PlayedScene(GameModule game, string scene)
    {
        var device = new DeviceOptions { HomeFolder = _home };
        _host = new Host(new HostOptions { Window = _window, DrawsOnlyShots = true, Seed = 1, Device = device });
        _host.Log.ToConsole = false;
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        App.Begin(EntryPoints.Find(scene, [game]), [game]);
    }

    /// <summary>Milliseconds of the longest frame since this was last set to 0.</summary>
    public double LongestFrame { get; set; }

    protected abstract float FrameTime { get; }

    /// <summary>The picture that the child changes.</summary>
    protected abstract Texture? Changing { get; }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    protected override float RunFrame()
    {
        var start = Stopwatch.GetTimestamp();
        _host.Frame(FrameTime);
        if (Changing is { } picture)
            _host.Painter.Graphics.Upload(picture);
        _host.Painter.Graphics.Finish();
        LongestFrame = Math.Max(LongestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return FrameTime;
    }
}
