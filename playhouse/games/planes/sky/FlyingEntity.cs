namespace Playhouse.Games.Planes;

/// <summary>Turns smoothly to where it is told to go, flies that way, and never flies upside down.</summary>
public sealed class FlyingEntity : FlyingEntityBase
{
    private BirdMode _mode;

    protected override void OnFrame()
    {
        if (_mode == BirdMode.None)
            return;
        Turn();
        if (_mode == BirdMode.Fly)
            Move(Direction);
    }

    public void SetMode(BirdMode mode) => _mode = mode;

    private void Turn()
    {
        if (DirectionTarget != Vector2.Zero)
        {
            var share = Calc.Clamp01(Clock.FrameTime * _angularVelocityFactor);
            Transform.LocalRotation = Quaternion.Slerp(Transform.LocalRotation, PlaneBehaviour.RotationOf(DirectionTarget), share);
        }
        Direction = (Vector2)(Transform.LocalRotation * Vector3.Right);
        Transform.Scale = (1, Direction.X > 0 ? 1 : -1, 1);
    }
}
