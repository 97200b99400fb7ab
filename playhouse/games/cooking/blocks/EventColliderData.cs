using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What happens when something with these numbers is captured.</summary>
public sealed class EventColliderData
{
    internal IdentifiersData _identifiersData = new();
    internal readonly SceneEvent<Collider> _collider2DEvent = new();

    public IdentifiersData IdentifiersData => _identifiersData;
    public SceneEvent<Collider> Collider2DEvent => _collider2DEvent;
}
