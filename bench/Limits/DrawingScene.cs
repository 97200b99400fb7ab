using System.Diagnostics;
using Director;
using Playhouse;
using Playhouse.Games.ColoringBook;
using Playhouse.Shell;
using Stage;

namespace Bench.Limits;

/// <summary>
/// The coloring book with a page open, and the way of photos to the graphics card. The screen is not drawn: without a card that would
/// take longer than all else.
/// </summary>
internal sealed class DrawingScene : Driver, IDisposable
{
    private const float FrameTime = 0.1f;

    private readonly string _home = Directory.CreateTempSubdirectory("bench-").FullName;
    private readonly GameWindow _window = new(new WindowOptions { Offscreen = true });
    private readonly Host _host;

    public DrawingScene()
    {
        _host = new Host(new HostOptions { Window = _window, DrawsOnlyShots = true, Seed = 1, Device = new DeviceOptions { HomeFolder = _home } });
        _host.Log.ToConsole = false;
        SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        GameModule[] games = [ColoringBookGame.Module];
        App.Begin(Openings.Find(ConstantScenesName.coloringSceneName, games), games);
        while (Scenes.Find<PageCanvas>()?.Sheet == null)
            Frame();
        // What runs for the first time takes longer than ever after.
        Drag((400, 500), (1400, 600));
        Tap("Photo");
        Play(4);
        var saved = SafeFile.InBackground(static () => true);
        while (!saved.IsCompleted)
            Frame();
        Play(1);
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
        _host.Frame(FrameTime);
        if (Scenes.Find<RawImage>() is { Texture: { } photo })
            _host.Painter.Graphics.Upload(photo);
        _host.Painter.Graphics.Finish();
        LongestFrame = Math.Max(LongestFrame, Stopwatch.GetElapsedTime(start).TotalMilliseconds);
        return FrameTime;
    }
}
