namespace Playhouse.Gameplay;

/// <summary>Finds the reactions of answers that were chosen together. Those that are gone or have none are left out.</summary>
public sealed class ByVisualIdentifiersProvider : Component, ITaskActionVisualizerProvider
{
    internal IVisualizationProvider _visualizationProvider = null!;

    public TaskActionCollection GetActionVisualizers(ITaskPurposeData data) => new(
        [.. data.GetData<VisualIdentifiersCollection>().ObjectIdentifiers
            .Select(answer => _visualizationProvider.GetByObjectIdentifier(answer.Id).Alive()?.Get<TaskActionVisualizer>())
            .OfType<TaskActionVisualizer>()]);
}
