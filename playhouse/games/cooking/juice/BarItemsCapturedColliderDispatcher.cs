/*
 * Goes once through the colliders that the ray cast finds, keeps the closest with event data, and
 * raises that event or else the default one.
 */
namespace Playhouse.Games.Cooking;

/// <summary>Raises the event of the nearest item around its object.</summary>
public sealed class BarItemsCapturedColliderDispatcher : EventDispatchByCapturedColliders
{
    public override void DispatchEventByCollider()
    {
        var (nearest, found, least) = ((Collider?)null, (EventColliderData?)null, float.MaxValue);
        foreach (var collider in _rayCastTrigger.RayCastDetect(Transform))
        {
            var distance = Vector2.Distance(collider.Transform.Position, Transform.Position);
            // A collider without data leaves the record as it is, so it can't hide a usable one
            // farther off.
            if (distance < least && FindData(collider) is { } data)
            {
                nearest = collider;
                found = data;
                least = distance;
            }
        }
        if (found != null)
            found.Collider2DEvent.Raise(nearest!);
        else
            _defaultEvent.Raise();
    }
}
