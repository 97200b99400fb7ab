using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Games.Cars;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>
/// The cars' race with a finger that drives. Only the photo is drawn: without a graphics card the screen would take longer than all else.
/// </summary>
internal sealed class RacingScene : Driver, IDisposable
{
    private readonly string _home = Directory.CreateTempSubdirectory("bench-").FullName;
    private readonly GameWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;

    public RacingScene()
    {
        var device = new DeviceOptions { HomeFolder = _home };
        _host = new Host(new HostOptions { Window = _window, DrawsOnlyShots = true, Seed = 1, Device = device });
        _host.Log.ToConsole = false;
        SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        GameModule[] games = [CarsGame.Module];
        App.Begin(Openings.Find(ConstantsCars.GetScenePathByName(ConstantsCars.CityScene), games), games);
        while (TracksGenerator.instance is not { IsReady: true })
            Frame();
        // The engine starts, and what runs for the first time takes longer than ever after.
        Play(5);
        Press((1900, 200));
        Play(6);
        LongestFrame = 0;
    }

    public static Body Car => CarWheel.instance!.rb2d;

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
        _host.Painter.Graphics.Finish();
        LongestFrame = Math.Max(LongestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return HostClock.SteadyFrame;
    }
}
