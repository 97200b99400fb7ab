/*
 * Connects the handlers it inherits to five task signals of one bus channel for as long as it is
 * enabled. Nothing here checks which queue a signal belongs to, so queues that run at once would
 * drive the same handlers. Neither override calls its base, so whatever the base does there is
 * skipped.
 */
namespace Playhouse.Gameplay;

/// <summary>Shows how the child does in any task queue, for scenes that play one at a time.</summary>
public sealed class TaskVisualizationHandler : BaseTaskVisualizationHandler
{
    protected override void OnEnable()
    {
        var channel = Bus.GetChannel<TBGChannel>();
        channel.GetSignal<TBGChannel.TaskActionInitialized>().AddListener(Initialize);
        channel.GetSignal<TBGChannel.TaskActionDone>().AddListener(TaskDone);
        channel.GetSignal<TBGChannel.TaskActionFail>().AddListener(TaskFail);
        channel.GetSignal<TBGChannel.TaskActionCompleted>().AddListener(TaskCompleted);
        channel.GetSignal<TBGChannel.TaskActionQueueCompleted>().AddListener(TaskQueueCompleted);
    }

    /// <summary>
    /// Mirrors OnEnable pair by pair; a listener missing here would stay on the channel after
    /// switching off.
    /// </summary>
    protected override void OnDisable()
    {
        var channel = Bus.GetChannel<TBGChannel>();
        channel.GetSignal<TBGChannel.TaskActionInitialized>().RemoveListener(Initialize);
        channel.GetSignal<TBGChannel.TaskActionDone>().RemoveListener(TaskDone);
        channel.GetSignal<TBGChannel.TaskActionFail>().RemoveListener(TaskFail);
        channel.GetSignal<TBGChannel.TaskActionCompleted>().RemoveListener(TaskCompleted);
        channel.GetSignal<TBGChannel.TaskActionQueueCompleted>().RemoveListener(TaskQueueCompleted);
    }
}
