namespace Playhouse.Gameplay;

/// <summary>
/// Decides which purposes of a task the next answer is judged by, and when the task is done. It remembers how far the collection
/// that it was last given has come, so tasks that run at the same time need one each.
/// </summary>
public interface IPurposeOrderModifier : IValueSetter<TaskActionPurposeCollection>
{
    bool CheckPurpose(ITaskPurposeData data);

    bool IsPassed();
}
