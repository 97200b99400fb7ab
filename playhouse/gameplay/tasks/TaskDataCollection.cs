namespace Playhouse.Gameplay;

/// <summary>The tasks of a game. Games derive their own choice of them.</summary>
public class TaskDataCollection : Asset
{
    internal BaseTaskData[] _taskDatas;

    public TaskDataCollection(params BaseTaskData[] tasks) => _taskDatas = tasks;

    public IReadOnlyList<BaseTaskData> TaskDatas => _taskDatas;

    /// <summary>A new list, in the order in which they are to be played.</summary>
    public virtual List<BaseTaskData> GetTasks() => [.. _taskDatas];
}
