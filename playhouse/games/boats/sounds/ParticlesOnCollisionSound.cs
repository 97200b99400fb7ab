/*
 * Counts how many particles fewer there are than in the previous frame and plays the sound that
 * many times, provided the boat is inside the trigger.
 */
using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>Plays a sound for each particle that dies while the boat is near.</summary>
public sealed class ParticlesOnCollisionSound : Component, ITriggerEnter, ITriggerExit
{
    private ParticleEmitter _particleSystem = null!;
    private Sound _sound = null!;
    private int _currentNumberOfParticles;
    private bool _canPlaySound;

    protected override void OnWake()
    {
        _particleSystem = Get<ParticleEmitter>()!;
        _sound = Get<Sound>()!;
    }

    protected override void OnFrame()
    {
        // From 7 to 4 gives 3 sounds; when the count grows this is negative and the loop doesn't
        // run.
        var died = _currentNumberOfParticles - _particleSystem.Count;
        // Kept up to date while the boat is away too, so that its arrival doesn't set off sounds
        // for earlier deaths.
        _currentNumberOfParticles = _particleSystem.Count;
        for (; _canPlaySound && died > 0; died--)
            _sound.PlaySound();
    }

    public void OnTriggerEnter(Collider other) => Listen(other, true);

    public void OnTriggerExit(Collider other) => Listen(other, false);

    private void Listen(Collider other, bool isNear)
    {
        // Other colliders that come or go must not change the flag.
        if (other.IsBoat())
            _canPlaySound = isNear;
    }
}
