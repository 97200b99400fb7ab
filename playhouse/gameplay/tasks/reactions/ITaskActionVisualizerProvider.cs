namespace Playhouse.Gameplay;

/// <summary>Finds the reactions of the answers that the child has chosen.</summary>
public interface ITaskActionVisualizerProvider
{
    /// <summary>The reactions to what the child did; null when there is nothing to show.</summary>
    TaskActionCollection? GetActionVisualizers(ITaskPurposeData data);
}
