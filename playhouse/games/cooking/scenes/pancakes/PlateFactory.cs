/*
 * Builds one complete plate for a PlateStand, which calls it through its _make whenever a fresh
 * plate is due. AddTo first gives the object its dish and pile, then gathers the parts into a
 * Plate, and only after that wires touch and toppings, as both need those parts. Touches go back
 * to the stand, since it knows what is still in the air. The plate joins the stand's object last,
 * fully wired.
 */
using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Makes plates.</summary>
internal static class PlateFactory
{
    private const int MaxPancakes = 8;

    private static readonly ScalingBehaviourData _wave = new() { _oncePieceScaleDuration = 0.045f };

    /// <summary>
    /// The drawing is squashed to 1.03 of its width and 0.92 of its height, then returns to its own
    /// size.
    /// </summary>
    private static readonly ScaleData _give = new() { _scales = [(1.03f, 0.92f), (1, 1)], _duration = 0.25f };

    public static Plate AddTo(PlateStand stand, Cafe cafe, CookingVisualizationProvider serving)
    {
        var picture = Content.Figure("plate");
        // The first step up from the plate's own place leads to its seat.
        var toPlace = new Vector2(0, picture.Get<Figure>()!.Part("seat").Transform.LocalPosition.Y - PancakeFactory.Step);
        var thing = new SceneObject("Plate", new SortingGroup { Order = PancakeSortingOrders.Plate }, new BoxColliderConfigurator(),
            new BoxCollider { Size = (3.1f, 1.3f), Offset = (0, 0.1f), IsTrigger = true });
        // Takes back the shift of the parent, so the drawing keeps to the stand's origin. If the
        // seat were at 0.5 and a step 0.2, the plate would go to 0.3, the drawing to -0.3 within
        // it, and the first step up would reach 0.5.
        thing.Add(picture, at: -toPlace);
        StandingShadow.AddTo(picture, width: 3.2f);

        var dish = thing.AddDish(cafe, serving, CafeId.Pancakes);
        var identifier = thing.Get<ObjectIdentifier>()!;
        var give = new BounceScaler { _selfTransform = picture.Transform, _scaleData = _give };
        var stack = dish.AddPile(MaxPancakes, PancakeFactory.Step, lastBounce: give);
        // Nothing here adds this player directly, so the lookup must stay behind the calls that
        // equip the object.
        var wave = thing.Get<SequencedDelayedAnimationPlayer>()!;
        wave._scaleData = _wave;

        var plate = thing.Add(new Plate
        {
            _stack = stack,
            _dish = dish,
            _identifier = identifier,
            _delivery = thing.Add(new Delivery
            {
                _dish = dish,
                _hand = thing.Draggable(thing.Add(new ObjectStackFilter { _objectStack = stack })),
            }),
            _picture = picture.Transform,
            _surface = thing.Add("Surface", at: (0, PancakeFactory.Surface), new BoxCollider { Size = (2.1f, 0.3f), IsTrigger = true }),
            _wave = wave,
            _reaction = thing.Add(new StackReactionDispatcher { _mealId = identifier, _objectStack = stack }),
            _toFoot = -toPlace,
        });
        AddTouch(thing, picture, stand, stack);
        AddToppings(thing, picture, plate);

        stack._onPieceAddedToStack.Add(plate.Grow);
        stand.SceneObject.Add(thing, at: toPlace);
        return plate;
    }

    /// <summary>The topmost piece answers a finger, and a click serves the plate.</summary>
    private static void AddTouch(SceneObject thing, SceneObject picture, PlateStand stand, ConfigurableObjectsStack stack)
    {
        var top = thing.Add(new LastObjectCaller { _configurableObjects = stack });
        thing.OnTap(_ => top.DispatchLastObject());
        thing.Add(new ObjectListener())._currentObjectDispatched.Add(() =>
        {
            // Ends a swing that still runs, so that quick taps do not add up to a lasting tilt.
            Tweens.Finish(picture.Transform);
            picture.Transform.PunchTurn(7, 0.6f, swings: 6);
        });
        // The stand holds the request back while pancakes or bottles are under way, and repeats it
        // when they are done.
        thing.OnClick(_ => stand.Serve());
        thing.Add(new PointerUpProxy())._pointerUp.Add(_ => stand.CheckPancakes());
    }

    /// <summary>Brings what hits the surface onto the topmost piece.</summary>
    private static void AddToppings(SceneObject thing, SceneObject picture, Plate plate)
    {
        // They are drawn for pancakes, from which they may run down.
        var puddle = picture.Get<Figure>()!.Part("decal").Transform;
        puddle.Scale = (0.92f, 0.52f, 1);
        thing.TakesToppings(surface: puddle);

        // Runs when a skin comes into the slot below. That slot must carry Toppings.Slot, the same
        // identifier that the skins' parts name.
        var listing = thing.Add(new SimpleAction());
        listing._actionInvoked.Add(plate.ListToppings);
        plate._surface.Layer = Layers.Pancakes;
        plate._surface.Add(new Skin { _slots = [new Slot { _identifier = Toppings.Slot, _target = thing, _skinChangedAction = listing }] });
    }
}
