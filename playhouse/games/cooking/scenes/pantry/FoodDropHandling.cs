using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Wires what happens when food is dropped: its vessel takes it, and guests whom it hits laugh.</summary>
internal static class FoodDropHandling
{
    private static readonly CircleRayCastData _around = new()
    {
        _maxRayRadius = 0.5f,
        _maxRayDistance = 0,
        _defaultRaycastHitArraySize = 20,
    };

    private static readonly CircleRayCastData _guestsAround = new()
    {
        _maxRayRadius = 0.5f,
        _maxRayDistance = 0,
        _raycastHitLayerMask = 1 << Layers.Guests,
    };

    /// <summary>The vessel takes it. Guests only laugh, and so does a dish, which is known by those who could eat it.</summary>
    /// <param name="below">Decides between several of them; by default the first that is found.</param>
    public static void FallsInto(this PantryFood food, CafeId vessel, EventDispatchByCapturedColliders? below = null)
    {
        var thing = food.SceneObject;
        below = thing.Add(below ?? new EventDispatchByCapturedColliders());
        below._rayCastTrigger = thing.Add(new CircleRayCastTrigger { _circleRayCastData = _around });
        below._eventCollidersData =
        [
            On(vessel, _ => thing.Get<TaskActionInvoker>()!.DoAction()),
            On(Guests.Ids, Laugh),
        ];
        food._draggable._released.Add(_ => below.DispatchEventByCollider());
    }

    /// <summary>Makes a guest laugh on whom the thing is let go.</summary>
    /// <returns>Looks whether there is one.</returns>
    public static EventDispatchByCapturedColliders AmusesGuests(this SceneObject thing) => thing.Add(new EventDispatchByCapturedColliders
    {
        _rayCastTrigger = thing.Add(new CircleRayCastTrigger { _circleRayCastData = _guestsAround }),
        _eventCollidersData = [On(Guests.Ids, Laugh)],
    });

    private static void Laugh(SceneObject guest) => guest.Get<TouchReaction>()!.React();

    private static EventColliderData On(IdentifiersData who, Action<SceneObject> answer)
    {
        var data = new EventColliderData { _identifiersData = who };
        data._collider2DEvent.Add(collider => answer(collider.SceneObject));
        return data;
    }
}
