using Playhouse.Gameplay;

namespace Playhouse.Games.Garage;

/// <summary>Plays the short sounds of a vehicles' game.</summary>
public sealed class SoundsPlayer : SoleComponent<SoundsPlayer>
{
    internal SoundClip? _tapSound;

    private SoundSource _audioSource = null!;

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

    public void DefaultTapSound() => PlaySoundOneShot(_tapSound);
}
