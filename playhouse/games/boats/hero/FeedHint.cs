using Playhouse.Gameplay;

namespace Playhouse.Games.Boats;

/// <summary>Shows a child who rests beside food that the hero eats it: once on each trip, and never to one who has fed him.</summary>
internal sealed class FeedHint : SeaHint<ObjectDrag>
{
    /// <summary>Units around the boat in which food is seen.</summary>
    private const float Reach = 7;
    private const float CarrySeconds = 1.4f;

    private readonly Collider[] _near = new Collider[16];
    private bool _isKnown;

    protected override void OnWake() => _newcomerPause = 4;

    protected override ObjectDrag? Find(BoatDrag boat)
    {
        if (_isKnown || HeroEat.instance is not { isActive: true, HasEaten: false })
            return null;
        return IsNear(Shown, boat) ? Shown : FindFood(boat);
    }

    protected override void Show(ObjectDrag food) => _hand.Drag(food.Transform, HeroEat.instance!.mouthPosition, CarrySeconds);

    protected override void Hide()
    {
        base.Hide();
        _isKnown = true;
    }

    private ObjectDrag? FindFood(BoatDrag boat)
    {
        var count = ColliderQuery.Overlap(boat.Transform.Position, Reach, _near, 1 << Layers.LooseThings);
        foreach (var thing in _near.AsSpan(0, count))
            if (thing.Get<ObjectDrag>() is { } food && IsNear(food, boat))
                return food;
        return null;
    }

    private static bool IsNear(ObjectDrag? thing, BoatDrag boat) =>
        thing.Alive() is { IsEatable: true, isActive: true, isDroppedToBoat: false } food
        // What lies on an island can't be taken from the sea.
        && food.SceneObject.GetAbove<Island>() == null
        && Vector2.Distance(food.Transform.Position, boat.Transform.Position) <= Reach && ((HandTarget)food.Transform).IsInSight;
}
