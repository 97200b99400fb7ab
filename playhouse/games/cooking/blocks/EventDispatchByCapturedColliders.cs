using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Looks for what lies around its object, and raises the event of the first that has one.</summary>
public class EventDispatchByCapturedColliders : Component
{
    internal IRayCastTrigger _rayCastTrigger = null!;
    internal EventColliderData[] _eventCollidersData = [];

    /// <summary>Raised when nothing was found that has an event.</summary>
    internal readonly SceneEvent _defaultEvent = new();

    public virtual void DispatchEventByCollider()
    {
        foreach (var collider in _rayCastTrigger.RayCastDetect(Transform))
        {
            if (FindData(collider) is not { } data)
                continue;
            data.Collider2DEvent.Raise(collider);
            return;
        }
        _defaultEvent.Raise();
    }

    private protected EventColliderData? FindData(Collider collider) => collider.SceneObject.Get<IObjectIdentifier>() is { } identifier
        ? Array.Find(_eventCollidersData, data => data.IdentifiersData.Compare(identifier.Identifiers))
        : null;
}
