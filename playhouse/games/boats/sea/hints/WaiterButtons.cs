/*
 * Counts frame time while armed and, past the wait, starts the buttons' animation once and
 * disarms; a click stops it and arms the count anew.
 */
namespace Playhouse.Games.Boats;

/// <summary>Reminds the child of an island's buttons that nobody presses.</summary>
public sealed class WaiterButtons : Component
{
    internal Animator _islandButtonsAnimator = null!;
    internal float _waitingTime = 7;

    private static readonly NameId _playAnimator = "Play";

    private bool _canReveal;
    private float _timer;

    protected override void OnFrame()
    {
        if (!_canReveal)
            return;
        _timer += Clock.FrameTime;
        if (_timer <= _waitingTime)
            return;
        // Goes first, because it also clears the animator flag that is set below.
        ResetTimer();
        _canReveal = false;
        _islandButtonsAnimator.Set(_playAnimator, true);
    }

    public void ButtonClicked()
    {
        _canReveal = true;
        ResetTimer();
    }

    public void ResetTimer()
    {
        _timer = 0;
        _islandButtonsAnimator.Set(_playAnimator, false);
    }

    /// <summary>
    /// Passing false keeps the time counted so far and leaves the animation as it is.
    /// </summary>
    public void ChangeCanRevealState(bool value) => _canReveal = value;
}
