namespace Playhouse.Games.Cars;

/// <summary>The voice of a creature that doesn't always answer, and never interrupts itself.</summary>
public sealed class OwlTreeSound : Component
{
    internal SoundClip? clip;
    internal SoundClip[] clips = [];
    internal float volume = 1;

    private SoundSource _audioSource = null!;

    protected override void OnStart() => _audioSource = Get<SoundSource>()!;

    /// <summary>Every other time.</summary>
    public void PlaySound()
    {
        if (clip != null && Chance.Half() && !_audioSource.IsPlaying)
            _audioSource.PlayOnce(clip);
    }

    public void PlayRandomSoundClip()
    {
        if (clips.Length > 0 && !_audioSource.IsPlaying)
            _audioSource.PlayOnce(Chance.Pick(clips), volume);
    }
}
