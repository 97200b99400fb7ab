namespace Playhouse.Games.Cars;

/// <summary>Plays its source from the start when the car comes by.</summary>
public sealed class SoundOnTrigger : Component, ITriggerEnter
{
    private SoundSource _audioSource = null!;

    protected override void OnWake() => _audioSource = Get<SoundSource>()!;

    public void OnTriggerEnter(Collider other)
    {
        if (other.SceneObject.Tag == ConstantsCars.Car)
            _audioSource.Play();
    }
}
