namespace Playhouse.Games.Planes;

/// <summary>
/// Seems to stand along the way again and again, at even distances without end, and at the height of whoever comes. There is one, which
/// moves on while it is out of sight.
/// </summary>
internal sealed class RecurringPlace : Component
{
    internal Transform _camera = null!;

    /// <summary>Where the first one stands.</summary>
    internal float _first;
    internal float _apart = 320;

    // The heights between which it stands.
    internal float _lowest;
    internal float _highest;

    /// <summary>The distance from the camera at which the widest view shows nothing of it yet.</summary>
    private const float Unseen = 24;

    protected override void OnWake() => GoNearCamera();

    protected override void OnStart() => ListenUntilDestroyed(PlaneLandingController.onLanding, StayOffPhoto);

    protected override void OnFrame() => GoNearCamera();

    /// <summary>The distance from this x to the nearest place at which it seems to stand.</summary>
    public float WayFrom(float x) => MathF.Abs(x - NearestTo(x));

    private void GoNearCamera()
    {
        var (x, y, _) = _camera.Position;
        // A climb may go on until the plane is there, or not.
        y += (PlaneData.instance?.currentPlaneBehaviour.Alive()?.Direction.Y ?? 0) * Unseen * 2 / 3;
        var place = Transform.Position with { X = NearestTo(x) };
        // In whole units, so that it seldom moves.
        if (WayFrom(x) > Unseen)
            place.Y = Calc.Clamp(MathF.Round(y), _lowest, _highest);
        if (place != Transform.Position)
            Transform.Position = place;
    }

    /// <summary>The plane rolls on to its hangar: what is seen now falls behind, what is ahead would hang over it.</summary>
    private void StayOffPhoto() => SceneObject.Active = WayFrom(_camera.Position.X) <= Unseen;

    private float NearestTo(float x) => _first + _apart * MathF.Round((x - _first) / _apart);
}
