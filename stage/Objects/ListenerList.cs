namespace Stage;

/// <summary>
/// Listeners, called in the order of their list; one that is added or removed during a call counts from the next time on.
/// Copies have them too, except those that an OnWake, OnEnable or OnStart added: the copy's own hooks add them again.
/// </summary>
public abstract class ListenerList<TCall> : IEventSource<TCall>, ICopiedInPart where TCall : Delegate
{
    // The first ones of the list.
    private int _bound;

    private protected ListenerList(TCall[] listeners)
    {
        Listeners = listeners;
        _bound = listeners.Length;
    }

    public int Count => Listeners.Length;

    // Replaced, not changed: a call goes on with the list that it began with.
    private protected TCall[] Listeners { get; private set; }

    public void Add(TCall listener)
    {
        if (_bound == Listeners.Length && Host.CurrentOrNull is not { Lifecycle.IsInHook: true })
            _bound++;
        Listeners = [.. Listeners, listener];
    }

    /// <summary>Takes out the last listener that is equal.</summary>
    public void Remove(TCall listener)
    {
        var at = Array.LastIndexOf(Listeners, listener);
        if (at < 0)
            return;
        if (at < _bound)
            _bound--;
        Listeners = [.. Listeners[..at], .. Listeners[(at + 1)..]];
    }

    public void Clear()
    {
        Listeners = [];
        _bound = 0;
    }

    /// <summary>Takes out those that hooks have added; what the scene has bound stays.</summary>
    public void KeepBound() => Listeners = Listeners[.._bound];

    void ICopiedInPart.KeepSettings() => KeepBound();

    private protected static void Failed(TCall listener, Exception error) =>
        Host.Current.Log.Failed(listener.Target as SceneItem ?? (object)"A listener", listener.Method.Name, error);
}
