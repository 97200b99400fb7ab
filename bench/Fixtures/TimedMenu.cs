using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench.Fixtures;

/// <summary>The menu in real time, with new files. Nothing is drawn.</summary>
internal abstract class TimedMenu : Driver, IDisposable
{
    private Host? _host;

    /// <summary>Milliseconds of the longest frame since this was last set to 0.</summary>
    public double LongestFrame { get; set; }

    /// <summary>A folder that goes with the menu. What the app saves lies in it too.</summary>
    protected string Folder { get; } = Directory.CreateTempSubdirectory("bench-").FullName;

    /// <summary>Asks for what isn't here, and plays until it has come.</summary>
    public abstract void Download();

    public virtual void Dispose()
    {
        _host?.Dispose();
        Directory.Delete(Folder, recursive: true);
    }

    /// <summary>Returns when the wheel can be turned.</summary>
    /// <param name="prepare">Runs before the app begins.</param>
    protected void Begin(HostOptions options, Action? prepare = null)
    {
        _host = new Host(options with { Seed = 1, Device = new DeviceOptions { HomeFolder = Path.Combine(Folder, "home") } });
        _host.Log.ToConsole = false;
        NumberStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        prepare?.Invoke();
        App.Begin();
        WaitForWheel();
    }

    protected override float RunFrame()
    {
        var start = Stopwatch.GetTimestamp();
        _host!.Frame(HostClock.SteadyFrame);
        var spent = Stopwatch.GetElapsedTime(start).TotalSeconds;
        LongestFrame = Math.Max(LongestFrame, spent * 1000);
        SdlWindow.Sleep(Math.Max(0, HostClock.SteadyFrame - spent));
        return HostClock.SteadyFrame;
    }
}
