namespace Stage;

/// <summary>
/// One run of the game: all that lives in it, and the order of a frame. It belongs to the thread that made it.
/// </summary>
public sealed class Host : IDisposable
{
    [ThreadStatic]
    private static Host? _current;

    private readonly SynchronizationContext? _outerContext = SynchronizationContext.Current;
    private readonly HostSynchronizationContext _context;
    private bool _isPaused;
    private bool _hasQuit;
    private bool _isDisposed;

    public Host(HostOptions? options = null)
    {
        if (_current != null)
            throw new InvalidOperationException("This thread has a host already: dispose it first");
        _current = this;
        Options = options ?? new HostOptions();
        Log = new Log(Options.LogFile);
        Window = (IWindow?)Options.Window ?? new HeadlessWindow();
        _context = new HostSynchronizationContext(this);
        SynchronizationContext.SetSynchronizationContext(_context);
        Lifecycle = new Lifecycle(this);
        Destruction = new Destruction(this);
        Waits = new WaitScheduler(this);
        DelayedCalls = new DelayedCalls(this);
        Colliders = new ColliderWorld(this);
        Physics = new PhysicsWorld(this);
        Pointers = new PointerDispatcher(this);
        Keyboard = new KeyboardDispatcher(this);
        Gestures = new GestureTracker(Pointers);
        Tweens = new TweenRunner(this);
        Animators = new AnimatorRunner(this);
        Constraints = new ConstraintRunner(this);
        Ui = new UiSystem(this);
        Painter = new Painter(this);
        Mixer = new Mixer(this);
        Content = new ContentLoader(this);
        FileQueue = new FileQueue(this);
        Scenes = new SceneManager(this);
        Scenes.Unloaded.Add(SwitchPointersOn);
    }

    /// <summary>The host of this thread. Workers have none, and may not touch what belongs to it.</summary>
    public static Host Current => _current ?? throw new InvalidOperationException(
        "This thread runs no game: objects, signals and stores belong to the game's own thread. Hand the result over instead");

    internal static Host? CurrentOrNull => _current;

    public HostOptions Options { get; }
    public Log Log { get; }
    public HostClock Clock { get; } = new();
    public Mixer Mixer { get; }

    /// <summary>The window that the game runs in. Where there is none, a stand-in takes all requests and does nothing.</summary>
    public IWindow Window { get; internal set; }

    internal Lifecycle Lifecycle { get; }
    internal Destruction Destruction { get; }
    internal WaitScheduler Waits { get; }
    internal DelayedCalls DelayedCalls { get; }
    internal ColliderWorld Colliders { get; }
    internal PhysicsWorld Physics { get; }
    internal PointerDispatcher Pointers { get; }
    internal KeyboardDispatcher Keyboard { get; }
    internal GestureTracker Gestures { get; }
    internal TweenRunner Tweens { get; }
    internal AnimatorRunner Animators { get; }
    internal ConstraintRunner Constraints { get; }
    internal UiSystem Ui { get; }
    internal Painter Painter { get; }
    internal ContentLoader Content { get; }
    internal FileQueue FileQueue { get; }
    internal SceneManager Scenes { get; }

    /// <summary>Changes whenever an object comes, goes or moves in the tree, or a group is switched.</summary>
    internal int TreeVersion { get; set; }

    internal PerRunCell?[] PerRunCells { get; private set; } = new PerRunCell?[64];

    /// <summary>True once the app is to end after this frame.</summary>
    public bool IsEnding { get; private set; }

    internal bool HasFocus { get; private set; } = true;

    /// <summary>
    /// Runs one frame: input, physics, components, tweens, animators, layout and drawing, in an order that all code relies on.
    /// </summary>
    public void Frame(float seconds = HostClock.SteadyFrame)
    {
        if (_isPaused)
            return;
        Clock.BeginFrame(seconds);
        Content.ClearUp();
        Pointers.Touches.Advance();
        Lifecycle.StartWaiting();
        while (Clock.BeginStep())
        {
            Step();
            // What a contact brought takes part in the next step.
            Lifecycle.StartWaiting();
        }
        Physics.Show();
        Pointers.Dispatch();
        Keyboard.Dispatch();
        Gestures.Advance();
        Lifecycle.StartWaiting();
        Lifecycle.Run(FrameHook.Frame);
        Content.Advance();
        FileQueue.Advance();
        _context.Run();
        Waits.Run(WaitPhase.Frame);
        DelayedCalls.Run();
        Tweens.Advance();
        Animators.Advance();
        Constraints.Apply();
        Lifecycle.Run(FrameHook.LateFrame);
        Ui.Arrange();
        Mixer.Advance(Clock.UnscaledFrameTime);
        Painter.Draw();
        Waits.Run(WaitPhase.EndOfFrame);
        Destruction.Run();
        Scenes.Change();
        // What a new scene gave up as it woke, such as a second one of what survived, is never seen.
        Destruction.Run();
        if (Destruction.HasDestroyed)
            ForgetDestroyed();
    }

    /// <summary>Frames for this many seconds; for tests and scripts.</summary>
    public void Play(float seconds)
    {
        for (var frames = (int)MathF.Round(seconds / HostClock.SteadyFrame); frames > 0; frames--)
            Frame();
    }

    /// <summary>While it is paused, as in a minimized window, no frame runs and the sound stands still.</summary>
    public void Pause(bool paused)
    {
        if (_isPaused == paused)
            return;
        _isPaused = paused;
        Mixer.Pause(paused);
        if (paused)
            CancelTouches();
        Lifecycle.Tell(c => c.OnPause(paused), nameof(Component.OnPause));
        // At the end of the app more may be saved, and all is written together.
        if (!_hasQuit)
            FileQueue.WriteAll();
    }

    public void Focus(bool focused)
    {
        HasFocus = focused;
        if (!focused)
            CancelTouches();
        Lifecycle.Tell(c => c.OnFocus(focused), nameof(Component.OnFocus));
    }

    /// <summary>Asks the app to end after this frame.</summary>
    public void End() => IsEnding = true;

    /// <summary>Lets everything save while it still stands, then takes all scenes down.</summary>
    public void Dispose()
    {
        if (_isDisposed)
            return;
        _isDisposed = true;
        Quit();
        Scenes.Close();
        FileQueue.Close();
        Mixer.Dispose();
        Content.Pages.Dispose();
        Painter.Dispose();
        _current = null;
        SynchronizationContext.SetSynchronizationContext(_outerContext);
    }

    /// <summary>Ends the app, with everything on the disk when it returns: the system may leave no time for more.</summary>
    internal void Quit()
    {
        End();
        if (!_hasQuit)
        {
            _hasQuit = true;
            Pause(true);
            Lifecycle.Tell(static c => c.OnQuit(), nameof(Component.OnQuit));
            // It may have been minimized already, while somebody made room on the disk.
            FileQueue.WriteAll();
        }
        FileQueue.Close();
    }

    internal void KeepPerRunCell(int slot, PerRunCell cell)
    {
        if (slot >= PerRunCells.Length)
        {
            var larger = new PerRunCell?[Math.Max(slot + 1, PerRunCells.Length * 2)];
            PerRunCells.CopyTo(larger, 0);
            PerRunCells = larger;
        }
        PerRunCells[slot] = cell;
    }

    /// <summary>One destroyed thing that a static property still knows keeps its whole scene alive.</summary>
    private void ForgetDestroyed()
    {
        Destruction.HasDestroyed = false;
        foreach (ref var cell in PerRunCells.AsSpan())
        {
            if (cell is { IsGone: true })
                cell = null;
            cell?.ForgetGoneItems();
        }
    }

    /// <summary>The next scene hears all fingers again. One that goes from beside the active scene changes nothing for them.</summary>
    private void SwitchPointersOn(Scene unloaded)
    {
        if (unloaded != Scenes.Active)
            return;
        Pointers.Reset();
        Gestures.Reset();
    }

    private void CancelTouches()
    {
        Pointers.CancelAll();
        Gestures.Advance();
    }

    private void Step()
    {
        Physics.BeginStep();
        Lifecycle.Run(FrameHook.Step);
        Tweens.AdvanceStep();
        Waits.Run(WaitPhase.Step);
        // What came in this step may touch something at once.
        Lifecycle.StartWaiting();
        Physics.Step();
        Colliders.Step();
    }
}
