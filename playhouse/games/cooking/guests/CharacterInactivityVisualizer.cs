/*
 * Counts down after a trigger that reaches the guest while it is still busy, and then plays one of
 * two attention animations. Two channel signals keep _isInGame up to date, which decides between
 * the two. Disabling the component cancels the countdown.
 */
namespace Playhouse.Games.Cooking;

/// <summary>A guest asks for attention some time after it was interrupted.</summary>
public sealed class CharacterInactivityVisualizer : Component
{
    internal CommonCharacterAnimator _animator = null!;

    /// <summary>Seconds after an interruption. Read once, as the component wakes.</summary>
    internal float _inactivityTimeInterval = 5;

    private float _waiter;
    private bool _isInGame;
    private Coroutine? _attentionRoutine;

    private static MiniGamesChannel Channel => Bus.GetChannel<MiniGamesChannel>();

    protected override void OnWake() => _waiter = _inactivityTimeInterval;

    protected override void OnEnable()
    {
        ListenUntilDisabled(Channel.GetSignal<MiniGamesChannel.EffectEndedSignal>(), EnableIsInGameState);
        ListenUntilDisabled(Channel.GetSignal<MiniGamesChannel.ReturnEndedSignal>(), DisableIsInGameState);
        _animator.StartPlaying += OnAnimationPlayed;
    }

    protected override void OnDisable()
    {
        _animator.StartPlaying -= OnAnimationPlayed;
        Stop();
    }

    public void EnableIsInGameState() => _isInGame = true;

    public void DisableIsInGameState() => _isInGame = false;

    public void OnAnimationPlayed()
    {
        // StartPlaying is raised before the trigger is set, so IsBusy still tells of the movement
        // being interrupted. A trigger that comes while the guest is idle leaves a running
        // countdown as it is.
        if (!_animator.IsBusy())
            return;
        Stop();
        _attentionRoutine = StartCoroutine(WaitForAttention());
    }

    public void Stop()
    {
        _attentionRoutine?.Stop();
        _attentionRoutine = null;
    }

    public IEnumerator<Wait> WaitForAttention()
    {
        yield return Wait.Seconds(_waiter);
        // An open mouth ends the routine without another try; the next countdown needs a new
        // interruption.
        if (_animator.IsOpenMouth)
            yield break;
        if (_isInGame)
            _animator.PlayAttention();
        else
            _animator.PlayAttentionMenu();
    }
}
