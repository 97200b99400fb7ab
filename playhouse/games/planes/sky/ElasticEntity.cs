namespace Playhouse.Games.Planes;

/// <summary>Bounces off the plane, however gently that touches it.</summary>
public sealed class ElasticEntity : Component, IContactEnter
{
    /// <summary>Of the blow.</summary>
    internal float _force = 10;
    internal string _playerTag = ConstantsPlanes.player;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Tag == _playerTag)
            Get<Body>()!.AddImpulse(contact.Normal * _force);
    }
}
