namespace Playhouse.Games.ColoringByTask;

/// <summary>Works on particles that it is handed.</summary>
internal interface IParticleSystem
{
    void CacheParticleSystem(ParticleEmitter particles);
}
