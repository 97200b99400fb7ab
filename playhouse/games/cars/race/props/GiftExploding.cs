namespace Playhouse.Games.Cars;

/// <summary>A present that bursts open ahead of the car.</summary>
public sealed class GiftExploding : Component, ITriggerEnter
{
    /// <summary>It stands beside the present, which hides itself.</summary>
    internal ParticleEmitter explode = null!;
    internal SoundSource? soundFX;

    private const float Push = 0.7f;

    public void OnTriggerEnter(Collider other)
    {
        var isWheel = other.SceneObject.Name.Contains(ConstantsCars.Wheel, StringComparison.Ordinal);
        if (other.SceneObject.Tag != ConstantsCars.Car && !isWheel)
            return;
        explode.Force.X = other.Body?.Velocity.X < 0 ? -Push : Push;
        explode.Play();
        soundFX?.Play();
        SceneObject.Active = false;
    }
}
