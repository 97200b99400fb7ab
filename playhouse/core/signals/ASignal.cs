namespace Playhouse.Core;

/// <summary>A signal of the registry; its class says what it means, and its base what a dispatch carries.</summary>
public abstract class ASignal : ABaseSignal<Action>, ISignal
{
    public void Dispatch() => Callback?.Invoke();
}

public abstract class ASignal<T> : ABaseSignal<Action<T>>, ISignal
{
    public void Dispatch(T argument) => Callback?.Invoke(argument);
}

public abstract class ASignal<T1, T2> : ABaseSignal<Action<T1, T2>>, ISignal
{
    public void Dispatch(T1 first, T2 second) => Callback?.Invoke(first, second);
}

public abstract class ASignal<T1, T2, T3> : ABaseSignal<Action<T1, T2, T3>>, ISignal
{
    public void Dispatch(T1 first, T2 second, T3 third) => Callback?.Invoke(first, second, third);
}

public abstract class ASignal<T1, T2, T3, T4> : ABaseSignal<Action<T1, T2, T3, T4>>, ISignal
{
    public void Dispatch(T1 first, T2 second, T3 third, T4 fourth) => Callback?.Invoke(first, second, third, fourth);
}
