namespace Playhouse.Games.Cars;

// A car that has come below the road is set back to where it last stood on it.
public sealed partial class CarWheel
{
    private const int StepsBetweenLooks = 10;
    private const float DropHeight = 2;
    private const float DeepestValley = 200;

    private readonly ColliderHit[] _below = new ColliderHit[32];
    private Vector2 _lastPlace;
    private int _steps;

    private void ReturnToRoad()
    {
        if (++_steps % StepsBetweenLooks != 0)
            return;
        var isAboveRoad = FindRoadBelow() != null;
        if (isAboveRoad && CheckWheelOnRoad())
            _lastPlace = rb2d.Position;
        if (isAboveRoad)
            return;
        StopDragCar();
        rb2d.Position = _lastPlace + (0, DropHeight);
        rb2d.Angle = 0;
        rb2d.Stop();
        foreach (var wheel in wheels)
            wheel.Connected!.Stop();
    }

    /// <returns>How high the road is right below the car; null where there is none.</returns>
    internal float? FindRoadBelow()
    {
        var count = ColliderQuery.Raycast(rb2d.Position, Vector2.Down, _below, DeepestValley);
        foreach (ref readonly var hit in _below.AsSpan(0, count))
            if (GetOnRoad.IsRoad(hit.Collider))
                return hit.Point.Y;
        return null;
    }
}
