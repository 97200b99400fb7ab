using Playhouse.Games.Garage;

namespace Playhouse.Games.Cars;

/// <summary>Sounds with a volume of their own. Whoever holds it as a plain <see cref="Sound"/> hears them at full volume.</summary>
public sealed class SoundWithVolume : Sound
{
    internal float volume = 1;

    public new void PlaySoundClip(int index)
    {
        if (index >= 0 && index < clips.Length)
            SoundsPlayer.instance?.PlaySoundOneShot(clips[index], volume);
    }

    public void PlayRandomSoundClip()
    {
        if (clips.Length > 0)
            SoundsPlayer.instance?.PlaySoundOneShot(Chance.Pick(clips));
    }
}
