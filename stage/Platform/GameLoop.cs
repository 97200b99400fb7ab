namespace Stage;

/// <summary>Runs a game in its window, 60 frames a second on every display.</summary>
public static class GameLoop
{
    /// <summary>Returns when the window is closed or the game ends itself.</summary>
    /// <param name="begin">Registers the game's scenes and loads the first.</param>
    public static void Run(WindowOptions options, Action begin, HostOptions? hostOptions = null)
    {
        using var window = new GameWindow(options);
        using var host = new Host((hostOptions ?? new HostOptions()) with { Window = window });
        host.Mixer.OpenDevice();
        begin();
        var pace = new FramePace(host.Clock.RealTime);
        while (!host.IsEnding)
        {
            SleepUntil(pace.Earliest(window.WaitsForDisplay), host.Clock);
            foreach (var happened in window.ReadEvents())
                Tell(host, happened);
            host.Frame(pace.Begin(host.Clock.RealTime, window.WaitsForDisplay));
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

    private static void SleepUntil(double time, HostClock clock)
    {
        double rest;
        while ((rest = time - clock.RealTime) > 0)
        {
            // The system wakes sleepers up to a millisecond late.
            if (rest > 0.002)
                Thread.Sleep(1);
            else
                Thread.SpinWait(50);
        }
    }
}
