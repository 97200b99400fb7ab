/*
 * Copies the given answers into its own list and hands itself out as the asked type; an unfitting
 * type throws an InvalidCastException.
 */
namespace Playhouse.Gameplay;

/// <summary>The answers that a task offers.</summary>
public class VisualBaseGameplayData : BaseGameplayData
{
    internal List<VisualIdentifierData> _visualData;

    public VisualBaseGameplayData(params IEnumerable<VisualIdentifierData> answers) => _visualData = [.. answers];

    public IReadOnlyList<VisualIdentifierData> VisualData => _visualData;

    public override T GetVisualizationData<T>() => (T)(object)this;
}
