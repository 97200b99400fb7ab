namespace Playhouse.Gameplay;

/// <summary>Lets something jump to the position that it was last told, at depth 0.</summary>
public sealed class JumperAsync : Component, IVisualizer, IPositionSetter
{
    /// <summary>Its own object when none is set.</summary>
    internal Transform? _targetTransform;

    /// <summary>The position is relative to the parent.</summary>
    internal bool _localJump;

    /// <summary>Its power and duration hold for any distance.</summary>
    internal JumpData _jumpData = null!;

    /// <summary>Raised when a jump has ended by itself, and not when it was cut short.</summary>
    internal readonly SceneEvent _jumpCompleted = new();

    private Tween? _jumpTween;
    private Vector2 _jumpPosition;

    public void SetPosition(Vector2 position) => _jumpPosition = position;

    public async Task Visualize(CancellationToken cancellation)
    {
        var (height, count, seconds) = (_jumpData.Power, _jumpData.GetJumpCount(), _jumpData.Duration);
        var target = _targetTransform ?? Transform;
        _jumpTween = _localJump
            ? target.JumpLocalTo(_jumpPosition, height, count, seconds)
            : target.JumpTo(_jumpPosition, height, count, seconds);
        await _jumpTween.Ease(_jumpData.GetEaseType()).OnDone(_jumpCompleted.Raise).KilledBy(cancellation).BoundTo(this);
    }

    /// <summary>Leaves it where it is.</summary>
    public void EndJump() => _jumpTween?.Kill();
}
