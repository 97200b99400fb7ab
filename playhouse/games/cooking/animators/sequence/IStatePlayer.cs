namespace Playhouse.Games.Cooking;

/// <summary>Leads a figure through a sequence of states.</summary>
public interface IStatePlayer
{
    /// <param name="onPlayed">Called once the sequence has ended in whatever way, and never if it couldn't begin.</param>
    Task Play(List<string> stateNames, Action? onPlayed = null);

    void CancelPlay();

    AnimatorState? GetCurrentState();
}
