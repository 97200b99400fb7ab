using Playhouse.Games.Garage;

namespace Playhouse.Games.Boats;

/// <summary>The short sounds of an island.</summary>
public sealed class IslandSound : Component
{
    internal SoundClip? clip;
    internal SoundClip?[] clips = [];
    internal float soundVolume = 0.5f;

    public void PlaySound() => Play(clip);

    public void PlaySoundClip(int i)
    {
        if (i >= 0 && i < clips.Length)
            Play(clips[i]);
    }

    /// <summary>Any of its list, or else its one clip.</summary>
    public void PlayRandomSound() => Play(clips.Length > 0 ? Chance.Pick(clips) : clip);

    public void SetVolume(float volume) => soundVolume = volume;

    private void Play(SoundClip? sound) => SoundsPlayer.instance?.PlaySoundOneShot(sound, soundVolume);
}
