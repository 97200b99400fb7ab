namespace Playhouse.Books;

// Sounds of buttons and turning pages.
public sealed partial class Player
{
    private const string EffectsTag = "SoundFX";

    internal void PlayClick() => PlayEffect(clickSound);

    /// <summary>Unless the reader has switched effects off.</summary>
    internal void PlayEffect(SoundClip? sound)
    {
        if (audioManager.Get(EffectsTag))
            this.PlaySound(sound, audioManager.VolumeByTag(EffectsTag));
    }
}
