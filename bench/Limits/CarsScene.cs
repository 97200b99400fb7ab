using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Games.Cars;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>
/// A scene of the cars' game under a finger. The screen is not drawn: without a graphics card that would take longer than all else.
/// </summary>
internal class CarsScene : Driver, IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("bench-").FullName;
    private readonly GameWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;

    public CarsScene(string name)
    {
        var device = new DeviceOptions { HomeFolder = _home };
        _host = new Host(new HostOptions { Window = _window, DrawsOnlyShots = true, Seed = 1, Device = device });
        _host.Log.ToConsole = false;
        SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        GameModule[] games = [CarsGame.Module];
        App.Begin(Openings.Find(ConstantsCars.GetScenePathByName(name), games), games);
    }

    /// <summary>In milliseconds.</summary>
    public double LongestFrame { get; set; }

    public void Dispose()
    {
        _host.Dispose();
        _window.Dispose();
        Directory.Delete(_home, recursive: true);
    }

    protected override float RunFrame()
    {
        var start = Stopwatch.GetTimestamp();
        _host.Frame(HostClock.SteadyFrame);
        if (CarView.instance?.MainTexture is { } painting)
            _host.Painter.Graphics.Upload(painting);
        _host.Painter.Graphics.Finish();
        LongestFrame = Math.Max(LongestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return HostClock.SteadyFrame;
    }
}
