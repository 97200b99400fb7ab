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

    /// <summary>Lets a dispatcher wait for what its listeners do.</summary>
    public class AsyncSignal : ABaseSignal, ISignal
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
    public class AsyncSignal<T> : ABaseSignal, ISignal
    {
        private Task<T>? _task;

        public void AddListener(Task<T> task) => _task = task;

        /// <summary>Whichever task is given: there is only one.</summary>
        public void RemoveListener(Task<T> task) => _task = null;

        public async Task<T?> Dispatch() => _task == null ? default : await _task;
    }
}
