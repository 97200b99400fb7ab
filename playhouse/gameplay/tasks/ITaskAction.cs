namespace Playhouse.Gameplay;

/// <summary>Something that a task waits for.</summary>
public interface ITaskAction
{
    event Action<ITaskPurposeData> ActionComplete;

    void DoAction(ITaskPurposeData data);

    void ClearEvents();
}
