namespace Playhouse.Core;

/// <summary>
/// A signal without arguments. Listeners are called in the order in which they were added, as they stood when the dispatch
/// began; an error in one ends the dispatch and reaches the dispatcher.
/// </summary>
public abstract class ASignal : ABaseSignal
{
    private Action? _callback;

    public void AddListener(Action handler) => _callback += handler;

    /// <summary>Takes out the last equal one.</summary>
    public void RemoveListener(Action handler) => _callback -= handler;

    public void Dispatch() => _callback?.Invoke();
}

/// <inheritdoc cref="ASignal"/>
public abstract class ASignal<T> : ABaseSignal
{
    private Action<T>? _callback;

    public void AddListener(Action<T> handler) => _callback += handler;

    public void RemoveListener(Action<T> handler) => _callback -= handler;

    public void Dispatch(T argument) => _callback?.Invoke(argument);
}

/// <inheritdoc cref="ASignal"/>
public abstract class ASignal<T1, T2> : ABaseSignal
{
    private Action<T1, T2>? _callback;

    public void AddListener(Action<T1, T2> handler) => _callback += handler;

    public void RemoveListener(Action<T1, T2> handler) => _callback -= handler;

    public void Dispatch(T1 first, T2 second) => _callback?.Invoke(first, second);
}

/// <inheritdoc cref="ASignal"/>
public abstract class ASignal<T1, T2, T3> : ABaseSignal
{
    private Action<T1, T2, T3>? _callback;

    public void AddListener(Action<T1, T2, T3> handler) => _callback += handler;

    public void RemoveListener(Action<T1, T2, T3> handler) => _callback -= handler;

    public void Dispatch(T1 first, T2 second, T3 third) => _callback?.Invoke(first, second, third);
}

/// <inheritdoc cref="ASignal"/>
public abstract class ASignal<T1, T2, T3, T4> : ABaseSignal
{
    private Action<T1, T2, T3, T4>? _callback;

    public void AddListener(Action<T1, T2, T3, T4> handler) => _callback += handler;

    public void RemoveListener(Action<T1, T2, T3, T4> handler) => _callback -= handler;

    public void Dispatch(T1 first, T2 second, T3 third, T4 fourth) => _callback?.Invoke(first, second, third, fourth);
}
