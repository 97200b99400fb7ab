namespace Playhouse.Gameplay;

/// <summary>The four ways of a swipe.</summary>
public enum MoveDirection
{
    Left,
    Up,
    Right,
    Down,
}
