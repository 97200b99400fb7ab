namespace Playhouse.Games.Planes;

/// <summary>Bounces off the plane, however gently that touches it.</summary>
public sealed class ElasticEntity : Component, IContactEnter
{
    /// <summary>The impulse with which it bounces off.</summary>
    internal float _force = 10;
    internal string _playerTag = ConstantsPlanes.player;

    public void OnContactEnter(Contact contact)
    {
        if (contact.Other.SceneObject.Tag == _playerTag)
            Get<Body>()!.AddImpulse(contact.Normal * _force);
    }
}
