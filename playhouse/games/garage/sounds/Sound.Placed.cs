namespace Playhouse.Games.Garage;

// Sounds that come from where the thing is, or from a source of its own.
public partial class Sound
{
    internal float _volume = 1;

    /// <summary>How far away it is still heard, in units.</summary>
    internal float _maxDistance = 70;
    internal SoundSource? _audioSource;

    private Tween? _fadeTween;
    private float _initialVolume;

    protected override void OnWake() => _initialVolume = _volume;

    public void PlaySingleClipUsingAudioPooling() => PlayAudioClip(clip, _volume, _maxDistance);

    public void PlayRandomClipUsingAudioPooling()
    {
        if (clips.Length > 0)
            PlayAudioClip(Chance.Pick(clips), _volume, _maxDistance);
    }

    public void PlayOneClipUsingAudioPoolingByIndex(int index)
    {
        if (index >= 0 && index < clips.Length)
            PlayAudioClip(clips[index], _volume, _maxDistance);
    }

    public void PlayAudioClip(SoundClip? clip, float volume, float maxDistance) =>
        SoundsPlayer.instance?.PlaySoundOneShot(clip, Transform.Position, volume, maxDistance);

    public void PlaySoundByOwnAudioSourceById(int id)
    {
        if (id < 0 || id >= clips.Length)
            Log.Info($"Wrong index for {SceneObject.Name} object");
        else if (_audioSource == null)
            Log.Info($"AudioSource doesn't exist for {SceneObject.Name} object");
        else
            PlaySoundOneShotUsingOwnAudioSource(clips[id]);
    }

    public void PlaySoundOneShotUsingOwnAudioSource(SoundClip? clip)
    {
        if (_audioSource == null)
            return;
        _audioSource.Volume = _volume;
        _audioSource.Reach = _maxDistance;
        _audioSource.Clip = clip;
        _audioSource.PlayOnce(clip);
    }

    public void FadeOwnAudioSource(bool mute, float duration)
    {
        if (_audioSource == null)
            return;
        _fadeTween?.Kill();
        var volume = mute ? 0 : _initialVolume;
        _fadeTween = _audioSource.VolumeTo(volume, duration).OnDone(() => _volume = volume);
    }
}
