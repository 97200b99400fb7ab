namespace Playhouse.Gameplay;

/// <summary>One task: when it may begin, what is shown for it, and what solves it.</summary>
public class BaseTaskData : Asset
{
    /// <summary>Without one it may always begin.</summary>
    internal IFilterBehaviour? _taskObtainCondition;
    internal BaseGameplayData _taskData;
    internal TaskActionPurposeCollection taskActionPurposeCollection;

    public BaseTaskData() : this(new BaseGameplayData()) { }

    public BaseTaskData(BaseGameplayData taskData, params IEnumerable<TaskPurpose> purposes)
    {
        _taskData = taskData;
        taskActionPurposeCollection = new TaskActionPurposeCollection(purposes);
    }

    /// <summary>The child did something right, perhaps not yet all of it.</summary>
    public event Action<ITaskPurposeData>? Completed;

    public event Action<ITaskPurposeData>? Failed;

    public IFilterBehaviour? TaskObtainCondition => _taskObtainCondition;
    public BaseGameplayData BaseGameplayData => _taskData;
    public TaskActionPurposeCollection TaskActionPurposeCollection => taskActionPurposeCollection;

    /// <summary>Asks for this many right answers in place of one.</summary>
    public BaseTaskData Times(int count)
    {
        SetActionPurposesDynamically(
            [.. Enumerable.Repeat(taskActionPurposeCollection.TaskActionPurposes, count).SelectMany(static purposes => purposes)
                .Select(static purpose => new ActionsPurposeData(purpose.TaskPurpose))]);
        return this;
    }

    public void Initialize() => taskActionPurposeCollection.OnInitialize();

    public ActionsPurposeData GetNext() => taskActionPurposeCollection.GetNext();

    public void SetActionPurposesDynamically(ActionsPurposeData[] actionsPurposeData) =>
        taskActionPurposeCollection.SetTaskActionPurposes(actionsPurposeData);

    public bool IsAllActionsPassed() => taskActionPurposeCollection.IsAllActionsPassed();

    /// <summary>Judges whatever this action reports.</summary>
    public void SetTaskAction(ActionsPurposeData data) => data.TaskAction.ActionComplete += CheckPurpose;

    public void CheckPurpose(ITaskPurposeData data) => (taskActionPurposeCollection.CheckPurpose(data) ? Completed : Failed)?.Invoke(data);
}
