namespace Playhouse.Gameplay;

/// <summary>Raises its event with every action of the objects that it was shown.</summary>
public sealed class ActionsListener : Component
{
    internal readonly SceneEvent _actionInvoke = new();

    /// <summary>Showing it the same object again changes nothing.</summary>
    public void SubscribeToAction(SceneObject target)
    {
        var action = target.Require<ICollectableAction>($"a {nameof(CollectableAction)}");
        action.UnSubscribeToInvoked(Invoke);
        action.SubscribeToInvoked(Invoke);
    }

    private void Invoke()
    {
        if (!IsGone)
            _actionInvoke.Raise();
    }
}
