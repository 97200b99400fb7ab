/*
 * Passes triggers and solid contacts to the same two hooks, which subclasses override, and drops
 * whatever IsPlane refuses.
 */
namespace Playhouse.Games.Planes;

/// <summary>Feels the plane come and go.</summary>
public class HeroTriggerDetector : Component, ITriggerEnter, ITriggerExit, IContactEnter, IContactExit
{
    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            ProcessTriggerEnterEvent();
    }

    public void OnTriggerExit(Collider other)
    {
        // IsPlane is false for a collider that is gone, so a plane removed while inside gives no
        // exit event.
        if (other.IsPlane())
            ProcessTriggerExitEvent();
    }

    public void OnContactEnter(Contact contact) => OnTriggerEnter(contact.Other);

    public void OnContactExit(Contact contact) => OnTriggerExit(contact.Other);

    protected virtual void ProcessTriggerEnterEvent() { }

    protected virtual void ProcessTriggerExitEvent() { }
}
