using Playhouse.Gameplay;

namespace Playhouse.Games.Cooking;

/// <summary>Wires what can be served.</summary>
internal static class DishFactory
{
    private const float FlightTime = 0.55f;
    private const float Reach = 0.7f;

    private static CircleRayCastData Around => new()
    {
        _maxRayRadius = Reach,
        _maxRayDistance = 0,
        _raycastHitLayerMask = 1 << Layers.Guests,
    };

    /// <summary>
    /// Lets guests eat it. The room says how it is carried: it calls <see cref="Dish.PickUp"/>, <see cref="Dish.Release"/> and, for a
    /// tap, <see cref="Dish.FlyToGuest"/>. It says by <see cref="Dish._served"/> what the guest does with it.
    /// Reactions that it has already are played.
    /// </summary>
    /// <param name="serving">The room's queue.</param>
    /// <param name="pulled">What leads it to a guest; by default itself.</param>
    public static Dish AddDish(
        this SceneObject thing, Cafe cafe, CookingVisualizationProvider serving, CafeId kind, Transform? pulled = null)
    {
        // Mouths open for what touches them.
        if (thing.Get<TouchArea>() == null)
            thing.Add<TouchArea>();
        var identifier = thing.Add(new ObjectIdentifier { _identifiersData = new IdentifiersData() });
        identifier.List(kind);
        var answer = thing.Add(new CollidedTaskActionInvoker());
        var detector = thing.Add(new PlayerDetectedEventInvoker
        {
            _rayCastTrigger = thing.Add(new CircleRayCastTrigger { _circleRayCastData = Around }),
            _playerIdentifiersData = Guests.Ids,
            _taskActionVisualizer = thing.Get<TaskActionVisualizer>(),
        });
        thing.Add(new DefaultEatable());
        thing.Add(new GlobalGameplayActionTransmitter { _actionInvoker = answer, _objectIdentifier = identifier });
        var dish = thing.Add(new Dish
        {
            _hold = thing.Add(new DraggableObject()),
            _eyes = thing.Add(new WatchingEyesInvoker()),
            _detector = detector,
            _flight = thing.Add(new TweenMover { _target = pulled ?? thing.Transform, _duration = FlightTime }),
            _cafe = cafe,
            _kind = kind,
        });

        // Only the guest whom the detector found: one that refuses the dish must not count for it.
        detector._detected.Add(guest => answer.CacheIdentifier(guest.Get<IObjectIdentifier>()!));
        detector._detected.Add(_ => answer.DoAction());
        detector._detected.Add(guest => cafe.Wishes.Judge(guest, identifier));
        detector._detected.Add(dish._served.Raise);
        // Those whom it touched too.
        var mouths = thing.Add(new OpenMouthStateDisabler());
        detector._detected.Add(guest => CloseMouths(cafe.Guests.Where(other => other != guest)));
        detector._detected.Add(_ => mouths.DisableOpenMouthState());
        detector._notDetected.Add(() => CloseMouths(cafe.Guests));
        detector._notDetected.Add(answer.DoAction);
        detector._notDetected.Add(dish._refused.Raise);
        serving.OnSpawnedObject(thing);
        return dish;
    }

    private static void CloseMouths(IEnumerable<SceneObject> guests)
    {
        foreach (var guest in guests)
        {
            var animator = guest.Get<CommonCharacterAnimator>()!;
            if (animator.IsOpenMouth)
                animator.CloseMouth();
            else
                // One that chews would open it afterwards, for nothing.
                animator.ResetTrigger(animator._openMouthTrigger);
        }
    }

    /// <summary>Makes these all that it is known by, besides the guests to whom it can be served.</summary>
    public static void List(this ObjectIdentifier dish, params IEnumerable<CafeId> kindAndTastes) =>
        dish.IdentifiersData.SetSelectedIdentifiers([.. Guests.Ids.SelectedIdentifiers, .. kindAndTastes.Select(id => (int)id)]);
}
