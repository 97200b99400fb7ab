namespace Playhouse.Games.Planes;

/// <summary>Flies its object along a curved way once, each time it is switched on.</summary>
public sealed class PathWaypoints : Component
{
    internal Transform[] _wayPoints = [];

    private const float Seconds = 5;

    private Vector3 _start;
    private Vector3[] _wayPointsPosition = [];
    private Tween? _flight;

    protected override void OnWake() => _start = Transform.LocalPosition;

    protected override void OnEnable()
    {
        _wayPointsPosition = [.. _wayPoints.Select(static point => point.Position)];
        _flight = Transform.MoveAlong(_wayPointsPosition, Seconds);
    }

    protected override void OnDisable()
    {
        _flight?.Kill();
        Transform.LocalPosition = _start;
    }
}
