namespace Playhouse.Games.Cars;

/// <summary>A row of traffic cones that spray sparks whenever the car comes by.</summary>
public sealed class ConesFirework : Component, ITriggerEnter
{
    internal ParticleEmitter ConeFirework = null!;
    internal ParticleEmitter ConeFirework1 = null!;
    internal ParticleEmitter ConeFirework2 = null!;
    internal ParticleEmitter ConeFirework3 = null!;
    internal SoundSource ConeSound = null!;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car)
            return;
        ConeFirework.Play();
        ConeFirework1.Play();
        ConeFirework2.Play();
        ConeFirework3.Play();
        ConeSound.Play();
    }
}
