/*
 * Turns the object id in an answer into that zone's TaskActionVisualizer, or null when there is
 * none.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Finds the reaction of the zone that was tapped.</summary>
internal sealed class ColoringProvider : Component, ITaskActionVisualizerProvider
{
    internal IVisualizationProvider _visualizationProvider = null!;

    public TaskActionCollection? GetActionVisualizers(ITaskPurposeData data)
    {
        // ColoringVisualizationProvider throws for an id it hasn't registered, or that its Dispose
        // has cleared.
        var zone = _visualizationProvider.GetByObjectIdentifier(data.GetData<ColoringPurposeData>().ColoringObjectId).Alive();
        return zone?.Get<TaskActionVisualizer>() is { } visualizer ? new TaskActionCollection(visualizer) : null;
    }
}
