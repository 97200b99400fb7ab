namespace Playhouse.Gameplay;

/// <summary>Does one of several actions, or all of them.</summary>
public sealed class MultiInvokeAction : Component
{
    internal List<IAction> _actions = [];

    public List<IAction> Actions => _actions;

    public void InvokeById(int index) => _actions[index].DoAction();

    public void InvokeAll() => _actions.ForEach(static action => action.DoAction());
}
