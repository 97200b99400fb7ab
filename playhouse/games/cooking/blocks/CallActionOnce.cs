/*
 * Turns the first DoAction into an event and drops later ones.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Answers only the first call.</summary>
public sealed class CallActionOnce : Component, IAction
{
    internal readonly SceneEvent _actionInvoked = new();

    private bool _isCalled;

    public void DoAction()
    {
        if (_isCalled)
            return;
        // Set before raising, so a listener that calls DoAction again is turned away.
        _isCalled = true;
        _actionInvoked.Raise();
    }
}
