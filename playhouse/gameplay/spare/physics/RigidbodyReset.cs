namespace Playhouse.Gameplay;

/// <summary>Stops a body on its way. It may go on turning.</summary>
public sealed class RigidbodyReset : Component
{
    internal Body _rigidbody2D = null!;

    /// <summary>The inertia becomes 1, whatever its shape and mass.</summary>
    public void ResetRigid()
    {
        _rigidbody2D.Velocity = Vector2.Zero;
        _rigidbody2D.Inertia = 1;
    }
}
