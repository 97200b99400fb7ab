using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Moves something to wherever it is asked.</summary>
public sealed class TweenMover : Component, IPositionSetter
{
    internal Transform _target = null!;

    /// <summary>Duration of a movement in seconds.</summary>
    internal float _duration;

    /// <summary>Whether positions are those of its parent's space.</summary>
    internal bool _local;
    internal readonly SceneEvent _completed = new();
    internal readonly SceneEvent _moveStarted = new();

    private Tween? _moveTween;

    public void SetPosition(Vector2 targetPosition)
    {
        _moveTween?.Kill();
        _moveStarted.Raise();
        _moveTween = Move(targetPosition).OnDone(_completed.Raise);
    }

    public Tween Move(Vector2 targetPosition) =>
        _local ? _target.MoveLocalTo(targetPosition, _duration) : _target.MoveTo(targetPosition, _duration);
}
