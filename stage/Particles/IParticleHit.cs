namespace Stage;

/// <summary>What components beside an emitter implement to hear what its particles hit, see <see cref="ParticleEmitter.HitLayers"/>.</summary>
public interface IParticleHit
{
    void OnParticleHit(Collider other);
}
