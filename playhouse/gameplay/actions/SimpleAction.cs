/*
 * Passes each DoAction call straight on to its event, without a condition.
 */
namespace Playhouse.Gameplay;

public sealed class SimpleAction : Component, IAction
{
    internal readonly SceneEvent _actionInvoked = new();

    public void DoAction() => _actionInvoked.Raise();
}
