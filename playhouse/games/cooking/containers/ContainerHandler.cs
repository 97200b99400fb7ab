/*
 * Listens to its task handler while enabled, and passes the data of each finished task to the
 * visualization if that data can identify a food. Collecting and resetting both change the
 * visualization first and raise their event afterwards, so listeners find it up to date.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Collects whatever a task was passed with, and has it shown.</summary>
public sealed class ContainerHandler : Component, IContainerBehavior
{
    internal TaskHandler _taskHandler = null!;
    internal readonly SceneEvent _onCollect = new();
    internal readonly SceneEvent _onResetContainer = new();
    internal IContainerVisualization _containerVisualization = null!;

    private ColorIdentifierData? _colorIdentifierData;

    protected override void OnEnable() => _taskHandler.ActionDone += Collect;

    /// <summary>
    /// Pairs with OnEnable: otherwise each new enabling would add a subscription, and one task
    /// would be collected twice.
    /// </summary>
    protected override void OnDisable() => _taskHandler.ActionDone -= Collect;

    public void Init(ColorIdentifierData identifierData)
    {
        _colorIdentifierData = identifierData;
        _containerVisualization.SetData(_colorIdentifierData);
    }

    public void Collect(ITaskPurposeData data)
    {
        // Data without identifiers is logged and dropped, so _onCollect is not raised for it.
        if (data is not IObjectIdentifier identifier)
        {
            Log.Error("Identifier not found");
            return;
        }
        _containerVisualization.CollectIdentifier(identifier);
        _onCollect.Raise();
    }

    public void ResetContainer()
    {
        _containerVisualization.ResetVisualization();
        _onResetContainer.Raise();
    }
}
