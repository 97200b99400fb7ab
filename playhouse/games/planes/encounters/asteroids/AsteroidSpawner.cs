namespace Playhouse.Games.Planes;

/// <summary>A place in the sky: an asteroid falls past the plane that comes through it, once in a while.</summary>
public sealed class AsteroidSpawner : Component, ITriggerEnter
{
    internal FallingAsteroid _asteroid = null!;

    /// <summary>Seconds from one fall to the next, at least.</summary>
    internal float _updateDelay = 5;

    private float _elapsed;

    protected override void OnStep() => _elapsed += Clock.FrameTime;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsPlane() || _asteroid.SceneObject.Active || _elapsed < _updateDelay)
            return;
        _asteroid.SceneObject.Active = true;
        _elapsed = 0;
    }
}
