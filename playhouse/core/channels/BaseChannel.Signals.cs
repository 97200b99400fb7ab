namespace Playhouse.Core;

/// <summary>The kinds of signals that a channel can have. They lie in here so that nobody takes the registry's for them.</summary>
public partial class BaseChannel
{
    /// <summary>A message on the bus; its class is its identity, whichever channel is asked for it.</summary>
    public interface ISignal
    {
        /// <summary>The full name of its class.</summary>
        string Hash { get; }
    }

    /// <summary>What all signals of the bus share.</summary>
    public abstract class ABaseSignal : ISignal
    {
        private string? _hash;

        public virtual string Hash => _hash ??= GetType().FullName!;
    }

    /// <summary>Calls its listeners as the registry's signals do.</summary>
    public abstract class ASignal : ABaseSignal
    {
        private Action? _callback;

        public void AddListener(Action handler) => _callback += handler;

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

    /// <summary>Lets a dispatcher wait for what its listeners do.</summary>
    public class AsyncSignal : ABaseSignal
    {
        private readonly List<Task?> _tasks = [];

        /// <param name="task">None counts as done.</param>
        public void AddListener(Task? task) => _tasks.Add(task);

        public void RemoveListener(Task? task) => _tasks.Remove(task);

        /// <summary>Waits for one after the other, those that join meanwhile too. The first that fails ends it.</summary>
        public async Task Dispatch()
        {
            for (var i = 0; i < _tasks.Count; i++)
                await (_tasks[i] ?? Task.CompletedTask);
        }
    }

    /// <summary>Lets a dispatcher wait for the answer of its latest listener.</summary>
    public class AsyncSignal<T> : ABaseSignal
    {
        private Task<T>? _task;

        public void AddListener(Task<T> task) => _task = task;

        /// <summary>Whichever task is given: there is only one.</summary>
        public void RemoveListener(Task<T> task) => _task = null;

        public async Task<T?> Dispatch() => _task == null ? default : await _task;
    }
}
