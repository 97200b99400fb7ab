/*
 * Connects the events of one TaskHandler to the inherited methods that play reactions and announce
 * tasks. It listens only while enabled, so it misses what the handler tells at other times.
 */
namespace Playhouse.Gameplay;

/// <summary>Shows how the child does in one task queue.</summary>
public sealed class SingleTaskVisualizationHandler : BaseTaskVisualizationHandler
{
    internal TaskHandler _taskHandler = null!;

    protected override void OnEnable()
    {
        _taskHandler.TaskInitialized += Initialize;
        _taskHandler.ActionDone += TaskDone;
        _taskHandler.ActionFail += TaskFail;
        _taskHandler.TaskCompleted += TaskCompleted;
        _taskHandler.TaskQueueCompleted += TaskQueueCompleted;
    }

    protected override void OnDisable()
    {
        // Mirrors OnEnable: a subscription left here would be doubled by the next enabling.
        _taskHandler.TaskInitialized -= Initialize;
        _taskHandler.ActionDone -= TaskDone;
        _taskHandler.ActionFail -= TaskFail;
        _taskHandler.TaskCompleted -= TaskCompleted;
        _taskHandler.TaskQueueCompleted -= TaskQueueCompleted;
    }
}
