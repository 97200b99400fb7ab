namespace Playhouse.Gameplay;

/// <summary>Reports the chosen answer to the task.</summary>
public sealed class VisualIdentifierActionsObserver : Component, IActionsObserver
{
    internal IVisualizationProvider _provider = null!;

    private ITaskAction? _action;

    public void SetAction(ITaskAction action) => _action = action;

    /// <param name="id">The id of the answer's object.</param>
    public void CheckAction(int id) => _action?.DoAction(new VisualIdentifier(id, _provider.GetIdentifiersByVisualId(id)));
}
