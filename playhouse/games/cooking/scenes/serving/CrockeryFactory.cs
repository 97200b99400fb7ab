using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Wires glasses and bowls.</summary>
internal static class CrockeryFactory
{
    /// <param name="thing">An object that has a touch reaction and a sorting group.</param>
    /// <param name="emptying">The guest's movement that empties it.</param>
    public static Crockery AddCrockery(
        this SceneObject thing, Cafe cafe, CookingVisualizationProvider serving, CafeId kind, string emptying)
    {
        var isFull = thing.Add(new DefaultFilter { _permissionState = false });
        var dish = thing.AddDish(cafe, serving, kind);
        var crockery = thing.Add(new Crockery
        {
            _dish = dish,
            _delivery = thing.Add(new Delivery { _dish = dish, _hand = thing.Draggable(isFull) }),
            _touch = thing.Get<TouchReaction>()!,
            _attachment = thing.Add(new ItemAttachment { _targetTransform = thing.Transform, _attachDuration = 0.2f }),
            _meal = thing.Add(new EatReactionDispatcher { _mealId = thing.Get<ObjectIdentifier>()! }),
            _isFull = isFull,
            _emptying = emptying,
        });
        thing.OnClick(_ => crockery.FlyToGuest());
        return crockery;
    }
}
