using Playhouse.Gameplay;

namespace Playhouse.Games.Shapes;

/// <summary>Routines that run one after another. A <see cref="RoutineManager"/> hands it out, and takes it back at its end.</summary>
public sealed class RoutineQueue : IResettable
{
    private readonly LinkedList<IEnumerator<object?>> _queue = [];
    private Action? _doneAction;

    /// <summary>Null while it waits to be used again.</summary>
    public RoutineManager? Manager { get; private set; }

    public EventHandlers<RoutineQueue> DoneEvent { get; } = new();

    public void SetManager(RoutineManager? manager) => Manager = manager;

    /// <summary>Adds a routine. What is added while the last one runs is never started.</summary>
    public RoutineQueue Add(IEnumerator<object?> routine)
    {
        if (Manager == null)
            return this;
        var node = Manager.AllocateNode();
        node.Value = routine;
        _queue.AddLast(node);
        return this;
    }

    public RoutineQueue AddAction(Action action) => Add(RoutineManager.AsyncAction(action));

    /// <inheritdoc cref="RoutineManager.StartAction(float, Action)"/>
    public RoutineQueue AddAction(float seconds, Action action) => Add(RoutineManager.WaitAction(seconds, action));

    /// <summary>Sets what is run at its end, in place of an earlier action.</summary>
    public RoutineQueue OnDone(Action? action)
    {
        _doneAction = action;
        return this;
    }

    public IEnumerator<object?> AsyncUpdate()
    {
        for (var next = _queue.First; next?.List == _queue;)
        {
            var routine = next.Value;
            next = next.Next;
            yield return routine;
        }
        var done = _doneAction;
        _doneAction = null;
        done?.Invoke();
        DoneEvent.RaiseOnce(this);
    }

    public void Expose() { }

    public void Dispose()
    {
        while (_queue.Last is { } node)
        {
            _queue.RemoveLast();
            Manager?.FreeNode(node);
        }
        _doneAction = null;
        DoneEvent.Clear();
    }
}
