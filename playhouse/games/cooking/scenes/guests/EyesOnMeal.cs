namespace Playhouse.Games.Cooking;

/// <summary>A guest who eats looks at its meal, and looks up again at what the child carries.</summary>
internal sealed class EyesOnMeal : Component
{
    internal WatchingEyesStates _states = null!;

    private bool _isEating;

    /// <param name="movement">The state that its animator begins.</param>
    public void Accompany(string movement)
    {
        var isEating = movement is GuestMove.Eat or GuestMove.Drink or GuestMove.Slurp;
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
