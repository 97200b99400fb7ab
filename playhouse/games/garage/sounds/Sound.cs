namespace Playhouse.Games.Garage;

/// <summary>The short sounds of a thing.</summary>
public class Sound : Component
{
    internal SoundClip? clip;
    internal SoundClip?[] clips = [];

    public void PlaySound() => SoundsPlayer.instance?.PlaySoundOneShot(clip);

    public void PlaySoundClip(int index)
    {
        if (index >= 0 && index < clips.Length)
            SoundsPlayer.instance?.PlaySoundOneShot(clips[index]);
    }
}
