/*
 * Compares the particle count with that of the frame before, and plays the clip when it has
 * fallen.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Sounds whenever particles go, as when bubbles pop.</summary>
public sealed class ParticlesPlaySoundOnDie : Component
{
    internal SoundClip? clip;

    private ParticleEmitter _particleSystem = null!;
    private int _numberOfParticles;

    protected override void OnStart()
    {
        _particleSystem = Get<ParticleEmitter>()!;
        _numberOfParticles = _particleSystem.Count;
    }

    protected override void OnFrame()
    {
        // One sound a frame: a fall from 5 to 2 plays once.
        if (_particleSystem.Count < _numberOfParticles)
            SoundsPlayer.instance?.PlaySoundOneShot(clip);
        _numberOfParticles = _particleSystem.Count;
    }
}
