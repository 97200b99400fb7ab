namespace Playhouse.Gameplay;

/// <summary>Turns what the child does into calls of the action that the current task waits for.</summary>
public interface IActionsObserver
{
    void SetAction(ITaskAction action);
}
