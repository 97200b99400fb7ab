namespace Playhouse.Gameplay;

/// <summary>Jumps to each new position: the farther, the higher and longer.</summary>
public sealed class Jumper : Component, IJumper, IPositionSetter
{
    internal JumpData _jumpData = null!;

    /// <summary>Positions are relative to the parent.</summary>
    internal bool _localJump;
    internal readonly SceneEvent _jumpCompleted = new();

    private Tween? _jumpTween;
    private Vector2? _endPosition;
    private float _power;
    private float _duration;

    public void SetPosition(Vector2 position)
    {
        Vector2 start = Transform.Position;
        _endPosition = position;
        _power = _jumpData.GetPower(start, position);
        _duration = _jumpData.GetDuration(start, position);
        Jump();
    }

    /// <summary>Jumps to the last position again, from where it is now and as high as then. Without one it lands at once.</summary>
    public void Jump()
    {
        EndJump();
        _jumpTween = (_localJump
                ? Transform.JumpLocalTo(_endPosition ?? Transform.LocalPosition, _power, _jumpData.GetJumpCount(), _duration)
                : Transform.JumpTo(_endPosition ?? Transform.Position, _power, _jumpData.GetJumpCount(), _duration))
            .Ease(_jumpData.GetEaseType()).OnDone(_jumpCompleted.Raise).BoundTo(this);
    }

    /// <summary>Leaves it in the air and tells nobody.</summary>
    public void EndJump() => _jumpTween?.Kill();
}
