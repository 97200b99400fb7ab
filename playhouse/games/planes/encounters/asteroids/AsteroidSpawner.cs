namespace Playhouse.Games.Planes;

/// <summary>A place in the sky: an asteroid falls past the plane that comes through it, once in a while.</summary>
public sealed class AsteroidSpawner : Component, ITriggerEnter
{
    internal FallingAsteroid _asteroid = null!;

    /// <summary>Seconds from one fall to the next, at least.</summary>
    internal float _updateDelay;

    // Where a fall starts and ends, from the middle of the picture, for a plane that flies to the right.
    internal Vector2 _start = (11, 8);
    internal Vector2 _end = (-8, -8);

    private float _elapsed;

    protected override void OnStep() => _elapsed += Clock.FrameTime;

    protected override void OnDisable()
    {
        _asteroid.SceneObject.Active = false;
        _asteroid.Transform.LocalPosition = Vector3.Zero;
    }

    public void OnTriggerEnter(Collider other)
    {
        if (PlaneHitTrigger.PlaneOf(other) is not { } plane || _asteroid.SceneObject.Active || _elapsed < _updateDelay)
            return;
        var side = new Vector3(plane.GetPlaneDirection(), 1, 1);
        var way = plane.Direction * plane.Velocity * _asteroid._duration;
        _asteroid.SetOffsets(Vector3.Scale(_start, side), Vector3.Scale(_end, side) + (Vector3)way);
        _asteroid.SceneObject.Active = true;
        _elapsed = 0;
    }
}
