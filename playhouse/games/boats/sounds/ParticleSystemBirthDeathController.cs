/*
 * Compares the emitter's particle count with that of the previous step and raises an event for the
 * difference.
 */
namespace Playhouse.Games.Boats;

/// <summary>Raises an event when particles appear, and one when they die.</summary>
public class ParticleSystemBirthDeathController : Component
{
    internal readonly SceneEvent _onParticleBirth = new();
    internal readonly SceneEvent _onParticleDeath = new();

    private ParticleEmitter _particles = null!;
    private int _numberOfParticles;

    protected override void OnStart() => _particles = Get<ParticleEmitter>()!;

    protected override void OnStep()
    {
        var count = _particles.Count;
        // Raised once per step whatever the number: 5 to 3 is one death event, and equal births
        // and deaths raise none.
        if (count < _numberOfParticles)
            _onParticleDeath.Raise();
        else if (count > _numberOfParticles)
            _onParticleBirth.Raise();
        _numberOfParticles = count;
    }
}
