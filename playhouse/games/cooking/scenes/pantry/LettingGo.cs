/*
 * Links the release of carried food to whatever lies around it. A circle cast collects the
 * colliders, and their identifiers decide the answer: the vessel sets off the food's own task
 * action, and a guest answers through its Tickles.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>What happens where food is let go.</summary>
internal static class LettingGo
{
    /// <summary>
    /// With no distance the circle is not swept, so it finds only what is within 0.5 of the food.
    /// </summary>
    private static readonly CircleRayCastData _around = new() { _maxRayRadius = 0.5f, _maxRayDistance = 0, _defaultRaycastHitArraySize = 20 };

    /// <summary>Guests giggle, and the vessel takes it.</summary>
    public static void FallsInto(this Food food, CafeId vessel)
    {
        var thing = food.SceneObject;
        var below = thing.Add(new EventDispatchByCapturedColliders
        {
            _rayCastTrigger = thing.Add(new CircleRayCastTrigger { _circleRayCastData = _around }),
            _eventCollidersData =
            [
                On(vessel, _ => thing.Get<TaskActionInvoker>()!.DoAction()),
                On(Guests.Ids, static guest => guest.Get<Tickles>()!.Answer()),
            ],
        });
        food._carriable._letGo.Add(_ => below.DispatchEventByCollider());
    }

    /// <summary>
    /// Pairs identifiers with an answer, which receives the object that owns the collider.
    /// </summary>
    private static EventColliderData On(IdentifiersData who, Action<SceneObject> answer)
    {
        var data = new EventColliderData { _identifiersData = who };
        data._collider2DEvent.Add(collider => answer(collider.SceneObject));
        return data;
    }
}
