namespace Stage;

/// <summary>Pushes its body in every physics step.</summary>
public sealed class ConstantForce : Component
{
    public Vector2 Force { get; set; }

    /// <summary>Along the body's own axes.</summary>
    public Vector2 RelativeForce { get; set; }

    /// <summary>Positive to the left.</summary>
    public float Torque { get; set; }

    protected internal override void OnStep()
    {
        if (Get<Body>() is not { } body)
            return;
        if (Force != default)
            body.AddForce(Force);
        if (RelativeForce != default)
            body.AddRelativeForce(RelativeForce);
        if (Torque != 0)
            body.AddTorque(Torque);
    }
}
