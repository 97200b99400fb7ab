namespace Playhouse.Gameplay;

/// <summary>Does an action again and again. Switched off, it does the one that it waits for and no other.</summary>
public sealed class LoopedAction : Component, IActionBehaviour
{
    internal IAction _action = null!;
    internal ActionData _actionData = null!;

    private Coroutine? _loop;

    /// <summary>The first action comes after a whole period.</summary>
    public void BeginAction()
    {
        StopLooping();
        _loop = StartCoroutine(ActAgain());
    }

    public void EndAction() => StopLooping();

    public void StopLooping() => _loop?.Stop();

    public void RestartIfIsActive()
    {
        if (_loop is { IsRunning: true })
            BeginAction();
    }

    private IEnumerator<Wait> ActAgain()
    {
        while (Enabled)
        {
            yield return _actionData.GetYieldInstruction();
            _action.Alive()?.DoAction();
        }
    }
}
