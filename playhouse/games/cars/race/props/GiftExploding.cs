namespace Playhouse.Games.Cars;

/// <summary>A present that bursts open as the car comes.</summary>
public sealed class GiftExploding : Component, ITriggerEnter
{
    /// <summary>It stands beside the present, which hides itself.</summary>
    internal ParticleEmitter explode = null!;

    /// <inheritdoc cref="explode"/>
    internal SoundSource? soundFX;

    private const float Push = 0.7f;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag != ConstantsCars.Car)
            return;
        explode.Force.X = other.Body?.Velocity.X < 0 ? -Push : Push;
        explode.Play();
        soundFX?.Play();
        SceneObject.Active = false;
    }
}
