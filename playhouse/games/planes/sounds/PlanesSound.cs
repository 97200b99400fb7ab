using Playhouse.Games.Vehicles;

namespace Playhouse.Games.Planes;

/// <summary>Short sounds of a thing in the sky, each as loud as it is asked for.</summary>
public sealed class PlanesSound : SoundWithSource
{
    public void PlaySoundOneShot(SoundClip? clip, float volume = 1) => Source?.PlayOnce(clip, volume);

    public void PlaySoundClip2(int id, float volume)
    {
        if (id >= 0 && id < _clips.Length)
            PlaySoundOneShot(_clips[id], volume);
    }

    /// <summary>Plays any clip of its list, or else its single one.</summary>
    public override void PlayRandomSound()
    {
        if (_clips.Length > 0)
            base.PlayRandomSound();
        else
            PlaySound();
    }
}
