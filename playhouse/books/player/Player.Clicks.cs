namespace Playhouse.Books;

// How the buttons over a page answer a finger.
public sealed partial class Player
{
    private const string ClickTag = "SoundFX";

    /// <summary>Unless the reader has switched off effects.</summary>
    internal void PlayClick()
    {
        if (audioManager.Get(ClickTag))
            this.PlaySound(clickSound, audioManager.VolumeByTag(ClickTag));
    }
}
