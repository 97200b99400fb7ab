namespace Playhouse.Games.Cooking;

/// <summary>Makes a body as heavy and as free as its data say.</summary>
public sealed class RigidBodyParametersSetter : Component
{
    /// <summary>The body to change; by default the one on its own object.</summary>
    internal Body? _rigidbody;
    internal RigidBodyData _parameters = null!;

    public void Set()
    {
        _rigidbody ??= Get<Body>()!;
        _rigidbody.Mass = _parameters.Mass;
        _rigidbody.AngularDrag = _parameters.AngularDrag;
        _rigidbody.Drag = _parameters.LinearDrag;
        _rigidbody.Frozen = _parameters.Constraint;
    }
}
