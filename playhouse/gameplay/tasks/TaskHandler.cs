namespace Playhouse.Gameplay;

/// <summary>
/// Plays a game's tasks one after the other: hands what the current one waits for to the observer, and tells how the child did.
/// </summary>
public class TaskHandler : Component
{
    internal TaskDataCollection _taskDataCollection = null!;
    internal IActionsObserver _actionsObserver = null!;

    private List<BaseTaskData> _tasks = [];
    private BaseTaskData? _currentTask;

    /// <summary>The first task begins.</summary>
    public event Action<BaseGameplayData>? TaskInitialized;

    /// <summary>A task ended, and the next one has begun, to which the data belongs.</summary>
    public event Action<BaseGameplayData>? TaskCompleted;

    public event Action<ITaskPurposeData>? ActionDone;

    public event Action<ITaskPurposeData>? ActionFail;

    /// <summary>The last task ended, or none was permitted.</summary>
    public event Action? TaskQueueCompleted;

    protected override void OnDestroy() => End();

    /// <summary>Begins the first task, also in the middle of another.</summary>
    public void Initialize()
    {
        Unsubscribe();
        var tasks = _tasks = _taskDataCollection.GetTasks();
        _currentTask = FindPermitted();
        if (_currentTask == null)
        {
            QueueCompleted();
            return;
        }
        Initialized(_currentTask.BaseGameplayData);
        if (GoesOn(tasks))
            SetTask(_currentTask);
    }

    /// <summary>Whatever the child does counts for nothing until the next <see cref="Initialize"/>.</summary>
    protected void End()
    {
        Unsubscribe();
        _tasks = [];
    }

    private void Unsubscribe()
    {
        if (_currentTask == null)
            return;
        _currentTask.Completed -= DoAction;
        _currentTask.Failed -= DoFail;
    }

    /// <summary>The first that may begin now. Those that were refused are asked again each time.</summary>
    private BaseTaskData? FindPermitted() => _tasks.Find(static task => task.TaskObtainCondition.Permits());

    /// <summary>False when a listener has begun the queue anew, ended or destroyed it.</summary>
    private bool GoesOn(List<BaseTaskData> tasks) => tasks == _tasks && !IsGone;

    private void SetTask(BaseTaskData task)
    {
        _tasks.Remove(task);
        task.Initialize();
        task.Completed += DoAction;
        task.Failed += DoFail;
        ChangeActionPurpose(task);
    }

    private void ChangeActionPurpose(BaseTaskData task)
    {
        var next = task.GetNext();
        task.SetTaskAction(next);
        _actionsObserver.SetAction(next.TaskAction);
    }

    private void DoAction(ITaskPurposeData data)
    {
        var tasks = _tasks;
        DoDone(data);
        if (!GoesOn(tasks))
            return;
        if (_currentTask!.IsAllActionsPassed())
            SetNextTask();
        else
            ChangeActionPurpose(_currentTask);
    }

    private void SetNextTask()
    {
        Unsubscribe();
        _currentTask = FindPermitted();
        if (_currentTask == null)
        {
            QueueCompleted();
            return;
        }
        SetTask(_currentTask);
        Completed(_currentTask.BaseGameplayData);
    }

    private void Initialized(BaseGameplayData data)
    {
        Signal<TBGChannel.TaskActionInitialized>().Dispatch(data);
        TaskInitialized?.Invoke(data);
    }

    private void DoDone(ITaskPurposeData data)
    {
        Signal<TBGChannel.TaskActionDone>().Dispatch(data);
        ActionDone?.Invoke(data);
    }

    private void DoFail(ITaskPurposeData data)
    {
        Signal<TBGChannel.TaskActionFail>().Dispatch(data);
        ActionFail?.Invoke(data);
    }

    private void Completed(BaseGameplayData data)
    {
        Signal<TBGChannel.TaskActionCompleted>().Dispatch(data);
        TaskCompleted?.Invoke(data);
    }

    private void QueueCompleted()
    {
        Signal<TBGChannel.TaskActionQueueCompleted>().Dispatch();
        TaskQueueCompleted?.Invoke();
    }

    private static S Signal<S>() where S : class, BaseChannel.ISignal, new() => Bus.GetChannel<TBGChannel>().GetSignal<S>();
}
