namespace Playhouse.Gameplay;

/// <summary>Tells what begins to touch its object.</summary>
public sealed class CollisionEnterProxy : Component, IContactEnter
{
    internal readonly SceneEvent<Contact> _entered = new();

    public void OnContactEnter(Contact contact) => _entered.Raise(contact);
}
