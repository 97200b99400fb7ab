namespace Playhouse.Gameplay;

/// <summary>Something that a task waits for, and how it is judged.</summary>
public class ActionsPurposeData
{
    internal TaskPurpose? _taskPurpose;
    internal ITaskAction? _taskAction;

    public ActionsPurposeData(TaskPurpose? taskPurpose) => _taskPurpose = taskPurpose;

    public TaskPurpose? TaskPurpose => _taskPurpose;

    /// <summary>Made when it is first asked for, unless the scene has set one.</summary>
    public ITaskAction TaskAction => _taskAction ?? CreateTaskAction();

    public ITaskAction CreateTaskAction() => _taskAction = new TaskAction();

    public void ClearActionEvents() => TaskAction.ClearEvents();

    /// <summary>Nothing meets a purpose that is missing.</summary>
    public bool IsMetBy(ITaskPurposeData data) => _taskPurpose?.Passed(data) == true;
}
