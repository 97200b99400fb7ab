namespace Playhouse.Gameplay;

/// <summary>Shows how the child does in any task queue, for scenes that play one at a time.</summary>
public sealed class TaskVisualizationHandler : BaseTaskVisualizationHandler
{
    protected override void OnEnable()
    {
        var channel = Bus.GetChannel<TBGChannel>();
        ListenUntilDisabled(channel.GetSignal<TBGChannel.TaskActionInitialized>(), Initialize);
        ListenUntilDisabled(channel.GetSignal<TBGChannel.TaskActionDone>(), TaskDone);
        ListenUntilDisabled(channel.GetSignal<TBGChannel.TaskActionFail>(), TaskFail);
        ListenUntilDisabled(channel.GetSignal<TBGChannel.TaskActionCompleted>(), TaskCompleted);
        ListenUntilDisabled(channel.GetSignal<TBGChannel.TaskActionQueueCompleted>(), TaskQueueCompleted);
    }
}
