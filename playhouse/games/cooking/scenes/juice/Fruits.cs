using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes what goes into the blender, and the boot that it doesn't like.</summary>
internal static class Fruits
{
    private const float SizeInJug = 0.85f;

    private static readonly CircleRayCastData _around = new() { _maxRayRadius = 0.5f, _maxRayDistance = 0, _defaultRaycastHitArraySize = 20 };

    public static Food Make(CafeId taste, Cafe cafe, Blender blender)
    {
        var food = Foods.Make(taste, cafe, blender._food, lid: blender._rim.Position + new Vector3(0, 0.7f), SizeInJug);
        var thing = food.SceneObject;
        var place = thing.Add(new IngredientsPositionSetter { _positionSetter = food });
        var leap = thing.Add(new PermittedAction { _filter = blender._isOpen });
        leap._permittedEvent.Add(() => Blender.Jumping.Dispatch(1));
        leap._permittedEvent.Add(place.SetPosition);
        leap._permittedEvent.Add(() => CafeSignals.Send<BarChannel.IngredientSentToBlender>(thing));
        leap._notPermittedEvent.Add(food.HopBack);
        food._landed.Add(() => blender.Take(food));

        var reactions = thing.Add(new TaskActionVisualizer());
        reactions._correctAction.Add(leap.DoAction);
        reactions._wrongAction.Add(taste == CafeId.Boot ? leap.DoAction : food.HopBack);

        var below = thing.Add(new BarItemsCapturedColliderDispatcher
        {
            _rayCastTrigger = thing.Add(new CircleRayCastTrigger { _circleRayCastData = _around }),
            _eventCollidersData =
            [
                On(CafeId.Juice, static glass => glass.Get<Tickles>()!.Answer()),
                On(Guests.Ids, static guest => guest.Get<Tickles>()!.Answer()),
                On(CafeId.Blender, _ => thing.Get<TaskActionInvoker>()!.DoAction()),
            ],
        });
        food._carriable._letGo.Add(_ => below.DispatchEventByCollider());
        return food;
    }

    private static EventColliderData On(IdentifiersData who, Action<SceneObject> answer)
    {
        var data = new EventColliderData { _identifiersData = who };
        data._collider2DEvent.Add(collider => answer(collider.SceneObject));
        return data;
    }
}
