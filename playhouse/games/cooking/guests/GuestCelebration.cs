namespace Playhouse.Games.Cooking;

/// <summary>The guests celebrate along: a wave runs through their row, then each does its own dance, and so on.</summary>
internal sealed class GuestCelebration : Component
{
    /// <summary>The guests, from left to right.</summary>
    internal CommonCharacterAnimator[] _guests = [];

    /// <summary>Seconds between the jumps of two neighbors.</summary>
    private const float WaveStep = 0.16f;

    /// <summary>Seconds in which even the slowest guest finishes.</summary>
    private const float TurnTime = 2;

    private Coroutine? _turns;

    /// <summary>Starts the celebration, or starts it anew if the next round is over already.</summary>
    public void Begin()
    {
        End();
        _turns = StartCoroutine(TakeTurns());
    }

    /// <summary>Ends the celebration. Guests finish the movement that they have begun.</summary>
    public void End() => _turns?.Stop();

    private IEnumerator<Wait> TakeTurns()
    {
        while (true)
        {
            foreach (var guest in _guests)
            {
                guest.PlayHappy();
                yield return Wait.Seconds(WaveStep);
            }
            yield return Wait.Seconds(TurnTime);
            // Nobody takes food while it dances.
            yield return Wait.Until(static () => Touches.AreAtRest);
            foreach (var guest in _guests)
                guest.SetTrigger(GuestActions.Dance);
            yield return Wait.Seconds(TurnTime);
        }
    }
}
