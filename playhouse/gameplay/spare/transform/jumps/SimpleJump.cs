namespace Playhouse.Gameplay;

/// <summary>Jumps on the spot.</summary>
public sealed class SimpleJump : Component, IJumper
{
    internal JumpData _jumpData = null!;
    internal readonly SceneEvent _jumpBegan = new();
    internal readonly SceneEvent _jumpCompleted = new();

    private Tween? _jumpTween;
    private Vector3 _ground;

    public void Jump()
    {
        // A jump out of the air comes down to where the last one would have.
        if (_jumpTween is not { IsRunning: true })
            _ground = Transform.Position;
        EndJump();
        _jumpBegan.Raise();
        _jumpTween = Transform.JumpTo(_ground, _jumpData.Power, _jumpData.GetJumpCount(), _jumpData.Duration)
            .Ease(_jumpData.GetEaseType()).OnDone(_jumpCompleted.Raise).BoundTo(this);
    }

    /// <summary>Leaves it in the air and tells nobody.</summary>
    public void EndJump() => _jumpTween?.Kill();
}
