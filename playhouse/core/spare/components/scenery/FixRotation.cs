namespace Playhouse.Core;

/// <summary>Keeps a body within 30 degrees of upright, and gives it a push back from there.</summary>
public sealed class FixRotation : Component
{
    private const float MaxLean = 30;
    private const float Push = 20;

    private Body rb = null!;

    protected override void OnWake() => rb = Get<Body>()!;

    protected override void OnFrame()
    {
        var angle = Transform.Angle;
        if (angle is > MaxLean and < 180)
            PushBack(MaxLean, -Push);
        else if (angle is > 180 and < 360 - MaxLean)
            PushBack(-MaxLean, Push);
    }

    private void PushBack(float angle, float torque)
    {
        rb.AngularVelocity = 0;
        Transform.Angle = angle;
        rb.AddTorque(torque);
    }
}
