using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes what goes into the blender, and the boot that it doesn't like.</summary>
internal static class Fruits
{
    private const float SizeInJug = 0.85f;

    public static PantryFood Make(CafeId taste, Cafe cafe, Blender blender)
    {
        var food = FoodFactory.Make(taste, cafe, blender._food, blender.Lid, SizeInJug);
        var thing = food.SceneObject;
        var place = thing.Add(new IngredientsPositionSetter { _positionSetter = food });
        food._landed.Add(() => blender.Take(food));
        food.FallsInto(CafeId.Blender, new BarItemsCapturedColliderDispatcher());

        var leap = thing.Add(new PermittedAction { _filter = blender._isOpen });
        leap._permittedEvent.Add(() => IngredientJumpingFilter.Jumping.Dispatch(1));
        leap._permittedEvent.Add(place.SetPosition);
        leap._permittedEvent.Add(() => CafeSignals.Send<BarChannel.IngredientSentToBlender>(thing));
        leap._notPermittedEvent.Add(food.HopBack);
        food.AddReactions(leap.DoAction);
        return food;
    }
}
