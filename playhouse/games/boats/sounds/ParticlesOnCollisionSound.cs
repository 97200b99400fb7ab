using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>Sounds once for each particle that ends, while the boat is near.</summary>
public sealed class ParticlesOnCollisionSound : Component, ITriggerEnter, ITriggerExit
{
    private ParticleEmitter _particleSystem = null!;
    private Sound _sound = null!;
    private int _currentNumberOfParticles;
    private bool _canPlaySound;

    protected override void OnWake() => (_particleSystem, _sound) = (Get<ParticleEmitter>()!, Get<Sound>()!);

    protected override void OnFrame()
    {
        var died = _currentNumberOfParticles - _particleSystem.Count;
        _currentNumberOfParticles = _particleSystem.Count;
        for (; _canPlaySound && died > 0; died--)
            _sound.PlaySound();
    }

    public void OnTriggerEnter(Collider other) => Listen(other, true);

    public void OnTriggerExit(Collider other) => Listen(other, false);

    private void Listen(Collider other, bool isNear)
    {
        if (other.Alive()?.SceneObject.Tag == ConstantsBoat.boatTag)
            _canPlaySound = isNear;
    }
}
