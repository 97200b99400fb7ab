namespace Playhouse.Gameplay;

/// <summary>Sorts the ways of swipes into four directions.</summary>
public sealed class SwipeDirectionDefiner : Component
{
    internal readonly SceneEvent<MoveDirection> _swipeDirectionDefined = new();

    /// <summary>What goes as far up or down as to the side counts as up or down; no way at all is down.</summary>
    public void DefineSwipeDirection(Vector2 way)
    {
        if (MathF.Abs(way.X) > MathF.Abs(way.Y))
            _swipeDirectionDefined.Raise(way.X > 0 ? MoveDirection.Right : MoveDirection.Left);
        else
            _swipeDirectionDefined.Raise(way.Y > 0 ? MoveDirection.Up : MoveDirection.Down);
    }
}
