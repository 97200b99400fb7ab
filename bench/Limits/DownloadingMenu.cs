/*
 * Runs the whole app against a small local server that holds back nothing but speed. The
 * constructor links the installed packs, except those left out, into a temporary folder, points
 * the app at the server and waits for the menu's wheel. Download then taps two games and plays
 * until their packs have come. All frames pass through RunFrame, which keeps the longest one and
 * holds the pace of real time. The frames of the start count too, so set LongestFrame to 0 before
 * measuring Download.
 */
using System.Diagnostics;
using System.Net;
using Director;
using Playhouse;
using Playhouse.Core;
using Playhouse.Services;
using Playhouse.Shell;
using Stage;
using Stage.Tests;
using GameWindow = Stage.GameWindow;

namespace Bench.Limits;

/// <summary>The menu in real time, of a copy that two games were left out of. Nothing is drawn.</summary>
internal sealed class DownloadingMenu : Driver, IDisposable
{
    /// <summary>Sent in each millisecond, at most: a good line.</summary>
    private const int BytesPerMillisecond = 1 << 15;

    private static readonly string[] _leftOut = ["boats", "garage", "shapes"];

    private readonly string _folder = Directory.CreateTempSubdirectory("bench-").FullName;
    private readonly SmallServer _server = new(Answer);
    private readonly Host _host;

    public DownloadingMenu()
    {
        // Packs are linked and not copied, so the folder costs next to no space, and deleting it
        // removes the links but leaves the packs.
        foreach (var file in Directory.GetFiles(new HostOptions().Packs))
            if (!_leftOut.Contains(Path.GetFileNameWithoutExtension(file)))
                File.CreateSymbolicLink(Path.Combine(_folder, Path.GetFileName(file)), file);
        _host = new Host(new HostOptions
        {
            Seed = 1,
            Packs = _folder,
            PackSource = _server.Address,
            Device = new DeviceOptions { HomeFolder = Path.Combine(_folder, "home") },
        });
        _host.Log.ToConsole = false;
        // Stored before App.Begin, so that the app already finds these values when it starts.
        SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
        AppSettings.Set("connectivity-check", _server.Address);
        App.Begin();
        KelvoServerPrefs.ContentAssetsStoragePath = _server.Address;
        WaitForWheel();
    }

    /// <summary>In milliseconds.</summary>
    public double LongestFrame { get; set; }

    /// <summary>Taps both islands, and plays until their games are there.</summary>
    public void Download()
    {
        foreach (var game in (GamesType[])[GamesType.ZazazAdiv, GamesType.ShapeGame])
        {
            TurnWheelTo(game);
            Tap($"{game}");
        }
        PlayUntil(() => ContentPacks.AreHere("boats") && ContentPacks.AreHere("shapes"), seconds: 60);
        // Half a second more, so that the frames just after the packs' arrival count as well.
        Play(0.5f);
    }

    public void Dispose()
    {
        // The host goes first, since it works with both the server and the folder.
        _host.Dispose();
        _server.Dispose();
        Directory.Delete(_folder, recursive: true);
    }

    protected override float RunFrame()
    {
        var start = Stopwatch.GetTimestamp();
        _host.Frame(HostClock.SteadyFrame);
        var spent = Stopwatch.GetElapsedTime(start).TotalSeconds;
        LongestFrame = Math.Max(LongestFrame, spent * 1000);
        // Sleeps away what is left of the frame, after the time was taken, so the wait is not part
        // of LongestFrame. The server sends in real time, and without this pause the game's clock
        // would run ahead of it. A frame that took too long gets no sleep, as the maximum keeps
        // the rest from going below 0.
        GameWindow.Sleep(Math.Max(0, HostClock.SteadyFrame - spent));
        return HostClock.SteadyFrame;
    }

    /// <summary>Sends packs, and tells that the internet is there.</summary>
    private static void Answer(HttpListenerContext context)
    {
        var name = Path.GetFileName(context.Request.Url!.AbsolutePath);
        if (name == "generate_204")
        {
            // An empty answer with status 204 is what the connectivity check set in the
            // constructor asks for.
            context.Response.StatusCode = (int)HttpStatusCode.NoContent;
            return;
        }
        var pack = File.ReadAllBytes(Path.Combine(new HostOptions().Packs, name));
        context.Response.ContentLength64 = pack.Length;
        // Portions of 32 KB with at least a millisecond after each: 20 MB are 640 portions and
        // need no less than 0.64 seconds. The length is set before the first write, because
        // headers can't change after it.
        foreach (var portion in pack.Chunk(BytesPerMillisecond))
        {
            context.Response.OutputStream.Write(portion);
            Thread.Sleep(1);
        }
    }
}
