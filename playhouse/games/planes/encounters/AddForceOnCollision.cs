namespace Playhouse.Games.Planes;

/// <summary>Is pushed off by a plane that flies into it, harder the faster the plane is.</summary>
public sealed class AddForceOnCollision : Component, IContactEnter
{
    internal float _forceOnCollision = 15;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.IsPlane() && PlaneData.instance?.currentPlaneBehaviour is { } plane)
            Get<Body>()!.AddForce(plane.Direction * (plane.Velocity * _forceOnCollision));
    }
}
