/*
 * Sets the kind of one body. The methods without parameters go through SetBodyType, so that events
 * without arguments can choose a kind too.
 */
namespace Playhouse.Gameplay;

/// <summary>Changes by events what may move a body.</summary>
public sealed class RigidbodyTypeSetter : Component
{
    internal Body _rigidbody = null!;

    public void SetBodyDynamic() => SetBodyType(BodyKind.Dynamic);

    public void SetBodyKinematic() => SetBodyType(BodyKind.Kinematic);

    public void SetBodyStatic() => SetBodyType(BodyKind.Static);

    public void SetBodyType(BodyKind type) => _rigidbody.Kind = type;
}
