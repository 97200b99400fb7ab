/*
 * Reorders the inherited tasks in place before the base hands them out, so each GetTasks call
 * shuffles again.
 */
namespace Playhouse.Gameplay;

/// <summary>Comes in another order each time.</summary>
public class TaskDataCollectionShuffled : TaskDataCollection
{
    public TaskDataCollectionShuffled(params BaseTaskData[] tasks) : base(tasks) { }

    public override List<BaseTaskData> GetTasks()
    {
        ArrayExtension.Shuffle(_taskDatas);
        return base.GetTasks();
    }
}
