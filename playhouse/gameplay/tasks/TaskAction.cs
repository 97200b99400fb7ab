/*
 * Passes what the child did on to its subscribers, until ClearEvents drops them all.
 */
namespace Playhouse.Gameplay;

public class TaskAction : ITaskAction
{
    public event Action<ITaskPurposeData> ActionComplete = static _ => { };

    public void DoAction(ITaskPurposeData data) => ActionComplete(data);

    public void ClearEvents() => ActionComplete = static _ => { };
}
