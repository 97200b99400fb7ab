namespace Stage;

/// <summary>
/// Something that a coroutine yields and a task awaits. It lasts at least until the next frame, so that a loop of
/// empty waits never holds up the game. One wait can serve many.
/// </summary>
public abstract class Wait
{
    public static Wait NextFrame { get; } = new PhaseWait(WaitPhase.Frame, canEndAtOnce: false);

    /// <summary>Ends when this frame has been drawn.</summary>
    public static Wait EndOfFrame { get; } = new PhaseWait(WaitPhase.EndOfFrame, canEndAtOnce: true);

    public static Wait NextStep { get; } = new PhaseWait(WaitPhase.Step, canEndAtOnce: false);

    /// <summary>This frame's coroutine phase, or the next one's when it is over.</summary>
    internal static Wait Soon { get; } = new PhaseWait(WaitPhase.Frame, canEndAtOnce: true);

    /// <summary>Game time, which may be slowed or stopped.</summary>
    public static Wait Seconds(float seconds) => new TimeWait(seconds, isReal: false);

    public static Wait RealSeconds(float seconds) => new TimeWait(seconds, isReal: true);

    public static Wait Until(Func<bool> condition) => new ConditionWait(condition);

    public static Wait While(Func<bool> condition) => new ConditionWait(() => !condition());

    public static Wait All(params Wait[] waits) => new AllWait(waits);

    /// <summary>Ends early when the token is canceled, quietly or with an <see cref="OperationCanceledException"/>.</summary>
    public Wait Or(CancellationToken token, OnCancel then = OnCancel.Throw) => new CancellableWait(this, token, then);

    public WaitAwaiter GetAwaiter() => new(this);

    internal virtual WaitPhase Phase => WaitPhase.Frame;

    /// <summary>True for what can end in the frame in which the waiting began.</summary>
    internal virtual bool CanEndAtOnce => false;

    /// <summary>True when an awaiting task can go on without waiting.</summary>
    internal virtual bool IsOverAlready => false;

    /// <summary>The moment to wait for, kept for each waiter.</summary>
    internal virtual double Begin(HostClock clock) => 0;

    internal abstract bool IsOver(HostClock clock, double due);

    /// <summary>What the awaiting task gets: nothing, or an error.</summary>
    internal virtual void Settle() { }
}
