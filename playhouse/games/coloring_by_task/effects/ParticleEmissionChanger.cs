namespace Playhouse.Games.ColoringByTask;

/// <summary>Switches an emitter between its own rate and another one.</summary>
internal sealed class ParticleEmissionChanger : Component, IParticleSystem
{
    /// <summary>Particles a second.</summary>
    internal float _emissionValue;

    private ParticleEmitter? _particles;
    private float _defaultEmission;

    public void CacheParticleSystem(ParticleEmitter particles)
    {
        _particles = particles;
        _defaultEmission = particles.Rate;
    }

    public void EnableEmissions() => _particles?.Rate = _emissionValue;

    public void DisableEmissions() => _particles?.Rate = _defaultEmission;
}
