namespace Playhouse.Games.Cars;

/// <summary>Where a finger touches a car: on all that looks like it, with a collider or without.</summary>
internal sealed class CarTouchArea(CarWheel car)
{
    private readonly Collider[] _touched = new Collider[16];

    /// <summary>Its driver counts too, as a child who pats him doesn't want to brake; what only follows the car doesn't.</summary>
    public bool Contains(Vector2 finger)
    {
        var count = ColliderQuery.OverlapPoint(finger, _touched);
        foreach (var collider in _touched.AsSpan(0, count))
            if (collider.SceneObject.GetAbove<CarWheel>() == car && collider.SceneObject.GetAbove<Stalker>() == null)
                return true;
        return IsSeenAt(finger, car.Transform);
    }

    /// <summary>Axles, springs, belts and the load have no collider, and upgrades none in a race.</summary>
    private static bool IsSeenAt(Vector2 place, Transform part)
    {
        var thing = part.SceneObject;
        if (!thing.Active || thing.Get<Stalker>() != null)
            return false;
        if (thing.Get<SpriteRenderer>() is { IsRunning: true } picture && picture.Covers(place))
            return true;
        if (thing.Get<LineRenderer>() is { IsRunning: true } belt && belt.WorldBounds.Covers(place))
            return true;
        for (var i = 0; i < part.Children.Count; i++)
            if (IsSeenAt(place, part.Children[i]))
                return true;
        return false;
    }
}
