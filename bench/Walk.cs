/*
 * Plays the app by itself for about a minute and fails if too many frames are late or a change of
 * scene takes too long. Run sets up an off-screen window, a host and a temporary home, and Play
 * repeats Round until the time is up. Input goes through Send, and every step ends in Frame, which
 * keeps the pace and notes the work. Change runs the frames behind the loading screen, which count
 * towards its own time and not towards the late ones.
 */
using System.Diagnostics;
using System.Globalization;
using Playhouse;
using Playhouse.Shell;
using Stage;

namespace Bench;

/// <summary>A minute in the app, in real time and with every frame drawn: flings, a screen, an island, a card, its game and the way home.</summary>
internal sealed class Walk(Host host)
{
    public const string Argument = "walk";

    private const double Seconds = 60;
    private const double LongestChange = 0.7;
    private const double MostLate = 0.01;

    private readonly List<double> _work = [];
    private readonly List<double> _waysToCards = [];
    private readonly List<double> _waysToGame = [];
    private readonly List<double> _waysHome = [];
    private FramePace _pace = new(host.Clock.RealTime);
    private int _late;

    /// <summary>
    /// True also when no curtain is found, since null differs from false.
    /// </summary>
    private static bool IsCovered => Scenes.Find<LoadingCurtain>()?._switch.Active != false;

    public static int Run()
    {
        var home = Directory.CreateTempSubdirectory();
        try
        {
            using var window = new GameWindow(new WindowOptions { Offscreen = true });
            using var host = new Host(new HostOptions { Window = window, Seed = 1, Device = new DeviceOptions { HomeFolder = home.FullName } });
            host.Log.ToConsole = false;
            SmallStore.Set(ReadyToPlayScreen.AcceptedKey, 1);
            App.Begin();
            return new Walk(host).Play();
        }
        finally
        {
            // The usings end inside the try, so host and window are closed before their folder
            // goes.
            home.Delete(recursive: true);
        }
    }

    private int Play()
    {
        // The first change is not judged: its time is dropped.
        Change(GlobalSceneManager.Menu);
        Wait(2.2f);
        // The clock is read between rounds alone, so a round once begun is finished, even past 60
        // seconds.
        while (host.Clock.RealTime < Seconds)
            Round();

        // Sorted, the list gives the median at its middle and the longest frame at its end.
        _work.Sort();
        var late = (double)_late / _work.Count;
        Console.WriteLine(string.Create(CultureInfo.InvariantCulture, $"""
            drawn by {ThisDevice.GraphicsCard}
            late frames: {_late} of {_work.Count}, {late:P2}, at most {MostLate:P0}
            work of a frame: {_work[_work.Count / 2] * 1000:0.0} ms in the middle, {_work[^1] * 1000:0.0} ms the longest
            to the cards: {_waysToCards.Max():0.00} s, into the game: {_waysToGame.Max():0.00} s, home: {_waysHome.Max():0.00} s the longest, at most {LongestChange} s
            """));
        // The slowest single change decides, not the mean. Of 400 frames, 4 may be late (0.01),
        // but 5 are too many (0.0125).
        return late <= MostLate && _waysToCards.Concat(_waysToGame).Concat(_waysHome).Max() <= LongestChange ? 0 : 1;
    }

    private void Round()
    {
        Fling(from: 1700, to: 300);
        Fling(from: 300, to: 1700);
        // Late frames change how far a fling carries.
        Array.Find(Scenes.Find<MenuScroll>()!._platformObjects, island => island.Name == "SortingGame")!.Get<MenuContentView>()!.ScrollToClickedPlatform(null);
        Wait(1);
        // A look at the gate.
        Tap((1820, 980), wait: 1);
        Send(PointerInputKind.Back, default);
        Wait(0.6f);

        // Each round takes the next of the three lower cards.
        Tap((960, 500), wait: 0);
        _waysToCards.Add(Change("SortingMenu"));
        Wait(2);
        // The count is read before this round adds its own, so x runs 372, 960, 1548 and then 372
        // again.
        Tap((372 + 588 * (_waysToGame.Count % 3), 274), wait: 0);
        _waysToGame.Add(Change("the card's game"));
        Wait(2);
        Tap((105, 975), wait: 0);
        _waysHome.Add(Change(GlobalSceneManager.Menu));
        Wait(1);
    }

    /// <summary>Seconds from the loading screen's coming until it begins to go, its rest over the finished scene included.</summary>
    private double Change(string scene)
    {
        // These frames still show the old scene and count as seen. If no curtain comes within 5
        // seconds, the tap has missed and the walk stops with an error.
        for (var giveUp = host.Clock.RealTime + 5; !IsCovered; Frame())
            if (host.Clock.RealTime > giveUp)
                throw new InvalidOperationException($"The walk has lost its way to \"{scene}\"");
        var began = host.Clock.RealTime;
        while (IsCovered)
            Frame(isSeen: false);
        return host.Clock.RealTime - began;
    }

    private void Fling(float from, float to)
    {
        Send(PointerInputKind.Down, (from, 900));
        // Ten moves of one frame each: from 1700 to 300 the finger goes 140 at a time, first to
        // 1560 and last to 300.
        for (var step = 1; step <= 10; step++)
            Send(PointerInputKind.Move, (Calc.Lerp(from, to, step / 10f), 900));
        Send(PointerInputKind.Up, (to, 900));
        Wait(3);
    }

    /// <summary>
    /// With a wait of 0 no frame follows the release, so that Change can watch for the curtain from
    /// there on.
    /// </summary>
    private void Tap(Vector2 at, float wait)
    {
        Send(PointerInputKind.Down, at);
        Send(PointerInputKind.Up, at);
        Wait(wait);
    }

    private void Send(PointerInputKind kind, Vector2 at)
    {
        // Each input gets a frame of its own, so a press and its release never fall into the same
        // one.
        host.Pointers.Enqueue(new PointerInput(kind, 0, at));
        Frame();
    }

    private void Wait(float seconds)
    {
        for (var end = host.Clock.RealTime + seconds; host.Clock.RealTime < end;)
            Frame();
    }

    /// <param name="isSeen">Those behind the loading screen count towards the time of the change instead.</param>
    private void Frame(bool isSeen = true)
    {
        // Sleeps until the next frame is due, or not at all if that moment has passed.
        GameWindow.Sleep(Math.Max(0, _pace.Earliest(displayWaits: false) - host.Clock.RealTime));
        var covered = _pace.Begin(host.Clock.RealTime, displayWaits: false);
        // Taken after the sleep, so that the work holds just running and drawing the frame.
        var began = Stopwatch.GetTimestamp();
        host.Frame(covered);
        // An off-screen window waits for nothing by itself.
        host.Painter.Graphics.Finish();
        if (!isSeen)
            return;
        _work.Add(Stopwatch.GetElapsedTime(began).TotalSeconds);
        // Late is judged by the time the frame has to cover, not by its own work.
        _late += covered > HostClock.SteadyFrame ? 1 : 0;
    }
}
