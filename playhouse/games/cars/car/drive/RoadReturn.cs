namespace Playhouse.Games.Cars;

/// <summary>Remembers where a car last stood on its road, and sets it back there once it has come below.</summary>
internal sealed class RoadReturn(Body car)
{
    private const int StepsBetweenLooks = 10;
    private const float DropHeight = 2;
    private const float DeepestValley = 200;

    private readonly ColliderHit[] _below = new ColliderHit[32];
    private Vector2 _lastPlace;
    private int _steps;

    /// <summary>Counts the car's present place as one on the road.</summary>
    public void Begin() => _lastPlace = car.Position;

    /// <summary>To be called in each step, though it looks only now and then.</summary>
    /// <returns>There is no road below the car any more.</returns>
    public bool WatchForFall(bool isOnRoad)
    {
        if (++_steps % StepsBetweenLooks != 0)
            return false;
        if (FindRoadBelow() == null)
            return true;
        if (isOnRoad)
            _lastPlace = car.Position;
        return false;
    }

    public void SetBack(WheelJoint[] wheels)
    {
        car.Position = _lastPlace + (0, DropHeight);
        car.Angle = 0;
        car.Stop();
        foreach (var wheel in wheels)
            wheel.Connected!.Stop();
    }

    /// <returns>How high the road is right below the car; null where there is none.</returns>
    public float? FindRoadBelow()
    {
        var count = ColliderQuery.Raycast(car.Position, Vector2.Down, _below, DeepestValley);
        foreach (ref readonly var hit in _below.AsSpan(0, count))
            if (GetOnRoad.IsRoad(hit.Collider))
                return hit.Point.Y;
        return null;
    }
}
