namespace Playhouse.Games.Boats;

/// <summary>Plays a sound when particles appear and when they die, while the boat is near.</summary>
public sealed class ParticlesSoundOnBirthDeath : ParticleSystemBirthDeathController, ITriggerEnter, ITriggerExit
{
    internal float _volumeBirth = 0.35f;
    internal SoundClip[] _birthSoundClips = [];
    internal float _volumeDeath = 0.2f;
    internal SoundClip[] _deathSoundClips = [];

    private SoundSource _audioSource = null!;

    protected override void OnWake() => _audioSource = Get<SoundSource>()!;

    public void OnTriggerEnter(Collider other)
    {
        if (!other.IsBoat())
            return;
        // The boat may have been taken away from here without leaving.
        FallSilent();
        _onParticleBirth.Add(SoundBirth);
        _onParticleDeath.Add(SoundDeath);
    }

    public void OnTriggerExit(Collider other)
    {
        if (other.IsBoat())
            FallSilent();
    }

    private void FallSilent()
    {
        _onParticleBirth.Remove(SoundBirth);
        _onParticleDeath.Remove(SoundDeath);
    }

    private void SoundBirth() => Play(_birthSoundClips, _volumeBirth);

    private void SoundDeath() => Play(_deathSoundClips, _volumeDeath);

    private void Play(SoundClip[] clips, float volume)
    {
        if (_audioSource.Enabled && clips.Length > 0)
            _audioSource.PlayOnce(Chance.Pick(clips), volume);
    }
}
