namespace Playhouse.Gameplay;

/// <summary>Moves its object steadily along the object's own axes. It rests while the object is inactive.</summary>
public sealed class DirectionMover : Component, IMovementBehaviour
{
    internal MovementData _movementData = null!;

    private bool _isMoving;

    protected override void OnFrame()
    {
        if (_isMoving)
            Transform.Position += Transform.Rotation * (_movementData.Direction * (_movementData.Speed * Clock.FrameTime));
    }

    public void Begin() => _isMoving = true;

    public void End() => _isMoving = false;
}
