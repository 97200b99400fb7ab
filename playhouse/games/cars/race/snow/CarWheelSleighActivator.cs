/*
 * Fits chosen wheels with all that a snow track needs and takes it off again. For each wheel it
 * adds two upright guide points, a direction, a ground sensor and the track that reads them, and
 * keeps them as one item. The list of items is also the mark that tracks exist, so removing must
 * empty it before adding works again.
 */
namespace Playhouse.Games.Cars;

/// <summary>Lets the wheels of a car leave tracks in the snow.</summary>
public sealed class CarWheelSleighActivator : Component
{
    // A car that turns back sees that much of the road ahead.
    private const float DestroyDistance = 60;
    private const float PointOffset = 0.4f;
    private const float TrackWheelScaler = 1.05f;

    private readonly List<CarWheelSleighItem> _items = [];

    /// <summary>Gives its wheels their tracks, if they have none yet.</summary>
    public void AddSleighTracks()
    {
        if (_items.Count == 0 && Get<CarWheel>() is { } car)
            _items.AddRange(WheelsWithTracks(car).Select(BuildSleighItem));
    }

    public void RemoveSleighTracks()
    {
        foreach (var item in _items)
            item.Destroy();
        _items.Clear();
    }

    internal CarWheelSleighItem BuildSleighItem(SceneObject wheel)
    {
        // A wheel without a circle collider counts as 0 wide, and so does its track.
        var diameter = (wheel.Get<CircleCollider>()?.Radius ?? 0) * wheel.Transform.Scale.X * 2;
        var front = AddPoint(wheel, "front", below: 0);
        // With radius 0.5 and scale 1 the diameter is 1, so this point lies 0.6 below the centre.
        var back = AddPoint(wheel, "back", below: diameter - PointOffset);
        var track = new SleighTrack
        {
            _destroyDistance = DestroyDistance,
            TrackWidth = diameter * TrackWheelScaler,
            TrailMaterial = SnowMask.MakeMaterial(SnowMask.Before),
            ForwardFrontPoint = front.Transform,
            BackwardFrontPoint = front.Transform,
            ForwardBackPoint = back.Transform,
            BackwardBackPoint = back.Transform,
            ForegroundTrailColor = Color.Parse("#fffdff"),
            BackgroundTrailColor = Color.Parse("#a9c2f1"),
            ForegroundSortingOrder = 6,
            BackgroundSortingOrder = -1,
        };
        // These come before the track, which looks both up on its object when it starts.
        var (direction, onGround) = (wheel.Add(new SleighDirection()), wheel.Add(new SleighOnGround()));
        return new(wheel.Add(track), direction, onGround, front, back);
    }

    /// <summary>The first two of a car with four.</summary>
    private static IEnumerable<SceneObject> WheelsWithTracks(CarWheel car) =>
        from joint in car.wheels.Take(car.wheels.Length switch { 3 => 3, 2 or 4 => 2, _ => 0 })
        where joint.Connected != null
        select joint.Connected!.SceneObject;

    private static SceneObject AddPoint(SceneObject wheel, string name, float below)
    {
        var point = wheel.Add(name);
        // Move it first: SleighFixRotation remembers the offset from the parent when it wakes.
        point.Transform.Position -= new Vector3(0, below);
        point.Add(new SleighFixRotation());
        return point;
    }
}
