namespace Playhouse.Games.Shapes;

/// <summary>Runs its routines one after another, also those that are added meanwhile. Then it is empty, and can be used again.</summary>
public sealed class AsyncQueue(RoutineManager? routineManager)
{
    private readonly List<IEnumerator<object?>> _queue = [];
    private bool _isRun;

    public void Add(IEnumerator<object?> routine) => _queue.Add(routine);

    /// <summary>Starts the queue. False while it runs already.</summary>
    public bool Start(Action? complete = null)
    {
        if (_isRun || routineManager == null)
            return false;
        _isRun = true;
        routineManager.Start(GetQueue(complete));
        return true;
    }

    private IEnumerator<object?> GetQueue(Action? complete)
    {
        for (var i = 0; i < _queue.Count; i++)
            yield return _queue[i];
        complete?.Invoke();
        _queue.Clear();
        _isRun = false;
        yield return null;
    }
}
