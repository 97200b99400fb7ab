namespace Playhouse.Games.Cooking;

/// <summary>A guest who eats looks at its meal, and looks up again at what the child carries.</summary>
internal sealed class MealEyeTracker : Component
{
    internal WatchingEyesStates _states = null!;

    private bool _isEating;

    /// <param name="movement">The state that its animator begins.</param>
    public void OnMovementBegan(string movement)
    {
        var isEating = movement is GuestActions.Eat or GuestActions.Drink or GuestActions.Slurp;
        if (isEating == _isEating)
            return;
        _isEating = isEating;
        if (isEating)
        {
            _states.SetWatchStateFalse();
            return;
        }
        _states.SetWatchStateTrue();
        _states.UpdateState();
    }
}
