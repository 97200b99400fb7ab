namespace Playhouse.Books;

// Sounds of buttons and turning pages.
public sealed partial class Player
{
    internal void PlayClick() => PlayEffect(clickSound);

    /// <summary>Unless the reader has switched effects off.</summary>
    internal void PlayEffect(SoundClip? sound)
    {
        if (audioManager.Get(AudioManager.Effects))
            this.PlaySound(sound, audioManager.VolumeByTag(AudioManager.Effects));
    }
}
