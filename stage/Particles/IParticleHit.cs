namespace Stage;

/// <summary>
/// What components beside an emitter implement to hear what its particles hit, see <see cref="ParticleEmitter.HitLayers"/>.
/// </summary>
public interface IParticleHit
{
    /// <summary>Disabled components hear it too.</summary>
    void OnParticleHit(Collider other);
}
