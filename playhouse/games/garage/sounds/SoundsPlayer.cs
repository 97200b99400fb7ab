using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Plays the short sounds of a vehicles' game, from everywhere or from a place in the world.</summary>
public sealed class SoundsPlayer : SoleComponent<SoundsPlayer>
{
    internal SoundClip? _tapSound;

    private SoundSource _audioSource = null!;
    private Tween? _fadeTween;

    public bool IsMuted { get; set; }

    protected override void OnWake()
    {
        Publish();
        _audioSource = Get<SoundSource>() ?? SceneObject.Add(new SoundSource());
    }

    public void PlaySoundOneShot(SoundClip? clip, float volume = 1)
    {
        if (clip != null)
            _audioSource.PlayOnce(clip, volume);
    }

    public void PlaySoundOneShot(SoundClip? clip, Vector3 position, float maxDistance) => PlaySoundOneShot(clip, position, 1, maxDistance);

    /// <param name="maxDistance">How far away it is still heard, in units.</param>
    public void PlaySoundOneShot(SoundClip? clip, Vector3 position, float volume, float maxDistance)
    {
        if (clip == null)
            return;
        var source = AudioPooling.Instance.SetAudioSourceProperties(position, maxDistance, volume);
        source.SceneObject.Name = clip.Name;
        source.PlayOnce(clip);
    }

    public void DefaultTapSound() => PlaySoundOneShot(_tapSound);

    /// <summary>Stops all sounds, also those that were played once.</summary>
    public void StopPlaying() => _audioSource.Stop();

    public void FadeAudioSource(bool mute, float duration)
    {
        _fadeTween?.Kill();
        _fadeTween = _audioSource.VolumeTo(mute ? 0 : 1, duration);
        IsMuted = mute;
    }
}
