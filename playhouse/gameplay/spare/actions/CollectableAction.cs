/*
 * Passes DoAction on to its subscribed listeners; ActionsListener unsubscribes before it
 * subscribes, so that it isn't called twice for one action.
 */
namespace Playhouse.Gameplay;

public sealed class CollectableAction : Component, ICollectableAction
{
    internal readonly SceneEvent _actionInvoked = new();

    public void DoAction() => _actionInvoked.Raise();

    public void SubscribeToInvoked(Action listener) => _actionInvoked.Add(listener);

    public void UnSubscribeToInvoked(Action listener) => _actionInvoked.Remove(listener);
}
