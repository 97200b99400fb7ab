namespace Stage;

/// <summary>Runs a game in its window, 60 frames a second on every display.</summary>
public static class GameLoop
{
    /// <summary>Returns when the window is closed or the game ends itself; the number is the program's exit code.</summary>
    /// <param name="begin">Registers the game's scenes and loads the first.</param>
    public static int Run(WindowOptions options, Action begin, HostOptions? hostOptions = null)
    {
        hostOptions ??= new HostOptions();
        if (CopyCheck.FindFault(hostOptions, options) is { } fault)
            return fault.IsInUse
                ? Fail($"Another program is using the files of this one: {fault.Reason}", options.InUseNotice, options, hostOptions)
                : Fail($"This copy of the program isn't whole: {fault.Reason}", options.IncompleteNotice, options, hostOptions);
        SdlWindow window;
        try
        {
            window = new SdlWindow(options);
        }
        catch (InvalidOperationException error)
        {
            return Fail(error.Message, options.FailureNotice, options, hostOptions);
        }
        using (window)
            Run(window, begin, hostOptions);
        return 0;
    }

    /// <summary>What only a host that plays in real time needs before its first frame.</summary>
    internal static void Prepare(Host host)
    {
        host.Mixer.OpenDevice();
        Task.Run(FontRegistry.Prepare);
    }

    /// <summary>Tells the host what has happened. While a sound device is opened, that waits.</summary>
    internal static void ReadEvents(SdlWindow window, Host host)
    {
        if (host.Mixer.IsOpeningDevice)
            return;
        foreach (var happened in window.ReadEvents())
            Tell(host, happened);
    }

    private static int Fail(string reason, string? notice, WindowOptions options, HostOptions hostOptions)
    {
        new Log(hostOptions.LogFile).Write(new(LogLevel.Error, notice == null ? reason : $"{reason}\n{notice}"));
        SdlWindow.ShowError(options.Title, notice ?? reason);
        return 1;
    }

    private static void Run(SdlWindow window, Action begin, HostOptions hostOptions)
    {
        // Both outlast the host, which has yet to save when the loop is over.
        using var signals = new EndSignals();
        using var loggedOff = window.OnSessionEnd(static () => Host.CurrentOrNull?.Quit());
        using var host = new Host(hostOptions with { Window = window });
        signals.Host = host;
        Prepare(host);
        begin();
        var pacer = new FramePacer(host.Clock.RealTime);
        while (!host.IsEnding)
        {
            var early = pacer.Earliest(window.WaitsForDisplay) - host.Clock.RealTime;
            if (early > 0)
                SdlWindow.Sleep(early);
            ReadEvents(window, host);
            host.Frame(pacer.Begin(host.Clock.RealTime, window.WaitsForDisplay));
        }
    }

    private static void Tell(Host host, in WindowEvent happened)
    {
        switch (happened.Kind)
        {
            case WindowEventKind.Pointer: host.Pointers.Enqueue(happened.Pointer); break;
            case WindowEventKind.Key: host.Keyboard.Enqueue(happened.Key); break;
            case WindowEventKind.FocusLost: host.Focus(false); break;
            case WindowEventKind.FocusGained: host.Focus(true); break;
            case WindowEventKind.Minimised: host.Pause(true); break;
            case WindowEventKind.Restored: host.Pause(false); break;
            case WindowEventKind.FullScreenKey: host.Window.FullScreen = !host.Window.FullScreen; break;
            case WindowEventKind.DeveloperKey: DeveloperOverlay.RunByKey(); break;
            case WindowEventKind.SoundDevicesChanged: host.Mixer.FollowDevices(); break;
            case WindowEventKind.Close: host.End(); break;
        }
    }
}
