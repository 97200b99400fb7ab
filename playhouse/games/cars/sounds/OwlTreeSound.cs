namespace Playhouse.Games.Cars;

/// <summary>The voice of a creature that doesn't always answer, and never interrupts itself.</summary>
public sealed class OwlTreeSound : Component
{
    internal SoundClip? clip;
    internal SoundClip[] clips = [];
    internal float volume = 1;

    private SoundSource _audioSource = null!;

    protected override void OnStart() => _audioSource = Get<SoundSource>()!;

    /// <summary>Plays its clip every other time, as chance will have it.</summary>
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
