namespace Playhouse.Gameplay;

/// <summary>Tells what touches its object no more. It may be gone already.</summary>
public sealed class CollisionExitProxy : Component, IContactExit
{
    internal readonly SceneEvent<Contact> _exited = new();

    public void OnContactExit(Contact contact) => _exited.Raise(contact);
}
