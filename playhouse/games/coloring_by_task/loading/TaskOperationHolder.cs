namespace Playhouse.Games.ColoringByTask;

/// <summary>Collects the tasks that a new screen registers, and waits for all of them together.</summary>
internal sealed class TaskOperationHolder : Component, ITaskWaiter
{
    /// <summary>Seconds in which tasks can be registered. Those that come later are dropped.</summary>
    internal float _delay;

    private readonly List<Task> _tasks = [];

    protected override void OnEnable() =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.AddTaskToWait>().AddListener(Add);

    protected override void OnDisable() =>
        Bus.GetChannel<LoadChannel>().GetSignal<LoadChannel.AddTaskToWait>().RemoveListener(Add);

    public void Add(Task task) => _tasks.Add(task);

    public async Task WaitCompletion()
    {
        var due = Clock.Time + _delay;
        // Unlike a plain wait it ends with its object.
        await Wait.Until(() => Clock.Time >= due || IsGone);
        try
        {
            await Task.WhenAll(_tasks);
        }
        finally
        {
            // One that failed must not fail the next screen too.
            _tasks.Clear();
        }
    }
}
