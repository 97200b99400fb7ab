namespace Playhouse.Gameplay;

/// <summary>An action that others can follow.</summary>
public interface ICollectableAction : IAction
{
    void SubscribeToInvoked(Action listener);

    void UnSubscribeToInvoked(Action listener);
}
