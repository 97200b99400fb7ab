namespace Playhouse.Games.Shapes;

/// <summary>
/// Runs routines, each a step a frame. One that yields another routine waits for its end; whatever else it yields is a wait of a frame.
/// </summary>
public sealed class RoutineManager
{
    private readonly LinkedList<IEnumerator<object?>> _routines = [];
    private readonly LinkedList<IEnumerator<object?>> _nodePool = [];
    private readonly List<RoutineQueue> _queuePool = [];
    private LinkedListNode<IEnumerator<object?>>? _next;

    /// <summary>What is started inside a step is reached in the same pass, unless that step was the last one.</summary>
    /// <param name="delta">Not used: routines measure real time themselves.</param>
    public void Update(float delta)
    {
        _next = _routines.First;
        while (_next is { } node)
        {
            _next = node.Next;
            var routine = node.Value;
            // A routine that stops itself leaves its node to the next one that starts.
            if (!Step(routine) && node.Value == routine)
                Stop(node);
        }
    }

    public void Start(IEnumerator<object?> routine)
    {
        var node = AllocateNode();
        node.Value = routine;
        _routines.AddLast(node);
    }

    /// <summary>False when it isn't running, or only inside of another one.</summary>
    public bool Stop(IEnumerator<object?> routine) => _routines.Find(routine) is { } node && Stop(node);

    public bool Stop(LinkedListNode<IEnumerator<object?>> node)
    {
        if (node.List != _routines)
            return false;
        if (_next == node)
            _next = node.Next;
        _routines.Remove(node);
        return FreeNode(node);
    }

    public void StopAll()
    {
        while (_routines.First is { } node)
            Stop(node);
    }

    /// <summary>Runs the action a frame later.</summary>
    public IEnumerator<object?> StartAction(Action action) => StartAndReturn(AsyncAction(action));

    /// <param name="timeout">In seconds of real time.</param>
    /// <param name="action">Is run after them.</param>
    public IEnumerator<object?> StartAction(float timeout, Action action) => StartAndReturn(WaitAction(timeout, action));

    /// <summary>Starts an empty queue: add its routines, and what it does at its end, before the next frame.</summary>
    public RoutineQueue StartQueue()
    {
        var queue = AllocateQueue();
        queue.DoneEvent.Add(OnQueueDone);
        Start(queue.AsyncUpdate());
        return queue;
    }

    public LinkedListNode<IEnumerator<object?>> AllocateNode()
    {
        if (_nodePool.Last is not { } node)
            return new LinkedListNode<IEnumerator<object?>>(null!);
        _nodePool.RemoveLast();
        return node;
    }

    /// <summary>False for one that still belongs to a list.</summary>
    public bool FreeNode(LinkedListNode<IEnumerator<object?>> node)
    {
        if (node.List != null)
            return false;
        node.Value = null!;
        _nodePool.AddLast(node);
        return true;
    }

    public RoutineQueue AllocateQueue()
    {
        var queue = _queuePool.LastOrDefault() ?? new RoutineQueue();
        _queuePool.Remove(queue);
        queue.SetManager(this);
        return queue;
    }

    /// <summary>False for one that is free already.</summary>
    public bool FreeQueue(RoutineQueue queue)
    {
        if (queue.Manager == null)
            return false;
        queue.SetManager(null);
        queue.Dispose();
        _queuePool.Add(queue);
        return true;
    }

    public static IEnumerator<object?> AsyncAction(Action action)
    {
        yield return null;
        action();
    }

    /// <inheritdoc cref="StartAction(float, Action)"/>
    public static IEnumerator<object?> WaitAction(float seconds, Action action)
    {
        yield return WaitSeconds(seconds);
        action();
    }

    /// <summary>Waits so many seconds of real time, from its first step on.</summary>
    public static IEnumerator<object?> WaitSeconds(float seconds)
    {
        var start = Clock.UnscaledTime;
        do
            yield return null;
        while (Clock.UnscaledTime - start < seconds);
    }

    private static bool Step(IEnumerator<object?> routine) =>
        (routine.Current is IEnumerator<object?> inner && Step(inner)) || routine.MoveNext();

    private IEnumerator<object?> StartAndReturn(IEnumerator<object?> routine)
    {
        Start(routine);
        return routine;
    }

    private void OnQueueDone(RoutineQueue queue) => FreeQueue(queue);
}
