namespace Playhouse.Core;

/// <summary>What all signals share, those of the registry and those of the bus.</summary>
public abstract class ABaseSignal
{
    private string? _hash;

    /// <summary>The full name of its class.</summary>
    public virtual string Hash => _hash ??= GetType().FullName!;
}

/// <summary>
/// Calls its listeners in the order in which they were added, as they stood when the dispatch began. An error in one ends the
/// dispatch and reaches the dispatcher.
/// </summary>
public abstract class ABaseSignal<THandler> : ABaseSignal, IEventSource<THandler> where THandler : Delegate
{
    protected THandler? Callback { get; private set; }

    public void AddListener(THandler handler) => Callback = (THandler?)Delegate.Combine(Callback, handler);

    /// <summary>Takes out the last equal one.</summary>
    public void RemoveListener(THandler handler) => Callback = (THandler?)Delegate.Remove(Callback, handler);

    void IEventSource<THandler>.Add(THandler listener) => AddListener(listener);

    void IEventSource<THandler>.Remove(THandler listener) => RemoveListener(listener);
}
