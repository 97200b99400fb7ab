namespace Playhouse.Games.Cooking;

/// <summary>Tells what the particles of its object hit.</summary>
public sealed class ParticleCollisionDetector : Component, IParticleHit
{
    internal readonly SceneEvent<SceneObject> _collided = new();

    public void OnParticleHit(Collider other) => _collided.Raise(other.SceneObject);
}
