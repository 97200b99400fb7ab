namespace Playhouse.Games.Cars;

/// <summary>Plays its source from the start when the car comes by.</summary>
public sealed class SoundOnTrigger : Component, ITriggerEnter
{
    private SoundSource _audioSource = null!;

    protected override void OnWake() => _audioSource = Get<SoundSource>()!;

    // Its wheels, which come by too, are silent.
    public void OnTriggerEnter(Collider other)
    {
        if (other.Get<CarWheel>() != null)
            _audioSource.Play();
    }
}
