/*
 * Takes the id from the data, which has to be a VisualIdentifier, and wraps the visualizer on that
 * answer's object, or returns null if there is none.
 */
namespace Playhouse.Gameplay;

/// <summary>Finds the reaction of a single chosen answer.</summary>
public sealed class ByVisualIdentifierProvider : Component, ITaskActionVisualizerProvider
{
    internal IVisualizationProvider _visualizationProvider = null!;

    public TaskActionCollection? GetActionVisualizers(ITaskPurposeData data)
    {
        var answer = _visualizationProvider.GetByObjectIdentifier(data.GetData<VisualIdentifier>().Id).Alive();
        return answer?.Get<TaskActionVisualizer>() is { } visualizer ? new TaskActionCollection(visualizer) : null;
    }
}
