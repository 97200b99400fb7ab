namespace Playhouse.Gameplay;

/// <summary>Plays one of its clips once, over whatever its source plays.</summary>
public sealed class SoundsPlayer : Component
{
    internal SoundSource? _source;
    internal SoundClip[] _clips = [];
    internal float _volume = 1;

    public void PlaySound(int index) => PlaySoundWithVolume(index, _volume);

    public void PlayRandomSound() => PlaySound(Chance.Range(0, _clips.Length));

    /// <param name="volume">A factor on the source's own.</param>
    public void PlaySoundWithVolume(int index, float volume)
    {
        if (index >= 0 && index < _clips.Length)
            _source.Alive()?.PlayOnce(_clips[index], volume);
    }
}
