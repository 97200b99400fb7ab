namespace Playhouse.Gameplay;

/// <summary>Comes closer to a target that may move, ever more slowly, until it is stopped or switched off.</summary>
public sealed class OptimizedSmoothDisplacement : Component, IPositionSetter
{
    /// <summary>The share of what is left of the way that it covers, scaled up to a second.</summary>
    internal float _speed = 5;

    private Vector2 _targetPosition;
    private bool _isMoving;

    protected override void OnFrame()
    {
        if (_isMoving)
            Transform.Position = Calc.Lerp((Vector2)Transform.Position, _targetPosition, _speed * Clock.FrameTime);
    }

    protected override void OnDisable() => StopMove();

    /// <summary>Changes the target of a movement that has begun.</summary>
    public void SetPosition(Vector2 position) => _targetPosition = position;

    public void BeginMove(Vector2 target)
    {
        SetPosition(target);
        _isMoving = IsRunning;
    }

    public void StopMove() => _isMoving = false;
}
