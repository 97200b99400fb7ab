namespace Stage;

/// <summary>An action that a component will call later.</summary>
public sealed class DelayedCall
{
    internal DelayedCall(Component owner, Action action, float? interval, bool isReal)
    {
        Owner = owner;
        Action = action;
        Interval = interval;
        IsReal = isReal;
    }

    /// <summary>True until it was called for the last time or canceled, or its component went.</summary>
    public bool Pending { get => field && !Owner.IsGoing; internal set; } = true;

    internal Component Owner { get; }
    internal Action Action { get; }
    internal double Due { get; set; }
    internal float? Interval { get; }
    internal bool IsReal { get; }

    public void Cancel() => Pending = false;
}
