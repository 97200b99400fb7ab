namespace Stage;

/// <summary>Something that was asked for and arrives later. Coroutines and tasks can wait for it.</summary>
public abstract class AsyncOperation<TSelf> : Wait where TSelf : AsyncOperation<TSelf>
{
    private readonly SceneEvent<TSelf> _completed = new();

    private protected AsyncOperation() { }

    public bool Done { get; private protected set; }

    /// <summary>Raised once it is there: inside a frame, never in the call that asked for it.</summary>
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
