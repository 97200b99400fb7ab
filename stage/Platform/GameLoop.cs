using System.Diagnostics;

namespace Stage;

/// <summary>Runs a game in its window, 60 frames a second on every display.</summary>
public static class GameLoop
{
    // A frame a little late still counts as steady, so that movements don't tremble with the system's clock.
    private const double OnTime = HostClock.SteadyFrame * 1.1;

    /// <summary>Returns when the window is closed or the game ends itself.</summary>
    /// <param name="begin">Registers the game's scenes and loads the first.</param>
    public static void Run(WindowOptions options, Action begin)
    {
        using var window = new GameWindow(options);
        using var host = new Host(new HostOptions { Window = window });
        begin();
        var last = Stopwatch.GetTimestamp();
        while (!host.IsEnding)
        {
            foreach (var happened in window.ReadEvents())
                Tell(host, happened);
            host.Frame(WaitForFrame(ref last, window.WaitsForDisplay));
        }
    }

    private static void Tell(Host host, in WindowEvent happened)
    {
        switch (happened.Kind)
        {
            case WindowEventKind.Pointer:
                host.Pointers.Enqueue(happened.Pointer);
                break;
            case WindowEventKind.FocusLost or WindowEventKind.FocusGained:
                host.Focus(happened.Kind == WindowEventKind.FocusGained);
                break;
            case WindowEventKind.Minimised or WindowEventKind.Restored:
                host.Pause(happened.Kind == WindowEventKind.Minimised);
                break;
            case WindowEventKind.Close:
                host.End();
                break;
        }
    }

    /// <summary>The seconds since the last frame.</summary>
    private static float WaitForFrame(ref long last, bool displayWaits)
    {
        // A covered window is shown without waiting, whatever the display promises.
        var least = displayWaits ? HostClock.SteadyFrame * 0.9 : HostClock.SteadyFrame;
        double passed;
        while ((passed = Stopwatch.GetElapsedTime(last).TotalSeconds) < least)
        {
            if (least - passed > 0.002)
                Thread.Sleep(1);
            else
                Thread.SpinWait(50);
        }
        last = Stopwatch.GetTimestamp();
        return passed < OnTime ? HostClock.SteadyFrame : (float)passed;
    }
}
