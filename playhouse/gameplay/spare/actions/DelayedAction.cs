/*
 * Runs a coroutine that waits as its ActionData says and then does the action. One handle keeps
 * the latest wait, which is how it can be stopped or begun anew.
 */
namespace Playhouse.Gameplay;

/// <summary>Does an action once, after a while.</summary>
public sealed class DelayedAction : Component, IActionBehaviour
{
    internal IAction _action = null!;
    internal ActionData _actionData = null!;

    private Coroutine? _delay;

    /// <summary>Starts the wait, or starts it anew.</summary>
    public void BeginAction()
    {
        // Otherwise an earlier wait would run on and do the action as well.
        StopDelaying();
        _delay = StartCoroutine(ActLater());
    }

    public void EndAction() => StopDelaying();

    public void StopDelaying() => _delay?.Stop();

    public void RestartIfIsActive()
    {
        if (_delay is { IsRunning: true })
            BeginAction();
    }

    private IEnumerator<Wait> ActLater()
    {
        yield return _actionData.GetYieldInstruction();
        // The action may have gone during the wait.
        _action.Alive()?.DoAction();
    }
}
