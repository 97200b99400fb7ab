namespace Stage;

/// <summary>Something that was asked for and arrives later. Routines and tasks can wait for it.</summary>
public abstract class Loading<TSelf> : Wait where TSelf : Loading<TSelf>
{
    private readonly SceneEvent<TSelf> _completed = new();

    private protected Loading() { }

    public bool Done { get; private protected set; }

    /// <summary>Inside a frame, never in the call that asked for it.</summary>
    public event Action<TSelf>? Completed
    {
        add => _completed.Add(value!);
        remove => _completed.Remove(value!);
    }

    internal override bool IsOverAlready => Done;

    internal override bool IsOver(HostClock clock, double due) => Done;

    internal virtual void Complete()
    {
        Done = true;
        _completed.Raise((TSelf)this);
        // Whoever keeps this to release it later would keep them too.
        _completed.Clear();
    }
}
