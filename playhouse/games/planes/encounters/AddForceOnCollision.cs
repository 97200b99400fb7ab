namespace Playhouse.Games.Planes;

/// <summary>Flies off the way that the plane flew into it, and the farther the faster that was.</summary>
public sealed class AddForceOnCollision : Component, IContactEnter
{
    internal float _forceOnCollision = 15;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.IsPlane() && PlaneData.instance?.currentPlaneBehaviour is { } plane)
            Get<Body>()!.AddForce(plane.Direction * (plane.Velocity * _forceOnCollision));
    }
}
