using Playhouse.Gameplay;

namespace Playhouse.Games.ColoringByTask;

/// <summary>Particles that can be led, and switched on and off. What is in the air finishes.</summary>
internal interface IParticleConfigurable : IPositionSetter, IProvider<ParticleEmitter?>
{
    void EnableEmissions();

    void DisableEmissions();
}
