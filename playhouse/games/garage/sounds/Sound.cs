namespace Playhouse.Games.Garage;

/// <summary>The short sounds of a thing.</summary>
public partial class Sound : Component
{
    internal SoundClip? clip;
    internal SoundClip?[] clips = [];

    public void PlaySound() => SoundsPlayer.instance?.PlaySoundOneShot(clip);

    public void PlaySoundClip(int index) => PlaySoundClip2(index, volume: 1);

    public void PlaySoundClip2(int index, float volume)
    {
        if (index >= 0 && index < clips.Length)
            SoundsPlayer.instance?.PlaySoundOneShot(clips[index], volume);
    }

    /// <summary>Any of its list, or else its one clip.</summary>
    public void PlayRandomSound()
    {
        if (clips.Length > 0)
            PlayRandomSound(0, clips.Length);
        else
            PlaySound();
    }

    /// <param name="endIndex">The index behind the last clip that may come.</param>
    public void PlayRandomSound(int startIndex, int endIndex) => PlaySoundClip(Chance.Range(startIndex, endIndex));

    public void StopSoundClip() => SoundsPlayer.instance?.StopPlaying();
}
