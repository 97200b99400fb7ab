namespace Playhouse.Games.Planes;

/// <summary>Feels fingers, and the plane that flies into it.</summary>
public class HeroTriggerAndTouchDetector : TouchDetector, ITriggerEnter, IContactEnter
{
    public void OnTriggerEnter(Collider other)
    {
        if (other.IsPlane())
            ProcessTriggerEvent();
    }

    public void OnContactEnter(Contact contact) => OnTriggerEnter(contact.Other);

    protected virtual void ProcessTriggerEvent() { }
}
