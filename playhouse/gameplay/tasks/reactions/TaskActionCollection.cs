namespace Playhouse.Gameplay;

/// <summary>The reactions of several answers to one action of the child, played one after the other.</summary>
public sealed class TaskActionCollection
{
    private readonly IEnumerable<TaskActionVisualizer> _taskActionVisualizers;

    public TaskActionCollection(params IEnumerable<TaskActionVisualizer> taskActionVisualizers) =>
        _taskActionVisualizers = taskActionVisualizers;

    public async Task Correct(CancellationToken cancellation)
    {
        foreach (var visualizer in _taskActionVisualizers)
            await visualizer.Correct(cancellation);
    }

    public async Task Wrong(CancellationToken cancellation)
    {
        foreach (var visualizer in _taskActionVisualizers)
            await visualizer.Wrong(cancellation);
    }
}
