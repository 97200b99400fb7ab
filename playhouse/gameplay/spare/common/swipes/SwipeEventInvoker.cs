/*
 * Turns a direction into the one event that belongs to it, so that listeners need not check the
 * direction themselves.
 */
namespace Playhouse.Gameplay;

/// <summary>Has an event for each direction of a swipe.</summary>
public sealed class SwipeEventInvoker : Component
{
    internal readonly SceneEvent _swipedUp = new();
    internal readonly SceneEvent _swipedDown = new();
    internal readonly SceneEvent _swipedLeft = new();
    internal readonly SceneEvent _swipedRight = new();

    public void OnSwiped(MoveDirection direction)
    {
        var swiped = direction switch
        {
            MoveDirection.Left => _swipedLeft,
            MoveDirection.Up => _swipedUp,
            MoveDirection.Right => _swipedRight,
            MoveDirection.Down => _swipedDown,
            _ => null,
        };
        // A value outside the four directions has given null, and then nothing is raised.
        swiped?.Raise();
    }
}
