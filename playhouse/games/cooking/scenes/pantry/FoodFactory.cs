using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes food that a tap sends into its vessel, and that can be carried there.</summary>
internal static class FoodFactory
{
    /// <summary>Sorting order of food on the worktop and in the air, before everything else in the room.</summary>
    public const int Order = CafePlaces.RoomOrder + 20;

    /// <param name="vessel">Parent of the food that has fallen in.</param>
    /// <param name="lid">Place in the world where the food bounces off when there is no room.</param>
    /// <param name="sizeInside">Scale of food inside the vessel.</param>
    /// <returns>A food that answers the tasks of its vessel. The room says where it goes.</returns>
    public static PantryFood Make(CafeId taste, Cafe cafe, SceneObject vessel, Vector2 lid, float sizeInside)
    {
        var thing = Content.Figure(Taste.Of(taste).Name);
        thing.WithTouchReaction(Movements.Squash, "pick-up");
        thing.Add(new PopInOnEnable());
        StandingShadow.AddTo(thing, width: 1.4f, foot: (0.05f, -0.72f));
        thing.Add(new ObjectIdentifier { _identifiersData = taste });
        var (answer, isReady) = (thing.Add(new TaskActionInvoker()), thing.Add(new DefaultFilter()));
        thing.OnClick(_ =>
        {
            cafe.Name(taste);
            answer.DoAction();
        }, isReady);

        var food = new PantryFood
        {
            _taste = taste,
            _vessel = vessel,
            _lid = lid,
            _sizeInside = sizeInside,
            _figure = thing.Get<Figure>()!,
            _group = thing.Add(new SortingGroup { Order = Order }),
            _draggable = thing.Draggable(isReady),
            _isReady = isReady,
        };
        food._draggable._pickedUp.Add(() => cafe.Name(taste));
        GazeTarget.AddTo(food._draggable);
        return thing.Add(food);
    }

    /// <summary>What its vessel takes leaps in, and so does the boot. Anything else bounces off.</summary>
    public static void AddReactions(this PantryFood food, Action leapIn)
    {
        var reactions = food.SceneObject.Add(new TaskActionVisualizer());
        reactions._correctAction.Add(leapIn);
        reactions._wrongAction.Add(food._taste == CafeId.Boot ? leapIn : food.HopBack);
    }
}
